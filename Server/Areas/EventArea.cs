/*
 * Fights event bosses through one shared method, Fight, which serves both the normal and the bonus
 * route. It checks the event, level and boost, takes the tickets, lets the party attack, and hands
 * the damage to Wound, which keeps it on the player's row for that boss. A win earns points, and
 * each normal battle, won or lost, may call out the event's bonus boss through RollBonus. That
 * boss can then be fought by the bonus route until it falls.
 */
using Api.App.Classes.Battle;
using Pelso.Server.Battles;
using SentDeck = Api.App.Classes.PartsRequest.UBattleDeck;

namespace Pelso.Server.Areas;

/// <summary>An event's bosses, which keep their damage from battle to battle and pay points when they fall.</summary>
sealed class EventArea : IArea
{
    /// <summary>
    /// The probability is handed to Random.Hits together with Certain, so both must stay in the
    /// same unit.
    /// </summary>
    const int MostBoost = 5, Certain = 1000;

    public void Add(Routes routes) => routes
        .Add(BattleApi.Event, static (visit, sent) => Fight(visit, sent.EventBattleId, sent.EventBattleLv, sent.CombatPowerBoost, sent.UBattleDeck, false))
        .Add(BattleApi.EventBonus, Bonus);

    static EventBonusResponse Bonus(Visit visit, EventBonusRequest sent)
    {
        var fought = Fight(visit, sent.EventBattleId, sent.EventBattleLv, sent.CombatPowerBoost, sent.UBattleDeck, true);
        return new()
        {
            IsWin = fought.IsWin, BattleDamage = fought.BattleDamage, SpecialEffectBonus = fought.SpecialEffectBonus,
            BattleReportList = fought.BattleReportList, RewardList = fought.RewardList, UBattleDeck = fought.UBattleDeck,
        };
    }

    static EventResponse Fight(Visit visit, long battleId, int lv, int boost, SentDeck? sent, bool isBonus)
    {
        var battle = visit.Master<MEventBattle>(battleId);
        var (held, boss) = (visit.Master<MEvent>(battle.EventId), BossOf(visit, battle));
        var level = visit.Masters<MEventBattleLv>().Find(row => row.EventBattleId == battleId && row.EventBattleLv == lv);
        if (!visit.IsWithin(held.StartDate, held.EndDate)) throw Party.Refused("the event is not running");
        if (level == null || lv > boss.MaxEventBattleLv) throw Party.Refused("the level is not open");
        if (boost is < 1 or > MostBoost) throw Party.Refused("the boost is out of range");
        // Each route takes only its own kind of battle, and the bonus boss must have been called
        // out. These checks stand before the payment, so a refused battle costs no tickets.
        if (isBonus != IsBonus(battle) || isBonus && !IsOccurred(boss)) throw Party.Refused("the bonus battle has not occurred");

        var tickets = BossTickets.Of(level.BossTicketConsumeNum, boost);
        if (tickets > 0) visit.Pay(Reward.Item(held.BossTicketItemId, tickets));
        var (party, deck) = Party.OfDeck(visit, sent, held.EventId);
        var reports = party.Attack(battle.BattleStageId);
        // The boost goes into the reports themselves before they are summed, so the boss, the
        // record and the answer agree. Reports of 1200 and 800 with boost 3 become 3600 and 2400,
        // 6000 in all.
        foreach (var report in reports) report.BattleDamage *= boost;
        var damage = reports.Sum(static report => report.BattleDamage);
        var isWin = Wound(visit, boss, level, damage, isBonus);
        party.Record(reports, isWin);

        var mine = visit.Rows<UEvent>().FindOrAdd(new() { EventId = held.EventId });
        var points = isWin ? level.EventPt : 0;
        // The deck's bonus is a percentage of the points won: 200 points at 15 give 30 extra, and
        // Gain receives 230. After a loss both parts are 0.
        var extra = points * EventPoints.DeckBonus(visit, held.EventId, deck) / 100;
        if (!isBonus) RollBonus(visit, mine, tickets);
        return new()
        {
            IsWin = isWin, BattleDamage = damage, SpecialEffectBonus = extra, BattleReportList = reports, UBattleDeck = [deck],
            RewardList = EventPoints.Gain(visit, held, mine, points + extra),
        };
    }

    /// <returns>whether the boss falls</returns>
    static bool Wound(Visit visit, UEventBattle boss, MEventBattleLv level, int damage, bool isBonus)
    {
        // Earlier damage counts only at the same level. With 7000 stored at level 3, a blow of
        // 4000 there makes 11000, but at level 4 it starts from 4000. The row's level must be read
        // here, before it is overwritten below.
        var total = damage + (boss.EventBattleLv == level.EventBattleLv ? boss.TotalBattleDamage : 0);
        var isWin = total >= level.Emotion;
        (boss.EventBattleLv, boss.TotalBattleDamage) = (level.EventBattleLv, isWin ? 0 : total);
        // A beaten bonus boss goes back to None, which lets RollBonus call it out again. A beaten
        // normal boss becomes Cleared.
        boss.EventBattleState = (int)(!isWin ? CEventBattleState.Occurred : isBonus ? CEventBattleState.None : CEventBattleState.Cleared);
        var levels = visit.Masters<MEventBattleLv>().Count(row => row.EventBattleId == boss.EventBattleId);
        // A win opens the next level without ever closing one: with 10 levels and 4 open, beating
        // level 2 leaves 4, and beating level 10 stays at 10. The number of levels serves as the
        // highest level, so they must run from 1 without gaps.
        if (isWin) boss.MaxEventBattleLv = Math.Clamp(level.EventBattleLv + 1, boss.MaxEventBattleLv, levels);
        return isWin;
    }

    static void RollBonus(Visit visit, UEvent mine, int tickets)
    {
        var bonus = BossOf(visit, visit.Masters<MEventBattle>().First(row => row.EventId == mine.EventId && IsBonus(row)));
        // While the bonus boss waits, the probability does not grow.
        if (IsOccurred(bonus)) return;
        // The chance builds up over battles in proportion to the tickets spent, and falls back to
        // 0 only when the boss appears.
        mine.BonusBattleOccurrenceProbability += tickets * CBonusBattleOccurrenceProbability.BonusBattleOccurrenceProbabilityPerTicket;
        if (visit.Random.Hits(mine.BonusBattleOccurrenceProbability, Certain))
            (bonus.EventBattleState, mine.BonusBattleOccurrenceProbability) = ((int)CEventBattleState.Occurred, 0);
    }

    /// <summary>
    /// A boss not met before gets a row with level 1 open, so callers never deal with a missing
    /// one.
    /// </summary>
    static UEventBattle BossOf(Visit visit, MEventBattle battle) =>
        visit.Rows<UEventBattle>().FindOrAdd(new() { EventBattleId = battle.EventBattleId, MaxEventBattleLv = 1, EventBattleLv = 1 });

    static bool IsBonus(MEventBattle battle) => battle.Difficulty == (int)CEventBattleDifficulty.Bonus;
    static bool IsOccurred(UEventBattle boss) => boss.EventBattleState == (int)CEventBattleState.Occurred;
}
