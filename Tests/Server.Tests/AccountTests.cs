using Api.App.Classes.Card;
using Api.App.Classes.Info;
using Api.App.Classes.PartsResponse;
using Api.App.Classes.Transfer;
using Api.App.Classes.User;
using Api.Serialization;

namespace Pelso.Server.Tests;

public sealed class AccountTests : IDisposable
{
    readonly TestServer _server = new();

    public void Dispose() => _server.Dispose();

    void Register(string installation = "phone") => _server.Ask<RegisterRequest, RegisterResponse>("/api/user/register",
        new() { UserName = "ナギサ", PlayerName = "アオ", FirstPersonType = 2 }, installation);

    [Fact]
    public void A_player_is_made_once_and_outlives_the_server()
    {
        Assert.Equal((432, 1), _server.Refused<BasicRequest>("/api/info/basic", null));
        Assert.Equal((432, 2), _server.Refused("/api/user/register", new RegisterRequest { UserName = "  ", PlayerName = "アオ" }));
        Register();
        Assert.Equal((432, 2), _server.Refused("/api/user/register", new RegisterRequest { UserName = "ナギサ", PlayerName = "アオ" }));
        _server.Restart();
        var user = _server.Ask<BasicResponse>("/api/info/basic").User!;
        Assert.Equal(("ナギサ", "アオ", 2, 3000, 1), (user.UUser![0].UserName, user.UUser[0].PlayerName, user.UUser[0].FirstPersonType, user.UStatus![0].DiamondFree, user.UCard!.Count));
    }

    [Fact]
    public void Each_day_of_the_game_begins_at_four_and_pays_once()
    {
        Register();
        var first = _server.Ask<LoginResponse>("/api/user/login").User!;
        Assert.Equal((1, 3050), (first.ULogin![0].TotalLoginCount, first.UpdateInfo!.RewardUpdate!.UStatus![0].DiamondFree));
        _server.Clock.Now = new(2026, 4, 2, 3, 59, 0, TimeSpan.FromHours(9));
        Assert.Empty(_server.Ask<LoginResponse>("/api/user/login").User!.ULogin!);
        _server.Clock.Now = _server.Clock.Now.AddMinutes(1);
        var second = _server.Ask<LoginResponse>("/api/user/login").User!;
        Assert.Equal((2, 9, 2), (second.UNormalLoginBonus![0].LoginCount, (int)second.UpdateInfo!.RewardUpdate!.UItem![0].ItemId, second.UpdateInfo.RewardUpdate.UItem[0].Num));
        _server.Clock.Now = _server.Clock.Now.AddDays(1);
        Assert.Equal(1, _server.Ask<LoginResponse>("/api/user/login").User!.UNormalLoginBonus![0].LoginCount);
    }

    [Fact]
    public void Waiting_copies_raise_the_limit_and_then_become_items()
    {
        Register();
        var rows = _server.Game.Players.Find("phone")!.Rows;
        rows.Of<UTmpCard>().Put(Enumerable.Range(1, 6).Select(static no => new UTmpCard { No = no, CardId = 4 }));
        var answer = _server.Ask<SynthesisResponse>("/api/card/synthesis");
        var rewards = answer.UpdateInfo!.RewardUpdate!;
        Assert.Equal((4, 2, 0, 2), (rewards.UCard![0].Evolution, answer.ConversionItemList!.ItemEventInfo!.Count, rewards.UTmpCard!.Count, rewards.UItem![0].Num));
        Assert.Null(_server.Ask<SynthesisResponse>("/api/card/synthesis").UpdateInfo!.RewardUpdate!.UTmpCard);
    }

    [Fact]
    public void A_failed_request_changes_nothing()
    {
        Register();
        var rows = _server.Game.Players.Find("phone")!.Rows;
        rows.Of<UTmpCard>().Put([new() { No = 1, CardId = 4 }, new() { No = 2, CardId = 77 }]);
        Assert.Equal((400, 2), _server.Refused<SynthesisRequest>("/api/card/synthesis", null));
        Assert.Equal(0, _server.Ask<BasicResponse>("/api/info/basic").User!.UCard![0].Evolution);
    }

    [Fact]
    public void A_lost_answer_is_given_again_and_not_carried_out_twice()
    {
        Register();
        var reply = _server.Game.Handle("phone", "/api/user/login", []);
        _server.Game.KeepLost("phone", "/api/user/login", [], reply);
        Assert.Equal(reply, _server.Game.Handle("phone", "/api/user/login", []));
        Assert.Empty(_server.Ask<LoginResponse>("/api/user/login").User!.ULogin!);
    }

    [Fact]
    public void An_answer_outlives_the_server_until_it_has_arrived()
    {
        Register();
        var reply = _server.Game.Handle("phone", "/api/user/login", []);
        _server.Restart();
        var again = _server.Game.Handle("phone", "/api/user/login", []);
        Assert.Equal(reply.Body, again.Body);
        _server.Game.Forget(again);
        _server.Restart();
        Assert.Empty(_server.Ask<LoginResponse>("/api/user/login").User!.ULogin!);
    }

    [Fact]
    public void A_bound_player_moves_to_who_signs_in_and_confirms()
    {
        Register("old");
        Assert.Equal((400, 1), _server.Refused("/api/user/linkage", new LinkageRequest { AuthCode = "guessed" }, "old"));
        _server.Ask<LinkageRequest, LinkageResponse>("/api/user/linkage", new() { AuthCode = _server.Game.SignIns.Issue("me") }, "old");
        Assert.Equal((432, 8), _server.Refused("/api/transfer/confirm", new ConfirmRequest { AuthCode = _server.Game.SignIns.Issue("somebody") }, "new"));
        Assert.Equal((400, 1), _server.Refused<ExecuteRequest>("/api/transfer/execute", null, "new"));
        var code = _server.Game.SignIns.Issue("me");
        Assert.Equal("ナギサ", _server.Ask<ConfirmRequest, ConfirmResponse>("/api/transfer/confirm", new() { AuthCode = code }, "new").UserName);
        Assert.Equal((400, 1), _server.Refused("/api/transfer/confirm", new ConfirmRequest { AuthCode = code }, "thief"));
        _server.Ask<ExecuteResponse>("/api/transfer/execute", "new");
        Assert.Equal("ナギサ", _server.Ask<BasicResponse>("/api/info/basic", "new").User!.UUser![0].UserName);
        Assert.Equal((432, 1), _server.Refused<BasicRequest>("/api/info/basic", null, "old"));
    }

    [Theory]
    [InlineData("/api/user/nothing", new byte[0], 400, 2)]
    [InlineData("/api/user/register", new byte[] { 9, 9 }, 400, 1)]
    [InlineData("/api/user/login", new byte[0], 431, 1)]
    public void What_cannot_be_answered_says_why(string path, byte[] body, int status, int error)
    {
        var reply = _server.Game.Handle("phone", path, body);
        var refusal = RecordSerializer.DeserializeAnswer<Api.AppSystem.Classes.ResponseError>(reply.Body)!;
        Assert.Equal((status, status, error), (reply.Status, refusal.StatusCode, refusal.ErrorCode));
    }
}
