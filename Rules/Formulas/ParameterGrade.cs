/*
 * Grades a parameter value by comparing it with the upper limit of each rank, from the lowest to
 * the highest.
 */
using Pelso.Definitions;

namespace Pelso.Rules;

public static class ParameterGrade
{
    /// <summary>
    /// The first limit that the value does not exceed wins, so the limits must ascend. Each limit
    /// belongs to its own rank, and one point more gives the next. Negative values get F, and all
    /// above the SS limit get SSPlus.
    /// </summary>
    public static CParameterRank Of(int value) => value switch
    {
        <= CParameterRankMax.F => CParameterRank.F,
        <= CParameterRankMax.FPlus => CParameterRank.FPlus,
        <= CParameterRankMax.E => CParameterRank.E,
        <= CParameterRankMax.EPlus => CParameterRank.EPlus,
        <= CParameterRankMax.D => CParameterRank.D,
        <= CParameterRankMax.DPlus => CParameterRank.DPlus,
        <= CParameterRankMax.C => CParameterRank.C,
        <= CParameterRankMax.CPlus => CParameterRank.CPlus,
        <= CParameterRankMax.B => CParameterRank.B,
        <= CParameterRankMax.BPlus => CParameterRank.BPlus,
        <= CParameterRankMax.A => CParameterRank.A,
        <= CParameterRankMax.APlus => CParameterRank.APlus,
        <= CParameterRankMax.S => CParameterRank.S,
        <= CParameterRankMax.SPlus => CParameterRank.SPlus,
        <= CParameterRankMax.SS => CParameterRank.SS,
        _ => CParameterRank.SSPlus,
    };
}
