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
    /// <param name="Down">and towards the tips</param>
    /// <param name="Room">how much room a broad stroke has with its companions</param>
    /// <param name="Across">how much of a lock it covers, in halves of its width</param>
    /// <param name="Sharp">above 1 for points like needles, below for soft ones</param>
    readonly record struct Gleam(float Up, float Down, float Room, float Across, float Sharp);

    static readonly Dictionary<Shine, Gleam> Gleams = new()
    {
        [Shine.Silk] = new(20, 60, 40, 1.6f, 1.1f),
        [Shine.Ring] = new(19, 38, 40, 1.8f, 1f),
        [Shine.Soft] = new(19, 40, 40, 1.35f, 1f),
        [Shine.Tips] = new(16, 46, 40, 1.2f, 1.1f),
    };

    /// <summary>Where across its room a stroke lies, half its width there, and its length beside the longest.</summary>
    static readonly (float Place, float Wide, float Tall)[] _strokes = [(.34f, .21f, 1), (.66f, .08f, .7f), (.86f, .05f, .42f)];

    /// <summary>Hair that was cut straight lies so smooth that they join to a ring.</summary>
    static readonly (float Place, float Wide, float Tall)[] _cut =
        [(.10f, .12f, .62f), (.32f, .16f, 1), (.56f, .14f, .74f), (.76f, .12f, .9f), (.93f, .09f, .56f)];

    const float Narrowest = 30, Skull = 104, LongLock = 240;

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
        // a long lock catches the light once more where it swings out
        if (band.Length > LongLock) Blade(c, band, .40f, .72f, .6f, .3f);
        var size = strength * Math.Clamp(1.1f - MathF.Max(0, place.X) / 130, .3f, 1);
        if (size > .55f) Points(c, one, size);
    }

    /// <summary>On the bow of the skull broad strokes run along the strands, each with finer ones beside it.</summary>
    void Points(SKCanvas c, HairLock one, float size)
    {
        var band = one.Band;
        var (lit, across, strokes) = one.Part.End == LockEnd.Blunt ? (-band.DarkEdge, 2, _cut) : (-band.DarkEdge, _gleam.Across, _strokes);
        var broad = (int)MathF.Max(1, MathF.Round(one.Part.Width * across / 2 / _gleam.Room));
        var (first, last) = (Bend(band, lit), Bend(band, lit * (1 - across)));
        for (var i = 0; i < broad; i++)
            foreach (var (place, wide, tall) in strokes)
            {
                var s = (i + place) / broad;
                var swell = size * tall * (.6f + .4f * MathF.Sin(s * MathF.PI)) * (.75f + .5f * Chance(band, i));
                var (at, u, half) = (first + (last - first) * s, lit * (1.02f - across * s), across / broad * wide);
                var (from, to) = (at - _gleam.Up * swell / band.Length, at + _gleam.Down * swell / band.Length);
                using var stroke = band.Slice(from, to, t => u - half * Taper(t), t => u + half * Taper(t));
                c.Fill(stroke, _color);

                float Taper(float t) => MathF.Pow(MathF.Max(0, MathF.Sin(MathF.Pow((t - from) / (to - from), .7f) * MathF.PI)), _gleam.Sharp);
            }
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
