/*
 * Puts a hero's or a team's affinity behind one interface, so that a gauge or a reward dialog
 * works the same for both. The properties read the model again at each access: a standing or a
 * list of rewards is a snapshot, and callers ask anew after points or claims. A claim goes back
 * through the source that made the rewards, which unwraps its own models and passes them to the
 * matching request.
 */
using Pelso.Scene.Dialog.RewardGet;
using Pelso.SystemManager.HttpRequest.VIPRoom;

namespace Pelso.Scene.Dearness.DearnessVipRoom;

/// <param name="Interval">0 at the top level</param>
public sealed record LevelStanding(int Level, int Earned, int Interval)
{
    /// <summary>
    /// Clamped at 0, so the top level, with an interval of 0, never shows a negative number. With
    /// 150 earned of 200 it is 50.
    /// </summary>
    public int Remaining => Math.Max(0, Interval - Earned);
    /// <summary>
    /// The check keeps the top level from dividing by zero and shows a full bar. Without the cast,
    /// 50 of 200 would be 0 instead of 0.25.
    /// </summary>
    public float Fill => Interval == 0 ? 1 : (float)Earned / Interval;
}

public sealed record LevelReward(ICommonItemRewardInfo Info, int Level, bool IsOpen, bool IsReceived)
{
    public bool IsDue => IsOpen && !IsReceived;
}

/// <summary>The affinity of a hero or of a team, as gauges and lists of rewards read it.</summary>
public interface ILevelSource
{
    LevelStanding Standing { get; }
    List<LevelReward> Rewards { get; }
    string RiseText { get; }
    string RewardsTitle { get; }
    RewardGetDialog.TitleType ReceiptTitle { get; }

    /// <summary>
    /// The rewards must stem from the same source, because the implementations cast Info to their
    /// own model type.
    /// </summary>
    Task<LevelRewardResult> Claim(IEnumerable<LevelReward> rewards, CancellationToken token);
}

public sealed class HeroLevel(CharaModel hero) : ILevelSource
{
    public LevelStanding Standing => Of(hero.GetCurrentDearnessLevelInfo());
    public List<LevelReward> Rewards =>
        [.. hero.DearnessRewardCharaModelCollection.Select(static r => new LevelReward(r, r.DearnessLv, r.IsOpen, r.IsReceived))];
    public string RiseText => StringCategory.UIDearness.Text("LvUpEff_Chr", hero.CharaName);
    public string RewardsTitle => "親愛レベル達成報酬";
    public RewardGetDialog.TitleType ReceiptTitle => RewardGetDialog.TitleType.DearnessReward;

    public Task<LevelRewardResult> Claim(IEnumerable<LevelReward> rewards, CancellationToken token) =>
        APIVIPRoomGetRewardChara.Request([.. rewards.Select(static reward => (DearnessRewardCharaModel)reward.Info)], token);

    static LevelStanding Of(CharaModel.DearnessLvInfo info) => new(info.CurrentLv, info.CurrentPtInLv, info.CurrentLvInterval);
}

public sealed class TeamLevel(ClassModel team) : ILevelSource
{
    public LevelStanding Standing => Of(team.GetCurrentDearnessLevelInfo());
    public List<LevelReward> Rewards =>
        [.. team.DearnessRewardClassModelCollection.Select(static r => new LevelReward(r, r.DearnessLv, r.IsOpen, r.IsReceived))];
    public string RiseText => StringCategory.UIDearness.Text("ClassLvUpEff", team.ClassName);
    public string RewardsTitle => "クラスレベル達成報酬";
    public RewardGetDialog.TitleType ReceiptTitle => RewardGetDialog.TitleType.ClassReward;

    public Task<LevelRewardResult> Claim(IEnumerable<LevelReward> rewards, CancellationToken token) =>
        APIVIPRoomGetRewardClass.Request([.. rewards.Select(static reward => (DearnessRewardClassModel)reward.Info)], token);

    /// <summary>
    /// A team counts its points in CurrentExpInLv, where a hero has CurrentPtInLv.
    /// </summary>
    static LevelStanding Of(ClassModel.DearnessLvInfo info) => new(info.CurrentLv, info.CurrentExpInLv, info.CurrentLvInterval);
}
