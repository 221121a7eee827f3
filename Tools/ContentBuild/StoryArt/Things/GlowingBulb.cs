/*
 * Paints a bulb in two states, lit by Draw and unlit by Dark. Both take their outline from Glass
 * and end with Socket, so one can replace the other on the same spot. Each works from back to
 * front: glass, what is seen inside it, the reflection on its surface, and the brass last.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>An old bulb of clear glass, through which one sees the wire glow. It stands in its socket on 0.</summary>
static class GlowingBulb
{
    static readonly SKColor _amber = Tone.Hex("B8581C"), _wire = Tone.Hex("FFE478");

    public static void Draw(SKCanvas c)
    {
        // Before the glass, so the halo lies behind the bulb and does not wash out its wire.
        c.Layer(SKBlendMode.Screen, () => c.Glow(0, -26, 62, Tone.Gold.Light().Fade(.45f)));
        using var glass = Glass();
        c.Line(glass, _amber, 3);
        c.Fill(glass, Tone.Hex("FFD488"), Tone.Hex("FFE6A4"), Tone.Hex("F0B468"));
        c.Inside(glass, () =>
        {
            c.Layer(SKBlendMode.Multiply, () => c.Line(glass, Tone.Hex("F0A860"), 7), 2.4f);
            c.Spot(0, -34, 17, 16, Tone.Hex("FFF6C0"), .2f);
            // The two holders end at -9 and 9, just where the wire begins and ends.
            foreach (var side in new[] { -1, 1 }) c.Trace($"{side * 3},-6! {side * 9},-32!", _amber, 1.6f);
            // Painted wide and then narrow along the same points, which leaves (4.4 - 2.4) / 2 = 1
            // of amber on either side of the white.
            c.Trace($"-9,-32! -6,-42 -3,-32 0,-42 3,-32 6,-42 9,-32!", _amber, 4.4f);
            c.Trace($"-9,-32! -6,-42 -3,-32 0,-42 3,-32 6,-42 9,-32!", Tone.White, 2.4f);
        });
        c.Layer(SKBlendMode.Screen, () => c.Spot(0, -36, 16, 12, _wire.Fade(.6f), .2f), 1);
        c.Stroke($"-15,-28 -15,-42 -7,-50", 4, Tone.White.Fade(.95f), .5f, .2f);
        Socket(c);
    }

    /// <summary>The same without current: the room is mirrored in its glass.</summary>
    public static void Dark(SKCanvas c)
    {
        using var glass = Glass();
        c.Line(glass, Tone.Hex("1E1238"), 3);
        c.Fill(glass, Tone.Hex("8A7CB4"), Tone.Hex("5C4A84"), Tone.Hex("4A3668"));
        c.Inside(glass, () =>
        {
            c.Spot(3, -34, 13, 14, Tone.Hex("2E2050").Fade(.6f), .3f);
            foreach (var side in new[] { -1, 1 }) c.Trace($"{side * 3},-6! {side * 8},-32!", Tone.Hex("C8B8E4"), 1.4f);
            c.Trace($"-8,-32! -5,-40 -2,-32 2,-40 5,-32 8,-32!", Tone.Hex("E8C89C"), 1.4f);
            c.Stroke($"15,-22 17,-34 12,-46", 3, Tone.Hex("FFC07A").Fade(.8f), .4f, .2f);
        });
        c.Stroke($"-14,-28 -14,-41 -7,-49", 4, Tone.White.Fade(.85f), .5f, .2f);
        Socket(c);
    }

    /// <summary>
    /// Each call makes a new path, which the caller has to dispose.
    /// </summary>
    static SKPath Glass() => Curve.Closed("-8,-6! -10,-14 -20,-26 -20,-42 -8,-54 8,-54 20,-42 20,-26 10,-14 8,-6!");

    static void Socket(SKCanvas c)
    {
        // Reaches up to -11 and so covers the neck of the glass, which ends at -6.
        using var socket = Geo.Round(new(-11, -11, 11, 5), 3);
        c.Rim(socket, Shades.Brass.Line, 2);
        c.Metal(socket, Shades.Brass);
        foreach (var y in new[] { -6, -1 }) c.Trace($"-10,{y}! 10,{y + 1}!", Shades.Brass.Line, 1.4f);
    }
}
