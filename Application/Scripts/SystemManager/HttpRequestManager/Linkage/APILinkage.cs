using Api.App.Classes.User;
using Api.Serialization;

namespace Pelso.SystemManager.HttpRequest.Linkage;

/// <summary>Tells whether the player could take the game over to another device.</summary>
public static class APILinkageCheck
{
    const string APIURL = "/api/user/checklinkage";

    public sealed record Result(bool IsLinkage);

    public static async Task<Result> Request(CancellationToken cancellationToken) =>
        new((await ApiCall.Send<CheckLinkageResponse>(APIURL, cancellationToken)).IsLinkage);
}

/// <summary>Binds the player to the account that has just signed in.</summary>
public static class APILinkageRegister
{
    const string APIURL = "/api/user/linkage";
    const int TakenStatus = 432, TakenError = 32;

    public sealed record Result(bool IsSucceeded, bool IsDuplicated);

    public static async Task<Result> Request(string authCode, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        var answer = await HttpRequestManager.Request(APIURL, RecordSerializer.Serialize(new LinkageRequest { AuthCode = authCode }), cancellationToken);
        if (answer.Error is { } error) return new(false, error is { StatusCode: TakenStatus, ErrorCode: TakenError });
        ApiCall.Read<LinkageResponse>(answer);
        return new(true, false);
    }
}

public static class APILinkageCancel
{
    const string APIURL = "/api/user/linkagecancel";

    public sealed record Result;

    public static async Task<Result> Request(CancellationToken cancellationToken)
    {
        await ApiCall.Send<LinkageCancelResponse>(APIURL, cancellationToken);
        return new();
    }
}
