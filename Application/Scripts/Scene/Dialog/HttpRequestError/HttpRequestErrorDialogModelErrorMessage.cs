/*
 * Looks up the number of a dialog text by status code, then by error code, and builds the text key
 * from it. The same table also steers the buttons through IsListed, so a new entry changes more
 * than the message: it normally takes the retry button away from that failure. The table is filled
 * through indexers, so a key written twice does not throw; the later value silently replaces the
 * earlier one.
 */
namespace Pelso.Scene.Dialog;

/// <summary>What the player reads about a failure, by its status and error code.</summary>
public sealed class HttpRequestErrorDialogModelErrorMessage : ModelBase
{
    /// <summary>
    /// Text number for a failure that the table does not list.
    /// </summary>
    const int AnyOther = 135;

    /// <summary>Numbers of dialog texts.</summary>
    static readonly Dictionary<int, Dictionary<int, int>> ErrorStringIds = new()
    {
        [400] = new() { [1] = 54, [2] = 55 },
        [430] = new() { [3] = 56 },
        [431] = new() { [1] = 57, [11] = 217 },
        [432] = new() { [2] = 58, [4] = 59, [5] = 60, [7] = 61, [8] = 62, [11] = 215, [12] = 216 },
        [433] = new() { [1] = 63, [11] = 64, [12] = 65, [21] = 66, [22] = 67 },
        [440] = new() { [1] = 68 },
        [441] = new() { [1] = 69, [2] = 70, [6] = 71 },
        [442] = new() { [1] = 72, [2] = 73, [11] = 74 },
        [443] = new() { [1] = 75, [3] = 76 },
        [445] = new() { [1] = 77, [4] = 78, [11] = 79, [17] = 80 },
        [446] = new() { [1] = 81 },
        [447] = new() { [1] = 82 },
        [448] = new() { [1] = 83, [2] = 84 },
        [449] = new() { [1] = 85, [2] = 86, [12] = 150 },
        [450] = new() { [1] = 87, [11] = 88, [21] = 89 },
        [451] = new() { [1] = 90, [11] = 91 },
        [452] = new() { [1] = 92 },
        [453] = new() { [1] = 93, [2] = 94, [4] = 95 },
        [460] = new() { [1] = 96, [3] = 97, [4] = 98, [11] = 99, [13] = 100, [14] = 101 },
        [463] = new() { [1] = 102, [4] = 103 },
        [464] = new() { [1] = 104, [11] = 105 },
        [465] = new() { [1] = 106, [21] = 107 },
        [470] = new() { [1] = 108, [11] = 109, [21] = 110, [31] = 111 },
        [480] = new() { [2] = 112, [11] = 113, [21] = 218 },
        [481] = new() { [1] = 114 },
        [482] = new() { [1] = 115, [2] = 116 },
        [483] = new() { [1] = 117, [11] = 118 },
        [490] = new() { [1] = 119, [3] = 120, [4] = 151, [11] = 121, [13] = 122, [14] = 152, [21] = 123, [23] = 124, [24] = 153, [31] = 125, [33] = 126,
            [34] = 154 },
        [491] = new() { [2] = 127 },
        [492] = new() { [1] = 128, [3] = 155 },
        [493] = new() { [1] = 129 },
        [494] = new() { [1] = 130, [2] = 131 },
        [495] = new() { [1] = 132 },
        [500] = new() { [1] = 133, [2] = 134 },
    };

    /// <summary>
    /// HttpRequestErrorDialogModelButtonContent uses this to decide whether a retry is offered.
    /// </summary>
    internal static bool IsListed(PelsoHttpRequestException exception) => Find(exception) != null;

    /// <summary>
    /// The key is the category followed by the number: (400, 1) ends in 54, while a status missing
    /// from the table, such as 404, ends in 135.
    /// </summary>
    public string GetErrorMessage(PelsoHttpRequestException exception) =>
        GetErrorMessage(exception, $"{StringCategory.NormalDialogText}{Find(exception) ?? AnyOther}");

    /// <summary>
    /// Only the key decides the text; the exception is not used.
    /// </summary>
    public string GetErrorMessage(PelsoHttpRequestException exception, string key) => StringCategory.NormalDialogText.Text(key);

    /// <summary>
    /// Null when either level misses: 430 is in the table, but (430, 2) is not, so it gives null
    /// just as an unknown status does.
    /// </summary>
    static int? Find(PelsoHttpRequestException exception) =>
        ErrorStringIds.TryGetValue(exception.StatusCode, out var errors) && errors.TryGetValue(exception.ErrorCode, out var text) ? text : null;
}
