using Pelso.Scene.Home.HomeTop;

namespace Pelso.Scene;

/// <summary>A scene under the header, whose title and ticker come from one table of texts.</summary>
public abstract class HeadedFacilitatorBase(SceneObject sceneRoot, StringCategory texts, string titleKey, string[] tickerKeys, params ModelBase[] models)
    : SceneFacilitatorBase(sceneRoot, models)
{
    public override HeaderType HeaderType => HeaderType.TypeB;
    public override string CurrentHeaderTitle { get; } = texts.Text(titleKey);
    public override List<string> CurrentHeaderTicker { get; } = [.. tickerKeys.Select(key => texts.Text(key))];

    protected virtual void BackAction() => HomeTopScene.ToNextScene();

    public override Task Init(CancellationToken cancellationToken)
    {
        BackActionManager.SetBackButtonAction(BackAction);
        return base.Init(cancellationToken);
    }

    /// <summary>Whoever speaks here does not go on on the next screen.</summary>
    public override Task BeforeSceneChange(CancellationToken cancellationToken)
    {
        SoundManager.Stop(SoundManager.PlayType.Voice);
        return base.BeforeSceneChange(cancellationToken);
    }
}
