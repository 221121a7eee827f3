/*
 * Names the rarities and ranks, with higher numbers for better ones, so that values of one enum
 * can be compared.
 */
namespace Pelso.Definitions;

public enum CCardRarity { R = 1, SR = 2, SSR = 3 }

/// <summary>
/// Plain letters are odd and their plus grades even. CParameterRank and CBossTicket use the same
/// numbers, so a cast between the three keeps the grade: 8 is CPlus in each.
/// </summary>
public enum CChaostoneRank
{
    F = 1, FPlus = 2, E = 3, EPlus = 4, D = 5, DPlus = 6, C = 7, CPlus = 8, B = 9, BPlus = 10, A = 11, APlus = 12,
    S = 13, SPlus = 14, SS = 15, SSPlus = 16,
}

public enum CParameterRank
{
    F = 1, FPlus = 2, E = 3, EPlus = 4, D = 5, DPlus = 6, C = 7, CPlus = 8, B = 9, BPlus = 10, A = 11, APlus = 12,
    S = 13, SPlus = 14, SS = 15, SSPlus = 16,
}

public enum CBossTicket
{
    F = 1, FPlus = 2, E = 3, EPlus = 4, D = 5, DPlus = 6, C = 7, CPlus = 8, B = 9, BPlus = 10, A = 11, APlus = 12,
    S = 13, SPlus = 14, SS = 15, SSPlus = 16,
}

/// <summary>
/// R is 2 here but 1 in CCardRarity.
/// </summary>
public enum CItemRarity { N = 1, R = 2 }

public enum CChaoskillRarity { N = 1, R = 2, Unique = 3 }
