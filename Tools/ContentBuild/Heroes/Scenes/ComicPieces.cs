using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What a comic draws to show a mood, a noise, or something too quick to be seen.</summary>
static class ComicPieces
{
    static readonly SKColor Water = Tone.Hex("A8E4FF"), Edge = Tone.Hex("3C79B8");

    public static readonly Dictionary<string, Action<SKCanvas, SceneLayer>> All = new()
    {
        ["noise"] = Noise, ["splashes"] = Splashes, ["melody"] = Melody,
    };

    /// <summary>What is heard, letter by letter ever larger.</summary>
    static void Noise(SKCanvas c, SceneLayer layer)
    {
        foreach (var (i, letter) in layer.Words[0].Index())
            c.Move(i * 46, i % 2 * 14, () => c.Text(letter.ToString(), 0, 0, TextStyle.Title.At(50 + i * 6), Tone.White, Align.Center, layer.Or(Tone.Red), 13),
                turn: i % 2 * 14 - 9);
    }

    /// <summary>Three drops fall on 0, and others have just burst there.</summary>
    static void Splashes(SKCanvas c, SceneLayer layer)
    {
        foreach (var (x, y, size) in new[] { (-38f, -34f, .8f), (2, -62, 1.2f), (40, -26, .9f) })
            c.Move(x, y, () =>
            {
                using var drop = Curve.Closed("0,-30! 9,-4 10,6 0,14 -10,6 -9,-4");
                c.Line(drop, Edge.Fade(.8f), 2.4f);
                c.Fill(drop, Tone.White, Water);
                c.Spot(-3, 3, 2.6f, 4, Tone.White, .7f);
            }, size);
        foreach (var (x, y, r) in new[] { (-22f, -8f, 4f), (-10, -17, 3), (14, -14, 4.4f), (26, -6, 3), (-32, 0, 3) }) c.Spot(x, y, r, r, Tone.White, .8f);
    }

    /// <summary>What somebody listens to: five lines swing through the air from left to right, and notes ride on them.</summary>
    static void Melody(SKCanvas c, SceneLayer layer)
    {
        var (tone, gold, rim) = (layer.Or(Tone.Hex("FFF4D0")), Tone.Hex("FFC04A"), Tone.Hex("8A4488"));
        var ribbon = new Ribbon(Curve.Points("-330,40 -190,-46 -60,26 90,70 210,-10 340,-70"), Ribbon.Widths(46, 30, 40, 52, 34, 50));
        c.Layer(SKBlendMode.Screen, () =>
        {
            using var haze = ribbon.Slice(0, 1, static _ => -1.3f, static _ => 1.3f);
            c.Fill(haze, gold.Fade(.34f));
        }, 16);
        for (var line = -2; line <= 2; line++)
        {
            var at = line / 2f;
            using var thread = ribbon.Slice(0, 1, _ => at - .035f, _ => at + .035f);
            c.Throw(thread, 1, 4);
            c.Fill(thread, tone);
        }
        foreach (var (along, across, isPair) in new[] { (.07f, .5f, false), (.2f, -.5f, true), (.37f, .5f, false), (.53f, 0f, true), (.7f, .5f, false),
            (.86f, -.5f, true) })
        {
            var place = ribbon.Point(along, across);
            c.Move(place.X, place.Y, () =>
            {
                Note(c, 0, rim, gold);
                if (!isPair) c.Stroke($"8,-46 24,-36 22,-16", 7, gold, .3f, .2f);
                else
                {
                    Note(c, 38, rim, gold);
                    using var beam = Curve.Poly(6, -52, 49, -55, 49, -43, 6, -40);
                    c.Line(beam, rim, 3);
                    c.Fill(beam, gold);
                }
            }, 1, -8 + along * 14);
        }
    }

    static void Note(SKCanvas c, float x, SKColor rim, SKColor fill)
    {
        c.Cord($"{x + 8},0! {x + 8},-48!", new(fill, fill, fill, rim), 8, 5);
        c.Move(x, 0, () =>
        {
            using var head = Curve.Oval(0, 0, 11.5f, 8.4f);
            c.Line(head, rim, 4);
            c.Fill(head, fill);
        }, 1, -20);
    }
}
