namespace Pelso.Scene.Honor.HonorList;

/// <summary>All honors, of which the player bears one or two. The choice is sent on leaving.</summary>
public sealed class HonorListScene : SceneBase<HonorListScene>
{
    public sealed class SceneArgs : SceneArgsBase;

    public override SceneType SceneType => SceneType.HonorList;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) => new HonorListFacilitator(sceneRoot);

    public static void ToNextScene() => SceneManager.MoveTo(SceneType.HonorList, new SceneArgs()).Forget("honors");
}
