/*
 * Paints a sprint finish: sky, crowded stands, track, gate, streaks of air and falling paper.
 * Behind works from back to front, since later pieces cover earlier ones, and hands most of them
 * to methods of their own. The lean, the lanes, the gate and the streaks all take _end as their
 * centre, so moving it shifts them together. Under and Before add the scraps that Paper draws.
 * Stands rolls Dice before Rush does, so one more roll there changes the streaks too.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The finish line, at noon, is already behind him.</summary>
sealed class RaceGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFF2B0"), Tone.Hex("6A88D8"), new(.7f, -.7f)) { Depth = .7f };
    public override Statue Statue(Suit suit) => new TridentStatue(suit);
    public override Statue OnCard(Suit suit) => new TridentStatue(suit, true);
    public override Flurry Flurry => new(_end, Flurry.Paper, ("FFD45A", "E8783A"), ("F0485A", "A01E48"), ("5AD0F0", "2A6AC0"))
        { Count = 44, Size = 46, Twist = 16 };
    public override int Dust => 0;
    public override float Brush => 3;

    /// <summary>Paper in all colours rains on him from both sides of the gate.</summary>
    public override void Under(SKCanvas c, SKImage figure)
    {
        // it is his trident's, with which he has swung round
        Trail(c, "40,1190 250,1290 560,1290 800,1160 905,940 935,640 905,330", Tone.Hex("FFDC6A"), 2, 20, 44, 60, 56, 40, 12);
        new Swarm("60,300 40,520 50,860", [60, 70, 70], 22) { Size = .26f }.Draw(c, 4, i => Paper(c, i));
        new Swarm("900,40 930,300 920,560 900,800 920,1100", [50, 50, 56, 64, 70], 30) { Size = .3f }.Draw(c, 5, i => Paper(c, i));
    }

    public override void Before(SKCanvas c) => Near(c, () =>
    {
        foreach (var (i, (x, y, size, turn)) in new[] { (912f, 1010f, 46f, -30f), (900, 1290, 62, 60),
            (560, 1310, 40, 20) }.Index())
            c.Move(x, y, () => Paper(c, i), size, turn);
    }, 2);

    /// <summary>A strip with a fold, so that one sees both its sides.</summary>
    static void Paper(SKCanvas c, int i)
    {
        var colour = Tone.Hex((i % 5) switch { 0 => "FF4A6A", 1 => "FFD83A", 2 => "3AD0FF", 3 => "FFFFFF", _ => "FF8AD0" });
        using var back = Curve.Poly(-.4f, -.9f, .5f, -1, .3f, -.05f, -.6f, .05f);
        // The edge from -.6,.05 to .3,-.05 is also the back half's lower edge. It is the fold, so
        // both must move together or a gap opens.
        using var front = Curve.Poly(-.6f, .05f, .3f, -.05f, .6f, .8f, -.3f, .9f);
        c.Fill(back, colour.Mix(Tone.Hex("3A3A9A"), .3f));
        c.Fill(front, colour.Mix(Tone.White, .4f), colour);
    }

    static readonly SKPoint _end = new(600, 690);
    static readonly string[] _crowd = ["FFD45A", "F0785A", "8AE0E8", "FFFFFF", "B88AE0"], _hair = ["4A3A5A", "7A4A3A", "2A3A6A", "D89A5A"];
    static readonly SKColor[] _skins = [Tone.Hex("F8D0B0"), Tone.Hex("F0BC98"), Tone.Hex("A86A50")];

    public override (float X, float Y, float Size)[] Gleams => [(726, 96, 46)];

    public override void Behind(SKCanvas c)
    {
        Sky(c, "1478D0", "4AB8F0", "B8F0FF", "FFF8D8");
        Puffs(c, "7AC8F0", "CDEEFF", "FFFFFF", (40, 440, 90), (150, 380, 110), (290, 420, 90), (880, 350, 100), (980, 300, 120), (780, 420, 66));
        // whoever runs so fast sees the world lean
        c.Move(_end.X, _end.Y, () => c.Move(-_end.X, -_end.Y, () =>
        {
            // The two nested moves, to _end and back, leave coordinates as they were but turn by 8
            // degrees and enlarge by 1.2 about _end. So the methods called here go on using plain
            // picture coordinates.
            c.Layer(SKBlendMode.SrcOver, () => Stands(c), 2.4f);
            // The track's upper edge, at about 690, covers the foot of the stands, which reaches
            // down to 712, so it has to come after them.
            Track(c);
            // Shrunk about _end, the gate's foot at 1030 comes to 690 + 340 * .74, about 942, and
            // so stands beyond the first row of the finish line at 1010.
            c.Move(_end.X, _end.Y, () => c.Move(-_end.X, -_end.Y, () => Gate(c)), .74f);
        }), 1.2f, 8);
        Rush(c);
    }

    /// <summary>The air, as fast as he is.</summary>
    void Rush(SKCanvas c) => c.Layer(SKBlendMode.SrcOver, () =>
    {
        // 44 steps of 8.2 degrees make 360.8, one full turn, and a roll of 0 to 6 breaks the
        // regularity. That roll is an argument of Move, so it is made before the two inside the
        // lambda.
        for (var i = 0; i < 44; i++)
            c.Move(_end.X, _end.Y, () =>
            {
                var half = 3 + Dice.Next(15);
                using var streak = Curve.Poly(380 + Dice.Next(320), 0, 1700, -half, 1700, half);
                c.Fill(streak, Tone.White.Fade(.5f));
            }, turn: i * 8.2f + Dice.Next(7));
    }, 1.5f);

    /// <summary>They are full to the last row, and some jump up.</summary>
    void Stands(SKCanvas c)
    {
        Mass(c, $"-40,700! -40,400! 330,540! 760,546! 1000,470! 1000,700!", "A8C8EC", "3A62A8");
        for (var row = 0; row < 7; row++)
        {
            for (var x = -10f; x < Width + 20; x += 17 + Dice.Next(9))
            {
                // stairs lead up between the blocks
                if (x % 190 < 22) continue;
                var (far, up) = (Far(x), Dice.Next(5) == 0 ? 8 : 0);
                var (y, size, skin) = (Row(x) + Dice.Next(5) - up, 6 + 4 * far, _skins[Dice.Next(_skins.Length)]);
                // The haze thins toward the front: .4 of blue in row 0, but .4 - .04 * 6 = .16 in
                // row 6.
                var shirt = Tone.Hex(_crowd[Dice.Next(_crowd.Length)]).Mix(Tone.Hex("5A8AD0"), .4f - .04f * row);
                c.Spot(x, y + size * 1.7f, size * 1.2f, size * 1.3f, shirt, .92f);
                if (up > 0)
                    foreach (var side in new[] { -1, 1 })
                        c.Trace($"{x + side * size},{y + size * 1.2f}! {x + side * size * 1.5f},{y - size * 1.2f}!", skin, size * .5f);
                c.Spot(x, y, size * .7f, size * .78f, skin, .92f);
                c.Spot(x, y - size * .35f, size * .74f, size * .5f, Tone.Hex(_hair[Dice.Next(_hair.Length)]).Mix(Tone.Hex("5A8AD0"), .3f), .9f);
            }
            // each row sits behind a wall of its own
            c.Trace($"-20,{Row(-20) + 19}! 330,{Row(330) + 15}! 760,{Row(760) + 15}! 980,{Row(980) + 17}!", Tone.Hex("4A78C0").Fade(.5f), 4);

            // In the middle row 0 lies at 574 and row 6 at 574 + 6 * 14 = 658. At x = -40, where
            // Far is 1, they lie at 444 and 630, so the rows rise and spread apart toward the
            // sides.
            float Row(float x) => 574 - 130 * Far(x) + row * (14 + 17 * Far(x));
        }
        Flags(c);
        // the noon lies on the upper rows
        c.Wash(SKBlendMode.Screen, new SKPoint(480, 420), 420, Tone.Hex("FFF4D0").Fade(.5f), Tone.Hex("FFF4D0").Fade(0));
        Mass(c, $"-40,712! -40,660! 1000,668! 1000,712!", "2A5AA8", "1E4488");

        static float Far(float x) => x < 330 ? (330 - x) / 370 : x > 760 ? (x - 760) / 240 * .5f : 0;
    }

    /// <summary>His friends have brought some, with his spark on them.</summary>
    static void Flags(SKCanvas c)
    {
        foreach (var (x, y, size, colour) in new[] { (101f, 556f, .62f, "FFD23A"), (190, 604, .5f, "F0485A"), (255, 560, .4f, "FFFFFF"),
            (700, 560, .42f, "FFD23A"), (770, 520, .5f, "FFFFFF"), (852, 500, .64f, "F0485A") })
            c.Move(x, y, () =>
            {
                c.Trace($"0,60! 0,-62!", Tone.Hex("FFFFFF"), 5);
                using var flag = Curve.Closed($"0,-62! 24,-72 46,-56 78,-66! 74,-42 78,-16! 48,-8 26,-24 0,-14!");
                c.Fill(flag, new SKPoint(0, 0), new SKPoint(78, 0), Tone.Hex(colour), Tone.Hex(colour).Mix(Tone.Hex("2A4AA0"), .3f), Tone.Hex(colour));
                using var spark = Geo.Star(38, -40, 18, 4, .36f);
                c.Fill(spark, Tone.Hex(colour == "FFFFFF" ? "2A6AE0" : "FFFFFF"));
            }, size, 6);
    }

    static void Track(SKCanvas c)
    {
        Mass(c, $"-40,1400! -40,690! 1000,694! 1000,1400!", "C8EC9A", "4AA85A");
        // The order counts: the widest wedge is white, the blue one covers all but a rim of 50 on
        // either side, and the three white lines lie on top. The numbers are places at y = 1500.
        foreach (var (left, right, color) in new[] { (-1420f, 1900f, "FFFFFF"), (-1370, 1850, "3A7AE0"), (-560, -490, "FFFFFF"), (330, 400, "FFFFFF"),
            (1120, 1190, "FFFFFF") })
        {
            using var lane = Geo.Poly(0, _end, new(left, 1500), new(right, 1500));
            c.Fill(lane, _end, new SKPoint(480, 1400), Tone.Hex(color).Mix(Tone.Hex("E8F4FF"), .5f), Tone.Hex(color));
        }
        Worn(c);
        // the line itself, in three rows of squares
        float[] rows = [1010, 1052, 1104, 1170];
        for (var row = 0; row < 3; row++)
            for (var i = -12; i < 14; i++)
            {
                using var square = Geo.Poly(0, On(i, rows[row]), On(i + 1, rows[row]), On(i + 1, rows[row + 1]), On(i, rows[row + 1]));
                c.Fill(square, Tone.Hex((i + row) % 2 == 0 ? "FFFFFF" : "2A2E7A").Fade(.92f));
            }

        // A square is 150 wide at 400 below _end, so 120 at y = 1010 and 180 at 1170, and the
        // sides of the squares all run to _end.
        static SKPoint On(float lane, float y) => new(_end.X + (lane - .4f) * 150 * (y - _end.Y) / 400, y);
    }

    /// <summary>Many have run here: their spikes have torn the chalk, and carried it along.</summary>
    static void Worn(SKCanvas c)
    {
        // A fixed seed, apart from Dice: the marks come out the same each time and use up none of
        // the picture's other rolls.
        var dice = new Random(11);
        for (var i = 0; i < 260; i++)
        {
            // The square root puts more marks near the viewer, where the track is wider; down runs
            // from .12 to 1. The places -525, 365 and 1155 are the middles of Track's three white
            // lines, as in (330 + 400) / 2 = 365, and must move with them.
            var (down, lane) = (.12f + .88f * MathF.Sqrt(dice.NextSingle()), new[] { -525f, 365, 1155 }[dice.Next(3)]);
            var isOnLine = dice.Next(2) > 0;
            var across = lane + (isOnLine ? 76 * dice.NextSingle() - 38 : 500 * dice.NextSingle() - 250);
            var (from, to) = (Curve.Mix(_end, new(across, 1500), down), Curve.Mix(_end, new(across, 1500), down + .01f + .03f * dice.NextSingle()));
            c.Stroke($"{from.X},{from.Y} {(from.X + to.X) / 2 + 1},{(from.Y + to.Y) / 2} {to.X},{to.Y}", 1.5f + 5 * down * dice.NextSingle(),
                isOnLine ? Tone.Hex("5A8CE4").Fade(.6f) : Tone.White.Fade(.32f), .5f, 0);
        }
    }

    static void Gate(SKCanvas c)
    {
        foreach (var x in new[] { 26f, 896 })
        {
            using var post = Geo.Poly(0, new(x, -10), new(x + 40, -10), new(x + 44, 1030), new(x - 4, 1030));
            c.Fill(post, new SKPoint(x, 0), new SKPoint(x + 44, 0), Tone.Hex("2A5AA8"), Tone.Hex("7AB8F0"), Tone.Hex("FFFFFF"));
            c.Inside(post, () =>
            {
                // The stripes stick out 30 on either side of the post, so that the clip of Inside
                // cuts their ends flush.
                for (var y = 250; y < 1060; y += 120) c.Trace($"{x - 30},{y}! {x + 70},{y - 70}!", Tone.Hex("F0485A").Fade(.85f), 44);
            });
            c.Spot(x + 20, 1030, 70, 12, Tone.Hex("5A2038").Fade(.6f), .4f);
        }
        // the weapon has clear sky behind it
        foreach (var y in new[] { 34, 96 }) c.Trace($"-20,{y + 14}! 980,{y - 16}!", Tone.Hex("CFE4FF"), 9);
        // The zigzag starts right of the banner, which ends at 352, and its ten teeth end at 980.
        // Its rise of .03 per unit is that of the two beams, 30 in 1000, so the teeth stay between
        // them.
        for (var x = 360; x < 980; x += 62) c.Trace($"{x},{108 - x * .03f}! {x + 31},{46 - x * .03f}! {x + 62},{108 - x * .03f}!", Tone.Hex("CFE4FF"), 6);
        using var banner = Geo.Poly(0, new(-20, 36), new(352, 25), new(352, 170), new(-20, 178));
        c.Fill(banner, new SKPoint(0, 6), new SKPoint(0, 176), Tone.Hex("F0485A"), Tone.Hex("C82448"));
        c.Line(banner, Tone.White, 9);
        c.Move(160, 86, () => c.Text("GOAL", 0, 0, new TextStyle(Weight.Black, 84, 0, 1.25f), Tone.Hex("CFE4FF"), Align.Center), turn: -1.6f);
    }
}
