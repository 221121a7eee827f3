/*
 * Lends a model a renewable token by passing its calls to a Cancellation.
 */
namespace Pelso.Scene;

/// <summary>A model that runs tasks of its own.</summary>
public abstract class CancellableModel : ModelBase, ICancellable
{
    readonly Cancellation _cancellation = new();

    /// <summary>
    /// Before a source is made this is the default token, which can never be cancelled;
    /// CancellableView falls back to its object's token instead.
    /// </summary>
    protected CancellationToken Token => _cancellation.Token;

    public virtual void CreateCancellationTokenSource(CancellationToken cancellationToken) => _cancellation.CreateCancellationTokenSource(cancellationToken);
    public virtual void TaskCancel() => _cancellation.TaskCancel();
    public virtual void Dispose() => _cancellation.Dispose();
}
