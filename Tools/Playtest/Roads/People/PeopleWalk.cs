using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Playtest.Roads;

public static class PeopleWalk
{
    /// <summary>An SSR whose second ending shows another hero.</summary>
    public const long TwoHeroCard = 33;

    public static async Task<FriendModelCollection> Followed() => (await APIFriendFollowee.Request(default)).FolloweeFriendModelCollection;
    public static async Task<FriendModelCollection> Strangers() => (await APIFriendRecommend.Request(default)).RecommendFriendModelCollection;

    /// <summary>Where the player follows everybody, one is given up for it.</summary>
    public static async Task<FriendModel> Stranger()
    {
        if (await Strangers() is [var stranger, ..]) return stranger;
        var friend = (await Followed())[0];
        await APIFriendUnfollow.Request(friend.UserId, default);
        return friend;
    }

    public static async Task ByMenu(this Walk walk, string button, SceneType scene)
    {
        await walk.GoHome();
        await walk.OpenSideMenu();
        await walk.Tap(button);
        await walk.Scene(scene);
    }

    /// <summary>Until the last dialog has gone and its screen takes taps again.</summary>
    public static Task Settle(this Walk walk, string name) => walk.Stop(name, static () => Walk.IsAtRest && Walk.All<DialogFrame>().Count == 0);

    /// <summary>The device then knows of no run and no win.</summary>
    public static async Task ForgetRecords()
    {
        await DomainModelManager.UpdateActivityStatusModel([new()], default);
        await DomainModelManager.UpdateActivityStatusRelations(default);
    }
}
