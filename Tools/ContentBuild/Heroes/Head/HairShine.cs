using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// The light on hair, in clean shapes. Round the skull each large lock shows one patch;
/// what stands up or hangs down has a blade of light beside its lit edge.
/// </summary>
sealed class HairShine
{
    /// <summary>How one kind of hair gleams, in units of the figure.</summary>
    /// <param name="Up">how far the light runs towards the crown</param>
    /// <param name="Down">and towards the tips</param>
    /// <param name="Across">how much of a lock it covers, in halves of its width</param>
    /// <param name="Sharp">above 1 for points like needles, below for soft ones</param>
    readonly record struct Gleam(float Up, float Down, float Across, float Sharp);

    static readonly Dictionary<Shine, Gleam> Gleams = new()
    {
        [Shine.Silk] = new(18, 62, 1.6f, 1.3f),
        [Shine.Ring] = new(18, 60, 1.5f, 2),
        [Shine.Soft] = new(17, 54, 1.4f, 1.6f),
        [Shine.Tips] = new(15, 50, 1.3f, 1.3f),
    };

    const float Narrowest = 30, Large = 54, Skull = 104, LongLock = 240;

    readonly SKColor _color;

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
        _gleam = Gleams[look.Shine];
        _stands = look.Stands;
        _isRing = look.Shine == Shine.Ring;
    }

    public void Draw(SKCanvas c, HairLock one, float strength)
    {
        var (band, part) = (one.Band, one.Part);
        if (part.Width < Narrowest) return;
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
            if (place.X < 30) Blade(c, band, .42f, .90f, .52f, .34f);
            return;
        }
        if (part.End == LockEnd.Curl)
        {
            Round(c, one.Outline.TightBounds, place.X > 40 ? .5f : 1);
            return;
        }
        // a long lock catches the light once more where it swings out
        if (band.Length > LongLock) Blade(c, band, .40f, .72f, .6f, .3f);
        var size = strength * Math.Clamp(1.1f - MathF.Max(0, place.X) / 130, .3f, 1);
        if (size > .72f && (part.Width >= Large || part.End == LockEnd.Blunt)) Patch(c, one, size);
    }

    /// <summary>Where the skull bends, a lock shows one patch of light: its upper edge is clean, below it runs out along the hairs in few points.</summary>
    void Patch(SKCanvas c, HairLock one, float size)
    {
        const int steps = 90;
        var (band, lit, across) = (one.Band, -one.Band.DarkEdge, one.Part.End == LockEnd.Blunt ? 1.8f : _gleam.Across);
        var points = Math.Clamp((int)MathF.Round(one.Part.Width * across / 36), 2, 4);
        var (first, last, shift) = (Bend(band, lit), Bend(band, lit * (1 - across)), 14 * (Chance(band, 11) - .5f));
        var edge = Enumerable.Range(0, steps + 1).Select(i => i / (float)steps).ToArray();
        using var light = Geo.Poly(0, [.. edge.Select(s => At(s, -_gleam.Up * size * MathF.Sin(s * MathF.PI))), .. edge.Reverse().Select(s => At(s, Run(s)))]);
        c.Fill(light, _color);

        SKPoint At(float s, float down) => band.Point(first + (last - first) * s + (shift + down) / band.Length, lit * (.94f - across * s));

        // one edge of a point follows the hair, the other leads to the next
        float Run(float s)
        {
            var at = MathF.Pow(s, .85f) * points;
            var point = MathF.Min(points - 1, MathF.Floor(at));
            var on = at - point;
            var far = (1.15f - .6f * s) * (.5f + .8f * Chance(band, (int)point));
            return _gleam.Down * size * far * (on < .2f ? on / .2f : MathF.Pow((1 - on) / .8f, _gleam.Sharp));
        }
    }

    /// <summary>A stroke of light that follows the lock and is pointed at both ends.</summary>
    /// <param name="across">its place from the middle towards the lamp, and its width: in halves of the lock's width</param>
    void Blade(SKCanvas c, Ribbon band, float from, float to, float across, float width)
    {
        var lit = -band.DarkEdge;
        using var blade = band.Slice(from, to, _ => lit * across, t => lit * (across - width * MathF.Pow(Swell(t), .8f)));
        c.Fill(blade, _color);

        float Swell(float t) => MathF.Max(0, MathF.Sin((t - from) / (to - from) * MathF.PI));
    }

    /// <summary>A curl is lit where its round looks to the lamp.</summary>
    void Round(SKCanvas c, SKRect ball, float strength)
    {
        SKPoint[] arc = [.. Enumerable.Range(0, 7).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(-MathF.PI * (1.08f - .11f * i));
            return new SKPoint(ball.MidX + cos * ball.Width * .39f, ball.MidY + sin * ball.Height * .39f);
        })];
        using var light = new Ribbon(arc, t => ball.Width * .055f * strength * MathF.Sin(MathF.PI * t)).Outline;
        c.Fill(light, _color);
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
