/*
 * Pins down small helpers: conversion to enum members, the union of rows by a key, the grouping of
 * scenes, and the release of held things. Holder notes how it was released, which the last two
 * tests read.
 */
using System.Runtime.CompilerServices;

namespace Pelso.Application.Tests.Utility;

public sealed class ConversionTests
{
    [Fact]
    public void Numbers_and_names_become_members()
    {
        // Only the low 32 bits count: 4294967298 is 2 above 2^32 and becomes Tuesday.
        Assert.Equal(DayOfWeek.Tuesday, PelsoEnumUtility.ConvertTo<DayOfWeek>((1L << 32) + 2));
        Assert.Equal(DayOfWeek.Friday, PelsoEnumUtility.ConvertTo<DayOfWeek>("Friday"));
        Assert.Throws<KeyNotFoundException>(() => PelsoEnumUtility.ConvertTo<DayOfWeek>("friday"));
        // The days end with Saturday, 6, so 7 has no member. Names must match in case as well.
        Assert.Throws<KeyNotFoundException>(() => PelsoEnumUtility.ConvertTo<DayOfWeek>(7));
        Assert.Contains(PelsoEnumUtility.GetRandom<DayOfWeek>(), PelsoEnumUtility.GetAllEnumValues<DayOfWeek>());
    }

    [Fact]
    public void New_rows_replace_old_ones_also_in_two_unions_at_once()
    {
        (int Key, string From)[] fresh = [(1, "new"), (2, "new"), (2, "again")], cached = [(2, "old"), (3, "old")];
        // Both unions are made before either is compared, so state shared between them would show
        // in the results.
        var byKey = fresh.Union(cached, row => row.Key);
        var byOrigin = fresh.Union(cached, row => row.From);
        // For key 2 the first fresh row wins over "again" and over the cached one.
        Assert.Equal([(1, "new"), (2, "new"), (3, "old")], byKey);
        Assert.Equal([(1, "new"), (2, "again"), (2, "old")], byOrigin);
    }

    [Fact]
    public void Scenes_belong_to_groups_by_tens() =>
        Assert.Equal((SceneGroupType)4, PelsoSceneUtility.GetSceneGroupType((SceneType)42));

    sealed class Holder : DisposableBase
    {
        public List<bool> Ended { get; } = [];
        public bool Fails { get; set; }

        protected override void OnDispose(bool isDisposing)
        {
            // Noted before the throw, so a failed attempt counts too. That is why two entries are
            // expected below: the failure and the success, with nothing from the third call.
            Ended.Add(isDisposing);
            if (Fails) throw new InvalidOperationException();
        }
    }

    [Fact]
    public void What_is_held_is_released_once()
    {
        var holder = new Holder { Fails = true };
        Assert.Throws<InvalidOperationException>(holder.Dispose);
        Assert.False(holder.IsDisposed);
        holder.Fails = false;
        holder.Dispose();
        holder.Dispose();
        Assert.Equal([true, true], holder.Ended);
    }

    [Fact]
    public void What_nobody_holds_any_more_is_released_on_the_main_thread()
    {
        var loop = new FrameLoop();
        var ended = Forget();
        GC.Collect();
        GC.WaitForPendingFinalizers();
        // The finalizer itself must not release anything; that waits for the next step of the
        // loop.
        Assert.Empty(ended);
        loop.Step(0, Engine.Events.InputState.None);
        Assert.Equal([false], ended);

        // Not inlined, so that no reference to the holder lingers in the test's own frame and
        // keeps it from being collected.
        [MethodImpl(MethodImplOptions.NoInlining)]
        static List<bool> Forget() => new Holder().Ended;
    }
}
