/*
 * Paints the square before the town hall, from the sky and the far hedge to the things near the
 * viewer. Paint is the entry and lays the pieces over each other in the order of its calls, so a
 * call moved up or down changes what hides what. Level draws flat on the ground, Front upright at
 * a depth, and the cables and the town hall go straight onto the picture in screen units. TownHall
 * is built round (0, 0) and set in place and scaled by Move; Booth is placed on the ground by x
 * and z.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Pieces;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Places;

/// <summary>Four thousand calls have grown into one stone. All telephone lines of the city still lead there.</summary>
static class ClockTower
{
    public static void Paint(Stage s)
    {
        s.Sky(seed: 33, tower: -400, tall: .62f, valley: .5f, sun: 900);
        s.Ground(Tone.Hex("C9BCE6"), Tone.Hex("EBDDF0"));
        // the square is a dial, the tower's shadow its hand
        s.Level(0, 0, 1150, () =>
        {
            s.Move(-1500, -1200, () => s.Paving(3000, 2040, 60, 40, Tone.Dusk.Fade(.12f)));
            s.Fill(Oval(0, 0, 640, 640), Tone.Hex("CDBDEE"));
            s.Fill(Oval(0, 0, 440, 440), Tone.Hex("F0DDE6"));
            // Rays every 10 degrees, shifted by 5 so that they fall between the hour marks, which
            // lie on multiples of 30. They end at 640, the edge of the outer disc.
            for (var i = 0; i < 36; i++) s.Move(0, 0, () => s.Rect(-2, 60, 4, 580, Tone.White.Fade(.35f)), turn: i * 10 + 5);
            foreach (var r in new[] { 150f, 290, 520 }) s.Line(Oval(0, 0, r, r), Tone.White.Fade(.35f), 4);
            s.Line(Oval(0, 0, 600, 600), Tone.White, 16);
            s.Line(Oval(0, 0, 440, 440), Tone.White.Fade(.7f), 7);
            // Each mark is drawn at twelve o'clock and then turned. Every third is longer, but
            // both lengths grow inwards from 572, so the outer ends stay in line and clear of the
            // ring at 600.
            for (var i = 0; i < 12; i++)
                s.Move(0, 0, () => s.Panel(-13, -572, 26, i % 3 == 0 ? 104 : 60, i % 3 == 0 ? Tone.Pink : Tone.Hex("8C7FD6"), 2, 0, 0), turn: i * 30);
            // The shadow and its arrowhead are see-through and come after the marks, so the dial
            // shows beneath them.
            s.Fill(Poly(0, P(-46, -560), P(46, -560), P(-200, 470), P(-262, 440)), Tone.Dusk.Fade(.3f));
            s.Fill(Poly(0, P(-290, 430), P(-176, 488), P(-262, 560)), Tone.Dusk.Fade(.3f));
        });
        s.Front(0, 0, 3000, () => s.Bush(4400, 110, Tone.Hex("5CC4A0")));
        foreach (var x in new[] { -1500f, -1160, -840, 860, 1180, 1520 }) s.Front(x, 0, 2500, () => s.Tree(330, Tone.Hex("5CC4A0"), (int)x));
        // The picture is 1334 wide, so ends at -30 and 1364 let the cables run out of it on both
        // sides. They meet at (667, 150) and must come before the town hall, whose tower covers
        // the knot.
        foreach (var (x, y) in new[] { (-30f, 60f), (-30, 170), (-30, 250), (1364, 40), (1364, 150), (1364, 240) })
            s.Rope(P(667, 150), P(x, y), 34, 5, Tone.Dusk, (i, p) =>
            {
                // This puts one bird on each cable: y = 60 leaves 0 and picks i = 1, y = 170
                // leaves 2 and picks i = 3.
                if ((i + (int)y) % 4 == 1)
                    s.Fill(Svg($"M{p.X - 6} {p.Y - 1} q1 -11 7 -9 q5 1 4 8 l7 5 l-9 -2Z"), Tone.Night);
            }, 1.8f);
        // 667 is the middle of the picture. At .95 the hall's 380 units become 361, so its top
        // comes to about 33.
        s.Move(667, 394, () => TownHall(s), .95f);
        foreach (var (x, z) in new[] { (-250f, 1290f), (-170f, 1290f), (290f, 1290f) }) Booth(s, x, z);
        foreach (var (x, z, kind) in new[] { (-470f, 1500f, 0), (420f, 1420f, 1), (520f, 1650f, 5) })
        {
            s.Shadow(x, z, 30);
            s.Front(x, 0, z, () => s.Passer(Tone.Hex("7A74C0"), kind, x > 0));
        }
        foreach (var side in new[] { -1, 1 })
        {
            s.LampPost(side * 420, 1100, 300, Tone.Hex("5F5CB0"), true);
            s.Stand(side * 520, 1000, 80, () => s.Bench(Hue.Wood));
            s.Stand(side * 400, 700, 64, () => s.Flowers(110, Tone.Pink, Tone.Hex("FFE48F"), Hue.Stone));
        }
        // By day the colour is wholly transparent, so the pool only shows when the stage is dark.
        s.Pool(0, 1000, 520, Tone.HoloCyan.Fade(s.Dark ? .4f : 0));
        s.Flood(P(667, 170), 300, Tone.HoloCyan.Fade(.5f));
        foreach (var (x, z) in new[] { (-150f, 640f), (-96, 690), (-200, 740), (250, 860) }) s.Stand(x, z, 12, () => s.Gull(x < -100, .6f));
        foreach (var x in new[] { -640f, 640 })
            s.Front(x, 0, 900, () => s.Tree(440, Tone.Hex("4FBE9A"), 5));
        s.Unsaid(150, 700, Attr.Blue);
    }

    /// <summary>A telephone box, empty, its light on.</summary>
    static void Booth(Stage s, float x, float z)
    {
        s.Shadow(x, z, 46);
        s.Front(x, 0, z, () =>
        {
            s.Panel(-34, -190, 68, 190, Tone.Pink, 4, 2.4f, .2f);
            // The glass is drawn first, with warm colours when the lamps are on and sky colours
            // when not; telephone, receiver and bar then lie over it.
            s.Shining(() => s.Wash(-25, -160, 50, 146, s.LampsOn ? Hue.Warm : Hue.Glass, s.LampsOn ? Tone.Hex("FFC878") : Hue.Sky));
            s.Panel(-12, -108, 24, 30, Tone.Hex("34C77B"), 3, 1.4f);
            s.Stroke("M-10 -114 H10", Tone.Night, 5);
            s.Rect(-1.5f, -160, 3, 146, Tone.Pink);
            s.Text("TEL", 0, -175, 17, Tone.White, 50);
        });
    }

    /// <summary>Town hall and tower, in screen units, standing on (0, 0), 380 high.</summary>
    public static void TownHall(Stage s)
    {
        var stone = Tone.Hex("F1EAFB");
        var roof = Tone.Hex("5F74D8");
        s.Canvas.Glow(0, -290, 230, Tone.HoloCyan.Fade(.55f));
        s.Part(Poly(2, P(-270, 0), P(-270, -92), P(270, -92), P(270, 0)), stone, 2, .3f);
        // Twelve windows run through the whole front, but the middle building drawn next covers i
        // = 4 to 7, so eight can be seen.
        for (var i = 0; i < 12; i++)
            s.Pane(-252 + i * 44, -66, 22, 44, i % 3 > 0, Tone.White);
        s.Part(Poly(2, P(-284, -92), P(-252, -116), P(252, -116), P(284, -92)), roof, 2, .3f);
        s.Part(Poly(2, P(-92, 4), P(-92, -110), P(0, -146), P(92, -110), P(92, 4)), stone.Mix(Tone.White, .4f), 2, .24f);
        for (var i = 0; i < 4; i++)
            s.Panel(-74 + i * 42, -100, 15, 104, Tone.White, 2, 1.4f);
        s.Panel(-110, 0, 220, 8, stone, 2, 1.6f);
        s.Panel(-128, 8, 256, 9, stone, 2, 1.6f);
        s.Part(Poly(1, P(-50, -120), P(-40, -262), P(40, -262), P(50, -120)), stone, 2.2f, .34f);
        s.Board(-36, -118, 72, 22, "市役所", roof, 16);
        s.Panel(-52, -268, 104, 13, roof, 3, 2);
        s.Clock(0, -206, 30, 5, 42, Tone.Pink);
        var ring = Oval(0, -300, 104, 22);
        var tone = Tone.Hex("C9C4F4");
        // The ring goes round the crystal: its back half first, cut off at y = -300, then the
        // crystals, then the front half below that line. Both boxes must meet at the middle of the
        // ring, or it shows a gap or a double band.
        s.Inside(Round(Box(-140, -340, 280, 40), 0), () => s.Line(ring, tone.Shade(), 9));
        s.Canvas.Facets(Shard(0, -262, 58, 128, 5), Tone.HoloCyan.Mix(Tone.White, .2f), .34f, 1.2f);
        s.Canvas.Crystal(-34, -262, 22, 48, Tone.HoloCyan.Mix(Tone.White, .3f), -8);
        s.Canvas.Crystal(34, -262, 20, 42, Tone.HoloCyan.Mix(Tone.White, .3f), 8);
        s.Inside(Round(Box(-140, -300, 280, 40), 0), () =>
        {
            s.Line(ring, tone.Edge(), 13);
            s.Line(ring, tone, 9);
            // The same ring, 2 higher and thin, makes the light on its upper edge.
            s.Move(0, -2, () => s.Line(ring, Tone.White, 3));
        });
    }
}
