/*
 * Paints a street in fog round one light, _lamp, from which the fog, the beams and most of the
 * glows are measured, so these follow when it moves. Behind builds the scene from the sky forward,
 * ending with the fog and the beams over the houses. Under sends a swarm of moths along a path,
 * Upon lights the figure and then creases its sleeve, and Before tints the picture warm and cold
 * and adds the nearest moths. Moth draws at one size about its own middle, and each caller scales
 * it.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>An empty street at night, in fog that his lantern turns to gold.</summary>
sealed class FogGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    static readonly SKPoint _lamp = new(820, 490);

    public override GloryLight Light { get; } = new(Tone.Hex("FFB840"), Tone.Hex("4A5AC0"), new(.8f, -.5f)) { Rim = 2.6f, IsNear = true, IsDeep = true };

    public override Statue Statue(Suit suit) => new LanternStatue(suit);
    public override Statue OnCard(Suit suit) => new LanternStatue(suit, true);
    public override Flurry Flurry => new(_lamp, Flurry.Ember, ("FFF4C0", "FF9A3A")) { Glow = .7f, Size = 34 };
    public override float Halo => .1f;

    public override void Behind(SKCanvas c)
    {
        // the fog is gold round the lantern, and night where its light ends
        c.Wash(SKBlendMode.SrcOver, _lamp, 800, [.. new[] { "FFE49A", "F0A03C", "B8562E", "6A3870", "34307E", "1A1E62", "0E1044" }.Select(Tone.Hex)]);
        // The moon is painted next and hides the stars that fall behind it. The stones take from
        // Dice after these, so another number of stars changes their brightness too.
        for (var i = 0; i < 60; i++) c.Spot(Dice.Next(520), Dice.Next(330), 2 + Dice.Next(3), 2 + Dice.Next(3), Tone.White.Fade(.7f), .5f);
        Moon(c);
        Street(c, new(430, 960), 90, 520, "C86A4A", "F0A050");
        Street(c, new(570, 960), 110, 640, "D87A4A", "F8B45A");
        // The corners come as left foot, right foot, left top, right top. This wall runs away from
        // us towards x 330 and the next one towards 760, and both end at y 960, where the corners
        // of the road below have to meet them.
        new BrickHouse([new(-40, 1500), new(330, 960), new(-40, -300), new(330, 330)], _lamp, 15, 50).Draw(c, 3, 5);
        new BrickHouse([new(760, 960), new(1060, 1500), new(760, 500), new(1060, 200)], _lamp, 9, 40).Draw(c, 2, 4);
        using (var way = Geo.Poly(0, new(330, 960), new(760, 960), new(1250, 1500), new(-190, 1500)))
        {
            c.Fill(way, Tone.Hex("F8A850"), Tone.Hex("8A3E5A"), Tone.Hex("1A1A50"));
            c.Inside(way, () => Stones(c));
        }
        // From the furthest to the nearest. A post is 340 long before scaling, so the feet come
        // down the street at about 971, 1003, 1054 and 1137.
        foreach (var (x, y, size) in new[] { (772f, 876f, .28f), (796, 860, .42f), (838, 830, .66f), (916, 780, 1.05f) }) Streetlamp(c, x, y, size);
        foreach (var (x, y, rx, ry) in new[] { (560f, 520f, 420f, 50f), (780, 700, 460, 70), (420, 860, 460, 60), (150, 420, 260, 40) })
            c.Spot(x, y, rx, ry, Tone.Hex("FFE0A0").Fade(.4f), .1f);
        // an arm before it would be blue on blue
        c.Glow(40, 690, 330, Tone.Hex("B0A4FF").Fade(.95f));
        c.Glow(130, 1150, 360, Tone.Hex("FFC4B8").Fade(.9f));
        Beams(c, _lamp, Tone.Hex("FFD88A").Fade(.4f), (40, 9), (64, 7), (90, 10), (16, 6), (118, 8), (-14, 8));
    }

    /// <summary>It has just risen above the roofs, and is still warm below.</summary>
    static void Moon(SKCanvas c)
    {
        const float radius = 280;
        c.Move(392, 318, () =>
        {
            c.Layer(SKBlendMode.Screen, () => c.Glow(0, 0, radius * 1.5f, Tone.Hex("8A7AF0").Fade(.6f)));
            using var moon = Geo.Disc(0, 0, radius);
            c.Fill(moon, new SKPoint(0, -radius), new SKPoint(0, radius), Tone.Hex("D6DAFF"), Tone.Hex("FFEFD0"), Tone.Hex("FFB470"));
            c.Inside(moon, () =>
            {
                foreach (var (x, y, r) in new[] { (-150f, -120f, 60f), (-210, 30, 40), (120, -200, 46), (200, -60, 74), (230, 90, 36), (-60, -240, 30) })
                    c.Spot(x, y, r, r * .9f, Tone.Hex("B8A4D8").Fade(.5f), .8f);
            });
        });
    }

    /// <summary>They are wet, and shine where the lantern is.</summary>
    void Stones(SKCanvas c)
    {
        // The power of 1.9 makes the rows deepen towards us: the first is about 3.4 deep, the last
        // 62, ending at 1400. After the joints are taken off, only .4 is left of the first, so
        // with more rows its stones would turn inside out.
        for (var row = 0; row < 13; row++)
        {
            var (back, front) = (960 + 440 * MathF.Pow(row / 13f, 1.9f), 960 + 440 * MathF.Pow((row + 1) / 13f, 1.9f));
            // Stones are one unit apart with .07 left free at either end. Every other row is moved
            // by half a stone, so that the joints don't run through.
            for (var i = -9; i <= 9; i++)
            {
                var (left, right) = (i + row % 2 * .5f + .07f, i + row % 2 * .5f + .93f);
                using var stone = Geo.Poly(0, On(left, back + 1), On(right, back + 1), On(right, front - 2 - row * .5f), On(left, front - 2 - row * .5f));
                c.Fill(stone, Tone.Hex("FFD08A").Fade(.2f + .4f * Dice.NextSingle()), Tone.Hex("3A2A6A").Fade(.3f));
                c.Line(stone, Tone.Hex("2A1A4A").Fade(.5f), 3);
            }
        }

        // 545 is the middle of the road's far edge, 330 to 760. A stone is 30 wide there and about
        // 188 at y 1400.
        static SKPoint On(float stone, float y) => new(545 + stone * (30 + (y - 960) * .36f), y);
    }

    /// <summary>One of those that he has lit already.</summary>
    static void Streetlamp(SKCanvas c, float x, float y, float size) => c.Move(x, y, () =>
    {
        c.Trace($"0,0! 0,340!", Tone.Hex("2A1E54"), 12);
        c.Part($"-24,-40! 24,-40! 16,6! -16,6!", Shades.Of(Tone.Hex("FFE08A")), 0);
        c.Part($"-32,-40! 0,-72 32,-40!", Shades.Of(Tone.Hex("2A1E54")), 0);
        c.Layer(SKBlendMode.Screen, () => c.Glow(0, -20, 130, Tone.Hex("FFB84A").Fade(.9f)));
    }, size);

    static void Street(SKCanvas c, SKPoint foot, float half, float tall, string low, string high)
    {
        // Its walls go 60 below the foot, so that the road, painted later, covers their lower edge
        // and no gap shows.
        using var house = Geo.Poly(0, new(foot.X - half, foot.Y + 60), new(foot.X - half, foot.Y - tall * .7f), new(foot.X, foot.Y - tall),
            new(foot.X + half, foot.Y - tall * .7f), new(foot.X + half, foot.Y + 60));
        c.Fill(house, Tone.Hex(high), Tone.Hex(low));
    }

    public override void Upon(SKCanvas c)
    {
        // the lantern shines on the side of him that it hangs on
        c.Glow(_lamp.X - 90, _lamp.Y + 230, 410, Tone.Hex("FFDC90").Fade(.7f));
        c.Glow(_lamp.X - 210, _lamp.Y - 70, 200, Tone.Hex("FFDC90").Fade(.8f));
        Folds(c);
    }

    /// <summary>Moths follow the light: they come from far behind him, and the nearest fly past us.</summary>
    public override void Under(SKCanvas c, SKImage figure) =>
        new Swarm("700,60 520,70 330,50 170,130 80,300 50,470 40,620", [26, 34, 44, 54, 64, 72, 80], 13) { Strays = 50 }.Draw(c, 3, _ => Small(c));

    /// <summary>
    /// A moth is 116 wide from wing to wing, and this brings it down to about 1.4. The swarm is
    /// given this small one and has sizes of its own.
    /// </summary>
    static void Small(SKCanvas c) => c.Move(0, 0, () => Moth(c), .012f);

    /// <summary>The sleeve with the hat is pulled from the crook of his arm, and each fold is lit by the moon.</summary>
    void Folds(SKCanvas c) => c.Move(Face.X, Face.Y, () =>
    {
        var shade = Tone.Hex("0A0A3A");
        // The type is written out because new[] would make these plain strings, and a string
        // doesn't convert to FormattableString.
        foreach (var fold in new FormattableString[] { $"-230,284 -276,316 -330,322", $"-228,288 -250,336 -290,370", $"-222,290 -208,330 -216,374",
            $"-236,276 -262,240 -304,224" })
        {
            // The pale edge lies up and to the left of the fold. It has to come first, so that the
            // broad shade and then the thin crease cover the part of it that overlaps them.
            c.Layer(SKBlendMode.SrcOver, () => c.Move(-5, -11, () => c.Stroke(fold, 15, Tone.Hex("E8EEFF").Fade(.5f), .2f, 0)), 3);
            c.Layer(SKBlendMode.SrcOver, () => c.Stroke(fold, 20, shade.Fade(.8f), .14f, 0), 2);
            c.Stroke(fold, 5, shade.Mix(Tone.Night, .5f).Fade(.8f), .2f, 0);
        }
    });

    public override void Before(SKCanvas c)
    {
        // whatever is near the lantern is golden
        c.Layer(SKBlendMode.SoftLight, () =>
            c.Wash(SKBlendMode.SrcOver, _lamp, 560, Tone.Hex("FFD060").Fade(.7f), Tone.Hex("FFC050").Fade(.36f), Tone.Hex("FFC050").Fade(0)));
        // also the cheek that is turned to it, and the collar below
        c.Layer(SKBlendMode.Multiply, () => c.Glow(Face.X + 118, Face.Y + 70, 140, Tone.Hex("FFB45A").Fade(.9f)));
        c.Layer(SKBlendMode.Screen, () => c.Glow(Face.X + 108, Face.Y + 74, 90, Tone.Hex("FFA83A").Fade(.36f)));
        // and the night blue on the far side
        c.Wash(SKBlendMode.Multiply, new SKPoint(60, 690), new SKPoint(470, 560), Tone.Hex("D0C8FF"), Tone.White);
        // The lamp's glow comes after the blue wash, which would otherwise darken it where they
        // meet.
        c.Layer(SKBlendMode.Screen, () =>
        {
            c.Glow(_lamp.X, _lamp.Y, 250, Tone.Hex("FFB84A").Fade(.5f));
            c.Glow(_lamp.X, _lamp.Y, 130, Tone.Hex("FFC86A").Fade(.3f));
        });
        // the lantern's light lies at the foot of his eyes
        foreach (var (x, y, size) in new[] { (-29f, 38f, 1f), (64, 31, .75f) })
            c.Move(Face.X + x, Face.Y + y, () =>
                c.Layer(SKBlendMode.SrcOver, () => c.Stroke($"-12,4 -5,10 4,11 13,3", 6, Tone.Hex("FFD070").Fade(.9f), .5f, 0), 1), size);
        foreach (var (x, y, size, turn) in new[] { (640f, 262f, .66f, -34f), (628, 536, .5f, 62), (896, 244, .86f, 24), (70, 1010, 1.1f, 30),
            (190, 1180, 1.3f, -24) })
            c.Move(x, y, () => Moth(c), size, turn);
        // The last moth is the nearest: at twice its size it spans about 232 units, and it lies
        // over everything else.
        Near(c, () => c.Move(40, 1310, () => Moth(c), 2, 40), 3);
    }

    /// <summary>Light shines through its wings. It is about a hundred units wide.</summary>
    static void Moth(SKCanvas c)
    {
        var line = Tone.Hex("6A2E4A");
        // From the body to the tip of the wing. The glow and the body take their colours from here
        // by index, so the order matters beyond the wings.
        SKColor[] light = [.. new[] { "FF9A3A", "FFE08A", "FFF8D8" }.Select(Tone.Hex)];
        c.Layer(SKBlendMode.Screen, () => c.Glow(0, 0, 90, light[0].Fade(.6f)));
        foreach (var side in new[] { -1, 1 })
        {
            // The lower wing is filled first and the upper one overlaps it. side mirrors each x,
            // so both halves come from one set of points.
            using var low = Curve.Closed($"{side * 3},4! {side * 26},8 {side * 38},30 {side * 24},44 {side * 8},30!");
            using var high = Curve.Closed($"{side * 3},-8! {side * 30},-36 {side * 58},-34! {side * 56},-8 {side * 34},10 {side * 4},6!");
            foreach (var wing in new[] { low, high })
            {
                c.Fill(wing, default, new SKPoint(side * 56, 0), light);
                c.Line(wing, line, 3);
            }
            foreach (var (x, y) in new[] { (48, -26), (50, -12) })
                c.Stroke($"{side * 6},-4 {side * x * .6f},{y * .8f} {side * x},{y}", 2.4f, line.Fade(.6f), .2f);
            using var eye = Geo.Disc(side * 34, -14, 6);
            c.Fill(eye, line);
            c.Stroke($"{side * 2},-18 {side * 10},-32 {side * 20},-38", 2.6f, line, .3f);
        }
        // The body comes last, over the roots of the wings, which start 3 from the middle.
        using var body = Geo.Oval(0, 4, 6, 24);
        c.Fill(body, light[1], light[0].Mix(line, .4f));
        c.Line(body, line, 2.6f);
    }
}
