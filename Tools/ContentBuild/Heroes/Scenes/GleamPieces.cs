using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What makes a thing hot, wet or bright once it is painted.</summary>
static class GleamPieces
{
    public static readonly Dictionary<string, Action<SKCanvas, SceneLayer>> All = new() { ["vapour"] = Vapour, ["gloss"] = Gloss, ["filament"] = Filament };

    /// <summary>What rises from hot food in still air: ribbons that wind round each other, and thin out.</summary>
    static void Vapour(SKCanvas c, SceneLayer layer)
    {
        var light = layer.Or(Tone.White);
        c.Layer(SKBlendMode.Screen, () =>
        {
            foreach (var (from, phase, wide, high) in new[] { (-24f, .4f, 19f, 230f), (6, 2.6f, 25, 270), (30, 4.4f, 15, 190) })
            {
                SKPoint[] way = [.. Enumerable.Range(0, 13).Select(i => i / 12f)
                    .Select(t => new SKPoint(from * (1 - .5f * t) + (5 + 20 * t) * MathF.Sin(phase + t * 6.2f), -high * t))];
                using var ribbon = new Ribbon(way, t => wide * MathF.Sin(MathF.PI * (.1f + .88f * t))).Outline;
                c.Fill(ribbon, new SKPoint(0, 0), new SKPoint(0, -high), light.Fade(.5f), light.Fade(.42f), light.Fade(0));
                c.Line(ribbon, new SKPoint(0, 0), new SKPoint(0, -high), light.Fade(.5f), light.Fade(0), 3);
            }
            c.Spot(0, -12, 56, 26, light.Fade(.35f), .2f);
        }, 3);
    }

    /// <summary>On a round sweet of boiled sugar: a window, the light that gathers across from it, and bubbles.</summary>
    static void Gloss(SKCanvas c, SceneLayer layer)
    {
        using var sweet = Geo.Disc(0, 0, 80);
        c.Inside(sweet, () =>
        {
            Coil(c);
            c.Layer(SKBlendMode.Multiply, () => c.Crescent(sweet, new(-12, -16), Tone.Hex("E88A9A").Fade(.8f)), 6);
            c.Layer(SKBlendMode.Screen, () => c.Stroke($"8,66 40,54 62,28 66,4", 11, Tone.Hex("FFC27A"), .5f, .1f), 2.4f);
            c.Layer(SKBlendMode.Screen, () => c.Spot(-26, -32, 50, 40, Tone.White.Fade(.5f), .1f));
            foreach (var (from, to) in new[] { (196f, 232f), (236, 262) })
            {
                SKPoint[] bow = [.. Enumerable.Range(0, 9).Select(i => (from + (to - from) * i / 8) * MathF.PI / 180)
                    .Select(turn => new SKPoint(MathF.Cos(turn), MathF.Sin(turn)))];
                using var pane = Curve.Poly([.. bow.Select(at => at.Times(66)).Concat(bow.Reverse().Select(at => at.Times(48)))
                    .SelectMany(at => new[] { at.X, at.Y })]);
                c.Fill(pane, Tone.White.Fade(.94f));
            }
            var dice = new Random(6);
            for (var i = 0; i < 12; i++)
            {
                var (x, y, r) = (dice.Next(-60, 60), dice.Next(-60, 60), 1 + dice.NextSingle());
                c.Spot(x, y, r, r, Tone.Hex("B02A50").Fade(.4f), .6f);
                c.Spot(x - r * .3f, y - r * .3f, r * .6f, r * .6f, Tone.White, .4f);
            }
        });
        c.Line(sweet, Tone.Hex("8A1A48"), 3);
    }

    /// <summary>Two ropes of sugar that were wound round each other from the middle.</summary>
    static void Coil(SKCanvas c)
    {
        const float pitch = 34;
        var (red, cream) = (Tone.Hex("F02E58"), Tone.Hex("FFF0DA"));
        c.Fill(Geo.Disc(0, 0, 80), cream);
        using var rope = Between(0, .5f);
        c.Fill(rope, red);
        foreach (var (from, dark, light) in new[] { (0f, Tone.Hex("A81048"), Tone.Hex("FF9AA8")), (.5f, Tone.Hex("D8A890"), Tone.White) })
        {
            // each is round: dark where it meets the other, and bright along its back
            using var self = Between(from, from + .5f);
            c.Inside(self, () => c.Layer(SKBlendMode.SrcOver, () => c.Line(self, dark.Fade(.75f), 7), 2));
            using var back = Between(from + .17f, from + .27f);
            c.Layer(SKBlendMode.SrcOver, () => c.Fill(back, light.Fade(.8f)), 1.4f);
        }

        static SKPoint[] Spiral(float from) => [.. Enumerable.Range(0, 120).Select(static i => i / 32f)
            .Select(turn => (Far: MathF.Max(0, turn - 1 + from) * pitch, Way: MathF.SinCos((turn + .1f) * MathF.Tau)))
            .Select(static at => new SKPoint(at.Way.Sin * at.Far, -at.Way.Cos * at.Far))];

        static SKPath Between(float from, float to) =>
            Curve.Poly([.. Spiral(from).Concat(Spiral(to).Reverse()).SelectMany(static at => new[] { at.X, at.Y })]);
    }

    /// <summary>White hot between its two wires; what is round it sinks into its light.</summary>
    static void Filament(SKCanvas c, SceneLayer layer)
    {
        c.Layer(SKBlendMode.Screen, () => c.Glow(0, 0, 74, Tone.Hex("FFF6D0")));
        // a stem of glass carries the two wires
        c.Stroke($"0,40 0,52 1,66", 9, Tone.Hex("FFE0A0").Mix(Tone.Hex("C8803A"), .3f), .6f, .5f);
        foreach (var side in new[] { -1, 1 }) c.Trace($"{side * 2},56 {side * 7},38 {side * 27},3", Tone.Hex("A8562A"), 2.6f);
        foreach (var (colour, wide) in new[] { (Tone.Hex("F07A10"), 7.5f), (Tone.Hex("FFD060"), 4.6f), (Tone.White, 2.8f) })
            c.Trace($"-27,3 -22,-5 -18,5 -13,-7 -9,4 -4,-8 0,4 4,-8 9,4 13,-7 18,5 22,-5 27,3", colour, wide);
        // beside a face the level ray must not reach the eye
        foreach (var (turn, far) in new[] { (12, 60), (102, 84) })
            c.Layer(SKBlendMode.Screen, () => c.Move(0, 0, () => c.Stroke($"-{far},0 0,0 {far},0", 4, Tone.Hex("FFF6D0"), .5f, .02f), turn: turn), 1);
    }
}
