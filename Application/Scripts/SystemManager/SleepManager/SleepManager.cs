/*
 * Switches whether the display may sleep, and allows it again when the manager is deleted, so that
 * a DisableSleep does not outlast it.
 */
using Pelso.Engine.Platform;

namespace Pelso.SystemManager;

/// <summary>Keeps the display awake while the game plays by itself.</summary>
public sealed class SleepManager : SystemManagerBase<SleepManager>
{
    public Task Initialize()
    {
        SetReady(true);
        return Task.CompletedTask;
    }

    public static void EnableSleep() => Display.MaySleep = true;
    public static void DisableSleep() => Display.MaySleep = false;

    protected override Task OnDeleteManager(CancellationToken cancellationToken)
    {
        // A deletion cancelled beforehand leaves the setting untouched.
        if (cancellationToken.IsCancellationRequested) return Task.FromCanceled(cancellationToken);
        EnableSleep();
        return Task.CompletedTask;
    }
}
