using Api.App.Classes.Transfer;

namespace Pelso.SystemManager.HttpRequest.Transfer;

/// <summary>Tells which player the account that has just signed in belongs to.</summary>
public static class APITransferConfirm
{
    public sealed record Result(bool IsLinkaged, long OpenId, string UserName);

    public static async Task<Result> Request(string authCode, CancellationToken cancellationToken)
    {
        var (response, _) = await TransferApi.Confirm.TrySend(new() { AuthCode = authCode }, cancellationToken);
        return response == null ? new(false, -1, "") : new(true, response.OpenId, response.UserName ?? "");
    }
}

/// <summary>Moves the confirmed player here. The device forgets everything but its own id; a reboot must follow.</summary>
public static class APITransferExecute
{
    const string EmptyId = "00000000-0000-0000-0000-000000000000";

    public sealed record Result;

    public static async Task<Result> Request(CancellationToken cancellationToken)
    {
        await TransferApi.Execute.Send(cancellationToken);
        KeepOnly(LocalSaveManager.GetString(PelsoLocalSaveKey.UUID, EmptyId)!);
        return new();
    }

    internal static void KeepOnly(string uuid)
    {
        LocalSaveManager.DeleteAllData();
        LocalSaveManager.SetString(PelsoLocalSaveKey.UUID, uuid);
        LocalSaveManager.Save();
    }
}

/// <summary>Moves any player here, under a new id of this device.</summary>
public static class APITransferDebugExecute
{
    public sealed record Result;

    public static async Task<Result> Request(long openId, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        var uuid = Guid.NewGuid().ToString();
        HttpRequestManager.SetUUID(uuid);
        await TransferApi.DebugExecute.Send(new DebugExecuteRequest { OpenId = openId }, cancellationToken);
        APITransferExecute.KeepOnly(uuid);
        return new();
    }
}
