/*
 * Follows and unfollows players through the friend screens and asks the server for the number
 * followed after each step, so that a button which merely changes its look does not pass. A search
 * that finds nobody comes first, then one by the id of a real player, and last a follow from the
 * recommended tab.
 */
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Playtest.Roads;

/// <summary>A stranger is found by id and followed, and given up again; another is followed from the recommended.</summary>
sealed class FriendsRoad : Road
{
    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        static async Task<int> Follows() => (await PeopleWalk.Followed()).Count;

        var follows = await Follows();
        var stranger = (await APIFriendProfile.Request(await PeopleWalk.Stranger(), default)).FriendDetail;
        await walk.ByMenu("friendButton", SceneType.FriendList);
        await Search(walk, "nobody 999999999999");
        await walk.Answer<TextDialogS>();
        await Search(walk, stranger.OpenId.ToString());
        await walk.Scene(SceneType.FriendProfileTop);
        await walk.Tap("buttonFollow");
        await walk.Stop("followed", "buttonUnFollow");
        Walk.Expect(await Follows() == follows + 1);

        await walk.Back();
        await walk.Scene(SceneType.FriendList);
        // This is pressed in the list and not on the profile, so the follow made on one screen has
        // to be undone on the other.
        await walk.Tap("unfollowButton");
        await walk.Settle("unfollowed");
        Walk.Expect(await Follows() == follows);

        await walk.Tap("recommendTabButton");
        await walk.Tap("updateButton");
        await walk.Settle("recommended");
        await walk.Tap("followButton");
        await walk.Stop("followed from the list", "unfollowButton");
        Walk.Expect(await Follows() == follows + 1);
        await walk.Tap("profileButton");
        await walk.Scene(SceneType.FriendProfileTop);
        // The profile is opened anew from the list and has to know of the follow that was made
        // there.
        Walk.Expect(walk.IsShown("buttonUnFollow"));
    });

    // The edit is not ended: one click has to do both.
    static async Task Search(Walk walk, string typed)
    {
        await walk.Tap("searchButton");
        await walk.Dialog<FriendSearchDialog>();
        await walk.Tap("searchIdInput");
        // The driver types into whatever has the focus, so the tap on the field must come before
        // it.
        await walk.Driver.Type(typed);
        await walk.Answer<FriendSearchDialog>(1);
    }
}
