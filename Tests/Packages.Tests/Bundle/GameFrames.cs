using Pelso.Engine;
using Pelso.Engine.Events;

namespace Pelso.Packages.Tests.Bundle;

/// <summary>Steps the engine's frames by hand while a task of the main thread runs.</summary>
sealed class GameFrames : IDisposable
{
    static readonly TimeSpan _patience = TimeSpan.FromSeconds(60);

    readonly SynchronizationContext? _before = SynchronizationContext.Current;
    readonly FrameLoop _loop = new();

    public int Count { get; private set; }

    public T Run<T>(Func<Task<T>> work)
    {
        var task = work();
        Run(() => task.IsCompleted);
        return task.GetAwaiter().GetResult();
    }

    public void Run(Func<bool> isDone)
    {
        var since = DateTime.UtcNow;
        while (!isDone())
        {
            Settle();
            _loop.Step(1.0 / 30, InputState.None);
            Count++;
            if (DateTime.UtcNow - since > _patience) throw new TimeoutException("the task does not end");
        }
    }

    public void Dispose()
    {
        World.Clear();
        // What is still under way comes back to this loop, and the next one would wait for it in vain.
        Settle();
        SynchronizationContext.SetSynchronizationContext(_before);
    }

    void Settle()
    {
        var since = DateTime.UtcNow;
        while (!Work.IsIdle)
        {
            _loop.Context.Wait(TimeSpan.FromMilliseconds(20));
            _loop.Context.Run();
            if (DateTime.UtcNow - since > _patience) throw new TimeoutException("work beside the main thread does not end");
        }
    }
}
