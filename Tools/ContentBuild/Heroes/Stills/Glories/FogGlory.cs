using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>An empty street at night, in fog; the only light is in his hand.</summary>
sealed class FogGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFD88A"), Tone.Hex("3E4EA8"), new(.84f, .34f));

    public override void Behind(SKCanvas c)
    {
        Sky(c, "0A1234", "1A2C64", "3A5A94", "5A80A8");
        Wall(c, [new(-40, 1380), new(300, 1100), new(-40, -200), new(300, 420)], Tone.Hex("1A2A5E"), Tone.Hex("0C1438"), 5, 10, Tone.Hex("FFD08A"), 12);
        Wall(c, [new(700, 1100), new(1020, 1380), new(700, 420), new(1020, -200)], Tone.Hex("1A2A5E"), Tone.Hex("0C1438"), 5, 10, Tone.Hex("FFD08A"), 14);
        foreach (var (x, y, size) in new[] { (350f, 560f, .5f), (420, 680, .3f), (640, 600, .42f), (580, 700, .26f) })
        {
            c.Trace($"{x},{y}! {x},{y + 900 * size}!", Tone.Hex("0C1438"), 16 * size);
            c.Glow(x, y, 210 * size, Tone.Hex("FFE0A0").Fade(.85f));
            c.Spot(x, y, 26 * size, 26 * size, Tone.White, .8f);
        }
        c.Wash(SKBlendMode.SrcOver, new SKPoint(0, 600), new SKPoint(0, Height), Tone.Hex("8AA8C8").Fade(0), Tone.Hex("9AB4D0").Fade(.6f), Tone.Hex("3A5A94").Fade(.8f));
    }

    public override void Before(SKCanvas c) => c.Layer(SKBlendMode.Screen, () =>
    {
        foreach (var (x, y, rx, ry) in new[] { (120f, 1240f, 420f, 120f), (760, 1300, 460, 110), (860, 980, 260, 60) })
            c.Spot(x, y, rx, ry, Tone.Hex("7A98D0").Fade(.4f), .1f);
    });
}
