/*
 * Buys BP or RP back with diamonds or items, through one call for each pair. The RP calls also ask
 * LocalPushManager to renew its RP push after success, since the moment when RP are full has
 * moved. Buying RP with diamonds is the one that handles a refusal itself; in the others it is not
 * part of the result.
 */
using Api.App.Classes.BPRecovery;
using Api.App.Classes.RPRecovery;

namespace Pelso.SystemManager.HttpRequest.User;

public static class APIRecoveryBPDiamond
{
    public sealed record Result;

    /// <param name="count">recoveries to buy</param>
    public static async Task<Result> Request(int count, CancellationToken cancellationToken)
    {
        await BPRecoveryApi.Diamond.Call(new() { Count = count }, cancellationToken);
        return new();
    }
}

public static class APIRecoveryBPItem
{
    public sealed record Result;

    public static async Task<Result> Request(long itemId, int num, CancellationToken cancellationToken)
    {
        await BPRecoveryApi.Item.Call(new() { ItemId = itemId, Num = num }, cancellationToken);
        return new();
    }
}

/// <summary>RP grow by themselves, so by now there may be no room for what the player has chosen. The call tells them so itself.</summary>
public static class APIRecoveryRPDiamond
{
    public sealed record Result(bool IsSucceeded);

    /// <param name="count">recoveries to buy</param>
    public static async Task<Result> Request(int count, CancellationToken cancellationToken)
    {
        var (response, error) = await RPRecoveryApi.Diamond.TrySend(new() { Count = count }, cancellationToken);
        if (error != null)
        {
            // Waits until the dialog closes and ignores the choice made there, so nothing is sent
            // again. False tells the caller that the player already knows.
            await DialogManager.OpenHttpRequestErrorDialog(new(RPRecoveryApi.Diamond.Path, error.StatusCode, error.ErrorCode), cancellationToken);
            return new(false);
        }
        // Comes before the push request, so that it finds the new RP.
        await ApiCall.Store(response!, cancellationToken);
        LocalPushManager.RequestRpMaxPush();
        return new(true);
    }
}

public static class APIRecoveryRPItem
{
    public sealed record Result;

    public static async Task<Result> Request(long itemId, int num, CancellationToken cancellationToken)
    {
        await RPRecoveryApi.Item.Call(new() { ItemId = itemId, Num = num }, cancellationToken);
        // Reached only if the call succeeded; an exception leaves the push as it was.
        LocalPushManager.RequestRpMaxPush();
        return new();
    }
}
