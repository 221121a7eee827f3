/*
 * Exercises accounts through the server's request interface: registration, daily login, card
 * copies, repeated calls and the transfer to another installation. Ask expects an answer and
 * Refused yields the pair of status and error code. Arrange writes rows straight into a player's
 * data to set up states that would take long to reach. The tests share the helper that registers a
 * player, and nearly all of them must call it first, because without a player the basic
 * information is refused with 432 and 1. xUnit builds a new instance for each case, so no player
 * is carried from one to the next.
 */
using Api.App.Classes.Card;
using Api.App.Classes.Info;
using Api.App.Classes.Transfer;
using Api.App.Classes.User;

namespace Pelso.Server.Tests;

public sealed class AccountTests : IDisposable
{
    readonly TestServer _server = new();

    public void Dispose() => _server.Dispose();

    void Register(string installation = "phone") => _server.Ask(UserApi.Register,
        new() { UserName = "ナギサ", PlayerName = "アオ", FirstPersonType = 2 }, installation);

    [Fact]
    public void A_player_is_made_once_and_outlives_the_server()
    {
        Assert.Equal((432, 1), _server.Refused(InfoApi.Basic));
        Assert.Equal((432, 2), _server.Refused(UserApi.Register, new RegisterRequest { UserName = "  ", PlayerName = "アオ", FirstPersonType = 1 }));
        Register();
        // The same data that has just been accepted is refused now, with the code also used for a
        // blank name.
        Assert.Equal((432, 2), _server.Refused(UserApi.Register, new RegisterRequest { UserName = "ナギサ", PlayerName = "アオ", FirstPersonType = 1 }));
        // Reading after a restart shows that the player comes from storage and not from memory.
        _server.Restart();
        var user = _server.Ask(InfoApi.Basic).User!;
        Assert.Equal(("ナギサ", "アオ", 2, 3000, 1),
            (user.UUser![0].UserName, user.UUser[0].PlayerName, user.UUser[0].FirstPersonType, user.UStatus![0].DiamondFree, user.UCard!.Count));
    }

    [Fact]
    public void Each_day_of_the_game_begins_at_four_and_pays_once()
    {
        Register();
        var first = _server.Ask(UserApi.Login).User!;
        Assert.Equal((1, 3050), (first.ULogin![0].TotalLoginCount, first.UpdateInfo!.RewardUpdate!.UStatus![0].DiamondFree));
        // One minute before four still belongs to the day of the first login, so the answer lists
        // no new login.
        _server.Clock.Now = new(2026, 4, 2, 3, 59, 0, TimeSpan.FromHours(9));
        Assert.Empty(_server.Ask(UserApi.Login).User!.ULogin!);
        _server.Clock.Now = _server.Clock.Now.AddMinutes(1);
        var second = _server.Ask(UserApi.Login).User!;
        Assert.Equal((2, 9, 2),
            (second.UNormalLoginBonus![0].LoginCount, (int)second.UpdateInfo!.RewardUpdate!.UItem![0].ItemId, second.UpdateInfo.RewardUpdate.UItem[0].Num));
        // The bonus count goes back to 1 here although the total of login days goes on, so the two
        // must not be derived from each other.
        _server.Clock.Now = _server.Clock.Now.AddDays(1);
        Assert.Equal(1, _server.Ask(UserApi.Login).User!.UNormalLoginBonus![0].LoginCount);
    }

    [Fact]
    public void Waiting_copies_raise_the_limit_and_then_become_items()
    {
        Register();
        // Six copies of one card: four raise the evolution to its limit of 4, and the two left
        // over become two items.
        _server.Game.Arrange("phone", static visit =>
            visit.Rows<UTmpCard>().Put(Enumerable.Range(1, 6).Select(static no => new UTmpCard { No = no, CardId = 4 })));
        var answer = _server.Ask(CardApi.Synthesis);
        var rewards = answer.UpdateInfo!.RewardUpdate!;
        // The list of waiting copies is sent empty here, which tells the device to clear its own.
        // When there was nothing to do, as in the second call, it is null.
        Assert.Equal((4, 2, 0, 2),
            (rewards.UCard![0].Evolution, answer.ConversionItemList!.ItemEventInfo!.Count, rewards.UTmpCard!.Count, rewards.UItem![0].Num));
        Assert.Null(_server.Ask(CardApi.Synthesis).UpdateInfo!.RewardUpdate!.UTmpCard);
    }

    [Fact]
    public void A_failed_request_changes_nothing()
    {
        Register();
        // Card 4 alone could be merged, as the test above shows. The other copy makes the request
        // fail, and the evolution must then still be 0, so a request is kept as a whole or not at
        // all.
        _server.Game.Arrange("phone", static visit => visit.Rows<UTmpCard>().Put([new() { No = 1, CardId = 4 }, new() { No = 2, CardId = 77 }]));
        Assert.Equal((400, 2), _server.Refused(CardApi.Synthesis));
        Assert.Equal(0, _server.Ask(InfoApi.Basic).User!.UCard![0].Evolution);
    }

    [Fact]
    public async Task A_call_is_carried_out_once_however_often_it_is_tried_and_an_equal_one_again()
    {
        Register();
        // The flags go up with each call carried out, so the number returned tells whether a call
        // ran or was answered from its stored result.
        int Lead(string call) =>
            TestServer.Read<StoreLeadResponse>(_server.Game.Handle(new("phone", UserApi.StoreLead.Path, []) { CallId = call })).UUser![0].StoreLeadFlags;
        // Four threads send the same call id at once. One of them raises the value, and the others
        // must get that same answer.
        Assert.All(await Task.WhenAll(Enumerable.Range(0, 4).Select(_ => Task.Run(() => Lead("first")))), static asked => Assert.Equal(1, asked));
        _server.Restart();
        // The id is still known after the restart, so "first" gives 1 again. "second" is equal in
        // content but has a new id, so it runs once and gives 2 both times.
        Assert.Equal((1, 2, 2), (Lead("first"), Lead("second"), Lead("second")));
    }

    /// <summary>
    /// Length is counted in characters as seen, with a limit of 12: ten wide digits, one family
    /// emoji and an e with its accent make 12, while 13 digits are too many. Counting UTF-16 units
    /// would refuse the emoji row. The 400,000 accents on one letter show that the visible count
    /// alone is not enough. Markup is accepted and must come back unchanged.
    /// </summary>
    [Theory]
    [InlineData("あ", 400_000, 1, false)]
    [InlineData("a\0b", 0, 1, false)]
    [InlineData("a\nb", 0, 1, false)]
    [InlineData("a\u2028b", 0, 1, false)]
    [InlineData("１２３４５６７８９０１２３", 0, 1, false)]
    [InlineData("ナギサ", 0, -5, false)]
    [InlineData("<size=999>", 0, 2, true)]
    [InlineData("１２３４５６７８９０👨‍👩‍👧‍👦e", 1, 1, true)]
    public void A_name_is_taken_only_when_it_can_be_shown(string name, int marks, int firstPerson, bool isTaken)
    {
        var request = new RegisterRequest { UserName = "ナギサ", PlayerName = name + new string('\u0301', marks), FirstPersonType = firstPerson };
        if (!isTaken)
        {
            Assert.Equal((432, 2), _server.Refused(UserApi.Register, request));
            // The refusal must also leave no half-made player behind.
            Assert.Equal((432, 1), _server.Refused(InfoApi.Basic));
            return;
        }
        _server.Ask(UserApi.Register, request);
        var user = _server.Ask(InfoApi.Basic).User!.UUser![0];
        Assert.Equal((request.PlayerName, 12), (user.PlayerName, $"{user.OpenId}".Length));
    }

    [Fact]
    public void A_transfer_needs_an_installation_and_a_binding_that_has_lasted()
    {
        void Link() => _server.Ask(UserApi.Linkage, new() { AuthCode = _server.Game.SignIns.Issue("me") }, "old");
        Register("old");
        Link();
        Assert.Equal((400, 1), _server.Refused(TransferApi.Confirm, new() { AuthCode = _server.Game.SignIns.Issue("me") }, ""));
        _server.Ask(TransferApi.Confirm, new() { AuthCode = _server.Game.SignIns.Issue("me") }, "new");
        // Cancelling and linking again gives the same sign-in a new binding. The confirmation
        // belonged to the former one, so carrying out the transfer is refused even though the
        // account is bound again.
        _server.Ask(UserApi.LinkageCancel, "old");
        Link();
        Assert.Equal((400, 1), _server.Refused(TransferApi.Execute, "new"));
    }

    [Fact]
    public void A_bound_player_moves_to_who_signs_in_and_confirms()
    {
        Register("old");
        Assert.Equal((400, 1), _server.Refused(UserApi.Linkage, new LinkageRequest { AuthCode = "guessed" }, "old"));
        _server.Ask(UserApi.Linkage, new() { AuthCode = _server.Game.SignIns.Issue("me") }, "old");
        // This sign-in is genuine but bound to no player, which has its own error, unlike a code
        // that was never issued.
        Assert.Equal((432, 8), _server.Refused(TransferApi.Confirm, new ConfirmRequest { AuthCode = _server.Game.SignIns.Issue("somebody") }, "new"));
        Assert.Equal((400, 1), _server.Refused(TransferApi.Execute, "new"));
        var code = _server.Game.SignIns.Issue("me");
        Assert.Equal("ナギサ", _server.Ask(TransferApi.Confirm, new() { AuthCode = code }, "new").UserName);
        // A code is used up by its first confirmation, so another installation cannot confirm with
        // it again.
        Assert.Equal((400, 1), _server.Refused(TransferApi.Confirm, new ConfirmRequest { AuthCode = code }, "thief"));
        _server.Ask(TransferApi.Execute, "new");
        Assert.Equal("ナギサ", _server.Ask(InfoApi.Basic, "new").User!.UUser![0].UserName);
        // The player has moved and was not copied: the former installation is now treated as one
        // without a player.
        Assert.Equal((432, 1), _server.Refused(InfoApi.Basic, "old"));
    }

    /// <summary>
    /// The rows differ in how far the request gets: no such path, a body that cannot be read, and a
    /// login without a player. That last state gives 431 for login but 432 for the basic
    /// information.
    /// </summary>
    [Theory]
    [InlineData("/api/user/nothing", new byte[0], 400, 2)]
    [InlineData("/api/user/register", new byte[] { 9, 9 }, 400, 1)]
    [InlineData("/api/user/login", new byte[0], 431, 1)]
    public void What_cannot_be_answered_says_why(string path, byte[] body, int status, int error) => Assert.Equal((status, error), _server.Refused(path, body));
}
