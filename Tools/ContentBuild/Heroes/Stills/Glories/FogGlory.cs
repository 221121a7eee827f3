using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>An empty street at night, in fog; the only light is in his hand.</summary>
sealed class FogGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFD88A"), Tone.Hex("3E4EA8"), new(.8f, -.5f));

    public override float Lamp => 560;

    public override void Behind(SKCanvas c)
    {
        Sky(c, "0C1640", "1E3470", "4A70A8", "7A9CC0");
        Wall(c, [new(-40, 1500), new(330, 960), new(-40, -300), new(330, 330)], Tone.Hex("24386E"), Tone.Hex("0C1438"), 7, 15, Tone.Hex("FFD08A"), 16);
        Wall(c, [new(640, 960), new(1020, 1500), new(640, 330), new(1020, -300)], Tone.Hex("24386E"), Tone.Hex("0C1438"), 7, 15, Tone.Hex("FFD08A"), 16);
        c.Wash(SKBlendMode.SrcOver, new SKPoint(485, 720), 620, Tone.Hex("A8C4E0").Fade(.9f), Tone.Hex("6A90C0").Fade(.5f), Tone.Hex("3A5A94").Fade(0));
        using (var way = Geo.Poly(0, new(420, 940), new(550, 940), new(1150, 1500), new(-190, 1500)))
            c.Fill(way, Tone.Hex("7A98C0"), Tone.Hex("1A2C64"));
        for (var row = 0; row < 16; row++)
        {
            var near = MathF.Pow(row / 15f, 2);
            for (var i = -5; i <= 5; i++)
                c.Stroke($@"{485 + (i - .4f) * (14 + 118 * near)},{948 + 440 * near} {485 + i * (14 + 118 * near)},{944 + 440 * near}
                    {485 + (i + .4f) * (14 + 118 * near)},{948 + 440 * near}",
                    2 + 9 * near, Tone.Hex("C8DCF0").Fade(.34f), .5f, .1f);
        }
        foreach (var (x, y, size) in new[] { (120f, 420f, 1f), (290, 620, .6f), (374, 730, .36f), (846, 420, 1), (680, 620, .6f), (596, 730, .36f) })
        {
            c.Trace($"{x},{y}! {x},{y + 720 * size}!", Tone.Hex("0C1438"), 15 * size);
            c.Glow(x, y, 250 * size, Tone.Hex("FFE0A0").Fade(.8f));
            c.Spot(x, y, 34 * size, 40 * size, Tone.Hex("FFF8E0"), .8f);
        }
    }

    public override void Before(SKCanvas c) => c.Layer(SKBlendMode.Screen, () =>
    {
        foreach (var (x, y, rx, ry) in new[] { (120f, 1240f, 420f, 120f), (760, 1300, 460, 110), (860, 980, 260, 60) })
            c.Spot(x, y, rx, ry, Tone.Hex("7A98D0").Fade(.4f), .1f);
    });
}
