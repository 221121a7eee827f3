using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// The light on hair, in clean shapes. Round the skull every lock shows some strokes;
/// what stands up or hangs down has a blade of light beside its lit edge.
/// </summary>
sealed class HairShine
{
    /// <summary>How one kind of hair gleams, in units of the figure.</summary>
    /// <param name="Up">how far the light runs towards the crown</param>
    /// <param name="Down">and its points towards the tips</param>
    /// <param name="Across">how much of a lock it covers, in halves of its width</param>
    readonly record struct Gleam(float Up, float Down, float Across);

    static readonly Dictionary<Shine, Gleam> Gleams = new()
    {
        [Shine.Silk] = new(11, 52, 1.6f),
        [Shine.Ring] = new(12, 34, 1.8f),
        [Shine.Soft] = new(11, 34, 1.4f),
        [Shine.Tips] = new(10, 40, 1.3f),
    };

    /// <summary>Where across a lock the light runs out in a point, half its width there, and its length beside the longest.</summary>
    static readonly (float Place, float Half, float Long)[] _points = [(.50f, .26f, 1), (.20f, .17f, .5f), (.80f, .15f, .36f)];

    const float Narrowest = 30, Skull = 104, LongLock = 240, NarrowLock = 50, Temple = 102;

    readonly SKColor _color, _faint;

    /// <summary>Among locks that stand, light runs along those on the forehead too.</summary>
    readonly bool _stands;

    /// <summary>One band of light goes round the head, and round each tail.</summary>
    readonly bool _isRing;

    readonly Gleam _gleam;

    /// <summary>The middle of the round that the light follows.</summary>
    static readonly SKPoint _middle = new(0, -6);

    public HairShine(HairLook look, Shades tone)
    {
        look.Color.ToHsl(out _, out _, out var fair);
        // on white hair only a colour can be seen, and black hair gleams most
        _color = fair > 93 ? look.Tip.Mix(tone.Base, .35f) : tone.Light.Mix(look.Tip, .15f).Mix(Tone.White, fair > 72 ? .4f : .1f);
        _faint = tone.Base.Mix(tone.Light, .3f);
        _gleam = Gleams[look.Shine];
        _stands = look.Stands;
        _isRing = look.Shine == Shine.Ring;
    }

    /// <param name="away">1 for a lock on the side without lamp: there one narrow strip of light is left</param>
    public void Draw(SKCanvas c, HairLock one, float strength, float away)
    {
        var (band, part) = (one.Band, one.Part);
        if (part.Width < Narrowest) return;
        if (away == 1 && part.End is not (LockEnd.Curl or LockEnd.Blunt))
        {
            Blade(c, band, .24f, .82f, .74f, .26f, _faint);
            return;
        }
        var place = band.Point(.4f, 0);
        if (part.End == LockEnd.Spike || part.Layer == HairLayer.Back)
        {
            // what hangs behind the neck or away from the lamp lies in the shade
            if (part.Layer == HairLayer.Back ? MathF.Abs(place.X) < 160 && place.Y > 0 : place.X > 90) return;
            if (_isRing)
            {
                Blade(c, band, .13f, .38f, .82f, .36f);
                Blade(c, band, .16f, .34f, .40f, .34f);
                Blade(c, band, .14f, .41f, .02f, .20f);
                return;
            }
            Blade(c, band, .12f, .74f, .62f, .26f);
            Blade(c, band, .26f, .60f, .16f, .08f);
            // the next lock covers the lit half of one in a tail
            if (part.Layer == HairLayer.Back) Blade(c, band, .10f, .52f, -.34f, .2f);
            return;
        }
        if (_stands && part.Layer == HairLayer.Fringe)
        {
            if (place.X < 70) Blade(c, band, .42f, .90f, .52f, .34f);
            return;
        }
        if (part.End == LockEnd.Curl)
        {
            Blade(c, band, .24f, .80f, .66f, .24f);
            return;
        }
        // the ring lies on the forehead and no further down than the temples
        if (part.End != LockEnd.Blunt && (part.Layer != HairLayer.Fringe || part.Width < NarrowLock || MathF.Abs(band.Point(Bend(band, 0), 0).X) > Temple))
        {
            if (place.X < 40) Blade(c, band, .16f, .56f, .6f, .36f);
            return;
        }
        // a long lock catches the light once more where it swings out
        if (band.Length > LongLock) Blade(c, band, .40f, .72f, .6f, .3f);
        var size = strength * Math.Clamp(1.1f - MathF.Max(0, place.X) / 130, .3f, 1);
        if (away == 0 && size > .55f) Round(c, one, size);
    }

    /// <summary>On the bow of the skull the light is a ring: smooth above, and below it runs out in points that follow the strands.</summary>
    void Round(SKCanvas c, HairLock one, float size)
    {
        const int steps = 60;
        var (band, isCut) = (one.Band, one.Part.End == LockEnd.Blunt);
        // where hair was cut straight it lies so smooth that the light goes on from lock to lock
        var (lit, across, runOut) = isCut ? (-band.DarkEdge, 2f, .16f) : (-band.DarkEdge, _gleam.Across, .62f);
        var (first, last) = (Bend(band, lit), Bend(band, lit * (1 - across)));
        var shift = .1f * (Chance(band, 0) - .5f);
        var points = _points[..(one.Part.Width * across > 70 ? 3 : 2)];
        var (above, below) = (new SKPoint[steps + 1], new SKPoint[steps + 1]);
        for (var i = 0; i <= steps; i++)
        {
            var s = (float)i / steps;
            var (at, u, swell) = (first + (last - first) * s, lit * (1.02f - across * s), size * MathF.Pow(MathF.Max(0, MathF.Sin(s * MathF.PI)), runOut));
            var point = points.Max(p => p.Long * MathF.Pow(MathF.Max(0, 1 - MathF.Abs(s - p.Place - shift) / p.Half), 1.4f));
            above[i] = band.Point(at - _gleam.Up * swell / band.Length, u);
            below[i] = band.Point(at + (2 + _gleam.Down * point) * swell / band.Length, u);
        }
        using var builder = new SKPathBuilder();
        builder.AddPoly([.. above, .. below.Reverse()], true);
        using var ring = builder.Detach();
        c.Fill(ring, _color);
    }

    /// <summary>A stroke of light that follows the lock and is pointed at both ends.</summary>
    /// <param name="across">its place from the middle towards the lamp, and its width: in halves of the lock's width</param>
    void Blade(SKCanvas c, Ribbon band, float from, float to, float across, float width, SKColor? color = null)
    {
        var lit = -band.DarkEdge;
        using var blade = band.Slice(from, to, _ => lit * across, t => lit * (across - width * MathF.Pow(Swell(t), .8f)));
        c.Fill(blade, color ?? _color);

        float Swell(float t) => MathF.Max(0, MathF.Sin((t - from) / (to - from) * MathF.PI));
    }

    /// <summary>Where along a lock the skull turns from its top to the forehead.</summary>
    float Bend(Ribbon band, float u) => Enumerable.Range(6, 44).Select(i => i / 60f).MinBy(t => MathF.Abs(SKPoint.Distance(band.Point(t, u), _middle) - Skull));

    /// <summary>A number from 0 to 1 that is always the same for this point of the lock.</summary>
    static float Chance(Ribbon band, int point)
    {
        var v = MathF.Sin(band.End.X * 1.3f + band.End.Y * 2.1f + point * 5.3f) * 91.7f;
        return v - MathF.Floor(v);
    }
}
