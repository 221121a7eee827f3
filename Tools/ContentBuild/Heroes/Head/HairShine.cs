using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// The light on hair: one band that follows the round of the skull from lock to lock, and runs out in points along each of them.
/// What stands up from the head catches a light of its own.
/// </summary>
sealed class HairShine
{
    /// <summary>How the band looks on one kind of hair.</summary>
    /// <param name="High">its height where no point stands out</param>
    /// <param name="Up">how far points reach towards the root, and down towards the tip</param>
    /// <param name="Tooth">how wide one point is</param>
    readonly record struct Band(float High, float Up, float Down, float Tooth, float Thin);

    static readonly Dictionary<Shine, Band> Bands = new()
    {
        [Shine.Tips] = new(6, 26, 40, 13, .9f), [Shine.Soft] = new(7, 18, 28, 12, .85f), [Shine.Silk] = new(9, 26, 42, 10, .85f), [Shine.Ring] = new(10, 15, 22, 10, .9f),
    };

    const int Steps = 10;

    readonly SKColor _color;
    readonly Band _shape;

    public HairShine(HairLook look, Shades tone)
    {
        look.Color.ToHsl(out _, out _, out var fair);
        // on white hair only a colour can be seen
        _color = fair > 93 ? look.Tip.Mix(tone.Base, .35f) : tone.Light.Mix(look.Tip, .15f).Mix(Tone.White, fair > 72 ? .6f : .30f);
        _shape = Bands[look.Shine];
    }

    public void Draw(SKCanvas c, HairLock one, float strength)
    {
        var (band, part) = (one.Band, one.Part);
        if (part.Width < 30 || part.End == LockEnd.Curl && part.Width < 50) return;
        var stands = part.End == LockEnd.Spike || part.Layer == HairLayer.Back;
        var place = band.Point(.4f, 0);
        // what hangs behind the neck or away from the lamp lies in the shade
        if (part.Layer == HairLayer.Back && MathF.Abs(place.X) < 160 && place.Y > 0 || part.Layer != HairLayer.Back && stands && place.X > 90) return;
        var lit = -band.DarkEdge;
        var isSheet = part.End == LockEnd.Blunt;
        var (left, right) = isSheet ? (-1, 1) : (lit * .92f, lit * (part.Layer == HairLayer.Back ? -.8f : stands ? .10f : -.40f));
        var count = Math.Max(2, (int)MathF.Round(part.Width * MathF.Abs(left - right) / 2 / _shape.Tooth));
        var (above, below) = (new List<SKPoint>(), new List<SKPoint>());
        for (var i = 0; i <= count * Steps; i++)
        {
            var (u, tooth, within) = (left + (right - left) * i / (count * Steps), i / Steps, i % Steps / (float)Steps);
            var sharp = MathF.Pow(1 - MathF.Abs(within * 2 - 1), 1.7f);
            var at = stands ? .36f : Bend(band, u);
            var full = isSheet ? 1 : MathF.Min(1, MathF.Min(i, count * Steps - i) / 6f);
            above.Add(band.Point(at - full * (_shape.High / 2 + _shape.Up * sharp * Uneven(tooth)) / band.Length, u));
            below.Add(band.Point(at + full * (_shape.High / 2 + _shape.Down * sharp * Uneven(tooth + 3)) / band.Length, u));
        }
        using var builder = new SKPathBuilder();
        builder.AddPoly([.. above, .. Enumerable.Reverse(below)], true);
        using var shine = builder.Detach();
        c.Fill(shine, _color.Thin(_shape.Thin * strength));
    }

    /// <summary>No point is as long as the next.</summary>
    static float Uneven(int tooth) => .4f + .6f * MathF.Abs(MathF.Sin(tooth * 2.1f + 1));

    /// <summary>Where along a lock the skull turns from its top to the forehead.</summary>
    static float Bend(Ribbon band, float u) => Enumerable.Range(6, 44).Select(i => i / 60f).MinBy(t =>
    {
        var place = band.Point(t, u);
        return MathF.Abs(place.Y + 112 - place.X * place.X * .0047f);
    });
}
