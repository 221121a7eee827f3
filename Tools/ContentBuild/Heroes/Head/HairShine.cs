using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The light on hair: one band with jagged edges round the head, which every lock carries its share of.</summary>
sealed class HairShine
{
    readonly Shine _kind;
    readonly SKColor _color;
    readonly SKPath _band;

    /// <param name="whorl">where the hair grows from; the teeth of the band point away from it</param>
    public HairShine(HairLook look, Shades tone, SKPoint whorl)
    {
        _kind = look.Shine;
        look.Color.ToHsl(out _, out _, out var fair);
        // on white hair only a colour can be seen
        _color = fair > 93 ? look.Tip.Mix(Tone.White, .1f) : look.Tip.Mix(tone.Light, .5f).Mix(Tone.White, fair > 75 ? .75f : .25f);
        var isCombedUp = look.Of(HairLayer.Fringe).MaxBy(p => p.Width) is { } main && Curve.Points(main.Line)[^1].Y < -100;
        using var builder = new SKPathBuilder();
        foreach (var (from, to) in new[] { (-112f, 40f), (56, 100) })
            builder.AddPoly(Piece(from, to, isCombedUp ? -146 : -104, new(whorl.X * .5f, isCombedUp ? -40 : -230)), true);
        _band = builder.Detach();
    }

    /// <summary>Long teeth beside short ones, and pointed ends.</summary>
    SKPoint[] Piece(float from, float to, float height, SKPoint whorl)
    {
        var count = Math.Max(4, (int)((to - from) / 8.5f));
        var (upper, lower) = (new List<SKPoint>(), new List<SKPoint>());
        var length = _kind == Shine.Silk ? 1.35f : 1;
        for (var i = 0; i <= count; i++)
        {
            var x = from + (to - from) * i / count;
            var middle = new SKPoint(x, height + x * x * .0044f);
            var (away, full) = ((middle - whorl).Unit(), MathF.Sqrt(MathF.Max(0, MathF.Sin(MathF.PI * i / count))));
            var chance = MathF.Abs(MathF.Sin(i * 2.3f + height));
            upper.Add(middle - away.Times(full * (i % 2 == 0 ? 6 : 10 + 7 * chance) * length));
            lower.Add(middle + away.Times(full * (i % 2 == 0 ? 13 + 13 * chance : 5) * length));
        }
        lower.Reverse();
        return [.. upper, .. lower];
    }

    public void Draw(SKCanvas c, SKPath hair) => c.Inside(hair, () => c.Fill(_band, _color.Thin(.72f)));

    public void Draw(SKCanvas c, HairLock one, float strength)
    {
        var (band, layer) = (one.Band, one.Part.Layer);
        var lit = -band.DarkEdge;
        if (one.Part.End == LockEnd.Curl) Dabs(c, one, lit, strength);
        else if (layer == HairLayer.Back) Across(c, one, lit, strength);
        else if (_kind == Shine.Tips && layer != HairLayer.Fringe || one.Part is { Layer: HairLayer.Top, End: LockEnd.Spike })
        {
            using var edge = band.Slice(.25f, .92f, _ => lit * .86f, t => lit * (.86f - .42f * MathF.Sin((t - .25f) / .67f * MathF.PI)));
            c.Fill(edge, _color.Thin(.58f * strength));
        }
        else Draw(c, one.Outline);
    }

    /// <summary>Tails that stand off the head have a piece of band of their own.</summary>
    void Across(SKCanvas c, HairLock one, float lit, float strength)
    {
        if (one.Part.Width < 50) return;
        var (band, count) = (one.Band, 8);
        var (upper, lower) = (new List<SKPoint>(), new List<SKPoint>());
        for (var i = 0; i <= count; i++)
        {
            var (u, full) = (lit * (.86f - 1.3f * i / count), MathF.Sqrt(MathF.Max(0, MathF.Sin(MathF.PI * i / count))) / band.Length);
            upper.Add(band.Point(.3f - full * (i % 2 == 0 ? 7 : 18), u));
            lower.Add(band.Point(.3f + full * (i % 2 == 0 ? 30 : 9), u));
        }
        lower.Reverse();
        using var builder = new SKPathBuilder();
        builder.AddPoly([.. upper, .. lower], true);
        using var piece = builder.Detach();
        c.Fill(piece, _color.Thin(MathF.Min(.6f, .3f + strength)));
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

    void Dabs(SKCanvas c, HairLock one, float lit, float strength)
    {
        var (band, at) = (one.Band, Crossing(one.Band));
        if (at < .14f) return;
        foreach (var (u, width, length) in new[] { (.24f, .56f, 36f), (-.18f, .16f, 18) })
        {
            var (from, to) = (MathF.Max(.08f, at - length * .5f / band.Length), MathF.Min(.95f, at + length / band.Length));
            using var bow = band.Slice(from, to, _ => u * lit, t => lit * (u + width * MathF.Sin((t - from) / (to - from) * MathF.PI)));
            c.Fill(bow, _color.Thin(.72f * strength));
        }
    }
}
