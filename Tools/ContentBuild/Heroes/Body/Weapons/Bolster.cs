using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A bolster as thick as a barrel, on a handle, with a star on the end that strikes.</summary>
sealed class Bolster(HeroLook look, Suit suit) : WeaponCraft(look, suit)
{
    /// <summary>Deeper than her gown, before which it is swung, so that its white stripes are seen from afar.</summary>
    static readonly Shades _violet = Shades.Of(Tone.Hex("6A40C4"));

    public void Draw(SKCanvas c)
    {
        Rod(c, -150, 150, 9, Shades.Of(Tone.Hex("5A4494")));
        Forge(c, $"-16,66! 16,66! 16,74! -16,74!");
        c.Move(0, 40, () =>
        {
            Pillow(c);
            End(c);
        });
    }

    void Pillow(SKCanvas c)
    {
        using var bolster = Curve.Closed($"-104,78 -50,70 0,72 50,68 94,80 114,98 118,148 112,202 94,218 46,230 0,224 -52,230 -104,218 -122,148");
        c.Part(bolster, _violet, 2.6f, 1.6f);
        c.Inside(bolster, () =>
        {
            foreach (var x in new[] { -64, -4, 56 })
            {
                using var stripe = Curve.Closed($"{x},60! {x + 32},60! {x + 40},148 {x + 32},236! {x},236! {x + 8},148");
                c.Fill(stripe, Tone.White);
            }
            using var below = bolster.Moved(10, 74);
            c.Soft(below, _violet.Shade.Thin(.5f), 14);
            c.Spot(-30, 100, 90, 15, Tone.White.Fade(.6f));
        });
    }

    void End(SKCanvas c)
    {
        using var end = Curve.Oval(-100, 148, 30, 70);
        c.Trimmed(end, Pale, Metal.Base, 7);
        using var star = Geo.Star(-100, 148, 30, 5, .52f, 4);
        c.Part(star, Stone, 2.4f, .8f);
    }
}
