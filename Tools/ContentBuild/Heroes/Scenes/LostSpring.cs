/*
 * Draws a coil of wire above three streaks. Draw lays down the streaks, then the halves of the
 * turns that run behind, then those in front, so that the wire crosses itself properly. At turns a
 * side and a turn into a point, and Wire gives each half its dark edge.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>It has leapt out of a clockwork, and flies upwards.</summary>
static class LostSpring
{
    const int Turns = 7;
    const float Half = 27, Pitch = 19;

    static readonly Shades _steel = Shades.Of(Tone.Hex("8EA6E0"));

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        foreach (var (x, far) in new[] { (-17, 96), (1, 128), (18, 84) })
            c.Stroke($"{x},74 {x + 5},{74 + far / 2} {x + 20},{74 + far}", 6, Tone.White.Fade(.85f), .1f, .9f);
        for (var i = 0; i < Turns; i++)
        {
            var (left, middle, right) = (At(-Half, i + 1), At(0, i + .35f), At(Half, i + .5f));
            Wire(c, $"{right.X},{right.Y} {middle.X},{middle.Y} {left.X},{left.Y}", _steel.Shade.Mix(_steel.Line, .4f));
        }
        // One round more than behind, so both ends of the wire lie in front. The middle hangs
        // lower than the sides (.7 against 0 and .5), which bows this half downwards.
        for (var i = 0; i <= Turns; i++)
        {
            var (left, middle, right) = (At(-Half, i), At(0, i + .7f), At(Half, i + .5f));
            Wire(c, $"{left.X},{left.Y} {middle.X},{middle.Y} {right.X},{right.Y}", _steel.Base);
            c.Stroke($"{left.X * .7f + middle.X * .3f},{left.Y * .45f + middle.Y * .55f - 1} {middle.X},{middle.Y - 1.5f}", 4, Tone.White, .5f, .3f);
        }
    }

    static void Wire(SKCanvas c, FormattableString way, SKColor tone)
    {
        c.Trace(way, _steel.Line, 9);
        c.Trace(way, tone, 5.6f);
    }

    /// <summary>It still sways.</summary>
    static SKPoint At(float x, float turn)
    {
        // Centres the coil on 0: turn 0 lies at -66.5 and turn 7 at 66.5.
        var y = turn * Pitch - Turns * Pitch / 2;
        return new(x + 13 * MathF.Sin(y * .034f), y + x * .12f * MathF.Cos(y * .034f));
    }
}
