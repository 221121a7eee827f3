/*
 * Proves that ordinary API calls are enough to clear the missions. Progress is wiped once, then
 * each turn of the calendar cycle repeats the same round of research runs, battles, visits and
 * event reading. Daily, weekly and current event missions are checked at the end of every turn,
 * beginner and standard ones after the last. The clock moves on only between turns, so what a turn
 * needs must be done before its checks.
 */
using Api.App.Classes.Battle;
using Api.App.Classes.Chaostone;
using Api.App.Classes.EventStory;
using Api.App.Classes.Exchange;
using Api.App.Classes.Research;
using Api.App.Classes.User;
using Api.App.Classes.VIPRoom;
using Pelso.Rules;

namespace Pelso.Server.Tests;

/// <summary>A player who owns everything and whose deeds are forgotten does them anew, by the calls that a device sends.</summary>
public sealed class MissionDeedTests : IDisposable
{
    /// <summary>
    /// Twenty runs over the four districts 3 to 6 make five runs in each per turn.
    /// </summary>
    const int RunsOfTurn = 20, WinsOfTurn = 40;

    readonly Device _device = new(FirstPlayer.Hoarder);

    TestServer Server => _device.Server;

    public void Dispose() => _device.Dispose();

    [Fact]
    public void Every_mission_of_the_world_is_fulfilled_by_the_calls_for_its_deed()
    {
        // This must come before the first call, since the rows of this player may already count as
        // cleared and the checks would then prove nothing.
        _device.Arrange(Forget);
        var runner = new Runner(_device);
        ChangeSettings();
        for (var turn = 0; turn < GameCalendar.TurnsOfCycle; turn++, _device.Now = _device.Now.AddDays(GameCalendar.DaysOfTurn))
        {
            _device.StartUp();
            Server.Ask(UserApi.Login);
            for (var run = 0; run < RunsOfTurn; run++) Run(runner, district: 3 + run % 4);
            Fight();
            Visit();
            ReadEvent();
            _device.Arrange(static visit =>
            {
                // Single also demands that exactly one event period is open at this moment; a gap
                // or an overlap in the calendar fails here.
                var period = visit.Masters<MEventMissionPeriod>().Single(open => visit.IsWithin(open.StartDate, open.ChallengeEndDate)).EventMissionPeriodId;
                // A mission without a row gives null, which Assert.True rejects just like an
                // uncleared one.
                Assert.All(visit.Masters<MDailyMission>(), m => Assert.True(visit.Rows<UDailyMission>().Find(m.DailyMissionId)?.IsCleared));
                Assert.All(visit.Masters<MWeeklyMission>(), m => Assert.True(visit.Rows<UWeeklyMission>().Find(m.WeeklyMissionId)?.IsCleared));
                Assert.All(visit.Masters<MEventMission>().Where(m => m.EventMissionPeriodId == period),
                    m => Assert.True(visit.Rows<UEventMission>().Find(m.EventMissionId)?.IsCleared));
            });
        }
        // These missions are checked only here because their progress may add up over all the
        // turns.
        _device.Arrange(static visit =>
        {
            Assert.All(visit.Masters<MBeginnerMission>(), m => Assert.True(visit.Rows<UBeginnerMission>().Find(m.BeginnerMissionId)?.IsCleared));
            Assert.All(visit.Masters<MStandardMission>(), m => Assert.True(visit.Rows<UStandardMission>().Find(m.StandardMissionId)?.IsCleared));
        });
    }

    /// <summary>
    /// Resets the rows in place and keeps them. The deed counts go as well as the mission rows,
    /// because a mission's progress could otherwise be served by old deeds.
    /// </summary>
    static void Forget(Visit visit)
    {
        foreach (var count in visit.Rows<DeedCount>()) (count.Ever, count.Today, count.ThisWeek, count.ThisTurn) = (0, 0, 0, 0);
        foreach (var row in visit.Rows<UDailyMission>()) (row.ClearedCount, row.IsCleared) = (0, false);
        foreach (var row in visit.Rows<UWeeklyMission>()) (row.ClearedCount, row.IsCleared) = (0, false);
        foreach (var row in visit.Rows<UStandardMission>()) (row.ClearedCount, row.IsCleared) = (0, false);
        foreach (var row in visit.Rows<UBeginnerMission>()) (row.ClearedCount, row.IsCleared) = (0, false);
        foreach (var row in visit.Rows<UEventMission>()) (row.ClearedCount, row.IsCleared) = (0, false);
    }

    void ChangeSettings()
    {
        Server.Ask(UserApi.Honor, new() { HonorId1 = 2, HonorId2 = -1 });
        Server.Ask(UserApi.Comment, new() { Comment = "よろしく" });
        Server.Ask(UserApi.PlayerBirthday, new() { PlayerBirthday = "0401" });
        // The costume's hero and the room are picked to differ from the current ones, so the call
        // is a real change; the music stays the same.
        Server.Ask(UserApi.Home, _device.Look(static visit =>
        {
            var home = visit.Rows<UHome>().Single;
            var costume = visit.Masters<MCostumeLive2D>().First(other => other.CharaId != home.CharaId);
            var room = visit.Masters<MBg>().First(other => other.BgId != home.BgId);
            return new HomeRequest { CharaId = costume.CharaId, CostumeLive2DId = costume.CostumeLive2DId, BgId = room.BgId, BGMId = home.BGMId };
        }));
        Server.Ask(ExchangeApi.Exchange, new() { ExchangeRewardId = 1, Count = 5 });
    }

    /// <summary>With the rarest cards and the best stone; the weakest stone is sold to make room for the next.</summary>
    void Run(Runner runner, long district)
    {
        var start = runner.Ready(borrows: false);
        start.ResearchAreaId = district;
        _device.Arrange(visit =>
        {
            var deck = start.UResearchDeck!;
            // Sorting by rarity before DistinctBy keeps the rarest card of each hero. The deck
            // therefore gets five different heroes, and the master data must have at least that
            // many.
            long[] best = [.. visit.Masters<MCard>().OrderByDescending(static card => card.CardRarity).DistinctBy(static card => card.CharaId)
                .Select(static card => card.CardId)];
            (deck.MainCardId, deck.SupportCardId1, deck.SupportCardId2) = (best[0], best[1], best[2]);
            (deck.SupportCardId3, deck.SupportCardId4) = (best[3], best[4]);
            deck.ChaostoneNo = visit.Rows<UChaostone>().MaxBy(static stone => stone.Score)!.ChaostoneNo;
        });
        runner.Start(start);
        runner.PlayUntil(CResearchState.Result);
        Server.Ask(ResearchApi.Result);
        // A stone that is locked, marked as favorite, rented or placed in any research or battle
        // deck is passed over. At least one other stone must remain, or MinBy yields null and the
        // run fails.
        var weakest = _device.Look(static visit => visit.Rows<UChaostone>()
            .Where(stone => !stone.IsLock && !stone.IsFavorite && !stone.IsRental
                && visit.Rows<UResearchDeck>().All(deck => deck.ChaostoneNo != stone.ChaostoneNo)
                && visit.Rows<UBattleDeck>().All(deck => !new[] { deck.ChaostoneNo1, deck.ChaostoneNo2, deck.ChaostoneNo3, deck.ChaostoneNo4 }
                    .Contains(stone.ChaostoneNo)))
            .MinBy(static stone => stone.Score)!.ChaostoneNo);
        Server.Ask(ChaostoneApi.Sell, new() { SaleChaostoneNoList = [new() { ChaostoneNo = weakest }] });
    }

    /// <summary>The first battle with each team in turn, then the last with the strongest of all.</summary>
    void Fight()
    {
        // The counts serve as ids here: teams are taken as 1 to teams, and the last battle's id as
        // the number of battles. Gaps in either numbering would break this.
        var (teams, last) = _device.Look(static visit => (visit.Masters<MClass>().Count, visit.Masters<MStandardBattle>().Count));
        // The remainder starts again at team 1 after the last team, so the wins are spread as
        // evenly as their number allows.
        for (var win = 0; win < WinsOfTurn; win++) Fight(1, 1 + win % teams);
        Fight(last, null);
    }

    /// <summary>
    /// Fights one standard battle with four stones of different hero groups. With a team given, its
    /// stones come first and others fill the remaining places; with null, the score alone decides.
    /// Fewer than four hero groups among the stones would make the indexing below fail.
    /// </summary>
    void Fight(long battle, long? team)
    {
        var stones = _device.Look(visit =>
        {
            // One BP is added before each battle, so that the many battles of a turn do not depend
            // on recovery.
            Stamina.AddBP(visit.Player.Status, 1);
            // The tuple sorts by team first and score second, and true ranks above false. A weak
            // stone of the wanted team thus precedes a strong one of another team.
            return visit.Rows<UChaostone>().OrderByDescending(stone => (HeroOf(stone).ClassId == team, stone.Score))
                .DistinctBy(stone => HeroOf(stone).CharaGroupId).Take(4).Select(static stone => stone.ChaostoneNo).ToArray();

            // A stone has no hero of its own: the way leads from its master row to the card and
            // from there to the character.
            MChara HeroOf(UChaostone stone) => visit.Master<MChara>(visit.Master<MCard>(visit.Master<MChaostone>(stone.ChaostoneId).CardId).CharaId);
        });
        Server.Ask(BattleApi.Standard, new()
        {
            StandardBattleId = battle, UseDeckNo = 1,
            UBattleDeck = new() { DeckNo = 1, ChaostoneNo1 = stones[0], ChaostoneNo2 = stones[1], ChaostoneNo3 = stones[2], ChaostoneNo4 = stones[3] },
        });
    }

    void Visit()
    {
        // Twelve touches in all, three for each of the hero groups 1 to 4.
        for (var hero = 1; hero <= 4; hero++)
            for (var knock = 0; knock < 3; knock++) Server.Ask(VIPRoomApi.Touch, new() { CharaGroupId = hero });
        Server.Ask(VIPRoomApi.Present, new() { CharaGroupId = 1, DearnessItemId = 1, Num = 2 });
    }

    void ReadEvent()
    {
        // The rows are asked anew after each update, since reading one paragraph can make the next
        // readable. The loop ends only because an update takes its paragraph out of CanRead.
        while (_device.Look(static visit => visit.Rows<UEventStoryParagraph>().FirstOrDefault(static row => row.ReadState == (int)CReadState.CanRead))
            is { } next)
            Server.Ask(EventStoryApi.Update, new() { EventStoryParagraphId = next.EventStoryParagraphId });
    }
}
