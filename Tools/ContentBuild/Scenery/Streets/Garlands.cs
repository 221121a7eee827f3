/*
 * Hangs things on ropes across the street; Street picks one of the public methods by name. The
 * ropes come from Lines, which places them and calls back with an index and a point for each
 * thing, while the caller only paints it there. The index varies colour, length or state, so that
 * neighbours differ.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Pieces;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Streets;

/// <summary>What is stretched over a street.</summary>
static class Garlands
{
    public static void Pennants(Stage s) =>
        Lines(s, 4, 9, (i, p) => s.Part(Poly(0, P(p.X - 17, p.Y), P(p.X + 17, p.Y), P(p.X, p.Y + 38)), Hue.Candy[i * 3 % 8], 1.2f));

    public static void Bookmarks(Stage s) => Lines(s, 4, 8, (i, p) =>
    {
        // Lies between 54 and 87: i = 1 gives 77, i = 2 gives 66, i = 3 gives 55.
        float h = 54 + i * 23 % 34;
        s.Part(Poly(0, P(p.X - 11, p.Y), P(p.X + 11, p.Y), P(p.X + 11, p.Y + h), P(p.X, p.Y + h - 10), P(p.X - 11, p.Y + h)), Hue.Candy[i * 3 % 8], 1.2f);
        s.Dot(p.X, p.Y + 9, 3, Tone.Paper);
    });

    public static void Whistles(Stage s)
    {
        Lines(s, 3, 6, (i, p) => s.Part(Svg($"M{p.X - 20} {p.Y} h40 v34 h-40Z"), i % 2 == 0 ? Tone.Paper : Tone.Red, 1.3f, .5f));
        foreach (var (x, z) in new[] { (-212f, 760f), (212f, 1050f) })
            s.Front(x, 300, z, () =>
            {
                s.Panel(-11, -46, 22, 46, Hue.Brass, 4, 2);
                s.Panel(-15, -56, 30, 12, Hue.Brass, 5, 2);
                s.Steam(0, -62, 70, .9f);
            });
    }

    public static void Bulbs(Stage s) => Lines(s, 7, 15, (i, p) => s.Bulb(p, 7, Hue.Candy[i % 4 == 3 ? 2 : new[] { 2, 4, 6 }[i % 3]], i != 16), 44);

    public static void Mirrors(Stage s) => Lines(s, 4, 5, (i, p) =>
    {
        s.Rect(p.X - 1, p.Y, 2, 18, Tone.Dusk);
        var glass = Oval(p.X, p.Y + 42, 18, 25);
        s.Line(glass, Hue.Brass.Edge(), 9);
        s.Line(glass, Hue.Brass, 5);
        s.Fill(glass, Tone.White, Hue.Sky);
        s.Stroke($"M{p.X + 6} {p.Y + 26} l-12 30", Tone.White, 5);
    });

    public static void Clocks(Stage s) => Lines(s, 4, 4, (i, p) =>
    {
        s.Rect(p.X - 1, p.Y, 2, 18, Tone.Dusk);
        s.Clock(p.X, p.Y + 42, 23, 5, 0, Hue.Candy[i % 4]);
    });

    /// <summary>
    /// Ropes are hung from the farthest to the nearest, and the farther ones higher; four of them
    /// lie at depths 1330, 1120, 910 and 700. The shift of three per line starts each rope at a
    /// different index.
    /// </summary>
    static void Lines(Stage s, int count, int things, Action<int, SKPoint> hang, float sag = 26)
    {
        for (var i = count - 1; i >= 0; i--)
        {
            int line = i;
            s.Front(0, 352 + i * 30, 700 + i * 210,
                () => s.Rope(P(-Street.Half, 0), P(Street.Half, i % 2 * 20 - 10), sag, things, Tone.Dusk, (n, p) => hang(n + line * 3, p)));
        }
    }
}
