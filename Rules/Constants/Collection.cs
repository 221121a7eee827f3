/*
 * Holds fixed limits and amounts for what a player collects and earns, without logic.
 */
namespace Pelso.Definitions;

public static class CChaostone
{
    public const int ChaostoneMaxPossession = 500;
    public const int ChaostoneBonusCoefficient = 100;
    public const int AttributeMax = 1000;
}

public static class CParameterRankMax
{
    /// <summary>
    /// Each number is the highest of its rank, so the next rank begins one above it: 149 is still
    /// E, 150 is EPlus. The numbers must keep rising in this order.
    /// </summary>
    public const int F = 49, FPlus = 99, E = 149, EPlus = 199, D = 299, DPlus = 399, C = 499, CPlus = 599;
    public const int B = 699, BPlus = 799, A = 849, APlus = 899, S = 949, SPlus = 999, SS = 1049, SSPlus = 1100;
}

public static class CSticker
{
    public const int FriendStickerFollowed = 2;
    public const int FriendStickerUnFollowed = 1;
}

public static class CStickerGetLimit
{
    public const int LimitCount = 100;
}

public static class CUserExp
{
    public const int ResearchSuccessUserExp = 100;
    public const int TutorialResearchUserExp = 100;
}

public static class CGashaSSRLimit
{
    public const int GashaSSRLimit = 100;
}

/// <summary>What a player has beyond these is lost.</summary>
public static class Ceilings
{
    /// <summary>
    /// Two full amounts add up to 1,999,999,998, which still fits an int.
    /// </summary>
    public const int Coins = 999_999_999;

    /// <summary>Of the free ones and of the bought ones each.</summary>
    public const int Diamonds = 999_999;
}
