using Api.App.Classes.User;

namespace Pelso.SystemManager.HttpRequest.User;

/// <summary>Accepts the terms of use in their new form.</summary>
public static class APIUserConsentTerm
{
    public sealed record Result;

    public static async Task<Result> Request(CancellationToken cancellationToken)
    {
        await UserApi.ConsentTerm.Send(cancellationToken);
        return new();
    }
}
