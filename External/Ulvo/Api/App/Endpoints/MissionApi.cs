namespace Api.App.Classes.Mission;

public static class MissionApi
{
    public static readonly ApiEndpoint<BeginnerRewardGetRequest, BeginnerRewardGetResponse> BeginnerRewardGet = new("/api/mission/beginnerrewardget");
    public static readonly ApiEndpoint<DailyRewardGetRequest, DailyRewardGetResponse> DailyRewardGet = new("/api/mission/dailyrewardget");
    public static readonly ApiEndpoint<WeeklyRewardGetRequest, WeeklyRewardGetResponse> WeeklyRewardGet = new("/api/mission/weeklyrewardget");
    public static readonly ApiEndpoint<StandardRewardGetRequest, StandardRewardGetResponse> StandardRewardGet = new("/api/mission/standardrewardget");
    public static readonly ApiEndpoint<EventRewardGetRequest, EventRewardGetResponse> EventRewardGet = new("/api/mission/eventrewardget");
}
