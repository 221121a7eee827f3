/*
 * Holds fixed numbers for battles and events, without logic. Being const, they are copied into the
 * assemblies that use them, so those must be built again after a change.
 */
namespace Pelso.Definitions;

public static class CBattleCoefficient
{
    public const int BattleAdvantage = 150;
}

public static class CEventSpecialEffect
{
    public const int MaxEventPtSpecialEffect = 500;
    public const int MaxEventStickerSpecialEffect = 20;
    public const int MaxBossTicketSpecialEffect = 15;
}

public static class CEventSticker
{
    public const int EventStickerDropProbability = 10;
    public const int EventStickerGetNum = 5;
}

public static class CBonusBattleOccurrenceProbability
{
    public const int BonusBattleOccurrenceProbabilityPerTicket = 5;
}
