namespace Pelso.Engine;

/// <summary>The moments of a frame at which work can be hooked in, in their order.</summary>
public enum FramePhase { Update, Animate, LateUpdate, EndOfFrame }

/// <summary>What asynchronous code awaits of the frame loop. Main thread only.</summary>
public static class Frames
{
    static readonly FrameList[] Lists = [new(), new(), new(), new()];

    public static Task Next(CancellationToken token = default) => Next(FramePhase.Update, token);

    public static Task Next(FramePhase phase, CancellationToken token = default)
    {
        var frame = Clock.Frame;
        return Wait(phase, () => Clock.Frame > frame, token);
    }

    public static Task Until(Func<bool> condition, CancellationToken token = default) =>
        condition() && !token.IsCancellationRequested ? Task.CompletedTask : Wait(FramePhase.Update, condition, token);

    public static Task While(Func<bool> condition, CancellationToken token = default) => Until(() => !condition(), token);

    /// <summary>Seconds of scaled time; <paramref name="unscaled"/> ignores the time scale.</summary>
    public static Task Delay(double seconds, CancellationToken token = default, bool unscaled = false)
    {
        var end = (unscaled ? Clock.UnscaledTime : Clock.Time) + seconds;
        return Until(() => (unscaled ? Clock.UnscaledTime : Clock.Time) >= end, token);
    }

    /// <summary>Runs <paramref name="work"/> in every frame until the token ends.</summary>
    public static void Each(FramePhase phase, Action work, CancellationToken token) =>
        Lists[(int)phase].Add(() =>
        {
            if (token.IsCancellationRequested) return false;
            work();
            return true;
        });

    /// <summary>Runs <paramref name="work"/> in every frame until it answers false.</summary>
    public static void Each(FramePhase phase, Func<bool> work) => Lists[(int)phase].Add(work);

    internal static void Run(FramePhase phase) => Lists[(int)phase].Run();

    public static void Clear()
    {
        foreach (var list in Lists) list.Clear();
    }

    static Task Wait(FramePhase phase, Func<bool> condition, CancellationToken token)
    {
        if (token.IsCancellationRequested) return Task.FromCanceled(token);
        var source = new TaskCompletionSource();
        Lists[(int)phase].Add(() =>
        {
            if (token.IsCancellationRequested)
            {
                source.TrySetCanceled(token);
                return false;
            }
            try
            {
                if (!condition()) return true;
            }
            catch (Exception fault)
            {
                source.TrySetException(fault);
                return false;
            }
            source.TrySetResult();
            return false;
        });
        return source.Task;
    }

    /// <summary>Callbacks in order of adding; one added during a run is first called in the next.</summary>
    sealed class FrameList
    {
        readonly List<Func<bool>?> _items = [];

        public void Add(Func<bool> item) => _items.Add(item);
        public void Clear() => _items.Clear();

        public void Run()
        {
            var count = _items.Count;
            var kept = 0;
            for (var i = 0; i < count && i < _items.Count; i++)
            {
                var item = _items[i]!;
                _items[i] = null;
                bool stays;
                try { stays = item(); }
                catch (Exception fault)
                {
                    Log.Error("per-frame work", fault);
                    stays = true;
                }
                if (stays && kept < _items.Count) _items[kept++] = item;
            }
            if (_items.Count >= count) _items.RemoveRange(kept, count - kept);
        }
    }
}
