using Api.App.Classes.User;

namespace Pelso.SystemManager.HttpRequest.User;

/// <summary>Accepts the terms of use in their new form.</summary>
public static class APIUserConsentTerm
{
    const string APIURL = "/api/user/consentterm";

    public sealed record Result;

    public static async Task<Result> Request(CancellationToken cancellationToken)
    {
        await ApiCall.Send<ConsentTermResponse>(APIURL, cancellationToken);
        return new();
    }
}
