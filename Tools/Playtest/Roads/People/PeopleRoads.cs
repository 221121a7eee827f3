/*
 * Drives the profile, friend and item screens as a player would, each road starting from the side
 * menu through ByMenu. Edits are checked against the user model, follows against a fresh answer
 * from the server, and items by the screen they lead to. Steps within a road depend on one
 * another, since most of them start on the screen that the last one has reached.
 */
using Pelso.Scene;
using Pelso.Scene.Honor.HonorList;
using Pelso.Scene.Item.ItemList;
using Pelso.Scene.PlayerProfile.PlayerProfileTop;
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Playtest.Roads;

/// <summary>The player changes what others see.</summary>
sealed class ProfileRoad : Road
{
    /// <summary>
    /// Fetched from the manager at each use, so the checks see the state after an edit.
    /// </summary>
    static UserStatusModel User => DomainModelManager.GetUserStatusModel();

    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        await walk.ByMenu("profileButton", SceneType.PlayerProfileTop);
        await walk.Tap("buttonEditProfile");
        await walk.Dialog<EditProfileDialog>();
        await walk.Fill("textUserName", "夜勤");
        await walk.Tap("toggleBoku");
        await walk.Answer<EditProfileDialog>(1);
        // The toggle is named toggleBoku, while the value it sets is called Ore. The check goes by
        // the value.
        Walk.Expect(User is { UserName: "夜勤", FirstPersonType: CFirstPersonType.Ore });

        await walk.Tap("buttonEditComment");
        await walk.Dialog<EditCommentDialog>();
        await walk.Fill("textComment", "本日も窓口におります");
        await walk.Answer<EditCommentDialog>(1);
        Walk.Expect(User.ProfileComment == "本日も窓口におります");

        await walk.Tap("buttonChangeIllust");
        await walk.Dialog<SelectCardDialog>();
        await walk.Tap(Walk.All<Pelso.CommonComponent.CardIcon02View>()[0].Object.GetComponentInChildren<OskorUI.OskorButton>()!.Object);
        await walk.Dialog<SelectIllustDialog>();
        await walk.Tap("buttonSetChaostone");
        // The type changes while dialogs may still be open. Waiting for rest and for an empty
        // dialog queue as well keeps the next tap from landing on one of them.
        await walk.Stop("stone", static () => User.PlayerProfileIllustType != CPlayerProfileIllustType.Card && Walk.IsAtRest && !DialogManager.Waiting.Any());

        var main = User.MainHonorModel;
        await walk.Tap("buttonHonor");
        await walk.Scene(SceneType.HonorList);
        // The honor on this panel must differ from the main one worn so far, or the comparison at
        // the end fails although the steps worked.
        await walk.Tap(Walk.All<HonorListPanel>()[3].Object);
        await walk.Answer<HonorInfoDialog>(2);
        await walk.Back();
        await walk.Scene(SceneType.PlayerProfileTop);
        Walk.Expect(User.MainHonorModel != main);
    });
}

/// <summary>A stranger is found by id and followed, and given up again.</summary>
sealed class FriendsRoad : Road
{
    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        // Asks the server anew at each call, so the counts do not rest on what the screen shows.
        static async Task<int> Follows() => (await APIFriendFollowee.Request(default)).FolloweeFriendModelCollection.Count;

        var follows = await Follows();
        // Takes the first recommended player and throws if there is none. The profile is requested
        // because it supplies the OpenId that the search is given.
        var stranger = (await APIFriendProfile.Request((await APIFriendRecommend.Request(default)).RecommendFriendModelCollection[0], default)).FriendDetail;
        await walk.ByMenu("friendButton", SceneType.FriendList);
        await walk.Tap("recommendTabButton");
        await walk.Tap("updateButton");
        await walk.Tap("searchButton");
        await walk.Dialog<FriendSearchDialog>();
        await walk.Fill("searchIdInput", stranger.OpenId.ToString());
        await walk.Answer<FriendSearchDialog>(1);
        await walk.Scene(SceneType.FriendProfileTop);
        await walk.Tap("buttonFollow");
        await walk.Stop("followed", "buttonUnFollow");
        Walk.Expect(await Follows() == follows + 1);

        await walk.Back();
        await walk.Scene(SceneType.FriendList);
        // Back in the list, the follow made on the profile is taken back and the count has to
        // return to where it began.
        await walk.Tap("unfollowButton");
        await walk.Stop("unfollowed");
        Walk.Expect(await Follows() == follows);
    });
}

/// <summary>Every shelf is looked at, and an item leads to where it is used.</summary>
sealed class ItemsRoad : Road
{
    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        await walk.ByMenu("itemButton", SceneType.ItemList);
        // Counts down so that the walk ends on tab 1. The item tapped below is the first on that
        // shelf, and its use leads to TorixTop; ending on another tab would tap another kind of
        // item.
        for (var tab = 5; tab > 0; tab--)
        {
            await walk.Tap($"tabButtons.{tab}");
            await walk.Stop($"tab {tab}");
        }
        await walk.Tap(Walk.All<ItemListItemPanel>()[0].Object);
        await walk.Answer<ItemListDetailDialog>(1);
        await walk.Scene(SceneType.TorixTop);
    });
}

static class PeopleWalk
{
    /// <summary>
    /// Goes home first, so a road may call it from elsewhere, and returns when the wanted scene has
    /// been reached.
    /// </summary>
    public static async Task ByMenu(this Walk walk, string button, SceneType scene)
    {
        await walk.GoHome();
        await walk.OpenSideMenu();
        await walk.Tap(button);
        await walk.Scene(scene);
    }
}
