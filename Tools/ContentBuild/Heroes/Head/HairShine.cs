using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The light on a lock of hair, where it crosses the ring round the head.</summary>
sealed class HairShine(HairLook look, Shades tone)
{
    readonly SKColor _color = look.Tip.Mix(tone.Light, .5f).Mix(Tone.White, .30f);

    public void Draw(SKCanvas c, Ribbon band, float strength, HairLayer layer)
    {
        var lit = -band.DarkEdge;
        if (look.Shine == Shine.Tips && layer != HairLayer.Fringe)
        {
            using var edge = band.Slice(.25f, .92f, _ => lit * .86f, t => lit * (.86f - .42f * MathF.Sin((t - .25f) / .67f * MathF.PI)));
            c.Fill(edge, _color.Thin(.62f * strength));
            return;
        }
        var at = Crossing(band);
        if (at < .14f) return;
        switch (look.Shine)
        {
            case Shine.Silk: Streaks(c, band, at, lit, strength); break;
            case Shine.Soft: Dabs(c, band, at, lit, strength); break;
            default: Splinters(c, band, at, lit, strength, look.Shine == Shine.Tips ? .75f : 1); break;
        }
    }

    static float Crossing(Ribbon band)
    {
        for (var t = .12f; t < .85f; t += .01f)
        {
            var p = band.Point(t, 0);
            if (p.Y > -103 + p.X * p.X * .0042f) return t;
        }
        return -1;
    }

    /// <summary>Each lock has its own drips, so that the ring does not look stamped.</summary>
    void Splinters(SKCanvas c, Ribbon band, float at, float lit, float strength, float size)
    {
        var (a, b, d) = (Chance(band, 1), Chance(band, 2), Chance(band, 3));
        using var shape = Curve.Closed(P(-1, .97f, "!") + P(-3.5f - d * 2, .3f) + P(-2, -.5f) + P(1, -.95f, "!") + P(4, -.62f) + P(8 + 9 * a, -.5f, "!") +
            P(4, -.28f) + P(5, -.02f) + P(12 + 14 * b, .16f, "!") + P(6, .36f) + P(7, .56f) + P(9 + 10 * d, .8f, "!"));
        c.Fill(shape, _color.Thin(.68f * strength));

        string P(float along, float u, string corner = "")
        {
            var p = band.Point(at + along * size / band.Length, u * lit);
            return FormattableString.Invariant($"{p.X},{p.Y}{corner} ");
        }
    }

    void Streaks(SKCanvas c, Ribbon band, float at, float lit, float strength)
    {
        foreach (var (u, width, salt) in new[] { (.52f, .30f, 1), (-.02f, .16f, 2), (-.42f, .20f, 3) })
        {
            var (up, down) = (18 + 12 * Chance(band, salt), 26 + 34 * Chance(band, salt + 4));
            var (from, to) = (MathF.Max(.1f, at - up / band.Length), MathF.Min(.95f, at + down / band.Length));
            using var streak = band.Slice(from, to, _ => u * lit, t => u * lit + width * MathF.Sin((t - from) / (to - from) * MathF.PI));
            c.Fill(streak, _color.Thin(.66f * strength));
        }
    }

    void Dabs(SKCanvas c, Ribbon band, float at, float lit, float strength)
    {
        var p = band.Point(at, .2f * lit);
        var size = 8 + 6 * Chance(band, 1);
        c.Spot(p.X, p.Y, size * 1.7f, size * 1.3f, _color.Thin(.75f * strength), .45f);
        var q = band.Point(MathF.Min(.9f, at + 20 / band.Length), .35f * lit);
        c.Spot(q.X, q.Y, 5, 4, _color.Thin(.7f * strength), .5f);
    }

    static float Chance(Ribbon band, int salt)
    {
        var v = MathF.Sin(band.End.X * 1.7f + band.Mid[20].Y * 2.3f + salt * 4.1f) * 43.7f;
        return v - MathF.Floor(v);
    }
}
