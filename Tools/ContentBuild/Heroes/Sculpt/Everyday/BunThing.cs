/*
 * Builds half a bun from two sheets and a spiral of small balls. Dome and torn face share Outline,
 * so they meet at the rim.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Half of a steamed bun.</summary>
static class BunThing
{
    static readonly Stuff _dough = Stuff.Of("FFF6E8"), _crumb = Stuff.Of("FFE6C0"), _meat = Stuff.Of("9A4E2C", Finish.Leather),
        _juice = Stuff.Of("B8663A", Finish.Leather), _leek = Stuff.Of("7AB04A", Finish.Leather);

    /// <param name="place">its middle; the torn side is in front</param>
    public static void Bun(this Sculpture clay, Place place, float radius)
    {
        var group = clay.NewGroup();
        // it is flat below, and its folds meet on its crown
        Vector2 Outline(float turn)
        {
            var (sin, cos) = MathF.SinCos(turn * MathF.Tau);
            // Above, the height rises to 1.1 in a narrow peak; below, it is cut to .66. The factor
            // jumps where sin passes 0, but it is multiplied by sin, so the outline has no gap.
            var crown = sin > 0 ? 1 + .1f * MathF.Pow(sin, 12) : .66f - .1f * MathF.Abs(cos);
            return new Vector2(cos * 1.14f, sin * crown) * radius;
        }
        clay.Sheet(_ => _dough, (u, v) =>
        {
            // From the rim at u 0 back to a single point at u 1.
            var (away, near) = MathF.SinCos(u * MathF.PI / 2);
            var at = Outline(v) * near;
            return place.At(at.X, at.Y, -away * radius * 1.05f);
        }, 0, null, 30, 96);
        clay.Sheet(at => at.X > .88f ? _dough : _crumb, (u, v) =>
        {
            // The waves grow with u, so the middle stays smooth and the rim is torn by up to 3 %.
            var at = Outline(v) * u * (1 + .03f * MathF.Sin(v * MathF.Tau * 7) * u);
            return place.At(at.X, at.Y, .5f * MathF.Sin(v * MathF.Tau * 6) * u * u);
        }, 0, null, 30, 96);
        // the filling is of lumps
        for (var i = 0; i < 16; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // The farthest lump is at about half the radius, well inside the rim. 3, 8 and 13 are
            // the small bits of leek.
            var (far, size) = (radius * .13f * MathF.Sqrt(i), radius * (i % 5 == 3 ? .08f : .15f + .02f * (i % 3)));
            clay.Ball(i % 5 == 3 ? _leek : i % 2 == 0 ? _meat : _juice, place.To(cos * far * 1.1f, sin * far * .8f + radius * .12f, i % 5 == 3 ? 1.4f : .3f),
                size, size, size * .8f, group);
        }
    }
}
