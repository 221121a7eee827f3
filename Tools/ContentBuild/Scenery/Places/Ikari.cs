/*
 * Paints a small eating place: the room, a big pot behind the counter, dishes on top of it,
 * stools, then the curtain and lanterns. Paint works mostly from far to near, because what is
 * drawn later covers what is already there, and a larger z lies deeper in the room. Kettle is
 * called between room and counter for that reason, and it borrows Anchor, which takes its colour
 * and size from the caller.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Pieces;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Places;

/// <summary>Gou's counter. The anchor does not hang on the wall, it keeps the lid on the pot.</summary>
static class Ikari
{
    public static void Paint(Stage s)
    {
        var wood = Tone.Hex("F0A95E");
        void Planks(float w) => s.Tiles(w, 330, 46, 0, Hue.Oak.Fade(.35f));
        s.Room(430, 330, 940, wood, Tone.Hex("A89098"), Tone.Hex("C98468"),
            back: () =>
            {
                Planks(860);
                s.Shelf(60, 70, 270, 150, 2, Hue.Oak, (x, f, w, h) =>
                {
                    // Three neighbours share a colour: bottles 0 to 2 take Candy[1], 3 to 5
                    // Candy[3], 6 to 8 Candy[7], 9 to 11 Candy[2], and bottle 12 starts again with
                    // Candy[1].
                    for (var i = 0; i * 21 < w - 16; i++)
                        s.Bottle(x + 3 + i * 21, f, h * .94f, Hue.Candy[new[] { 1, 3, 7, 2 }[i / 3 % 4]]);
                });
                s.Shelf(530, 70, 270, 150, 2, Hue.Oak, (x, f, w, h) =>
                {
                    for (var i = 0; i * 40 < w - 30; i++)
                        for (var j = 0; j < 3 + i % 3; j++)
                            s.Panel(x + 4 + i * 40, f - 8 - j * 8, 32, 7, i % 2 == 0 ? Tone.Paper : Tone.Hex("8FC8FF"), 3, 1, .2f);
                });
                s.Panel(340, 60, 180, 270, Tone.Hex("A85F5A"), 2, 1.5f, 0);
            },
            left: () =>
            {
                Planks(640);
                s.Menu(180, 90, 120, "さば煮", "卵焼き", "豚汁", "大盛り", "ソーダ", "カレー");
                s.Poster(470, 84, 96, 130, Tone.Blue, "海", "夏の潮まつり");
            },
            right: () =>
            {
                Planks(640);
                var pane = Round(SKRect.Create(190, 80, 180, 120), 4);
                s.Outside(pane, tower: 1230, seed: 21, tall: .5f);
                s.Frame(pane, Tone.Hex("FFE7C4"), 2, 1, 6);
                s.Clock(90, 130, 34, 12, 10, Hue.Brass);
            },
            ground: () => s.Paving(860, 640, 52, 36, Tone.Dusk.Fade(.2f)));
        Kettle(s);
        s.Block(-430, 0, 660, 860, 96, 60, Tone.Hex("C9705A"), () =>
        {
            s.Tiles(860, 96, 43, 0, Tone.Hex("7C3F52").Fade(.5f));
            s.Rect(0, 0, 860, 10, Tone.Hex("FFD9A0"));
        });
        // Height 96 is the top of the counter and z 690 the middle of its depth, 660 to 720; if
        // the Block moves, this has to move with it.
        s.Front(0, 96, 690, () =>
        {
            foreach (var x in new[] { -300f, -205, 215 })
            {
                s.Move(x, 0, () =>
                {
                    s.Part(Svg("M-17 -12 H17 Q15 0 6 0 H-6 Q-15 0 -17 -12Z"), Tone.Paper, 1.4f);
                    s.Fill(Oval(0, -12, 16, 4), Tone.Orange);
                    s.Steam(0, -18, 26, .75f);
                });
                s.Bottle(x + 28, 0, 30, Hue.Candy[7]);
            }
            s.Move(310, 0, () =>
            {
                s.Panel(-26, -20, 52, 20, Tone.Paper, 2, 1.3f, 0);
                s.Text("予約席", 0, -10, 14, Tone.Red, 46);
            });
        });
        // Stools run from -330 to 330 in steps of 132. The last one lands beside the reserved sign
        // at 310 and is the red one.
        for (var i = 0; i < 6; i++)
        {
            s.Shadow(-330 + i * 132, 590, 26);
            s.Front(-330 + i * 132, 0, 590, () => s.Stool(58, i == 5 ? Tone.Red : Tone.Blue, 44));
        }
        s.Front(0, 330, 640, () => s.Noren(-210, 26, 420, 50, Tone.Hex("2F55B8"), "い", "か", "り", "亭"));
        foreach (var x in new[] { -290f, 290 })
        {
            s.Front(x, 262, 640, () => s.Lantern(0, 0, 26, Tone.Red, x < 0 ? "食" : "堂"));
            s.Shine(x, 262, 640, 150, Hue.Warm);
        }
        s.Flood(s.At(0, 130, 700), 480, Hue.Warm.Fade(.55f));
        s.Unsaid(-250, 500, Attr.Yellow);
    }

    public static void Anchor(Stage s, SKColor color, float size) => s.Move(0, 0, () =>
    {
        const string shape = "M0 -74 V-8 M-22 -56 H22 M-40 -30 Q-36 -4 0 -4 Q36 -4 40 -30 M-40 -30 l-8 10 M-40 -30 l11 7 M40 -30 l8 10 M40 -30 l-11 7";
        // Both dark strokes go down before either coloured one, so no dark line crosses the joint
        // of ring and shaft. The rim left on each side is equal: (12 - 6.5) / 2 and (15 - 9.5) / 2
        // are both 2.75. The ring's lowest point, -83 + 9 = -74, is where the shaft begins.
        s.Line(Disc(0, -83, 9), color.Edge(), 12);
        s.Stroke(shape, color.Edge(), 15);
        s.Line(Disc(0, -83, 9), color, 6.5f);
        s.Stroke(shape, color, 9.5f);
        s.Stroke("M-2.5 -70 V-12 M-18 -58 H14", color.Light(), 2);
    }, size);

    static void Kettle(Stage s) => s.Front(0, 50, 800, () =>
    {
        s.Steam(-84, -140, 90, .75f);
        s.Steam(84, -140, 90, .75f);
        s.Part(Svg("M-86 -106 H86 L80 0 H-80Z"), Tone.Hex("7E93C8"), 2.2f, .24f);
        s.Panel(-108, -88, 24, 16, Tone.Night, 4, 1.5f);
        s.Panel(84, -88, 24, 16, Tone.Night, 4, 1.5f);
        s.Move(0, -110, () => s.Part(Svg("M-94 0 Q-88 -24 0 -26 Q88 -24 94 0Z"), Tone.Hex("A9BAE4"), 2.2f), turn: -4);
        // Painted last because it rests on the lid, whose crown reaches -110 - 26 = -136 before it
        // is tilted.
        s.Move(2, -130, () => Anchor(s, Tone.Hex("3D4FA0"), 1.12f), turn: -7);
    });
}
