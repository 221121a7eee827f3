using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A bolster as thick as a barrel, on a handle, with a star on the end that strikes.</summary>
sealed class Bolster(HeroLook look, Suit suit) : WeaponCraft(look, suit)
{
    /// <summary>Deeper than her gown, before which it is swung, so that its white stripes are seen from afar.</summary>
    static readonly Shades _violet = Shades.Of(Tone.Hex("6A40C4"));

    static readonly SKColor _thread = Tone.Hex("FFD98A");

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

    /// <summary>Sewn in rings, between which the down swells.</summary>
    void Pillow(SKCanvas c)
    {
        using var bolster = Curve.Closed($@"-104,80 -82,69 -60,70 -38,64 -16,68 6,62 28,66 50,62 72,68 96,70 114,98 120,148 112,202 96,226 72,228
            50,235 28,231 6,236 -16,230 -38,234 -60,227 -82,229 -104,218 -122,148");
        c.Part(bolster, _violet, 2.6f, 0);
        c.Inside(bolster, () =>
        {
            foreach (var x in new[] { -60, 28 })
            {
                using var stripe = Curve.Closed($"{x},50! {x + 44},50! {x + 60},148 {x + 44},246! {x},246! {x + 16},148");
                c.Fill(stripe, Tone.White);
            }
            using (var below = bolster.Moved(8, 84)) c.Soft(below, _violet.Base.Fade(.5f), 16);
            foreach (var x in new[] { -82, -38, 6, 50, 94 }) c.Spot(x + 9, 96, 15, 22, Tone.White.Fade(.55f));
            foreach (var x in new[] { -60, -16, 28, 72 }) Seam(c, x);
        });
    }

    /// <summary>Golden thread holds the cloth down, which is drawn together in tucks on both sides.</summary>
    static void Seam(SKCanvas c, int x)
    {
        var tuck = _violet.Base.Mix(_violet.Line, .3f).Fade(.5f);
        c.Trace($"{x},66 {x + 16},148 {x},230", _violet.Shade.Fade(.4f), 9);
        foreach (var (y, lean) in new[] { (92, -7), (128, 5), (168, -4), (204, 6) })
            foreach (var side in new[] { -1, 1 })
                c.Stroke($"{Bow(y)},{y} {Bow(y) + side * 9},{y + lean * .4f} {Bow(y) + side * 20},{y + lean}", 6, tuck, .1f, .02f);
        for (var y = 72; y < 224; y += 15) c.Trace($"{Bow(y)},{y}! {Bow(y + 8)},{y + 8}!", _thread, 3.4f);

        float Bow(int y) => x + 16 * (1 - MathF.Pow((y - 148) / 88f, 2));
    }

    void End(SKCanvas c)
    {
        using var end = Curve.Oval(-100, 148, 30, 70);
        c.Trimmed(end, Pale, _thread, 7);
        c.Inside(end, () =>
        {
            for (var turn = 0; turn < 360; turn += 24)
            {
                var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
                c.Stroke($"{-100 + sin * 28},{148 + cos * 66} {-100 + sin * 20},{148 + cos * 48} {-100 + sin * 12},{148 + cos * 30}", 4.4f,
                    _violet.Base.Fade(.5f), .2f, .05f);
            }
        });
        using var star = Geo.Star(-100, 148, 30, 5, .52f, 4);
        c.Part(star, Stone, 2.4f, .8f);
    }
}
