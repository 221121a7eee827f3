using Pelso.Scene.Dialog.RewardGet;
using Pelso.SystemManager.HttpRequest.VIPRoom;

namespace Pelso.Scene.Dearness.DearnessVipRoom;

/// <summary>The affinity of a hero or of a team, as gauges and lists of rewards read it.</summary>
public interface ILevelSource
{
    LevelStanding Standing { get; }
    List<LevelReward> Rewards { get; }
    string RiseText { get; }
    string RewardsTitle { get; }
    RewardGetDialog.TitleType ReceiptTitle { get; }

    Task<LevelRewardResult> Claim(IEnumerable<LevelReward> rewards, CancellationToken token);
}

/// <param name="Interval">0 at the top level</param>
public sealed record LevelStanding(int Level, int Earned, int Interval)
{
    public int Remaining => Math.Max(0, Interval - Earned);
    public float Fill => Interval == 0 ? 1 : (float)Earned / Interval;
}

public sealed record LevelReward(ICommonItemRewardInfo Info, int Level, bool IsOpen, bool IsReceived)
{
    public bool IsDue => IsOpen && !IsReceived;
}
