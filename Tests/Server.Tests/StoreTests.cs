/*
 * Tests that players' rows outlive the server, and that a failed change, a damaged file or a full
 * one costs nothing already stored. The constructor registers the player "phone" on a new server,
 * and Arrange runs work directly on that player's data. Tests then restart the server over the
 * same folder and read the result through ordinary requests, or reach into the SQLite database to
 * cause damage.
 */
using Api.App.Classes.Info;
using Api.App.Classes.User;
using Api.AppSystem.Classes;
using Api.Serialization;
using Pelso.Server.Players;

namespace Pelso.Server.Tests;

public sealed class StoreTests : IDisposable
{
    readonly TestServer _server = new();

    public StoreTests() => Register("phone");

    public void Dispose() => _server.Dispose();

    [Fact]
    public void What_is_changed_in_place_outlives_the_server_and_comes_back_in_the_order_of_its_keys()
    {
        Arrange(static visit =>
        {
            // Put in out of order on purpose. Keys have to sort as numbers, part by part: as text,
            // 10 would come before 2.
            visit.Rows<UDearnessLvCharaReward>().Put(new[] { (2, 10), (10, 2), (2, 2), (1, 2) }
                .Select(static pair => new UDearnessLvCharaReward { CharaGroupId = pair.Item1, DearnessLvCharaId = pair.Item2 }));
            visit.Report(Deed.Touch, 3, subject: 9);
        });
        // Only sets a property, with no call to save. Last is already (10, 2), so the rows are in
        // order before the restart too.
        Arrange(static visit => visit.Rows<UDearnessLvCharaReward>().Last().IsReceived = true);
        _server.Restart();
        Assert.Equal([(1, 2, false), (2, 2, false), (2, 10, false), (10, 2, true)],
            _server.Ask(InfoApi.Basic).User!.UDearnessLvCharaReward!.Select(static row => ((int)row.CharaGroupId, (int)row.DearnessLvCharaId, row.IsReceived)));
        Arrange(static visit => Assert.Equal(3, visit.Counts(Deed.Touch).Single().Ever));
    }

    [Fact]
    public void Another_player_is_saved_too()
    {
        Register("tablet");
        // The work runs for "phone" but changes "tablet", so saving only the player it was started
        // for would lose the coins.
        Arrange(static visit => visit.Server.Players.Find("tablet")!.Status.Coin = 7);
        _server.Restart();
        Assert.Equal(7, _server.Ask(InfoApi.Basic, "tablet").User!.UStatus![0].Coin);
    }

    [Fact]
    public void A_slip_that_would_lose_a_row_fails_and_changes_nothing()
    {
        // A key changed in place, a list emptied, and master data asked for as if it were the
        // player's rows.
        Action<Visit>[] slips =
        [
            static visit => visit.Rows<UCard>().Need(4).CardId = 5,
            static visit => visit.Rows<UCard>().Clear(),
            static visit => visit.Rows<MCard>(),
        ];
        // The joined delegate runs the slip first and then sets Coin. Whether the slip throws at
        // once or only when the work is saved, neither the card nor the coin may have changed.
        foreach (var slip in slips) Assert.Throws<InvalidOperationException>(() => Arrange(slip + (static visit => visit.Player.Status.Coin = 1)));
        var user = _server.Ask(InfoApi.Basic).User!;
        Assert.Equal((4, 0), (user.UCard!.Single().CardId, user.UStatus![0].Coin));
    }

    /// <summary>
    /// Counts properties named U plus a capital, such as UCard, against the lists that RowLists
    /// knows. A new list without a key there makes this fail.
    /// </summary>
    [Fact]
    public void Every_row_of_the_snapshot_and_of_the_changes_has_a_key() => Assert.All([typeof(BasicUser), typeof(RewardUpdate), typeof(MissionUpdate)],
        static record => Assert.Equal(record.GetProperties().Count(static member => member.Name is ['U', >= 'A' and <= 'Z', ..]), RowLists.Of(record).Length));

    /// <summary>
    /// Three kinds of damage: bytes replaced, a key that disagrees with its row, and a row that
    /// must exist but is gone.
    /// </summary>
    [Theory]
    [InlineData("""UPDATE row SET bytes = x'0801' WHERE "table" = 'UCard'""", "UCard")]
    [InlineData("""UPDATE row SET key = '5' WHERE "table" = 'UCard'""", "UCard")]
    [InlineData("""DELETE FROM row WHERE "table" = 'UStatus'""", "UStatus")]
    public void Damage_is_named_and_the_file_is_left_as_it_is(string damage, string table)
    {
        // Joins table, key and bytes of all rows into one text, so that a single comparison shows
        // whether anything was written.
        const string Rows = """SELECT group_concat("table" || key || hex(bytes)) FROM row""";
        _server.Game.Players.Database.Run(damage);
        var before = _server.Game.Players.Database.Value(Rows);
        _server.Restart();
        _server.Ask(InfoApi.Config);
        var error = RecordSerializer.DeserializeAnswer<ResponseError>(_server.Game.Handle(new("phone", InfoApi.Basic.Path, [])).Body)!;
        Assert.Equal((500, 2), (error.StatusCode, error.ErrorCode));
        Assert.Matches($"server.sqlite is damaged.*{table}", error.Reason);
        // Registering anew is refused as well; otherwise a fresh player would be written over the
        // damaged one.
        Assert.Equal((500, 2), _server.Refused(UserApi.Register, new() { UserName = "ア", PlayerName = "ア", FirstPersonType = 1 }));
        Assert.Equal(before, _server.Game.Players.Database.Value(Rows));
    }

    [Fact]
    public void The_copy_of_the_day_is_of_sound_players_only_and_can_take_the_place_of_the_file()
    {
        void KeepCopy() => _server.Game.Copy.Keep(_server.Clock.Now);
        Arrange(static visit => visit.Player.Status.Coin = 1);
        KeepCopy();
        Arrange(static visit => visit.Player.Status.Coin = 2);
        // The second copy on the same day must not replace the first, which is why Coin is 1 and
        // not 2 after PutCopyBack.
        KeepCopy();
        _server.Clock.Now = _server.Clock.Now.AddDays(1);
        _server.Game.Players.Database.Run("""DELETE FROM row WHERE "table" = 'UHome'""");
        // A new day makes a copy due, but the missing UHome row stops it, and yesterday's copy
        // keeps its place and date.
        Assert.Throws<Refusal>(KeepCopy);
        Assert.Equal(_server.Clock.Now.AddDays(-1), _server.Game.Copy.Date);
        _server.Game.PutCopyBack();
        Assert.Equal(1, _server.Ask(InfoApi.Basic).User!.UStatus![0].Coin);
        KeepCopy();
        Assert.Equal(_server.Clock.Now, _server.Game.Copy.Date);
    }

    [Fact]
    public void A_file_that_cannot_be_written_is_named_and_the_same_work_succeeds_once_it_can()
    {
        static void Fill(Visit visit)
        {
            // Two hundred separate gifts, so that the work needs more room than the file has left.
            for (var i = 0; i < 200; i++) visit.Give(CAllItemGetRouteType.Exchange, Reward.Coins(1));
        }
        // SQLite does not set max_page_count below the present size, so 1 means that the file
        // cannot grow; query_only forbids writing altogether. In both cases Coin must read 0 after
        // the refusal, so the change is undone in memory too.
        foreach (var (obstacle, way) in new[] { ("max_page_count = 1", "max_page_count = 10000"), ("query_only = 1", "query_only = 0") })
        {
            _server.Game.Players.Database.Run($"PRAGMA {obstacle}");
            var refusal = Assert.Throws<Refusal>(() => Arrange(Fill));
            Assert.Equal((494, 2, 0), (refusal.StatusCode, refusal.ErrorCode, _server.Ask(InfoApi.Basic).User!.UStatus![0].Coin));
            _server.Game.Players.Database.Run($"PRAGMA {way}");
        }
        Arrange(Fill);
        _server.Restart();
        Assert.Equal(200, _server.Ask(InfoApi.Basic).User!.UStatus![0].Coin);
    }

    [Fact]
    public void A_file_of_a_newer_program_is_not_opened()
    {
        _server.Game.Players.Database.Run("PRAGMA user_version = 99");
        // Restart has disposed the old server before the new one fails to open, so Game is still
        // the disposed one when the test's Dispose reaches it again.
        Assert.Throws<InvalidDataException>(_server.Restart);
    }

    void Arrange(Action<Visit> work) => _server.Game.Arrange("phone", work);
    void Register(string installation) => _server.Ask(UserApi.Register, new() { UserName = "ナギサ", PlayerName = "アオ", FirstPersonType = 1 }, installation);
}
