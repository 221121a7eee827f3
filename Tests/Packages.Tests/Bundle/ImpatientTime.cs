namespace Pelso.Packages.Tests.Bundle;

/// <summary>Time in which pauses between attempts pass at once, and the patience with a server only when a test says so.</summary>
sealed class ImpatientTime : TimeProvider
{
    static readonly TimeSpan _patience = TimeSpan.FromSeconds(20);

    readonly Lock _gate = new();
    readonly List<Waiting> _waiting = [];
    bool _isOut;

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        var timer = new Waiting(this, callback, state);
        timer.Change(dueTime, period);
        return timer;
    }

    public void RegainPatience()
    {
        lock (_gate) _isOut = false;
    }

    /// <summary>For every wait from now on, since nobody knows at which of its steps a transfer is.</summary>
    public void RunOutOfPatience()
    {
        Waiting[] due;
        lock (_gate)
        {
            due = [.. _waiting];
            _waiting.Clear();
            _isOut = true;
        }
        foreach (var timer in due) timer.Fire();
    }

    sealed class Waiting(ImpatientTime time, TimerCallback callback, object? state) : ITimer
    {
        public void Fire() => callback(state);

        public bool Change(TimeSpan dueTime, TimeSpan period)
        {
            var isDue = dueTime >= TimeSpan.Zero && dueTime < _patience;
            lock (time._gate)
            {
                time._waiting.Remove(this);
                if (dueTime >= _patience && time._isOut) isDue = true;
                else if (dueTime >= _patience) time._waiting.Add(this);
            }
            if (isDue) ThreadPool.QueueUserWorkItem(_ => Fire());
            return true;
        }

        public void Dispose()
        {
            lock (time._gate) time._waiting.Remove(this);
        }

        public ValueTask DisposeAsync()
        {
            Dispose();
            return default;
        }
    }
}
