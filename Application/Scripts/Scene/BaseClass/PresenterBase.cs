namespace Pelso.Scene;

/// <summary>Joins models to views.</summary>
public abstract class PresenterBase(CancellationToken cancellationTokenOnSceneUnload)
{
    protected CancellationToken CancellationTokenOnSceneUnload { get; } = cancellationTokenOnSceneUnload;

    protected CancellationToken GetCancellationTokenOnSceneUnload() => CancellationTokenOnSceneUnload;

    public virtual Task Prepare(CancellationToken cancellationToken) => Task.CompletedTask;
    public virtual Task Start(CancellationToken cancellationToken) => Task.CompletedTask;
    public virtual Task Leave(CancellationToken cancellationToken) => Task.CompletedTask;
}
