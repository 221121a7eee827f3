namespace Pelso.Engine;

/// <summary>
/// Work beside the main thread. What is tracked here holds the clock of a test still until it is done,
/// so that a slow disk or server never changes what a test sees.
/// </summary>
public static class Work
{
    static int _outstanding;

    public static bool IsIdle => Volatile.Read(ref _outstanding) == 0;

    public static Task Run(Action work, CancellationToken token = default) => Track(Task.Run(work, token));
    public static Task<T> Run<T>(Func<T> work, CancellationToken token = default) => Track(Task.Run(work, token));
    public static Task Run(Func<Task> work, CancellationToken token = default) => Track(Task.Run(work, token));
    public static Task<T> Run<T>(Func<Task<T>> work, CancellationToken token = default) => Track(Task.Run(work, token));

    /// <summary>The answer completes on the thread that asked, so that nothing is outstanding only once its result is in use.</summary>
    public static async Task Track(Task task)
    {
        Interlocked.Increment(ref _outstanding);
        try { await task; }
        finally { Interlocked.Decrement(ref _outstanding); }
    }

    public static async Task<T> Track<T>(Task<T> task)
    {
        Interlocked.Increment(ref _outstanding);
        try { return await task; }
        finally { Interlocked.Decrement(ref _outstanding); }
    }

    /// <summary>Marks a failure that has been dealt with: it still ends every flow that waited, but is logged by none.</summary>
    public static Exception Settled(Exception fault)
    {
        fault.Data[nameof(Settled)] = true;
        return fault;
    }

    /// <summary>Lets a task run on without awaiting it; a failure goes to the log.</summary>
    public static async void Forget(this Task task, string place = "unawaited task")
    {
        try { await task; }
        catch (Exception fault) when (fault is OperationCanceledException || fault.Data.Contains(nameof(Settled))) { }
        catch (Exception fault) { Log.Error(place, fault); }
    }
}
