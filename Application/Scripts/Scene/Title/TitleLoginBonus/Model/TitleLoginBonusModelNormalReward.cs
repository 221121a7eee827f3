using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.Title.TitleLoginBonus;

/// <summary>The week's rewards, and the next one for the days in all.</summary>
public sealed class TitleLoginBonusModelNormalReward : ModelBase
{
    public WeeklyReward WeeklyRewardNormal { get; private set; } = null!;

    /// <summary>None for a player who has had them all.</summary>
    public LoginBonusNormalSpecialReward? SpecialRewardNormal { get; private set; }

    public void Init(APIUserLogin.NormalLoginBonusInfo week, APIUserLogin.TotalLoginBonusInfo total)
    {
        WeeklyRewardNormal = new(week);
        SpecialRewardNormal = total.NextTotalLoginBonusRewardInfo is { Exists: true } next ? new(new LoginReward.RewardInfo(next)) : null;
    }

    /// <param name="today">from 0</param>
    public LoginReward.RewardInfo GetTodayReward(int today) => WeeklyRewardNormal.RewardInfoList[today];
    public LoginReward.RewardInfo? GetSpecialReward() => SpecialRewardNormal?.RewardInfo;

    public sealed class WeeklyReward(APIUserLogin.NormalLoginBonusInfo week) : LoginReward(week.NormalLoginBonusRewardInfoList);

    public sealed record LoginBonusNormalSpecialReward(LoginReward.RewardInfo RewardInfo)
    {
        public int GetBonusDay() => RewardInfo.Day;
    }
}
