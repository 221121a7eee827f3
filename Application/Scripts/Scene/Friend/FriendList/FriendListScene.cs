namespace Pelso.Scene.Friend.FriendList;

/// <summary>The players whom this one follows, and others who might be followed.</summary>
public sealed class FriendListScene : SceneBase<FriendListScene>
{
    public sealed class SceneArgs : SceneArgsBase;

    public override SceneType SceneType => SceneType.FriendList;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) => new FriendListFacilitator(sceneRoot);

    public static void ToNextScene() => SceneManager.MoveTo(SceneType.FriendList, new SceneArgs()).Forget("friends");
}
