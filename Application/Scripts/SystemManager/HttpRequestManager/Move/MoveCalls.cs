/*
 * Makes three calls without parameters, one for each place the player can move to, and returns
 * tasks that carry no data.
 */
using Api.App.Classes.Move;

namespace Pelso.SystemManager.HttpRequest.VIPRoom;

public static class APIMoveToLime
{
    public static Task Request(CancellationToken token) => MoveApi.Lime.Call(token);
}

public static class APIMoveToLinkage
{
    public static Task Request(CancellationToken token) => MoveApi.Linkage.Call(token);
}

public static class APIMoveToX
{
    public static Task Request(CancellationToken token) => MoveApi.X.Call(token);
}
