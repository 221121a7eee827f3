/*
 * Paints a theatre from the stage outwards, far things first: sky, balconies with guests, a gilded
 * round, the floor, then the curtain and its swags, and beams over them all. Under and Before send
 * swarms of petals along two paths, and Before adds larger single ones; Petal draws them all. The
 * round is placed from the face, while the rest of the hall has fixed places. Tiers and Guest
 * throw the same Dice in turn, so one more or one less throw changes every guest after it.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Between the halves of her velvet curtain, with the whole hall behind her.</summary>
sealed class CurtainGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFD890"), Tone.Hex("B85090"), new(-.8f, -.6f));
    public override Statue Statue(Suit suit) => new FanStatue(suit, FanPose.Applause);
    public override Statue OnCard(Suit suit) => new FanStatue(suit, FanPose.Spin);
    public override int Dust => 8;
    public override (float X, float Y, float Size)[] Gleams => [(676, 868, 30)];
    public override float Brush => 90;
    public override Flurry Flurry => new(Face, Flurry.Petal, ("F04A62", "7A1238"), ("FF8A90", "B02A48")) { Twist = 22 };
    public override float Halo => .16f;

    public override void Behind(SKCanvas c)
    {
        Sky(c, "141A6A", "2E3CB8", "2A2A90", "120A34");
        c.Glow(520, 320, 700, Tone.Hex("6A8AFF").Fade(.6f));
        Tiers(c);
        c.Move(Face.X + 44, Face.Y - 30, () => Round(c));
        Floor(c);
        // The right half is the left one mirrored at the picture's edge. It keeps its full width
        // of 240 at the top, while the left is narrowed to 144.
        foreach (var isRight in new[] { false, true }) c.Move(isRight ? Width : 0, 0, () => Drape(c, isRight ? 1 : .6f), mirror: isRight);
        // Swags hang 240 apart and are 272 wide, so neighbours overlap by 32; the odd ones hang 26
        // lower.
        for (var i = 0; i < 5; i++) Swag(c, i * 240, 130 + 26 * (i & 1));
        Beams(c, new(-120, -160), Tone.Hex("FFC878").Fade(.4f), (-36, 20));
    }

    /// <summary>The hall goes up in balconies full of lamps, and the last row is the brightest.</summary>
    void Tiers(SKCanvas c)
    {
        // Row 0 is the highest and farthest, and goes first so that nearer rows cover it. As near
        // grows from 0 to .8, rails darken and lamps fade, which leaves the farthest row the
        // brightest.
        for (var row = 0; row < 5; row++)
        {
            var (y, bend, near) = (300 + row * 160f, 20 + row * 14f, row / 5f);
            // A parabola that sags in the middle: y + bend at 480, y - bend at 0 and 960. For row
            // 0 that is 320 and 280. Guests and lamps both follow it.
            float At(float x) => y + bend - 2 * bend * MathF.Pow(x / 480 - 1, 2);
            // Steps vary from .8 to 1.3 of the row's spacing, so 20 to 32 in row 0. Guests come
            // before the rail, which hides the lower edge of their shoulders.
            for (var x = -10f; x < Width; x += (25 + row * 5) * (.8f + .5f * Dice.NextSingle())) Guest(c, x, At(x) - 22, .62f + .16f * row);
            using var rail = Curve.Closed($"""
                -60,{y - bend - 26}! 480,{y + bend - 26} 1020,{y - bend - 26}! 1020,{y - bend + 40}! 480,{y + bend + 40} -60,{y - bend + 40}!
                """);
            c.Fill(rail, Tone.Hex("8A5AD8").Mix(Tone.Hex("4A2A90"), near), Tone.Hex("3A2A90").Mix(Tone.Hex("1E1460"), near));
            foreach (var (off, width) in new[] { (-26, 7), (36, 4) })
                c.Trace($"-60,{y - bend + off} 480,{y + bend + off} 1020,{y - bend + off}", Tone.Hex("FFC86A").Mix(Tone.Hex("8A5A6A"), near), width);
            for (var x = 24f; x < Width; x += 64 + row * 10)
            {
                c.Glow(x, At(x) + 2, 54, Tone.Hex("FFB85A").Fade(.8f - .5f * near));
                c.Spot(x, At(x) + 2, 9, 10, Tone.Hex("FFF0C0").Fade(1 - .5f * near), .8f);
            }
        }
    }

    /// <summary>A gilded round with lamps, in which everybody who is applauded stands.</summary>
    static void Round(SKCanvas c)
    {
        const float reach = 296;
        using var round = Geo.Disc(0, 0, reach);
        c.Fill(round, Tone.Hex("9AB8FF").Fade(.6f), Tone.Hex("5A7AFF").Fade(.5f), Tone.Hex("4A3AD0").Fade(.5f));
        // Three strokes on one circle, from wide to narrow, so each leaves the edges of the one
        // before it to be seen.
        foreach (var (tone, width) in new[] { ("6A2A3A", 46f), ("E8983A", 38), ("FFE08A", 8) }) c.Line(round, Tone.Hex(tone), width);
        for (var i = 0; i < 30; i++)
        {
            // Sine goes to x and cosine to y, so the first lamp is at the foot of the round, and
            // the others follow every 12 degrees, about 62 apart.
            var (sin, cos) = MathF.SinCos(i / 30f * MathF.Tau);
            c.Glow(sin * reach, cos * reach, 40, Tone.Hex("FFD070").Fade(.8f));
            c.Spot(sin * reach, cos * reach, 12, 12, Tone.Hex("FFFBE8"), .85f);
        }
    }

    /// <summary>The left half of the curtain, drawn aside.</summary>
    static void Drape(SKCanvas c, float wide)
    {
        // This squeezes everything below it, the gold cord too. It is not undone here, so the call
        // has to stay within a c.Move.
        c.Scale(wide, 1);
        const int folds = 5;
        // Folds go from the open edge back to the frame. Each starts 20 before its share, so the
        // next one painted covers the seam.
        for (var i = folds; i > 0; i--)
        {
            var (from, to) = ((i - 1f) / folds, (float)i / folds);
            using var fold = Curve.Closed($"""
                {240 * from - 20},-40! {240 * to},-40! {206 * to},360 {84 * to},800! {150 * to},1130!
                {150 * from - 20},1130! {84 * from - 20},800! {206 * from - 20},360
                """);
            c.Fill(fold, new SKPoint(200 * from, 0), new SKPoint(200 * to, 0), Tone.Hex("140E4A"), Tone.Hex("4A34A8"), Tone.Hex("2C1E7E"), Tone.Hex("0E0838"));
        }
        // The cord runs along the right side of the outermost fold, where to is 1; change both
        // together.
        c.Trace($"240,-40! 206,360 84,800!", Tone.Hex("FFC85A"), 8);
        c.Trace($"84,800! 150,1130!", Tone.Hex("FFC85A"), 8);
    }

    /// <summary>Somebody in the warm dark behind a rail, lit from the stage; now and then one cheers.</summary>
    void Guest(SKCanvas c, float x, float y, float size) => c.Move(x, y, () =>
    {
        // Next leaves out its upper bound: tall is -7 to 7, lean -4 to 4, and one guest in five
        // cheers. As y grows downwards, a positive tall makes a guest shorter.
        var (tall, lean, cheers) = (Dice.Next(-7, 8), Dice.Next(-4, 5), Dice.Next(5));
        var cloth = Tone.Hex(Dice.Next(4) switch { 0 => "4A1E6A", 1 => "2A2484", 2 => "5A2458", _ => "1E1A5E" });
        var (skin, hair) = (Tone.Hex(Dice.Next(3) switch { 0 => "8A5A8A", 1 => "B07A94", _ => "6A4478" }), Tone.Hex(Dice.Next(3) == 0 ? "5A3A6A" : "1A1044"));
        if (cheers == 0) c.Trace($"14,0 24,{-34 + tall} 20,{-62 + tall}", skin, 6);
        using var shoulders = Curve.Closed($"-21,16! -20,-6 -9,{-14 + tall} 9,{-14 + tall} 20,-6 21,16!");
        c.Fill(shoulders, cloth.Mix(Tone.Hex("FF9A6A"), .3f), cloth);
        // Hair first, then a smaller face set 4 lower: both end at the same chin, and hair shows
        // above and beside it.
        c.Spot(lean, -28 + tall, 12, 14, hair, .86f);
        c.Spot(lean + 1, -24 + tall, 8.5f, 10, skin, .84f);
    }, size);

    /// <summary>Boards on which the light lies in a round, with a row of lamps along them.</summary>
    static void Floor(SKCanvas c)
    {
        const float top = 1090;
        Mass(c, $"-40,{top}! 1000,{top}! 1000,1400! -40,1400!", "3A1848", "120624");
        // The seams are 62 apart at the back and 150 at the front, so they run towards one point,
        // near (480, 872), and the boards seem to recede.
        for (var i = -9; i <= 9; i++) c.Trace($"{480 + i * 62},{top}! {480 + i * 150},1400!", Tone.Hex("0E0420").Fade(.7f), 4);
        c.Layer(SKBlendMode.Screen, () =>
        {
            using var round = Curve.Oval(470, 1230, 500, 112);
            c.Fill(round, Tone.Hex("FFC88A").Fade(.6f), Tone.Hex("FF8A6A").Fade(.5f));
        }, 7);
        c.Spot(400, 1270, 380, 60, Tone.Hex("1A0828").Fade(.6f), .3f);
        c.Trace($"-40,{top}! 1000,{top}!", Tone.Hex("E8A84A"), 8);
        for (var x = 20; x < Width; x += 74)
        {
            c.Glow(x, top - 14, 50, Tone.Hex("FFC06A"));
            c.Spot(x, top - 12, 13, 12, Tone.Hex("FFF4D0"), .8f);
        }
    }

    /// <summary>Velvet gathered at both its ends, with a gold fringe.</summary>
    static void Swag(SKCanvas c, float x, float low)
    {
        using var swag = Curve.Closed($"{x - 136},-40! {x + 136},-40! {x + 118},{low * .45f} {x},{low} {x - 118},{low * .45f}");
        // The gold goes before the velvet, which covers the inner half of both strokes: 13 of the
        // 26 remain outside, the outermost 8 of them dark.
        c.Line(swag, Tone.Hex("C8842E"), 26);
        c.Line(swag, Tone.Hex("FFD88A"), 10);
        c.Fill(swag, new SKPoint(x - 60, -40), new SKPoint(x + 40, low), Tone.Hex("140E48"), Tone.Hex("5038B0"), Tone.Hex("261A70"));
        // The creases sag to a quarter, a half and three quarters of low: about 32, 65 and 97 for
        // a swag of 130.
        for (var fold = 1; fold < 4; fold++)
            c.Trace($"{x - 126},-40 {x - 70},{low * fold * .2f} {x},{low * fold * .25f} {x + 70},{low * fold * .2f} {x + 126},-40",
                Tone.Hex("140C48").Fade(.7f), 4);
    }

    /// <summary>Petals whirl out of her rose, round behind her, and towards us before her hem.</summary>
    public override void Under(SKCanvas c, SKImage figure) =>
        new Swarm("330,110 520,170 700,330 850,520 900,720 900,900", [30, 50, 66, 76, 84, 90], 60) { Size = .32f }.Draw(c, 4, _ => Petal(c, 0, 0, 1, 0));

    /// <summary>Roses are thrown to her.</summary>
    public override void Before(SKCanvas c)
    {
        // The petal is drawn one unit big at the origin, as the swarm gives each its place and
        // size.
        new Swarm("930,960 860,1120 660,1240 420,1290 180,1270 -20,1180", [80, 84, 80, 76, 70, 60], 20) { Size = .42f }.Draw(c, 5, _ => Petal(c, 0, 0, 1, 0));
        Near(c, () =>
        {
            foreach (var (x, y, size, turn) in new[] { (40f, 1310f, 80f, 60f), (920, 1310, 96, -50), (930, 1010, 60, 20) }) Petal(c, x, y, size, turn);
        }, 4);
        // the lamps along the edge of the stage shine on her gown
        c.Layer(SKBlendMode.Screen, () => c.Glow(770, 1190, 420, Tone.Hex("D02440").Fade(.2f)));
        // These come after the red light, so it does not tint them as it does the large petals
        // above.
        foreach (var (x, y, size, turn) in new[] { (40f, 590f, 24f, 130f), (900, 250, 30, 60), (846, 130, 22, 200), (90, 767, 46, 62) })
            Petal(c, x, y, size, turn);
    }

    /// <summary>A petal of a rose, curled at its edge.</summary>
    static void Petal(SKCanvas c, float x, float y, float size, float turn) => c.Move(x, y, () =>
    {
        // The outline is about one unit wide and two high, so size 96 gives a petal some 100 by
        // 180 pixels.
        using var petal = Curve.Closed($"0,1! -.36,.42 -.52,-.3 -.34,-.84 0,-.7 .34,-.88 .54,-.3 .38,.42");
        c.Fill(petal, Tone.Hex("FFA0A8"), Tone.Hex("F03A56"), Tone.Hex("8A0E34"));
        // Its first four points are those of the petal, which keeps the curl on the left edge;
        // move them in both.
        using var fold = Curve.Closed($"0,1! -.36,.42 -.52,-.3 -.34,-.84! -.22,-.3 -.12,.3");
        c.Fill(fold, Tone.Hex("FFE4E0").Fade(.8f), Tone.Hex("C82848").Fade(.5f));
    }, size, turn);
}
