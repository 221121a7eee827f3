using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A wave as high as a house, in the evening sun.</summary>
sealed class WaveGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFC070"), Tone.Hex("6A4AA8"), new(.8f, -.55f));

    public override void Behind(SKCanvas c)
    {
        Sky(c, "FF9A5A", "FFC47A", "FFE0A0", "E87A6A");
        Disc(c, 690, 330, 230, Tone.Hex("FFF0B8"), Tone.Hex("FF9A4A"));
        Mass(c, $"-40,1400! -40,300 60,130 240,60 420,110 500,230! 400,210 330,290 360,430 500,640 760,780 1000,800! 1000,1400!", "2A8AA8", "1A2E6A");
        Mass(c, $"-40,1400! -40,560 90,470 230,560 400,800 700,960 1000,980! 1000,1400!", "1E5E90", "141F54");
        using (var crest = Curve.Closed($"-40,290! 60,120 240,50 430,100 520,250! 400,200 320,290 340,400! 270,300 300,200 200,150 80,210 -40,400!"))
            c.Fill(crest, Tone.Hex("FFF8EC"), Tone.Hex("B8E4E8"));
        foreach (var (x, y, r) in new[] { (540f, 210f, 20f), (580, 150, 12), (500, 130, 15), (610, 250, 9), (420, 60, 12), (480, 300, 14) })
        {
            using var drop = Geo.Disc(x, y, r);
            c.Fill(drop, Tone.Hex("FFF8EC"));
        }
    }

    public override void Before(SKCanvas c) => Near(c, () =>
    {
        Mass(c, $"-60,1400! -60,1300 120,1260 300,1330 560,1290 800,1340 1020,1240! 1020,1400!", "3AA0B8", "141F54");
        foreach (var (x, y, r) in new[] { (900f, 1120f, 40f), (820, 1210, 24), (950, 1010, 20), (50, 90, 30) }) c.Spot(x, y, r, r, Tone.Hex("E8FFFF").Fade(.85f), .8f);
    }, 7);
}
