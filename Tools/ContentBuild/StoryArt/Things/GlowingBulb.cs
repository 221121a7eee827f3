using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>An old bulb of clear glass, through which one sees the wire glow. It stands in its socket on 0.</summary>
static class GlowingBulb
{
    static readonly SKColor _amber = Tone.Hex("B8581C"), _wire = Tone.Hex("FFE478");

    public static void Draw(SKCanvas c)
    {
        c.Layer(SKBlendMode.Screen, () => c.Glow(0, -26, 62, Tone.Gold.Light().Fade(.45f)));
        using var glass = Curve.Closed("-8,-6! -10,-14 -20,-26 -20,-42 -8,-54 8,-54 20,-42 20,-26 10,-14 8,-6!");
        c.Line(glass, _amber, 3);
        c.Fill(glass, Tone.Hex("FFD488"), Tone.Hex("FFE6A4"), Tone.Hex("F0B468"));
        c.Inside(glass, () =>
        {
            c.Layer(SKBlendMode.Multiply, () => c.Line(glass, Tone.Hex("F0A860"), 7), 2.4f);
            c.Spot(0, -34, 17, 16, Tone.Hex("FFF6C0"), .2f);
            foreach (var side in new[] { -1, 1 }) c.Trace($"{side * 3},-6! {side * 9},-32!", _amber, 1.6f);
            c.Trace($"-9,-32! -6,-42 -3,-32 0,-42 3,-32 6,-42 9,-32!", _amber, 4.4f);
            c.Trace($"-9,-32! -6,-42 -3,-32 0,-42 3,-32 6,-42 9,-32!", Tone.White, 2.4f);
        });
        c.Layer(SKBlendMode.Screen, () => c.Spot(0, -36, 16, 12, _wire.Fade(.6f), .2f), 1);
        c.Stroke($"-15,-28 -15,-42 -7,-50", 4, Tone.White.Fade(.95f), .5f, .2f);
        using var socket = Geo.Round(new(-11, -11, 11, 5), 3);
        c.Rim(socket, Shades.Brass.Line, 2);
        c.Metal(socket, Shades.Brass);
        foreach (var y in new[] { -6, -1 }) c.Trace($"-10,{y}! 10,{y + 1}!", Shades.Brass.Line, 1.4f);
    }
}
