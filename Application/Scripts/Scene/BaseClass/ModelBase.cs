/*
 * Gives models their download, load and unload steps, which by default only check the token.
 */
namespace Pelso.Scene;

/// <summary>State and resources of a screen.</summary>
public abstract class ModelBase
{
    public virtual Task Download(CancellationToken cancellationToken) => Check(cancellationToken);
    public virtual Task Load(CancellationToken cancellationToken) => Check(cancellationToken);
    public virtual Task Unload(CancellationToken cancellationToken) => Check(cancellationToken);

    /// <summary>
    /// Reports cancellation through the returned task and does not throw, so the caller can still
    /// start the other models' steps.
    /// </summary>
    static Task Check(CancellationToken cancellationToken) =>
        cancellationToken.IsCancellationRequested ? Task.FromCanceled(cancellationToken) : Task.CompletedTask;
}
