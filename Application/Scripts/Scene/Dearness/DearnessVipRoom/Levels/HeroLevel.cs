/*
 * Lets gauges and reward dialogs read a hero's affinity without knowing the hero's model, which is
 * read afresh at each access.
 */
using Pelso.Scene.Dialog.RewardGet;
using Pelso.SystemManager.HttpRequest.VIPRoom;

namespace Pelso.Scene.Dearness.DearnessVipRoom;

public sealed class HeroLevel(CharaModel hero) : ILevelSource
{
    public LevelStanding Standing => Of(hero.GetCurrentDearnessLevelInfo());
    /// <summary>
    /// Builds new records each time, so a list taken before a claim keeps its old IsReceived
    /// values.
    /// </summary>
    public List<LevelReward> Rewards =>
        [.. hero.DearnessRewardCharaModelCollection.Select(static r => new LevelReward(r, r.DearnessLv, r.IsOpen, r.IsReceived))];
    public string RiseText => StringCategory.UIDearness.Text("LvUpEff_Chr", hero.CharaName);
    public string RewardsTitle => "親愛レベル達成報酬";
    public RewardGetDialog.TitleType ReceiptTitle => RewardGetDialog.TitleType.DearnessReward;

    /// <summary>
    /// The cast throws for rewards that a team's source made.
    /// </summary>
    public Task<LevelRewardResult> Claim(IEnumerable<LevelReward> rewards, CancellationToken token) =>
        APIVIPRoomGetRewardChara.Request([.. rewards.Select(static reward => (DearnessRewardCharaModel)reward.Info)], token);

    static LevelStanding Of(CharaModel.DearnessLvInfo info) => new(info.CurrentLv, info.CurrentPtInLv, info.CurrentLvInterval);
}
