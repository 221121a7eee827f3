using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What a comic draws to show a movement or a mood.</summary>
static class ComicPieces
{
    static readonly SKColor Water = Tone.Hex("A8E4FF"), Edge = Tone.Hex("3C79B8");

    public static readonly Dictionary<string, Action<SKCanvas, SceneLayer>> All = new()
    {
        ["weeping"] = Weeping, ["stamping"] = Stamping, ["splashes"] = Splashes,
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

    /// <summary>Beside something that goes up and down.</summary>
    static void Stamping(SKCanvas c, SceneLayer layer)
    {
        foreach (var (x, y, far) in new[] { (0f, 0f, 62f), (22, 12, 44), (42, 28, 26) })
            foreach (var (tint, wide) in new[] { (Tone.Hex("4A3A88").Fade(.8f), 13f), (layer.Or(Tone.White), 7) })
                c.Stroke($"{x},{y - far} {x + 13},{y} {x},{y + far}", wide, tint, .2f, .2f);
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
