using Api.App.Classes.Card;

namespace Pelso.SystemManager.HttpRequest.Card;

/// <summary>Finishes a synthesis that a draw has left behind; its results are not shown.</summary>
public static class APICardSynthesisSimple
{
    public static async Task Request(CancellationToken cancellationToken)
    {
        var response = await CardApi.Synthesis.Send(cancellationToken);
        ServerDataManager.SetResponse(response.UpdateInfo!);
    }
}
