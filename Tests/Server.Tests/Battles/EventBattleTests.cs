/*
 * Plays event battles, in which damage to a boss is kept between fights until it falls, and checks
 * the points and rewards that follow. The constructor hands out 40 tickets, so a test that needs a
 * shortage has to pay them back. Tests arrange their rows first and then call StartUp before the
 * first battle. Boss reads the stored state of one battle, and Request builds a fight with a
 * single stone, which keeps the damage low enough for a boss to survive.
 */
using Api.App.Classes.Battle;
using Api.App.Classes.Item;
using SentDeck = Api.App.Classes.PartsRequest.UBattleDeck;

namespace Pelso.Server.Tests.Battles;

public sealed class EventBattleTests : IDisposable
{
    /// <summary>
    /// The first three are battle ids, the last is the status of a refused request.
    /// </summary>
    const int Easy = 11, Hard = 13, Bonus = 14, Refused = 470;

    readonly Device _device = new(FirstPlayer.Experienced);

    public EventBattleTests() => _device.Arrange(static visit => visit.Give(CAllItemGetRouteType.EventPt, Reward.Item((int)CItemEffectType.BossTicket, 40)));

    public void Dispose() => _device.Dispose();

    [Fact]
    public void Damage_adds_up_until_the_boss_falls_and_opens_the_next_level()
    {
        _device.StartUp();
        var (total, answer) = (0, _device.Call(BattleApi.Event, Request(Hard)));
        Assert.False(answer.IsWin);
        while (!answer.IsWin)
        {
            // The running total is raised inside the assertion, so the stored damage is compared
            // after each fight that did not win. The winning fight is left out, because it resets
            // the sum.
            Assert.Equal(total += answer.BattleDamage, Boss(Hard).TotalBattleDamage);
            answer = _device.Call(BattleApi.Event, Request(Hard));
        }
        // The victory sets the damage back to 0 and makes level 2 available.
        Assert.Equal((0, 2), (Boss(Hard).TotalBattleDamage, Boss(Hard).MaxEventBattleLv));
        // The points are a fixed 280 plus the bonus of the last answer; bonuses named in earlier
        // answers are not part of the sum.
        Assert.Equal(280 + answer.SpecialEffectBonus, _device.Rows<UEvent>().Single().EventPt);
    }

    /// <summary>
    /// The first row asks for a level not yet reached. The next two lie just outside the boost
    /// range of 1 to 5, and the last two name battles that cannot be fought at this time.
    /// </summary>
    [Theory]
    [InlineData(Easy, 2, 1), InlineData(Easy, 1, 0), InlineData(Easy, 1, 6), InlineData(Bonus, 1, 1), InlineData(31, 1, 1)]
    public void A_battle_that_is_not_open_is_refused(long battle, int level, int boost)
    {
        _device.StartUp();
        Assert.Equal(Refused, _device.Refused(BattleApi.Event, Request(battle, level, boost)).Status);
    }

    [Fact]
    public void Too_few_tickets_are_refused_and_nothing_is_taken()
    {
        // Takes back what the constructor gave, so the tickets left do not cover a boost of 5.
        _device.Arrange(static visit => visit.Pay(Reward.Item((int)CItemEffectType.BossTicket, 40)));
        _device.StartUp();
        var tickets = Tickets();
        _device.Refused(BattleApi.Event, Request(Hard, boost: 5));
        Assert.Equal(tickets, Tickets());
        Assert.DoesNotContain(_device.Look(static visit => visit.Rows<UEventBattle>().ToList()), static boss => boss.TotalBattleDamage > 0);

        int Tickets() => _device.Look(static visit => visit.Rows<UItem>().Find((int)CItemEffectType.BossTicket)!.Num);
    }

    [Fact]
    public void Another_level_starts_from_no_damage()
    {
        // Level 20 has 21,000 damage stored. A fight at level 21 must not inherit it, so the total
        // afterwards equals the damage of this one fight.
        _device.Arrange(static visit => visit.Rows<UEventBattle>()
            .Put(new UEventBattle { EventBattleId = Hard, EventBattleLv = 20, MaxEventBattleLv = 21, TotalBattleDamage = 21_000 }));
        _device.StartUp();
        var answer = _device.Call(BattleApi.Event, Request(Hard, 21));
        Assert.Equal((false, answer.BattleDamage), (answer.IsWin, Boss(Hard).TotalBattleDamage));
    }

    [Fact]
    public void A_finished_loop_is_sent_as_the_next_one()
    {
        // Ten points short of 26,000, so the win below completes the loop. The one row then sent
        // is already the next loop, with no reward taken in it.
        _device.Arrange(static visit => visit.Rows<UEvent>().Put(new UEvent { EventId = 1, EventPt = 25_990 }));
        _device.StartUp();
        Assert.True(_device.Call(BattleApi.Event, Request(Easy, boost: 5)).IsWin);
        Assert.Equal((1, 0), _device.Rows<UEventPtLoopRewardContent>().Select(static row => (row.LoopCount, row.RewardNo)).Single());
    }

    [Fact]
    public void The_history_names_the_points_that_brought_a_reward()
    {
        _device.Arrange(static visit => visit.Rows<UEvent>().Put(new UEvent { EventId = 1, EventPt = 23_990 }));
        _device.StartUp();
        _device.Call(BattleApi.Event, Request(Easy, boost: 5));
        var history = _device.Call(ItemApi.History).UAllItemGetLog!;
        // RouteOptionId holds the point mark that earned a reward, not the player's total. The
        // marks at 22,000 and 20,000 lie below the arranged points but appear as well, because Put
        // sets points without paying their rewards. Take also cuts off older entries with the same
        // route, such as the constructor's tickets.
        Assert.Equal([24_000, 22_000, 20_000], history.Where(static row => row.RouteType == (int)CAllItemGetRouteType.EventPt)
            .Take(3).Select(static row => row.RouteOptionId));
    }

    /// <summary>
    /// Single throws if the battle has no row yet, so call it after a fight or after arranging one.
    /// </summary>
    UEventBattle Boss(long id) => _device.Rows<UEventBattle>().Single(row => row.EventBattleId == id);

    EventRequest Request(long battle, int level = 1, int boost = 1) => new()
    {
        EventBattleId = battle, EventBattleLv = level, CombatPowerBoost = boost, UseDeckNo = 1,
        UBattleDeck = new SentDeck
        {
            DeckNo = 1, DeckName = "A", ChaostoneNo1 = _device.Rows<UBattleDeck>()[0].ChaostoneNo1, ChaostoneNo2 = -1, ChaostoneNo3 = -1, ChaostoneNo4 = -1,
        },
    };
}
