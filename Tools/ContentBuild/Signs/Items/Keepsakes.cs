/*
 * Paints the training materials on a grid from about -50 to 50, in the signature that Shapes.All
 * stores. Each picture is built from back to front, and many joints are hidden simply by what is
 * drawn next, so moving a call can bring a seam into view. Thin things such as a tail or a key get
 * their outline from two strokes, a wide dark one and a narrower one over it. Shapes inside an
 * Inside call may run past the outline that holds them.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Items;

/// <summary>What a silence leaves behind, and things that nobody came back for: material for training.</summary>
static class Keepsakes
{
    /// <summary>Scale of a beast, hard and half transparent.</summary>
    public static void Scale(Stage s, SKColor color)
    {
        // The rear scale is drawn first at .72 of the size, so that the full-sized one overlaps
        // it.
        s.Move(15, 10, () => One(s, color.Shade(1.4f)), .72f, 30);
        s.Move(-7, -2, () => One(s, color), 1, -12);
    }

    static void One(Stage s, SKColor color)
    {
        using var shell = Svg("M0 -42 C22 -32 34 -12 32 8 C30 28 14 40 0 42 C-14 40 -30 28 -32 8 C-34 -12 -22 -32 0 -42Z");
        s.Part(shell, color, 2.6f, 0);
        s.Inside(shell, () =>
        {
            // Both facets reach beyond the shell, to x 40 and y 46 where the shell ends at 32 and
            // 42, so they need Inside to trim them.
            using var half = Svg("M0 -46 L40 -20 V46 H-10 L4 6Z");
            s.Fill(half, color.Shade(1.5f));
            using var light = Svg("M0 -44 L-34 -6 L-24 8 L2 -14Z");
            s.Fill(light, color.Light());
            // Growth rings: for y = 10 the curve starts at 6, sags to 14 in the middle and ends at
            // 6 again.
            foreach (var y in new[] { 10f, 22, 34 }) s.Stroke($"M-30 {y - 4} Q0 {y + 12} 30 {y - 4}", Tone.White.Fade(.55f), 2.6f);
        });
    }

    /// <summary>Nobody has lost it. It only sleeps on the shelf.</summary>
    public static void Cat(Stage s, SKColor color)
    {
        const string tail = "M30 14 Q52 4 45 -14 Q41 -24 33 -19";
        // A stroke of 14 under one of 9 leaves a dark rim of 2.5 on either side. The tail comes
        // first because the back and the box must cover its root.
        s.Stroke(tail, color.Edge(), 14);
        s.Stroke(tail, color, 9);
        using var back = Svg("M-16 16 Q-10 -24 16 -22 Q38 -18 38 16Z");
        s.Part(back, color, 2.4f, .2f);
        s.Inside(back, () => s.Stroke("M10 -26 V-10 M20 -26 V-9 M30 -22 V-6", color.Shade(2), 5));
        // The box begins at y 12 and the back ends at 16, so the box hides the lower edge of the
        // body.
        s.Panel(-44, 12, 88, 35, Hue.Wood, 3, 2.4f, .24f);
        s.Rect(-42.5f, 13.5f, 85, 4, Hue.Wood.Light());
        s.Panel(8, 23, 26, 14, Tone.Paper, 2, 1.6f, 0);
        s.Rect(12, 28, 18, 4, Tone.Pink, 1);
        foreach (var side in new[] { -1, 1 })
        {
            // Ears are mirrored about x -16, the middle of the head: their tips stand at -38 and
            // 6. They precede the head, which covers their bases.
            using var ear = Poly(2, P(-16 + side * 21, -10), P(-16 + side * 22, -34), P(-16 + side * 5, -22));
            s.Part(ear, color, 2.4f, 0);
            using var lining = Poly(1, P(-16 + side * 18, -15), P(-16 + side * 19, -28), P(-16 + side * 9, -21));
            s.Fill(lining, Tone.HoloPink);
        }
        using var head = Oval(-16, -6, 25, 19);
        s.Part(head, color, 2.4f, 0);
        s.Inside(head, () =>
        {
            // The muzzle reaches down to y 17 while the head ends at 13; Inside cuts off the rest.
            using var muzzle = Oval(-16, 7, 14, 10);
            s.Fill(muzzle, Hue.Cream);
            s.Stroke("M-22 -26 V-16 M-16 -26 V-14 M-10 -26 V-16", color.Shade(2), 3.6f);
        });
        s.Stroke("M-33 -6 Q-28 -1 -23 -6 M-9 -6 Q-4 -1 1 -6", Tone.Ink, 2.8f);
        s.Stroke("M-20 6 Q-18 9 -16 6 Q-14 9 -12 6", Tone.Ink, 2);
        s.Dot(-16, 2, 2.4f, Tone.Pink);
        // Paws sit 18 to either side of the head's middle and come last, so that they hang over
        // the upper edge of the box.
        foreach (var x in new[] { -34f, 2 })
        {
            using var paw = Oval(x, 15, 8, 6);
            s.Part(paw, Hue.Cream, 2.2f, 0);
        }
    }

    /// <summary>Ground stone in a stoppered jar.</summary>
    public static void Powder(Stage s, SKColor color)
    {
        // The stopper ends at y -33, one below the jar's mouth at -34; the paper band drawn at the
        // end covers this joint.
        s.Panel(-16, -48, 32, 15, Hue.Wood, 4, 2.2f, .3f);
        using var jar = Svg("M-20 -34 H20 V-26 C34 -20 36 -10 36 2 V30 Q36 44 22 44 H-22 Q-36 44 -36 30 V2 C-36 -10 -34 -20 -20 -26Z");
        s.Part(jar, Tone.Hex("DFF1FF"), 2.4f, 0);
        s.Inside(jar, () =>
        {
            using var heap = Svg("M-40 14 Q-20 -2 0 2 Q22 6 40 -6 V50 H-40Z");
            s.Fill(heap, color.Light(), color);
            using var shade = Svg("M16 6 Q30 2 40 -4 V50 H4Z");
            s.Fill(shade, color.Shade(1.2f));
            // Each grain is a square of side 2r turned by 45 degrees into a diamond. The move to
            // x, y comes first so that it turns about its own middle.
            foreach (var (x, y, r) in new[] { (-22f, 22f, 3f), (-8f, 34f, 4f), (6f, 20f, 2.6f), (22f, 30f, 3.4f), (-26f, 36f, 2.4f), (-4f, 12f, 2f) })
                s.Move(x, y, () => s.Rect(-r, -r, r * 2, r * 2, Tone.White.Fade(.8f), .6f), turn: 45);
        });
        s.Stroke("M-27 -6 Q-28 6 -27 16", Tone.White, 5);
        s.Panel(-21, -34, 42, 8, Tone.Paper, 3, 1.8f, .3f);
    }

    /// <summary>One of two.</summary>
    public static void Glove(Stage s, SKColor color) => s.Move(2, 0, () =>
    {
        using var hand = Svg("M-22 22 V-14 C-22 -46 28 -46 28 -14 V22Z");
        s.Part(hand, color, 2.4f, .26f);
        using var thumb = Svg("M-18 14 C-40 10 -44 -14 -34 -18 C-26 -20 -24 -6 -16 -4Z");
        s.Part(thumb, color, 2.4f, 0);
        // A patch in the glove's own colour paints over the outlines where thumb and hand meet, so
        // that they read as one piece. It has to follow both.
        s.Rect(-21, -2, 14, 16, color);
        s.Panel(-25, 20, 56, 20, Tone.Paper, 6, 2.4f, .26f);
        // Gives five ribs, at x -15, -5, 5, 15 and 25, within a cuff that runs from -25 to 31.
        for (var x = -15; x < 28; x += 10) s.Rect(x, 24, 3, 12, Tone.Lilac, 1);
        using var heart = Svg("M3 4 C-10 -5 -9 -16 -2 -16 Q2 -16 3 -11 Q4 -16 8 -16 C15 -16 16 -5 3 4Z");
        s.Fill(heart, Tone.White);
    }, turn: 12);

    /// <summary>A spare key with a tag that does not say to which door.</summary>
    public static void Key(Stage s, SKColor color) => s.Move(-2, -2, () =>
    {
        // Shaft and bow are laid down in the edge colour and then in brass. The widths 15 and 9
        // here, 17 and 11 for the bow, both leave a rim of 3, so change them in pairs.
        s.Stroke("M0 -4 V42 M0 40 H14 M0 27 H11", color.Edge(), 15);
        s.Stroke("M0 -4 V42 M0 40 H14 M0 27 H11", Hue.Brass, 9);
        using var bow = Disc(0, -22, 18);
        s.Line(bow, color.Edge(), 17);
        s.Line(bow, Hue.Brass, 11);
        s.Stroke("M-13 -31 Q-6 -39 4 -38", Tone.White, 3.4f);
        // The string ends at (28, -2), near the top of the tag, which is drawn later and covers
        // that end.
        s.Stroke("M14 -12 Q26 -10 28 -2", Tone.Paper.Edge(), 5);
        s.Move(30, 8, () =>
        {
            using var tag = Poly(3, P(-10, -10), P(10, -10), P(13, 0), P(13, 26), P(-13, 26), P(-13, 0));
            s.Part(tag, color, 2.2f, .3f);
            s.Text("？", 0, 11, 22, Tone.White);
        }, turn: -16);
    }, turn: 18);

    /// <summary>Sea, sun, a stamp that was never cancelled.</summary>
    public static void Postcard(Stage s, SKColor color) => s.Move(0, 0, () =>
    {
        s.Panel(-46, -33, 92, 66, Tone.Paper, 3, 2.4f, 0);
        using var view = Round(Box(-40, -27, 80, 54), 2);
        s.Fill(view, Tone.Hex("9BDBFF"), Tone.Hex("FFF0C4"));
        s.Inside(view, () =>
        {
            s.Dot(-16, -2, 14, Tone.Hex("FFD35C"));
            // The sun reaches down to y 12 and the sea starts at 4, so painting the sea second
            // lets the sun sink into it.
            s.Wash(-40, 4, 80, 30, color, color.Shade(2));
            s.Stroke("M-32 12 h16 M-8 18 h20 M18 10 h14", Tone.White, 2.6f);
            using var sail = Svg("M10 2 L22 -20 L24 2Z M8 4 H30 L26 9 H12Z");
            s.Fill(sail, Tone.White);
        });
        // The stamp stays outside the Inside call because it overlaps the view's right edge at x
        // 40 and its top at -27.
        s.Panel(20, -30, 22, 26, Tone.Paper, 1, 1.6f, 0);
        s.Rect(23, -27, 16, 20, Tone.Pink);
        s.Text("空", 31, -17, 13, Tone.White);
    }, turn: -9);

    /// <summary>Party cracker with its string still in it.</summary>
    public static void Cracker(Stage s, SKColor color) => s.Move(0, 4, () =>
    {
        // The last number picks a colour from Hue.Candy, which therefore needs at least eight
        // entries. The scraps come before the cone, so it covers any that reach into it.
        foreach (var (x, y, turn, k) in new[] { (-26f, -34f, 20f, 0), (-6f, -46f, -12f, 1), (16f, -42f, 34f, 3), (32f, -30f, 70f, 5), (2f, -30f, 50f, 7) })
            s.Move(x, y, () => s.Panel(-4, -4, 8, 8, Hue.Candy[k], 1, 1.4f, 0), turn: turn);
        using var cone = Svg("M-28 -18 Q0 -6 28 -18 L6 42 Q0 46 -6 42Z");
        s.Part(cone, color, 2.4f, 0);
        s.Inside(cone, () =>
        {
            for (var i = 0; i < 5; i++)
            {
                // Stripes are 8 high, 17 apart and rise by 12 from left to right; the even ones
                // are pink.
                using var stripe = Poly(0, P(-40, -14 + i * 17), P(40, -26 + i * 17), P(40, -18 + i * 17), P(-40, -6 + i * 17));
                s.Fill(stripe, i % 2 == 0 ? Tone.Pink : Tone.HoloCyan);
            }
            using var shade = Poly(0, P(16, -30), P(40, -30), P(10, 50), P(0, 50));
            s.Fill(shade, Tone.Dusk.Fade(.22f));
        });
        // The opening is as wide as the cone's top, 28 to either side at y -18, and hides its
        // upper edge.
        using var mouth = Oval(0, -18, 28, 8);
        s.Part(mouth, color.Shade(2), 2.2f, 0);
        s.Stroke("M0 44 Q4 52 12 48", Tone.Night, 3);
    }, turn: 22);
}
