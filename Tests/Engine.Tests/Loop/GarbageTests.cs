using System.Runtime.CompilerServices;

namespace Pelso.Engine.Tests.Loop;

public sealed class GarbageTests
{
    /// <summary>What a thread of the pool has started for itself is taken by others only when nothing else waits.</summary>
    [Fact]
    public void However_fast_time_goes_giving_memory_back_does_not_pile_up()
    {
        for (var i = 0; i < 10_000; i++) Garbage.Step(60);

        Assert.InRange(ThreadPool.PendingWorkItemCount, 0, 100);
    }

    [Fact]
    public void A_played_game_does_not_pile_up_the_figures_of_screens_that_are_gone()
    {
        Garbage.IsFetchedEarly = false;
        try
        {
            var figure = Leave();
            Garbage.Expect(100 << 20);
            Garbage.Collect();

            Assert.False(figure.IsAlive);
        }
        finally { Garbage.IsFetchedEarly = true; }

        [MethodImpl(MethodImplOptions.NoInlining)]
        static WeakReference Leave() => new(new object());
    }
}
