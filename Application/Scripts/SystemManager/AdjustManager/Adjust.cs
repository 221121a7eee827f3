namespace Pelso.SystemManager;

/// <summary>Stands for the service that measures where players come from: what it is told ends in the log of this machine.</summary>
public sealed class Adjust : Component
{
    public string AdId => "";

    /// <summary>Links that arrive after the start would go to <paramref name="deferredDeeplinkCallback"/>; here none do.</summary>
    public void Begin(Action<string> deferredDeeplinkCallback) => Log.Info("events of the game are only logged");

    public void CheckForNewAttStatus() => Log.Info("a desktop asks for no leave to track");

    public static void TrackEvent(string name, string detail = "") => Log.Info($"event {name} {detail}".TrimEnd());
}
