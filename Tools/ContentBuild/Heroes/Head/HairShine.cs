using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The light on a lock of hair, where it crosses the ring round the head.</summary>
sealed class HairShine(HairLook look, Shades tone)
{
    readonly SKColor _color = look.Tip.Mix(tone.Light, .5f).Mix(Tone.White, .25f);

    public void Draw(SKCanvas c, HairLock one, float strength)
    {
        var (band, layer) = (one.Band, one.Part.Layer);
        var lit = -band.DarkEdge;
        if (look.Shine == Shine.Tips && layer != HairLayer.Fringe)
        {
            using var edge = band.Slice(.25f, .92f, _ => lit * .86f, t => lit * (.86f - .42f * MathF.Sin((t - .25f) / .67f * MathF.PI)));
            c.Fill(edge, _color.Thin(.58f * strength));
            return;
        }
        var at = Crossing(band);
        if (at < .14f) return;
        switch (look.Shine)
        {
            case Shine.Silk: Streaks(c, one, at, lit, strength); break;
            case Shine.Soft: Dabs(c, one, at, lit, strength); break;
            default: Splinters(c, one, at, lit, strength, look.Shine == Shine.Tips ? .75f : 1); break;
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

    /// <summary>Pointed slivers side by side, none as long as the next; all together they are a bow across the head.</summary>
    void Splinters(SKCanvas c, HairLock one, float at, float lit, float strength, float size)
    {
        var band = one.Band;
        var count = Math.Clamp((int)(one.Part.Width / 11), 2, 7);
        using var builder = new SKPathBuilder();
        for (var i = 0; i < count; i++)
        {
            var u = .78f - 1.5f * i / count;
            var (up, down) = ((9 + 15 * one.Chance(i)) * size, (13 + 26 * one.Chance(i + 20)) * size);
            var (from, to) = (MathF.Max(.08f, at - up / band.Length), MathF.Min(.95f, at + down / band.Length));
            using var sliver = band.Slice(from, to, t => lit * (u - Half(t)), t => lit * (u + Half(t)));
            builder.AddPath(sliver);

            float Half(float t) => .82f / count * MathF.Pow(MathF.Max(0, MathF.Sin((t - from) / (to - from) * MathF.PI)), 1.25f);
        }
        using var all = builder.Detach();
        c.Fill(all, _color.Thin(.58f * strength));
    }

    void Streaks(SKCanvas c, HairLock one, float at, float lit, float strength)
    {
        var band = one.Band;
        foreach (var (u, width, salt) in new[] { (.52f, .30f, 1), (-.02f, .16f, 2), (-.42f, .20f, 3) })
        {
            var (up, down) = (18 + 12 * one.Chance(salt), 26 + 34 * one.Chance(salt + 4));
            var (from, to) = (MathF.Max(.1f, at - up / band.Length), MathF.Min(.95f, at + down / band.Length));
            using var streak = band.Slice(from, to, _ => u * lit, t => u * lit + width * MathF.Sin((t - from) / (to - from) * MathF.PI));
            c.Fill(streak, _color.Thin(.66f * strength));
        }
    }

    void Dabs(SKCanvas c, HairLock one, float at, float lit, float strength)
    {
        var band = one.Band;
        foreach (var (u, width, length) in new[] { (.30f, .42f, 30f), (-.18f, .16f, 18) })
        {
            var (from, to) = (MathF.Max(.08f, at - length * .5f / band.Length), MathF.Min(.95f, at + length / band.Length));
            using var bow = band.Slice(from, to, _ => u * lit, t => lit * (u + width * MathF.Sin((t - from) / (to - from) * MathF.PI)));
            c.Fill(bow, _color.Thin(.66f * strength));
        }
    }
}
