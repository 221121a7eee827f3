/*
 * Paints a yard of stacked containers that people live in, with a flat hanging from a crane and a
 * table set in front. Paint goes from the far row at a depth of 1280 to the things near the
 * viewer, and each stack from the ground up, so the order of calls decides what hides what. Box
 * draws one container and picks its Curtains, Door or Workshop by the number of the household;
 * Flying uses the same window and door on the hanging one. Curtains takes its colour from the
 * stage's Dice, so an added window changes the cloth of those after it.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Pieces;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Places;

/// <summary>People live in containers, with curtains and letter boxes; one flat is just moving in, on the crane.</summary>
static class Containers
{
    public static void Paint(Stage s)
    {
        s.Sky(seed: 12, tower: 480, tall: .5f);
        s.Ground(Tone.Hex("B9B4D6"), Tone.Hex("E2D6E0"));
        s.Level(-700, 0, 1700, () =>
        {
            s.Paving(1400, 1380, 100, 70, Tone.Dusk.Fade(.16f), 2);
            // the place that is kept free for the new flat
            s.Line(Round(SKRect.Create(640, 560, 280, 260), 0), Tone.Yellow, 12);
            // Two dashed lines in perspective: five dashes of 44, one every 70.
            foreach (var x in new[] { 520f, 872 })
                for (var i = 0; i < 5; i++) s.Rect(x, 1050 + i * 70, 8, 44, Tone.White.Fade(.8f));
        });
        s.Manhole(-40, 470);
        Box(s, -330, 0, 1280, 330, Tone.Hex("4FB6C9"), home: 1);
        Box(s, 10, 0, 1280, 330, Tone.Hex("FFB24D"), home: 2);
        // Containers are 165 high, so y goes up in steps of 165. This one straddles the two below
        // it.
        Box(s, -230, 165, 1280, 330, Tone.Hex("FF7F6B"), home: 0);
        // At 1278, just 2 in front of the upper container's face at 1280, and at -65, the middle
        // of its 330 width.
        s.Front(-65, 250, 1278, () => s.Board(-140, -26, 280, 54, "コンテナ長屋", Tone.Red));
        // Hangs at a depth of 1180, so it has to come after the far row and before the near
        // stacks.
        Flying(s);
        foreach (var (x, z) in new[] { (-60f, 1140f), (220, 1140), (-60, 880), (220, 880) }) s.Stand(x, z, 22, s.Cone);
        Box(s, 250, 0, 760, 520, Tone.Hex("F2664F"), home: 3);
        Box(s, 290, 165, 770, 520, Tone.Hex("3F9BC4"), home: 1);
        Box(s, 240, 330, 760, 520, Tone.Hex("FFC24D"), home: 2);
        Box(s, -730, 0, 700, 520, Tone.Hex("3E8FBF"), home: 4);
        Box(s, -770, 165, 710, 520, Tone.Hex("FF9A52"), home: 2);
        Box(s, -720, 330, 700, 520, Tone.Hex("E9604F"), home: 1);
        // i + 1 starts with the second kind of washing, so the three pieces are kinds 1, 2 and 3,
        // all different.
        s.Front(-180, 300, 700, () => s.Rope(P(-8, 0), P(150, -40), 12, 3, Tone.Paper, (i, p) => s.Washing(i + 1, p, .9f, Hue.Candy[i * 5 % 8])));
        s.Front(0, 196, 780, () => s.Rope(P(-250, 0), P(290, -6), 12, 13, Tone.Dusk, (i, p) => s.Bulb(p, 4.4f, Hue.Candy[i % 2 == 0 ? 2 : 6]), 1.4f));
        s.Pool(0, 760, 330, Hue.Warm.Fade(.45f));
        Terrace(s);
        s.Stand(262, 740, 30, () =>
        {
            // The plant comes before the drum, which then stands in front of its pot.
            s.Move(0, -26, () => s.Rubber(84, Hue.Leaf, Hue.Rust));
            s.Drum(Hue.Sea);
        });
        s.Stand(370, 700, 50, () => s.Crate(80, 56, Hue.Wood, "工具"));
        s.Unsaid(170, 660, Attr.Red);
    }

    /// <summary>The common dining room: a drum with a board on it.</summary>
    static void Terrace(Stage s)
    {
        s.Stand(-196, 650, 30, () => s.Stool(40, Tone.Red, 30));
        s.Stand(-64, 650, 30, () => s.Stool(40, Tone.Mint, 30));
        s.Stand(-130, 640, 44, () =>
        {
            s.Drum(Hue.Rust);
            // The board's upper edge lies at -72; cup and bottle stand at -73 to rest on it, and
            // have to move with it.
            s.Panel(-46, -72, 92, 7, Hue.Wood, 3, 1.4f, .14f);
            s.Move(-18, -73, () => s.Cup(Tone.Paper, 1.1f));
            s.Bottle(16, -73, 28, Hue.Candy[3]);
        });
        s.Stand(-300, 540, 50, () => s.Flowers(86, Tone.Yellow, Tone.Hex("FF8FB0"), Hue.Sea));
    }

    /// <summary>Corrugated box with a household: 1 window and door, 2 two windows, 3 shutter, 4 workshop with sparks.</summary>
    static void Box(Stage s, float x, float y, float z, float w, SKColor color, int home)
    {
        void Ribs(float wide)
        {
            // A dark and a light strip make one rib of 10, repeated every 18. The limit leaves out
            // a rib that would run far past the edge: on a side of 250 the last begins at 226, as
            // 244 is beyond 242.
            for (float i = 10; i < wide - 8; i += 18)
            {
                s.Rect(i, 12, 7, 141, color.Shade(1.2f).Fade(.75f));
                s.Rect(i + 7, 12, 3, 141, color.Light().Fade(.6f));
            }
            s.Rect(0, 0, wide, 10, color.Light());
            s.Rect(0, 155, wide, 10, color.Shade(2));
        }
        s.Block(x, y, z, w, 165, 250, color, () =>
        {
            Ribs(w);
            // The fittings are measured for a container 520 wide. At 330 u is .63, so a window
            // shrinks from 96 to 61, while heights stay as they are because each container is 165
            // high.
            float u = w / 520;
            if (home is 1 or 2)
                Curtains(s, w * .16f, 42, 96 * u, 62);
            if (home == 2)
                Curtains(s, w * .62f, 42, 96 * u, 62);
            if (home == 1)
                Door(s, w * .6f, 30, 66 * u, 125);
            if (home == 4)
                Workshop(s, w * .52f, 26, w * .4f, 129);
            if (home == 3)
            {
                s.Panel(w * .12f, 34, w * .3f, 121, Tone.Hex("FFE7CC"), 3, 1.8f, .14f);
                s.Text("7", w * .27f, 92, 80, color);
                Curtains(s, w * .54f, 42, 120 * u, 62);
            }
        }, side: () => Ribs(250));
    }

    static void Door(Stage s, float x, float y, float w, float h)
    {
        s.Panel(x, y, w, h, Tone.Paper, 3, 1.8f, .2f);
        s.Shining(() => s.Part(Disc(x + w / 2, y + h * .26f, w * .24f), s.LampsOn ? Hue.Warm : Hue.Glass, 1.4f, 0));
        s.Part(Disc(x + w * .82f, y + h * .58f, 3), Hue.Brass, 1, 0);
    }

    static void Curtains(Stage s, float x, float y, float w, float h)
    {
        s.Pane(x, y, w, h, true, Tone.Paper, () =>
        {
            // One draw for each window, kept in a variable so that both halves are of the same
            // cloth.
            var cloth = Hue.Any(s.Dice);
            // Each half covers .42 of the width at the top and narrows to .08 at the sill, as if
            // tied back. The second is the first with its signs turned, starting from the right
            // edge.
            s.Part(Svg($"M{x} {y} h{w * .42f} q{-w * .05f} {h * .6f} {-w * .34f} {h} h{-w * .08f}Z"), cloth, 1, 0);
            s.Part(Svg($"M{x + w} {y} h{-w * .42f} q{w * .05f} {h * .6f} {w * .34f} {h} h{w * .08f}Z"), cloth.Shade(), 1, 0);
        });
        s.Panel(x - 6, y + h + 4, w + 12, 12, Hue.Oak, 2, 1.3f);
        for (var i = 0; i < 5; i++)
            s.Dot(x + w * (i + .5f) / 5, y + h + 1, 8, i % 2 == 0 ? Hue.Leaf : Tone.Hex("FF8FB0"));
    }

    static void Workshop(Stage s, float x, float y, float w, float h)
    {
        s.Panel(x - 6, y - 6, w + 12, h + 6, Hue.Steel, 2, 1.8f, 0);
        s.Lit(() => s.Wash(x, y, w, h, Tone.Hex("7A2E6A"), Tone.Hex("FF9350")));
        s.Rect(x + 8, y + 14, w - 16, 4, Hue.Walnut);
        // Tools on the rail, 18 to 32 long: i = 1 adds 7, i = 2 adds 14, i = 3 adds 5. Odd ones
        // get a crossbar of 10. The spacing of 24 does not shrink with w: the last hangs at x +
        // 188, within the 208 that a container of 520 gives.
        for (var i = 0; i < 8; i++)
            s.Stroke($"M{x + 20 + i * 24} {y + 18} v{18 + i * 7 % 16} m-{i % 2 * 5} 0 h{i % 2 * 10}", Tone.Night, 4);
        s.Panel(x + w * .1f, y + h * .62f, w * .62f, 9, Hue.Wood, 1);
        s.Panel(x + w * .16f, y + h * .68f, 8, h * .32f, Hue.Wood, 1);
        s.Panel(x + w * .6f, y + h * .68f, 8, h * .32f, Hue.Wood, 1);
        s.Lit(() =>
        {
            s.Dot(x + w * .5f, y + h * .56f, 26, Tone.Hex("FFE08A").Fade(.6f));
            s.Dot(x + w * .5f, y + h * .56f, 11, Tone.White);
            for (var i = 0; i < 16; i++)
            {
                // .39 is about a sixteenth of a circle, so the sparks go all round. The remainder
                // varies their reach from 22 to 55, and each is drawn only over its outer part,
                // from .55 of r.
                float a = i * .39f - 3.1f, r = 22 + i * 37 % 34;
                s.Stroke(
                    $"M{x + w * .5f + MathF.Cos(a) * r * .55f} {y + h * .56f + MathF.Sin(a) * r * .55f} "
                        + $"L{x + w * .5f + MathF.Cos(a) * r} {y + h * .56f + MathF.Sin(a) * r}", Tone.Hex("FFF1A8"), 2.6f);
            }
        });
    }

    static void Flying(Stage s)
    {
        s.Front(110, 392, 1180, () =>
        {
            s.Stroke("M0 -300 V-150 M0 -150 L-128 -104 M0 -150 L128 -104", Tone.Dusk, 4);
            s.Panel(-16, -170, 32, 26, Tone.Yellow, 4, 2);
            // This Move only turns: the container tilts by 4 degrees round the zero of the crane's
            // drawing, while cables and hook stay straight.
            s.Move(0, 0, () =>
            {
                s.Panel(-140, -104, 280, 124, Tone.Hex("57C7A0"), 2, 2.2f, .12f);
                for (var i = 0; i < 15; i++)
                    s.Rect(-130 + i * 18, -94, 6, 104, Tone.Hex("57C7A0").Shade().Fade(.8f));
                Curtains(s, -106, -72, 78, 54);
                Door(s, 34, -82, 54, 96);
            }, turn: -4);
            // Drawn outside the container's Move, so the cat needs the same turn of its own to sit
            // level with the window.
            s.Move(-70, -22, () => s.Puss(Life.Cat.Sits, Tone.Orange.Light(), size: 1.1f), turn: -4);
        });
    }
}
