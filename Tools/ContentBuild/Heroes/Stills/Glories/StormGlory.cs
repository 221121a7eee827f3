/*
 * Paints a thunderstorm over a town of roofs. Behind builds the distance from back to front: sky,
 * clouds, fair wheel, lightning, house walls, then the nearer roofs with what stands on them.
 * Under and Before add the bolts and the rain that belong closer to the figure, and Upon adds
 * glows. All lightning goes through Strike, which turns a list of points into a tapering jagged
 * shape; the roofs, tank and masts share the colours _dark and _flash.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>On the ridge of a roof, while lightning strikes behind.</summary>
sealed class StormGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    static readonly Lunge _clawing = new(Place.World.Turned(-12, -6, 6), new(new(17, 4, 36), new(.3f, .86f, .4f), 24), Reach.Back);

    public override GloryLight Light { get; } = new(Tone.Hex("D8E4FF"), Tone.Hex("3E2C8E"), new(.5f, -.86f)) { Rim = 1.9f, IsDeep = true };
    public override Statue Statue(Suit suit) => new TalonStatue(suit);
    public override Statue Leap(Suit suit) => new LungingStatue(new TalonStatue(suit, true), _clawing);
    public override Flurry Flurry => new(new(660, 300), Flurry.Ember, ("FFF4B0", "FFB02A"), ("D8E4FF", "6A7AF0")) { Glow = .5f, Size = 44 };
    public override int Dust => 0;
    public override float Sinks => .2f;
    public override (float X, float Y, float Size)[] Gleams => [(788, 264, 35)];

    public override void Behind(SKCanvas c)
    {
        Sky(c, "1A1C5A", "5A44B8", "F08AB8", "FFC090", "FFE0A0");
        c.Glow(620, 430, 620, Tone.Hex("FFE4D8"));
        // The pale clouds come first and the dark ones over them, each group in a layer of its
        // own.
        foreach (var (dark, middle, light, heads) in new (string, string, string, (float, float, float)[])[]
        {
            ("3A2E8A", "7A6AD8", "E8C8FF", [(420, 150, 90), (510, 90, 110), (780, 120, 120), (880, 200, 110), (980, 240, 120), (330, 220, 70), (200, 300, 90),
                (90, 340, 100), (-10, 360, 90)]),
            ("0E0E3A", "24246E", "6A6AD0", [(40, 40, 170), (190, 110, 150), (330, 40, 150), (480, -30, 130), (840, -10, 150), (960, 90, 150), (30, 210, 120),
                (1000, -20, 160)]),
        }) c.Layer(SKBlendMode.SrcOver, () => Puffs(c, dark, middle, light, heads), 7);
        FairWheel.Draw(c, new(590, 640), 590);
        // his claws have torn the air
        for (var i = 0; i < 4; i++)
            Trail(c, $"{20 + i * 36},{640 + i * 30} {110 + i * 30},{330 + i * 44} {330 + i * 24},{90 + i * 36} {630 + i * 84},{300 - i * 14}",
                Tone.Hex("4A8AFF"), 1, 9, 17, 5);
        // and the sky strikes back at them
        Strike(c, 16, new(822, 46), new(856, 80), new(850, 104), new(906, 136), new(898, 158), new(944, 206));
        Strike(c, 14, new(764, 128), new(716, 146), new(720, 166), new(672, 184), new(676, 200), new(646, 222));
        // This main bolt is drawn last to cover the blunt starts of its two branches, which begin
        // on its middle line: (822, 46) lies between (778, 36) and (846, 52). If its points move,
        // the branches must follow.
        Strike(c, 40, new(880, -90), new(778, 36), new(846, 52), new(752, 138), new(816, 152), new(770, 212), new(806, 218), new(788, 268));
        for (var (x, i) = (-30f, 0); x < Width; i++)
        {
            // Walls are 70 to 149 wide, and their tops lie between 671 and 910. As the width is
            // random, x moves on in the body, by the width and a gap of 4.
            var (wide, tall) = (70 + Dice.Next(80), 150 + Dice.Next(240));
            // The corners go bottom left, bottom right, top left, top right, which is not the
            // order round the outline. Roof hands them to BrickHouse in the same way.
            Wall(c, [new(x, 1380), new(x + wide, 1380), new(x, 1060 - tall), new(x + wide, 1060 - tall)], Tone.Hex("E88A8A"), Tone.Hex("D89AC8"), 4, 14,
                Tone.Hex("FFD23A"), 9);
            x += wide + 4;
        }
        // the next roofs, each edged by the flash
        foreach (var (x, y, wide) in new[] { (-30f, 930f, 250f), (690, 900, 300), (240, 1000, 170) }) Roof(c, x, y, wide);
        // Tank and masts take the height of the roofs drawn above, 930, 900 and 1000. Whoever
        // moves a roof has to move them as well.
        Tank(c, 96, 930);
        Mast(c, 838, 900, 250);
        Mast(c, 330, 1000, 150);
        // the streets between them are full of light, before which he stands out
        c.Wash(SKBlendMode.Screen, new SKPoint(0, 1180), new SKPoint(0, 800), Tone.Hex("FFB060"), Tone.Hex("FF8A6A").Fade(.8f),
            Tone.Hex("FF6A8A").Fade(0));
    }

    static readonly SKColor _dark = Tone.Hex("26123A"), _flash = Tone.Hex("8A9CF8");

    void Roof(SKCanvas c, float x, float y, float wide)
    {
        // The third argument grows with the width and is cut to a whole number: 250 / 26 gives 9,
        // 170 / 26 gives 6.
        new BrickHouse([new(x, 1400), new(x + wide, 1400), new(x, y), new(x + wide, y)], new(x + wide * .6f, 1260), (int)(wide / 26), 40).Draw(c, 3, 4);
        // The ledge juts out by 10 on both sides and hides the upper edge of the bricks, so it
        // comes after the house.
        using var ledge = Geo.Poly(0, new(x - 10, y - 16), new(x + wide + 10, y - 16), new(x + wide + 10, y + 6), new(x - 10, y + 6));
        c.Fill(ledge, _dark);
        c.Trace($"{x - 10},{y - 16}! {x + wide + 10},{y - 16}!", _flash, 5);
        // Posts rise 28 from the top of the ledge, 26 apart, and the rail at y - 44 joins their
        // heads.
        for (var rail = x + 8; rail < x + wide; rail += 26) c.Trace($"{rail},{y - 16}! {rail},{y - 44}!", _dark, 4);
        c.Trace($"{x},{y - 44}! {x + wide},{y - 44}!", _dark, 5);
        c.Trace($"{x},{y - 47}! {x + wide},{y - 47}!", _flash.Fade(.6f), 2);
    }

    /// <summary>A water tank on its legs.</summary>
    static void Tank(SKCanvas c, float x, float y)
    {
        // The legs lean inwards: a foot at 44 has its head at 35. The feet end at y - 14, just
        // inside the ledge whose top is y - 16, and the tank covers the heads.
        foreach (var leg in new[] { -44, -14, 14, 44 }) c.Trace($"{x + leg * .8f},{y - 80}! {x + leg},{y - 14}!", _dark, 7);
        c.Trace($"{x - 40},{y - 20}! {x + 38},{y - 74}!", _dark, 4);
        using var tank = Curve.Closed($"{x - 56},{y - 76}! {x - 54},{y - 178}! {x},{y - 222}! {x + 54},{y - 178}! {x + 56},{y - 76}!");
        c.Fill(tank, new SKPoint(x - 56, 0), new SKPoint(x + 56, 0), _dark, Tone.Hex("4A265A"), Tone.Hex("8A4E86"));
        foreach (var up in new[] { 100, 140, 178 }) c.Trace($"{x - 54},{y - up}! {x},{y - up + 8} {x + 54},{y - up}!", _dark, 4);
        // The flash edges the right side, where the shading of the tank is lightest.
        c.Trace($"{x},{y - 222}! {x + 54},{y - 178}! {x + 56},{y - 76}!", _flash, 5);
    }

    static void Mast(SKCanvas c, float x, float y, float tall)
    {
        c.Trace($"{x},{y}! {x},{y - tall}!", _dark, 7);
        // The crossbars grow wider downwards. Their height is a share of the mast, but their half
        // widths and the tilt of 6 stay the same for a short mast.
        foreach (var (up, half) in new[] { (.98f, 34f), (.86f, 46), (.74f, 58) })
            c.Trace($"{x - half},{y - tall * up + 6}! {x + half},{y - tall * up - 6}!", _dark, 5);
        c.Trace($"{x + 3},{y}! {x + 3},{y - tall}!", _flash.Fade(.8f), 2);
        c.Glow(x, y - tall, 44, Tone.Hex("FF5A6A"));
        c.Spot(x, y - tall, 7, 7, Tone.Hex("FFD0D0"), .6f);
    }

    /// <summary>Lightning is jagged, and runs out in a point.</summary>
    static void Strike(SKCanvas c, float width, params SKPoint[] way)
    {
        // Three passes from broad to narrow: a blue glow of four times the width, the yellow bolt,
        // and a pale core of two thirds. A way needs at least two points, because Across reads a
        // point and the one before it.
        c.Layer(SKBlendMode.Screen, () => Bolt(Tone.Hex("4A6AFF"), 4), width * 1.2f);
        Bolt(Tone.Hex("FFE48A"), 1);
        Bolt(Tone.Hex("FFFFF8"), .66f);

        void Bolt(SKColor color, float share)
        {
            // Half the width shrinks evenly to nothing at the last point: 40 wide with eight
            // points starts at 20 on either side and ends at 0. The cast to float keeps i /
            // (Length - 1) from being a whole division.
            SKPoint[] edge = [.. way.Select((_, i) => Corner(i).Times(width * share / 2 * (1 - (float)i / (way.Length - 1))))];
            // Down one side and back up the other, so the outline closes round the bolt. Reverse
            // comes after Select, so that each point still meets its own edge[i].
            using var bolt = Geo.Poly(0, [.. way.Select((point, i) => point + edge[i]), .. way.Select((point, i) => point - edge[i]).Reverse()]);
            c.Fill(bolt, color);
        }

        // sharp, and as wide as the rest
        SKPoint Corner(int i)
        {
            // Adds the normals of the stretches before and after the point. At both ends the index
            // is clamped, so the one stretch there counts twice.
            var both = Across(Math.Max(i, 1)) + Across(Math.Min(i + 1, way.Length - 1));
            // Makes the offset long enough for both sides to keep their distance. Straight on, (2,
            // 0) becomes (1, 0); at a right angle (1, 1) stays as it is, 1.41 long. A way must not
            // turn straight back on itself, since the sum is then zero.
            return both.Times(2 / both.LengthSquared);
        }

        SKPoint Across(int to)
        {
            // The stretch turned by a right angle and cut to length 1, so (0, 5) gives (1, 0).
            var line = way[to] - way[to - 1];
            return new SKPoint(line.Y, -line.X).Unit();
        }
    }

    /// <summary>Below him the streets shine, and wet tiles throw the flash back.</summary>
    public override void Upon(SKCanvas c)
    {
        c.Glow(90, 1080, 460, Tone.Hex("FFC8A0").Fade(.7f));
        c.Glow(760, 1200, 520, Tone.Hex("D8DCFF").Fade(.8f));
    }

    /// <summary>The bolt at the end of his tail draws lightning, too.</summary>
    public override void Under(SKCanvas c, SKImage figure)
    {
        Strike(c, 12, new(168, 74), new(214, 100), new(204, 120), new(262, 150), new(250, 166), new(290, 196));
        Strike(c, 30, new(210, -60), new(110, 26), new(172, 44), new(92, 116), new(146, 130), new(88, 232));
        // The glow sits at the lower end of the bolt, which stops at (88, 232).
        c.Layer(SKBlendMode.Screen, () => c.Glow(90, 240, 200, Tone.Hex("FFD86A").Fade(.8f)));
    }

    /// <summary>It runs from his hand over the wet roof.</summary>
    static void Discharge(SKCanvas c)
    {
        c.Layer(SKBlendMode.Screen, () => c.Spot(450, 1322, 460, 60, Tone.Hex("3A6AFF").Fade(.6f), .1f));
        // The last two ways are twigs: they start at the fourth points of the first two, (268,
        // 1282) and (660, 1292), and must move with them.
        foreach (var way in new SKPoint[][]
        {
            [new(404, 1240), new(352, 1258), new(370, 1268), new(268, 1282), new(282, 1300), new(150, 1306), new(166, 1322), new(20, 1340)],
            [new(500, 1246), new(566, 1270), new(540, 1280), new(660, 1292), new(640, 1306), new(790, 1312), new(772, 1326), new(930, 1334)],
            [new(452, 1256), new(430, 1290), new(452, 1290), new(424, 1350)],
            [new(268, 1282), new(226, 1262), new(232, 1252), new(176, 1244)], [new(660, 1292), new(716, 1268), new(708, 1258), new(776, 1246)],
        }) Strike(c, 12, way);
    }

    public override void Before(SKCanvas c)
    {
        Discharge(c);
        c.Layer(SKBlendMode.Screen, () =>
        {
            c.Glow(780, 420, 330, Tone.Hex("1A6AFF").Fade(.3f));
            c.Glow(788, 264, 130, Tone.Hex("C8D4FF").Fade(.4f));
        });
        for (var i = 0; i < 42; i++)
        {
            // Streaks slant to the left, so x may start up to 200 beyond the right edge and rain
            // still reaches that side. Numbers are drawn before the test against the face: a
            // streak left out does not change the others.
            var (x, y, tall) = (Dice.Next(Width + 200), Dice.Next(Height), 60 + Dice.Next(120));
            // none falls before his face
            if (SKPoint.Distance(new(x - tall * .17f, y + tall * .5f), Face) > 220)
                c.Trace($"{x},{y}! {x - tall * .34f},{y + tall}!", Tone.Hex("C8D8FF").Fade(.34f), 3);
        }
    }
}
