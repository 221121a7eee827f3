using Api.App.Classes.User;

namespace Pelso.SystemManager.HttpRequest.User;

/// <summary>Reports that the player is being asked for a review.</summary>
public static class APIStoreLeadMessage
{
    public static async Task Request(CancellationToken cancellationToken) => await UserApi.StoreLead.Call(cancellationToken);
}

/// <summary>Reports that the player went to write one.</summary>
public static class APIStoreTransitionMessage
{
    public static async Task Request(CancellationToken cancellationToken) => await UserApi.StoreTransition.Call(cancellationToken);
}
