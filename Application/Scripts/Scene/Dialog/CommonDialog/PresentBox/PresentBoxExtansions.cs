namespace Pelso.Scene.Dialog.PresentBox;

public static class PresentBoxExtansions
{
    /// <summary>Runs the action and empties its holder.</summary>
    public static void OnceInvoke(ref Action? action) => Interlocked.Exchange(ref action, null)?.Invoke();
}
