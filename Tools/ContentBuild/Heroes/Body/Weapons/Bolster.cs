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
        Rod(c, -150, 150, 9, Shades.Of(Tone.Hex("5A4494")));
        Forge(c, $"-16,66! 16,66! 16,74! -16,74!");
        c.Move(0, 40, () =>
        {
            Pillow(c);
            End(c);
        });
    }

    /// <summary>Quilted: it is stuffed between its seams, so that each stripe is round.</summary>
    void Pillow(SKCanvas c)
    {
        const float left = -76, wide = 23;
        var seams = Enumerable.Range(0, 8).Select(i => left + i * wide).ToArray();
        var (above, below) = (string.Join(' ', seams.Select(x => Stuffed(x, 80, 73, wide))),
            string.Join(' ', seams.Reverse().Select(x => Stuffed(x, 216, 223, -wide))));
        using var bolster = Curve.Closed($"-100,78! {above} 112,98 122,148 112,198 {below} -100,218! -128,148");
        c.Part(bolster, Pale, 2.6f, 0);
        c.Inside(bolster, () =>
        {
            for (var i = 0; i < 7; i += 2) Band(left + i * wide, wide, _violet.Base);
            foreach (var x in new[] { left - 8, left + 7 * wide }) Band(x, 8, _gold);
            using (var shade = bolster.Moved(0, 92)) c.Fill(shade, _violet.Shade.Fade(.34f));
            foreach (var x in seams)
            {
                using (var side = Curve.Closed($"{x - 8},70! {x},70! {x + 17},148 {x},226! {x - 8},226! {x + 9},148")) c.Fill(side, _violet.Shade.Fade(.24f));
                c.Trace($"{x},70! {x + 17},148 {x},226!", _violet.Line.Thin(.8f), 2);
            }
            using var gleam = Curve.Closed($"-70,94 20,91 98,96 100,106 20,104 -66,107");
            c.Fill(gleam, Tone.White.Fade(.4f));
        });

        static string Stuffed(float x, float seam, float round, float next) => FormattableString.Invariant($"{x},{seam}! {x + next / 2},{round}");

        void Band(float x, float width, SKColor colour)
        {
            using var band = Curve.Closed($"{x},70! {x + width},70! {x + width + 17},148 {x + width},226! {x},226! {x + 17},148");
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
