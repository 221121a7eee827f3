/*
 * Checks which settings the server accepts and which it refuses, through a device with a fresh
 * server for each test. Refused gives status and error code of a call that must fail, Call the
 * answer of one that must succeed. Where a rule depends on stored rows, the test arranges them
 * directly or restarts the server between the calls.
 */
using Api.App.Classes.Deck;
using Api.App.Classes.Friend;
using Api.App.Classes.User;

namespace Pelso.Server.Tests;

/// <summary>Decks, home, profile and follows.</summary>
public sealed class SettingTests : IDisposable
{
    readonly Device _device = new();

    public void Dispose() => _device.Dispose();

    [Fact]
    public void What_the_player_has_not_cannot_be_chosen()
    {
        // The home as it stands supplies the valid parts, so that a Home request below is wrong in
        // one part only. Hero 2, for example, is sent with the costume that the home already
        // shows.
        var home = _device.Rows<UHome>()[0];
        HomeRequest Home(long hero, long costume, long room) => new() { CharaId = hero, CostumeLive2DId = costume, BgId = room, BGMId = home.BGMId };
        (string Case, (int, int) Expected, (int, int) Pair)[] cases =
        [
            ("a costume not owned", (400, 2), _device.Refused(UserApi.Home, Home(1, 101, home.BgId))),
            ("another hero's costume", (400, 2), _device.Refused(UserApi.Home, Home(2, home.CostumeLive2DId, home.BgId))),
            ("a room not owned", (400, 2), _device.Refused(UserApi.Home, Home(1, home.CostumeLive2DId, _device.Server.Game.World.Low.MBg![^1].BgId))),
            ("no main honor", (400, 2), _device.Refused(UserApi.Honor, new() { HonorId1 = -1, HonorId2 = 1 })),
            ("a second honor not owned", (400, 2), _device.Refused(UserApi.Honor, new() { HonorId1 = 1, HonorId2 = 3 })),
            ("an endless comment", (400, 1), _device.Refused(UserApi.Comment, new() { Comment = new('あ', 61) })),
            ("the 30th of February", (400, 1), _device.Refused(UserApi.PlayerBirthday, new() { PlayerBirthday = "0230" })),
            ("no birthday", (400, 1), _device.Refused(UserApi.UserBirthday, new())),
            ("a seventh deck", (400, 2),
                _device.Refused(DeckApi.Research, new() { UResearchDeck = [new() { DeckNo = 1, MainCardId = 4 }, new() { DeckNo = 7 }] })),
            ("a card not owned", (400, 2), _device.Refused(DeckApi.Research, new() { UResearchDeck = [new() { DeckNo = 1, SupportCardId3 = 1 }] })),
            ("a support twice", (400, 1),
                _device.Refused(DeckApi.Research, new() { UResearchDeck = [new() { DeckNo = 1, SupportCardId1 = 4, SupportCardId2 = 4 }] })),
            ("a stone not owned", (400, 2), _device.Refused(DeckApi.Battle, new() { UBattleDeck = [new() { DeckNo = 1, ChaostoneNo4 = long.MaxValue }] })),
            ("no list of decks", (400, 1), _device.Refused(DeckApi.Battle, new())),
            ("a figure not owned", (400, 2), _device.Refused(DeckApi.Dearness, new() { CharaCostumeSDList = [new() { CharaId1 = 1, CostumeSDId1 = 101 }] })),
            ("nobody to follow", (400, 2), _device.Refused(FriendApi.Follow, new() { UserId = _device.Rows<UUser>()[0].UserId })),
        ];
        // The case's name is compared along with the codes only so that a failure shows which case
        // it was.
        Assert.All(cases, static tried => Assert.Equal((tried.Case, tried.Expected), (tried.Case, tried.Pair)));
    }

    [Fact]
    public void A_birthday_is_told_once()
    {
        // A player's birthday has no year, so 0229 must pass, although 0230 is refused above. The
        // user's birthday has one, and even a year far ahead is accepted.
        Assert.Equal("0229", _device.Call(UserApi.PlayerBirthday, new() { PlayerBirthday = "0229" }).UUser![0].PlayerBirthday);
        Assert.Equal("29990101", _device.Call(UserApi.UserBirthday, new() { UserBirthday = "29990101" }).UUser![0].UserBirthday);
        // Both new dates are valid, so the refusal can only come from the birthday having been
        // told before.
        Assert.Equal((433, 11), _device.Refused(UserApi.PlayerBirthday, new() { PlayerBirthday = "0301" }));
        Assert.Equal((433, 11), _device.Refused(UserApi.UserBirthday, new() { UserBirthday = "19900101" }));
    }

    [Fact]
    public void Follows_are_kept_up_to_their_limit_and_a_search_may_find_nobody()
    {
        var lenders = _device.Server.Game.World.Lenders;
        var (first, second) = (lenders[0].User, lenders[1].User);
        _device.Call(FriendApi.Follow, new() { UserId = first.UserId });
        // The restart shows that the follow was stored and not merely held in memory.
        _device.Server.Restart();
        Assert.Equal(first.UserId, _device.Call(FriendApi.Followee).FolloweeList!.Single().UserId);
        // Recommend leaves out the lender already followed, hence one less than all lenders.
        Assert.Equal(lenders.Count - 1, _device.Call(FriendApi.Recommend).FolloweeList!.Count);
        Assert.Equal(first.UserId, _device.Call(FriendApi.Card).FriendCardList!.Single(static card => card.IsFollowed).UserId);
        // Another player's OpenId finds one entry; the player's own and one that nobody has find
        // none, and without a refusal.
        Assert.Equal([1, 0, 0], new[] { second.OpenId, _device.Rows<UUser>()[0].OpenId, -1 }.Select(id =>
            _device.Call(FriendApi.Search, new() { OpenId = id }).FolloweeList!.Count));

        // With the lender followed above, these Most - 1 rows fill the list exactly to
        // Follows.Most. The next Follow is refused until UnFollow frees a place. The made-up rows
        // count towards the limit but do not show in the Followee answer, so Single still holds at
        // the end.
        _device.Arrange(static visit => visit.Rows<Followee>().Put(Enumerable.Range(1, Follows.Most - 1).Select(static id => new Followee(id))));
        Assert.Equal((433, 11), _device.Refused(FriendApi.Follow, new() { UserId = second.UserId }));
        _device.Call(FriendApi.UnFollow, new() { UserId = first.UserId });
        _device.Call(FriendApi.Follow, new() { UserId = second.UserId });
        Assert.Equal(second.UserId, _device.Call(FriendApi.Followee).FolloweeList!.Single().UserId);
    }
}
