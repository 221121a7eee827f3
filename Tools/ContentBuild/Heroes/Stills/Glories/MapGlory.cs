/*
 * Paints a landscape laid out in map coordinates, x across and far into the distance, which Seen
 * turns into picture points. Behind tilts the whole of World, which works from sky and hills over
 * folded fields, ways, river and quay to the houses, and then adds light and haze. RiverAt and
 * QuayAt give the line of the water to several steps, so a change there moves river, boats, paving
 * and the gap between the houses together. Under, Before and Butterfly work in picture coordinates
 * instead, for the shadow below the figure and for what is near.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>High above a map that has become real: houses stand up from the folded paper, as far as one can see.</summary>
sealed class MapGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    /// <summary>
    /// Seen divides by far, so far must stay above 0. The ground comes to y = 330 + 300000 / far:
    /// 1330 at far 300, 630 at 1000, and ever closer to the horizon at 330 beyond that.
    /// </summary>
    const float Horizon = 330, Height0 = 300, Focus = 1000;

    public override GloryLight Light { get; } = new(Tone.Hex("FFF2C0"), Tone.Hex("6A8AD0"), new(-.6f, -.8f)) { Depth = .3f };
    public override Statue Statue(Suit suit) => new ButterflyStatue(suit);
    public override Statue OnCard(Suit suit) => new ButterflyStatue(suit) { Wings = (.89f, 9) };
    public override (float X, float Y, float Size)[] Gleams => [(81, 1262, 36)];
    public override Flurry Flurry => new(Face, Flurry.Petal, ("FFF8D8", "E8B05A"), ("FFC04A", "D8602A")) { Size = 44 };
    public override Statue Blow(Suit suit) => new ButterflyStatue(suit, true);
    public override Statue Shadow(Suit suit) => new ButterflyStatue(suit, true) { Wings = (1.35f, -8) };
    public override int Dust => 0;
    public override float Brush => -6;
    public override float Halo => .12f;

    /// <summary>
    /// The inner move takes back the outer one, so World draws in plain picture coordinates while
    /// scale and turn act about the point 480,500, which stays in place.
    /// </summary>
    public override void Behind(SKCanvas c) => c.Move(480, 500, () => c.Move(-480, -500, () => World(c)), 1.12f, -9);

    void World(SKCanvas c)
    {
        Sky(c, "0E6AA8", "3AB0D0", "B8F0E0", "FFF6D0");
        Disc(c, 190, 210, 74, Tone.Hex("FFFBE0"), Tone.Hex("FFD88A"), .8f);
        Puffs(c, "6AC0D8", "D8F8F4", "FFFFFF", (620, 250, 70), (720, 210, 90), (830, 250, 80), (930, 280, 60), (60, 290, 50), (140, 300, 40));
        Mass(c, $"-200,{Horizon + 8}! -40,270 60,300 160,240 300,310 420,280 560,316 700,250 820,300 960,230 1160,{Horizon + 8}!", "8AD0D0", "CFEFDC");
        // The far edge comes to y 335, which overlaps the foot of the hills at 338.
        Land(c, -9000, 9000, 250, 60000, "8AE0D0", "CFEFDC");
        // the paper is folded, so that every second field lies in the shade
        for (var row = 9; row >= 0; row--)
            for (var column = -6; column < 6; column++)
            {
                // For negative sums the remainder is -1 and not 1, so the test must be against 0.
                // Row 0 with column -1 gives -1 and falls in the shade, next to the light column
                // 0.
                var shade = (row + column) % 2 == 0 ? "FFF8E0" : "EFDDB4";
                Land(c, column * 640, column * 640 + 640, 300 + row * 640, 940 + row * 640, shade, shade);
            }
        // These points are places on the map: their Y is the distance, not a height in the
        // picture.
        foreach (var at in new[] { -1900f, -1250, -620, 660, 1300, 1950 }) Way(c, new(at, 300), new(at, 6700), 36);
        foreach (var at in new[] { 620f, 1260, 1900, 2540, 3820, 5100 }) Way(c, new(-3800, at), new(3800, at), 36);
        River(c);
        Paving(c);
        // Rows run from far 6300 down to 380, so nearer houses cover further ones. The shift of at
        // most 59 is less than the 185 between rows and cannot upset that order. Places within 240
        // of the middle of the river are left out, and of the others about two in three get a
        // house.
        foreach (var far in Enumerable.Range(0, 33).Select(i => 6300 - i * 185f))
            for (var x = -3200f; x < 3200; x += 150)
                if (MathF.Abs(x - RiverAt(far)) > 240 && Dice.Next(9) > 2) House(c, x + Dice.Next(70), far + Dice.Next(60), 90 + Dice.Next(50),
                    60 + Dice.Next(130));
        Square(c);
        Dapple(c);
        // far off the air is thick
        c.Wash(SKBlendMode.SrcOver, new SKPoint(0, Horizon), new SKPoint(0, Horizon + 210), Tone.Hex("CFF4EA").Fade(.85f), Tone.Hex("CFF4EA").Fade(0));
        // White changes nothing under Multiply, so the shade begins at 900 and deepens down to
        // 1400.
        c.Wash(SKBlendMode.Multiply, new SKPoint(0, 900), new SKPoint(0, 1400), Tone.White, Tone.Hex("9AB0E0"));
    }

    /// <summary>The quay is laid with small stones in rings round its middle, up to a kerb along the water.</summary>
    static void Paving(SKCanvas c)
    {
        // A generator of its own with a fixed seed gives the same stones each time and takes no
        // draws from Dice, which would alter whatever is drawn by chance after it.
        var dice = new Random(7);
        // Forty steps of 10 run from far 250 to 640, the same two distances that close the mortar
        // on its left side.
        SKPoint[] edge = [.. Enumerable.Range(0, 40).Select(static i => Seen(QuayAt(250 + i * 10), 250 + i * 10))];
        using (var mortar = Geo.Poly(0, [Seen(-700, 250), .. edge, Seen(-700, 640)])) c.Fill(mortar, Tone.Hex("C0A0A4"));
        string[] quarries = ["FFF0D0", "F4D8B4", "E8C8B0", "D8C4D0", "FFE4B8"];
        for (var ring = 0; ring < 26; ring++)
        {
            // The first ring starts just outside the rose, whose radius is 150. The count grows
            // with the radius to keep the stones alike: 51 at radius 152 and 196 at 577, both
            // about 18.5 wide.
            var radius = 152 + ring * 17f;
            var count = (int)(radius * .34f);
            for (var i = 0; i < count; i++)
            {
                // Odd rings are turned by half a stone, so that their joints do not line up with
                // those of the next ring.
                float From(float share) => (i + ring % 2 * .5f + share) / count * MathF.Tau;
                var middle = OnSquare(From(.5f), radius + 8);
                // The test looks at the middle of a stone alone, so the outline along the water is
                // uneven until the kerb covers it.
                if (middle.Far < 250 || middle.X > QuayAt(middle.Far) - 10) continue;
                using var stone = Geo.Poly(0, Laid(From(.06f), radius + 1), Laid(From(.94f), radius + 1), Laid(From(.94f), radius + 15),
                    Laid(From(.06f), radius + 15));
                var tone = Tone.Hex(quarries[dice.Next(quarries.Length)]);
                c.Fill(stone, tone.Mix(Tone.White, .3f), tone.Mix(Tone.Hex("A87A80"), .25f * dice.NextSingle()));
                c.Line(stone, Tone.Hex("8A6A78").Fade(.7f), 2.4f);
            }
        }
        for (var far = 250f; far < 900; far += 26)
        {
            // Each corner asks for the quay at its own distance, so the kerb stones follow the
            // bend of the water.
            SKPoint On(float off, float at) => Seen(QuayAt(at) + off, at);
            using var kerb = Geo.Poly(0, On(-26, far + 1), On(0, far + 1), On(0, far + 25), On(-26, far + 25));
            c.Fill(kerb, Tone.Hex("FFFAEC"), Tone.Hex("E0C8C0"));
            c.Line(kerb, Tone.Hex("7A5A70"), 2.4f);
        }

        static SKPoint Laid(float turn, float radius)
        {
            var (x, far) = OnSquare(turn, radius);
            return Seen(x, far);
        }
    }

    /// <summary>Where the water begins. The quay juts out below her, so that both her feet are over stone.</summary>
    static float QuayAt(float far) => RiverAt(far) - 190 + 250 * MathF.Exp(-MathF.Pow((far - 320) / 150, 2));

    /// <summary>A place on the map, round the rose of the winds.</summary>
    static (float X, float Far) OnSquare(float turn, float radius) => (-170 + radius * MathF.Cos(turn), 400 + radius * .42f * MathF.Sin(turn));

    /// <summary>Right below her is the square of the harbour, with the rose of the winds in its pavement.</summary>
    static void Square(SKCanvas c)
    {
        // The same middle and flattening as in OnSquare. Change them in both places, or the rings
        // of paving no longer lie round the rose.
        const float middle = -170, far = 400, flat = .42f;
        // Full discs from large to small: each leaves a rim of the one before, so the order
        // matters.
        foreach (var (radius, tone) in new[] { (150f, "F0A03A"), (134, "FFF8E0"), (96, "2AA0A8"), (84, "FFF8E0") })
        {
            using var ring = Geo.Poly(0, [.. Enumerable.Range(0, 48).Select(i => Seen(middle + radius * MathF.Cos(i * .1309f),
                far + radius * flat * MathF.Sin(i * .1309f)))]);
            c.Fill(ring, Tone.Hex(tone));
        }
        for (var i = 0; i < 16; i++)
        {
            // Two halves make one point, and the whole-number division pairs them: 4 and 5 both
            // give point 2, at a quarter turn and 130 long. Even points are long, odd ones short,
            // and the halves differ in tone, which makes them look folded.
            var (turn, reach) = (i / 2 * .7854f, i / 2 % 2 == 0 ? 130f : 76);
            using var point = Geo.Poly(0, At(turn, reach), At(turn + (i % 2 == 0 ? .39f : -.39f), 26), Seen(middle, far));
            c.Fill(point, Tone.Hex(i % 2 == 0 ? "E0503A" : "A82A3A"));
        }

        SKPoint At(float turn, float reach) => Seen(middle + reach * MathF.Cos(turn), far + reach * flat * MathF.Sin(turn));
    }

    /// <summary>From a place on the map to the picture.</summary>
    static SKPoint Seen(float x, float far) => new(480 + x * Focus / far * .62f, Horizon + Height0 * Focus / far);

    static void Land(SKCanvas c, float left, float right, float near, float far, string top, string bottom)
    {
        using var land = Geo.Poly(0, Seen(left, far), Seen(right, far), Seen(right, near), Seen(left, near));
        c.Fill(land, Tone.Hex(top), Tone.Hex(bottom));
    }

    static void Way(SKCanvas c, SKPoint from, SKPoint to, float half)
    {
        // The width goes across the way: in x if it runs into the distance, otherwise in far. That
        // suits just these two directions.
        var side = from.X == to.X ? new SKPoint(half, 0) : new SKPoint(0, half);
        using var way = Geo.Poly(0, Seen(from.X - side.X, from.Y - side.Y), Seen(from.X + side.X, from.Y + side.Y), Seen(to.X + side.X, to.Y + side.Y),
            Seen(to.X - side.X, to.Y - side.Y));
        c.Fill(way, Tone.Hex("F0A03A"));
    }

    /// <summary>
    /// The middle of the water. It lies at 180 for far 300, swings out to 1080 near far 2340 and
    /// then back to the left.
    /// </summary>
    static float RiverAt(float far) => 180 + 900 * MathF.Sin((far - 300) / 1300);

    static void River(SKCanvas c)
    {
        SKPoint[] left = [.. Enumerable.Range(0, 60).Select(i => Seen(RiverAt(300 + i * 110) - 190, 300 + i * 110))];
        SKPoint[] right = [.. Enumerable.Range(0, 60).Select(i => Seen(RiverAt(300 + i * 110) + 190, 300 + i * 110))];
        // The right bank is taken backwards, so the outline goes up one side and down the other
        // without crossing itself.
        using var river = Geo.Poly(0, [.. left, .. right.Reverse()]);
        c.Fill(river, Tone.Hex("7AE0E0"), Tone.Hex("2A8AC0"));
        c.Line(river, Tone.White.Fade(.7f), 4);
        foreach (var (off, far) in new[] { (70f, 430f), (60, 960), (-20, 1500) })
        {
            // Boats shrink with distance as the ground does: the scale is about 1.63 at far 430
            // and .47 at 1500.
            var (at, size) = (Seen(RiverAt(far) + off, far), Focus / far);
            c.Move(at.X, at.Y, () =>
            {
                c.Spot(0, 5, 60, 9, Tone.White.Fade(.6f), .4f);
                c.Part($"-34,-6! 36,-6! 22,10! -22,10!", Shades.Of(Tone.Hex("E0503A")));
                c.Part($"0,-72! 34,-12! 0,-12!", Shades.Of(Tone.White));
                c.Part($"-4,-60! -4,-12! -28,-12!", Shades.Of(Tone.Hex("FFE0A0")));
            }, size * .7f);
        }
    }

    void House(SKCanvas c, float x, float far, float wide, float tall)
    {
        // Both feet share one distance and so one height in the picture. size is the number of
        // picture units to one on the map: at far 1000 it is .62, and a house 100 wide comes out
        // 62 wide.
        var (left, right, size) = (Seen(x - wide / 2, far), Seen(x + wide / 2, far), Focus / far * .62f);
        var (top, roof) = (left.Y - tall * size, tall * size * .2f + wide * size * .42f);
        // The shadow falls to the right, which fits the sides facing left being the lit ones
        // below.
        using var shadow = Geo.Poly(0, left, right, right + new SKPoint(wide * size * .9f, wide * size * .2f),
            left + new SKPoint(wide * size * .9f, wide * size * .2f));
        c.Fill(shadow, Tone.Hex("5A4A8A").Fade(.35f));
        // one sees a little of the side that looks towards the middle of the picture, and the roof that slopes to it
        var inner = left.X + right.X < 960 ? right : left;
        // back goes 8 hundredths of the way to the point 480,330, where the lines into the
        // distance meet. An inner foot at 780,630 gives -24,-24.
        SKPoint back = new((480 - inner.X) * .08f, (Horizon - inner.Y) * .08f), eaves = new(inner.X, top), ridge = new((left.X + right.X) / 2, top - roof);
        var tone = Tone.Hex(Dice.Next(6) switch { 0 => "F0703A", 1 => "2AA0A8", 2 => "F0B03A", 3 => "3A7AC0", _ => "E0503A" });
        var isLit = inner == left;
        using var side = Geo.Poly(0, inner, eaves, eaves + back, inner + back);
        c.Fill(side, isLit ? Tone.Hex("FFF4DC") : Tone.Hex("D4BED4"));
        using var slope = Geo.Poly(0, eaves, ridge, ridge + back, eaves + back);
        c.Fill(slope, isLit ? tone.Mix(Tone.Hex("FFE9B0"), .35f) : tone.Mix(Tone.Night, .2f));
        // The front comes last and covers the joints with side and roof. Its seed is made from the
        // place, so the same place gives the same seed.
        new TownHouse(new(left.X, top, right.X, left.Y), roof, size, tone, new Random((int)(x * 7 + far))).Draw(c);
    }

    /// <summary>Her toes touch the quay, where her shadow has wings.</summary>
    public override void Under(SKCanvas c, SKImage figure) => c.Layer(SKBlendMode.Multiply, () =>
    {
        foreach (var (x, y) in new[] { (622f, 1308f), (890, 1228) }) c.Spot(x, y, 104, 30, Tone.Hex("2E2470"), .5f);
        foreach (var (x, y) in new[] { (584f, 1330f), (866, 1222) }) c.Spot(x, y, 62, 17, Tone.Hex("181040"), .75f);
        c.Translate(600, 1276);
        // From here on the shadow is drawn in units of 250 by 70, which lays the wings flat on the
        // ground. The spots above need picture coordinates and must come before.
        c.Scale(250, 70);
        foreach (var side in new[] { -1, 1 })
            c.Move(0, 0, () =>
            {
                using var wings = Curve.Closed($"0,-.2! .3,-.78 .96,-1 1.12,-.5 .74,-.02! .92,.34 .7,.82 .3,.66 0,.3!");
                c.Fill(wings, Tone.Hex("A098D4"));
            }, mirror: side < 0);
    }, 4);

    /// <summary>Butterflies rise with her, small where they leave the roofs and large beside her.</summary>
    public override void Before(SKCanvas c)
    {
        // the sun stands behind her and shines through the wing
        c.Layer(SKBlendMode.SoftLight, () => c.Spot(150, 290, 330, 360, Tone.Hex("FFE06A").Fade(.62f), .1f));
        Branch(c);
        foreach (var (x, y, size, turn, open) in new[] { (906f, 1066f, 38f, -30f, .9f), (880, 920, 56, 30, .6f) }) Butterfly(c, x, y, size, turn, open);
        Butterfly(c, 318, 1338, 84, 24, .8f);
        Butterfly(c, 972, 1352, 84, -26, .55f);
    }

    /// <summary>The sun falls through a tree above us, in round spots on the cool pavement.</summary>
    void Dapple(SKCanvas c) => c.Layer(SKBlendMode.SoftLight, () =>
    {
        // The fill covers everything drawn so far, sky and houses too. Under SoftLight its red
        // below one half darkens and its blue above one half brightens, which cools whatever the
        // spots do not reach.
        c.DrawColor(Tone.Hex("6A78B4"));
        for (var i = 0; i < 60; i++)
        {
            SKPoint at = new(Dice.Next(1060) - 50, 640 + Dice.Next(760));
            // Squaring the draw favours small spots: half of them stay below 29.5, though the
            // largest come near 70.
            var size = 16 + 54 * MathF.Pow(Dice.NextSingle(), 2);
            c.Spot(at.X, at.Y, size * 1.3f, size * .8f, Tone.Hex("FFF4B0"), .8f);
        }
    });

    /// <summary>The branch hangs close before the lens.</summary>
    void Branch(SKCanvas c) => Near(c, () =>
    {
        c.Stroke($"1010,-30 940,-16 880,-24 800,-10", 16, Tone.Hex("3A2A3A"), .2f, .4f);
        Strewn(c, new(790, -110, 1000, -6), 34, 40, Leaf, "2A5A50", "8AB85A");
        Strewn(c, new(925, -20, 1010, 90), 12, 36, Leaf, "3A6A50", "B0C860");
    }, 5);

    /// <param name="open">its wings, from 0 to 1</param>
    public static void Butterfly(SKCanvas c, float x, float y, float size, float turn, float open) => c.Move(x, y, () =>
    {
        var (dark, edge) = (Tone.Hex("5A1E2A"), Tone.Hex("FFF0C0"));
        // One wing is drawn twice, the second time mirrored. With open at .6 the mirrored side is
        // .6 wide and the other .72; at 0 the first vanishes while the second keeps .3.
        foreach (var side in new[] { -1, 1 })
            c.Move(0, 0, () =>
            {
                // the further wing is seen more from its side
                c.Scale(side < 0 ? open : open * .7f + .3f, 1);
                using var lower = Curve.Closed($"0,0! .5,.02 .86,.34 .72,.84 .3,.7 .04,.2");
                using var upper = Curve.Closed($"0,-.1! .26,-.8 .92,-1.08 1.14,-.5 .64,.04 .1,.08");
                foreach (var (wing, light, deep) in new[] { (lower, "FFC04A", "D8502A"), (upper, "FFE08A", "F0782A") })
                {
                    // Wings are drawn in units of size, so a line of .07 is about 6 wide on a
                    // butterfly of 84. The sign sends the deep tone upwards on the mirrored side
                    // and downwards on the other, so the two do not look alike.
                    c.Fill(wing, new SKPoint(0, 0), new SKPoint(1, side < 0 ? -.6f : .6f), Tone.Hex(light), Tone.Hex(deep));
                    c.Line(wing, dark, .07f);
                }
                foreach (var (toX, toY) in new[] { (.86f, -.84f), (.98f, -.44f), (.5f, -.74f), (.64f, .5f) })
                    c.Trace($".06,0! {toX * .9f},{toY * .9f}!", dark.Fade(.7f), .035f);
                foreach (var (dotX, dotY) in new[] { (.94f, -.78f), (1f, -.52f), (.68f, .66f) }) c.Spot(dotX, dotY, .06f, .06f, edge, .8f);
            }, mirror: side < 0);
        // The body follows both wings, so that it covers the seam where they meet.
        c.Trace($"0,-.34! 0,.42!", Tone.Hex("3A121A"), .12f);
        c.Trace($"-.16,-.72 -.08,-.5 0,-.3", Tone.Hex("3A121A"), .03f);
        c.Trace($".16,-.72 .08,-.5 0,-.3", Tone.Hex("3A121A"), .03f);
    }, size, turn);
}
