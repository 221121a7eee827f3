using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A bed of clouds, and stars on strings.</summary>
sealed class DreamGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFF2C8"), Tone.Hex("A088DC"), new(.6f, -.8f));
    public override float Brush => -6;

    public override bool Hides(string part) => part is "cloud" or "nightgown" or "knot" || part[..^1] is "leg" or "shin" or "knee" or "shoe";

    public override (string Under, Action<SKCanvas> Paint)[] Limbs =>
        [("belt", c => c.Move(Face.X, Face.Y, () => c.Move(-461, -564, () => Curled(c)), 1.067f))];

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
        Sky(c, "5A4AB0", "A88AE0", "F4C0E0", "FFE8D0");
        Disc(c, 720, 260, 150, Tone.Hex("FFF4C8"), Tone.Hex("FFD0A0"), .5f);
        foreach (var (x, y, r) in new[] { (120f, 300f, 40f), (300, 190, 28), (480, 90, 20), (870, 560, 30), (60, 600, 22) })
        {
            c.Trace($"{x},-20! {x},{y}!", Tone.Hex("FFF0B0").Fade(.8f), 3);
            using var star = Geo.Star(x, y + r, r, 5, .52f, 5);
            c.Fill(star, Tone.Hex("FFF8D0"), Tone.Hex("FFC870"));
        }
        Puffs(c, "A890DC", "E8CCF0", "FFFFFF", (60, 700, 90), (190, 640, 110), (330, 700, 90), (900, 560, 80));
        // her bed
        Puffs(c, "9A84D8", "F0D8F4", "FFFFFF", [.. Enumerable.Range(0, 34).Select(i =>
            (120 + i * 27f + 30 * MathF.Sin(i * 2.3f), 960 - i * 6f + 70 * MathF.Cos(i * 1.9f), 84 + 34 * MathF.Sin(i * 1.3f)))]);
        c.Wash(SKBlendMode.SrcOver, new SKPoint(0, 900), new SKPoint(0, 1240), Tone.Hex("D8B8EC").Fade(0), Tone.Hex("C8A4E4"));
    }

    public override void Before(SKCanvas c) => Near(c, () => Puffs(c, "A088D8", "E4C4F0", "FFF8FC", (30, 1290, 190), (250, 1400, 170), (460, 1310, 130),
        (600, 1236, 124), (740, 1262, 120), (870, 1226, 118), (985, 1160, 120),
        (640, 1440, 190), (930, 1400, 190), (780, 1420, 120)), 5);
}
