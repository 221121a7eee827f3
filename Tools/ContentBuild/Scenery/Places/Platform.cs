/*
 * Paints a railway platform with a train standing beside it. The track bed comes first, then
 * Train, then the platform floor, so the nearer layers follow the farther ones; fence, roof,
 * pillars, signs and people are set on top. Long surfaces are flat faces whose y runs from the
 * distance towards the viewer, so their details are loops along y. Train has only its long side
 * drawn in detail, and its windows change colour with LampsOn.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Pieces;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Places;

/// <summary>The train has come full circle, as always. Everybody steps over the stone below the bench.</summary>
static class Platform
{
    public static void Paint(Stage s)
    {
        s.Sky(seed: 19, tower: 872, tall: .7f);
        s.Wash(0, Stage.Horizon + 10, Space.Width, 430, s.Light.Air.Mid.Mix(Tone.White, .3f), s.Light.Air.Mid);
        s.Face(new(60, -90, 3000), new(1, 0, 0), new(0, 0, -1), () =>
        {
            s.Wash(0, 0, 900, 2560, Tone.Hex("8E8CC4"), Tone.Hex("6A68A8"));
            // 40 sleepers at a step of 64 fill the 2560 of the track bed. Each spans 70 to 370 and
            // so carries both rails, at 110 and 310.
            for (var i = 0; i < 40; i++)
                s.Rect(70, i * 64, 300, 22, Tone.Hex("B08A9C"));
            s.Rect(110, 0, 14, 2560, Tone.White);
            s.Rect(310, 0, 14, 2560, Tone.White);
        });
        Train(s);
        s.Face(new(-560, 0, 3000), new(1, 0, 0), new(0, 0, -1), () =>
        {
            s.Wash(0, 0, 660, 2700, Tone.Hex("D9D8F0"), Tone.Hex("F3EEF6"));
            s.Paving(660, 2700, 55, 55, Tone.Dusk.Fade(.12f), 2, false);
            s.Rect(590, 0, 44, 2700, Tone.Yellow);
            // The dots sit at 612, the middle of the yellow strip from 590 to 634.
            for (var i = 0; i < 70; i++)
                s.Dot(612, 12 + i * 38, 8, Tone.Orange);
            s.Rect(640, 0, 20, 2700, Tone.White);
        });
        s.Left(-420, 116, 300, () =>
        {
            // 14 sections of 190 make 2660, the length of the top rail; changing one means
            // changing the other.
            for (var i = 0; i < 14; i++)
            {
                s.Wash(i * 190 + 8, 8, 176, 108, Tone.White.Fade(.6f), Tone.HoloCyan.Fade(.4f));
                s.Rect(i * 190, 0, 8, 116, Tone.Dusk);
            }
            s.Rect(0, 0, 2660, 9, Tone.White);
        });
        s.Face(new(-560, 360, 2600), new(1, 0, 0), new(0, 0, -1), () =>
        {
            s.Wash(0, 0, 640, 2300, Tone.Hex("6F7CC8"), Tone.Hex("8E9AE0"));
            // Each lamp lies between two beams, from 110 to 140 in a step of 250. The nested
            // callback reads the loop's shared i, so Lit must run it within the same turn.
            for (var i = 0; i < 9; i++)
            {
                s.Rect(0, i * 250, 640, 26, Tone.Hex("5564B0"));
                s.Lit(() => s.Rect(260, 110 + i * 250, 150, 30, Tone.White, 10));
            }
        });
        // 360 is the height of the roof, so the pillars reach it exactly.
        foreach (var z in new[] { 1900f, 1350, 900 })
            s.Block(-330, 0, z, 26, 360, 26, Tone.Hex("5F74D0"), () => s.Rect(0, 190, 26, 30, Tone.Pink));
        foreach (var z in new[] { 1500f, 1000, 720 })
            s.Shine(-140, 300, z, 210, Hue.Cream, .8f);
        // The hangers start 30 above the 330 given here, which is the roof at 360, and run on
        // behind the board's top edge.
        s.Front(-262, 330, 980, () => s.Shining(() =>
        {
            s.Rect(-120, -30, 4, 40, Tone.Dusk);
            s.Rect(116, -30, 4, 40, Tone.Dusk);
            s.Panel(-170, 4, 340, 86, Tone.Paper, 6, 2.6f, 0);
            s.Text("時報台", 0, 38, 46, Tone.Night);
            s.Rect(-170, 64, 340, 16, Tone.Pink);
            s.Text("JIHODAI", 0, 72, 14, Tone.White);
            s.Text("定時町", -124, 38, 19, Tone.Dusk, 70);
            s.Text("栞町", 126, 38, 19, Tone.Dusk, 70);
            using var whole = Round(Box(-171, 3, 342, 88), 7);
            // whole is the board's outline grown by 1 on every side, with the corner radius grown
            // from 6 to 7. It is disposed when the callback ends, so it has to be built in here.
            s.Sign(whole);
        }));
        s.Vending(-410, 1120, Tone.Red);
        s.Stand(-60, 1500, 30, () => s.Passer(Tone.Hex("7A74C0")));
        s.Stand(10, 1900, 30, () => s.Passer(Tone.Hex("7A74C0"), 1, true));
        s.Stand(-350, 640, 44, () => s.Flowers(76, Tone.Pink, Tone.Paper, Hue.Stone));
        s.Shadow(-250, 800, 90, 34);
        s.Unsaid(-262, 812, Attr.Blue, 30);
        s.Front(-250, 0, 800, () => s.Bench(Tone.Hex("6FA8F0"), 150));
        s.Front(-410, 236, 1340, () => s.Clock(40, 0, 30, 8, 29, Tone.Pink));
    }

    /// <summary>
    /// The front face gets null and so no drawing of its own; the last callback paints the side,
    /// 2400 long and 300 high.
    /// </summary>
    static void Train(Stage s) => s.Block(150, -40, 200, 300, 300, 2400, Tone.Hex("F4F3FF"), null, 2, () =>
    {
        s.Wash(0, 0, 2400, 300, Tone.White, Tone.Hex("DCD8F6"));
        s.Rect(0, 0, 2400, 18, Hue.Steel);
        s.Rect(0, 196, 2400, 22, Tone.Pink);
        s.Rect(0, 224, 2400, 8, Tone.Hex("5A6BE0"));
        for (var i = 0; i < 9; i++)
        {
            // Declared inside the loop, x is a new variable on each turn, so Glass keeps the place
            // of its own window.
            float x = 24 + i * 288;
            void Glass()
            {
                s.Wash(x, 52, 150, 96, s.LampsOn ? Hue.Warm : Tone.Hex("7FB4F4"), s.LampsOn ? Tone.Orange.Light() : Tone.Hex("C9ECFF"));
            }
            s.Shining(Glass);
            s.Fill(Poly(0, P(x + 70, 52), P(x + 110, 52), P(x + 70, 148), P(x + 30, 148)), Tone.White.Fade(.4f));
            s.Line(Round(Box(x, 52, 150, 96), 10), Tone.Dusk, 4);
            // The door spans x + 178 to x + 260, which leaves 28 to the window on either side,
            // since the next one starts at x + 288. The seam runs down its middle, at x + 219.
            s.Panel(x + 178, 40, 82, 240, Tone.Hex("E9E6FF"), 6, 2.4f, 0);
            s.Rect(x + 190, 56, 58, 100, Tone.Hex("8FC0F6"), 8);
            s.Rect(x + 217, 40, 4, 240, Tone.Dusk);
        }
    });
}
