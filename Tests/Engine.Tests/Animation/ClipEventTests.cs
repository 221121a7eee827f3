/*
 * Checks which events Clip.Passed yields as time moves on in steps, for motions that end and
 * motions that loop. Play writes one letter per event and a bar after each step, so the expected
 * strings show in which step an event fell.
 */
using Pelso.Engine.Animation;

namespace Pelso.Engine.Tests.Animation;

public sealed class ClipEventTests
{
    /// <summary>One second with an event at its start, two at one moment in its middle, and one at its end.</summary>
    static string Play(bool loop, params double[] steps)
    {
        // The events are given out of order to show that they come sorted by time; b and c share a
        // moment and keep their given order.
        var clip = new Clip("motion", 1, loop, [], [new(1, "d"), new(0, "a"), new(.5f, "b"), new(.5f, "c")]);
        var heard = "";
        double time = 0;
        // Marks the first step only, so that the event at time 0 is told once and not again when
        // the next step starts at the same time.
        var atStart = true;
        foreach (var step in steps)
        {
            foreach (var item in clip.Passed(time, time + step, atStart)) heard += item.Method;
            heard += "|";
            time += step;
            atStart = false;
        }
        return heard;
    }

    [Theory]
    [InlineData("a||bc|d||", 0.0, .25, .25, .5, 5.0)]
    [InlineData("a||bcd|", 0.0, 0.0, 60.0)]
    [InlineData("abcd|", 60.0)]
    public void A_motion_that_ends_tells_each_event_once_and_in_order(string expected, params double[] steps) =>
        Assert.Equal(expected, Play(false, steps));

    /// <summary>
    /// A step ending exactly on a round tells the end and the next beginning. From 0 to 2.5 come
    /// two full rounds and a, b, c; from 2.5 to 3 then come d and a.
    /// </summary>
    [Theory]
    [InlineData("a|bcda|", 0.0, 1.0)]
    [InlineData("a|bcda|bcda||", 0.0, 1.0, 1.0, 0.0)]
    [InlineData("abc|dabc|", .75, 1.0)]
    [InlineData("abcdabcdabc|da|", 2.5, .5)]
    public void A_looping_motion_tells_those_of_every_round(string expected, params double[] steps) =>
        Assert.Equal(expected, Play(true, steps));
}
