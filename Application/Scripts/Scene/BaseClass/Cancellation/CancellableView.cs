namespace Pelso.Scene;

/// <summary>A view that runs tasks of its own.</summary>
public abstract class CancellableView : ViewBase, ICancellable
{
    readonly Cancellation _cancellation = new();

    /// <summary>Until a source is made, tasks end with the view's object.</summary>
    protected CancellationToken Token => _cancellation.Token.CanBeCanceled ? _cancellation.Token : Object.Token;

    public virtual void CreateCancellationTokenSource(CancellationToken cancellationToken) => _cancellation.CreateCancellationTokenSource(cancellationToken);
    public virtual void TaskCancel() => _cancellation.TaskCancel();
    public virtual void Dispose() => _cancellation.Dispose();
}
