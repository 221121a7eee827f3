namespace Pelso.Scene.Dearness;

/// <summary>The base and the private room have one tune and one guide, from which there is no way back.</summary>
public abstract class DearnessFacilitatorBase(SceneObject sceneRoot, string titleKey, Action moveBack)
    : HeadedFacilitatorBase(sceneRoot, StringCategory.UIDearness, titleKey, ["Ticker_DearnessTop"])
{
    protected bool IsTutorialEnd { get; } = DearnessCommon.IsTutorialEnd;

    public override Task Init(CancellationToken cancellationToken)
    {
        SoundManager.Play(SoundManager.PlayType.BGM, "BGM/Sound02_0001", "Sound02_0001_0021");
        return base.Init(cancellationToken);
    }

    public override async Task BeforeSceneChange(CancellationToken cancellationToken)
    {
        await base.BeforeSceneChange(cancellationToken);
        await SendChanges(cancellationToken);
    }

    /// <summary>What the player has changed here goes to the server once, before the next scene reads it.</summary>
    protected abstract Task SendChanges(CancellationToken cancellationToken);

    protected static string HeaderText(string key) => StringCategory.UIDearness.Text(key);

    protected override void BackAction()
    {
        if (IsTutorialEnd) moveBack();
        else BackActionManager.SetBackButtonAction(BackAction);
    }
}
