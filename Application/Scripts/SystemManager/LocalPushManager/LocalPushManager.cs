namespace Pelso.SystemManager;

/// <summary>Reminders that the desktop shows at their time.</summary>
public sealed class LocalPushManager : SystemManagerBase<LocalPushManager>
{
    public async Task Initialize()
    {
        await LocalSaveManager.WhenReady(CancellationTokenOnDeleteSystem);
        SetReady(true);
    }

    public static Task RequestAuthorization(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        return Task.CompletedTask;
    }
}
