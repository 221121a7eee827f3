/*
 * Sells the chosen stones in one request, then brings local data and models in line with the
 * answer before handing back the rewards.
 */
using Api.App.Classes.Chaostone;

namespace Pelso.SystemManager.HttpRequest.Chaostone;

public static class APIChaostoneSell
{
    public sealed record Result(List<ICommonItemRewardInfo> RewardList);

    public static async Task<Result> Request(ChaostoneModelCollection chaostoneModelCollection, CancellationToken token)
    {
        var response = await ChaostoneApi.Sell.Send(new()
        {
            SaleChaostoneNoList = [.. chaostoneModelCollection.Select(static stone => new Api.App.Classes.PartsRequest.Chaostone { ChaostoneNo = stone.ID })],
        }, token);
        var kept = response.UChaostone!;
        // The stone list of the answer, not the caller's collection, drives both the stored rows
        // and the model deletion, so the two agree.
        await ApiCall.Apply(response.UpdateInfo, token, () => ServerDataManager.SetUChaostone(kept),
            [() => DomainModelManager.DeleteChaostoneModels(kept, token)], [() => DomainModelManager.UpdateChaostoneRelations(token)]);
        return new(ICommonItemRewardInfoUtil.ConvertToICommonItemRewardInfo(response.RewardList!.ItemEventInfo!));
    }
}
