using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Half of one, still hot.</summary>
static class SteamedBun
{
    static readonly Stuff _dough = Stuff.Of("FFF8EA"), _crumb = Stuff.Of("FFE8C0"), _meat = Stuff.Of("A8582E", Finish.Leather),
        _onion = Stuff.Of("E8A860", Finish.Leather), _leek = Stuff.Of("8AB456", Finish.Leather);

    /// <param name="middle">of the torn side, which looks to the front</param>
    public static void HalfBun(this Sculpture clay, Place middle, float half)
    {
        clay.Sheet(at => at.X < .7f + .04f * MathF.Sin(at.Y * 50) ? _meat : _crumb,
            (u, v) => Outline(v, u) + middle.Way(0, 0, MathF.Cos(u * 1.5f) * half * .14f), 0, null, 30, 80);
        clay.Sheet(at => at.Y is > .06f and < .44f && at.X < .62f && at.Y * 26 % 1 < .16f ? _dough.Fold : _dough, (u, v) =>
        {
            var (sin, cos) = MathF.SinCos(u * MathF.PI / 2);
            return Outline(v, cos) - middle.Way(0, 0, sin * half * 1.1f);
        }, 0, null, 40, 100);
        var dice = new Random(3);
        for (var i = 0; i < 15; i++)
        {
            var at = Outline(dice.NextSingle(), .6f * MathF.Sqrt(dice.NextSingle()));
            clay.Ball(i % 3 == 0 ? _leek : i % 3 == 1 ? _onion : _meat, (middle with { Origin = at + middle.Way(0, 0, half * .13f) }).Turned(0, 0, i * 50),
                half * (.06f + i % 4 * .02f), half * .07f, half * .03f);
        }

        // it has stood on its foot
        Vector3 Outline(float turn, float share)
        {
            var (sin, cos) = MathF.SinCos(turn * MathF.Tau);
            return middle.At(cos * half * share, MathF.Max(sin * .86f, -.5f) * half * share, 0);
        }
    }
}
