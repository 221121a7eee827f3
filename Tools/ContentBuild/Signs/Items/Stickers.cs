/*
 * Paints round stickers on backing paper. Friend and the painters made by With supply just the
 * emblem; Sticker draws paper, seal and disc, then runs that callback, and lays the loose corner
 * over the result.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;
using Pelso.ContentBuild.Signs.Logos;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Items;

/// <summary>Thanks from other counters: round stickers on their backing paper, one corner loose.</summary>
static class Stickers
{
    public static Action<Stage, SKColor> With(string emblem) => (s, color) => Sticker(s, color, () => Emblems.All[emblem](s.Canvas, color.Edge()));

    public static void Friend(Stage s, SKColor color) => Sticker(s, color, () =>
    {
        // The figures overlap slightly, from x -37 to 3 and from -3 to 37, so the gold one stands
        // in front.
        foreach (var (x, k) in new[] { (-17f, Tone.White), (17f, Tone.Gold) })
        {
            using var body = Svg($"M{x - 20} 36 C{x - 20} 10 {x + 20} 10 {x + 20} 36Z");
            s.Line(body, color.Edge(), 8);
            s.Fill(body, k);
            using var head = Disc(x, -8, 15);
            s.Line(head, color.Edge(), 8);
            s.Fill(head, k);
        }
    });

    static void Sticker(Stage s, SKColor color, Action emblem)
    {
        s.Move(5, 5, () => s.Panel(-40, -40, 80, 80, Tone.Mist, 8, 2, 0), turn: 8);
        using var seal = Star(0, 0, 42, 16, .9f, 2);
        s.Part(seal, Tone.White, 2, 0);
        using var disc = Disc(0, 0, 33);
        s.Fill(disc, color.Light(), color);
        s.Inside(disc, () =>
        {
            using var shade = Poly(0, P(-40, 20), P(40, 0), P(40, 40), P(-40, 40));
            s.Fill(shade, color.Shade(1.3f));
        });
        // Emblems are drawn on the large grid; at half size one that reaches 50 ends at 25, inside
        // the disc of radius 33.
        s.Move(0, 0, emblem, .5f);
        using var fold = Poly(2, P(20, 38), P(38, 20), P(22, 22));
        s.Part(fold, Tone.White.Mix(Tone.Lilac, .25f), 1.6f, 0);
    }
}
