using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A bolster as thick as a barrel, on a handle, with a star on the end that strikes.</summary>
sealed class Bolster(HeroLook look, Suit suit) : WeaponCraft(look, suit)
{
    /// <summary>Deeper than her gown, before which it is swung, so that its white stripes are seen from afar.</summary>
    static readonly Shades _violet = Shades.Of(Tone.Hex("6A40C4"));

    static readonly SKColor _gold = Tone.Hex("FFD98A");

    public void Draw(SKCanvas c)
    {
        Rod(c, -262, 150, 9, Shades.Of(Tone.Hex("5A4494")));
        Forge(c, $"-16,66! 16,66! 16,74! -16,74!");
        c.Move(0, 40, () =>
        {
            Pillow(c);
            End(c);
        });
    }

    /// <summary>One plump barrel. Stripes and seams run round it, as the edge of its end does.</summary>
    void Pillow(SKCanvas c)
    {
        const float left = -76, wide = 23, round = 27;
        using var bolster = Curve.Closed($"-100,78! -50,70 10,67 70,71 106,84! 128,112 133,148 128,184 106,212! 70,225 10,229 -50,226 -100,218! -128,148");
        c.Part(bolster, Pale, 2.6f, 0);
        c.Inside(bolster, () =>
        {
            for (var i = 0; i < 7; i += 2) Band(left + i * wide, wide, _violet.Base);
            foreach (var x in new[] { left - 8, left + 7 * wide }) Band(x, 8, _gold);
            for (var i = 0; i < 7; i++) Band(left + i * wide - 1, 2, _violet.Line.Fade(.75f));
            // round as it is, it sinks into one shade all along, which is deepest a little above its lower edge
            float[] shade = [0, 0, .12f, .42f, .58f, .34f];
            c.Fill(bolster, new SKPoint(0, 84), new SKPoint(0, 228), [.. shade.Select(deep => _violet.Line.Fade(deep))]);
            using var gleam = Curve.Closed($"-66,88 20,83 96,92 104,103 20,97 -62,102");
            c.Fill(gleam, Tone.White.Fade(.5f));
        });

        void Band(float x, float width, SKColor colour)
        {
            using var band = Curve.Closed($@"{x},60! {x + width},60! {x + width + round * .8f},100 {x + width + round},148 {x + width + round * .8f},196
                {x + width},236! {x},236! {x + round * .8f},196 {x + round},148 {x + round * .8f},100");
            c.Fill(band, colour);
        }
    }

    void End(SKCanvas c)
    {
        using var end = Curve.Oval(-100, 148, 30, 70);
        c.Trimmed(end, Pale, _gold, 8);
        using var star = Geo.Star(-100, 148, 32, 5, .52f, 4);
        c.Part(star, Stone, 2.4f, .8f);
    }
}
