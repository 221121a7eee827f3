/*
 * Checks whether the four colour values and the supporting characters meet what an ending asks
 * for.
 */
using Api.App.Classes.PartsResponse;

namespace Pelso.Rules;

public static class Ending
{
    /// <summary>
    /// Reaching a threshold exactly is enough. A character id of 0 or less is an empty slot and
    /// asks for nothing.
    /// </summary>
    public static bool IsReached(MResearchEdEpCondition asked, int red, int blue, int yellow, int green, IReadOnlyCollection<long> supportCharas) =>
        red >= asked.Red && blue >= asked.Blue && yellow >= asked.Yellow && green >= asked.Green
        && new[] { asked.CharaId1, asked.CharaId2, asked.CharaId3, asked.CharaId4 }.All(c => c <= 0 || supportCharas.Contains(c));
}
