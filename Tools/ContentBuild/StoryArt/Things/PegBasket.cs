/*
 * Paints a wicker basket from the back to the front: shadow, dark mouth, papers, woven body and
 * the pegs on its edge. Rim gives the height of the front edge at a given x, and both the weave
 * and the pegs are placed by it. The body is painted over the papers, which is what makes them
 * stand inside.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>A basket of willow with the pegs and papers that are still to be hung up.</summary>
static class PegBasket
{
    const int Wide = 122, High = 104, Bow = 24;

    static readonly Shades _willow = Shades.Of(Tone.Hex("D8965A"));

    /// <summary>The middle of its foot is at 0.</summary>
    public static void Draw(SKCanvas c)
    {
        using var shadow = Curve.Closed("-96,-12 0,-20 96,-6 60,26 -60,48 -210,44 -250,22 -190,0");
        c.Layer(SKBlendMode.Multiply, () => c.Fill(shadow, Tone.Hex("7A58B0").Fade(.8f)), 6);
        using var mouth = Curve.Oval(0, -High, Wide, Bow);
        c.Part(mouth, _willow, 3, .4f);
        c.Fill(mouth, _willow.Line, _willow.Shade.Mix(_willow.Line, .5f));
        Papers(c);
        Body(c);
        foreach (var (x, colour) in new[] { (-84, Tone.Gold), (42, Tone.Blue), (72, Tone.Gold) }) Peg(c, x, colour);
    }

    static void Papers(SKCanvas c)
    {
        // The sheets reach down to about -54, while the front edge is at -80 in the middle, so
        // Body has to come later to hide their feet.
        foreach (var (x, turn, ink) in new[] { (-62, -15, Tone.Blue), (-22, -4, Tone.Gold), (26, 9, Tone.Red) })
            c.Move(x, -High + 10, () =>
            {
                using var sheet = Curve.Closed("-38,40! -38,-70! 26,-74! 38,-62! 38,40!");
                c.Throw(sheet);
                c.Part(sheet, Shades.Of(Tone.Hex("FFF0D4")), 2.4f, .4f);
                c.Part($"26,-74! 38,-62! 25,-60!", Shades.Of(Tone.Hex("F4CFA8")), .3f);
                using var field = Geo.Round(new(-28, -52, 28, 20), 4);
                c.Line(field, ink, 3.4f);
            }, turn: turn);
    }

    /// <summary>It bites on the rim, as its fellows do on the cord.</summary>
    static void Peg(SKCanvas c, int x, SKColor colour) => c.Move(x, Rim(x), () =>
    {
        using var peg = Geo.Round(new(-9, -26, 9, 14), 4);
        c.Throw(peg, -3, 4);
        c.Part(peg, Shades.Of(colour), 2.4f, .4f);
        c.Trace($"0,-2! 0,14!", Shades.Of(colour).Line, 3);
        c.Spot(0, -6, 4, 4, Tone.White, .7f);
    }, 1, x * .12f);

    /// <summary>
    /// The lower half of the mouth's oval: Rim(0) = -104 + 24 = -80, and Rim(122) = -104. Body also
    /// asks beyond the ends, from x = -148, where Max keeps the root at 0 and the height at -104.
    /// </summary>
    static float Rim(float x) => -High + Bow * MathF.Sqrt(MathF.Max(0, 1 - x * x / (Wide * Wide)));

    static void Body(SKCanvas c)
    {
        // The arc is the same curve as Rim, drawn from left to right through the lower side; all
        // three use Wide, High and Bow.
        using var body = Geo.Svg($"M{-Wide} {-High} A{Wide} {Bow} 0 0 0 {Wide} {-High} L98 -6 Q60 14 0 14 Q-60 14 -98 -6Z");
        c.Part(body, _willow, 3, .3f);
        c.Fill(body, _willow.Shade.Mix(_willow.Line, .6f));
        c.Inside(body, () =>
        {
            for (var row = 0; row < 9; row++)
                for (var x = -Wide - 26 + row % 2 * 17; x < Wide + 26; x += 34)
                {
                    float Y(float at) => Rim(at) + 8 + row * 14;
                    c.Stroke($"{x},{Y(x)} {x + 15},{Y(x + 15) - 3} {x + 30},{Y(x + 30)}", 14, _willow.Base, .5f, .7f);
                    c.Stroke($"{x + 5},{Y(x + 5) - 3} {x + 15},{Y(x + 15) - 6} {x + 25},{Y(x + 25) - 3}", 4.5f, _willow.Light, .5f, .3f);
                }
            c.Wash(SKBlendMode.Multiply, new SKPoint(Wide, 0), new SKPoint(-Wide, 0), Tone.White, Tone.White, Tone.Hex("E4C4DC"), Tone.Hex("9A78B4"));
        });
        // Strands of 16 run from -122 to 118. Each is laid dark and then light before the next
        // one, so that each laps over the one before.
        for (var x = -Wide; x < Wide - 8; x += 16)
            foreach (var (width, tone) in new[] { (15, _willow.Line), (11, _willow.Light) })
                c.Stroke($"{x},{Rim(x) + 6} {x + 8},{Rim(x + 8)} {x + 16},{Rim(x + 16) - 5}", width, tone, .5f, .5f);
    }
}
