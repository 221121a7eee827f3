/*
 * Opens another player's profile and assembles what it needs. ToNextScene packs the friend and the
 * follow state into SceneArgs, CreateFacilitator passes them to the facilitator, and that hands
 * them to the presenter. The prefab and image models are created with the facilitator and reached
 * through Roles.
 */
using Pelso.Scene.Friend.FriendList;
using Pelso.Scene.PlayerProfile.PlayerProfileTop;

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
    /// The arguments are required: there is no default friend, and arguments of another type fail
    /// at the cast.
    /// </summary>
    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) =>
        new FriendProfileTopFacilitator((SceneArgs)sceneArgs!, sceneRoot);

    public static void ToNextScene(FriendModel friendModel, bool isFriend) =>
        SceneManager.MoveTo(SceneType.FriendProfileTop, new SceneArgs(friendModel, isFriend)).Forget("friend's profile");
}

public sealed class FriendProfileTopFacilitator(FriendProfileTopScene.SceneArgs sceneArgs, SceneObject sceneRoot)
    : HeadedFacilitatorBase(sceneRoot, StringCategory.UIPlayerProfile, "Title_AgentProfile", ["Ticker_AgentProfile"],
        new FriendProfileTopModelPrefab(sceneRoot), new FriendProfileTopModelImageData())
{
    /// <summary>
    /// Leads to the friend list whichever scene opened the profile.
    /// </summary>
    protected override void BackAction() => FriendListScene.ToNextScene();
    protected override PresenterBase[] CreatePresenters() => [new FriendProfileTopPresenter(Roles, sceneArgs.FriendModel, sceneArgs.IsFriend)];
}

public sealed class FriendProfileTopModelPrefab(SceneObject sceneRoot)
    : PrefabModel(sceneRoot, "Application/Resource/UI/Scene/FriendProfile/Prefab/FriendProfile.prefab");

/// <summary>
/// Adds nothing to its base, but gives this scene a type of its own by which the presenter asks
/// Roles for the model.
/// </summary>
public sealed class FriendProfileTopModelImageData : PlayerProfileTopModelImageData;
