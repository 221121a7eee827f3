/*
 * Paints a light for people on foot and a striped crossing, each reached by its key in a table of
 * painters that take a canvas and a layer. Both draw around their own 0 from back to front, so the
 * order of calls decides what covers what. The light has fixed colours and gets the figure for
 * either lens from one helper, while the stripes ask the layer for their colour and are worn down
 * afterwards.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Where people on foot cross a road.</summary>
static class CrossingPieces
{
    static readonly Shades Iron = Shades.Of(Tone.Hex("5B5F94")), Steel = Shades.Of(Tone.Hex("9AA8D0"));

    public static readonly Dictionary<string, Action<SKCanvas, SceneLayer>> All = new() { ["greenMan"] = GreenMan, ["zebra"] = Zebra };

    /// <summary>For people on foot, seen from close by: two lenses full of small lamps, each below its hood.</summary>
    static void GreenMan(SKCanvas c, SceneLayer layer)
    {
        // The post starts at 60, behind the box that reaches down to 92 and is painted later, so
        // its upper end stays covered.
        c.Part($"-14,60! 14,60! 14,1200! -14,1200!", Steel, .5f);
        c.Stroke($"-6,100 -6,500 -6,1100", 5, Tone.White.Fade(.8f), .5f, .5f);
        c.Part($"-24,86! 24,86! 22,112! -22,112!", Iron, .5f);
        using var box = Geo.Round(new(-72, -146, 72, 92), 10);
        c.Part(box, Shades.Of(Tone.Hex("3E4278")), 2.6f, .8f);
        c.Line(box, new SKPoint(-72, -146), new SKPoint(40, 92), Tone.Hex("A8B4F0"), Tone.Hex("3E4278").Fade(0), 4);
        foreach (var (y, color, isOn) in new[] { (-82f, Tone.Hex("A83A50"), false), (32f, Tone.Hex("4AFFC0"), true) })
        {
            using var lens = Geo.Round(new(-52, y - 48, 52, y + 48), 8);
            c.Fill(lens, Tone.Hex("0E0C2A"), isOn ? Tone.Hex("0E4A50") : Tone.Hex("1E1A40"));
            using var man = Man(y);
            if (isOn) c.Layer(SKBlendMode.Screen, () => c.Line(man, color.Fade(.8f), 9), 6);
            c.Fill(man, color.Mix(Tone.Ink, isOn ? .25f : .6f));
            c.Inside(man, () =>
            {
                // Ten dots make a row, and the integer division finds the row before it is scaled:
                // dot 37 is column 7 of row 3, at x 15.8 and y - 22.8.
                for (var dot = 0; dot < 15 * 10; dot++)
                    c.Spot(dot % 10 * 6.4f - 29, y - 42 + dot / 10 * 6.4f, 2.7f, 2.7f, isOn ? color.Mix(Tone.White, .55f) : color.Mix(Tone.Ink, .2f), .7f);
            });
            c.Inside(lens, () => c.Fill(Curve.Poly(-52, y + 10, 20, y - 48, 46, y - 48, -52, y + 32), Tone.White.Fade(.14f)));
            // the hood keeps the sun off
            c.Layer(SKBlendMode.Multiply, () => c.Fill(Geo.Round(new(-52, y - 48, 52, y - 30), 4), Tone.Hex("4A4890").Fade(.8f)), 4);
            c.Part($"-62,{y - 56}! 62,{y - 56}! 68,{y - 38}! 56,{y - 42}! -56,{y - 42}! -68,{y - 38}!", Shades.Of(Tone.Hex("565C9C")), .5f);
        }
        c.Layer(SKBlendMode.Screen, () => c.Glow(0, 32, 190, Tone.Hex("3AF0B0").Fade(.5f)));
    }

    /// <summary>
    /// The union joins head and body, which are 3 apart, so that glow, fill and clip each take one
    /// path. The caller disposes of it.
    /// </summary>
    static SKPath Man(float y)
    {
        using var head = Geo.Disc(0, y - 30, 10);
        using var body = Geo.Svg($@"M-11 {y - 17} H11 L22 {y + 8} L14 {y + 10} L6 {y - 4} L12 {y + 38} H4 L0 {y + 14} L-8 {y + 38} H-16 L-8 {y - 4} L-16
            {y + 10} L-23 {y + 6}Z");
        return head.Op(body, SKPathOp.Union);
    }

    /// <summary>Bars across the way to us, from the horizon at 0; many shoes have worn them.</summary>
    static void Zebra(SKCanvas c, SceneLayer layer) => c.Layer(SKBlendMode.SrcOver, () =>
    {
        const float left = -1.4f, right = .84f;
        var dice = new Random(4);
        // Height is 370 / near: the first of five bars runs from 90 to 99, the last from 325 to
        // 481. A bar takes .37 of each .74 step, so gaps are as deep as bars.
        for (var near = 4.1f; near > .9f; near -= .74f)
        {
            var (top, foot) = (370 / near, 370 / (near - .37f));
            c.Fill(Curve.Poly(left * top, top, right * top, top, right * foot, foot, left * foot, foot), layer.Or(Tone.White));
        }
        // DstOut erases only within the layer opened above; without that layer it would also eat
        // into what was painted before.
        using var worn = new SKPaint { BlendMode = SKBlendMode.DstOut, IsAntialias = true, Color = Tone.Ink.Fade(.55f) };
        for (var i = 0; i < 900; i++)
        {
            var y = 80 + 400 * MathF.Pow(dice.NextSingle(), .7f);
            var (x, wide, high) = ((left + (right - left) * dice.NextSingle()) * y, 1 + 5 * dice.NextSingle(), .5f + 1.6f * dice.NextSingle());
            c.DrawOval(x, y, wide * y / 260, high * y / 260, worn);
        }
    });
}
