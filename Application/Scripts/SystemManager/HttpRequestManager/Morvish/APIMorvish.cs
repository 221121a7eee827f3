/*
 * Reads the consent pages, reads the player's answers and sends new ones, as three separate calls.
 * ConsentType is the number that ties a page, a stored answer and a sent answer together. The two
 * reading calls wrap the server's rows in read-only views, while the sending call builds its rows
 * from the caller's records.
 */
using Api.App.Classes.Morvish;
using Api.App.Classes.PartsRequest;

namespace Pelso.SystemManager.HttpRequest.Gasha;

/// <summary>The pages that explain what the fan community does with the player's data.</summary>
public static class APIMorvishTerms
{
    public sealed record Result(List<MorvishTermWebViewInfo> TermWebViewInfoList);

    public sealed class MorvishTermWebViewInfo(MorvishTerm term)
    {
        public int ConsentType => term.ConsentType;
        /// <summary>
        /// A page without an address gives an empty string instead of null.
        /// </summary>
        public string URL => term.URL ?? "";
    }

    public static async Task<Result> Request(CancellationToken cancellationToken)
    {
        var response = await MorvishApi.Terms.Send(cancellationToken);
        // The spread builds the list at once, in the order of the answer.
        return new([.. response.TermList!.Select(static term => new MorvishTermWebViewInfo(term))]);
    }
}

/// <summary>What the player has answered so far.</summary>
public static class APIMorvishConsentInfos
{
    public sealed record Result(List<MorvishConsentInfo> MorvishConsentInfoList);

    public sealed class MorvishConsentInfo(MorvishConsent consent)
    {
        public int ConsentType => consent.ConsentType;
        /// <summary>
        /// Passed on as the server's plain number, while sending takes a bool, so a state read here
        /// can't be sent back without a conversion.
        /// </summary>
        public int ConsentState => consent.ConsentState;
    }

    public static async Task<Result> Request(CancellationToken cancellationToken)
    {
        var response = await MorvishApi.ConsentInfos.Send(cancellationToken);
        return new([.. response.ConsentList!.Select(static consent => new MorvishConsentInfo(consent))]);
    }
}

public static class APIMorvishConsentRequest
{
    public sealed record Result;

    public sealed record MorvishConsentRequest(int ConsentType, bool IsConsent);

    public static async Task<Result> Request(List<MorvishConsentRequest> consentRequestList, CancellationToken cancellationToken)
    {
        // One row per answer in the given order; duplicates are not merged, and an empty list is
        // sent as such.
        var request = new ConsentRequestRequest
        {
            ConsentList = [.. consentRequestList.Select(static answer => new Consent { ConsentType = answer.ConsentType, IsConsent = answer.IsConsent })],
        };
        await MorvishApi.ConsentRequest.Call(request, cancellationToken);
        // Carries nothing: coming back without an exception is the sign of success.
        return new();
    }
}
