using Api.App.Classes.Transfer;
using Api.Serialization;

namespace Pelso.SystemManager.HttpRequest.Transfer;

/// <summary>Tells which player the account that has just signed in belongs to.</summary>
public static class APITransferConfirm
{
    const string APIURL = "/api/transfer/confirm";

    public sealed record Result(bool IsLinkaged, long OpenId, string UserName);

    public static async Task<Result> Request(string authCode, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        var answer = await HttpRequestManager.Request(APIURL, RecordSerializer.Serialize(new ConfirmRequest { AuthCode = authCode }), cancellationToken);
        if (answer.Error != null) return new(false, -1, "");
        var response = ApiCall.Read<ConfirmResponse>(answer);
        return new(true, response.OpenId, response.UserName ?? "");
    }
}

/// <summary>Moves the confirmed player here. The device forgets everything but its own id; a reboot must follow.</summary>
public static class APITransferExecute
{
    const string APIURL = "/api/transfer/execute";
    const string EmptyId = "00000000-0000-0000-0000-000000000000";

    public sealed record Result;

    public static async Task<Result> Request(CancellationToken cancellationToken)
    {
        await ApiCall.Send<ExecuteResponse>(APIURL, cancellationToken);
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
    const string APIURL = "/api/transfer/debugexecute";

    public sealed record Result;

    public static async Task<Result> Request(long openId, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        var uuid = Guid.NewGuid().ToString();
        HttpRequestManager.SetUUID(uuid);
        await ApiCall.Send<DebugExecuteRequest, DebugExecuteResponse>(APIURL, new DebugExecuteRequest { OpenId = openId }, cancellationToken);
        APITransferExecute.KeepOnly(uuid);
        return new();
    }
}
