/*
 * Fetches terms, reads consent states and submits consent choices. Terms and consents are tied
 * together by ConsentType, which appears in both response rows and in the submitted entries.
 */
namespace Api.App.Classes.Morvish;

[MemoryPackable]
public partial class ConsentInfosRequest : IClassesRequest;

[MemoryPackable]
public partial class ConsentInfosResponse : AnClassesResponse
{
    public List<MorvishConsent>? ConsentList { get; set; }
}

[MemoryPackable]
public partial class ConsentRequestRequest : IClassesRequest
{
    /// <summary>
    /// Uses the request-side Consent with a bool choice, while the read side returns MorvishConsent
    /// with an int state, so the two are not interchangeable.
    /// </summary>
    public List<PartsRequest.Consent>? ConsentList { get; set; }
}

[MemoryPackable]
public partial class ConsentRequestResponse : AnClassesResponse
{
    public List<UUser>? UUser { get; set; }
}

[MemoryPackable]
public partial class TermsRequest : IClassesRequest;

[MemoryPackable]
public partial class TermsResponse : AnClassesResponse
{
    public List<MorvishTerm>? TermList { get; set; }
}
