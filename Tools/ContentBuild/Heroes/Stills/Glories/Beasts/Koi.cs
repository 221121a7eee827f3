using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A carp in red and white, seen from its side, bent as it swims.</summary>
/// <param name="through">from its nose to the root of its tail</param>
/// <param name="half">of its height, in pixels</param>
/// <param name="belly">on which side of that way it is: -1 left, 1 right</param>
/// <param name="depth">how much smaller its tail is, as that is farther away</param>
sealed class Koi(string through, float half, int belly, float depth = 0)
{
    static readonly SKColor _white = Tone.Hex("FFFAF0"), _red = Tone.Hex("F0402E"), _ink = Tone.Hex("7A1E3A"), _silk = Tone.Hex("FFC87A"),
        _dark = Tone.Hex("2A1030");

    readonly Ribbon _body = new(Curve.Points(through), t => half * (1 - depth * t) * Ribbon.Widths(.2f, .62f, .88f, 1, .98f, .86f, .68f, .48f, .32f, .28f)(t));

    public void Draw(SKCanvas c)
    {
        Fin(c, _body.Point(.3f, -belly * .8f), (0, 0), (.3f, -.62f * belly), (.95f, -.78f * belly), (1.75f, -.3f * belly), (1.5f, .12f * belly));
        Fin(c, _body.Point(.62f, belly * .8f), (0, 0), (.5f, .7f * belly), (1, .8f * belly), (.6f, 0));
        using var skin = _body.Outline;
        c.Fill(skin, _white);
        c.Inside(skin, () =>
        {
            foreach (var (at, aside, wide, high) in new[] { (.1f, -.7f, .09f, .7f), (.34f, -.5f, .1f, .85f), (.6f, -.35f, .1f, .9f), (.86f, -.3f, .07f, .9f) })
                Patch(c, at, -belly * -aside, wide, high);
            using (var under = _body.Slice(0, 1, _ => belly * .42f, _ => belly)) c.Soft(under, Tone.Hex("8A6ACA").Fade(.5f), half * .16f);
            for (var row = 0; row < 5; row++)
                for (var i = 0; i < 13; i++)
                {
                    var (at, aside) = (.27f + i * .053f + row % 2 * .026f, row * .34f - .68f);
                    var (from, over, to) = (_body.Point(at, aside - .17f), _body.Point(at + .024f, aside), _body.Point(at, aside + .17f));
                    // each scale is bright at its border, and throws a shade on the next
                    var off = (to - from).Unit().Times(half * .07f);
                    c.Move(off.Y, -off.X, () => Edge(half * .1f, _dark.Fade(.2f)));
                    Edge(half * .05f, _white.Fade(.85f));

                    void Edge(float wide, SKColor tone) =>
                        c.Stroke($"{from.X},{from.Y} {over.X},{over.Y} {to.X},{to.Y}", wide, tone, .5f, .1f);
                }
            using var shine = _body.Slice(.16f, .8f, t => -belly * .72f, t => -belly * (.72f - .2f * MathF.Sin((t - .16f) / .64f * MathF.PI)));
            c.Fill(shine, Tone.White.Fade(.85f));
        });
        c.Line(skin, _ink, half * .05f);
        // the tail waves on beyond the body
        Fin(c, _body.Point(.9f, 0), (0, -.3f), (.7f, -.62f), (2.1f, -1.5f), (1.6f, -.4f), (1.3f, .05f), (1.7f, .6f), (2.5f, 1.1f), (.8f, .6f), (0, .3f));
        var (gill, cheek, throat) = (_body.Point(.2f, -belly * .7f), _body.Point(.25f, 0), _body.Point(.19f, belly * .8f));
        c.Stroke($"{gill.X},{gill.Y} {cheek.X},{cheek.Y} {throat.X},{throat.Y}", half * .07f, _ink.Fade(.8f), .5f, .1f);
        Fin(c, _body.Point(.27f, belly * .45f), (0, -.1f), (.75f, .32f * belly), (1.25f, 1 * belly), (.5f, .95f * belly), (-.05f, .2f * belly));
        var eye = _body.Point(.105f, -belly * .2f);
        c.Spot(eye.X, eye.Y, half * .17f, half * .17f, Tone.Hex("FFD25A"), .9f);
        c.Spot(eye.X, eye.Y, half * .12f, half * .12f, _dark, .9f);
        c.Spot(eye.X - half * .03f, eye.Y - half * .05f, half * .05f, half * .05f, Tone.White, .7f);
    }

    void Patch(SKCanvas c, float at, float aside, float wide, float high)
    {
        using var patch = Closed([.. Enumerable.Range(0, 9).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 9);
            var far = .8f + .28f * MathF.Sin(i * 2.4f + at * 20);
            return _body.Point(at + wide * cos * far, aside + high * sin * far);
        })]);
        c.Fill(patch, _red);
    }

    /// <summary>Silk with rays in it.</summary>
    /// <param name="edge">to the tail and to the right of the way, from the root, in heights</param>
    void Fin(SKCanvas c, SKPoint root, params (float Along, float Aside)[] edge)
    {
        var t = _body.Along(root);
        var way = (_body.Point(t + .03f, 0) - _body.Point(t - .03f, 0)).Unit();
        var size = half * (1 - depth * t);
        SKPoint[] points = [.. edge.Select(at => root + way.Times(at.Along * size) + new SKPoint(-way.Y, way.X).Times(at.Aside * size))];
        using var fin = Closed(points);
        var tip = points.MaxBy(point => SKPoint.Distance(point, root));
        c.Fill(fin, root, tip, _silk, _white.Fade(.85f));
        c.Inside(fin, () =>
        {
            for (var i = 0; i < 7; i++)
            {
                var end = Curve.Mix(points[1], points[^2], i / 6f);
                var far = root + (end - root).Times(1.8f);
                c.Trace($"{root.X},{root.Y}! {far.X},{far.Y}!", _red.Fade(.3f), half * .03f);
            }
        });
        c.Line(fin, _ink.Fade(.7f), half * .035f);
    }

    static SKPath Closed(SKPoint[] points) => Curve.Closed(string.Join(' ', points.Select(p => FormattableString.Invariant($"{p.X},{p.Y}"))));
}
