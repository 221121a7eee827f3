namespace Api.App.Classes.DearnessLvClass;

public static class DearnessLvClassApi
{
    public static readonly ApiEndpoint<GetRewardRequest, GetRewardResponse> GetReward = new("/api/dearnesslvclass/getreward");
}
