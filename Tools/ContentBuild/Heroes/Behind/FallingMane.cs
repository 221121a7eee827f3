namespace Pelso.ContentBuild.Heroes;

/// <summary>Hair that falls from the whorl. Short hair follows the skull down to the nape.</summary>
/// <param name="foot">how far the lowest lock reaches down</param>
/// <param name="half">half of its width there</param>
/// <param name="isCut">ends as scissors left it</param>
sealed class FallingMane(HairLook look, float foot, float half, bool isCut) : Mane(look)
{
    const string Dome = "-129,-46 -118,-103 -78,-148 0,-167 78,-148 118,-103 129,-46 110,20! 0,30! -110,20!";

    /// <summary>Where the head is widest, half of its width there, and how far it is over the skull to there.</summary>
    const float Wide = -46, Half = 129, Skull = 160;

    static readonly SKPoint Whorl = new(-10, -136);

    /// <summary>From the outermost to those that lie on top: both edges, the tip, and how much above the lowest it ends.</summary>
    static readonly (float Left, float Right, float Tip, float Up)[] _locks =
    [
        (-1.02f, -.5f, -.84f, .3f), (.52f, 1.02f, .9f, .36f), (-.74f, -.24f, -.62f, .1f), (.24f, .8f, .66f, .16f), (-.12f, .4f, .3f, .02f),
        (-.42f, .1f, -.2f, 0),
    ];

    /// <summary>What comes out below them.</summary>
    static readonly (float Left, float Right, float Tip, float Up)[] _under =
        [(-.9f, -.4f, -.5f, .2f), (.4f, .9f, .52f, .24f), (-.5f, .1f, -.4f, .05f), (-.1f, .5f, .06f, -.03f), (.1f, .7f, .46f, .07f)];

    public bool IsShort => foot < 120;

    protected override float Foot => foot;

    protected override SKColor[] Run => IsShort ? [Tone.Base, Tone.Base, Tone.Base.Mix(Tone.Shade, .5f)]
        : [Tone.Base, Tone.Base.Mix(Tip, .12f), Tone.Base.Mix(Tip, .6f), Tip];

    protected override (float From, float To) Shine(Tress one)
    {
        var length = SKPoint.Distance(one.At(0, 0), one.At(.5f, 0)) * 2;
        return (72 / length, 168 / length);
    }

    public override void Paint(SKCanvas c)
    {
        using var dome = Curve.Closed(Dome);
        Tress[] under = [.. _under.Select(Falling)], locks = [.. _locks.Select(Falling)];
        using var behind = Joined(under.Select(l => l.Outline).Append(dome));
        using var whole = Joined(locks.Select(l => l.Outline).Append(behind));
        c.Rim(whole, Tone.Line, HairStrokes.Silhouette);
        c.Down(behind, Wide, foot, Tone.Base, Tone.Shade, Tone.Shade.Mix(Tone.Line, .3f));
        foreach (var one in under)
            foreach (var side in new[] { -1, 1 })
            {
                using var edge = one.Line(.5f, 1, side, 2.4f);
                c.Fill(edge, Tone.Line.Mix(Tone.Shade, .3f));
            }
        var below = new SKPath(behind);
        foreach (var one in locks)
        {
            Lay(c, one, below);
            below = below.Op(one.Outline, SKPathOp.Union) ?? below;
        }
        c.Inside(whole, () =>
        {
            c.Spot(-54, -118, 110, 80, Tone.Light.Thin(.2f), .05f);
            // the head throws its shadow on the nape
            if (IsShort) c.Spot(20, foot + 20, 150, 90, Tone.Shade.Mix(Tone.Line, .3f).Thin(.6f), .1f);
        });
    }

    Tress Falling((float Left, float Right, float Tip, float Up) row)
    {
        var rounds = IsShort ? 34 * row.Tip * row.Tip : 0;
        var length = Skull + (foot - Wide) * (1 - row.Up) - rounds;
        var taper = isCut ? 26 : IsShort ? 74 : 60 + .34f * foot;
        return new((t, u) =>
        {
            var way = t * length;
            var full = 1 - MathF.Pow(MathF.Max(0, 1 - (length - way) / taper), isCut ? 3 : 1.7f) * (isCut ? .5f : 1);
            var middle = row.Tip + ((row.Left + row.Right) / 2 - row.Tip) * full;
            return On(middle + u * (row.Right - row.Left) / 2 * full, way);
        });
    }

    /// <param name="round">from -1 to 1 round the head</param>
    /// <param name="way">from the whorl</param>
    SKPoint On(float round, float way)
    {
        var aside = MathF.Sin(Math.Clamp(round, -1.05f, 1.05f) * MathF.PI / 2);
        if (way <= Skull)
        {
            var (sin, cos) = MathF.SinCos(way / Skull * MathF.PI / 2);
            return new(Whorl.X * cos + Half * aside * sin, Wide + (Whorl.Y - Wide) * cos);
        }
        var share = (way - Skull) / (foot - Wide);
        var narrow = share * share * (3 - 2 * share);
        return new((Half + (half - Half) * narrow) * aside + (IsShort ? 0 : 14 * MathF.Sin(share * 4)), Wide + way - Skull);
    }
}
