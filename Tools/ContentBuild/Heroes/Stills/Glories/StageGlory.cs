/*
 * Paints a concert round the heroine in layers. Behind lays down sky, neon heart, level lamps,
 * truss, loudspeakers and beams from back to front, so the order of its calls is the order of
 * depth. Under draws the heart once more, and Before adds weaker beams, balloons and the first row
 * of the crowd. The helpers are static and work with fixed places on the card or round their own
 * origin, to which the caller moves, scales and turns the canvas.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The stage of her life: light from both sides, and a sea of small lights before her.</summary>
sealed class StageGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFF0D0"), Tone.Hex("5A58D8"), new(-.7f, -.7f));
    public override Statue Statue(Suit suit) => new MicrophoneStatue(suit);
    public override Statue OnCard(Suit suit) => new MicrophoneStatue(suit, true);
    public override int Dust => 0;
    public override float Brush => -40;
    public override Flurry Flurry => new(Face, Flurry.Heart,
        ("FF7AB8", "B02A8A"), ("FFE45A", "E88A3A"), ("8AF0FF", "3A7AE0"));

    public override void Behind(SKCanvas c)
    {
        Sky(c, "0A0C38", "14207E", "2440B0", "4A5AD8");
        Sign(c);
        Sound(c);
        Truss(c);
        foreach (var side in new[] { -1, 1 }) Speakers(c, side);
        // her face and her pink hair are the brightest thing on the stage
        c.Layer(SKBlendMode.Multiply, () => c.Glow(Face.X + 20, Face.Y - 20, 520, Tone.Hex("3A1C80").Fade(.85f)));
        // Both pairs of beams start above the canvas, from the same two points and in the same
        // tints as the fainter ones in Before. Move them together, or the light in front parts
        // from the light behind.
        Beams(c, new(-60, -120), Tone.Hex("FFF0C0").Fade(.6f), (-32, 13), (-52, 7));
        Beams(c, new(1020, -120), Tone.Hex("C8F0FF").Fade(.6f), (36, 12), (58, 8));
        // The spots lie from 720 down to 1179 with radii from 14 to 57; three tints take turns.
        for (var i = 0; i < 26; i++)
        {
            var (x, y, r) = (Dice.Next(Width), 720 + Dice.Next(460), 14 + Dice.Next(44));
            c.Spot(x, y, r, r, Tone.Hex(i % 3 == 0 ? "FFF4C8" : i % 3 == 1 ? "FFC8F0" : "B8F0FF").Fade(.34f), .84f);
        }
        foreach (var color in new[] { "FFE45A", "8AF0FF", "FFFFFF", "FF7AB8" })
            Strewn(c, new(0, 0, Width, 900), 15, 11, Curve.Poly(-1, -.4f, 1, -.5f, .9f, .4f, -.9f, .5f), color, color);
    }

    /// <summary>However deep the ground behind her head is, the sign shines.</summary>
    public override void Under(SKCanvas c, SKImage figure) => Sign(c);

    /// <summary>A heart in two tubes of light.</summary>
    static void Sign(SKCanvas c) => c.Move(470, 440, () =>
    {
        // The heart is disposed when this block ends, so the nested drawing has to happen at once,
        // within the calls.
        using var heart = Prints.Heart;
        // The same heart at two sizes round one middle gives one tube inside the other. Widths are
        // in units of the heart, which is enlarged elevenfold: the white core of .7 comes to about
        // 8 pixels.
        foreach (var (size, light) in new[] { (1.08f, "FF3AA8"), (.94f, "3AD8FF") })
            c.Move(0, 0, () =>
            {
                // A tube is built from broad to narrow: a wide glow, a thinner line of the same
                // colour, then the white core, which would vanish under the others if it came
                // first.
                c.Layer(SKBlendMode.Screen, () => c.Line(heart, Tone.Hex(light), 4), 22);
                c.Line(heart, Tone.Hex(light), 1.5f);
                c.Line(heart, Tone.White, .7f);
            }, size);
    }, 11, 6);

    /// <summary>A balloon that somebody has thrown to her.</summary>
    static void Balloon(SKCanvas c)
    {
        // All measures here are in units of the heart, because the caller scales the canvas: at
        // size 62 the outline of .1 is about 6 pixels wide.
        var pink = Tone.Hex("FF6AB0");
        c.Layer(SKBlendMode.Screen, () => c.Glow(0, 0, 1.9f, pink.Fade(.7f)));
        using var heart = Flurry.Heart();
        c.Fill(heart, pink.Mix(Tone.White, .7f), pink, pink.Mix(Tone.Hex("6A2AC8"), .35f));
        c.Line(heart, Tone.White.Fade(.9f), .1f);
        c.Spot(-.45f, -.5f, .22f, .16f, Tone.White, .7f);
    }

    /// <summary>Behind her one sees how loud it is.</summary>
    static void Sound(SKCanvas c)
    {
        for (var column = 0; column < 25; column++)
        {
            // The last term lifts the columns by their distance from column 12, which leaves a dip
            // behind the figure. Column 0 gets 5 + 0 + 5 = 10 lamps; column 12 gets 5 + .97 + 0,
            // and the broken rest still lights a sixth.
            var (x, loud) = (column * 40f - 12, 5 + 9 * MathF.Abs(MathF.Sin(column * 1.3f)) + 5 * MathF.Abs(column - 12) / 12f);
            for (var row = 0; row < loud; row++)
            {
                using var lamp = Geo.Round(Geo.Box(x, 1150 - row * 24, 30, 15), 4);
                // loud is a float, so row / loud is a true share and not a whole division: blue at
                // the foot goes over to pink, and the lamps grow less transparent on the way up.
                c.Fill(lamp, Tone.Hex("3AE0FF").Mix(Tone.Hex("FF5AC0"), row / loud).Mix(Tone.White, .25f).Fade(.4f + .5f * row / loud));
            }
        }
        c.Layer(SKBlendMode.Screen, () => c.Spot(480, 1150, 700, 150, Tone.Hex("3A6AE8").Fade(.6f), .2f));
    }

    /// <summary>A bridge of iron that carries the lamps.</summary>
    static void Truss(SKCanvas c)
    {
        var (iron, edge) = (Tone.Hex("2A1460"), Tone.Hex("C8A0FF"));
        // One V ends at x + 60, where the next begins, so the braces form an unbroken zigzag.
        for (var x = -40f; x < Width + 40; x += 60) c.Trace($"{x},40! {x + 30},96! {x + 60},40!", iron.Mix(edge, .3f), 8);
        // The two girders come after the braces and cover their ends at 40 and 96.
        foreach (var y in new[] { 38f, 98 })
        {
            c.Trace($"-40,{y}! 1000,{y}!", iron, 15);
            c.Trace($"-40,{y - 5}! 1000,{y - 5}!", edge.Fade(.8f), 4);
        }
        // x sets the place of a lamp, while i lets warm and cold light take turns.
        for (var (x, i) = (60f, 0); x < Width; x += 168, i++)
        {
            c.Spot(x, 118, 42, 34, iron, .9f);
            c.Layer(SKBlendMode.Screen, () => c.Glow(x, 130, 120, Tone.Hex(i % 2 == 0 ? "FFE0A0" : "A0E8FF").Fade(.9f)));
            c.Spot(x, 130, 27, 21, Tone.White, .8f);
        }
    }

    /// <summary>Boxes on top of each other, in the dusk beside the lamps, and behind the lowest ones it is night.</summary>
    static void Speakers(SKCanvas c, int side) => c.Move(480, 0, () =>
    {
        // Boxes of 186 at steps of 192 leave gaps of 6. They are placed from the axis at 480, to
        // 802 at their inner edge on the right; the mirror makes the left stack from the same
        // numbers.
        for (var i = 0; i < 5; i++)
        {
            var (left, top, wide, high) = (322f, 470 + i * 192f, 230f, 186f);
            using var box = Geo.Round(Geo.Box(left, top, wide, high), 10);
            c.Fill(box, new SKPoint(left, top), new SKPoint(left + wide, top + high), Tone.Hex("5A3CA8"), Tone.Hex("3C2482"), Tone.Hex("2A1862"));
            c.Line(box, Tone.Hex("8A62CC"), 4);
            // The cone sits 94 from the inner edge and not in the middle at 115. With a radius of
            // 80 that leaves 14 beside it and 13 above and below.
            c.Move(left + 94, top + high / 2, () => Cone(c, 80));
            // Metal corners are drawn on the inner edge alone, above and below.
            foreach (var y in new[] { top + 8, top + high - 8 })
            {
                using var corner = Geo.Round(Geo.Box(left - 3, y - 14, 26, 28), 7);
                c.Fill(corner, Tone.Hex("B08AC8"), Tone.Hex("8A5AA0"), Tone.Hex("5A3A80"));
            }
        }
    }, 1, mirror: side < 0);

    /// <summary>Pressed paper in a ring of rubber, held by screws; the lamps shine on the cap in its middle.</summary>
    static void Cone(SKCanvas c, float radius)
    {
        // From the largest disc to the smallest, since each later one covers the middle of those
        // before it and leaves a ring of them.
        foreach (var (share, high, low) in new[] { (1, "7A5CC0", "4A3090"), (.9f, "2A1858", "3A2470"), (.76f, "34206A", "7456B4"), (.3f, "9A7CD0", "553A98") })
        {
            using var ring = Geo.Disc(0, 0, radius * share);
            c.Fill(ring, Tone.Hex(high), Tone.Hex(low));
        }
        // The grooves lie between the shares .3 and .76, thus on the paper and clear of cap and
        // rim.
        foreach (var share in new[] { .4f, .5f, .6f, .68f })
        {
            using var groove = Geo.Disc(0, 0, radius * share);
            c.Line(groove, Tone.Hex("1A0E38").Fade(.55f), 3);
        }
        // The canvas turns and the screw stays at the top: 22, 67 and so on to 337 make eight. At
        // .95 they sit in the outermost ring, which begins at .9.
        for (var turn = 22; turn < 360; turn += 45) c.Move(0, 0, () => c.Spot(0, -radius * .95f, 5, 5, Tone.Hex("B8A0DC"), .8f), turn: turn);
    }

    public override (float X, float Y, float Size)[] Gleams => [(806, 590, 40)];

    public override void Before(SKCanvas c)
    {
        // the light in her heart falls on her cheek, her sleeve and her glove
        c.Layer(SKBlendMode.Screen, () => c.Glow(760, 880, 330, Tone.Hex("FF3A8A").Fade(.4f)));
        c.Layer(SKBlendMode.Multiply, () => c.Glow(812, 750, 80, Tone.Hex("FF8AB8").Fade(.8f)));
        // The array type is written out because the interpolated texts would otherwise become
        // plain strings, not FormattableString.
        foreach (var (edge, wide) in new (FormattableString, float)[] { ($"640,676 694,700 712,742 694,800", 26), ($"532,540 522,584 498,622", 15) })
            c.Layer(SKBlendMode.SrcOver, () => c.Stroke(edge, wide, Tone.Hex("FF5A9A").Fade(.75f), .5f, .1f), 3);
        Beams(c, new(-60, -120), Tone.Hex("FFF0C0").Fade(.2f), (-20, 6), (-44, 9));
        Beams(c, new(1020, -120), Tone.Hex("C8F0FF").Fade(.2f), (24, 7), (50, 8));
        Near(c, () =>
        {
            foreach (var (x, y, size, turn) in new[] { (50f, 1010f, 62f, -20f), (916, 1060, 74, 24), (920, 250, 44, 16) })
                c.Move(x, y, () => Balloon(c), size, turn);
        }, 3);
        // The crowd comes after the balloons and so covers them where they meet.
        Near(c, () =>
        {
            // Eight seats stand 128 apart, from 24 to 920, and 3.5 is the middle of their indices.
            // The square lifts the ends: seat 0 by 61, seat 3 by about 1. Another number of seats
            // needs another step and middle.
            foreach (var (i, (size, turn, high)) in _crowd.Index())
                c.Move(i * 128 + 24, 1336 - high - 5 * MathF.Pow(i - 3.5f, 2), () => Fan(c, i), size, turn);
        }, 2.5f);
    }

    /// <summary>Those in the first row: how tall each is, how far they sway, and how high they jump.</summary>
    static readonly (float Size, float Turn, float High)[] _crowd =
        [(1.06f, 9, 0), (.84f, -7, 34), (1.1f, 14, -6), (.78f, -12, 20), (.94f, 6, 4), (.82f, -16, 40), (1.12f, -4, -10), (.9f, 12, 22)];

    /// <summary>One of those in the first row, seen from behind: the stage shines on hair and fist, and the stick on both.</summary>
    static void Fan(SKCanvas c, int seat)
    {
        // The seat number alone decides how a fan looks: its remainder by three picks the stick's
        // colour, and even seats wear buns.
        var (dark, edge, stick) = (Tone.Hex("3A1468"), Tone.Hex("E88AE0"), Tone.Hex(seat % 3 == 0 ? "8AF0FF" : seat % 3 == 1 ? "FFF0A0" : "FFA0D8"));
        c.Layer(SKBlendMode.Screen, () => c.Glow(62, -84, 90, stick.Fade(.5f)));
        // Stick before arm, so that the fist closes over its lower end. The white line of 6 leaves
        // a coloured rim of 4.5 on either side.
        c.Trace($"60,-20! 66,-128!", stick, 15);
        c.Trace($"60,-20! 66,-128!", Tone.White, 6);
        using var arm = Curve.Closed("46,150! 46,30 38,4! 36,-26 46,-40 76,-40 86,-26 84,4! 76,30 80,150!");
        c.Fill(arm, new SKPoint(0, -40), new SKPoint(0, 70), Tone.Hex("B070C0"), dark);
        c.Crescent(arm, new(-3, 4), edge);
        // Three dark lines, 11 apart, part the fist into four fingers.
        for (var finger = 1; finger < 4; finger++) c.Trace($"40,{-40 + finger * 11}! 70,{-42 + finger * 11}!", dark, 3.4f);
        c.Trace($"44,18! 78,18!", stick, 7);
        if (seat % 2 == 0)
            foreach (var side in new[] { -1, 1 })
            {
                // The buns sit 38 to either side of the head's axis at -14. They are drawn before
                // the head, which hides their inner parts.
                using var bun = Geo.Disc(-14 + side * 38, 6, 21);
                c.Fill(bun, Tone.Hex("6A3498"), dark);
                c.Crescent(bun, new(0, 4), edge);
            }
        using var head = Curve.Closed("-66,150! -72,70 -56,20 -14,4 28,20 44,70 38,150!");
        c.Fill(head, default, new SKPoint(0, 90), Tone.Hex("6A3498"), Tone.Hex("24104E"));
        c.Inside(head, () =>
        {
            // Strands spread from the crown, 3 apart at the top and 17 at the bottom, and the clip
            // to the head cuts off what runs over.
            for (var strand = -3; strand < 4; strand++)
                c.Stroke($"{-14 + strand * 3},12 {-14 + strand * 13},44 {-14 + strand * 17},110", 5, edge.Fade(.4f), .3f, .1f);
        });
        c.Crescent(head, new(0, 5), edge);
    }
}
