namespace Pelso.Scene.Dearness;

/// <summary>The base and the private room have one tune and one guide, from which there is no way back.</summary>
public abstract class DearnessFacilitatorBase(SceneObject sceneRoot, Action moveBack) : SceneFacilitatorBase(sceneRoot)
{
    public override HeaderType HeaderType => HeaderType.TypeB;

    protected bool IsTutorialEnd { get; } = DearnessCommon.IsTutorialEnd;
    protected List<string> HeaderTickerDearnessTop { get; } = [HeaderText("Ticker_DearnessTop")];

    public override Task Init(CancellationToken cancellationToken)
    {
        SoundManager.Play(SoundManager.PlayType.BGM, "BGM/Sound02_0001", "Sound02_0001_0021");
        BackActionManager.SetBackButtonAction(HeaderBackAct);
        return base.Init(cancellationToken);
    }

    protected static string HeaderText(string key) => StringCategory.UIDearness.Text(key);

    void HeaderBackAct()
    {
        if (IsTutorialEnd) moveBack();
        else BackActionManager.SetBackButtonAction(HeaderBackAct);
    }
}
