/*
 * Names the kinds of gasha, their prices, draw sizes and web pages.
 */
namespace Pelso.Definitions;

public enum CGashaCategory
{
    Tutorial = 1, Standard = 2, StartDash = 3, Event = 4, StepUp = 5, FreeSingle = 6, FreeTenShot = 7,
}

/// <summary>
/// FreeSingle and FreeTenShot are 5 and 6 here but 6 and 7 in CGashaCategory, so never cast between
/// the two.
/// </summary>
public enum CGashaConsumeType
{
    DiamondSingle = 1, DiamondTenShot = 2, DiamondPaidDailyLimited = 3, DiamondPaidTenChain = 4, FreeSingle = 5,
    FreeTenShot = 6,
}

public enum CGashaLotteryType { Single = 1, TenShot = 2 }

public enum CGashaSheetType { Single = 1, TenShotFixed = 2, SSRFixed = 3 }

public enum CGashaWebviewCategory
{
    GashaDetail = 1,
    GashaNormal = 101, GashaSR = 102, GashaSSR = 103,
    /// <summary>
    /// Step n has the page number 200 + n.
    /// </summary>
    GashaStep1 = 201, GashaStep2 = 202, GashaStep3 = 203, GashaStep4 = 204, GashaStep5 = 205,
}
