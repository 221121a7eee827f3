/*
 * Wraps a limited bonus of a login: its rewards as a LoginReward, its term, and whether the
 * rewards share one day, which decides the icon prefab the presenter uses.
 */
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.Title.TitleLoginBonus;

public sealed class TitleLoginBonusModelLimitedReward(APIUserLogin.LimitedLoginBonusInfo bonus) : ModelBase
{
    public Reward LimitedReward { get; } = new(bonus);
    public DateTimeOffset StartDate => bonus.StartDate;
    public DateTimeOffset EndDate => bonus.EndDate;

    /// <summary>It gives everything at once.</summary>
    public bool IsOneDay => LimitedReward.RewardInfoList.DistinctBy(static reward => reward.Day).Count() == 1;

    public sealed class Reward(APIUserLogin.LimitedLoginBonusInfo bonus) : LoginReward(bonus.LimitedLoginBonusRewardInfoList);
}
