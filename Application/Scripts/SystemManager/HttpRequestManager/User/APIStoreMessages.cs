using Api.App.Classes.User;

namespace Pelso.SystemManager.HttpRequest.User;

/// <summary>Reports that the player is being asked for a review.</summary>
public static class APIStoreLeadMessage
{
    const string APIURL = "/api/user/storelead";

    public static async Task Request(CancellationToken cancellationToken)
    {
        var response = await ApiCall.Send<StoreLeadResponse>(APIURL, cancellationToken);
        await APIUserProfile.Apply(null, response.UUser, cancellationToken);
    }
}

/// <summary>Reports that the player went to write one.</summary>
public static class APIStoreTransitionMessage
{
    const string APIURL = "/api/user/storetransition";

    public static async Task Request(CancellationToken cancellationToken)
    {
        var response = await ApiCall.Send<StoreTransitionResponse>(APIURL, cancellationToken);
        await APIUserProfile.Apply(null, response.UUser, cancellationToken);
    }
}
