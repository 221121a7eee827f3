namespace Pelso.Scene;

/// <summary>A source of cancellation that can be made anew, and that bears being cancelled before it was made or after it was disposed.</summary>
public class Cancellation : ICancellable
{
    CancellationTokenSource? _source;

    public CancellationToken Token { get; private set; }

    /// <summary>Ends what runs under the last token.</summary>
    public virtual void CreateCancellationTokenSource(CancellationToken cancellationToken)
    {
        End();
        _source = CancellationTokenSource.CreateLinkedTokenSource(cancellationToken);
        Token = _source.Token;
    }

    public virtual void TaskCancel() => _source?.Cancel();

    public virtual void Dispose() => End();

    void End()
    {
        using var source = _source;
        _source = null;
        source?.Cancel();
    }
}
