namespace Pelso.Scene.Event.ClassEvent;

/// <summary>How many times a level's tickets are paid, and the chance of the bonus battle that this gives.</summary>
public sealed class ClassEventBattleDeckBoostData(ClassEventData chosen)
{
    public const int BOOST_MAX = 5;

    public int BoostCount { get; set => field = Math.Clamp(value, 1, BOOST_MAX); } = 1;
    public int TotalTicket { get; } = chosen.ClassEventModel.BossTicketItemModel!.Num;
    public int BoostConsumeTicket => chosen.EventBattleModel.GetBossTicketConsumeNum(chosen.EventBattleLevel) * BoostCount;
    public int AfterTicket => TotalTicket - BoostConsumeTicket;

    /// <summary>In percent.</summary>
    public double Bonus => Math.Min((chosen.ClassEventModel.BonusBattleOccurrenceProbability + Added) / 10.0, 100);

    int Added => BattleClasssEventCommon.IsBonusOccurred(chosen.ClassEventModel)
        ? 0 : BoostConsumeTicket * CBonusBattleOccurrenceProbability.BonusBattleOccurrenceProbabilityPerTicket;
}
