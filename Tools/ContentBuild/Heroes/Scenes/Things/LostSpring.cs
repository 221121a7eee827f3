/*
 * Draws a coil as separate half turns so that it can overlap itself: the far halves first in a
 * darker tone, then the near ones over them, each with a white gleam. Both take their points from
 * At, which counts in whole turns, so i to i + .5 is the near side and i + .5 to i + 1 the far
 * one.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>It has leapt out of a clockwork, and flies upwards.</summary>
static class LostSpring
{
    const int Turns = 6;
    const float Half = 33, Pitch = 23, Deep = 11;

    static readonly Shades _steel = Shades.Of(Tone.Hex("8EA6E0"));

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        foreach (var (x, far) in new[] { (-17, 96), (1, 128), (18, 84) })
            c.Stroke($"{x},84 {x + 5},{84 + far / 2} {x + 20},{84 + far}", 6, Tone.White.Fade(.85f), .1f, .9f);
        for (var i = 0; i < Turns; i++) Wire(c, i + .5f, _steel.Shade.Mix(_steel.Line, .35f));
        // Runs once more than the loop above, so that the coil begins and ends on the near side.
        for (var i = 0; i <= Turns; i++)
        {
            Wire(c, i, _steel.Base);
            var (from, middle, to) = (At(i + .08f), At(i + .19f), At(i + .31f));
            c.Stroke($"{from.X},{from.Y - 2} {middle.X},{middle.Y - 2} {to.X},{to.Y - 2}", 4.4f, Tone.White, .5f, .5f);
        }
    }

    /// <summary>Half a turn.</summary>
    static void Wire(SKCanvas c, float turn, SKColor tone)
    {
        var (a, b, d, e, f) = (At(turn), At(turn + .11f), At(turn + .25f), At(turn + .39f), At(turn + .5f));
        FormattableString way = $"{a.X},{a.Y} {b.X},{b.Y} {d.X},{d.Y} {e.X},{e.Y} {f.X},{f.Y}";
        // The wider dark line goes first and leaves an edge of 1.8 on either side of the tone.
        c.Trace(way, _steel.Line, 11);
        c.Trace(way, tone, 7.4f);
    }

    /// <summary>It still sways.</summary>
    static SKPoint At(float turn)
    {
        var (sin, cos) = MathF.SinCos(turn * MathF.Tau);
        // Centred on turn 3, where y is 0. Turn 0 gives y -69 and a sway of about -9, hence an x
        // of about -42. Near halves hang up to Deep lower, as sin is positive there.
        var y = (turn - Turns / 2f) * Pitch;
        return new(13 * MathF.Sin(y * .034f) - Half * cos, y + Deep * sin);
    }
}
