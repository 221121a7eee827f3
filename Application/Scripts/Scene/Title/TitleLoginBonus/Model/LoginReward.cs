/*
 * Sorts a card's rewards by day once, on construction, so days 3, 1, 2 are listed as 1, 2, 3. An
 * index in the list is therefore a rank, not a day; the day itself is in RewardInfo.Day.
 */
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.Title.TitleLoginBonus;

/// <summary>What a card of days gives, in the order of its days.</summary>
public abstract class LoginReward(IEnumerable<APIUserLogin.DayRewardInfo> rewards)
{
    public List<RewardInfo> RewardInfoList { get; } = [.. rewards.OrderBy(static reward => reward.Day).Select(static reward => new RewardInfo(reward))];

    /// <summary>
    /// Wraps the server's entry without copying it and fits it to the interface for common reward
    /// items.
    /// </summary>
    public sealed class RewardInfo(APIUserLogin.DayRewardInfo reward) : ICommonItemRewardInfo
    {
        public CCommonRewardType RewardType => reward.RewardType;
        public int Num => reward.Num;
        public long OptionId => reward.OptionId;
        public int Day => reward.Day;
        public bool IsReceived => reward.IsReceivedReward;
        public bool IsTodaysReward => reward.IsTodaysReward;
        public bool IsNextReward => reward.IsNextReward;
    }
}
