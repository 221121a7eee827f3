/*
 * Claims dearness level rewards for a hero or a class and turns the answer's reward list into item
 * infos. Both Requests send one group or class id with the ids of the levels, and share
 * LevelRewardResult, whose construction does the conversion.
 */
using Api.App.Classes.DearnessLvChara;
using Api.App.Classes.DearnessLvClass;

namespace Pelso.SystemManager.HttpRequest.VIPRoom;

public sealed class LevelRewardResult(CommonRewardList? rewards)
{
    public List<ICommonItemRewardInfo> RewardInfoList { get; } = ICommonItemRewardInfoUtil.ConvertToICommonItemRewardInfo(rewards!.ItemEventInfo!);
}

public static class APIVIPRoomGetRewardChara
{
    /// <summary>
    /// The first reward's CharaGroupId speaks for the whole collection, so all must belong to one
    /// group. First throws on an empty collection, before anything is sent.
    /// </summary>
    public static async Task<LevelRewardResult> Request(DearnessRewardCharaModelCollection rewards, CancellationToken token) =>
        new((await DearnessLvCharaApi.GetReward.Call(new()
        {
            CharaGroupId = rewards.First().CharaGroupId,
            DearnessLvCharaIdList = [.. rewards.Select(static reward => new DearnessLvChara { DearnessLvCharaId = reward.DearnessLvCharaId })],
        }, token)).RewardList);
}

public static class APIVIPRoomGetRewardClass
{
    public static async Task<LevelRewardResult> Request(DearnessRewardClassModelCollection rewards, CancellationToken token) =>
        new((await DearnessLvClassApi.GetReward.Call(new()
        {
            ClassId = rewards.First().ClassId,
            DearnessLvClassIdList = [.. rewards.Select(static reward => new DearnessLvClass { DearnessLvClassId = reward.DearnessLvClassId })],
        }, token)).RewardList);
}
