/*
 * Sets up the friend scene with its header, ticker and prefab, and leaves the work to one
 * presenter.
 */
namespace Pelso.Scene.Friend.FriendList;

public sealed class FriendListFacilitator(SceneObject sceneRoot)
    : HeadedFacilitatorBase(sceneRoot, StringCategory.UIFriend, "Title_Friend", ["Ticker_Friend"], new FriendListModelPrefab(sceneRoot))
{
    protected override PresenterBase[] CreatePresenters() => [new FriendListPresenterMain(Roles)];
}
