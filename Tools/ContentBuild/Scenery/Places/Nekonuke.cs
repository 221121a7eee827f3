/*
 * Paints an alley between two houses, closed by a wall with a cat-shaped hole that light falls
 * through. Paint lays sky and ground first, then the end wall, the two houses, and the things hung
 * or standing between them. The alley runs from x -190 to 190 and ends at z 1300; ground, wall,
 * houses and washing lines repeat these numbers and have to change together. Door and Paw draw
 * repeated details in the coordinates of the surface they are called on. Colours of the light
 * depend on whether the stage is dark or its lamps are on.
 */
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
        s.Level(-190, 0, 1300, () =>
        {
            s.Paving(380, 1000, 34, 26, Tone.Dusk.Fade(.18f), 1.2f);
            s.Rect(22, 0, 16, 1000, Hue.Iron.Fade(.4f));
            s.Rect(342, 0, 16, 1000, Hue.Iron.Fade(.4f));
            // The sine sways the track by up to 44 round x 196, and odd prints sit 13 further
            // right, which gives two lines of paws. They run from y 940 to 328.
            for (var i = 0; i < 19; i++) Paw(s, 196 + MathF.Sin(i * .4f) * 44 + i % 2 * 13, 940 - i * 34);
        });
        s.Manhole(-70, 470);
        var brick = Tone.Hex("7F93E0");
        s.Front(-190, 300, 1300, () =>
        {
            s.Panel(0, 0, 380, 300, Tone.Hex("8E98E0"), 0, 2, 0);
            s.Paving(380, 300, 56, 26, Tone.Dusk.Fade(.2f), 2);
            var hole =
                Svg("M118 300 C104 250 128 222 150 212 C122 202 118 160 124 120 L128 66 L162 96 Q190 88 218 96 L252 66 L256 120 "
                    + "C262 160 258 202 230 212 C252 222 276 250 262 300Z");
            // The dark line is 12 wide and the fill then covers its inner half, so a rim of 6 is
            // left round the hole.
            s.Line(hole, Tone.Dusk, 12);
            s.Lit(() => s.Fill(hole, s.Dark ? Tone.Hex("8FA0FF") : Tone.Hex("FFFBE4"), s.Dark ? Tone.Hex("C9D2FF") : Tone.Hex("FFE9A8")));
            s.Inside(hole, () =>
            {
                // Wider than the hole at its foot; the clip trims the grass to the outline.
                s.Lit(() => s.Wash(100, 240, 200, 60, Hue.Grass, Tone.Hex("6CCB8C")));
                s.Move(196, 296, () => s.Puss(Life.Cat.Back, Tone.Night, size: 1.4f));
            });
        });
        // The hole's middle is x 190 on the wall, which is 0 in the alley, so the glow sits on it.
        // Lit lamps leave it weaker, .15 instead of .5.
        s.Spot(s.At(0, 140, 1300), 260, (s.Dark ? Tone.Hex("8FA0FF") : Tone.Hex("FFF0B0")).Fade(s.LampsOn ? .15f : .5f));
        // Shared by both houses and sized to their sides, 1056 by 700. It has to run before doors
        // and posters, which lie on top of it; left only changes the colours of the pipes.
        void Wall(bool left)
        {
            s.Paving(1056, 700, 64, 28, Tone.Dusk.Fade(.14f));
            s.Rect(0, 664, 1056, 36, Tone.Dusk.Fade(.22f));
            for (var i = 0; i < 3; i++)
                for (var j = 0; j < 3; j++)
                    s.Pane(110 + i * 300, 40 + j * 170, 110, 92, (i + j) % 2 == 0, Tone.Hex("DCE2FF"));
            foreach (var y in new[] { 170f, 356 })
            {
                s.Panel(0, y, 1056, 13, left ? Tone.Hex("FF9F7A") : Hue.Steel, 2, 2, 0);
                for (var i = 0; i < 5; i++)
                    s.Panel(40 + i * 220, y - 4, 16, 21, left ? Tone.Hex("E8745C") : Hue.Iron, 2, 1.6f, 0);
            }
            for (var i = 0; i < 3; i++)
                s.Cooler(256 + i * 280, 440 - i % 2 * 50);
        }
        // Reaches from -690 to -190, the edge of the alley, and from z 244 to 244 + 1056 = 1300,
        // where the end wall stands.
        s.House(-690, 244, 500, 700, 1056, brick, () =>
        {
            Wall(true);
            Door(s, 90, Tone.Hex("E8604F"), "ま", "た", "た", "び");
            Door(s, 420, Hue.Navy, "に", "ぼ", "し");
        });
        s.House(190, 244, 500, 700, 1056, Tone.Hex("B0B4F2"), () =>
        {
            Wall(false);
            Door(s, 560, Tone.Green, "か", "つ", "お");
            s.Letterboxes(722, 570, 2, 2);
            s.Poster(800, 530, 84, 112, Tone.Hex("FF8A6B"), "猫", "集会 19時");
            s.Poster(900, 546, 70, 96, Tone.Hex("6B7BFF"), "鈴", "さがしています");
        });
        // Counts down so that the farthest line comes first: i 3 hangs at height 530 and z 1230, i
        // 0 at 350 and z 720. Nearer washing then covers what is behind it.
        for (var i = 3; i >= 0; i--)
            s.Front(0, 350 + i * 60, 720 + i * 170,
                () => s.Rope(P(-190, 0), P(190, 12), 20, 5, Tone.Paper, (n, p) => s.Washing(n + i, p, .95f, Hue.Candy[(n * 3 + i * 2 + 1) % 8])));
        s.Front(134, 320, 740, () => s.Tall(0, 0, 40, "ねこ抜け横丁", Tone.Hex("5A6BFF"), missing: 2));
        s.Shine(154, 240, 740, 160, Tone.Hex("8FA0FF"));
        s.Vending(100, 1000, Tone.Hex("FF7A6B"));
        s.Front(-160, 0, 820, () => s.Plant(70, Hue.Leaf, Tone.Orange));
        s.Front(-172, 0, 980, () => s.Crate(60, 44, Hue.Wood, "", false));
        s.Front(-172, 44, 980, () => s.Crate(50, 38, Tone.Hex("8FC8FF"), "", false));
        foreach (var (x, z, word) in new[] { (-168f, 760f, "酒"), (-166, 480, "猫"), (166, 640, "魚") })
        {
            s.Front(x, 226, z, () => s.Lantern(0, 0, 15, Tone.Red, word));
            s.Shine(x, 226, z, 80, Tone.Orange.Light());
        }
        s.Stand(158, 830, 30, () =>
        {
            s.Drum(Tone.Hex("5AA2FF"));
            s.Move(0, -66, () => s.Puss(Life.Cat.Sleeps, Tone.Hex("C9A08C"), true));
        });
        s.Stand(160, 520, 30, () => s.Rubber(74, Hue.Leaf, Hue.Brick));
        s.Stand(-156, 540, 36, () => s.Flowers(60, Tone.Hex("A98CFF"), Tone.Paper, Hue.Wood));
        // Taken just in front of the end wall, at the foot of the hole. The beam widens on screen
        // from 58 to 330 on either side of that point.
        var foot = s.At(0, 0, 1290);
        s.Beam((s.Dark ? Tone.Hex("B9C4FF") : Tone.Hex("FFE9A0")).Fade(.5f), P(foot.X - 58, foot.Y), P(foot.X + 58, foot.Y), P(foot.X + 330, 760),
            P(foot.X - 330, 760));
        foreach (var (x, z, n) in new[] { (-120f, 640f, 0), (-60f, 900f, 1), (-138f, 1090f, 2), (104f, 600f, 3) })
        {
            s.Shadow(x, z, 22);
            s.Front(x, 0, z, () =>
            {
                // Number 3 is a bowl and must be caught here, because the colour table below has
                // entries for 0 to 2 only. A further cat needs a colour there and a number that
                // avoids 3.
                if (n == 3)
                {
                    s.Part(Svg("M-26 -9 H26 L18 0 H-18Z"), Tone.Paper, 1.5f);
                    s.Fill(Oval(0, -9, 24, 4), Tone.Hex("8FC8FF"));
                }
                else
                    s.Puss(n == 1 ? Life.Cat.Back : Life.Cat.Sits, new[] { Tone.Orange.Light(), Tone.Dusk, Tone.Paper }[n], n == 2, 1.35f);
            });
        }
        s.Front(-160, 256, 660, () =>
        {
            s.Panel(-34, 0, 62, 8, Hue.Wood, 3, 1.6f);
            s.Puss(Life.Cat.Sleeps, Tone.Paper, size: 1.2f);
        });
        s.Unsaid(30, 620, Attr.Blue);
    }

    /// <summary>A sliding door of paper, with a flap for the regulars.</summary>
    static void Door(Stage s, float x, SKColor cloth, params string[] letters)
    {
        // Ends at 502 + 198 = 700, the foot of the wall, and leaves 8 of oak on either side of the
        // leaf, which is 130 wide.
        s.Panel(x - 8, 502, 146, 198, Hue.Oak, 1, 1.6f, 0);
        s.Shining(() => s.Wash(x, 510, 130, 130, s.LampsOn ? Hue.Warm : Hue.Cream, s.LampsOn ? Tone.Hex("FFB866") : Hue.Sand));
        s.Move(x, 510, () => s.Tiles(130, 130, 22, 32, Hue.Oak, 2.4f));
        // The flap is centred, 44 + 42 / 2 = 65, and also ends at 700. The cloth is drawn last
        // because it hangs over the top of the door.
        s.Part(Building.Arch(x + 44, 654, 42, 46), Hue.Walnut, 1.2f, 0);
        s.Noren(x - 6, 504, 142, 48, cloth, letters);
    }

    static void Paw(Stage s, float x, float y)
    {
        var print = Tone.Dusk.Fade(.36f);
        s.Dot(x, y, 4, print);
        // Three toes in an arc: i * i lowers the outer two by 1.6, to 5.9 above the pad's centre,
        // while the middle one is at 7.5.
        for (var i = -1; i < 2; i++) s.Dot(x + i * 4.4f, y - 7.5f + i * i * 1.6f, 1.8f, print);
    }
}
