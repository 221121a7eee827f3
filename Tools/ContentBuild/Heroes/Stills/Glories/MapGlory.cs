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
            using var river = new Ribbon(Curve.Points("-900,500 -300,360 60,520 420,300 1000,420"), _ => 58).Outline;
            c.Fill(river, Tone.Hex("8AD4D4"), Tone.Hex("5AA8BC"));
            c.Line(river, Tone.Hex("FFF6DC"), 9);
            float[] ways = [-1150, -760, -470, -250, 60, 330, 640, 1000];
            foreach (var (i, at) in ways.Index())
            {
                c.Trace($"{at},-1200! {at + 30},-200 {at - 20},300 {at + 60},1300", Tone.Hex("E0A25A"), i % 2 == 0 ? 30 : 14);
                c.Trace($"-1200,{at}! -300,{at + 50} 300,{at - 20} 1200,{at + 40}", Tone.Hex("E0A25A"), i % 2 == 0 ? 14 : 34);
            }
            // houses stand up from the paper, and throw long shadows
            foreach (var (a, b) in ways.Zip(ways.Skip(1)))
                foreach (var (top, low) in ways.Zip(ways.Skip(1)))
                    for (var i = 0; i < 3; i++)
                    {
                        var (x, y, size) = (a + 50 + Dice.NextSingle() * (b - a - 120), top + 60 + Dice.NextSingle() * (low - top - 120), 24 + Dice.Next(26));
                        House(c, x, y, size, Dice.Next(5) switch { 0 => "D8604A", 1 => "E8924A", 2 => "8AB870", _ => "F8EBCB" });
                    }
        }, turn: -17);
        c.Wash(SKBlendMode.Multiply, Face, 980, Tone.White, Tone.White, Tone.Hex("DCA084"), Tone.Hex("9A5A6A"));
    }

    static void House(SKCanvas c, float x, float y, float size, string roof)
    {
        using var shadow = Geo.Poly(0, new(x, y), new(x + size, y), new(x + size * 2.1f, y + size * 1.7f), new(x + size * 1.1f, y + size * 1.7f));
        c.Fill(shadow, Tone.Hex("9A5A5A").Fade(.3f));
        using var wall = Geo.Round(Geo.Box(x, y, size, size), 2);
        c.Fill(wall, Tone.Hex("B8705A"));
        using var top = Geo.Round(Geo.Box(x - size * .2f, y - size * .3f, size, size), 2);
        c.Fill(top, Tone.Hex(roof).Mix(Tone.White, .2f), Tone.Hex(roof));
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
