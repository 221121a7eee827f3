using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>It worked! Above the clouds, on a trail of smoke.</summary>
sealed class RocketGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFF0A8"), Tone.Hex("8A64D0"), new(.6f, -.8f));

    public override void Behind(SKCanvas c)
    {
        Sky(c, "3A2A9A", "8A5AD8", "F09AC8", "FFE0A0");
        Disc(c, 190, 250, 120, Tone.Hex("FFF4C0"), Tone.Hex("FFC070"), .4f);
        // the smoke comes from far below and grows towards us
        foreach (var (i, part) in new[] { (830f, 380f, 40f), (790, 480, 56), (730, 590, 74), (650, 700, 96), (540, 810, 124), (400, 930, 160), (230, 1080, 210), (30, 1270, 280) }.Index())
        {
            using var puff = Geo.Disc(part.Item1, part.Item2, part.Item3);
            c.Fill(puff, new SKPoint(part.Item1 + part.Item3, part.Item2 - part.Item3), new SKPoint(part.Item1 - part.Item3, part.Item2 + part.Item3),
                Tone.Hex("FFF8E0"), Tone.Hex("F4C0D8"), Tone.Hex("9A7AD8"));
        }
        Mass(c, $"-40,1400! -40,1200 140,1130 300,1200 470,1110 680,1190 820,1130 1000,1210! 1000,1400!", "FFF0F0", "B890E0");
    }

    public override void Before(SKCanvas c) => Near(c, () =>
        Mass(c, $"-60,1400! -60,1290 120,1240 260,1320 460,1290 640,1350 840,1260 1020,1300! 1020,1400!", "E8C8F0", "7A5AB8"), 12);
}
