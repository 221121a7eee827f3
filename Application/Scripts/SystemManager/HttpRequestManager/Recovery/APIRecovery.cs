using Api.Serialization;
using BPRecovery = Api.App.Classes.BPRecovery;
using RPRecovery = Api.App.Classes.RPRecovery;

namespace Pelso.SystemManager.HttpRequest.User;

public static class APIRecoveryBPDiamond
{
    const string APIURL = "/api/bprecovery/diamond";

    public sealed record Result;

    /// <param name="count">recoveries to buy</param>
    public static async Task<Result> Request(int count, CancellationToken cancellationToken)
    {
        var response = await ApiCall.Send<BPRecovery.DiamondRequest, BPRecovery.DiamondResponse>(APIURL, new() { Count = count }, cancellationToken);
        await RecoveredRows.Apply(response.UStatus, [], cancellationToken);
        return new();
    }
}

public static class APIRecoveryBPItem
{
    const string APIURL = "/api/bprecovery/item";

    public sealed record Result;

    public static async Task<Result> Request(long itemId, int num, CancellationToken cancellationToken)
    {
        var response = await ApiCall.Send<BPRecovery.ItemRequest, BPRecovery.ItemResponse>(APIURL, new() { ItemId = itemId, Num = num }, cancellationToken);
        await RecoveredRows.Apply(response.UStatus, response.UItem, cancellationToken);
        return new();
    }
}

/// <summary>RP grow by themselves, so by now there may be no room for what the player has chosen. The call tells them so itself.</summary>
public static class APIRecoveryRPDiamond
{
    const string APIURL = "/api/rprecovery/diamond";

    public sealed record Result(bool IsSucceeded);

    /// <param name="count">recoveries to buy</param>
    public static async Task<Result> Request(int count, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        var answer = await HttpRequestManager.Request(APIURL, RecordSerializer.Serialize(new RPRecovery.DiamondRequest { Count = count }), cancellationToken);
        if (answer.Error is { } error)
        {
            await DialogManager.OpenHttpRequestErrorDialog(new(APIURL, error.StatusCode, error.ErrorCode), cancellationToken);
            return new(false);
        }
        await RecoveredRows.Apply(ApiCall.Read<RPRecovery.DiamondResponse>(answer).UStatus, [], cancellationToken);
        LocalPushManager.RequestRpMaxPush();
        return new(true);
    }
}

public static class APIRecoveryRPItem
{
    const string APIURL = "/api/rprecovery/item";

    public sealed record Result;

    public static async Task<Result> Request(long itemId, int num, CancellationToken cancellationToken)
    {
        var response = await ApiCall.Send<RPRecovery.ItemRequest, RPRecovery.ItemResponse>(APIURL, new() { ItemId = itemId, Num = num }, cancellationToken);
        await RecoveredRows.Apply(response.UStatus, response.UItem, cancellationToken);
        LocalPushManager.RequestRpMaxPush();
        return new();
    }
}

file static class RecoveredRows
{
    public static Task Apply(List<UStatus>? status, List<UItem>? items, CancellationToken token) => ApiCall.Apply(null, token,
        store: () =>
        {
            ServerDataManager.UpdateUStatus(status);
            ServerDataManager.MergeUItem(items);
        },
        refresh: [() => DomainModelManager.UpdateUserStatusModel(status, token), () => DomainModelManager.UpdateItemModels(items, token)],
        relate: [() => DomainModelManager.UpdateUserStatusRelations(token), () => DomainModelManager.UpdateItemRelations(token)]);
}
