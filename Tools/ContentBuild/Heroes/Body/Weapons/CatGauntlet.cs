using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A hand of steel as supple as a paw: thumb and fingers have joints, and each ends in a long bent claw.</summary>
sealed class CatGauntlet(HeroLook look, Suit suit) : WeaponCraft(look, suit)
{
    /// <summary>On a suit of the stone's own blue nobody would see the claws.</summary>
    static readonly Shades Ice = Shades.Of(Tone.Hex("5AA6FF"));

    /// <summary>The thumb, and then the fingers from the outer ones to the middle, which lie over them.</summary>
    static readonly (float X, float Y, float Turn, float Size)[] _fingers =
        [(-36, -22, 56, .8f), (-31, 10, 25, .96f), (32, 6, -29, .9f), (-11, 21, 7, 1.1f), (12, 19, -11, 1.06f)];

    /// <summary>Where one looks through between two fingers, and how far it is turned.</summary>
    public static IEnumerable<(SKPoint At, float Turn)> Gaps
    {
        get
        {
            var fingers = _fingers.Skip(1).OrderBy(finger => finger.X).ToArray();
            return fingers.Zip(fingers.Skip(1), (a, b) => (new SKPoint(a.X + b.X, a.Y + b.Y).Times(.5f), (a.Turn + b.Turn) / 2));
        }
    }

    public void Draw(SKCanvas c)
    {
        foreach (var (x, y, turn, size) in _fingers) c.Move(x, y, () => Finger(c), size, turn);
        // the ball of the thumb
        Plated(c, $"-20,-50! -46,-36 -50,-12 -34,8! -16,0!");
        Plated(c, $"-24,-60! 0,-66 24,-60! 40,-28 43,8! 24,26 0,31 -22,27 -42,12! -36,-28");
        Bolt(c);
        foreach (var (x, y, turn, size) in _fingers.Skip(1))
            c.Move(x, y, () => Forge(c, $"-11,-8! 0,-15 11,-8! 9,7! 0,12 -9,7!"), size, turn);
        // each plate of the cuff lies over the next one towards the hand, and stands up in a point as an ear does
        foreach (var (y, half) in new[] { (-50f, 27f), (-76, 36) })
            Plate(c, $@"{-half - 9},{y - 30}! {-half * .4f},{y - 17} 0,{y - 21} {half * .4f},{y - 17} {half + 9},{y - 30}! {half - 5},{y + 12}! 0,{y + 22}
                {5 - half},{y + 12}!");
        c.Facets([new(0, -92), new(13, -78), new(0, -60), new(-13, -78)], Metal.Base, .5f, 2);
    }

    void Finger(SKCanvas c)
    {
        Claw(c);
        Plated(c, $"-12,32! 12,32! 12,64! 0,70 -12,64!");
        Plated(c, $"-12,-4! 12,-4! 13,34! 0,40 -13,34!");
        Forge(c, $"-15,58! 0,63 15,58! 14,68! 0,74 -14,68!");
    }

    /// <summary>Ground to an edge on the inner side of its bow; the back of it lies in the dark.</summary>
    void Claw(SKCanvas c)
    {
        using var claw = Curve.Closed($"-17,62! 15,62! 32,104 29,152 -6,204! 3,154 -6,106");
        Edge(c, claw);
        c.Fill(claw, new SKPoint(0, 64), new SKPoint(-6, 204), Ice.Base.Mix(Colour.Shade, .5f), Ice.Base, Ice.Light);
        using var back = Curve.Closed($"2,58! 26,58! 44,104 42,154 -6,204! 18,152 16,104");
        c.Inside(claw, () => c.Fill(back, Colour.Shade.Mix(Ice.Base, .25f)));
        c.Crescent(claw, new(3.4f, 1), Tone.White);
    }

    /// <summary>Lightning on the back of the hand.</summary>
    void Bolt(SKCanvas c)
    {
        using var bolt = Curve.Poly(6, -52, -15, -18, -1, -18, -9, 12, 17, -26, 3, -26, 13, -52);
        c.Line(bolt, Metal.Line, 4.4f);
        c.Fill(bolt, Suit.Glow, Metal.Base);
    }
}
