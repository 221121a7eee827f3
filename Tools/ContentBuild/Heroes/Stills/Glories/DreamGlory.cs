using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A bed of clouds, and stars on strings.</summary>
sealed class DreamGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFF2C8"), Tone.Hex("7A78E0"), new(.6f, -.8f));
    public override float Brush => -6;
    public override float Halo => .08f;
    public override int Dust => 0;

    public override bool Hides(string part, bool ofHead) => !ofHead;

    public override (string Under, Action<SKCanvas> Paint)[] Limbs =>
    [
        ("earL", c => Drawn(c, Legs)),
        ("earL", c => Drawn(c, Gown)),
        ("earL", c => Drawn(c, Pillow)),
        ("earL", c => Drawn(c, Arm)),
    ];

    static readonly Shades _silk = Shades.Of(Tone.Hex("B898F0")), _hose = Shades.Of(Tone.Hex("FFE6DC")), _felt = Shades.Of(Tone.Hex("F0B0DC"));

    void Drawn(SKCanvas c, Action<SKCanvas> paint) => Fitted(c, new(345, 417), .8f, -8, () => paint(c));

    /// <summary>Her knees are drawn up to the pillow, her feet lie one on the other.</summary>
    static void Legs(SKCanvas c)
    {
        Leg(c, _hose.Far, _felt.Far, 34, 46);
        Leg(c, _hose, _felt, 0, 0);
    }

    static void Leg(SKCanvas c, Shades hose, Shades felt, float x, float y) => c.Move(x, y, () =>
    {
        c.Round(hose, "540,1070 600,1100 650,1118", null, 50, 44, 38);
        c.Round(felt, "640,1122 720,1126 792,1100 830,1052", null, 44, 46, 46, 34);
        Wool(c, (640, 1080, 21), (632, 1106, 24), (632, 1134, 24), (642, 1160, 20));
    });

    /// <summary>From the neck over the bent back to the knees in one sweep, and its stripes with it.</summary>
    static void Gown(SKCanvas c)
    {
        using var knees = Geo.Disc(376, 1018, 92);
        c.Tube(_silk, "430,560 580,640 704,784 700,946 560,1034 376,1018", knees, gown =>
        {
            for (var i = 0; i < 5; i++)
            {
                var from = -.86f + .4f * i;
                using var stripe = gown.Slice(0, 1, _ => from, t => from + .2f * MathF.Min(1, (1 - t) * 5));
                c.Fill(stripe, Tone.Hex("FFF2D8").Fade(.85f));
            }
            foreach (var (from, to, u) in new[] { (.3f, .56f, -.3f), (.36f, .62f, .3f), (.44f, .74f, .02f), (.6f, .98f, .5f), (.7f, 1f, -.4f) })
                Fold(c, gown, from, to, u, 16);
        }, 70, 100, 126, 134, 112, 92);
    }

    static void Fold(SKCanvas c, Ribbon cloth, float from, float to, float across, float width)
    {
        var (a, b, e) = (cloth.Point(from, across), cloth.Point((from + to) / 2, across * .6f), cloth.Point(to, across * 1.1f));
        c.Crease(_silk, width, $"{a.X},{a.Y} {b.X},{b.Y} {e.X},{e.Y}");
    }

    /// <summary>She holds the pillow; only her fingertips look out of the sleeve.</summary>
    static void Arm(SKCanvas c)
    {
        var glove = Shades.Of(Tone.Hex("FFE2DA"));
        foreach (var (x, y, turn) in new[] { (312f, 816f, 72f), (288, 838, 78), (290, 866, 94), (306, 890, 110) })
            c.Move(x, y, () => c.Round(glove, "0,-40 0,0 2,16", null, 15, 14, 11), turn: turn);
        c.Tube(_silk, "548,660 590,790 530,878 420,878 322,850", null, sleeve =>
        {
            foreach (var (from, to, u) in new[] { (.3f, .6f, .5f), (.34f, .56f, 0f), (.5f, .96f, -.3f), (.56f, 1f, .3f) }) Fold(c, sleeve, from, to, u, 13);
            using var hem = sleeve.Slice(.93f, 1, _ => -1, _ => 1);
            c.Fill(hem, Tone.Hex("FFE08A"));
        }, 50, 58, 56, 58, 74);
        Wool(c, (400, 628, 34), (426, 662, 36), (466, 682, 38), (510, 676, 39), (548, 648, 39), (572, 608, 38), (576, 564, 36), (558, 522, 34), (440, 606, 44),
            (486, 622, 46), (524, 588, 46), (520, 538, 42));
    }

    static void Wool(SKCanvas c, params (float X, float Y, float Radius)[] tufts)
    {
        foreach (var (x, y, r) in tufts)
        {
            using var tuft = Geo.Disc(x, y, r);
            c.Rim(tuft, Tone.Hex("5A4690"), 4.4f);
        }
        foreach (var (x, y, r) in tufts)
        {
            using var tuft = Geo.Disc(x, y, r);
            c.Fill(tuft, Tone.Hex("FFFFFF"), Tone.Hex("F0E0FA"));
            c.Crescent(tuft, new(-4, -5), Tone.Hex("CDB4EC"));
        }
    }

    public override void Behind(SKCanvas c)
    {
        Sky(c, "080826", "1A1460", "4A2E9A", "8A4AB0");
        for (var i = 0; i < 90; i++) c.Spot(Dice.Next(Width), Dice.Next(1000), 2 + Dice.Next(3), 2 + Dice.Next(3), Tone.Hex("FFF0D0").Fade(.85f), .5f);
        // the way of milk
        Stream(c, "-80,250 200,180 420,60 700,-60", Tone.Hex("7A5AE0"), 90, 120, 100, 70);
        for (var i = 0; i < 9; i++) c.Sparkle(Dice.Next(Width), Dice.Next(760), 10 + Dice.Next(16));
        foreach (var (x, y, r, turn) in new[] { (60f, 120f, 30f, -12f), (430, 50, 26, -6), (640, 130, 34, 14), (800, 270, 92, 10),
            (905, 90, 40, -14), (905, 520, 30, 4) })
            Lantern(c, x, y, r, turn);
        Puffs(c, "2A1E74", "5A44B0", "B89AF0", (40, 760, 110), (170, 690, 130), (330, 760, 100), (880, 700, 100), (980, 640, 120));
        Puffs(c, "2E2280", "7A5CC8", "E0C8FF", [.. Enumerable.Range(0, 26).Select(i =>
            (i * 40f, 960 - i * 6f + 60 * MathF.Cos(i * 1.9f), 100 + 34 * MathF.Sin(i * 1.3f)))]);
        // her bed
        Puffs(c, "4A36A0", "9A7CE0", "F4E8FF", [.. Enumerable.Range(0, 22).Select(i =>
            (i * 48f - 20, 1150 - i * 4f + 34 * MathF.Cos(i * 2.3f), 116 + 26 * MathF.Sin(i * 1.7f)))]);
    }

    /// <summary>What she fights with by day is what she sleeps on; it gives way to her head and her arm.</summary>
    static void Pillow(SKCanvas c)
    {
        var cloth = Shades.Of(Tone.Hex("D8C8FF"));
        using var pillow = Curve.Closed($@"30,528! 110,494 270,520 420,560 560,606! 606,700 622,860 596,1010! 480,1050 300,1062 130,1052 14,1030! -24,900 -26,690");
        c.Shaped(pillow, cloth, () =>
        {
            c.Fill(pillow, Tone.Hex("FFFAFF"), Tone.Hex("F0E6FF"), Tone.Hex("D4BEFA"));
            c.Spot(300, 610, 330, 130, Tone.Hex("5A3EB0").Fade(.6f), .3f);
            foreach (var (x, y, dx, dy) in new[] { (30, 528, 1, 1), (596, 1010, -1, -1), (14, 1030, 1, -1) })
                foreach (var (across, down) in new[] { (150, 70), (110, 120), (60, 150) })
                    c.Crease(cloth, 15, $"{x},{y} {x + dx * across * .5f},{y + dy * down * .6f} {x + dx * across},{y + dy * down}");
            c.Line(pillow, Tone.Hex("FFD86A"), 15);
        });
        c.Move(170, 872, () =>
        {
            using var star = Geo.Star(0, 0, 104, 5, .54f, 18);
            c.Shaped(star, Shades.Of(Tone.Hex("FFC83A")), () => c.Fill(star, Tone.Hex("FFF4B0"), Tone.Hex("FFC83A"), Tone.Hex("F08A3A")));
        }, turn: -12);
    }

    /// <summary>A star that shines, on its string.</summary>
    static void Lantern(SKCanvas c, float x, float y, float radius, float turn)
    {
        c.Trace($"{x},-20! {x},{y}!", Tone.Hex("FFE0A0").Fade(.7f), 3);
        c.Layer(SKBlendMode.Screen, () => c.Glow(x, y + radius, radius * 3.6f, Tone.Hex("FF8A3A").Fade(.6f)));
        c.Move(x, y + radius, () =>
        {
            using var star = Geo.Star(0, 0, radius, 5, .54f, radius * .16f);
            c.Line(star, Tone.Hex("B85A3A"), radius * .1f);
            c.Fill(star, Tone.Hex("FFFBE0"), Tone.Hex("FFD45A"), Tone.Hex("FF9A4A"));
            // each point has a lit side
            for (var i = 0; i < 5; i++)
                c.Move(0, 0, () =>
                {
                    using var side = Curve.Poly(0, 0, 0, -radius * .9f, radius * .3f, -radius * .42f);
                    c.Fill(side, Tone.Hex("FF8A3A").Fade(.3f));
                }, turn: i * 72);
        }, turn: turn);
    }

    public override void Before(SKCanvas c)
    {
        Puffs(c, "4A36A0", "8A6CD8", "F0E0FF", (40, 1200, 90), (180, 1236, 84), (320, 1270, 80), (470, 1270, 80), (590, 1262, 84), (700, 1290, 80), (800, 1290, 90), (930, 1200, 100));
        Near(c, () => Puffs(c, "2A1E74", "6A4EBC", "C8ACF8", (30, 1400, 150), (250, 1460, 150), (460, 1440, 120), (640, 1450, 124), (820, 1420, 130),
            (985, 1380, 120)), 6);
    }
}
