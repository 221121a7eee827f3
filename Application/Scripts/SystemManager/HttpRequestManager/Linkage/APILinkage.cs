using Api.App.Classes.User;

namespace Pelso.SystemManager.HttpRequest.Linkage;

/// <summary>Tells whether the player could take the game over to another device.</summary>
public static class APILinkageCheck
{
    public sealed record Result(bool IsLinkage);

    public static async Task<Result> Request(CancellationToken cancellationToken) =>
        new((await UserApi.CheckLinkage.Send(cancellationToken)).IsLinkage);
}

/// <summary>Binds the player to the account that has just signed in.</summary>
public static class APILinkageRegister
{
    const int TakenStatus = 432, TakenError = 32;

    public sealed record Result(bool IsSucceeded, bool IsDuplicated);

    public static async Task<Result> Request(string authCode, CancellationToken cancellationToken)
    {
        var (_, error) = await UserApi.Linkage.TrySend(new() { AuthCode = authCode }, cancellationToken);
        return new(error == null, error is { StatusCode: TakenStatus, ErrorCode: TakenError });
    }
}

public static class APILinkageCancel
{
    public sealed record Result;

    public static async Task<Result> Request(CancellationToken cancellationToken)
    {
        await UserApi.LinkageCancel.Send(cancellationToken);
        return new();
    }
}
