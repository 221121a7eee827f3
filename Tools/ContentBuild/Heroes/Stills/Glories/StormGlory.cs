using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>On the ridge of a roof, while lightning strikes behind.</summary>
sealed class StormGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("C8D8FF"), Tone.Hex("54389A"), new(.5f, -.86f));

    public override void Behind(SKCanvas c)
    {
        Sky(c, "1A1C5A", "3A3C9A", "6A64D0", "9A8AE0");
        (float X, float Y, float Radius)[] clouds = [(60, 60, 210), (290, 20, 190), (520, 70, 170), (900, 50, 230), (140, 260, 150), (950, 290, 150),
            (380, 210, 110)];
        foreach (var (x, y, r) in clouds) c.Spot(x, y + r * .12f, r * 1.08f, r * 1.04f, Tone.Hex("6A70E0").Fade(.8f), .8f);
        foreach (var (x, y, r) in clouds) c.Spot(x + (x - 640) * .05f, y - r * .06f, r, r * .96f, Tone.Hex("15174C"), .78f);
        var bolt = new[] { (640f, -20f), (600, 190), (676, 300), (590, 470), (650, 590), (540, 800) };
        Strike(c, 34, bolt);
        Strike(c, 13, (676, 300), (790, 400), (760, 500), (880, 640));
        Strike(c, 11, (600, 190), (470, 290), (480, 380), (330, 520));
        for (var (x, i) = (-30f, 0); x < Width; i++)
        {
            var (wide, tall) = (70 + Dice.Next(80), 150 + Dice.Next(240));
            Wall(c, [new(x, 1380), new(x + wide, 1380), new(x, 1060 - tall), new(x + wide, 1060 - tall)], Tone.Hex("1A1C58"), Tone.Hex("2A2E84"), 4, 14,
                Tone.Hex("FFD23A"), 9);
            x += wide + 4;
        }
        Mass(c, $"-40,1400! -40,1120! 420,1040! 1000,1150! 1000,1400!", "24205E", "060718");
        for (var row = 0; row < 8; row++)
            for (var i = 0; i < 17; i++)
            {
                var (x, y) = (i * 62f - 40 + row % 2 * 31, 1092 + row * 44 + MathF.Abs(x0(i) - 420) * .15f);
                c.Stroke($"{x},{y} {x + 30},{y + 22} {x + 60},{y}", 6, Tone.Hex("5A5CC0").Fade(.7f), .5f, .2f);
            }
        c.Trace($"-40,1120! 420,1040! 1000,1150!", Tone.Hex("A8B8FF"), 12);

        static float x0(int i) => i * 62f;
    }

    static void Strike(SKCanvas c, float width, params (float X, float Y)[] way)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(way[0].X, way[0].Y);
        foreach (var (x, y) in way.Skip(1)) path.LineTo(x, y);
        using var bolt = path.Detach();
        c.Layer(SKBlendMode.Screen, () => c.Line(bolt, Tone.Hex("6A8AFF"), width * 3), width);
        c.Line(bolt, Tone.Hex("FFE45A"), width);
        c.Line(bolt, Tone.Hex("FFFFF0"), width * .5f);
    }

    public override void Before(SKCanvas c)
    {
        for (var i = 0; i < 42; i++)
        {
            var (x, y, tall) = (Dice.Next(Width + 200), Dice.Next(Height), 60 + Dice.Next(120));
            c.Trace($"{x},{y}! {x - tall * .34f},{y + tall}!", Tone.Hex("C8D8FF").Fade(.34f), 3);
        }
    }
}
