namespace Pelso.Server.Frame;

/// <summary>A request that the rules forbid: nothing is changed, and the client shows the text of the pair.</summary>
public sealed class Refusal(int statusCode, int errorCode, string reason) : Exception(reason)
{
    public int StatusCode { get; } = statusCode;
    public int ErrorCode { get; } = errorCode;

    /// <summary>The server is at fault, not the request, so whoever runs it has to be told.</summary>
    public bool IsFault { get; private init; }

    public static Refusal Unreadable(string reason) => new(400, 1, reason);
    public static Refusal Unknown(string what) => new(400, 2, $"no such {what}");
    public static Refusal NoPlayer() => new(431, 1, "no player for this installation");
    public static Refusal NewTurn() => new(433, 1, "a new turn has begun");

    /// <summary>The rules do not allow it as things stand: not reached yet, done already, or at its limit.</summary>
    public static Refusal NotNow(string reason) => new(433, 11, reason);

    /// <summary>The device still shows what was to be had yesterday; the title brings it up to date.</summary>
    public static Refusal NewDay() => new(433, 12, "a new day has begun");

    public static Refusal Lacking(string what) => new(441, 1, $"not enough {what}");
    public static Refusal DiskFull(string reason) => new(494, 2, $"the disk is full or cannot be written: {reason}") { IsFault = true };
    public static Refusal Damaged(string reason) => new(500, 2, reason) { IsFault = true };

    /// <summary>A list of a request, which may be missing or hold nulls.</summary>
    public static List<T> Listed<T>(List<T>? entries) where T : class =>
        entries == null || entries.Contains(null!) ? throw Unreadable($"no list of {typeof(T).Name}") : entries;
}
