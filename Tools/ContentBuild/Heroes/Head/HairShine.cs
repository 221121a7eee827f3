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
    /// <param name="Strand">how broad the strands are in which it ends</param>
    /// <param name="Points">how much further it runs along the longest of them</param>
    /// <param name="Joined">how much of it is left where one lock meets the next</param>
    readonly record struct Gleam(float Up, float Down, float Strand, float Points, float Joined);

    static readonly Dictionary<Shine, Gleam> Gleams = new()
    {
        [Shine.Silk] = new(3, 4, 15, 30, 0),
        [Shine.Ring] = new(9, 9, 36, 28, 0),
        [Shine.Band] = new(11, 12, 22, 20, .15f),
        [Shine.Soft] = new(6, 7, 40, 0, 0),
    };

    /// <summary>How thin its points are, how much of a lock is dark on both sides of its light, and on how little of a lock there is none.</summary>
    const float Fine = 2.2f, Gap = .06f, Narrow = 14;

    const float Narrowest = 30, LongLock = 240, Temple = 110, Dusk = 74;

    readonly SKColor _color, _faint, _halo;

    /// <summary>By their place across the lock, how far they run up and down from where the skull bends, and their width.</summary>
    readonly (float Across, float Up, float Down, float Width)[] _strokes;

    /// <summary>Among locks that stand, light runs along those on the forehead too.</summary>
    readonly bool _stands;

    /// <summary>The crown covers the roots, and light must come to a point before it.</summary>
    readonly bool _isSmooth;

    /// <summary>One band of light goes round the head, and round each tail.</summary>
    readonly bool _isRing;

    /// <summary>None where each lock gleams on its own.</summary>
    readonly Gleam? _gleam;

    public HairShine(HairLook look, Shades tone)
    {
        look.Color.ToHsl(out var hue, out _, out var fair);
        // on white hair only a colour can be seen, and black hair gleams most
        var lustre = SKColor.FromHsl(hue, 92, 76);
        _color = fair > 93 ? look.Tip.Mix(tone.Base, .35f)
            : tone.Light.Mix(look.Tip, .15f).Mix(Tone.White, fair > 85 ? .75f : fair > 72 ? .2f : .1f).Mix(lustre, .6f * Math.Clamp((46 - fair) / 12, 0, 1));
        (_faint, _halo) = (tone.Base.Mix(tone.Light, .3f), tone.Base.Mix(_color, .36f));
        _gleam = Gleams.TryGetValue(look.Shine, out var gleam) ? gleam : null;
        (_stands, _isSmooth) = (look.Stands, look.IsSmooth);
        _isRing = look.Shine == Shine.Ring;
        _strokes = look.Shine == Shine.Twin ? [(.78f, 34, 70, .52f), (.06f, 20, 44, .20f)]
            : [(.80f, 18, 58, .50f), (.16f, 10, 34, .34f), (-.30f, 14, 20, .18f)];
    }

    /// <param name="above">what lies over it</param>
    /// <param name="away">1 for a lock on the side without lamp: there one narrow strip of light is left</param>
    public void Draw(SKCanvas c, HairLock one, HairLock[] above, float strength, float away)
    {
        var (band, part) = (one.Band, one.Part);
        if (part.Width < Narrowest) return;
        if (away == 1 && part is not ({ End: LockEnd.Curl or LockEnd.Blunt } or { Layer: HairLayer.Fringe, End: not LockEnd.Spike }))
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
                Blade(c, band, .12f, .38f, .8f, .6f);
                Blade(c, band, .16f, .33f, .02f, .3f);
                return;
            }
            if (part.End == LockEnd.Spike)
            {
                Blade(c, band, .14f, .80f, .70f, .40f);
                return;
            }
            // the next lock covers the lit half of one in a tail
            Blade(c, band, .12f, .70f, .3f, .38f, _color.Thin(.7f));
            return;
        }
        if (_stands && part.Layer == HairLayer.Fringe)
        {
            if (place.X < 70) Blade(c, band, .42f, .90f, .52f, .34f);
            return;
        }
        if (part.End == LockEnd.Curl)
        {
            // within the bow a curl is too tight for light along its edge
            var isOuter = SKPoint.Distance(band.Point(.6f, -band.DarkEdge), band.End) > SKPoint.Distance(band.Point(.6f, band.DarkEdge), band.End);
            Blade(c, band, .22f, .84f, isOuter ? .70f : .26f, isOuter ? .42f : .3f, away == 1 ? _faint : null);
            return;
        }
        // the ring lies on the forehead and no further down than the temples
        if (part.End != LockEnd.Blunt && part.Layer != HairLayer.Fringe)
        {
            if (place.X < 40) Blade(c, band, .16f, .56f, .6f, .36f);
            return;
        }
        if (part.End != LockEnd.Blunt && band.Point(Bend(band, 0), 0).X is < -Temple or > Dusk) return;
        // a long lock catches the light once more where it swings out
        if (band.Length > LongLock) Blade(c, band, .40f, .72f, .6f, .3f);
        if (_gleam is { } gleam)
        {
            // a ring is crisp
            if (!_isRing) Round(c, one, above, strength, gleam with { Up = gleam.Up + 9, Down = gleam.Down + 9, Points = gleam.Points + 8 }, _halo);
            Round(c, one, above, strength, gleam, _color);
        }
        else Strokes(c, band, _isSmooth && part.Layer != HairLayer.Top);
    }

    /// <summary>Each lock breaks the light in strokes of its own, none as long as the next.</summary>
    void Strokes(SKCanvas c, Ribbon band, bool isCrowned)
    {
        var at = Bend(band, 0);
        foreach (var (across, up, down, width) in _strokes)
        {
            var begins = isCrowned ? HairCrown.End(band, -band.DarkEdge * across) : .02f;
            Blade(c, band, MathF.Max(begins, at - up / band.Length), MathF.Min(.98f, at + down / band.Length), across, width);
        }
    }

    /// <summary>
    /// Light lies round the bow of the skull. Every lock shows its share where the next ones leave it free: a band that is rounded at both ends,
    /// crisp above, and fades below into a few long points. It is weaker on the side without lamp.
    /// </summary>
    void Round(SKCanvas c, HairLock one, HairLock[] above, float strength, Gleam gleam, SKColor light)
    {
        const int steps = 120;
        var band = one.Band;
        var (lit, across) = (-band.DarkEdge, one.Part.Layer == HairLayer.Fringe ? 2 : 1.7f);
        var (first, middle, last) = (Bend(band, lit), Bend(band, lit * (1 - across / 2)), Bend(band, lit * (1 - across)));
        if (Free(s => band.Point(Bow(s), Edge(s)), above) is not { } free) return;
        var (upper, lower) = (new SKPoint[steps + 1], new SKPoint[steps + 1]);
        var wide = SKPoint.Distance(band.Point(Bow(free.From), Edge(free.From)), band.Point(Bow(free.To), Edge(free.To)));
        if (wide < Narrow) return;
        var (strands, seed) = (MathF.Max(1, MathF.Round(wide / gleam.Strand)), band.End.X * .13f);
        strength *= MathF.Min(1, wide / (1.6f * Narrow));
        for (var i = 0; i <= steps; i++)
        {
            var along = (float)i / steps;
            var s = free.From + (free.To - free.From) * (Gap + (1 - 2 * Gap) * along);
            var (at, u) = (Bow(s), Edge(s));
            var swell = strength * (gleam.Joined + (1 - gleam.Joined) * MathF.Pow(MathF.Max(0, MathF.Sin(along * MathF.PI)), .6f));
            upper[i] = band.Point(at - gleam.Up * swell / band.Length, u);
            lower[i] = band.Point(at + swell * (gleam.Down + gleam.Points * Pointed(strands * along, seed)) / band.Length, u);
        }
        using var builder = new SKPathBuilder();
        builder.AddPoly([.. upper, .. lower.Reverse()], true);
        using var patch = builder.Detach();
        var color = light.Thin(1 - .8f * Math.Clamp((upper[steps / 2].X - 14) / 86, 0, 1));
        var centre = (free.From + free.To) / 2;
        c.Fill(patch, band.Point(Bow(centre) + gleam.Down * .4f / band.Length, Edge(centre)),
            band.Point(Bow(centre) + (gleam.Down + gleam.Points) / band.Length, Edge(centre)), color, color.Thin(.3f));

        float Edge(float s) => lit * (1 - across * s);
        float Bow(float s) => (1 - s) * (1 - 2 * s) * first + 4 * s * (1 - s) * middle + s * (2 * s - 1) * last;
    }

    /// <summary>The widest stretch of a line across a lock that no other lock covers.</summary>
    static (float From, float To)? Free(Func<float, SKPoint> line, HairLock[] above)
    {
        const int places = 40;
        (int From, int To)? widest = null;
        var from = 0;
        for (var i = 0; i <= places + 1; i++)
        {
            if (i <= places && line((float)i / places) is var p && !Array.Exists(above, l => l.Outline.Contains(p.X, p.Y))) continue;
            if (i - 1 - from > (widest is { } known ? known.To - known.From : 0)) widest = (from, i - 1);
            from = i + 1;
        }
        return widest is { } free ? ((float)free.From / places, (float)free.To / places) : null;
    }

    /// <summary>How far the light runs out at a place: in a fine point on each strand, none as long as the next or as far from it.</summary>
    static float Pointed(float strands, float seed)
    {
        var (one, within) = (MathF.Floor(strands), strands - MathF.Floor(strands));
        var at = .5f + .26f * MathF.Sin(one * 4.1f + seed * 3);
        return (.12f + .88f * MathF.Abs(MathF.Sin(one * 2.3f + seed))) * MathF.Pow(within < at ? within / at : (1 - within) / (1 - at), Fine);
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

    /// <summary>Where along a lock the skull turns from its top to the forehead: lower at the temples.</summary>
    static float Bend(Ribbon band, float u) => Enumerable.Range(12, 88).Select(i => i / 120f).MinBy(t =>
    {
        var p = band.Point(t, u);
        return MathF.Abs(p.Y + 110 - .0045f * p.X * p.X);
    });
}
