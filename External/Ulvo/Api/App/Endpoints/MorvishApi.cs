namespace Api.App.Classes.Morvish;

public static class MorvishApi
{
    public static readonly ApiEndpoint<TermsResponse> Terms = new("/api/morvish/terms");
    public static readonly ApiEndpoint<ConsentInfosResponse> ConsentInfos = new("/api/morvish/consentinfos");
    public static readonly ApiEndpoint<ConsentRequestRequest, ConsentRequestResponse> ConsentRequest = new("/api/morvish/consentrequest");
}
