namespace Pelso.SystemManager;

/// <summary>Starts the measuring service once in a process, and knows the link that the game was opened with.</summary>
public sealed partial class AdjustManager : SystemManagerBase<AdjustManager>
{
    public enum DeeplinkType { EventInfo = 0 }

    const string EventInfoData = "eventinfo";
    const string LinkStart = "tolvas://";

    static bool s_isDeeplinkAction;
    static bool s_isInit;

    Adjust _adjust = null!;

    /// <summary>Empty unless the desktop opened the game by a link.</summary>
    internal static string LaunchUrl { get; set; } = "";

    static bool HasNewLink => !string.IsNullOrWhiteSpace(LaunchUrl) && !s_isDeeplinkAction;

    public Task Initialize(IRequiredPrefab requiredPrefab)
    {
        _adjust = requiredPrefab.Adjust;
        if (!s_isInit) _adjust.Begin(DeferredDeeplinkCallback);
        s_isInit = true;
        SetReady(true);
        return Task.CompletedTask;
    }

    public static string GetAdId() => Manager._adjust.AdId;
    public static void CheckForNewAttStatus() => Manager._adjust.CheckForNewAttStatus();

    public static void DeferredDeeplinkCallback(string deeplink) { }

    /// <summary>True once in a process, and only for a link that leads to <paramref name="deeplinkType"/>.</summary>
    public static bool OpenTheAppWithADeeplinkType(DeeplinkType deeplinkType) =>
        HasNewLink && deeplinkType == DeeplinkType.EventInfo && Target(LaunchUrl) == EventInfoData && OpenTheAppWithADeeplink();

    /// <summary>True once in a process that was opened by a link.</summary>
    public static bool OpenTheAppWithADeeplink()
    {
        if (!HasNewLink) return false;
        return s_isDeeplinkAction = true;
    }

    static string Target(string url) => Uri.TryCreate(url, UriKind.Absolute, out var link)
        ? link.GetComponents(UriComponents.SchemeAndServer, UriFormat.Unescaped).Replace(LinkStart, "")
        : "";
}
