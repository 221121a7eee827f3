namespace Api.App.Classes.Battle;

public static class BattleApi
{
    public static readonly ApiEndpoint<StandardRequest, StandardResponse> Standard = new("/api/battle/standard");
    public static readonly ApiEndpoint<StandardMultiRequest, StandardMultiResponse> StandardMulti = new("/api/battle/standardmulti");
    public static readonly ApiEndpoint<StoryRequest, StoryResponse> Story = new("/api/battle/story");
    public static readonly ApiEndpoint<EventRequest, EventResponse> Event = new("/api/battle/event");
    public static readonly ApiEndpoint<EventBonusRequest, EventBonusResponse> EventBonus = new("/api/battle/eventbonus");
}
