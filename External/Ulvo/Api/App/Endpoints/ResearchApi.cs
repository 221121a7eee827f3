namespace Api.App.Classes.Research;

public static class ResearchApi
{
    public static readonly ApiEndpoint<StartRequest, StartResponse> Start = new("/api/research/start");
    public static readonly ApiEndpoint<TurnStartRequest, TurnStartResponse> TurnStart = new("/api/research/turnstart");
    public static readonly ApiEndpoint<ResearchAreaRequest, ResearchAreaResponse> ResearchArea = new("/api/research/researcharea");
    public static readonly ApiEndpoint<ResearchHolidayRequest, ResearchHolidayResponse> ResearchHoliday = new("/api/research/researchholiday");
    public static readonly ApiEndpoint<ResearchRequestCardRequest, ResearchRequestCardResponse> ResearchRequestCard = new("/api/research/researchrequestcard");
    public static readonly ApiEndpoint<ResearchRequestResearchAreaRequest, ResearchRequestResearchAreaResponse> ResearchRequestResearchArea =
        new("/api/research/researchrequestresearcharea");
    public static readonly ApiEndpoint<RequestReserveRequest, RequestReserveResponse> RequestReserve = new("/api/research/requestreserve");
    public static readonly ApiEndpoint<RequestCancelResponse> RequestCancel = new("/api/research/requestcancel");
    public static readonly ApiEndpoint<TargetCheckRequest, TargetCheckResponse> TargetCheck = new("/api/research/targetcheck");
    public static readonly ApiEndpoint<ReadResearchEpisodeRequest, ReadResearchEpisodeResponse> ReadResearchEpisode = new("/api/research/readresearchepisode");
    public static readonly ApiEndpoint<ReadCharaEpisodeRequest, ReadCharaEpisodeResponse> ReadCharaEpisode = new("/api/research/readcharaepisode");
    public static readonly ApiEndpoint<ReadSupportEpisodeRequest, ReadSupportEpisodeResponse> ReadSupportEpisode = new("/api/research/readsupportepisode");
    public static readonly ApiEndpoint<ReadResearchAreaEpisodeRequest, ReadResearchAreaEpisodeResponse> ReadResearchAreaEpisode =
        new("/api/research/readresearchareaepisode");
    public static readonly ApiEndpoint<QuarvelResponse> Quarvel = new("/api/research/quarvel");
    public static readonly ApiEndpoint<BattleResponse> Battle = new("/api/research/battle");
    public static readonly ApiEndpoint<ResultResponse> Result = new("/api/research/result");
    public static readonly ApiEndpoint<ReturnResponse> Return = new("/api/research/return", (480, 21));
    public static readonly ApiEndpoint<DeleteResponse> Delete = new("/api/research/delete");
}
