/*
 * Paints a night sky above banks of cloud, with the sleeper bedded between them. Behind works from
 * the far sky to the near bed, Under adds the clouds she sinks into and a shadow made from the
 * figure's own image, and Before lays clouds, sheep and light over her. The washes and glows in
 * Before are centred near the largest lantern that Behind hangs, so moving that star means moving
 * them too. HasMoon is read in Behind and has to be set before that runs.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A bed of clouds, and stars on strings.</summary>
sealed class DreamGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFF2C8"), Tone.Hex("7A78E0"), new(.6f, -.8f)) { Depth = .6f };
    public override Statue Statue(Suit suit) => new BolsterStatue();
    public override Statue OnCard(Suit suit) => new Sleeper();
    public override Flurry Flurry => new(Face, Flurry.Star, ("FFF8D0", "F0A84A"), ("E8D8FF", "9A7AE8")) { Size = 40, Twist = 90 };
    public override float Brush => -6;
    public override float Halo => .08f;
    public override int Dust => 0;

    /// <summary>It would outshine whoever stands before this sky in the films.</summary>
    public bool HasMoon { get; set; } = true;

    public override void Behind(SKCanvas c)
    {
        Sky(c, "080826", "1A1460", "4A2E9A", "8A4AB0");
        for (var i = 0; i < 90; i++) c.Spot(Dice.Next(Width), Dice.Next(1000), 2 + Dice.Next(3), 2 + Dice.Next(3), Tone.Hex("FFF0D0").Fade(.85f), .5f);
        // the way of milk
        Stream(c, "-80,250 200,180 420,60 700,-60", Tone.Hex("7A5AE0"), 90, 120, 100, 70);
        for (var i = 0; i < 9; i++) c.Sparkle(Dice.Next(Width), Dice.Next(760), 10 + Dice.Next(16));
        if (HasMoon) c.Move(420, 420, () => Crescent(c), turn: -66);
        foreach (var (x, y, r, turn) in new[] { (60f, 120f, 30f, -12f), (250, 60, 26, -6), (690, 84, 34, 14), (800, 270, 92, 10),
            (905, 440, 30, 4), (905, 90, 40, -14) })
            Lantern(c, x, y, r, turn);
        // The three banks go from far to near, each lower than the last and over its edge, and all
        // of them cover the moon and the lanterns where they meet.
        Bank(c, "F0B0D8", "9A58B8", "3A2080", (30, 800, 130), (190, 740, 100), (330, 800, 120), (700, 820, 110), (850, 740, 120), (985, 690, 130));
        Bank(c, "FFE0C8", "F08AA0", "8A3A98", (-20, 960, 170), (210, 990, 140), (420, 980, 150), (640, 960, 130), (860, 900, 150), (1000, 860, 130));
        // her bed
        Bank(c, "FFF0D8", "FFA8A8", "A850A8", (20, 1150, 150), (230, 1180, 130), (430, 1190, 140), (640, 1200, 130), (830, 1170, 150), (990, 1120, 130));
    }

    /// <summary>It bends round her head as a cradle's hood does.</summary>
    static void Crescent(SKCanvas c)
    {
        // The second disc has its centre 139 lower and a radius of 284. It leaves a crescent 185
        // thick at the top, and since it reaches past the first disc below, the shape is open
        // there, with its tips near y 172. The gradient ends at about that height, 165.
        const float radius = 330;
        using var disc = Geo.Disc(0, 0, radius);
        using var dark = Geo.Disc(0, radius * .42f, radius * .86f);
        // Op gives null when it can't work out the shape; the exception stops the drawing there
        // with a clear reason.
        using var moon = disc.Op(dark, SKPathOp.Difference) ?? throw new InvalidOperationException("a moon without a shape");
        c.Layer(SKBlendMode.Screen, () => c.Fill(moon, Tone.Hex("FF9A5A").Fade(.7f)), 40);
        c.Line(moon, Tone.Hex("A8506A"), 9);
        c.Fill(moon, new SKPoint(0, -radius), new SKPoint(0, radius * .5f), Tone.Hex("FFFBE0"), Tone.Hex("FFE08A"), Tone.Hex("FFA86A"));
        c.Inside(moon, () =>
        {
            foreach (var (x, y, r) in new[] { (-70f, -270f, 26f), (60, -240, 18), (130, -250, 30), (-190, -190, 22), (-20, -215, 12), (230, -130, 20) })
                c.Spot(x, y, r, r, Tone.Hex("F0A060").Fade(.5f), .8f);
        });
    }

    /// <summary>A soft one, which the night only tints.</summary>
    static void Bank(SKCanvas c, string light, string middle, string deep, params (float X, float Y, float Radius)[] heads) =>
        Puffs(c, Tone.Hex(middle).Mix(Tone.Hex(deep), .3f), Tone.Hex(middle).Mix(Tone.Hex(light), .45f), Tone.Hex(light), 0, heads);

    /// <summary>A star that shines, on its string.</summary>
    static void Lantern(SKCanvas c, float x, float y, float radius, float turn)
    {
        c.Trace($"{x},-20! {x},{y}!", Tone.Hex("FFE0A0").Fade(.7f), 3);
        c.Layer(SKBlendMode.Screen, () =>
        {
            // its light is gold close by, and takes the colour of the night further away
            c.Glow(x, y + radius, radius * 5, Tone.Hex("7A4AE8").Fade(.7f));
            c.Glow(x, y + radius, radius * 2.4f, Tone.Hex("FFA040").Fade(.8f));
        });
        // The outer move turns about the end of the string and the inner one lowers the star, so
        // it swings as it hangs. The other way round, it would only spin about its own middle.
        c.Move(x, y, () => c.Move(0, radius * .9f, () => GoldenStar(c, radius)), turn: turn);
    }

    public static void GoldenStar(SKCanvas c, float radius)
    {
        using var star = Geo.Star(0, 0, radius, 5, .54f, radius * .16f);
        c.Line(star, Tone.Hex("B85A3A"), radius * .1f);
        c.Fill(star, Tone.Hex("FFFBE0"), Tone.Hex("FFD45A"), Tone.Hex("FF9A4A"));
        // each point has a lit side
        for (var i = 0; i < 5; i++)
            c.Move(0, 0, () =>
            {
                // One half of a point, from the middle to near its tip and back towards the notch.
                // (.3, -.42) lies at about 36 degrees, half the 72 between two points, and five
                // turns of 72 shade the same half of each.
                using var side = Curve.Poly(0, 0, 0, -radius * .9f, radius * .3f, -radius * .42f);
                c.Fill(side, Tone.Hex("FF8A3A").Fade(.3f));
            }, turn: i * 72);
    }

    /// <summary>She sinks into her bed, and her shadow lies on it.</summary>
    public override void Under(SKCanvas c, SKImage figure)
    {
        Bank(c, "FFE8EC", "F0A0D0", "9A58C0", (-10, 1230, 110), (130, 1240, 100), (270, 1250, 96), (420, 1270, 100), (560, 1280, 100), (700, 1280, 100));
        // The figure's outline is blurred, coloured and moved 14 left and 44 down. It has to
        // follow the bank, or the clouds would cover it.
        c.Layer(SKBlendMode.Multiply, () => c.Move(-14, 44, () => c.Aura(figure, Tone.Hex("8A68C8").Fade(.75f), 16)));
    }

    /// <summary>Her sleeve gives way to her cheek, and rises before it.</summary>
    static void Dent(SKCanvas c)
    {
        // These places are fixed and don't follow Face, so another pose or face needs them
        // redrawn. The stroke below repeats the six points of the upper edge, and both must change
        // together.
        using var fold = Curve.Closed($"242,572! 262,582 290,595 322,606 352,611 402,607! 377,631! 345,638 300,628 264,604");
        c.Fill(fold, new SKPoint(300, 585), new SKPoint(290, 640), Tone.Hex("B088E8"), Tone.Hex("8A5CD4"), Tone.Hex("8A5CD4").Fade(0));
        c.Stroke($"242,572 262,582 290,595 322,606 352,611 402,607", 5, Tone.Hex("4A2488"), .4f, .6f);
    }

    public override void Before(SKCanvas c)
    {
        // The fold comes first, so that the washes and glows below tint it together with the rest
        // of her.
        Dent(c);
        // away from the largest star it is night, and that warms her cap and her back
        c.Wash(SKBlendMode.Multiply, new SKPoint(800, 360), 1050, Tone.White, Tone.White, Tone.Hex("F2ECFC"), Tone.Hex("C8B8EE"));
        c.Layer(SKBlendMode.SoftLight, () => c.Glow(790, 370, 480, Tone.Hex("FFB83A")));
        c.Layer(SKBlendMode.Screen, () =>
        {
            c.Glow(760, 350, 330, Tone.Hex("FFB04A").Fade(.5f));
            c.Glow(850, 720, 300, Tone.Hex("FF9A4A").Fade(.45f));
        });
        Bank(c, "FFF4E8", "FFB0CC", "A45AC0", (40, 1260, 120), (220, 1320, 110), (400, 1330, 90), (560, 1326, 84), (720, 1310, 90),
            (860, 1290, 100), (980, 1240, 100));
        // Both sheep stand before the last clouds and the second wash, so the nearest bank can
        // overlap them and the night darkens them too.
        c.Move(868, 640, () => CountedSheep.Draw(c, false), 1.2f, 16);
        c.Move(136, 1262, () => CountedSheep.Draw(c, true), 1.9f, -4);
        Near(c, () => Bank(c, "FFC8D8", "C868B0", "5A2E90", (40, 1470, 170), (195, 1500, 150), (350, 1500, 180), (520, 1510, 170), (700, 1500, 190),
            (860, 1500, 170), (1000, 1450, 170)), 8);
        // the clouds sink into the night as well
        c.Wash(SKBlendMode.Multiply, new SKPoint(700, 420), 1150, Tone.White, Tone.White, Tone.Hex("E4D8F8"), Tone.Hex("A490DC"));
        c.Layer(SKBlendMode.SoftLight, () => c.Glow(740, 380, 420, Tone.Hex("FFC050").Fade(.8f)));
        // her hands are as fair as her face
        c.Layer(SKBlendMode.Screen, () =>
        {
            // These come last because the multiplied washes would darken them again. Unlike the
            // fold in her sleeve, they are placed from Face and move with it.
            c.Glow(Face.X - 200, Face.Y + 208, 120, Tone.Hex("C89AA0").Fade(.75f));
            c.Glow(Face.X - 96, Face.Y + 368, 120, Tone.Hex("C89AA0").Fade(.75f));
        });
    }
}
