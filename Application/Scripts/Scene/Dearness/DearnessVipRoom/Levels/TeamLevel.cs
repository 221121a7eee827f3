/*
 * Lets gauges and reward dialogs read a team's affinity without knowing the team's model, which is
 * read afresh at each access.
 */
using Pelso.Scene.Dialog.RewardGet;
using Pelso.SystemManager.HttpRequest.VIPRoom;

namespace Pelso.Scene.Dearness.DearnessVipRoom;

public sealed class TeamLevel(ClassModel team) : ILevelSource
{
    public LevelStanding Standing => Of(team.GetCurrentDearnessLevelInfo());
    /// <summary>
    /// The list is a snapshot; after a claim it must be fetched again to see what is received.
    /// </summary>
    public List<LevelReward> Rewards =>
        [.. team.DearnessRewardClassModelCollection.Select(static r => new LevelReward(r, r.DearnessLv, r.IsOpen, r.IsReceived))];
    public string RiseText => StringCategory.UIDearness.Text("ClassLvUpEff", team.ClassName);
    public string RewardsTitle => "クラスレベル達成報酬";
    public RewardGetDialog.TitleType ReceiptTitle => RewardGetDialog.TitleType.ClassReward;

    /// <summary>
    /// The cast throws for rewards that a hero's source made.
    /// </summary>
    public Task<LevelRewardResult> Claim(IEnumerable<LevelReward> rewards, CancellationToken token) =>
        APIVIPRoomGetRewardClass.Request([.. rewards.Select(static reward => (DearnessRewardClassModel)reward.Info)], token);

    static LevelStanding Of(ClassModel.DearnessLvInfo info) => new(info.CurrentLv, info.CurrentExpInLv, info.CurrentLvInterval);
}
