using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>High above a map that has become real: streets of gold on paper.</summary>
sealed class MapGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFF2C0"), Tone.Hex("B070B8"), new(-.6f, -.8f));

    public override void Behind(SKCanvas c)
    {
        Sky(c, "FFF6DC", "FCE4B4", "F0C48A");
        c.Move(480, 640, () =>
        {
            foreach (var (i, at) in new[] { -760f, -470, -250, 60, 330, 640 }.Index())
            {
                c.Trace($"{at},-1200! {at + 30},-200 {at - 20},300 {at + 60},1300", Tone.Hex("E0A25A").Fade(.75f), i % 2 == 0 ? 30 : 14);
                c.Trace($"-1200,{at}! -300,{at + 50} 300,{at - 20} 1200,{at + 40}", Tone.Hex("E0A25A").Fade(.75f), i % 2 == 0 ? 14 : 34);
            }
            using var river = new Ribbon(Curve.Points("-900,500 -300,360 60,520 420,300 1000,420"), _ => 58).Outline;
            c.Fill(river, Tone.Hex("7AC8D0"));
            c.Line(river, Tone.Hex("4A98B0"), 6);
            Mass(c, $"-420,-330! -180,-360! -150,-130! -390,-100!", "9ACB7A", "7AB06A");
        }, turn: -17);
        c.Wash(SKBlendMode.Multiply, Face, 980, Tone.White, Tone.White, Tone.Hex("D89A78"), Tone.Hex("9A5A6A"));
    }

    public override void Before(SKCanvas c) => Near(c, () =>
    {
        foreach (var (x, y, size, turn) in new[] { (40f, 1230f, 190f, 30f), (900, 60, 150, 200), (930, 1280, 110, -40) })
            c.Move(x, y, () =>
            {
                using var wing = Curve.Closed($"0,0! .3,-.9 1,-1 .9,-.3 .3,.1 .7,.5 .3,.9 0,.2!");
                c.Fill(wing, Tone.Hex("E8873A"), Tone.Hex("6A2A3A"));
                using var other = wing.Mirrored();
                c.Fill(other, Tone.Hex("F0A04A"), Tone.Hex("7A343A"));
            }, size, turn);
    }, 8);
}
