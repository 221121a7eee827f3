using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What a comic draws to show a mood, a noise, or something too quick to be seen.</summary>
static class ComicPieces
{
    static readonly SKColor Water = Tone.Hex("A8E4FF"), Edge = Tone.Hex("3C79B8");

    public static readonly Dictionary<string, Action<SKCanvas, SceneLayer>> All = new()
    {
        ["weeping"] = Weeping, ["noise"] = Noise, ["splashes"] = Splashes,
    };

    /// <summary>Tears that run from both eyes to the chin; 0 is between the eyes.</summary>
    static void Weeping(SKCanvas c, SceneLayer layer)
    {
        foreach (var (x, y) in new[] { (-46f, 25f), (27f, 36f) })
        {
            using var track = Curve.Closed($@"{x - 15},{y - 4}! {x},{y + 2} {x + 15},{y - 4}! {x + 6},{y + 8} {x + 4},{y + 26} {x + 7},{y + 40} {x + 2},{y + 47}
                {x - 4},{y + 40} {x - 3},{y + 26} {x - 6},{y + 8}");
            c.Line(track, Edge.Fade(.8f), 1.8f);
            c.Fill(track, Tone.White, Water);
        }
    }

    /// <summary>What is heard, letter by letter ever larger.</summary>
    static void Noise(SKCanvas c, SceneLayer layer)
    {
        foreach (var (i, letter) in layer.Words[0].Index())
            c.Move(i * 46, i % 2 * 14, () => c.Text(letter.ToString(), 0, 0, TextStyle.Title.At(50 + i * 6), Tone.White, Align.Center, layer.Or(Tone.Red), 13),
                turn: i % 2 * 14 - 9);
    }

    /// <summary>Three drops burst.</summary>
    static void Splashes(SKCanvas c, SceneLayer layer)
    {
        foreach (var (x, y, size) in new[] { (-34f, 4f, .9f), (2, -12, 1.2f), (36, 6, .8f) })
            c.Move(x, y, () =>
            {
                foreach (var turn in new[] { -64, -26, 14, 52 })
                    c.Move(0, 0, () =>
                    {
                        using var drop = Curve.Closed("0,-34! 5,-21 0,-14 -5,-21");
                        c.Line(drop, Edge.Fade(.7f), 2);
                        c.Fill(drop, Tone.White, Water);
                    }, turn: turn);
                c.Spot(0, -2, 15, 5, Tone.White.Fade(.9f), .6f);
            }, size);
    }
}
