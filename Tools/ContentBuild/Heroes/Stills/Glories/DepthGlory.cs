using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Deep in the water: the evening sun falls from far above, and carps swim round her.</summary>
sealed class DepthGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFE9B8"), Tone.Hex("6A7CE0"), new(.5f, -.87f)) { Depth = .6f };
    public override Statue Statue(Suit suit) => new ShearsStatue(suit, ShearsPose.Call);
    public override Statue OnCard(Suit suit) => new ShearsStatue(suit, ShearsPose.Swim);
    public override Statue Poster(Suit suit) => new ShearsStatue(suit, ShearsPose.Stand);
    public override (float X, float Y, float Size)[] Gleams => [(840, 62, 35)];
    public override Flurry Flurry => new(Face, Flurry.Drop, ("D8F8FF", "4A8AE0")) { Size = 40, Twist = 90 };
    public override int Dust => 5;
    public override float Brush => 88;
    public override float Halo => .2f;

    public override void Behind(SKCanvas c)
    {
        Sky(c, "A4F4CC", "16BEB0", "04889C", "064C8C", "0E1E66");
        c.Glow(730, 500, 560, Tone.Hex("046478").Fade(.85f));
        c.Glow(730, -80, 900, Tone.Hex("FFE6A0"));
        c.Glow(470, 1050, 420, Tone.Hex("1E9AA8").Fade(.7f));
        // the surface, from below
        for (var i = 0; i < 40; i++)
        {
            var (x, y) = (Dice.Next(Width), MathF.Pow(Dice.NextSingle(), 1.8f) * 170);
            c.Stroke($"{x - 90},{y} {x},{y + 14} {x + 90},{y - 4}", 9 - y * .03f, Tone.Hex("FFF6D8").Fade(.8f), .5f, .02f);
        }
        Beams(c, new(780, -260), Tone.Hex("FFE9A8").Fade(.62f), (14, 8), (-3, 5), (31, 10), (48, 6), (-16, 7));
        Reef(c, $"-40,1400! -40,1080 60,1060 120,1140 200,1170 250,1260 350,1300 400,1400!", "2A4AA8", "12184E");
        Reef(c, $"1000,1400! 1000,1040 930,1080 880,1180 790,1220 740,1310 680,1400!", "2444A0", "12184E");
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            new Koi("120,180 190,140 270,150 340,202", 28, 1).Draw(c);
        }, 2);
    }

    static void Reef(SKCanvas c, FormattableString outline, string top, string bottom)
    {
        Mass(c, outline, top, bottom);
        using var edge = Curve.Closed(outline);
        c.Crescent(edge, new(7, 12), Tone.Hex("7AB8E8").Fade(.45f));
    }

    /// <summary>The current that she cuts runs up out of the deep.</summary>
    public override void Under(SKCanvas c, SKImage figure) =>
        Stream(c, "900,1380 640,1330 300,1290 100,1130 50,920 90,750 190,640", Tone.Hex("5AD8FF"), 40, 52, 60, 56, 46, 36, 4);

    /// <summary>The sun comes from the upper right, through waves that draw a net of light; what is lowest lies in the blue of the deep.</summary>
    public override void Upon(SKCanvas c)
    {
        c.Wash(SKBlendMode.SrcOver, new SKPoint(560, 420), new SKPoint(60, 1440), Tone.Hex("0E1A62").Fade(0), Tone.Hex("0E1A62").Fade(.6f));
        // hands stay rosy there
        c.Glow(234, 1104, 190, Tone.Hex("FFD4A0").Fade(.9f));
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            using var waves = SKShader.CreatePerlinNoiseTurbulence(.0075f, .0105f, 1, Card.Seed);
            using var net = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, .9f, 0, 0, 0, -7, .8f]);
            using var light = new SKPaint { Shader = waves, ColorFilter = net };
            c.DrawPaint(light);
            // none on her face and the blades beside it, and none in the deep
            using (var blades = Curve.Closed($"530,860! 400,780 240,640 90,420 -10,120! -40,-40! 1000,-40! 910,60! 880,360 760,600 620,790"))
                c.Layer(SKBlendMode.DstOut, () => c.Fill(blades, SKColors.White), 5);
            c.Wash(SKBlendMode.DstOut, new SKPoint(0, 700), new SKPoint(0, 1300), SKColors.White.Fade(0), SKColors.White);
        });
    }

    public override void Before(SKCanvas c)
    {
        Beams(c, new(780, -260), Tone.Hex("FFE9A8").Fade(.2f), (27, 7), (46, 6), (-8, 5));
        foreach (var (x, y, r) in new[] { (56f, 1140f, 22f), (104, 1112, 12), (40, 1090, 7), (66, 750, 16), (100, 704, 9), (72, 668, 6) })
            Pearl(c, x, y, r);
        new Koi("262,1306 194,1256 120,1250 48,1296", 42, 1).Draw(c);
    }

    static void Pearl(SKCanvas c, float x, float y, float radius)
    {
        c.Glow(x, y, radius * 2.4f, Tone.Hex("FFE9D8").Fade(.5f));
        using var pearl = Geo.Disc(x, y, radius);
        c.Fill(pearl, new SKPoint(x - radius * .5f, y - radius), new SKPoint(x + radius * .5f, y + radius), Tone.White, Tone.Hex("FFE4E0"), Tone.Hex("A898E0"));
        c.Spot(x - radius * .34f, y - radius * .4f, radius * .34f, radius * .26f, Tone.White, .5f);
    }
}
