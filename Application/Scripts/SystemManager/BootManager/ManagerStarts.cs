/*
 * Ties tasks that nobody awaits to the boot run by Guard. Start watches a task; the first failure
 * is kept and cancels Token, and when the boot ends in that cancellation, Guard throws the kept
 * failure as inner exception. After Guard has succeeded or Dispose has run, a failure goes to
 * BootManager.ReportFailure.
 */
namespace Pelso.SystemManager;

/// <summary>Watches the managers that the boot starts without waiting: a failure of one ends the boot with its reason.</summary>
sealed class ManagerStarts(CancellationToken cancellationToken) : IDisposable
{
    readonly CancellationTokenSource _source = CancellationTokenSource.CreateLinkedTokenSource(cancellationToken);
    Exception? _fault;
    bool _isOver;

    public CancellationToken Token => _source.Token;

    public async void Start(Task initialize)
    {
        try { await initialize; }
        catch (OperationCanceledException) { }
        catch (Exception fault)
        {
            if (_isOver) BootManager.ReportFailure(fault, false).Forget("report");
            else
            {
                _fault ??= fault;
                _source.Cancel();
            }
        }
    }

    public async Task Guard(Func<Task> boot)
    {
        try { await boot(); }
        catch (OperationCanceledException) when (_fault != null) { throw new InvalidOperationException("a service did not start", _fault); }
        _isOver = true;
    }

    public void Dispose()
    {
        // Set before the source goes, so a late failure is reported and does not cancel a disposed
        // source.
        _isOver = true;
        _source.Dispose();
    }
}
