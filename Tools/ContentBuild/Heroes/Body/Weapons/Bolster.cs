using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A bolster as thick as a barrel, on a handle, with a star on the end that strikes.</summary>
sealed class Bolster(HeroLook look, Suit suit) : WeaponCraft(look, suit)
{
    /// <summary>Deeper than her gown, before which it is swung.</summary>
    static readonly Shades _violet = Shades.Of(Tone.Hex("7C54CC"));

    static readonly SKColor _thread = Tone.Hex("FFD98A");

    public void Draw(SKCanvas c)
    {
        Rod(c, -104, 150, 9, Shades.Of(Tone.Hex("5A4494")));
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
        c.Part(bolster, _violet, 2.6f, 0);
        c.Inside(bolster, () =>
        {
            foreach (var x in new[] { -62, -6, 50 })
            {
                using var stripe = Curve.Closed($"{x},60! {x + 26},60! {x + 34},148 {x + 26},236! {x},236! {x + 8},148");
                c.Fill(stripe, Pale.Base);
            }
            Round(c, bolster);
            foreach (var x in new[] { -68, -30, -12, 26, 44, 82 }) Seam(c, x);
        });
    }

    /// <summary>Down gives way: cloth is drawn together at both ends, and sinks in between.</summary>
    void Round(SKCanvas c, SKPath bolster)
    {
        using (var below = bolster.Moved(10, 78)) c.Soft(below, _violet.Base.Fade(.5f), 18);
        var crease = _violet.Base.Fade(.34f);
        foreach (var (y, far) in new[] { (92f, 44f), (118, 66), (150, 54), (180, 68), (206, 40) })
            c.Stroke($"116,{y} {114 - far * .5f},{148 + (y - 148) * 1.1f} {114 - far},{148 + (y - 148) * 1.2f}", 11, crease, .1f, .02f);
        c.Stroke($"-66,92 -34,108 6,110 40,96", 13, crease, .4f, .02f);
        c.Stroke($"-60,196 -20,182 20,184 66,204", 13, crease, .4f, .02f);
    }

    /// <summary>Sewn by hand with golden thread.</summary>
    static void Seam(SKCanvas c, int x)
    {
        for (var y = 74; y < 222; y += 15)
        {
            c.Trace($"{Bow(y) + 1},{y + 1}! {Bow(y + 8) + 1},{y + 9}!", _violet.Line.Fade(.6f), 4.4f);
            c.Trace($"{Bow(y)},{y}! {Bow(y + 8)},{y + 8}!", _thread, 3);
        }

        float Bow(int y) => x + 8 * (1 - MathF.Pow((y - 148) / 88f, 2));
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
