using Api.App.Classes.Morvish;
using Api.App.Classes.PartsRequest;

namespace Pelso.SystemManager.HttpRequest.Gasha;

/// <summary>The pages that explain what the fan community does with the player's data.</summary>
public static class APIMorvishTerms
{
    const string APIURL = "/api/morvish/terms";

    public sealed record Result(List<MorvishTermWebViewInfo> TermWebViewInfoList);

    public sealed class MorvishTermWebViewInfo(MorvishTerm term)
    {
        public int ConsentType => term.ConsentType;
        public string URL => term.URL ?? "";
    }

    public static async Task<Result> Request(CancellationToken cancellationToken)
    {
        var response = await ApiCall.Send<TermsResponse>(APIURL, cancellationToken);
        return new([.. response.TermList!.Select(static term => new MorvishTermWebViewInfo(term))]);
    }
}

/// <summary>What the player has answered so far.</summary>
public static class APIMorvishConsentInfos
{
    const string APIURL = "/api/morvish/consentinfos";

    public sealed record Result(List<MorvishConsentInfo> MorvishConsentInfoList);

    public sealed class MorvishConsentInfo(MorvishConsent consent)
    {
        public int ConsentType => consent.ConsentType;
        public int ConsentState => consent.ConsentState;
    }

    public static async Task<Result> Request(CancellationToken cancellationToken)
    {
        var response = await ApiCall.Send<ConsentInfosResponse>(APIURL, cancellationToken);
        return new([.. response.ConsentList!.Select(static consent => new MorvishConsentInfo(consent))]);
    }
}

public static class APIMorvishConsentRequest
{
    const string APIURL = "/api/morvish/consentrequest";

    public sealed record Result;

    public sealed record MorvishConsentRequest(int ConsentType, bool IsConsent);

    public static async Task<Result> Request(List<MorvishConsentRequest> consentRequestList, CancellationToken cancellationToken)
    {
        var request = new ConsentRequestRequest
        {
            ConsentList = [.. consentRequestList.Select(static answer => new Consent { ConsentType = answer.ConsentType, IsConsent = answer.IsConsent })],
        };
        var response = await ApiCall.Send<ConsentRequestRequest, ConsentRequestResponse>(APIURL, request, cancellationToken);
        await ApiCall.Apply(null, cancellationToken, () => ServerDataManager.UpdateUUser(response.UUser),
            [() => DomainModelManager.UpdateUserStatusModel(response.UUser, cancellationToken)],
            [() => DomainModelManager.UpdateUserStatusRelations(cancellationToken)]);
        return new();
    }
}
