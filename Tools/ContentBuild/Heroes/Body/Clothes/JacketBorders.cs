using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What runs across a short jacket or along its open edge. The caller clips to the garment.</summary>
static class JacketBorders
{
    /// <summary>Stripes that point down, as runners wear them.</summary>
    public static void Chevrons(SKCanvas c, SKColor color)
    {
        foreach (var (y, wide, tone) in new[] { (0, 20f, color), (25, 12, Tone.Hex("FF5C93")), (43, 8, Tone.Hex("FFD23A")) })
            c.Trace($"-190,{260 + y}! 0,{354 + y}! 190,{260 + y}!", tone, wide);
    }

    /// <summary>They lick up from the hem, none as high as the next.</summary>
    public static void Flames(SKCanvas c, float hem)
    {
        const int tongues = 5;
        const float wide = 29;
        foreach (var (share, color) in new[] { (1f, "F0384A"), (.68f, "FF9A2E"), (.38f, "FFE45A") })
            for (var i = -tongues; i <= tongues; i++)
            {
                var (x, high, half) = (i * wide, (96 + 26 * MathF.Sin(i * 2.3f)) * share, wide * .62f * (.4f + .6f * share));
                var foot = hem - 6;
                using var tongue = Curve.Closed($@"{x - half},{foot}! {x - half * 1.1f},{foot - high * .34f}
                    {x - half * .2f},{foot - high * .66f} {x + 5},{foot - high}!
                    {x + half * .5f},{foot - high * .7f} {x + half * 1.2f},{foot - high * .36f} {x + half},{foot}!");
                c.Fill(tongue, Tone.Hex(color));
            }
    }

    /// <summary>Golden cord from the open edge to a button, and round it in a loop.</summary>
    public static void Braid(SKCanvas c, int side, float edge, float button, float y)
    {
        using var shadow = Curve.Oval(side * (button + 12), y + 5, 22, 9);
        c.Fill(shadow, Tone.Dusk.Fade(.26f));
        var (loop, end) = (side * (button + 20), side * (button + 32));
        c.Cord($"{side * (edge + 3)},{y}! {side * button},{y} {loop},{y - 10} {end},{y} {loop},{y + 10} {side * button},{y}!", Shades.Brass, 7, 4);
    }

    /// <summary>Two rows, as on a sailor's coat: cast brass with a raised rim.</summary>
    public static void Buttons(SKCanvas c, Shades tone, int side, bool isBraided)
    {
        for (var y = 292; y < 470; y += 42)
        {
            if (isBraided) Braid(c, side, JacketParts.Front(y), JacketParts.Front(y) + 26, y);
            using var button = Geo.Disc(side * (JacketParts.Front(y) + 26), y, 7.6f);
            c.Throw(button, 2, 4);
            c.Line(button, tone.Line, 3);
            c.Metal(button, Shades.Brass);
            using var rim = Geo.Disc(side * (JacketParts.Front(y) + 26), y, 4.6f);
            c.Line(rim, Shades.Brass.Line.Fade(.7f), 1.4f);
        }
    }

    public static bool HasZip(Jacket jacket) => !JacketParts.IsLong(jacket) && jacket.Kind is JacketKind.Rib or JacketKind.Stand or JacketKind.Hood;

    public static void Zip(SKCanvas c, float hem, int side)
    {
        var (top, low) = (JacketParts.Gap, JacketParts.Front(hem));
        using var zip = new Ribbon(Curve.Points(
            $"{side * (top - 3)},222 {side * (top - 1)},290 {side * (JacketParts.Front(368) + 2)},368 {side * (low + 2)},{hem + 10}"), _ => 2.6f).Outline;
        c.Part(zip, Shades.Brass, 1.8f, 0);
    }
}
