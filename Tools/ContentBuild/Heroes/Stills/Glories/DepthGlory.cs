using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Deep in the water: the evening sun falls from far above, and carps swim round her in a hall that the sea has taken.</summary>
sealed class DepthGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFE9B8"), Tone.Hex("6A7CE0"), new(.5f, -.87f)) { Depth = .6f };
    public override Statue Statue(Suit suit) => new ShearsStatue(suit, ShearsPose.Call);
    public override Statue OnCard(Suit suit) => new ShearsStatue(suit, ShearsPose.Swim);
    public override Statue Poster(Suit suit) => new ShearsStatue(suit, ShearsPose.Stand);
    public override (float X, float Y, float Size)[] Gleams => [(844, 184, 40)];
    public override Flurry Flurry => new(Face, Flurry.Drop, ("D8F8FF", "4A8AE0")) { Size = 40, Twist = 90 };
    public override int Dust => 5;
    public override float Brush => 88;
    public override float Halo => .06f;

    /// <summary>The eye of the whirl, and half the size of its first ring.</summary>
    static readonly SKPoint _eye = new(500, 560);
    const float Wide = 330, High = 400;

    public override void Behind(SKCanvas c)
    {
        Sky(c, "A4F4CC", "16BEB0", "04889C", "064C8C", "0E1E66");
        c.Wash(SKBlendMode.SrcOver, _eye, 1000, Tone.Hex("04406A"), Tone.Hex("045C7C"), Tone.Hex("048C94").Fade(.9f), Tone.Hex("16BEA8").Fade(.6f),
            Tone.Hex("064C8C").Fade(0));
        Whirl(c);
        SunkenHall.Draw(c);
        c.Glow(840, -80, 700, Tone.Hex("E4FFD0"));
        Beams(c, new(780, -260), Tone.Hex("FFE9A8").Fade(.5f), (14, 8), (-3, 5), (31, 10), (48, 6), (-16, 7));
    }

    /// <summary>She has cut the current, and it turns round her.</summary>
    void Whirl(SKCanvas c)
    {
        for (var i = 0; i < 190; i++)
        {
            var (far, from, sweep) = (1 + 2.2f * MathF.Pow(i / 190f, 1.1f), 360 * Dice.NextSingle(), 30 + 70 * Dice.NextSingle());
            var (a, b, d, e) = (On(from, far), On(from + sweep / 3, far * 1.06f), On(from + sweep / 1.5f, far * 1.12f), On(from + sweep, far * 1.2f));
            var (tone, wide) = (i % 4) switch
            {
                0 => (Tone.Hex("6AF0C8").Fade(.55f), 26f),
                1 => (Tone.Hex("043C74").Fade(.5f), 34),
                2 => (Tone.Hex("0CA4A8").Fade(.6f), 30),
                _ => (Tone.Hex("F0FFF8").Fade(.85f), 9),
            };
            c.Stroke($"{a.X},{a.Y} {b.X},{b.Y} {d.X},{d.Y} {e.X},{e.Y}", wide * far * (.4f + Dice.NextSingle()), tone, .6f, 0);
        }
    }

    /// <summary>A place round the eye.</summary>
    static SKPoint On(float turn, float far)
    {
        var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
        return _eye + new SKPoint(cos * Wide * far, sin * High * far);
    }

    /// <summary>The sun comes from the upper right, through waves that draw a net of light; what is lowest lies in the blue of the deep.</summary>
    public override void Upon(SKCanvas c)
    {
        c.Wash(SKBlendMode.SrcOver, new SKPoint(560, 420), new SKPoint(60, 1440), Tone.Hex("0E1A62").Fade(0), Tone.Hex("0E1A62").Fade(.6f));
        // hands stay rosy there
        c.Glow(234, 1104, 190, Tone.Hex("FFD4A0").Fade(.9f));
        // hair that flies out before pale water
        c.Glow(910, 440, 250, Tone.Hex("1030A8").Fade(.8f));
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            Net(c, 1, 1);
            // none on her face and the blades beside it, and none in the deep
            using (var blades = Curve.Closed($"530,860! 400,780 240,640 90,420 -10,120! -40,-40! 1000,-40! 910,60! 880,360 760,600 620,790"))
                c.Layer(SKBlendMode.DstOut, () => c.Fill(blades, SKColors.White), 5);
            c.Wash(SKBlendMode.DstOut, new SKPoint(0, 700), new SKPoint(0, 1300), SKColors.White.Fade(0), SKColors.White);
        });
    }

    /// <summary>That of light, which the waves above draw on all that swims below them.</summary>
    /// <param name="size">of its meshes</param>
    /// <param name="strength">1 is white</param>
    void Net(SKCanvas c, float size, float strength, SKBlendMode mode = SKBlendMode.SrcOver)
    {
        using var waves = SKShader.CreatePerlinNoiseTurbulence(.0075f / size, .0105f / size, 1, Card.Seed);
        using var net = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, .9f, 0, 0, 0, -7 * strength, .8f * strength]);
        using var light = new SKPaint { Shader = waves, ColorFilter = net, BlendMode = mode };
        c.DrawPaint(light);
    }

    /// <summary>The current that she has cut turns round her, and carps follow it.</summary>
    public override void Under(SKCanvas c, SKImage figure)
    {
        Trail(c, "60,1240 -10,900 20,560 130,280 330,110 560,50 760,90 900,220", Tone.Hex("5AF0E0"), 6, 44, 72, 84, 80, 66, 48, 26);
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            ShellWindow.Draw(c, new(490, 420), 370);
            Net(c, .8f, .6f, SKBlendMode.SrcATop);
        }, .5f);
        Swim(c, new("716,66 660,42 600,40 548,56", 19, -1, .2f), new(716, 66), new(548, 56), "3AD0C0", .12f, .4f, .8f);
        Swim(c, new("470,48 396,52 330,82 286,130", 29, -1, .25f), new(470, 48), new(286, 130), "1AB0B0", .05f, .34f, .6f);
        Swim(c, new("236,182 170,232 132,304 136,390", 38, -1, .25f), new(236, 182), new(136, 390), "0A98A8", 0, .3f, .4f);
    }

    public override void Before(SKCanvas c)
    {
        Beams(c, new(780, -260), Tone.Hex("FFE9A8").Fade(.2f), (27, 7), (46, 6), (-8, 5));
        foreach (var (x, y, r) in new[] { (40f, 1094f, 27f), (90, 1122, 14), (74, 1034, 11), (22, 1018, 17), (48, 968, 8), (20, 926, 6) })
            Bubble(c, x, y, r);
        Swim(c, new("200,1240 122,1222 50,1276 10,1410", 52, -1), new(200, 1200), new(0, 1344), "0E78A8", .1f, .8f, .8f);
    }

    /// <summary>Water lies between it and us, the more of it the farther it is.</summary>
    void Swim(SKCanvas c, Koi koi, SKPoint head, SKPoint tail, string water, float near, float far, float soft) => c.Layer(SKBlendMode.SrcOver, () =>
    {
        koi.Draw(c);
        c.Wash(SKBlendMode.SrcATop, head, tail, Tone.Hex(water).Fade(near), Tone.Hex(water).Fade(far));
        Net(c, .6f, .5f, SKBlendMode.SrcATop);
    }, soft);

    /// <summary>One sees the water through it; its rim mirrors the deep, and the sun stands in it twice.</summary>
    static void Bubble(SKCanvas c, float x, float y, float radius)
    {
        using var skin = Geo.Disc(x, y, radius);
        c.Inside(skin, () =>
        {
            c.Wash(SKBlendMode.SrcOver, new SKPoint(x, y), radius, Tone.Hex("9AF4F0").Fade(.06f), Tone.Hex("7AE4F0").Fade(.12f), Tone.Hex("0A5A9A").Fade(.4f),
                Tone.Hex("E4FFFF").Fade(.85f));
            // the light that falls through gathers on the far side
            using var away = Geo.Disc(x + radius * .26f, y - radius * .3f, radius * .98f);
            c.Layer(SKBlendMode.Screen, () =>
            {
                c.Fill(skin, Tone.Hex("BFFFE8").Fade(.75f));
                c.Layer(SKBlendMode.DstOut, () => c.Fill(away, SKColors.White), radius * .1f);
            });
        });
        c.Line(skin, Tone.Hex("F0FFFF").Fade(.9f), radius * .07f + .8f);
        c.Move(x + radius * .4f, y - radius * .46f, () => c.Spot(0, 0, radius * .26f, radius * .15f, Tone.White, .85f), turn: 42);
        c.Spot(x - radius * .44f, y + radius * .5f, radius * .1f, radius * .1f, Tone.White, .7f);
    }
}
