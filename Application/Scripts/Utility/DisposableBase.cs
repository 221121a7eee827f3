namespace Pelso.Utility;

/// <summary>Releases what it holds once: when it is disposed, or at the latest when nobody uses it any more.</summary>
public abstract class DisposableBase : IDisposable
{
    readonly SynchronizationContext? _home = SynchronizationContext.Current;

    public bool IsDisposed { get; private set; }

    // The collector's thread must not touch what is shown, and any failure there would end the program.
    ~DisposableBase() => _home?.Post(_ => Dispose(false), null);

    public void Dispose()
    {
        Dispose(true);
        GC.SuppressFinalize(this);
    }

    /// <param name="isDisposing">false when the runtime cleans up, and other objects may be gone already</param>
    protected abstract void OnDispose(bool isDisposing);

    void Dispose(bool isDisposing)
    {
        if (IsDisposed) return;
        OnDispose(isDisposing);
        IsDisposed = true;
    }
}
