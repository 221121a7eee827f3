using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Hair, lock by lock, so that each can swing. Light and outline are painted as if all were one piece.</summary>
sealed class HairParts
{
    const float LongLock = 170;

    /// <summary>The colour of the shadow that hair throws on skin.</summary>
    public static readonly SKColor Falling = new SKColor(0x9A, 0x50, 0x92).Thin(.34f);

    readonly Puppet _puppet;
    readonly HairLook _look;
    readonly Shades _tone;
    readonly SKColor _skin, _rim;
    readonly HairShine _shine;

    readonly Haircut _cut;

    /// <summary>How dark the hair is, from 0 to 1: without light on its edge that would be lost.</summary>
    readonly float _dark;

    /// <param name="rim">colour of the light that falls on the right edge</param>
    public HairParts(Puppet puppet, HairLook look, SKColor skin, SKColor rim)
    {
        (_puppet, _look, _skin, _rim) = (puppet, look, skin, rim);
        _tone = Shades.Hair(look.Color);
        _shine = new HairShine(look, _tone);
        _tone.Base.ToHsl(out _, out _, out var light);
        _dark = Math.Clamp((48 - light) / 20, 0, 1);
        _cut = Haircut.Of(look, 7.5f + 3 * _dark, 3.4f + 1.2f * _dark);
    }

    public void Add()
    {
        _puppet.Node("hairBack", "head", 0, -60);
        _puppet.Node("hairFront", "head", 0, -100);
        Behind();
        foreach (var (part, i) in _look.Of(HairLayer.Shaven).Select((part, i) => (part, i)))
            _puppet.Part($"shaven{i}", 117, _puppet.On("face"), c => Shaven(c, part));
        _puppet.Part("capRim", 139, _puppet.On("hairFront"), CapRim);
        var standing = _cut.Front.Count(l => l.Part.Layer == HairLayer.Side && l.Band.End.Y < -150);
        if (standing > 2) _puppet.Part("crownLine", 141.5f, _puppet.On("hairFront"), c => CrownLine(c, 104));
        _puppet.Part("cap", 142, _puppet.On("hairFront"), Cap, 60);
        var depth = new Dictionary<HairLayer, float> { [HairLayer.Side] = 140, [HairLayer.Fringe] = 144, [HairLayer.Top] = 152 };
        for (var i = 0; i < _cut.Front.Length; i++)
        {
            var (part, band, one) = (_cut.Front[i].Part, _cut.Front[i].Band, _cut.Front[i]);
            var hangs = part.Layer == HairLayer.Side && band.End.Y > band.Beside(0, 0).Y;
            var low = part.Layer switch { HairLayer.Side => MathF.Max(90, band.End.Y), HairLayer.Top => 170, _ => 90 };
            Lock($"lock{i}", depth[part.Layer] + i * .02f, "hairFront", band, hangs,
                c => Paint(c, one, -150, low, part.Layer == HairLayer.Side ? .55f : 1, _cut.Scalp), part is { Layer: HairLayer.Side, End: LockEnd.Blunt });
        }
    }

    void Behind()
    {
        var mass = _look.Of(HairLayer.Mass).FirstOrDefault();
        var end = _cut.Back.Select(l => l.Band.End.Y).Append(mass == null ? 0 : Curve.Points(mass.Line).Max(p => p.Y)).Max();
        if (_cut.Mass == null) _puppet.Part("backScalp", 9, _puppet.On("hairBack"), Scalp);
        else
        {
            _puppet.Node("massA", "hairBack", 0, -20, new RigSpring(new(0, MathF.Max(120, end)), 70, 9, .6f, .6f, .5f));
            _puppet.Node("massB", "massA", 0, end * .45f, new RigSpring(new(0, MathF.Max(200, end)), 50, 7, .8f, .7f, 1f));
            _puppet.Part("mass", 10, _puppet.Along(p => p.Y, (-20, "hairBack"), (end * .5f, "massA"), (end, "massB")), c => Mass(c, _cut.Mass, end), 45);
        }
        for (var i = 0; i < _cut.Back.Length; i++)
        {
            var (one, behind) = (_cut.Back[i], _cut.Behind[i]);
            Lock($"back{i}", 12 + i * .02f, "hairBack", one.Band, true, c => Paint(c, one, -80, end, .6f, behind));
        }
    }

    /// <param name="hangs">false for what lies on the head or stands up from it, however long it is</param>
    /// <param name="isStiff">for hair cut straight beside the face, which it must not cover</param>
    void Lock(string name, float depth, string parent, Ribbon band, bool hangs, Action<SKCanvas> paint, bool isStiff = false)
    {
        var (root, middle, tip) = (band.Beside(.1f, 0), band.Beside(.5f, 0), band.End);
        // what ends beside the face must not swing across eyes or mouth
        var frames = parent == "hairFront" && MathF.Abs(tip.X) < 116 && tip.Y is > -20 and < 120;
        var free = hangs && !isStiff && !frames && band.Length > LongLock;
        var (drag, hang) = isStiff ? (.08f, .06f) : frames ? (.2f, .08f) : free ? (.55f, .45f) : hangs ? (.42f, .45f) : (.26f, .15f);
        _puppet.Node(name, parent, root.X, root.Y, new RigSpring(new(tip.X, tip.Y), 70, 7.5f, drag, hang, free ? 1.1f : frames ? .15f : .8f));
        var stops = new List<(float, string)> { (.05f, parent), (free ? .6f : 1, name) };
        if (free)
        {
            _puppet.Node(name + "b", name, middle.X, middle.Y, new RigSpring(new(tip.X, tip.Y), 48, 6.5f, .8f, .5f, 1.4f));
            stops.Add((1, name + "b"));
        }
        _puppet.Part(name, depth, _puppet.Along(band.Along, [.. stops]), paint, MathF.Max(14, band.Length / 7));
    }

    /// <summary>The shadow that the hair throws on the face.</summary>
    /// <param name="grow">how much further it falls</param>
    public void Shadow(SKCanvas c, SKColor color, float grow = 0)
    {
        using var low = _cut.OverFace.Moved(5 + grow, 10 + grow);
        c.Fill(low, color);
    }

    /// <summary>What is seen of short hair between face and ears.</summary>
    void Scalp(SKCanvas c)
    {
        var isShaven = _look.Of(HairLayer.Shaven).Any();
        using var scalp = isShaven ? Curve.Both($"0,60! 60,66 80,44 90,10 84,-34 70,-84 42,-118 0,-132")
            : Curve.Both($"0,46! 42,56! 56,48 62,54! 72,34 76,36! 95,0 104,-50 70,-130 0,-150");
        if (isShaven)
        {
            c.Rim(scalp, _tone.Line, HairStrokes.Outline);
            c.Down(scalp, -90, 20, Stubble);
            return;
        }
        c.Part(scalp, new Shades(_tone.Shade.Mix(_tone.Line, .5f), _tone.Shade.Mix(_tone.Line, .65f), _tone.Shade, _tone.Line), HairStrokes.Outline, 1, false);
    }

    void Mass(SKCanvas c, SKPath mass, float end)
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
            c.Spot(0, 60, 100, 80, _tone.Line.Thin(.45f), .2f);
        });
    }

    /// <summary>Cut so short that skin shines through, more and more towards the ear.</summary>
    void Shaven(SKCanvas c, HairPart part)
    {
        using var shape = Curve.Closed(part.Line);
        c.Down(shape, -90, 20, Stubble);
    }

    SKColor[] Stubble => [_tone.Shade.Mix(_tone.Line, .3f), _tone.Shade.Mix(_skin, .3f), _tone.Shade.Mix(_skin, .86f)];

    /// <summary>Where hair grows from the forehead there is no line; above, the roots of the fringe belong to the crown.</summary>
    void CapRim(SKCanvas c)
    {
        c.Save();
        c.ClipRect(new SKRect(-84, -106, 84, 0), SKClipOperation.Difference, true);
        c.Rim(_cut.Cap, _tone.Line, HairStrokes.Silhouette);
        c.Restore();
        CrownLine(c, 124);
    }

    /// <param name="half">how far to either side; beyond, locks swing and have lines of their own</param>
    void CrownLine(SKCanvas c, float half)
    {
        c.SaveLayer();
        c.ClipRect(new SKRect(-half, -400, half, -60));
        c.Rim(_cut.Scalp, _tone.Line, HairStrokes.Silhouette);
        using var fading = SKShader.CreateLinearGradient(new(0, -118), new(0, -76), [SKColors.White, SKColors.Transparent], SKShaderTileMode.Clamp);
        using var mask = new SKPaint { Shader = fading, BlendMode = SKBlendMode.DstIn };
        c.DrawPaint(mask);
        c.Restore();
    }

    void Cap(SKCanvas c)
    {
        c.Down(_cut.Cap, -190, 90, _tone.Base, _tone.Base, _look.Tip);
        c.Save();
        using (var lit = _cut.Cap.Moved(-9, 2)) c.ClipPath(lit, SKClipOperation.Difference, true);
        c.Fill(_cut.Cap, default, new SKPoint(70, 0), _tone.Shade.WithAlpha(0), _tone.Shade.Thin(.7f));
        c.Restore();
        Volume(c, _cut.Cap, _tone);
        if (_look.Of(HairLayer.Shaven).Any()) c.Inside(_cut.Cap, () => CombedUp(c));
    }

    /// <summary>Strands that rise from the forehead into the locks above.</summary>
    void CombedUp(SKCanvas c)
    {
        for (var i = -3; i <= 3; i++)
        {
            var (x, uneven) = (i * 21 + 5 * MathF.Sin(i * 5), MathF.Abs(MathF.Sin(i * 2.3f)));
            c.Stroke($"{x},-{62 + 18 * uneven} {x + 3},-{88 + 10 * uneven} {x - 2 - 8 * uneven},-{116 + 20 * uneven}", 4 + 5 * uneven,
                _tone.Shade.Mix(_tone.Line, .35f).Thin(.62f), .9f, .05f);
        }
    }

    /// <param name="behind">on this hair the lock has an edge only towards its tip</param>
    void Paint(SKCanvas c, HairLock one, float top, float bottom, float light, SKPath behind)
    {
        var (part, band) = (one.Part, one.Band);
        // it grows out of the crown without an edge
        var grows = part.End != LockEnd.Streak && (part.Layer is HairLayer.Fringe or HairLayer.Top || part is { End: LockEnd.Spike, Layer: HairLayer.Side });
        if (grows) c.SaveLayer();
        Lay(c, one, top, bottom, light, behind);
        if (!grows) return;
        var (soft, gone) = (part.Layer, part.End) switch
        {
            (HairLayer.Fringe, LockEnd.Spike) => (part.Width * .5f, 0),
            (HairLayer.Fringe, _) => (part.Width * .36f, 0),
            (_, LockEnd.Spike) => (MathF.Max(part.Width * .31f, Covered(band)), .45f),
            _ => (part.Width * .62f, 0),
        };
        using var rising = SKShader.CreateRadialGradient(band.Beside(0, 0), soft, [SKColors.Transparent, SKColors.Transparent, SKColors.White],
            [0, gone, 1], SKShaderTileMode.Clamp);
        using var mask = new SKPaint { Shader = rising, BlendMode = SKBlendMode.DstIn };
        c.Inside(_cut.Cap, () => c.DrawPaint(mask));
        c.Restore();
        if (part.End == LockEnd.Spike) HairStrokes.Rising(c, band, _tone);
        else if (!_look.Stands && part is { Layer: HairLayer.Fringe, End: not LockEnd.Blunt, Width: > 30 }) HairStrokes.Roots(c, band, _tone);
    }

    /// <summary>How far from its root a lock leaves the crown.</summary>
    float Covered(Ribbon band)
    {
        var root = band.Beside(0, 0);
        return Enumerable.Range(0, 30).Select(i => band.Beside(i / 30f, 0)).TakeWhile(p => _cut.Cap.Contains(p.X, p.Y))
            .Select(p => SKPoint.Distance(p, root)).DefaultIfEmpty().Max();
    }

    void Lay(SKCanvas c, HairLock one, float top, float bottom, float light, SKPath behind)
    {
        var (part, band) = (one.Part, one.Band);
        var tone = part.End == LockEnd.Streak ? Shades.Hair(_look.Streak) : _tone;
        SKColor[] run = part.End == LockEnd.Streak ? [tone.Base, tone.Base.Mix(tone.Light, .3f)]
            : [tone.Base.Mix(tone.Shade, .12f), tone.Base, tone.Base.Mix(_look.Tip, .45f), _look.Tip];
        if (part.Layer == HairLayer.Fringe || part is { Layer: HairLayer.Side or HairLayer.Top, End: not (LockEnd.Blunt or LockEnd.Curl or LockEnd.Spike) })
            // a lock that hangs moves against the spikes that stand behind it
            c.Inside(part.Layer == HairLayer.Side ? _cut.OverFace : _cut.Crown, () =>
            {
                var isOuter = part.Layer == HairLayer.Side || part.Width >= 54;
                using var thrown = one.Outline.Moved(isOuter ? 5 : 3, isOuter ? 12 : 6);
                // at the root nothing lies beneath, and what swings far from the head must not leave its shadow in the air
                var deep = _tone.Shade.Mix(_tone.Line, .35f);
                var (dark, none) = (deep.Thin(isOuter ? .62f : .42f), deep.WithAlpha(0));
                c.Fill(thrown, band.Point(.12f, 0), band.Point(.84f, 0), none, dark, dark, none);
            });
        if (part is { Layer: HairLayer.Top, End: LockEnd.Spike }) UnderRoot(c, one);
        var painted = new HairStrokes(tone, run, top, bottom);
        foreach (var tip in one.Beneath) painted.Strand(c, tip, .1f, 1.2f);
        var start = part switch
        {
            { Layer: HairLayer.Back } => .5f,
            { End: LockEnd.Spike } => .3f,
            { End: LockEnd.Curl } => .16f,
            _ => .42f,
        };
        if (part.End == LockEnd.Blunt) painted.Sheet(c, one);
        else
        {
            if (part.Layer is HairLayer.Side or HairLayer.Back)
            {
                c.Save();
                c.ClipPath(behind, SKClipOperation.Difference, true);
                painted.Strand(c, band, .04f, HairStrokes.Silhouette);
                c.Restore();
            }
            painted.Strand(c, band, start, HairStrokes.Outline);
            if (part.Width >= 30 && part.End != LockEnd.Curl)
            {
                painted.Furrows(c, band, part.Layer == HairLayer.Top || part.Width > 70);
                // hair that shines in a ring lies too smooth for that
                if (band.Length >= 190 && _look.Shine != Shine.Ring) painted.Wound(c, band);
            }
        }
        if (part.End != LockEnd.Streak)
        {
            Turn(c, one);
            _shine.Draw(c, one, light);
        }
        if (part.Layer != HairLayer.Back) Volume(c, one.Outline, tone);
        else c.Inside(one.Outline, () => c.Spot(0, 70, 118, 120, tone.Shade.Mix(tone.Line, .5f).Thin(.8f), .3f));
        if (part.Layer == HairLayer.Back || part.End == LockEnd.Streak) return;
        var (root, rise) = (band.Beside(0, 0), band.Beside(MathF.Min(.5f, 62 / band.Length), 0));
        if (part.Layer == HairLayer.Side) c.Fill(one.Outline, root, rise, tone.Shade.Mix(tone.Line, .2f).Thin(.46f), tone.Shade.WithAlpha(0));
        if (part.Layer != HairLayer.Fringe || part.End == LockEnd.Spike) return;
        // tips that lie on the face let some of it shine through, fair ones more
        tone.Base.ToHsl(out _, out _, out var fair);
        var glow = _skin.Mix(new SKColor(0xFF, 0x9A, 0xA8), .4f);
        c.Inside(one.Outline, () => c.Spot(0, 36, 92, 104, glow.Thin(.10f + fair * .0044f), .42f));
    }

    /// <summary>Where it stands on the crown, a spike throws a crisp shadow on the locks beneath.</summary>
    void UnderRoot(SKCanvas c, HairLock one) => c.Inside(_cut.Crown, () =>
    {
        var (band, dark) = (one.Band, _tone.Shade.Mix(_tone.Line, .3f));
        using var thrown = band.Outline.Moved(2, 7);
        c.Fill(thrown, band.Point(.22f, 0), band.Point(.75f, 0), dark.WithAlpha(0), dark.Thin(.7f), dark.WithAlpha(0));
    });

    /// <summary>The further a lock lies from the lamp, the darker all of it is: so the dark side of the head ends where a lock does.</summary>
    void Turn(SKCanvas c, HairLock one)
    {
        var band = one.Band;
        // a tail is round in itself, and only a little darker than the head
        var away = Math.Clamp((band.Point(.5f, 0).X - 24) / 110, 0, one.Part.Layer == HairLayer.Back ? .2f : .54f);
        if (away > 0) c.Fill(one.Outline, band.Point(0, 0), band.Point(.4f, 0), _tone.Shade.WithAlpha(0), _tone.Shade.Mix(_tone.Line, .08f).Thin(away));
    }

    /// <summary>Light from the upper left, dusk at the lower right, and the coloured rim of the whole head of hair.</summary>
    void Volume(SKCanvas c, SKPath within, Shades tone) => c.Inside(within, () =>
    {
        c.Spot(-58, -112, 122, 96, tone.Light.Thin(.2f), .05f);
        c.Spot(132, -10, 92, 180, tone.Shade.Mix(tone.Line, .1f).Thin(.4f), .05f);
        c.Save();
        // not beside the face, where no light comes from behind
        c.ClipRect(new SKRect(-90, -104, 84, 70), SKClipOperation.Difference, true);
        // it takes on the hair's own colour, or it would lie beside the outline like a second one
        var glow = tone.Light.Mix(_rim, .35f);
        if (tone == _tone) glow = glow.Mix(new SKColor(0x8E, 0xB8, 0xFF), .5f * _dark);
        foreach (var (edge, strength) in _cut.Lit.Zip([.30f + .16f * _dark, .42f + .3f * _dark]))
            if (edge != null) c.Fill(edge, new SKPoint(20, -160), new SKPoint(96, -100), glow.WithAlpha(0), glow.Thin(strength));
        c.Restore();
    });
}
