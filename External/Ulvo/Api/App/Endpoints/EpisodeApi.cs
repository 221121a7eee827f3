namespace Api.App.Classes.Episode;

public static class EpisodeApi
{
    public static readonly ApiEndpoint<UpdateCharaRequest, UpdateCharaResponse> UpdateChara = new("/api/episode/updatechara");
    public static readonly ApiEndpoint<UpdateResearchRequest, UpdateResearchResponse> UpdateResearch = new("/api/episode/updateresearch");
    public static readonly ApiEndpoint<UpdateResearhAreaRequest, UpdateResearhAreaResponse> UpdateResearhArea = new("/api/episode/updateresearcharea");
    public static readonly ApiEndpoint<UpdateSupportRequest, UpdateSupportResponse> UpdateSupport = new("/api/episode/updatesupport");
}
