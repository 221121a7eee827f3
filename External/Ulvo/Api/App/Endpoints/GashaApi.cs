namespace Api.App.Classes.Gasha;

public static class GashaApi
{
    public static readonly ApiEndpoint<TutorialRequest, TutorialResponse> Tutorial = new("/api/gasha/tutorial");
    public static readonly ApiEndpoint<StandardSingleRequest, StandardSingleResponse> StandardSingle = new("/api/gasha/standardsingle");
    public static readonly ApiEndpoint<StandardTenShotRequest, StandardTenShotResponse> StandardTenShot = new("/api/gasha/standardtenshot");
    public static readonly ApiEndpoint<StandardTicketRequest, StandardTicketResponse> StandardTicket = new("/api/gasha/standardticket");
    public static readonly ApiEndpoint<StandardTicketPaidRequest, StandardTicketPaidResponse> StandardTicketPaid = new("/api/gasha/standardticketpaid");
    public static readonly ApiEndpoint<StandardDailyPaidRequest, StandardDailyPaidResponse> StandardDailyPaid = new("/api/gasha/standarddailypaid");
    public static readonly ApiEndpoint<EventSingleRequest, EventSingleResponse> EventSingle = new("/api/gasha/eventsingle");
    public static readonly ApiEndpoint<EventTenShotRequest, EventTenShotResponse> EventTenShot = new("/api/gasha/eventtenshot");
    public static readonly ApiEndpoint<EventTicketRequest, EventTicketResponse> EventTicket = new("/api/gasha/eventticket");
    public static readonly ApiEndpoint<EventTicketPaidRequest, EventTicketPaidResponse> EventTicketPaid = new("/api/gasha/eventticketpaid");
    public static readonly ApiEndpoint<EventDailyPaidRequest, EventDailyPaidResponse> EventDailyPaid = new("/api/gasha/eventdailypaid");
    public static readonly ApiEndpoint<FreeTicketRequest, FreeTicketResponse> FreeTicket = new("/api/gasha/freeticket");
    public static readonly ApiEndpoint<StartDashTenShotPaidRequest, StartDashTenShotPaidResponse> StartDashTenShotPaid = new("/api/gasha/startdashtenshotpaid");
    public static readonly ApiEndpoint<StartDashTicketRequest, StartDashTicketResponse> StartDashTicket = new("/api/gasha/startdashticket");
    public static readonly ApiEndpoint<HistoryResponse> History = new("/api/gasha/history");
}
