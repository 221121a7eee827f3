using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// The light on hair. Each lock has its own, in a lighter hue of the hair, where it bends over the round of the head: many fine strands of
/// light side by side, soft at their ends.
/// </summary>
sealed class HairShine
{
    readonly Shine _kind;
    readonly SKColor _color;
    readonly SKPoint _whorl;
    readonly float _height;

    /// <param name="whorl">where the hair grows from</param>
    public HairShine(HairLook look, Shades tone, SKPoint whorl)
    {
        (_kind, _whorl) = (look.Shine, whorl);
        look.Color.ToHsl(out _, out _, out var fair);
        // on white hair only a colour can be seen
        _color = fair > 93 ? look.Tip.Mix(tone.Base, .35f) : tone.Light.Mix(look.Tip, .15f).Mix(Tone.White, fair > 72 ? .45f : .05f);
        _height = look.Of(HairLayer.Fringe).MaxBy(p => p.Width) is { } main && Curve.Points(main.Line)[^1].Y < -100 ? -150 : -106;
    }

    float Ring(float x) => _height + x * x * .0046f;

    /// <summary>On the crown the strands of light stand round the parting, with gaps between the bundles.</summary>
    public void Draw(SKCanvas c, SKPath hair) => c.Inside(hair, () =>
    {
        for (var i = -14; i <= 14; i++)
        {
            var x = i * 8f;
            var full = MathF.Max(0, MathF.Sin(i * .62f + 1.1f)) * (x > 40 ? .55f : 1);
            if (full < .2f) continue;
            var middle = new SKPoint(x, Ring(x) - 4);
            var way = (middle - new SKPoint(_whorl.X * .6f, _whorl.Y - 50)).Unit();
            Strand(c, middle - way.Times((10 + 8 * Chance(i)) * full), middle + way.Times((14 + 12 * Chance(i + 50)) * full), 7.5f, .5f);
        }
    });

    static float Chance(float salt) => MathF.Abs(MathF.Sin(salt * 12.7f) * 43.7f) % 1;

    void Strand(SKCanvas c, SKPoint from, SKPoint to, float width, float strength)
    {
        using var strand = new Ribbon([from, to], t => width / 2 * MathF.Sin(MathF.PI * t)).Outline;
        c.Fill(strand, _color.Thin(strength));
    }

    public void Draw(SKCanvas c, HairLock one, float strength)
    {
        var (band, layer) = (one.Band, one.Part.Layer);
        var lit = -band.DarkEdge;
        if (one.Part.Width < 26) return;
        if (layer == HairLayer.Fringe) strength *= Math.Clamp((one.Part.Width - 28) / 24, .4f, 1);
        if (one.Part.End == LockEnd.Curl) Dabs(c, one, lit, strength);
        else if (layer == HairLayer.Back)
        {
            // what hangs behind the neck lies in the shade
            var place = band.Point(.3f, 0);
            if (MathF.Abs(place.X) > 110 || place.Y < 0) Across(c, one, lit, .3f, MathF.Min(1, .35f + strength));
        }
        else if (one.Part.End == LockEnd.Spike) Edge(c, band, lit, strength);
        else if (Crossing(band) is >= 0 and var at) Across(c, one, lit, at, strength);
    }

    /// <summary>What stands up catches the light along its edge.</summary>
    void Edge(SKCanvas c, Ribbon band, float lit, float strength)
    {
        foreach (var (from, to, u, width, thin) in new[] { (.22f, .90f, .80f, .50f, .30f), (.30f, .80f, .74f, .30f, .62f), (.36f, .70f, .22f, .12f, .45f) })
        {
            using var edge = band.Slice(from, to, _ => lit * u, t => lit * (u - width * MathF.Sin((t - from) / (to - from) * MathF.PI)));
            c.Fill(edge, _color.Thin(thin * strength));
        }
    }

    /// <summary>Above, the light ends in a bow; below, it runs out in strands, each as long as it likes.</summary>
    void Across(SKCanvas c, HairLock one, float lit, float at, float strength)
    {
        const float left = .90f, right = -.56f;
        var (band, salt, length) = (one.Band, MathF.Round(one.Part.Width + one.Band.End.X), _kind == Shine.Silk ? 1.4f : _kind == Shine.Soft ? .8f : 1);
        var (upper, lower) = (new List<SKPoint>(), new List<SKPoint>());
        var strands = Math.Max(2, (int)(one.Part.Width / 17));
        const int steps = 6;
        for (var i = 0; i <= strands * steps; i++)
        {
            var (strand, within) = (i / steps, i % steps / (float)steps);
            var across = (i + .35f * MathF.Sin(salt + i)) / (strands * steps);
            var u = left + (right - left) * across;
            var full = MathF.Pow(MathF.Max(0, MathF.Sin(MathF.PI * (.06f + .94f * i / (strands * steps)))), .55f);
            var tooth = 1 - MathF.Abs(2 * within - 1);
            var down = 5 + (9 + 25 * Chance(salt + strand * 3)) * tooth * (strand % 2 == 0 ? 1 : .62f);
            upper.Add(band.Point(MathF.Max(.02f, at - 11 * full / band.Length), lit * u));
            lower.Add(band.Point(MathF.Min(.97f, at + down * full * length / band.Length), lit * u));
        }
        lower.Reverse();
        using var builder = new SKPathBuilder();
        builder.AddPoly([.. upper, .. lower], true);
        using var light = builder.Detach();
        var (above, below) = (band.Beside(MathF.Max(0, at - 12 / band.Length), 0), band.Beside(MathF.Min(1, at + 32 * length / band.Length), 0));
        c.Fill(light, above, below, _color.Thin(.62f * strength), _color.Thin(.92f * strength), _color.Thin(.62f * strength), _color.Thin(.25f * strength));
    }

    /// <summary>How far along it a lock bends over the round of the head; below 0 if it does not.</summary>
    float Crossing(Ribbon band)
    {
        for (var t = .12f; t < .85f; t += .01f)
        {
            var p = band.Point(t, 0);
            if (p.Y > Ring(p.X)) return t;
        }
        return -1;
    }

    void Dabs(SKCanvas c, HairLock one, float lit, float strength)
    {
        var (band, at) = (one.Band, Crossing(one.Band));
        if (at < .14f) at = .5f;
        foreach (var (u, width, length, thin) in new[] { (.16f, .76f, 50f, .28f), (.28f, .50f, 36f, .6f), (-.18f, .14f, 18, .6f) })
        {
            var (from, to) = (MathF.Max(.08f, at - length * .5f / band.Length), MathF.Min(.95f, at + length / band.Length));
            using var bow = band.Slice(from, to, _ => u * lit, t => lit * (u + width * MathF.Sin((t - from) / (to - from) * MathF.PI)));
            c.Fill(bow, _color.Thin(thin * strength));
        }
    }
}
