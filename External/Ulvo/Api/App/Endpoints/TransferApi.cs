namespace Api.App.Classes.Transfer;

public static class TransferApi
{
    public static readonly ApiEndpoint<ConfirmRequest, ConfirmResponse> Confirm = new("/api/transfer/confirm", (432, 8));
    public static readonly ApiEndpoint<ExecuteResponse> Execute = new("/api/transfer/execute");
    public static readonly ApiEndpoint<DebugExecuteRequest, DebugExecuteResponse> DebugExecute = new("/api/transfer/debugexecute");
}
