using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Under old trees; only where the arrow goes it is bright.</summary>
sealed class ForestGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("F4FFA8"), Tone.Hex("3E78A8"), new(.9f, -.42f));

    public override void Behind(SKCanvas c)
    {
        Sky(c, "1A5A4A", "2A8A5A", "14503E");
        c.Glow(930, 380, 860, Tone.Hex("F4FFB0").Fade(.95f));
        Beams(c, new(1080, 200), Tone.Hex("F8FFC0").Fade(.55f), (58, 12), (76, 7), (92, 14), (40, 8));
        Mass(c, $"-40,-40! 300,-40! 220,200 236,520 170,900 200,1400! -40,1400!", "0E3A34", "0A2A2C");
        Mass(c, $"420,-40! 520,-40! 486,260 500,620 470,980 500,1400! 380,1400! 412,900 400,420!", "1C6A4E", "124A3E");
        Mass(c, $"-40,-40! 1000,-40! 900,70 740,60 640,150 470,110 330,220 180,190 -40,330!", "0C342E", "165A44");
        Mass(c, $"-40,1400! -40,1130 200,1180 420,1140 700,1210 1000,1150! 1000,1400!", "1E7A4E", "0A2E2A");
    }

    public override void Before(SKCanvas c) => Near(c, () =>
    {
        foreach (var (x, y, size, turn) in new[] { (60f, 1240f, 230f, 40f), (240, 1340, 170, 74), (-10, 90, 210, 150), (930, 1300, 150, -60) })
            c.Move(x, y, () =>
            {
                using var leaf = Curve.Closed($"0,-1! .42,-.3 .3,.5 0,1! -.34,.5 -.42,-.3");
                c.Fill(leaf, Tone.Hex("2A8A4E"), Tone.Hex("08241E"));
            }, size, turn);
    });
}
