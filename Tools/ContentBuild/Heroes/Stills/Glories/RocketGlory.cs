using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>It worked! Above the clouds, on a trail of smoke.</summary>
sealed class RocketGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFF0A8"), Tone.Hex("8A64D0"), new(.6f, -.8f));
    public override float Brush => -48;

    public override bool Hides(string part) => part == "coil1";

    public override void Behind(SKCanvas c)
    {
        Sky(c, "2E2490", "7A4AD0", "E88AC8", "FFD8A0");
        for (var i = 0; i < 40; i++) c.Spot(Dice.Next(Width), Dice.Next(420), 3, 3, Tone.White.Fade(.8f), .5f);
        Disc(c, 610, 170, 120, Tone.Hex("FFF4C0"), Tone.Hex("FFC070"), .4f);
        // the smoke comes from far below and grows towards us
        var puffs = Enumerable.Range(0, 60).Select(i =>
        {
            var t = i / 59f;
            var (wide, at) = (18 + 290 * t * t, new SKPoint(850 - 900 * MathF.Pow(t, 1.25f), 330 + 1040 * t));
            return (X: at.X + (Dice.NextSingle() - .5f) * wide * 1.5f, Y: at.Y + (Dice.NextSingle() - .5f) * wide * .9f,
                R: wide * (.45f + Dice.NextSingle() * .35f));
        }).ToArray();
        Puffs(c, "9A6AD0", "F0B8DC", "FFF8E8", puffs);
        Mass(c, $"-40,1400! -40,1200 140,1130 300,1200 470,1110 680,1190 820,1130 1000,1210! 1000,1400!", "FFF0F0", "B890E0");
    }

    public override void Before(SKCanvas c) => Near(c, () =>
        Mass(c, $"-60,1400! -60,1290 120,1240 260,1320 460,1290 640,1350 840,1260 1020,1300! 1020,1400!", "E8C8F0", "7A5AB8"), 12);
}
