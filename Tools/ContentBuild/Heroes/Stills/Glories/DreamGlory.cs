using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A bed of clouds, and stars on strings.</summary>
sealed class DreamGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFF2C8"), Tone.Hex("7A78E0"), new(.6f, -.8f));
    public override float Brush => -6;
    public override float Halo => .08f;

    public override bool Hides(string part) => part is "cloud" or "nightgown" or "knot" || part[..^1] is "leg" or "shin" or "knee" or "shoe"
        || part.StartsWith("weapon", StringComparison.Ordinal);

    public override (string Under, Action<SKCanvas> Paint)[] Limbs =>
        [("belt", c => Fitted(c, new(461, 564), .6f, -44, () => Curled(c)))];

    /// <summary>She lies on her side, her knees drawn up.</summary>
    static void Curled(SKCanvas c)
    {
        var (hose, boot, puff) = (Shades.Of(Tone.Hex("5A4C9C")), Shades.Of(Tone.Hex("C0A0F4")), Shades.Of(Tone.Hex("A888E8")));
        Leg(c, hose.Far, boot.Far, 44, -74);
        c.Round(puff.Far, "590,985 680,968 742,950", null, 60, 76, 62);
        Leg(c, hose, boot, 0, 0);
        c.Tube(puff, "538,968 586,1030 664,1052 742,1030", null, trunk =>
        {
            foreach (var u in new[] { -.82f, -.14f, .54f })
            {
                using var stripe = trunk.Slice(0, 1, _ => u, _ => u + .34f);
                c.Fill(stripe, Tone.Hex("FFF2D8").Fade(.8f));
            }
            foreach (var u in new[] { -.82f, -.48f, -.14f, .2f, .54f })
                c.Crease(puff, 10, $@"{trunk.Point(.5f, u * .9f).X},{trunk.Point(.5f, u * .9f).Y} {trunk.Point(.8f, u).X},{trunk.Point(.8f, u).Y}
                    {trunk.Point(1, u).X},{trunk.Point(1, u).Y}");
        }, 76, 100, 98, 62);
        Wool(c, (720, 970, 18), (736, 986, 20), (750, 1006, 21), (757, 1030, 21), (756, 1054, 20), (748, 1076, 18), (734, 1092, 16));
    }

    static void Leg(SKCanvas c, Shades hose, Shades boot, float x, float y) => c.Move(x, y, () =>
    {
        c.Round(hose, "838,1016 846,1070 806,1130", null, 40, 40, 32);
        c.Round(boot, "838,1092 806,1140 764,1168 712,1170", null, 35, 36, 37, 25);
        Wool(c, (806, 1072, 17), (826, 1084, 19), (848, 1094, 19), (868, 1102, 16));
        c.Round(hose, "700,1046 770,1034 834,1018", null, 56, 52, 44);
    });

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
        foreach (var (x, y, r, turn) in new[] { (90f, 330f, 62f, -12f), (262, 170, 44, 8), (430, 84, 26, -6), (640, 130, 34, 14), (800, 300, 70, 10),
            (905, 90, 40, -14), (905, 520, 30, 4) })
            Lantern(c, x, y, r, turn);
        Puffs(c, "2A1E74", "5A44B0", "B89AF0", (40, 760, 110), (170, 690, 130), (330, 760, 100), (880, 700, 100), (980, 640, 120));
        // her bed
        Puffs(c, "2E2280", "7A5CC8", "E0C8FF", [.. Enumerable.Range(0, 34).Select(i =>
            (120 + i * 27f + 30 * MathF.Sin(i * 2.3f), 1000 - i * 4f + 70 * MathF.Cos(i * 1.9f), 84 + 34 * MathF.Sin(i * 1.3f)))]);
        c.Wash(SKBlendMode.SrcOver, new SKPoint(0, 980), new SKPoint(0, 1300), Tone.Hex("4A36A0").Fade(0), Tone.Hex("2A1E70"));
        Pillow(c);
    }

    /// <summary>What she fights with by day is what she sleeps on.</summary>
    static void Pillow(SKCanvas c) => c.Move(186, 850, () =>
    {
        var cloth = Shades.Of(Tone.Hex("B090E8"));
        using var pillow = Curve.Closed($@"-232,-176! -120,-150 0,-168 120,-152 236,-184! 204,-80 216,0 200,90 232,180! 110,158 0,176 -120,156
            -230,184! -200,80 -214,0 -202,-90");
        c.Shaped(pillow, cloth, () =>
        {
            c.Fill(pillow, Tone.Hex("D8C4FF"), Tone.Hex("A888EC"), Tone.Hex("6A4CC0"));
            foreach (var x in new[] { -150, -50, 50, 150 })
                c.Stroke($"{x * 1.1f},-190 {x * .86f},0 {x * 1.12f},190", 44, Tone.Hex("FFF6E4").Fade(.85f), .5f, .8f);
            // it gives way in the middle, and its corners are tied
            c.Spot(30, 20, 190, 130, Tone.Hex("4A2EA0").Fade(.3f), .1f);
            foreach (var (x, y) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) }) c.Crease(cloth, 22,
                $"{x * 226},{y * 172} {x * 150},{y * 104} {x * 96},{y * 84}");
        });
        using var star = Geo.Star(-40, -6, 88, 5, .54f, 14);
        c.Shaped(star, Shades.Of(Tone.Hex("FFC83A")), () => c.Fill(star, Tone.Hex("FFF4B0"), Tone.Hex("FFC83A"), Tone.Hex("F08A3A")));
    }, turn: -16);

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
        // she has sunk into the cloud up to her waist, and her hand into its edge
        Mass(c, $"-40,1400! -40,1190 120,1170 260,1150 400,1160 480,1130 560,1050 700,980 850,930 1000,900! 1000,1400!", "7A5CC8", "2A1E74");
        Puffs(c, "3A2A90", "8A6CD8", "F0E0FF", (950, 940, 130), (810, 960, 124), (640, 1090, 120), (500, 1190, 100), (360, 1230, 104), (200, 1230, 100),
            (40, 1240, 110),
            (880, 1190, 150), (640, 1270, 140));
        Near(c, () => Puffs(c, "2A1E74", "6A4EBC", "C8ACF8", (30, 1360, 170), (250, 1450, 160), (460, 1390, 120), (640, 1366, 124), (820, 1342, 130),
            (985, 1300, 120)), 6);
    }
}
