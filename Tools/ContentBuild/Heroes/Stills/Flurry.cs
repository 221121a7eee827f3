using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Pieces that fly out of one place towards the viewer: small and sharp behind the hero, large and out of focus before the lens.</summary>
/// <param name="From">where they come from, and to where all of them lead back</param>
/// <param name="Piece">about one unit in size, pointing upwards</param>
/// <param name="Colours">each with the one that its shaded side has</param>
sealed record Flurry(SKPoint From, Func<SKPath> Piece, params (string Light, string Dark)[] Colours)
{
    public int Count { get; init; } = 50;

    /// <summary>Of the largest ones.</summary>
    public float Size { get; init; } = 70;

    /// <summary>How far their way winds round the place, in degrees.</summary>
    public float Twist { get; init; } = 40;

    /// <summary>How much they shine by themselves, from 0 to 1.</summary>
    public float Glow { get; init; }

    public static SKPath Shard() => Curve.Poly(0, -1, .42f, -.3f, .12f, 1, -.34f, .12f);
    public static SKPath Paper() => Curve.Poly(-.5f, -.8f, .5f, -.86f, .46f, .8f, -.46f, .84f);
    public static SKPath Petal() => Curve.Closed($"0,1! -.4,.42 -.56,-.3 -.36,-.84 0,-.68 .36,-.88 .58,-.3 .42,.42");
    public static SKPath Leaf() => Curve.Closed($"0,-1! .42,-.3 .3,.5 0,1! -.34,.5 -.42,-.3");
    public static SKPath Heart() => Geo.Svg("M0 .9C-1.3 0-1.1-1-.5-1-.2-1 0-.7 0-.5 0-.7 .2-1 .5-1 1.1-1 1.3 0 0 .9z");
    public static SKPath Star() => Geo.Star(0, 0, 1, 5, .5f);
    public static SKPath Drop() => Geo.Disc(0, 0, .6f);
    public static SKPath Ember() => Curve.Poly(0, -1.2f, .2f, 0, 0, 1.2f, -.2f, 0);

    /// <summary>Beyond it they fly before the hero.</summary>
    const float Before = .72f;

    static readonly (float From, float To, float Blur)[] _behind = [(0, .4f, 0), (.4f, Before, 1.5f)], _before = [(Before, .86f, 3.5f), (.86f, 1, 8)];

    /// <param name="free">a place with its radius that nothing may fly before</param>
    public void Draw(SKCanvas c, int seed, bool isBefore, SKPoint face, float free)
    {
        foreach (var (from, to, blur) in isBefore ? _before : _behind)
            c.Layer(SKBlendMode.SrcOver, () =>
            {
                var dice = new Random(seed);
                for (var i = 0; i < Count; i++)
                {
                    var (near, turn, tumble, tilt) = ((i + dice.NextSingle()) / Count, dice.NextSingle() * 360, dice.NextSingle(), dice.Next(-50, 50));
                    if (near < from || near >= to) continue;
                    var way = turn + Twist * near;
                    var (sin, cos) = MathF.SinCos(way * MathF.PI / 180);
                    var far = 130 + 900 * MathF.Pow(near, 1.25f);
                    SKPoint at = new(From.X + cos * far, From.Y + sin * far);
                    if (isBefore && GloryPainter.IsOnHero(at, face, free)) continue;
                    One(c, at, Size * (.1f + .9f * MathF.Pow(near, 2.4f)), way + 90 + tilt, tumble, Colours[i % Colours.Length]);
                }
            }, blur);
    }

    /// <summary>It tumbles, so that one sees more or less of it, and its lit or its shaded side.</summary>
    void One(SKCanvas c, SKPoint at, float size, float turn, float tumble, (string Light, string Dark) colour)
    {
        var (light, dark) = (Tone.Hex(colour.Light), Tone.Hex(colour.Dark));
        if (Glow > 0) c.Glow(at.X, at.Y, size * 2.6f, light.Fade(Glow * .6f));
        c.Move(at.X, at.Y, () =>
        {
            c.Scale(.35f + .65f * MathF.Abs(MathF.Cos(tumble * MathF.Tau)), 1);
            using var piece = Piece();
            c.Fill(piece, new SKPoint(.5f, -1), new SKPoint(-.5f, 1), light.Mix(Tone.White, tumble < .3f ? 1 : .25f), light,
                light.Mix(dark, .4f + .6f * tumble));
        }, size, turn);
    }
}
