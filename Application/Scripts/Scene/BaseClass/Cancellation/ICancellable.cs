namespace Pelso.Scene;

/// <summary>A model or view whose tasks can be ended apart from those of its screen.</summary>
public interface ICancellable : IDisposable
{
    /// <summary>Begins a new stretch of work, which also ends with the given token.</summary>
    void CreateCancellationTokenSource(CancellationToken cancellationToken);

    void TaskCancel();
}
