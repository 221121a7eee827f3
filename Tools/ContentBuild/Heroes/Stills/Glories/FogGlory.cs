using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>An empty street at night, in fog that his lantern turns to gold.</summary>
sealed class FogGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    static readonly SKPoint _lamp = new(790, 250);

    public override GloryLight Light { get; } = new(Tone.Hex("FFD070"), Tone.Hex("4A5AC0"), new(.8f, -.5f));

    public override float Lamp => 900;
    public override float Halo => .3f;

    public override void Behind(SKCanvas c)
    {
        Sky(c, "141A4A", "24306E", "2A3A7A", "12163E");
        var (low, high, window) = (Tone.Hex("2A3674"), Tone.Hex("0E1238"), Tone.Hex("FFC46A"));
        Gable(c, new(430, 900), 90, 470, "3E4A8A", "56609A");
        Gable(c, new(560, 900), 110, 560, "3E4A8A", "56609A");
        Wall(c, [new(-40, 1500), new(330, 960), new(-40, -300), new(330, 330)], low, high, 6, 11, window, 5);
        Wall(c, [new(640, 960), new(1020, 1500), new(640, 330), new(1020, -300)], low, high, 6, 11, window, 5);
        using (var way = Geo.Poly(0, new(420, 940), new(550, 940), new(1150, 1500), new(-190, 1500)))
            c.Fill(way, Tone.Hex("C88A4A"), Tone.Hex("1A1E50"));
        // the fog glows round the lantern, in banks that drift past it
        c.Layer(SKBlendMode.Screen, () =>
        {
            c.Glow(_lamp.X, _lamp.Y, 1150, Tone.Hex("FFA83A"));
            c.Glow(_lamp.X, _lamp.Y, 620, Tone.Hex("FFD88A"));
        });
        foreach (var (x, y, rx, ry, gold) in new[] { (560f, 470f, 420f, 60f, .9f), (780, 640, 460, 80, .8f), (300, 720, 460, 70, .5f), (620, 880, 520, 70, .6f), (150, 300, 300, 50, .3f) })
            c.Spot(x, y, rx, ry, Tone.Hex("6A7AC0").Mix(Tone.Hex("FFD89A"), gold).Fade(.42f), .1f);
        Beams(c, _lamp, Tone.Hex("FFE0A0").Fade(.5f), (40, 9), (64, 7), (90, 10), (16, 6), (118, 8), (-14, 8));
        for (var row = 0; row < 16; row++)
        {
            var near = MathF.Pow(row / 15f, 2);
            for (var i = -5; i <= 5; i++)
                c.Stroke($@"{485 + (i - .4f) * (14 + 118 * near)},{948 + 440 * near} {485 + i * (14 + 118 * near)},{944 + 440 * near}
                    {485 + (i + .4f) * (14 + 118 * near)},{948 + 440 * near}",
                    2 + 9 * near, Tone.Hex("FFC87A").Fade(.55f), .5f, .1f);
        }
    }

    static void Gable(SKCanvas c, SKPoint foot, float half, float tall, string low, string high)
    {
        using var house = Geo.Poly(0, new(foot.X - half, foot.Y + 60), new(foot.X - half, foot.Y - tall * .7f), new(foot.X, foot.Y - tall),
            new(foot.X + half, foot.Y - tall * .7f), new(foot.X + half, foot.Y + 60));
        c.Fill(house, Tone.Hex(high), Tone.Hex(low));
    }

    public override void Before(SKCanvas c)
    {
        c.Layer(SKBlendMode.Screen, () =>
        {
            foreach (var (x, y, rx, ry) in new[] { (700f, 1260f, 520f, 110f), (860, 960, 260, 60) })
                c.Spot(x, y, rx, ry, Tone.Hex("D88A3A").Fade(.42f), .1f);
            c.Spot(120, 1290, 420, 100, Tone.Hex("5A70C8").Fade(.4f), .1f);
        });
        // a street lamp that is out, close to the lens
        Near(c, () =>
        {
            c.Trace($"30,1400! 44,300!", Tone.Hex("080A26"), 46);
            Mass(c, $"-30,300! -40,120! 44,60! 130,120! 112,300!", "0E1238", "080A26");
        }, 9);
    }
}
