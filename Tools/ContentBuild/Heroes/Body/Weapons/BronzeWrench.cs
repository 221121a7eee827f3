using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A wrench as large as a head, cast in bronze round a piece of the stone. Its jaws are bright from use.</summary>
sealed class BronzeWrench(HeroLook look, Suit suit) : WeaponCraft(look, suit)
{
    const float Rim = 13;

    public void Draw(SKCanvas c)
    {
        Rod(c, -40, 126, 12, Bronze.Metal);
        using var head = Curve.Closed(
            $"-26,104! -66,144 -68,208 -38,252! -22,252! -22,186! 0,170! 22,186! 22,252! 38,252! 68,208 66,144 26,104!");
        Inlaid(c, new(head), Bronze.Metal, Rim, 26);
        c.Inside(head, () =>
        {
            Veins(c);
            c.Layer(SKBlendMode.SrcOver, () =>
            {
                Bronze.Age(c, head);
                c.Layer(SKBlendMode.DstIn, () => c.Line(head, Tone.White, Rim * 2));
            });
            foreach (var side in new[] { -1, 1 })
            {
                using var jaw = Curve.Poly(side * 22, 186, side * 22, 256, side * 28, 256, side * 28, 190);
                c.Fill(jaw, Bronze.Metal.Light.Mix(Tone.White, .5f));
            }
        });
        Emblem(c, 140, 19);
    }

    /// <summary>The stone has grown in clouds and veins, as jade does.</summary>
    void Veins(SKCanvas c)
    {
        foreach (var (way, wide) in new (FormattableString, float)[]
        {
            ($"-54,160 -40,178 -44,206 -34,236", 5), ($"-38,134 -20,150 -34,170", 4), ($"52,156 42,176 50,200 40,222", 5), ($"22,126 34,142 28,160", 4),
        })
        {
            c.Stroke(way, wide * 2, Stone.Shade.Fade(.6f));
            c.Stroke(way, wide * .5f, Stone.Light.Fade(.9f));
        }
    }
}
