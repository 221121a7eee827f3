using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>On the ridge of a roof, while lightning strikes behind.</summary>
sealed class StormGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("C8D8FF"), Tone.Hex("54389A"), new(.5f, -.86f));

    public override void Behind(SKCanvas c)
    {
        Sky(c, "0E1038", "26287A", "4A4AB8", "7A6AD0");
        Mass(c, $"-40,-40! 1000,-40! 1000,250 820,330 640,250 470,360 260,290 120,400 -40,340!", "070822", "1A1C5A");
        using (var bolt = Curve.Poly(640, -20, 760, -20, 640, 300, 770, 290, 560, 700, 620, 450, 500, 470))
        {
            c.Layer(SKBlendMode.Screen, () => c.Line(bolt, Tone.Hex("6A8AFF"), 90), 40);
            c.Fill(bolt, Tone.Hex("FFFBD0"), Tone.Hex("FFE45A"));
        }
        Wall(c, [new(60, 1380), new(330, 1380), new(40, 760), new(290, 760)], Tone.Hex("1A1C58"), Tone.Hex("22267A"), 4, 9, Tone.Hex("FFD23A"), 8);
        Mass(c, $"-40,1400! -40,1090! 300,1010! 1000,1130! 1000,1400!", "1A1648", "060718");
        c.Trace($"-40,1090! 300,1010! 1000,1130!", Tone.Hex("8AA0FF"), 9);
        for (var i = 0; i < 9; i++) c.Trace($"{i * 120 - 30},{1110 - i * 3}! {i * 140 - 130},1400!", Tone.Hex("3A3E9A").Fade(.8f), 7);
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
