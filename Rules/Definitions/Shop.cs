/*
 * Names the categories, ribbons and uses of shop products.
 */
namespace Pelso.Definitions;

public enum CProductCategory { Normal = 1, MonthlyPass = 2 }

public enum CProductRibbonType { None = 0, FirstTime = 1, Limited = 2, LimitedNum = 3, Sale = 4 }

public enum CProductRewardContentCategory { Paid = 1, Free = 2, MontylyPass = 3 }

/// <summary>
/// Paid and Free agree with CProductRewardContentCategory, but 3 is Premium here and MontylyPass
/// there.
/// </summary>
public enum CProductRewardContentRibbonType { None = 0, Paid = 1, Free = 2, Premium = 3 }

public enum CProductConsumeType { Transfer = 0, RPRecovery = 1, BPRecovery = 2, Exchange = 3, Gasha = 4 }

public enum CLoginBonusRewardRarity { N = 1, R = 2 }
