using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A hand of plates: thumb and fingers have joints and are fanned out from one row of knuckles.</summary>
abstract class SteelHand(HeroLook look, Suit suit) : WeaponCraft(look, suit)
{
    /// <summary>The outer fingers come first, as those in the middle lie over them.</summary>
    protected static readonly (float X, float Y, float Turn, float Size)[] Fingers =
        [(-38, 6, 27, .94f), (38, 2, -29, .9f), (-13, 16, 8, 1.08f), (13, 15, -11, 1.05f)];

    /// <summary>How far a plate as large as the back of a hand is shaded.</summary>
    const float Broad = .16f;

    /// <summary>The far side of the cuff, which fits round the forearm.</summary>
    public void Opening(SKCanvas c)
    {
        using var rim = Curve.Oval(2, -97, 22, 14);
        Forge(c, rim);
        using var inside = Curve.Oval(2, -95, 18, 9);
        c.Fill(inside, Tone.Night);
        // padded, so that it sits firmly on a slim arm
        using var padding = Curve.Oval(2, -97, 15, 7);
        c.Part(padding, Shades.Of(Colour.Shade.Mix(Tone.Night, .55f)), 2, .6f);
    }

    protected void Hand(SKCanvas c, Action<SKCanvas, bool> tip)
    {
        c.Move(-40, -24, () => Finger(c, tip, false), .82f, 60);
        // the ball of the thumb
        Plated(c, $"-20,-52! -46,-42 -56,-16 -44,10! -16,0!", Broad);
        foreach (var (x, y, turn, size) in Fingers) c.Move(x, y, () => Finger(c, tip, x > 0), size, turn);
        using (var back = Curve.Closed($"-25,-62! 0,-68 25,-62! 43,-36 54,0! 20,20 -20,22 -54,4! -42,-34"))
        {
            Plated(c, back, Broad);
            c.Inside(back, () => Bowed(c));
        }
        Knuckles(c);
    }

    /// <summary>The cuff throws its shadow on the back of the hand, and a second plate begins before the knuckles.</summary>
    void Bowed(SKCanvas c)
    {
        using (var shadow = Curve.Closed($"-36,-80! 36,-80! 37,-40 24,-25 0,-19 -24,-25 -37,-40")) c.Fill(shadow, Colour.Shade.Mix(Tone.Night, .5f));
        c.Stroke($"-45,-15 -34,-7 -12,-3", 6, Colour.Base.Mix(Tone.White, .5f), .2f, .1f);
    }

    /// <summary>The guard over the roots of the fingers.</summary>
    protected abstract void Knuckles(SKCanvas c);

    void Finger(SKCanvas c, Action<SKCanvas, bool> tip, bool isRight)
    {
        tip(c, isRight);
        Plated(c, $"-13,26! 13,26! 12,64! 0,70 -12,64!");
        Plated(c, $"-15,-6! 15,-6! 14,34! 0,42 -14,34!");
        // a ring holds the claw
        Forge(c, $"-15,57! 0,62 15,57! 14,67! 0,73 -14,67!");
    }
}
