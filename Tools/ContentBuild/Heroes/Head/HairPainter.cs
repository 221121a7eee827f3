using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Paints the pieces of a head of hair, with light and outline as if all were one.</summary>
sealed partial class HairPainter
{
    readonly HairLook _look;
    readonly Shades _tone;
    readonly SKColor _rim, _deep, _fallen;
    readonly HairShine _shine;
    readonly ShornHair _shorn;
    readonly Haircut _cut;

    /// <summary>How dark the hair is, from 0 to 1: without light on its edge that would be lost.</summary>
    readonly float _dark;

    /// <summary>How much of that light fair hair shows, which else would be lost on a bright ground.</summary>
    readonly float _pale;

    /// <summary>Whether locks stand out beside the right half of the face.</summary>
    readonly bool _standsBeside;

    /// <summary>Paints the same hair as if all of it had the colour of its dyed ends.</summary>
    readonly HairPainter? _dyed;

    /// <param name="rim">colour of the light that falls on the right edge</param>
    public HairPainter(HairLook look, SKColor skin, SKColor rim) : this(look, skin, rim, null)
    {
        if (look.Dye is { } dye) _dyed = new(look with { Color = dye, Tip = dye.Mix(Tone.White, .3f) }, skin, rim, _cut);
    }

    HairPainter(HairLook look, SKColor skin, SKColor rim, Haircut? cut)
    {
        (_look, _rim) = (look, rim.WithAlpha(255));
        _tone = Shades.Hair(look.Color);
        (_shine, _shorn) = (new(look, _tone), new(_tone, skin));
        _tone.Base.ToHsl(out var hue, out _, out var light);
        _dark = Math.Clamp((48 - light) / 20, 0, 1);
        _pale = (1 - .6f * Math.Clamp((light - 78) / 12, 0, 1)) * rim.Alpha / 255f;
        // yellow and orange deepen towards red, or they would turn brown
        var dusk = hue is > 12 and < 70 ? new SKColor(0xD0, 0x28, 0x10) : hue is > 345 or <= 12 ? new SKColor(0xA8, 0x10, 0x30) : new SKColor(0x6A, 0x1C, 0x84);
        _deep = _tone.Shade.Mix(_tone.Line, .24f).Mix(dusk, .2f);
        _fallen = _tone.Shade.Mix(_tone.Line, .34f).Mix(dusk, .16f * (1 - _dark));
        _cut = cut ?? Haircut.Of(look, 7.5f + 3 * _dark, 3.4f + 1.2f * _dark);
        _standsBeside = _cut.Front.Any(static l => l.Part.Layer == HairLayer.Top && l.Band.End.X > Forehead.Right);
    }

    static readonly SKRect Forehead = new(-84, -106, 84, 40);

    /// <summary>A spike that grows from below this height has a root of its own.</summary>
    const float Temples = -70;

    const float Broad = 60, Long = 150;

    /// <summary>Short hair ends here, above the shoulders.</summary>
    static readonly SKRect Nape = new(-60, 60, 60, 120);

    public Haircut Cut => _cut;

    /// <summary>What is seen of short hair between face and ears.</summary>
    public void Scalp(SKCanvas c)
    {
        var isShaven = _look.IsShaven;
        using var scalp = isShaven ? Curve.Both($"0,104! 46,104 47,80 52,60 68,38 82,12 87,-22 86,-60 74,-95 52,-122 0,-138")
            // a tail draws it up from the neck
            : _look.Of(HairLayer.Tie).Any() ? Curve.Both($"0,44! 56,46 74,36 86,12 98,-14 104,-50 70,-130 0,-150")
            : Curve.Both($"0,46! 42,56! 56,42 70,20 84,-4 96,-24 104,-60 70,-130 0,-150");
        if (isShaven)
        {
            c.Rim(scalp, _tone.Line, HairStrokes.Silhouette);
            _shorn.Draw(c, scalp);
            return;
        }
        c.Part(scalp, new Shades(_tone.Shade.Mix(_tone.Line, .5f), _tone.Shade.Mix(_tone.Line, .65f), _tone.Shade, _tone.Line), HairStrokes.Outline, 1, false);
    }

    public void Mass(SKCanvas c, SKPath mass, float end)
    {
        Natural(c, mass, end);
        // the locks before it are dyed, and stand out from it
        Dye(c, mass, () => c.Wash(SKBlendMode.SrcOver, new SKPoint(0, end * .7f), new SKPoint(0, end), SKColors.Transparent, SKColors.White),
            dyed => dyed.Natural(c, mass, end));
    }

    /// <summary>Over what has been painted, the other colour comes softly.</summary>
    /// <param name="reach">paints how much of it there is</param>
    void Dye(SKCanvas c, SKPath shape, Action reach, Action<HairPainter> paint)
    {
        if (_dyed == null) return;
        c.Inside(shape, () => c.Layer(SKBlendMode.SrcOver, () =>
        {
            paint(_dyed);
            c.Layer(SKBlendMode.DstIn, reach, 3);
        }));
    }

    void Natural(SKCanvas c, SKPath mass, float end)
    {
        c.Rim(mass, _tone.Line, HairStrokes.Outline);
        var far = _tone.Base.Mix(_tone.Shade, .85f);
        c.Down(mass, -60, end, _tone.Shade.Mix(_tone.Line, .25f), far, _look.Tip.Mix(_tone.Shade, .55f));
        c.Crescent(mass, new(-6, 0), _tone.Light.Mix(_rim, .35f).Thin(.3f));
        c.Inside(mass, () =>
        {
            for (var i = -6; i <= 6; i++)
            {
                var (uneven, x) = (MathF.Abs(MathF.Sin(i * 2.4f)), i * 19f);
                using var strand = Ribbon.Stroke($"{x * .7f},{30 + uneven * end * .3f} {x + 7},{end * (.5f + uneven * .1f)} {x * 1.1f - 4},{end - 4}",
                    (4 + 13 * uneven) * MathF.Min(1, end / 300), .6f, .02f);
                c.Fill(strand, i % 3 == 0 ? _tone.Base.Mix(_tone.Light, .25f).Thin(.6f) : _tone.Shade.Mix(_tone.Line, .35f).Thin(.5f));
            }
        });
        Fallen(c, mass);
    }

    /// <summary>Cut so short that skin shines through, more and more towards the ear.</summary>
    public void Shaven(SKCanvas c, HairPart part)
    {
        using var shape = Curve.Closed(part.Line);
        c.SaveLayer();
        _shorn.Draw(c, shape);
        using var fading = SKShader.CreateLinearGradient(new(0, -44), new(0, 4), [SKColors.White, SKColors.Transparent], SKShaderTileMode.Clamp);
        using var mask = new SKPaint { Shader = fading, BlendMode = SKBlendMode.DstIn };
        c.DrawPaint(mask);
        c.Restore();
    }

    /// <summary>Where hair grows from the forehead there is no line; above, the roots of the fringe belong to the crown.</summary>
    public void CapRim(SKCanvas c)
    {
        c.Save();
        // beside shorn temples the crown has an edge of its own
        c.ClipRect(_look.IsShaven ? Forehead with { Right = 56 } : Forehead, SKClipOperation.Difference, true);
        c.Rim(_cut.Cap, _tone.Line, HairStrokes.Silhouette);
        c.Restore();
        CrownLine(c, 124);
    }

    /// <param name="half">how far to either side; beyond, locks swing and have lines of their own</param>
    public void CrownLine(SKCanvas c, float half)
    {
        c.SaveLayer();
        c.ClipRect(new SKRect(-half, -400, half, -60));
        c.Rim(_cut.Scalp, _tone.Line, HairStrokes.Silhouette);
        using var fading = SKShader.CreateLinearGradient(new(0, -136), new(0, -102), [SKColors.White, SKColors.Transparent], SKShaderTileMode.Clamp);
        using var mask = new SKPaint { Shader = fading, BlendMode = SKBlendMode.DstIn };
        c.DrawPaint(mask);
        c.Restore();
    }

    public void Cap(SKCanvas c)
    {
        c.Down(_cut.Cap, -190, 90, _tone.Base, _tone.Base, _look.Tip);
        if (_look.Stands || _look.IsSmooth) c.Inside(_cut.Cap, () => Parting(c));
        c.Save();
        using (var lit = _cut.Cap.Moved(-9, 2)) c.ClipPath(lit, SKClipOperation.Difference, true);
        c.Fill(_cut.Cap, default, new SKPoint(70, 0), _tone.Shade.WithAlpha(0), _tone.Shade.Thin(.7f));
        c.Restore();
        Volume(c, _cut.Cap, _tone);
    }

    /// <summary>Beyond the parting the crown is turned from the lamp, as its locks are.</summary>
    void Parting(SKCanvas c)
    {
        var root =
            _cut.Front.Where(static l => l.Part.Layer == HairLayer.Fringe).Select(static l => l.Band.Beside(0, 0)).DefaultIfEmpty().MaxBy(static p => p.X);
        var (x, y) = (root.X, root.Y);
        using (var away = Curve.Closed($"{x},200! {x - 4},{y + 30} {x - 2},{y} {x + 2},{y - 18} {x + 10},{y - 60}! 260,-300! 260,200!"))
            c.Fill(away, Turned(.5f).Base);
        if (!_look.Stands) c.Stroke($"{x - 5},{y + 12} {x - 2},{y} {x + 2},{y - 18} {x + 8},{y - 44}", 2.6f, _tone.Shade.Mix(_tone.Line, .3f), .35f);
    }

    /// <summary>Where locks that grow side by side part, one looks into the dark between them.</summary>
    public void Furrows(SKCanvas c) => c.Inside(_cut.Crown, () =>
    {
        foreach (var part in _look.Of(HairLayer.Furrow))
        {
            var gap = new Ribbon(Curve.Points(part.Line), t => part.Width / 2 * MathF.Sin(MathF.PI * MathF.Pow(t, .7f)));
            var tone = Turned(gap.Point(.5f, 0).X > 50 ? 1 : .5f);
            using var shape = gap.Outline;
            c.Fill(shape, tone.Shade.Mix(tone.Line, .12f));
        }
    });

    public void Crown(SKCanvas c)
    {
        SKPoint? tie = _look.Of(HairLayer.Tie).FirstOrDefault() is { } held ? Curve.Points(held.Line)[1] : null;
        new HairCrown(_cut, one => Turned(Away(one)), tie).Draw(c, () => Volume(c, _cut.Scalp, _tone));
    }

    /// <param name="behind">on this hair the lock has an edge only towards its tip</param>
    public void Lock(SKCanvas c, HairLock one, float top, float bottom, float light, SKPath behind)
    {
        Natural(c, one, top, bottom, light, behind);
        if (one.IsDyed) Dye(c, one.Outline, () => one.Dip(c), dyed => dyed.Natural(c, one, top, bottom, light, behind));
        if (one.Part.IsLeading) HairStrokes.Leading(c, one, _tone.Base, _look.Tip);
        // through the ends of a broad tail the hair's own colour runs on
        if (_dyed != null && one is { IsTail: true, Part.Width: >= 72 }) c.Inside(one.Outline, () => HairStrokes.Fold(c, one.Band, _tone));
    }

    void Natural(SKCanvas c, HairLock one, float top, float bottom, float light, SKPath behind)
    {
        var (part, band) = (one.Part, one.Band);
        // it grows out of the crown without an edge
        var grows = part.Layer is HairLayer.Fringe or HairLayer.Top || part is { End: LockEnd.Spike, Layer: HairLayer.Side };
        if (grows) c.SaveLayer();
        Lay(c, one, top, bottom, light, behind);
        if (!grows) return;
        if (part.End == LockEnd.Streak)
        {
            HairStrokes.Undyed(c, band, Turned(Away(one)).Base);
            c.Restore();
            return;
        }
        if (part.End == LockEnd.Spike)
        {
            if (!_look.IsShaven && band.Beside(0, 0).Y < Temples) Strands(c, band);
            c.Restore();
            if (!_look.IsShaven) HairStrokes.Rising(c, band, Turned(Away(one)), Emerging(one));
            return;
        }
        using var rising = SKShader.CreateRadialGradient(band.Beside(0, 0), part.Width * (part.Layer == HairLayer.Fringe && _look.Stands ? .36f : .1f),
            [SKColors.Transparent, SKColors.White], SKShaderTileMode.Clamp);
        using var mask = new SKPaint { Shader = rising, BlendMode = SKBlendMode.DstIn };
        c.Inside(_cut.OverFace, () => c.DrawPaint(mask));
        c.Restore();
    }

    /// <summary>Where along a spike its dark edge comes out from under the next ones, for more than a scrap.</summary>
    float Emerging(HairLock one)
    {
        const int places = 22, scrap = 5;
        var later = Over(one).Where(static l => l.Part is { Layer: HairLayer.Top, End: not LockEnd.Plain }).ToArray();
        var free = 0;
        for (var i = 1; i <= places; i++)
        {
            var p = one.Band.Point(i * .04f, one.Band.DarkEdge * .8f);
            free = later.Any(l => l.Outline.Contains(p.X, p.Y)) ? 0 : free + 1;
            if (free == scrap) return (i - free + 1) * .04f;
        }
        return .04f;
    }

    /// <summary>The locks that lie over one of the front.</summary>
    HairLock[] Over(HairLock one) => [.. _cut.Front.SkipWhile(l => l != one).Skip(1)];

    /// <summary>Whether more than half of a lock is seen beside those that lie on it.</summary>
    bool Shows(HairLock one)
    {
        HairLock[] above = one.Part.Layer == HairLayer.Back ? [.. _cut.Back.SkipWhile(l => l != one).Skip(1)] : Over(one);
        SKPoint[] places = [.. new[] { .4f, .55f, .7f, .85f }.SelectMany(t => new[] { -.8f, -.4f, 0, .4f, .8f }.Select(u => one.Band.Point(t, u)))];
        return places.Count(p => !Array.Exists(above, l => l.Outline.Contains(p.X, p.Y))) > places.Length / 2;
    }

    /// <summary>Out of the crown a spike grows in pointed strands, none as long as the next.</summary>
    void Strands(SKCanvas c, Ribbon band)
    {
        var (leaves, edge, u) = (Covered(band) / band.Length, new List<SKPoint>(), -1f);
        foreach (var (wide, far) in new[] { (.74f, .36f), (.66f, .6f), (.6f, .3f) })
        {
            for (var s = 0f; s < 1; s += .05f)
                edge.Add(band.Point(leaves * (.7f - far * MathF.Pow(1 - MathF.Abs(2 * s - 1), 1.4f)), u + wide * s));
            u += wide;
        }
        foreach (var (t, side) in new[] { (.7f, 400), (0, 400), (0, -400), (.7f, -400) }) edge.Add(band.Beside(leaves * t, side));
        using var builder = new SKPathBuilder();
        builder.AddPoly([.. edge], true);
        using var before = builder.Detach();
        using var clear = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.DstOut };
        c.Inside(_cut.OverFace, () => c.DrawPath(before, clear));
    }

    /// <summary>How far from its root a lock leaves the crown.</summary>
    float Covered(Ribbon band)
    {
        var root = band.Beside(0, 0);
        return Enumerable.Range(0, 30).Select(i => band.Beside(i / 30f, 0)).TakeWhile(p => _cut.Cap.Contains(p.X, p.Y))
            .Select(p => SKPoint.Distance(p, root)).DefaultIfEmpty().Max();
    }

    public void Hairline(SKCanvas c) => _shorn.Hairline(c, _cut.Cap);
}
