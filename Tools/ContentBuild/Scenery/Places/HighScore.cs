/*
 * Paints a games arcade: a row of cabinets at the back, two more on each side, and a large lit
 * score board over a single stool. Paint places the cabinets and calls Title in the same local
 * frame, since Title relies on the cabinet's origin and scale; Record draws the board as a whole.
 * The paper slips on the floor come from a seeded Random, so they lie the same way on every run.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Pieces;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Places;

/// <summary>The record stands in lights as long as a house. Below it: one worn stool, and nobody who saw it.</summary>
static class HighScore
{
    public static void Paint(Stage s)
    {
        var wall = Tone.Hex("5B48C8");
        void Zigzag(float w)
        {
            s.Lit(() => s.Stroke("M0 96 L70 70 L140 104 L210 64 L280 100 L350 72 L420 104 L490 66 L560 100 L640 76", Tone.Yellow, 7));
            s.Rect(0, 300, w, 8, Tone.HoloPink);
        }
        s.Room(470, 345, 980, wall, Tone.Hex("4B3FA8"), Tone.Hex("2E2878"),
            back: () => s.Dots(Round(Box(0, 0, 940, 345), 0), P(0, 0), P(0, 400), Tone.White.Fade(.14f), 22),
            left: () => Zigzag(680), right: () => Zigzag(680),
            ground: () =>
            {
                s.Checks(940, 680, 94, Tone.Hex("7A5CE0"));
                s.Rect(420, 0, 100, 680, Tone.Yellow.Fade(.28f));
            },
            above: () =>
            {
                for (var i = 0; i < 5; i++)
                    s.Lit(() => s.Rect(70 + i * 190, 0, 16, 680, (i % 2 == 0 ? Tone.HoloCyan : Tone.HoloPink).Fade(.85f)));
            });
        string[] titles = ["BOING", "おむすび", "999", "ねこ走り", "STAR 3"];
        for (var i = 0; i < 9; i++)
            s.Front(-392 + i * 98, 0, 930, () =>
            {
                // Colours mirror around the middle cabinet, i = 4 at x 0, which alone gets the
                // flag. Nine cabinets share five titles, so from i = 5 they begin again.
                s.Cabinet(Hue.Candy[new[] { 0, 1, 5, 7, 2, 7, 5, 1, 0 }[i]], titles[i % 5], i == 4, i);
                // the outer ones stand behind those at the sides
                if (i is > 0 and < 8) Title(s);
            });
        Record(s);
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 2; i++)
                s.Block(side > 0 ? 300 : -400, 0, 740 - i * 190, 100, 172, 84, i == 0 ? Tone.Hex("FF6FA8") : Tone.Hex("3FC6D8"), () =>
                    s.Move(50, 172, () =>
                    {
                        // The last number is 19 to 22 here and 0 to 8 in the back row, so no
                        // cabinet repeats another's.
                        s.Cabinet(i == 0 ? Tone.Hex("FF6FA8") : Tone.Hex("3FC6D8"), i == 0 ? "どすこい" : "TURBO", false, i + 20 + side);
                        Title(s);
                    }, 1.3f));
        s.Shadow(0, 800, 40);
        s.Front(0, 0, 800, () => s.Stool(82, Tone.Red, 48));
        // Only X follows the room; the beam's heights, 264 and 520, are fixed in the picture.
        var lamp = s.At(0, 340, 860);
        s.Beam(Tone.Hex("FFF0A0").Fade(.55f), P(lamp.X - 30, 264), P(lamp.X + 30, 264), P(lamp.X + 118, 520), P(lamp.X - 118, 520));
        // Place and turn come from the same sequence, the turn inside the callback. A callback run
        // late or twice would shift the slips after it.
        var r = new Random(5);
        for (var i = 0; i < 70; i++)
            s.Level(r.Next(-420, 420), 0, r.Next(420, 900),
                () => s.Move(0, 0, () => s.Rect(-7, -4, 14, 8, i % 3 == 0 ? Tone.Paper : Tone.Yellow, 1), turn: r.Next(180)));
        s.Unsaid(96, 730, Attr.Yellow);
    }

    /// <summary>
    /// Needs the cabinet's local frame: call it in the same callback, right where the cabinet is
    /// drawn.
    /// </summary>
    static void Title(Stage s)
    {
        using var plate = Round(Box(-32, -161, 64, 19), 0);
        s.Sign(plate);
    }

    static void Record(Stage s) => s.Front(0, 330, 900, () =>
    {
        s.Panel(-270, -2, 540, 126, Tone.Night, 10, 3, 0);
        s.Lit(() =>
        {
            // Bulbs run from -258 to 256.8 in two rows. Even ones are yellow and odd ones white,
            // but number 21 is gray in both rows.
            for (var i = 0; i < 34; i++)
                foreach (var y in new[] { 7f, 115 })
                    s.Dot(-258 + i * 15.6f, y, 4.2f, i % 2 == 0 ? Tone.Yellow : i == 21 ? Tone.Gray : Tone.White);
            s.Text("ハイスコア堂", 0, 33, 34, Tone.White, 500, Tone.Pink, .2f);
            s.Text("990,000", -34, 80, 62, Tone.Yellow, 330, Tone.Orange.Edge(), .14f, lean: 1);
            s.Text("だれか", 196, 86, 28, Tone.HoloCyan, 110);
        });
        // Same box and corner radius as the panel above; change them together.
        using var board = Round(Box(-270, -2, 540, 126), 10);
        s.Sign(board);
    });
}
