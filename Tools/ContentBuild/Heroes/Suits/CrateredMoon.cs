using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The waning moon, near enough to see its dry seas and craters.</summary>
static class CrateredMoon
{
    static Shades Metal => Shades.Brass;

    /// <summary>She stands on its lower curve.</summary>
    /// <param name="sole">how low that is</param>
    public static void Draw(SKCanvas c, float sole) => c.Move(-106, sole - 589, () =>
    {
        using var full = Geo.Disc(0, 0, 310);
        using var sky = Geo.Disc(50, -50, 276);
        using var moon = full.Op(sky, SKPathOp.Difference) ?? throw new InvalidOperationException("a new moon");
        c.Rim(moon, Metal.Line, 3);
        c.Down(moon, -310, 310, Tone.Hex("FFF8DC"), Tone.Hex("FFE9A8"), Tone.Hex("FBCB6C"));
        c.Inside(moon, () =>
        {
            // its lower side turns from the light, in two soft steps
            foreach (var (up, tone) in new[] { (0f, Tone.Hex("F0B25C")), (46, Tone.Hex("D08A58")) })
            {
                using var lit = Geo.Disc(-34 + up * .3f, -60 + up, 318);
                c.Save();
                c.ClipPath(lit, SKClipOperation.Difference, true);
                c.Fill(moon, tone);
                c.Restore();
            }
            c.Line(sky, Tone.Hex("FFF6CE"), 7);
            Craters(c);
            // below the boot that bears the weight
            c.Spot(64, 234, 42, 10, Metal.Line.Fade(.85f), .6f);
        });
        foreach (var (x, y, r) in new[] { (316f, -120f, 24f), (296, 56, 15) })
        {
            using var star = Geo.Star(x, y, r, 4, .34f, 1);
            c.Part(star, Metal, 2, .2f);
        }
    }, 1.9f);

    /// <summary>Dry seas, and craters that look the narrower the nearer they lie to the edge of the ball.</summary>
    static void Craters(SKCanvas c)
    {
        var dust = Shades.Of(Tone.Hex("E2A458")) with { Shade = Tone.Hex("A8643E"), Light = Tone.Hex("FFF3C4") };
        foreach (var (turn, across, wide, high) in new[] { (-84f, .62f, 26f, 44f), (-148, .36f, 26, 62), (-196, .6f, 20, 40) })
        {
            using var sea = Lying(turn, across, wide, high);
            c.Soft(sea, dust.Base.Fade(.5f), 5);
        }
        foreach (var (turn, across, radius) in new[] { (-66f, .5f, 7f), (-77, .4f, 12), (-88, .74f, 8), (-98, .36f, 17), (-107, .8f, 9), (-119, .5f, 27),
            (-131, .86f, 8), (-136, .22f, 9), (-146, .62f, 19), (-157, .26f, 9), (-161, .8f, 10), (-190, .66f, 13), (-203, .4f, 9), (-216, .6f, 7) })
        {
            using var rim = Lying(turn, across, radius * (1 - .45f * across * across), radius);
            c.Hollow(rim, new SKPoint(-.24f, -.3f).Times(radius), dust);
            if (radius < 18) continue;
            using var peak = Lying(turn, across, radius * .14f, radius * .17f);
            c.Fill(peak, dust.Light);
        }
    }

    /// <summary>An oval on the moon.</summary>
    /// <param name="turn">its way round the moon, in degrees from the top</param>
    /// <param name="across">how far it is from the inner edge to the outer one</param>
    static SKPath Lying(float turn, float across, float wide, float high)
    {
        const float outer = 310, inner = 276, aside = 50;
        var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
        var towards = (sin + cos) * aside;
        var near = towards + MathF.Sqrt(inner * inner - 2 * aside * aside + towards * towards);
        var far = near + (outer - near) * across;
        using var oval = Curve.Oval(0, 0, wide, high);
        using var turned = oval.Moved(SKMatrix.CreateRotationDegrees(turn + 90));
        return turned.Moved(sin * far, -cos * far);
    }
}
