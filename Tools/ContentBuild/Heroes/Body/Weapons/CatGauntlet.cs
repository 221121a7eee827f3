using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A hand of steel as supple as a paw: each finger ends in a long bent claw.</summary>
sealed class CatGauntlet(HeroLook look, Suit suit) : SteelHand(look, suit)
{
    /// <summary>On a suit of the stone's own blue nobody would see the claws.</summary>
    static readonly Shades Ice = Shades.Of(Tone.Hex("8CD0FF"));

    /// <summary>Where one looks through between two fingers, and how far it is turned.</summary>
    public static IEnumerable<(SKPoint At, float Turn)> Gaps
    {
        get
        {
            var fingers = Fingers.OrderBy(finger => finger.X).ToArray();
            return fingers.Zip(fingers.Skip(1), (a, b) => (new SKPoint(a.X + b.X, a.Y + b.Y).Times(.5f), (a.Turn + b.Turn) / 2));
        }
    }

    public void Draw(SKCanvas c)
    {
        Hand(c, (claw, _) => Claw(claw));
        Bolt(c);
        // each plate of the cuff lies over the next one towards the hand, and stands up in a point as an ear does
        foreach (var (y, half) in new[] { (-50f, 25f), (-76, 28) })
            Plate(c, $@"{-half - 9},{y - 30}! {-half * .4f},{y - 17} 0,{y - 21} {half * .4f},{y - 17} {half + 9},{y - 30}! {half - 5},{y + 12}! 0,{y + 22}
                {5 - half},{y + 12}!");
        c.Facets([new(0, -92), new(13, -78), new(0, -60), new(-13, -78)], Metal.Base, .5f, 2);
    }

    /// <summary>As round as the toes of a paw.</summary>
    protected override void Knuckles(SKCanvas c)
    {
        Forge(c, $"-55,-7! -14,8 14,7 55,-11! 58,3! 47,16 28,14! 15,30 0,19! -14,32 -28,18! -46,21 -58,8!");
        foreach (var (x, y) in new[] { (-27, 2), (0, 7), (27, 0) }) c.Trace($"{x},{y}! {x * 1.03f},{y + 13}!", Metal.Line, 1.8f);
    }

    /// <summary>A slim blade, clear as ice: its back lies in the dark, and the inner side of its bow is ground to an edge.</summary>
    void Claw(SKCanvas c)
    {
        using var claw = Curve.Closed($"-15,58! 17,58! 31,104 31,154 -10,226! 7,160 -3,106");
        Edge(c, claw);
        c.Fill(claw, new SKPoint(-10, 60), new SKPoint(10, 220), Ice.Base, Ice.Light, Ice.Base, Ice.Light);
        c.Inside(claw, () =>
        {
            using var back = Curve.Closed($"9,54! 40,54! 54,104 50,158 -10,230! 12,194 25,156 24,104");
            c.Fill(back, new SKPoint(0, 60), new SKPoint(0, 220), Colour.Shade.Mix(Tone.Night, .5f), Colour.Shade, Colour.Base);
            using var hard = Curve.Closed($"-24,54! -7,56! 6,106 15,158 -10,230! -36,146!");
            c.Fill(hard, Tone.White);
            c.Line(hard, Ice.Base.Mix(Colour.Base, .5f), 1.4f);
        });
        c.Stroke($"28,86 34,118 31,150 20,180", 2.2f, Ice.Light, end: .2f);
    }

    /// <summary>Lightning on the back of the hand.</summary>
    void Bolt(SKCanvas c)
    {
        using var bolt = Curve.Poly(8, -54, -13, -24, 0, -24, -7, 2, 17, -31, 4, -31, 14, -54);
        c.Line(bolt, Metal.Line, 4.4f);
        c.Fill(bolt, Suit.Glow, Metal.Base);
    }
}
