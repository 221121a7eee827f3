/*
 * Paints a park onto a Stage: sky, ground and trees first, then a pond lying flat, then ducks,
 * benches, lamps and a strip of tufts. Upright things are drawn by callbacks around a foot point
 * at 0,0 with up as negative y, and a larger z lies farther away. Seat builds each bench and takes
 * its guest as a callback. The hour, Dark and LampsOn are read here for the pond alone.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Pieces;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Places;

/// <summary>A round pond with benches for two. One seat on each is taken; the other is kept free.</summary>
static class Park
{
    public static void Paint(Stage s)
    {
        s.Sky(seed: 8, tower: 930);
        s.Gloss = 0;
        s.Ground(Tone.Hex("6CD08A"), Tone.Hex("A5E690"));
        s.Grass(Tone.Hex("7AD68C"));
        // i % 3 sets depth and colour together: 0, 3 and 6 stand nearest, at 2300, in blue-green.
        // The callback captures the single i that a for loop shares between its turns, so Front
        // has to run it at once; after the loop it would see 9.
        for (var i = 0; i < 9; i++)
            s.Front(-1700 + i * 420, 0, 2300 + i % 3 * 160, () => s.Tree(330 + i % 4 * 40, i % 3 == 0 ? Tone.Hex("57C9A0") : Hue.Leaf, i));
        s.Front(0, 0, 1900, () => s.Bush(2700, 90, Tone.Hex("4DBE86")));
        s.Level(0, 0, 1120, () =>
        {
            s.Fill(Oval(0, 0, 700, 560), Hue.Sand);
            s.Fill(Oval(0, 0, 700, 560).Op(Oval(0, -8, 690, 552), SKPathOp.Difference), Hue.Sand.Shade());
            s.Line(Oval(0, 0, 430, 330), Hue.Stone.Edge(), 44);
            // Half the width lies inside the oval, so the stone ends at 430 - 18 = 412 and 330 -
            // 18 = 312, exactly the pond's radii.
            s.Line(Oval(0, 0, 430, 330), Hue.Stone, 36);
            s.Line(Oval(0, -6, 430, 330), Tone.White, 12);
            var pond = Oval(0, 0, 412, 312);
            var sky = s.Light.Air.Sky;
            // The index [^2] needs at least two sky colours. By day sea colour is mixed in; at
            // other hours the weight is 0.
            s.Lit(() => s.Fill(pond, sky[^2].Mix(Hue.Sea, s.Light.Hour == Hour.Day ? .25f : 0), sky[0].Mix(Hue.Sea, s.Light.Hour == Hour.Day ? .4f : 0)));
            s.Inside(pond, () =>
            {
                s.Fill(Oval(0, -60, 430, 312).Op(Oval(0, 0, 430, 312), SKPathOp.Difference), Tone.Blue.Shade(1.5f).Fade(.4f));
                for (var i = 0; i < 4; i++)
                    s.Line(Oval(-120, 60, 60 + i * 46, 40 + i * 34), Tone.White.Fade(.7f - i * .14f), 7);
                // Each bar is 6 wider and starts 3 farther left, so the middle stays at 20; odd
                // bars are pushed 14 aside to break up the strip.
                if (s.Dark)
                    s.Lit(() =>
                    {
                        // the moon, drawn out towards the viewer
                        for (var i = 0; i < 11; i++)
                            s.Rect(-10 - i * 3 + i % 2 * 14, -250 + i * 50, 60 + i * 6, 20, Tone.Hex("FFF3C4").Fade(.8f - i * .06f), 10);
                    });
                if (s.LampsOn)
                    s.Lit(() =>
                    {
                        for (var i = 0; i < 5; i++)
                            s.Line(Oval(-250, -70, 20 + i * 40, 14 + i * 30), Hue.Warm.Fade(.85f - i * .16f), 9 - i);
                    });
                s.Rect(90, -160, 180, 12, Tone.White.Fade(.6f), 6);
                s.Rect(140, -120, 120, 9, Tone.White.Fade(.5f), 6);
            });
            s.Tracing?.Clear(pond);
        });
        s.Front(-106, 0, 1080, () => s.Duck(Hue.Warm, size: 1.5f));
        s.Front(10, 0, 1200, () => s.Duck(Tone.Paper, true, 1.3f));
        Seat(s, 0, 1540, () => s.Duck(Tone.Paper, size: 1.1f), 1.1f);
        s.LampPost(-520, 1060, 300, Hue.Iron);
        s.LampPost(500, 1060, 300, Hue.Iron);
        foreach (var x in new[] { -400f, 400 }) s.Pool(x, 860, 280, Hue.Warm.Fade(.5f));
        Seat(s, -400, 880, () => s.Puss(Life.Cat.Sits, Tone.Orange.Light()));
        Seat(s, 400, 880, () =>
        {
            s.Panel(-14, -34, 30, 34, Tone.Hex("FF7D8E"), 6);
            s.Panel(-8, -24, 18, 14, Tone.White, 3, 1, 0);
        });
        for (var i = 0; i < 70; i++)
            s.Front(s.Dice.Next(-340, 340), 0, 550 - i * 3, () =>
            {
                s.Fill(Svg("M-4 0 L-6 -6 L-2 -2 L0 -8 L2 -2 L6 -6 L4 0Z"), Tone.Hex("55BE7C"));
                if (i % 3 != 0) return;
                // 1.257 is a fifth of a full turn in radians, which spreads five petals evenly
                // around the yellow dot.
                for (var j = 0; j < 5; j++)
                    s.Dot(MathF.Sin(j * 1.257f) * 2, -9 - MathF.Cos(j * 1.257f) * 2, 1.5f, i % 2 == 0 ? Tone.White : Tone.Hex("FFB3CC"));
                s.Dot(0, -9, 1.2f, Tone.Yellow);
            });
        s.Shadow(560, 800, 260, 150, .2f);
        s.Shadow(-640, 760, 260, 150, .2f);
        s.Front(560, 0, 800, () => s.Tree(520, Tone.Hex("45C28A"), 3));
        s.Front(-640, 0, 760, () => s.Tree(560, Tone.Hex("45C28A"), 6));
        s.Front(80, 0, 1640, () =>
        {
            // So high that at home it is hidden by the hero's words: half of it below them would be read as a button.
            s.Panel(-4, -200, 8, 200, Hue.Oak);
            s.Board(-100, -238, 200, 50, "まんなか公園", Tone.Green, shines: false);
        });
        s.Unsaid(-210, 640, Attr.Green);
    }

    /// <summary>Bench of which one half is taken; the free half lies in a patch of light.</summary>
    static void Seat(Stage s, float x, float z, Action guest, float size = 1)
    {
        s.Shadow(x, z + 10, 84, 34);
        // The guest must be drawn around its own foot, since it is set down on the left half.
        // Bench, guest and light patch share size; the shadow above does not.
        s.Front(x, 0, z, () => s.Move(0, 0, () =>
        {
            s.Bench(Hue.Wood);
            s.Move(-32, -48, guest);
            s.Panel(12, -56, 42, 9, Tone.Yellow, 4, 1.4f);
        }, size));
    }
}
