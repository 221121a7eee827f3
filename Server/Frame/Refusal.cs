namespace Pelso.Server.Frame;

/// <summary>A request that the rules forbid: nothing is changed, and the client shows the text of the pair.</summary>
public sealed class Refusal(int statusCode, int errorCode, string reason) : Exception(reason)
{
    public int StatusCode { get; } = statusCode;
    public int ErrorCode { get; } = errorCode;

    public static Refusal Unreadable(string reason) => new(400, 1, reason);
    public static Refusal Unknown(string what) => new(400, 2, $"no such {what}");
    public static Refusal NoPlayer() => new(431, 1, "no player for this installation");
}
