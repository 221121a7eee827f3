/*
 * Keeps the boost count between 1 and BOOST_MAX and derives the ticket cost and the bonus chance
 * from it. Stock, base cost and base chance are read once, when the object is made, and only
 * BoostCount changes after that. AfterTicket and Bonus are worked out at each reading.
 */
namespace Pelso.Scene.Event.ClassEvent;

/// <summary>How many times a level's tickets are paid, and the chance of the bonus battle that this gives.</summary>
public sealed class ClassEventBattleDeckBoostData(ClassEventData chosen)
{
    public const int BOOST_MAX = 5;
    const double TenthsOfPercent = 10;

    readonly int _baseTicket = chosen.EventBattleModel.GetBossTicketConsumeNum(chosen.EventBattleLevel);
    /// <summary>
    /// Stored in tenths: 125 becomes 12.5 percent.
    /// </summary>
    readonly double _occurrenceProbability = chosen.ClassEventModel.BonusBattleOccurrenceProbability / TenthsOfPercent;

    /// <summary>
    /// Once the bonus battle has occurred, or in that battle itself, tickets add nothing to the
    /// chance.
    /// </summary>
    readonly bool _addsChance =
        !BattleClasssEventCommon.IsBonusOccurred(chosen.ClassEventModel) && chosen.EventBattleModel.EventBattleDifficulty != CEventBattleDifficulty.Bonus;

    public int BoostCount { get; private set; } = 1;
    public int TotalTicket { get; } = chosen.ClassEventModel.BossTicketItemModel!.Num;
    public int BoostConsumeTicket => Rules.BossTickets.Of(_baseTicket, BoostCount);
    /// <summary>
    /// Negative when the stock falls short, which TaskMoveBattle checks before it starts a battle.
    /// </summary>
    public int AfterTicket => TotalTicket - BoostConsumeTicket;
    public bool IsDisplayPlus => BoostCount < BOOST_MAX;
    public bool IsDisplayMinus => BoostCount > 1;

    /// <summary>In percent.</summary>
    public double Bonus => Math.Min(_occurrenceProbability + (_addsChance ? BoostConsumeTicket * PerTicket : 0), 100);

    static double PerTicket => CBonusBattleOccurrenceProbability.BonusBattleOccurrenceProbabilityPerTicket / TenthsOfPercent;

    public void Plus() => BoostCount = Math.Min(BoostCount + 1, BOOST_MAX);
    public void Minus() => BoostCount = Math.Max(BoostCount - 1, 1);
}
