/*
 * Sets the caps, prices and costs of the two stamina pools, RP for research and BP for standard
 * battles.
 */
namespace Pelso.Definitions;

public static class CRPMax
{
    public const int RPMax = 100;
    /// <summary>
    /// A second, higher ceiling beside the ordinary maximum of 100.
    /// </summary>
    public const int RPMaxOverflow = 200;
}

public static class CRPRecovery
{
    public const int RPRecoveryRequiredDiamond = 10;
    /// <summary>
    /// 10 diamonds give 20 RP, exactly the cost of one research.
    /// </summary>
    public const int RPRecoveryValueDiamond = 20;
    public const int RPRecoveryRequiredTime = 5;
    public const int RPRecoveryTime = 1;
}

public static class CResearchConsumeRP
{
    public const int ResearchConsumeRP = 20;
}

public static class CBPMax
{
    public const int BPMax = 3;
    public const int BPMaxOverflow = 21;
}

public static class CBPRecovery
{
    public const int BPRecoveryRequiredDiamond = 20;
    public const int BPRecoveryValueDiamond = 1;
}

public static class CStandardBattleConsumeBP
{
    public const int StandardBattleConsumeBP = 1;
}
