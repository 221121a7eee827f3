using System.Runtime.InteropServices;
using Pelso.Engine.Events;

namespace Pelso.Engine.Tests.Loop;

public sealed class GarbageTests
{
    /// <summary>A thread of the pool keeps what it starts for itself, until others have nothing else to do and take it.</summary>
    [Fact]
    public Task Giving_memory_back_never_holds_up_other_work() => Task.Run(static () =>
    {
        // Room with many holes takes long to give back.
        var blocks = Array.ConvertAll(new int[20_000], static _ => Marshal.AllocHGlobal(16 << 10));
        foreach (var (i, block) in blocks.Index())
            if (i % 2 == 0) Marshal.FreeHGlobal(block);

        var loop = new FrameLoop();
        Task? work = null;
        for (var step = 0; work?.IsCompleted != true; step++)
        {
            Assert.True(step < 5_000_000);
            loop.Step(60, InputState.None);
            if (step == 1000) work = Task.Run(static () => { });
        }
        foreach (var (i, block) in blocks.Index())
            if (i % 2 == 1) Marshal.FreeHGlobal(block);
    });
}
