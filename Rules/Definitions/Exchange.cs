/*
 * Names what an exchange consumes, how long its offers and stickers last, and which ribbon marks
 * them.
 */
namespace Pelso.Definitions;

public enum CExchangeConsumeType { ExchangeSticker = 1, GashaPt = 2, Coin = 3, Diamond = 4, DiamondPaid = 5 }

public enum CExchangeExpirationType { Unlimited = 1, Limited = 2 }

public enum CExchangeStickerExpirationType { Unlimited = 1, Limited = 2 }

public enum CExchangeRibbonType { None = 0, Recommendation = 1, UpcomingEvent = 2 }

/// <summary>
/// Shares its two numbers with CExchangeRibbonType but has no counterpart for UpcomingEvent = 2.
/// </summary>
public enum CExchangeRewardRibbonType { None = 0, Recommendation = 1 }

public enum CExchangeStickerCategory
{
    Friend = 1, Gasha = 2, Battle = 3, Research = 4, Chaostone = 5, Event = 6, Shop = 7,
}
