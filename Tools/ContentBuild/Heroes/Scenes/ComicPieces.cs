using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What a comic draws to show a mood, a noise, or something too quick to be seen.</summary>
static class ComicPieces
{
    static readonly SKColor Water = Tone.Hex("A8E4FF"), Edge = Tone.Hex("3C79B8");

    public static readonly Dictionary<string, Action<SKCanvas, SceneLayer>> All = new()
    {
        ["noise"] = Noise, ["splashes"] = Splashes, ["knock"] = Knock, ["tear"] = Tear, ["sweat"] = static (c, _) => Drop(c, 0, 0, 1),
    };

    /// <summary>What is heard, letter by letter ever larger.</summary>
    static void Noise(SKCanvas c, SceneLayer layer)
    {
        foreach (var (i, letter) in layer.Word(0).Index())
            c.Move(i * 46, i % 2 * 14, () => c.Text(letter.ToString(), 0, 0, TextStyle.Title.At(50 + i * 6), Tone.White, Align.Center, layer.Or(Tone.Red), 13),
                turn: i % 2 * 14 - 9);
    }

    /// <summary>Short strokes all round what hits something at 0.</summary>
    static void Knock(SKCanvas c, SceneLayer layer)
    {
        for (var ray = 0; ray < 12; ray++)
            c.Move(0, 0, () => c.Stroke($"0,-56 0,-70 0,{(ray % 2 == 0 ? -98 : -86)}", 9, layer.Or(Tone.White), .5f, .3f), turn: ray * 30 + 8);
    }

    /// <summary>Wells up along the lower lid whose middle is at 0, and runs down the cheek.</summary>
    static void Tear(SKCanvas c, SceneLayer layer)
    {
        using var pool = Curve.Closed("-21,-6! -8,-1 6,-1 20,-6! 9,3 -6,4");
        c.Fill(pool, Tone.White.Fade(.85f), Water.Fade(.75f));
        c.Stroke($"-19,-4 -7,4 7,3.4 18,-4", 1.3f, Edge.Fade(.5f), .1f, .1f);
        c.Spot(8, 0, 3.4f, 1.3f, Tone.White);
        c.Stroke($"-9,4 -13,14 -13,24 -10,34", 2.4f, Tone.White.Fade(.5f), .4f, 1);
        using var drop = Curve.Closed("-10,24! -5,38 -4,45 -10,51 -16,45 -15,38");
        c.Line(drop, Edge.Fade(.6f), 1.3f);
        c.Fill(drop, Tone.White, Water);
        c.Spot(-12, 44, 1.6f, 2.8f, Tone.White, .9f);
    }

    /// <summary>A drop falls on 0, into what has gathered in the hollow of a hand.</summary>
    static void Splashes(SKCanvas c, SceneLayer layer)
    {
        Drop(c, 4, -116, 1.25f);
        using var pool = Curve.Closed("-40,-9 -31,-16 -17,-13 -5,-16 9,-11 22,-8 37,2 34,10 22,10 12,15 -3,11 -17,10 -27,3");
        c.Line(pool, Edge.Fade(.5f), 1.6f);
        c.Fill(pool, Tone.White.Mix(Water, .7f).Fade(.9f), Water.Mix(Edge, .2f).Fade(.9f));
        c.Stroke($"-22,3 -8,8 10,12 20,8 31,8", 2, Tone.White, .2f, .2f);
        // a ring runs out from where the last one fell
        using var ring = Curve.Closed("-17,-6 -4,-9 10,-5 18,2 6,5 -9,1");
        c.Line(ring, Tone.White, 2);
        foreach (var (x, y, size) in new[] { (-25f, -27f, 3.4f), (-8, -36, 2.6f), (14, -33, 4), (32, -18, 2.8f) })
        {
            using var bead = Curve.Closed($"{x},{y - size} {x + size},{y} {x},{y + size} {x - size},{y}");
            c.Line(bead, Edge.Fade(.8f), 1.4f);
            c.Fill(bead, Tone.White, Water);
        }
    }

    static void Drop(SKCanvas c, float x, float y, float size) => c.Move(x, y, () =>
    {
        using var drop = Curve.Closed("0,-30! 9,-4 10,6 0,14 -10,6 -9,-4");
        c.Line(drop, Edge.Fade(.8f), 2.4f);
        c.Fill(drop, Tone.White, Water);
        c.Spot(-3, 3, 2.6f, 4, Tone.White, .7f);
    }, size);
}
