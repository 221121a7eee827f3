using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>High above a map that has become real: streets of gold on paper.</summary>
sealed class MapGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFF2C0"), Tone.Hex("B070B8"), new(-.6f, -.8f));
    public override float Brush => -17;

    public override void Behind(SKCanvas c)
    {
        Sky(c, "FFF6DC", "FCE4B4", "F0C48A");
        c.Move(480, 640, () =>
        {
            float[] ways = [-1150, -760, -470, -250, 60, 330, 640, 1000];
            // houses stand up from the paper, and throw long shadows
            foreach (var (left, right) in ways.Zip(ways.Skip(1)))
                foreach (var (top, low) in ways.Zip(ways.Skip(1)))
                    for (var y = top + 46; y < low - 50; y += 66)
                        for (var x = left + 40; x < right - 56; x += 62)
                            if (Dice.Next(4) > 0) House(c, x + Dice.Next(12), y + Dice.Next(12), 26 + Dice.Next(20), 22 + Dice.Next(18));
            using var river = new Ribbon(Curve.Points("-900,500 -300,360 60,520 420,300 1000,420"), _ => 58).Outline;
            c.Fill(river, Tone.Hex("8AD4D4"), Tone.Hex("5AA8BC"));
            c.Line(river, Tone.Hex("FFF6DC"), 9);
            foreach (var (i, at) in ways.Index())
            {
                c.Trace($"{at},-1200! {at + 30},-200 {at - 20},300 {at + 60},1300", Tone.Hex("E0A25A"), i % 2 == 0 ? 30 : 14);
                c.Trace($"-1200,{at}! -300,{at + 50} 300,{at - 20} 1200,{at + 40}", Tone.Hex("E0A25A"), i % 2 == 0 ? 14 : 34);
            }
            for (var i = 0; i < 130; i++) Tree(c, -700 + Dice.Next(1400), -900 + Dice.Next(1800), 8 + Dice.Next(9));
            // the way that she has drawn, from sign to sign
            using var way = Curve.Open($"-420,-620 -250,-500 -230,-270 40,-250 70,40 330,70 350,330 620,350");
            using var dashes = SKPathEffect.CreateDash([26, 18], 0);
            using var red = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = 11, StrokeCap = SKStrokeCap.Round, PathEffect = dashes, IsAntialias = true,
                Color = Tone.Hex("D8404A") };
            c.DrawPath(way, red);
            foreach (var (x, y) in new[] { (-250f, -500f), (40, -250), (330, 70), (-420, -620) }) Needle(c, x, y);
        }, turn: -17);
        c.Wash(SKBlendMode.Multiply, Face, 980, Tone.White, Tone.White, Tone.Hex("DCA084"), Tone.Hex("9A5A6A"));
    }

    static void Tree(SKCanvas c, float x, float y, float radius)
    {
        c.Spot(x + radius * .7f, y + radius * .8f, radius * 1.1f, radius, Tone.Hex("8A4A4A").Fade(.35f), .7f);
        using var crown = Geo.Disc(x, y, radius);
        c.Fill(crown, Tone.Hex("B8D88A"), Tone.Hex("6AA070"));
    }

    static void Needle(SKCanvas c, float x, float y)
    {
        c.Spot(x + 24, y + 10, 30, 10, Tone.Hex("6A2A3A").Fade(.4f), .5f);
        c.Part($"{x},{y}! {x - 24},{y - 44} {x - 21},{y - 72} {x},{y - 84} {x + 21},{y - 72} {x + 24},{y - 44}", Shades.Of(Tone.Hex("E8504A")));
        using var eye = Geo.Disc(x, y - 58, 9);
        c.Fill(eye, Tone.White);
    }

    void House(SKCanvas c, float x, float y, float wide, float tall)
    {
        using var shadow = Geo.Poly(0, new(x + wide, y), new(x + wide + 22, y + 20), new(x + wide + 22, y + tall + 20), new(x + 20, y + tall + 20),
            new(x, y + tall));
        c.Fill(shadow, Tone.Hex("8A4A4A").Fade(.3f));
        var roof = Tone.Hex(Dice.Next(8) switch { 0 => "D8604A", 1 => "E8924A", 2 => "7AB08A", 3 => "5AA8B8", _ => "F2D8A8" });
        using var light = Geo.Round(Geo.Box(x, y, wide, tall / 2), 0);
        using var dark = Geo.Round(Geo.Box(x, y + tall / 2, wide, tall / 2), 0);
        c.Fill(light, roof.Mix(Tone.White, .35f));
        c.Fill(dark, roof.Mix(Tone.Hex("8A4A4A"), .25f));
        for (var row = 1; row < 6; row++)
            c.Trace($"{x},{y + tall * row / 6}! {x + wide},{y + tall * row / 6}!", roof.Mix(Tone.Hex("8A4A4A"), .5f).Fade(.5f), 1.4f);
        using var chimney = Geo.Round(Geo.Box(x + wide * .68f, y + tall * .16f, 7, 8), 0);
        c.Fill(chimney, Tone.Hex("A85A4A"));
    }

    public override void Before(SKCanvas c) => Near(c, () =>
    {
        foreach (var (x, y, size, turn) in new[] { (30f, 1290f, 130f, 30f), (930, 40, 96, 200), (930, 1290, 100, -40) })
            c.Move(x, y, () =>
            {
                using var wing = Curve.Closed($"0,0! .3,-.9 1,-1 .9,-.3 .3,.1 .7,.5 .3,.9 0,.2!");
                c.Fill(wing, Tone.Hex("E8873A"), Tone.Hex("6A2A3A"));
                using var other = wing.Mirrored();
                c.Fill(other, Tone.Hex("F0A04A"), Tone.Hex("7A343A"));
            }, size, turn);
    }, 4);
}
