using Api.App.Classes.Honor;

namespace Pelso.SystemManager.HttpRequest.Honor;

/// <summary>Reports that the player has seen the new honors.</summary>
public static class APIHonorCheck
{
    public sealed record Result;

    public static async Task<Result> Request(CancellationToken cancellationToken)
    {
        await HonorApi.Check.Call(cancellationToken);
        return new();
    }
}
