namespace Pelso.SystemManager;

/// <summary>
/// A service that lives as long as the application runs: one object of its class, made and deleted by the boot,
/// reached through static operations.
/// </summary>
public abstract class SystemManagerBase<TSystemManager> : Singleton<TSystemManager>
    where TSystemManager : SystemManagerBase<TSystemManager>, new()
{
    static TaskCompletionSource _whenReady = new();

    readonly CancellationTokenSource _cancellationTokenSourceOnDeleteSystem = new();
    bool _isReady;

    protected SystemManagerBase()
    {
        // One that could not be deleted properly may still be waited for as ready.
        if (_whenReady.Task.IsCompleted) _whenReady = new();
    }

    public static bool IsCreated => Instance != null;
    public static bool IsReady => Instance is { _isReady: true };

    protected static CancellationToken CancellationTokenOnDeleteSystem => Manager._cancellationTokenSourceOnDeleteSystem.Token;

    /// <summary>The registered manager; its absence is a mistake in the order of the boot.</summary>
    protected static TSystemManager Manager =>
        Instance ?? throw new InvalidOperationException($"{typeof(TSystemManager).Name} does not exist");

    public static TSystemManager CreateManager() => new();

    /// <summary>Completes as soon as the manager is ready, also one that is created later.</summary>
    public static async Task WhenReady(CancellationToken cancellationToken)
    {
        while (!IsReady) await _whenReady.Task.WaitAsync(cancellationToken);
        cancellationToken.ThrowIfCancellationRequested();
    }

    public static async Task DeleteManager(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        if (Instance is not { } manager) return;
        await manager.OnDeleteManager(cancellationToken);
        // Another shutdown may have overtaken this one.
        if (Instance != manager) return;
        manager.SetReady(false);
        manager._cancellationTokenSourceOnDeleteSystem.Cancel();
        manager._cancellationTokenSourceOnDeleteSystem.Dispose();
        manager.Delete();
    }

    /// <summary>The manager's own clean-up before it is deleted.</summary>
    protected virtual Task OnDeleteManager(CancellationToken cancellationToken) => Task.CompletedTask;

    protected void SetReady(bool isReady)
    {
        if (_isReady == isReady) return;
        _isReady = isReady;
        if (isReady) _whenReady.SetResult();
        else _whenReady = new();
    }
}
