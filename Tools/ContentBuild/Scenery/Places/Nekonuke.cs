using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Pieces;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Places;

/// <summary>Somebody drove a hole into the wall at the end. It has the shape of a cat.</summary>
static class Nekonuke
{
    public static void Paint(Stage s)
    {
        s.Sky(seed: 14, tower: 690, tall: .8f);
        s.Ground(Tone.Hex("9FA3D0"), Tone.Hex("C5C2E4"));
        var brick = Tone.Hex("7F93E0");
        s.Front(-190, 300, 1300, () =>
        {
            s.Panel(0, 0, 380, 300, Tone.Hex("A9B4F0"), 0, 2, 0);
            s.Tiles(380, 300, 0, 30, Tone.Dusk.Fade(.2f), 2);
            var hole = Svg("M118 300 C104 250 128 222 150 212 C122 202 118 160 124 120 L128 66 L162 96 Q190 88 218 96 L252 66 L256 120 C262 160 258 202 230 212 C252 222 276 250 262 300Z");
            s.Line(hole, Tone.Dusk, 12);
            s.Lit(() => s.Fill(hole, s.Dark ? Tone.Hex("8FA0FF") : Tone.Hex("FFFBE4"), s.Dark ? Tone.Hex("C9D2FF") : Tone.Hex("FFE9A8")));
            s.Inside(hole, () =>
            {
                s.Lit(() => s.Wash(100, 240, 200, 60, Hue.Grass, Tone.Hex("6CCB8C")));
                s.Move(196, 296, () => s.Puss(Life.Cat.Back, Tone.Night, size: 1.4f));
            });
        });
        s.Spot(s.At(0, 140, 1300), 260, (s.Dark ? Tone.Hex("8FA0FF") : Tone.Hex("FFF0B0")).Fade(.6f));
        void Wall(bool left)
        {
            s.Tiles(1056, 700, 0, 34, Tone.Dusk.Fade(.14f), 2);
            for (var i = 0; i < 3; i++)
                for (var j = 0; j < 3; j++)
                    s.Pane(110 + i * 300, 60 + j * 190, 110, 92, (i + j) % 2 == 0, Tone.Hex("DCE2FF"));
            foreach (var y in new[] { 170f, 356 })
            {
                s.Panel(0, y, 1056, 13, left ? Tone.Hex("FF9F7A") : Hue.Steel, 2, 2, 0);
                for (var i = 0; i < 5; i++)
                    s.Panel(40 + i * 220, y - 4, 16, 21, left ? Tone.Hex("E8745C") : Hue.Iron, 2, 1.6f, 0);
            }
            for (var i = 0; i < 3; i++)
            {
                s.Panel(260 + i * 260, 470 - i % 2 * 70, 90, 60, Tone.Paper, 4, 2);
                s.Dot(295 + i * 260, 500 - i % 2 * 70, 22, Hue.Steel);
                s.Dot(295 + i * 260, 500 - i % 2 * 70, 15, Tone.Dusk);
            }
        }
        s.House(-690, 244, 500, 700, 1056, brick, () => Wall(true));
        s.House(190, 244, 500, 700, 1056, Tone.Hex("8CB6EE"), () =>
        {
            Wall(false);
            s.Poster(800, 430, 84, 112, Tone.Hex("FF8A6B"), "猫", "集会 19時");
            s.Poster(900, 446, 70, 96, Tone.Hex("6B7BFF"), "鈴", "さがしています");
        });
        for (var i = 3; i >= 0; i--)
            s.Front(0, 350 + i * 60, 720 + i * 170, () => s.Rope(P(-190, 0), P(190, 12), 20, 5, Tone.Paper, (n, p) => s.Washing(n + i, p, .95f, Hue.Candy[(n * 3 + i * 2 + 1) % 8])));
        s.Front(134, 320, 740, () => s.Tall(0, 0, 40, "ねこ抜け横丁", Tone.Hex("5A6BFF"), missing: 2));
        s.Shine(154, 240, 740, 160, Tone.Hex("8FA0FF"));
        s.Vending(100, 1000, Tone.Hex("FF7A6B"));
        s.Front(-160, 0, 820, () => s.Plant(70, Hue.Leaf, Tone.Orange));
        s.Front(-172, 0, 980, () => s.Crate(60, 44, Hue.Wood, "", false));
        s.Front(-172, 44, 980, () => s.Crate(50, 38, Tone.Hex("8FC8FF"), "", false));
        var foot = s.At(0, 0, 1290);
        s.Beam((s.Dark ? Tone.Hex("B9C4FF") : Tone.Hex("FFE9A0")).Fade(s.Dark ? .7f : .55f), P(foot.X - 58, foot.Y), P(foot.X + 58, foot.Y), P(foot.X + 330, 760), P(foot.X - 330, 760));
        foreach (var (x, z, n) in new[] { (-120f, 640f, 0), (-60f, 900f, 1), (-138f, 1090f, 2), (130f, 600f, 3) })
        {
            s.Shadow(x, z, 22);
            s.Front(x, 0, z, () =>
            {
                if (n == 3)
                {
                    s.Part(Svg("M-26 -9 H26 L18 0 H-18Z"), Tone.Paper, 1.5f);
                    s.Fill(Oval(0, -9, 24, 4), Tone.Hex("8FC8FF"));
                }
                else
                    s.Puss(n == 1 ? Life.Cat.Back : Life.Cat.Sits, new[] { Tone.Orange.Light(), Tone.Dusk, Tone.Paper }[n], n == 2, 1.35f);
            });
        }
        s.Front(-168, 196, 600, () =>
        {
            s.Panel(-34, 0, 62, 8, Hue.Wood, 3, 1.6f);
            s.Puss(Life.Cat.Sleeps, Tone.Paper, size: 1.2f);
        });
        s.Unsaid(30, 620, Attr.Blue);
    }
}
