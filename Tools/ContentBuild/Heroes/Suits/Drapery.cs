using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// How light lies on hanging cloth: wool takes it up, velvet glows where it turns away, silk carries it along each fold, and water shines through.
/// </summary>
enum Lustre { Wool, Velvet, Silk, Water }

/// <summary>
/// A length of cloth between the line that holds it and its hem, which falls in folds of unlike width. Each turns a round edge to the viewer, and the
/// darker inner side shows between them. Places on it are told by the way across, from the first point to the last, and down.
/// </summary>
/// <param name="top">where it is held</param>
/// <param name="middle">half-way down: what pushes it out or lets it swing</param>
/// <param name="wave">how far the folds stand out at the hem</param>
/// <param name="folds">their widths beside each other</param>
sealed class Drapery(FormattableString top, FormattableString middle, FormattableString hem, float wave, params float[] folds)
{
    const int Rows = 20, Along = 14;

    readonly Ribbon _top = Line(top), _middle = Line(middle), _hem = Line(hem);
    readonly float[] _ends = Ends(folds);

    /// <summary>How much wider it is where it lies on the hips, as a share.</summary>
    public float Hips { get; init; }

    /// <summary>Whether the wind turns the last edge over.</summary>
    public bool Turned { get; init; }

    /// <summary>From where down it does so.</summary>
    public float TurnedFrom { get; init; } = .3f;

    /// <summary>From where down it hangs free: folds begin at a knee that lifts it.</summary>
    public float Falls { get; init; }

    /// <summary>How late a fold has its full width: below 1 it is wide from where the cloth is held.</summary>
    public float Late { get; init; } = 1.2f;

    /// <summary>What is embroidered again and again above the hem. It reaches about 14 to each side.</summary>
    public Action<SKCanvas>? Sign { get; init; }

    /// <summary>How much larger and further apart the signs are.</summary>
    public float SignSize { get; init; } = 1;

    /// <summary>How much it falls before the air lifts it; 0 is cloth that a step pulls straight.</summary>
    public float Sags { get; init; } = 1;

    /// <summary>What flies to a side does so in one S: it falls first, and then the air lifts it.</summary>
    readonly SKPoint _swing = Swing(Line(top).Point(.5f, 0), Line(hem).Point(.5f, 0));

    static SKPoint Swing(SKPoint from, SKPoint to)
    {
        var way = to - from;
        return new SKPoint(-way.Y, way.X).Unit().Times(way.X * .14f);
    }

    static Ribbon Line(FormattableString points) => new(Curve.Points(points), _ => 0);

    static float[] Ends(float[] widths)
    {
        var (whole, so) = (widths.Sum(), 0f);
        return [0, .. widths.Select(width => (so += width) / whole)];
    }

    public SKPoint At(float across, float down) => At(across, down, Round(across));

    SKPoint At(float across, float down, float hangs)
    {
        var (a, b, e) = (_top.Point(across, 0), _middle.Point(across, 0), _hem.Point(across, 0));
        var flat = a.Times(2 * (down - .5f) * (down - 1)) + b.Times(4 * down * (1 - down)) + e.Times(2 * down * (down - .5f));
        const float below = .36f;
        if (down < below) flat.X *= 1 + Hips * MathF.Sin(down / below * MathF.PI);
        flat += _swing.Times(Sags * MathF.Sin(down * MathF.Tau) * (.5f + down));
        return flat + (e - b).Unit().Times(wave * hangs * down * down * down);
    }

    /// <summary>A fold hangs lowest in its middle, the narrow ones hardly wave, and each runs into the next as one wave into another.</summary>
    float Round(float across)
    {
        var i = Math.Clamp(Array.FindIndex(_ends, end => end >= across), 1, _ends.Length - 1);
        var (from, to) = (_ends[i - 1], _ends[i]);
        var bow = .5f - .5f * MathF.Cos((across - from) / (to - from) * MathF.Tau);
        return bow * Math.Clamp(2 * (to - from) * (_ends.Length - 1) - 1.1f, .06f, 1.5f) - .8f;
    }

    /// <summary>A piece of the cloth between two heights and two edges, which go by the way down.</summary>
    public SKPath Piece(float from, float to, Func<float, float> left, Func<float, float> right, float? hangs = null)
    {
        var across = Math.Max(2, (int)MathF.Ceiling((right(to) - left(to)) * (_ends.Length - 1) * Along));
        // at both ends all layers of a hem meet
        float Even(float t, float flat) => Round(t) + (flat - Round(t)) * MathF.Min(1, MathF.Min(t, 1 - t) * 6);
        SKPoint Place(float t, float down) => At(t, down, hangs is { } flat ? Even(t, flat) : Round(t));
        SKPoint[] points = [.. Steps(Rows).Select(s => Height(s)).Select(v => Place(left(v), v)),
            .. Steps(across).Select(s => Place(left(to) + (right(to) - left(to)) * s, to)),
            .. Steps(Rows).Select(s => Height(1 - s)).Select(v => Place(right(v), v)),
            .. Steps(across).Select(s => Place(right(from) + (left(from) - right(from)) * s, from))];
        using var b = new SKPathBuilder();
        b.AddPoly(points, true);
        return b.Detach();

        float Height(float s) => from + (to - from) * s;
        static IEnumerable<float> Steps(int count) => Enumerable.Range(0, count + 1).Select(i => (float)i / count);
    }

    public SKPath Whole => Piece(0, 1, _ => 0, _ => 1);

    /// <param name="lining">the colour of the inner side</param>
    /// <param name="colours">down the cloth, if it changes</param>
    /// <param name="border">of the hem, as a share of the height</param>
    public void Draw(SKCanvas c, Shades tone, SKColor lining, Lustre lustre, SKColor[]? colours = null, SKColor? trim = null, float border = .03f,
        Action? print = null)
    {
        using (var inside = Piece(0, 1, _ => 0, _ => 1, hangs: .1f))
        {
            c.Rim(inside, tone.Line, 4.4f);
            c.Fill(inside, lining);
        }
        using var cloth = Whole;
        c.Rim(cloth, tone.Line, 4.4f);
        var (high, low) = (Curve.Mix(At(0, 0), At(1, 0), .5f), Curve.Mix(At(0, 1), At(1, 1), .5f));
        c.Fill(cloth, high, low, colours ?? [tone.Base.Mix(tone.Light, .18f), tone.Base, tone.Base.Mix(tone.Shade, .35f)]);
        c.Inside(cloth, () =>
        {
            print?.Invoke();
            // folds lie over what is sewn on, so that it goes with them
            if (Sign != null) Embroider(c, Sign, 1 - border * 2.1f);
            for (var i = 1; i < _ends.Length; i++) Fold(c, tone, lustre, i);
            Turn(c, tone, cloth);
            if (trim is { } edge) Trim(c, tone, edge, border);
        });
        c.Crescent(cloth, new(3, 2), tone.Light.Thin(.55f));
        if (Turned) Flap(c, tone, lining, trim, border);
    }

    /// <summary>The whole turns from the light on the left into the shade, and lies in the shadow of what holds it.</summary>
    void Turn(SKCanvas c, Shades tone, SKPath cloth)
    {
        var (left, right) = (At(0, .6f), At(1, .6f));
        if (left.X > right.X) (left, right) = (right, left);
        c.Fill(cloth, left, right, tone.Light.Fade(.22f), tone.Light.Fade(0), tone.Line.Fade(.03f), tone.Line.Fade(.2f));
        using var shadow = Piece(0, .075f, _ => 0, _ => 1);
        c.Fill(shadow, Curve.Mix(At(0, 0), At(1, 0), .5f), Curve.Mix(At(0, .075f), At(1, .075f), .5f), tone.Line.Fade(.46f), tone.Line.Fade(0));
    }

    /// <summary>Large folds begin where the cloth is held, small ones further down, where it has room; none falls quite straight.</summary>
    void Fold(SKCanvas c, Shades tone, Lustre lustre, int number)
    {
        var (from, to) = (_ends[number - 1], _ends[number]);
        var width = to - from;
        var large = width * (_ends.Length - 1) > .95f;
        var start = Falls + (1 - Falls) * (large ? .02f + .16f * (number % 2) : .5f);
        if (lustre == Lustre.Velvet)
        {
            Nap(c, tone, from, to, start);
            return;
        }
        if (number < _ends.Length - 1 || lustre == Lustre.Wool)
        {
            using var shade = Piece(start, 1, v => to - width * (.46f + .08f * MathF.Sin(v * 4 + number)) * Grow(v, start, Late), _ => to);
            c.Shade(shade, tone);
            if (large)
            {
                using var deep = Piece(start + .1f, 1, v => to - width * (.13f + .05f * MathF.Sin(v * 7 + number)) * Grow(v, start + .1f, Late + .1f), _ => to);
                c.Fill(deep, tone.Line.Thin(lustre == Lustre.Water ? .3f : .45f));
            }
        }
        if (!large) return;
        if (lustre == Lustre.Wool)
        {
            using var lit = Piece(start + .06f, .97f, v => from + width * .1f, v => from + width * (.1f + .26f * MathF.Sin(Grow(v, start) * MathF.PI * .8f)));
            c.Fill(lit, tone.Lit(13).Thin(.75f));
            return;
        }
        var (wide, strong) = lustre == Lustre.Silk ? (.2f, .6f) : (.1f, .9f);
        using var light = Piece(start, .94f, v => from + width * .15f, v => from + width * (.15f + wide * MathF.Sin(Grow(v, start) * MathF.PI)));
        using var shine = new SKPaint { IsAntialias = true, Color = Tone.White.Fade(strong), BlendMode = SKBlendMode.SoftLight };
        c.DrawPath(light, shine);
    }

    /// <summary>The pile swallows light from the front: a fold is dark from its middle on, and glows in a narrow line along its edge.</summary>
    void Nap(SKCanvas c, Shades tone, float from, float to, float start)
    {
        var width = to - from;
        using (var shade = Piece(start, 1, v => to - width * (.5f + .06f * MathF.Sin(v * 5 + from * 9)) * Grow(v, start, Late), _ => to)) c.Shade(shade, tone);
        using (var deep = Piece(start + .08f, 1, v => to - width * (.2f + .05f * MathF.Sin(v * 7)) * Grow(v, start + .08f, Late), _ => to))
            c.Fill(deep, tone.Line.Thin(.4f));
        using var edge = Piece(start + .04f, .97f, v => from + width * .07f,
            v => from + width * (.07f + .1f * MathF.Sin(Grow(v, start + .04f) * MathF.PI * .85f)));
        c.Fill(edge, tone.Lit(18).Thin(.85f));
    }

    /// <summary>The wind has turned the free edge over, so that its inside shows.</summary>
    void Flap(SKCanvas c, Shades tone, SKColor lining, SKColor? trim, float border)
    {
        var from = TurnedFrom;
        float Over(float down) => .36f * MathF.Pow(Grow(down, from), 1.3f) * (1 + .14f * MathF.Sin(down * 9));
        using var shadow = Piece(from, .99f, v => 1 - Over(v) - .07f * Grow(v, from), v => 1 - Over(v) * .5f);
        c.Fill(shadow, tone.Line.Thin(.34f));
        // it ends at the hem from which it is turned, and covers the lining behind that
        var hangs = MathF.Max(.2f, Round(1 - Over(1)));
        using var flap = Piece(from, 1, v => 1 - Over(v), _ => 1, hangs);
        c.Rim(flap, tone.Line, 2);
        c.Fill(flap, At(.8f, from), At(.8f, 1), lining.Mix(tone.Line, .2f), lining, lining.Mix(Tone.White, .14f));
        c.Inside(flap, () =>
        {
            var dark = lining.Mix(tone.Line, .42f);
            c.Fill(flap, At(.72f, .8f), At(1, .8f), dark.Fade(0), dark.Fade(.75f));
            foreach (var (at, wide) in new[] { (.66f, .17f), (.3f, .12f) })
            {
                using var fold = Piece(from + .06f, 1, v => 1 - Over(v) * at, v => 1 - Over(v) * (at - wide * Grow(v, from)), hangs);
                c.Fill(fold, dark.Fade(.7f));
            }
            if (trim is not { } edge) return;
            using var band = Piece(1 - border * .7f, 1, v => 1 - Over(v), _ => 1, hangs);
            c.Line(band, tone.Line.Thin(.6f), 3);
            c.Fill(band, edge.Mix(tone.Line, .3f));
        });
        c.Crescent(flap, new(3, 2), Tone.White.Thin(.3f));
    }

    static float Grow(float down, float start, float late = .7f) => MathF.Pow(Math.Clamp((down - start) / (1 - start), 0, 1), late);

    /// <summary>The signs turn with the cloth, and are as far from one another on every hem.</summary>
    /// <param name="low">where the lines of the hem begin</param>
    void Embroider(SKCanvas c, Action<SKCanvas> sign, float low)
    {
        const float step = .01f;
        var (high, pitch) = (22 * SignSize, 46 * SignSize);
        var down = low - high / SKPoint.Distance(At(.5f, 0), At(.5f, 1));
        var since = pitch * .5f;
        for (var across = step; across < 1; across += step)
        {
            var (at, way) = (At(across, down), At(across, down) - At(across - step, down));
            since += way.Length;
            if (since < pitch) continue;
            since -= pitch;
            c.Move(at.X, at.Y, () => sign(c), SignSize, MathF.Atan(way.Y / way.X) * 180 / MathF.PI);
        }
    }

    void Trim(SKCanvas c, Shades tone, SKColor edge, float border)
    {
        using var band = Piece(1 - border, 1, _ => 0, _ => 1);
        c.Line(band, tone.Line.Thin(.6f), 3);
        c.Fill(band, edge.Mix(tone.Line, .3f));
        using var lit = Piece(1 - border * .94f, 1 - border * .42f, _ => 0, _ => 1);
        c.Fill(lit, edge.Mix(Tone.White, .18f));
        using var line = Piece(1 - border * 2.1f, 1 - border * 1.75f, _ => 0, _ => 1);
        c.Fill(line, edge);
    }
}
