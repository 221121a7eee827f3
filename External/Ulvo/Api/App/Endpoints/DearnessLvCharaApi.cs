namespace Api.App.Classes.DearnessLvChara;

public static class DearnessLvCharaApi
{
    public static readonly ApiEndpoint<GetRewardRequest, GetRewardResponse> GetReward = new("/api/dearnesslvchara/getreward");
}
