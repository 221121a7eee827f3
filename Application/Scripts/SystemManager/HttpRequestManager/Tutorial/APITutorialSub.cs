/*
 * Adds one guide to the player's set of seen guides, kept as bits of a long, and sends the whole
 * set.
 */
using Api.App.Classes.Tutorial;

namespace Pelso.SystemManager.HttpRequest.Tutorial;

/// <summary>Reports that a screen's own guide has been shown.</summary>
public static class APITutorialSub
{
    public sealed record Result;

    public static async Task<Result> Request(CSubTutorialType subTutorialType, CancellationToken cancellationToken)
    {
        // The type's number is the bit's place, so it must lie in 0 to 63. Flags 5 with type 1
        // give 5 | 2 = 7; a guide already seen changes nothing.
        var flags = DomainModelManager.GetUserStatusModel().SubTutorialFlags | 1L << (int)subTutorialType;
        await TutorialApi.Sub.Call(new() { SubTutorialFlags = flags }, cancellationToken);
        return new();
    }
}
