namespace Pelso.Scene.Torix.TorixChaostoneList;

/// <summary>All the stones that the player owns.</summary>
public sealed class TorixChaostoneListScene : SceneBase<TorixChaostoneListScene>
{
    public sealed class SceneArgs : SceneArgsBase;

    public override SceneType SceneType => SceneType.TorixChaostoneList;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) => new TorixChaostoneListFacilitator(sceneRoot);

    public static void ToNextScene() => SceneManager.MoveTo(SceneType.TorixChaostoneList, new SceneArgs()).Forget("stones");
}
