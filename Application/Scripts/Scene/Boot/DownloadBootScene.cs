namespace Pelso.Scene.Boot;

/// <summary>What is on the screen between the built-in and the downloaded content.</summary>
public sealed class DownloadBootScene : SceneBase<DownloadBootScene>
{
    public override SceneType SceneType => SceneType.DownloadBoot;
    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) => new EmptySceneFacilitator(sceneRoot);
}
