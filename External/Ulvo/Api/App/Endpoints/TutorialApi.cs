namespace Api.App.Classes.Tutorial;

public static class TutorialApi
{
    public static readonly ApiEndpoint<MainRequest, MainResponse> Main = new("/api/tutorial/main");
    public static readonly ApiEndpoint<SubRequest, SubResponse> Sub = new("/api/tutorial/sub");
    public static readonly ApiEndpoint<FixGashaRequest, FixGashaResponse> FixGasha = new("/api/tutorial/fixgasha");
    public static readonly ApiEndpoint<ResearchResultRequest, ResearchResultResponse> ResearchResult = new("/api/tutorial/researchresult");
}
