/*
 * Carries a friend and the follow state into the profile scene, from ToNextScene through SceneArgs
 * to the facilitator.
 */
namespace Pelso.Scene;

/// <summary>Another player's staff card.</summary>
public sealed class FriendProfileTopScene : SceneBase<FriendProfileTopScene>
{
    public sealed class SceneArgs(FriendModel friendModel, bool isFriend) : SceneArgsBase
    {
        public FriendModel FriendModel => friendModel;
        public bool IsFriend => isFriend;
    }

    public override SceneType SceneType => SceneType.FriendProfileTop;

    /// <summary>
    /// Needs SceneArgs, since the profile has no friend to fall back on; enter through ToNextScene,
    /// which supplies them.
    /// </summary>
    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) =>
        new FriendProfileTopFacilitator((SceneArgs)sceneArgs!, sceneRoot);

    public static void ToNextScene(FriendModel friendModel, bool isFriend) =>
        SceneManager.MoveTo(SceneType.FriendProfileTop, new SceneArgs(friendModel, isFriend)).Forget("friend's profile");
}
