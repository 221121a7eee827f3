/*
 * Checks how a Curve finds its value between keys and how the eases behave that shape the way from
 * one key to the next. Expected numbers are worked out by hand, with a small tolerance for
 * rounding.
 */
using System.Numerics;
using Pelso.Engine.Animation;

namespace Pelso.Engine.Tests.Animation;

public sealed class CurveTests
{
    /// <summary>
    /// Gives all keys the same ease, so a test need not care which of two neighbours rules the
    /// stretch between them.
    /// </summary>
    static Curve Numbers(Ease ease, params (float Time, float Value)[] keys) =>
        new([.. keys.Select(key => new Key(key.Time, new(key.Value), ease))]);

    /// <summary>
    /// The keys are 10 at 0, 20 at 1 and 0 at 2; before the first and after the last, their values
    /// hold. Out-quad at 0.5 gives 1 - 0.5² = 0.75, hence 17.5, and in-quad 0.25, hence 12.5. The
    /// four numbers are a bezier whose handles lie on the diagonal, which equals linear.
    /// </summary>
    [Theory]
    [InlineData("linear", -1, 10)]
    [InlineData("linear", .5, 15)]
    [InlineData("linear", 9, 0)]
    [InlineData("step", .999, 10)]
    [InlineData("step", 1, 20)]
    [InlineData("out-quad", .5, 17.5)]
    [InlineData("easeInQuad", .5, 12.5)]
    [InlineData(".5,.5,.5,.5", .25, 12.5)]
    public void A_value_follows_its_ease_between_keys(string ease, double time, float expected) =>
        Assert.Equal(expected, Numbers(Ease.Find(ease)!, (0, 10), (1, 20), (2, 0)).NumberAt(time), .001f);

    [Fact]
    public void Of_two_keys_at_one_moment_the_later_rules_from_there_on()
    {
        var curve = Numbers(Ease.Linear, (0, 0), (1, 1), (1, 5), (2, 6));
        Assert.Equal(.999f, curve.NumberAt(.999), .001f);
        Assert.Equal(5, curve.NumberAt(1));
    }

    [Fact]
    public void A_smooth_run_meets_its_keys_and_never_leaves_their_range()
    {
        // Two keys close together and a long fall afterwards would tempt a smooth curve to swing
        // above 10.5.
        var curve = Numbers(Ease.Cubic, (0, 0), (1, 10), (1.1f, 10.5f), (3, 0));
        Assert.Equal(10, curve.NumberAt(1), .001f);
        for (var time = 0.0; time < 3; time += .01) Assert.InRange(curve.NumberAt(time), -.001f, 10.501f);
    }

    [Fact]
    public void Every_ease_of_scripts_starts_at_0_and_ends_at_1()
    {
        var names = new[] { "Quad", "Cubic", "Quart", "Quint", "Sine", "Expo", "Circ", "Bounce", "Back", "Elastic" }
            .SelectMany(name => new[] { $"easeIn{name}", $"easeOut{name}", $"easeInOut{name}" }).Append("linear").Append("spring");
        foreach (var name in names)
        {
            var ease = Ease.Find(name);
            Assert.True(ease != null && MathF.Abs(ease.At(0)) < .001f && MathF.Abs(ease.At(1) - 1) < .001f, name);
            // The in-out eases change direction in the middle, so a wrong half would show as a
            // leap between these two neighbouring points.
            Assert.True(MathF.Abs(ease.At(.4999f) - ease.At(.5001f)) < .02f, $"{name} jumps");
        }
    }

    [Fact]
    public void A_bezier_may_overshoot_but_not_run_back_in_time()
    {
        var spring = Ease.Bezier(.2f, 1.6f, .4f, 1);
        // The first handle lies at 1.6, so the value passes 1 on its way and must not be clamped.
        Assert.True(Enumerable.Range(0, 100).Max(i => spring.At(i / 100f)) > 1.05f);
        Assert.Equal(1, spring.At(1));
        Assert.Equal(new Vector4(.5f), new Curve(Vector4.Zero, Vector4.One, 2, Ease.Linear).At(1));
    }
}
