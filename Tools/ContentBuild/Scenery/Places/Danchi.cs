using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Pieces;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Places;

/// <summary>Stairs between two great houses; the washing hangs over them like flags for a feast that nobody announced.</summary>
static class Danchi
{
    public static void Paint(Stage s)
    {
        s.Sky(seed: 3, tower: 690, tall: .55f);
        s.Ground(Tone.Hex("D9D3EA"), Tone.Hex("F0E6EC"));
        s.Stairs(-170, 700, 340, 15, 15, 44, Tone.Hex("D8D4EC"));
        s.Front(0, 225, 1380, () =>
        {
            s.Panel(-150, -64, 10, 64, Tone.Orange);
            s.Panel(140, -64, 10, 64, Tone.Orange);
            s.Board(-172, -122, 344, 64, "坂の上団地", Tone.Orange);
        });
        if (!s.Dark)
            s.Beam(s.Light.Beam, P(676, 264), P(796, 264), P(720, 790), P(300, 790));
        void Flats()
        {
            for (var j = 0; j < 6; j++)
                for (var i = 0; i < 6; i++)
                {
                    float x = 90 + i * 190, y = 70 + j * 150;
                    s.Pane(x, y, 112, 74, s.Dice.Next(3) > 0, Tone.Paper, () => s.Rect(x, y, 30, 74, Hue.Any(s.Dice).Fade(.7f)));
                    s.Panel(x - 14, y + 56, 140, 36, Tone.Hex("FFE9C8"), 2, 1.6f, .1f);
                    if (s.Dice.Next(2) == 0)
                        s.Panel(x + s.Dice.Next(56), y + 46, 54, 38, Hue.Any(s.Dice), 4, 1.4f);
                }
        }
        s.House(-900, 280, 700, 1000, 1180, Tone.Hex("FFB97A"), Flats);
        s.House(200, 280, 700, 1000, 1180, Tone.Hex("FFD58A"), Flats);
        for (var i = 3; i >= 0; i--)
            s.Front(0, 356 + i * 24, 760 + i * 200, () => s.Rope(P(-200, 0), P(200, i % 2 * 16 - 8), 20, 6, Tone.Paper, (n, p) =>
                s.Washing(n + i, p, 1.05f, Hue.Candy[(n * 3 + i) % 8])));
        for (var i = 0; i < 3; i++)
            s.Front(-150 - i * 34, 0, 690 - i * 62, () => s.Bicycle(Hue.Candy[i]));
        s.Front(168, 0, 680, () => s.Flowers(86, Tone.Hex("FF8FB0"), Tone.Paper, Hue.Wood));
        s.Unsaid(60, 620, Attr.Yellow);
    }
}
