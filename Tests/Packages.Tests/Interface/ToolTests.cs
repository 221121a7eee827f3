/*
 * Exercises the small helpers of OskorUI.Utility: a linked list with fixed slots, an object pool,
 * approximate trigonometry, a bounded array and spring damping. The tests hold no shared state and
 * need neither a World nor frames. Math is bound to System.Math here, so the library's own Math
 * has to be written with its full name.
 */
using OskorUI.Utility;
using Math = System.Math;

namespace Pelso.Packages.Tests.Interface;

public sealed class ToolTests
{
    /// <summary>
    /// Adding returns a slot number, while RemoveAt, Insert and the indexer take a position. With
    /// the order c, a, b, RemoveAt(1) drops a, yet its slot 0 is not reused: d gets 3 and e gets 4.
    /// IndexOf gives b's position, 2, not its slot, 1. Clear starts the slots again at 0.
    /// </summary>
    [Fact]
    public void Chained_entries_keep_their_slots()
    {
        var list = new ChainList<string>();
        Assert.Equal([0, 1, 2], [list.AddLast("a"), list.AddLast("b"), list.AddFirst("c")]);
        Assert.True(list.RemoveAt(1));
        Assert.Equal(3, list.AddLast("d"));
        Assert.Equal(4, list.Insert(1, "e"));
        Assert.Equal(-1, list.Insert(5, "f"));
        Assert.Equal("cebd", string.Concat(Enumerable.Range(0, list.Count).Select(order => list[order])));
        Assert.Equal((2, -1), (list.IndexOf("b"), list.IndexOf("a")));
        Assert.Equal((true, false), (list.Remove("c"), list.Remove("c")));
        Assert.Equal(("e", "d"), (list.GetFirstNode()!.element, list.GetLastNode()!.element));
        var fault = Assert.Throws<InvalidOperationException>(() => list[3]);
        Assert.Equal("In ChainList indexer-get, try to refer to out of range of array.", fault.Message);
        list.Clear();
        Assert.Null(list.GetFirstNode());
        Assert.Equal(0, list.Insert(0, "g"));
    }

    /// <summary>
    /// The second Release must not queue the list again, or two later Get calls would hand out the
    /// same object. The callback has emptied the list by the time it is taken again.
    /// </summary>
    [Fact]
    public void An_object_given_back_twice_goes_to_one_user_only()
    {
        var pool = new ObjectPool<List<int>>(null, list => list.Clear());
        var (first, _) = (pool.Get(), pool.Get());
        first.Add(1);
        pool.Release(first);
        pool.Release(first);
        Assert.Equal((2, 1, 1), (pool.countAll, pool.countActive, pool.countInactive));
        Assert.Same(first, pool.Get());
        Assert.Empty(first);
        Assert.NotSame(first, pool.Get());
    }

    [Fact]
    public void The_fast_sine_and_cosine_are_right_to_a_thousandth()
    {
        for (var angle = 0f; angle < 2 * MathF.PI - .001f; angle += .01f)
        {
            Assert.Equal(MathF.Sin(angle), RoughlyMath.Sin(angle), .001f);
            Assert.Equal(Math.Cos(angle), RoughlyMath.Cos((double)angle), .001);
        }
        // Seven is above 2π and -1 is below zero. For such angles the fallback versions must equal
        // the exact functions.
        Assert.Equal(MathF.Sin(7), RoughlyMath.SinHasFallback(7f));
        Assert.Equal(Math.Cos(-1), RoughlyMath.CosHasFallback(-1.0));
    }

    /// <summary>
    /// Expand raises Count without writing: after RemoveLast, Expand(1) brings back the 2 that was
    /// still in the second place. Growth beyond the room of two is refused, even by uint.MaxValue.
    /// </summary>
    [Fact]
    public void An_array_of_fixed_room_refuses_more()
    {
        var array = new FlexibleArray<int>(2);
        Assert.Equal([true, true, false], [array.Add(1), array.Add(2), array.Add(3)]);
        array.RemoveLast();
        Assert.Equal((true, false, false), (array.Expand(1), array.Expand(1), array.Expand(uint.MaxValue)));
        Assert.Equal((2, 2), (array.Count, array[1]));
    }

    /// <summary>
    /// Steps at 30 frames a second and carries the speed from one call to the next, as the spring
    /// needs.
    /// </summary>
    static double Damp(double time)
    {
        var (value, speed) = (0.0, 0.0);
        for (var t = 0.0; t < time; t += 1 / 30.0) value = OskorUI.Utility.Math.SmoothDamp(value, 100, ref speed, .1, double.PositiveInfinity, 1 / 30.0);
        return value;
    }

    [Fact]
    public void A_spring_reaches_its_goal_and_stands_still_without_time()
    {
        Assert.InRange(Damp(.1), 50, 75);
        Assert.Equal(100, Damp(1), .01);
        var speed = 5.0;
        Assert.Equal(3, OskorUI.Utility.Math.SmoothDamp(3, 3, ref speed, .1, double.PositiveInfinity, 0));
        Assert.Equal(5, speed);
    }
}
