using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A rocket with a handle below, as a small figure holds it.</summary>
sealed class SmallCannon(HeroLook look, Suit suit) : WeaponCraft(look, suit)
{
    public void Draw(SKCanvas c)
    {
        c.Part($"-34,-11! 34,-11! 34,11! -34,9!", Dark, .4f);
        Forge(c, $"-42,-11! -32,-13! -32,13! -42,11!");
        c.Move(54, 34, () =>
        {
            Glass(c, Curve.Closed($"24,-78! 50,-116! 49,-62! 32,-34!"));
            Forge(c, $"-21,-104! 0,-112 21,-104! 26,-86! -26,-86!");
            Plate(c, $"-25,-92! 25,-92! 35,-40 39,56! -39,56! -35,-40");
            foreach (var y in new[] { 24, 42 }) c.Stroke($"-37,{y} 0,{y + 11} 37,{y}", 8, Suit.Glow, end: .7f);
            Forge(c, $"-37,52! 0,62 37,52! 58,104! -58,104!");
            Muzzle(c);
            Emblem(c, -22, 22);
        });
    }

    /// <summary>It opens towards us, as large as a head, and what it is about to fire shines in it.</summary>
    void Muzzle(SKCanvas c)
    {
        using var rim = Curve.Oval(0, 108, 62, 42);
        Forge(c, rim);
        using var bore = Curve.Oval(0, 110, 48, 31);
        c.Fill(bore, Tone.Night, Colour.Shade, Colour.Base);
        c.Inside(bore, () => c.Spot(0, 122, 50, 32, Suit.Glow.Fade(.9f), .3f));
        Crystal(c, 15, 20, 178, 0, 104);
    }
}
