/*
 * Builds the friend profile scene from its title, ticker and two models, gives the presenter the
 * friend and follow state from the arguments, and sends the back action to the friend list.
 */
using Pelso.Scene.Friend.FriendList;

namespace Pelso.Scene;

public sealed class FriendProfileTopFacilitator(FriendProfileTopScene.SceneArgs sceneArgs, SceneObject sceneRoot)
    : HeadedFacilitatorBase(sceneRoot, StringCategory.UIPlayerProfile, "Title_AgentProfile", ["Ticker_AgentProfile"],
        new FriendProfileTopModelPrefab(sceneRoot), new FriendProfileTopModelImageData())
{
    protected override void BackAction() => FriendListScene.ToNextScene();
    protected override PresenterBase[] CreatePresenters() => [new FriendProfileTopPresenter(Roles, sceneArgs.FriendModel, sceneArgs.IsFriend)];
}
