namespace Pelso.Engine;

/// <summary>Brings every continuation back to the main thread, and wakes the loop for it.</summary>
public sealed class LoopContext : SynchronizationContext
{
    readonly Lock _gate = new();
    readonly ManualResetEventSlim _posted = new();
    readonly Thread _thread = Thread.CurrentThread;
    List<(SendOrPostCallback Work, object? State)> _waiting = [], _running = [];

    public bool IsMainThread => Thread.CurrentThread == _thread;

    public override void Post(SendOrPostCallback work, object? state)
    {
        lock (_gate) _waiting.Add((work, state));
        _posted.Set();
    }

    public override void Send(SendOrPostCallback work, object? state)
    {
        if (IsMainThread)
        {
            work(state);
            return;
        }
        using var done = new ManualResetEventSlim();
        Post(_ =>
        {
            try { work(state); }
            finally { done.Set(); }
        }, null);
        done.Wait();
    }

    /// <summary>Runs work on the main thread for a caller on another.</summary>
    public Task<T> Call<T>(Func<Task<T>> work)
    {
        var started = new TaskCompletionSource<Task<T>>(TaskCreationOptions.RunContinuationsAsynchronously);
        Post(_ =>
        {
            try { started.SetResult(work()); }
            catch (Exception fault) { started.SetException(fault); }
        }, null);
        return started.Task.Unwrap();
    }

    public override SynchronizationContext CreateCopy() => this;

    /// <summary>Sleeps until work is posted or the time is over.</summary>
    public void Wait(TimeSpan atMost)
    {
        if (atMost > TimeSpan.Zero) _posted.Wait(atMost);
    }

    /// <summary>Runs what is posted, and what that posts in turn, up to a bound that keeps frames coming.</summary>
    public bool Run()
    {
        var any = false;
        for (var round = 0; round < 1000; round++)
        {
            lock (_gate)
            {
                _posted.Reset();
                if (_waiting.Count == 0) return any;
                (_waiting, _running) = (_running, _waiting);
            }
            any = true;
            foreach (var (work, state) in _running)
            {
                try { work(state); }
                catch (Exception fault) { Log.Error("posted work", fault); }
            }
            _running.Clear();
        }
        return any;
    }
}
