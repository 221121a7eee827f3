using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Between high roofs, seen from the street: somebody swings from one to the other before the moon.</summary>
sealed class LeapGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    static readonly SKPoint _moon = new(600, 370);

    public override GloryLight Light { get; } = new(Tone.Hex("FFD873"), Tone.Hex("8A62C8"), new(.86f, -.5f)) { Rim = 1.35f, IsDeep = true };
    public override Statue Statue(Suit suit) => new SwordStatue(suit, SwordPose.Leap);
    public override Statue Poster(Suit suit) => new SwordStatue(suit, SwordPose.Rise);
    public override Statue Blow(Suit suit) => new SwordStatue(suit, SwordPose.Thrust);
    public override float Brush => 66;
    public override Flurry Flurry => new(_moon, Flurry.Shard, ("FFC44A", "8A3A50"), ("FF9A3A", "7A2A4A"));
    public override (float X, float Y, float Size)[] Gleams => [(812, 120, 44)];

    public override void Behind(SKCanvas c)
    {
        Sky(c, "1B2A6A", "2F5AA4", "4C92C4", "8CC8D0");
        c.Glow(_moon.X, _moon.Y, 900, Tone.Hex("FFE9A8").Fade(.6f));
        using var moon = Geo.Disc(_moon.X, _moon.Y, 350);
        c.Fill(moon, _moon + new SKPoint(140, -320), _moon + new SKPoint(-160, 340), Tone.Hex("FFE8B4"), Tone.Hex("FFCB8A"), Tone.Hex("EC9670"));
        foreach (var (x, y, rx, ry) in new[] { (120f, -40f, 90f, 70f), (-60, -170, 56, 40), (-150, 60, 70, 60), (60, 160, 110, 50) })
            c.Spot(_moon.X + x, _moon.Y + y, rx, ry, Tone.Hex("F2A85A").Fade(.3f), .7f);
        Puffs(c, "5A92C8", "B8DCEC", "FFF8E8", (180, 760, 70), (290, 700, 96), (420, 730, 84), (540, 690, 70), (660, 740, 92), (800, 700, 80));
        // further streets, pale with distance
        foreach (var (x, wide, top) in new[] { (250f, 90f, 900f), (350, 70, 820), (430, 110, 960), (550, 64, 780), (620, 100, 930), (720, 80, 860) })
            Wall(c, [new(x, 1500), new(x + wide, 1500), new(x, top), new(x + wide, top)], Tone.Hex("3A62B0"), Tone.Hex("6AA4D0"), 4, 16, Tone.Hex("FFE9B0"), 4);
        new BrickHouse([new(-60, 1380), new(420, 1380), new(-60, 120), new(176, 250)], _moon, 17, 62).Draw(c, 3, 7);
        new BrickHouse([new(640, 1380), new(1040, 1380), new(806, 330), new(1040, 190)], _moon, 15, 58).Draw(c, 3, 7);
        foreach (var (x, y, tall, tone) in new[] { (196f, 470f, 190f, "FF7A4A"), (262, 800, 150, "5AD8F0"), (800, 560, 170, "FF6AA8") })
            Sign(c, x, y, tall, Tone.Hex(tone));
        foreach (var (left, right, sag) in new[] { (340f, 420f, 70f), (620, 760, 90), (1010, 1090, 110) })
        {
            SKPoint from = new(176 + (left - 250) * .2f, left), to = new(806 - (right - 330) * .16f, right);
            c.Trace($"{from.X},{from.Y}! {(from.X + to.X) / 2},{(from.Y + to.Y) / 2 + sag} {to.X},{to.Y}!", Tone.Hex("1B1D52"), 4);
            for (var t = .14f; t < .9f; t += .18f)
            {
                var at = Curve.Mix(from, to, t) + new SKPoint(0, sag * 4 * t * (1 - t) * .62f + 14);
                c.Glow(at.X, at.Y, 60, Tone.Hex("FFB85A").Fade(.6f));
                using var lantern = Geo.Oval(at.X, at.Y, 12, 15);
                c.Fill(lantern, Tone.Hex("FFF0B8"), Tone.Hex("FF9A4A"));
            }
        }
        // the moon draws the edges of both roofs
        c.Trace($"-60,118! 178,248! 420,1380!", Tone.Hex("9CCBE8").Fade(.7f), 7);
        c.Trace($"640,1380! 806,328! 1040,188!", Tone.Hex("FFE9B0"), 9);
        Train(c);
        // a cloud has come before the moon, so that the blade is the brightest thing up there
        c.Spot(836, 270, 150, 330, Tone.Hex("6A5AA8").Fade(.9f), .25f, SKBlendMode.Multiply);
        // haze and the lights of the street rise between the houses, so that a dark suit stands out
        c.Wash(SKBlendMode.Screen, new SKPoint(0, 420), new SKPoint(0, Height), Tone.Hex("3A6AC8").Fade(0), Tone.Hex("4A8AD8").Fade(.45f),
            Tone.Hex("E898B8").Fade(.8f));
        c.Move(480, 1106, () => Roof(c), turn: -5);
    }

    /// <summary>The one on which he will land: old glazed tiles, each with the moon on its back.</summary>
    static void Roof(SKCanvas c)
    {
        var dice = new Random(1);
        // the upper ones lie over the lower ones
        for (var row = 6; row >= 0; row--)
        {
            var (top, wide, tall) = (row * (30 + row * 4f), 62 + row * 9f, 58 + row * 10f);
            for (var i = -12; i <= 12; i++)
                c.Move((i + row % 2 * .5f) * wide, top, () =>
                {
                    var glaze = Tone.Hex("5A74E0").Mix(Tone.Hex("B868C0"), dice.NextSingle() * .8f);
                    using var tile = Curve.Closed($"{-wide / 2},-6! {wide / 2},-6! {wide / 2},{tall * .56f} 0,{tall} {-wide / 2},{tall * .56f}");
                    c.Fill(tile, new SKPoint(wide * .1f, -6), new SKPoint(-wide * .1f, tall), Tone.Hex("4A4498"), glaze.Mix(Tone.Hex("FFD8A0"), .3f),
                        glaze.Mix(Tone.Hex("FFD8A0"), .75f));
                    c.Line(tile, Tone.Hex("3A2E7A"), 2.6f);
                    c.Stroke($"{-wide * .3f},{tall * .66f} 0,{tall * .88f} {wide * .36f},{tall * .6f}", 5, Tone.Hex("FFE0A8").Fade(.9f), .6f, 0);
                });
        }
        // round ones cover the ridge
        for (var x = -620; x < 620; x += 74)
        {
            using var cap = Geo.Round(Geo.Box(x, -30, 80, 40), 16);
            c.Fill(cap, Tone.Hex("FFE0A8"), Tone.Hex("7A6AC8"), Tone.Hex("2A2068"));
            c.Line(cap, Tone.Hex("3A2E7A"), 2.6f);
        }
    }

    /// <summary>The tiles are dark below him, and his sword has drawn a circle of light.</summary>
    public override void Under(SKCanvas c, SKImage figure)
    {
        c.Layer(SKBlendMode.Multiply, () =>
        {
            foreach (var (x, wide) in new[] { (370f, 330f), (640, 150) }) c.Spot(x, 1330, wide, 70, Tone.Hex("3A2A80"), .4f);
        }, 5);
        Trail(c, "40,760 60,1010 260,1210 560,1260 800,1110 930,860 950,560 880,300 812,130", Tone.Hex("FF9A2A"), 2, 6, 10, 14, 20, 30, 44, 36, 12);
    }

    /// <summary>The blade shines on the arm that holds it and on his cheek, and the street on the sole that comes at us.</summary>
    public override void Upon(SKCanvas c)
    {
        c.Glow(850, 470, 380, Tone.Hex("FFE8B0").Fade(.8f));
        // a gray that leaves the wheel of its guard as dark as it is
        c.Glow(824, 461, 70, Tone.Hex("707070"));
        c.Glow(190, 1060, 360, Tone.Hex("FFE0D0").Fade(.6f));
        c.Wash(SKBlendMode.SrcOver, new SKPoint(560, 800), new SKPoint(900, 1300), Tone.Hex("140A50").Fade(0), Tone.Hex("140A50").Fade(.25f));
    }

    /// <summary>It stands out from a wall over the street, and lights what is near.</summary>
    static void Sign(SKCanvas c, float x, float y, float tall, SKColor tone)
    {
        c.Layer(SKBlendMode.Screen, () => c.Glow(x, y + tall / 2, tall * .9f, tone.Fade(.55f)));
        using var board = Curve.Closed($"{x},{y}! {x + 38},{y + 10}! {x + 38},{y + tall + 4}! {x},{y + tall}!");
        c.Fill(board, Tone.Hex("20245E"));
        c.Line(board, tone.Mix(Tone.White, .4f), 5);
        for (var at = y + 26; at < y + tall - 12; at += 34)
        {
            using var mark = Geo.Star(x + 19, at + 5, 11, 4, .42f);
            c.Fill(mark, tone.Mix(Tone.White, .6f));
        }
    }

    /// <summary>The ring line runs between the houses below him, all its windows lit.</summary>
    static void Train(SKCanvas c)
    {
        var way = Curve.Points("1080,1010 880,930 700,862 570,818 470,790");
        var (bridge, train) = (new Ribbon(way, Ribbon.Widths(150, 110, 62, 34, 18)), new Ribbon(way, Ribbon.Widths(92, 66, 36, 19, 9)));
        using (var shadow = bridge.Slice(0, 1, _ => -1, _ => .2f)) c.Fill(shadow, Tone.Hex("151744"));
        using (var wall = train.Outline)
        {
            c.Layer(SKBlendMode.Screen, () => c.Line(wall, Tone.Hex("FFC87A").Fade(.4f), 30), 24);
            c.Fill(wall, Tone.Hex("E8F0FF"), Tone.Hex("6A7AD0"));
        }
        using (var stripe = train.Slice(0, 1, _ => -.74f, _ => -.5f)) c.Fill(stripe, Tone.Hex("5A7AD8"));
        for (var i = 0; i < 26; i++)
        {
            var (from, to) = (1 - MathF.Pow(.955f, i), 1 - MathF.Pow(.955f, i + .72f));
            using var window = train.Slice(from, to, _ => -.3f, _ => .6f);
            c.Fill(window, Tone.Hex("FFF8D0"), Tone.Hex("FFC04A"));
        }
    }
}
