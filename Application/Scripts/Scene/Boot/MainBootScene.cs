namespace Pelso.Scene.Boot;

/// <summary>What is on the screen while the program starts.</summary>
public sealed class MainBootScene : SceneBase<MainBootScene>
{
    public override SceneType SceneType => SceneType.MainBoot;
    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) => new EmptySceneFacilitator(sceneRoot);
}
