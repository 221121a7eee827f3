namespace Api.App.Classes.VIPRoom;

public static class VIPRoomApi
{
    public static readonly ApiEndpoint<CharaChangeRequest, CharaChangeResponse> CharaChange = new("/api/viproom/charachange");
    public static readonly ApiEndpoint<CostumeLive2DChangeRequest, CostumeLive2DChangeResponse> CostumeLive2DChange = new("/api/viproom/costumelive2dchange");
    public static readonly ApiEndpoint<TouchRequest, TouchResponse> Touch = new("/api/viproom/touch");
    public static readonly ApiEndpoint<PresentRequest, PresentResponse> Present = new("/api/viproom/present");
}
