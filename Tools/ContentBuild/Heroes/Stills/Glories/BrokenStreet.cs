using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Paving that a blow has shattered: slabs stand up round it, and fire glows in the cracks between them.</summary>
/// <param name="blow">where it hit, on the picture</param>
sealed class BrokenStreet(SKPoint blow, Random dice)
{
    const float Horizon = 960, Depth = 480;
    const int Cracks = 13;

    /// <summary>Where the slabs end, in pixels of the blow's distance.</summary>
    static readonly float[] _rings = [46, 104, 176, 262, 366, 500, 680, 920, 1250];

    static readonly SKColor _stone = Tone.Hex("38205A"), _lit = Tone.Hex("8A4470"), _pale = Tone.Hex("B478A8"), _side = Tone.Hex("180A2C"),
        _hot = Tone.Hex("FF8A3A"), _white = Tone.Hex("FFF0B0");

    public void Draw(SKCanvas c)
    {
        var corners = _rings.Select((_, ring) => Enumerable.Range(0, Cracks).Select(crack => Corner(ring, crack)).ToArray()).ToArray();
        Glow(c);
        var slabs = from ring in Enumerable.Range(0, _rings.Length - 1)
            from crack in Enumerable.Range(0, Cracks)
            let next = (crack + 1) % Cracks
            let slab = new[] { corners[ring][crack], corners[ring][next], corners[ring + 1][next], corners[ring + 1][crack] }
            orderby slab.Max(static at => at.Y) descending
            select (ring, slab);
        foreach (var (ring, slab) in slabs.ToArray()) Slab(c, slab, 1f / (ring + 1));
        var rubble = Enumerable.Range(0, 70).Select(_ => OnStreet(150 + 440 * dice.NextSingle(), dice.NextSingle() * MathF.Tau));
        foreach (var at in rubble.OrderByDescending(static at => at.Y).ToArray()) Stone(c, at, 12 + 46 * MathF.Pow(dice.NextSingle(), 2.4f));
    }

    /// <summary>A piece that the blow has thrown out. What looks back at the fire glows.</summary>
    void Stone(SKCanvas c, SKPoint at, float size)
    {
        const int sides = 7;
        var (near, foot) = (1 / (1 + at.Y / Depth), Seen(at, 8));
        var (back, half) = ((blow - foot).Unit(), size * near);
        c.Spot(foot.X - back.X * half * .7f, foot.Y + half * .5f, half * 1.5f, half * .6f, _side.Fade(.8f), .4f);
        SKPoint[] rim = [.. Enumerable.Range(0, sides).Select(i => MathF.SinCos((i + .5f * dice.NextSingle()) * MathF.Tau / sides))
            .Select(turn => foot + new SKPoint(turn.Cos, turn.Sin * .8f).Times(half * (.8f + .35f * dice.NextSingle())))];
        var top = foot + new SKPoint(half * (.5f * dice.NextSingle() - .25f), -half * .25f);
        using (var whole = Geo.Poly(0, rim)) c.Line(whole, _side, 3.4f);
        for (var i = 0; i < sides; i++)
        {
            var next = rim[(i + 1) % sides];
            var way = (Curve.Mix(rim[i], next, .5f) - top).Unit();
            using var facet = Geo.Poly(0, top, rim[i], next);
            c.Fill(facet, (way.Y < -.3f ? _pale : way.Y < .3f ? _stone : _side).Mix(_hot, .9f * MathF.Max(0, way.X * back.X + way.Y * back.Y)));
        }
    }

    /// <summary>On the street: to the right and away from us, from the blow.</summary>
    SKPoint Corner(int ring, int crack)
    {
        var turn = (crack + .7f * (dice.NextSingle() - .5f)) * MathF.Tau / Cracks;
        var far = _rings[ring] * (1 + .3f * (dice.NextSingle() - .5f));
        return OnStreet(far, turn);
    }

    /// <summary>Nothing lies behind the viewer.</summary>
    static SKPoint OnStreet(float far, float turn) => new(far * MathF.Cos(turn), MathF.Max(-Depth * .7f, far * MathF.Sin(turn) * 1.5f));

    SKPoint Seen(SKPoint at, float up = 0)
    {
        var near = 1 / (1 + at.Y / Depth);
        return new(480 + (blow.X - 480 + at.X) * near, Horizon + (blow.Y - Horizon - up) * near);
    }

    /// <summary>What lies below the slabs.</summary>
    void Glow(SKCanvas c)
    {
        using var ground = Geo.Poly(0, new(-20, 1064), new(980, 1064), new(980, 1364), new(-20, 1364));
        c.Inside(ground, () => c.Wash(SKBlendMode.SrcOver, blow, 640, _white, _hot, Tone.Hex("F0482A"), Tone.Hex("B0283A"), Tone.Hex("5A1848")));
    }

    /// <param name="slab">its corners, of which the first two are next to the blow</param>
    /// <param name="broken">1 beside the blow, and less the farther away</param>
    void Slab(SKCanvas c, SKPoint[] slab, float broken)
    {
        var middle = new SKPoint(slab.Average(static at => at.X), slab.Average(static at => at.Y));
        var (gap, thick, tilt) = (.05f + .11f * broken, 3 + 8 * dice.NextSingle(), 60 * broken * dice.NextSingle());
        // the side that is away from the blow has been thrown up
        (SKPoint At, float Up)[] outline =
        [
            .. Jagged(slab[0], slab[1]).Select(static at => (at, 0f)), .. Jagged(slab[1], slab[2]).Select(static (at, i) => (at, i / 4f)),
            .. Jagged(slab[2], slab[3]).Select(static at => (at, 1f)), .. Jagged(slab[3], slab[0]).Select(static (at, i) => (at, 1 - i / 4f)),
        ];
        SKPoint[] top = [.. outline.Select(at => Seen(Curve.Mix(at.At, middle, gap), thick + at.Up * tilt))],
            foot = [.. outline.Select(at => Seen(Curve.Mix(at.At, middle, gap)))];
        for (var i = 0; i < top.Length; i++)
        {
            using var side = Geo.Poly(0, top[i], top[(i + 1) % top.Length], foot[(i + 1) % top.Length], foot[i]);
            c.Fill(side, _side.Mix(_hot, .12f), _side.Mix(_hot, .25f + .5f * broken));
        }
        using var face = Geo.Poly(0, top);
        var shade = _stone.Mix(_side, .6f * dice.NextSingle());
        c.Fill(face, Curve.Mix(top[0], top[4], .5f), Curve.Mix(top[8], top[12], .5f), shade.Mix(_lit, .3f + .7f * broken), shade);
        c.Inside(face, () =>
        {
            // finer cracks have not reached the fire
            var (from, to) = (top[dice.Next(4)], top[8 + dice.Next(4)]);
            var bend = Curve.Mix(from, to, .5f) + new SKPoint(26 * (dice.NextSingle() - .5f), 14 * (dice.NextSingle() - .5f));
            c.Trace($"{from.X},{from.Y}! {bend.X},{bend.Y}! {to.X},{to.Y}!", _side.Fade(.8f), 3);
            c.Trace($"{from.X},{from.Y + 3}! {bend.X},{bend.Y + 3}! {to.X},{to.Y + 3}!", _lit.Fade(.6f), 1.6f);
        });
        // the edge towards the fire catches its light
        for (var i = 0; i < 4; i++)
            c.Stroke($"{top[i].X},{top[i].Y} {top[i + 1].X},{top[i + 1].Y}", 2 + 4 * broken * dice.NextSingle(),
                _hot.Mix(_white, .5f * broken).Fade(.7f), .5f, .1f);
    }

    /// <summary>Where stone breaks between two corners, without the second one; the same for the slabs on both sides.</summary>
    static SKPoint[] Jagged(SKPoint from, SKPoint to)
    {
        var (a, b) = from.X < to.X ? (from, to) : (to, from);
        var across = new SKPoint(b.Y - a.Y, a.X - b.X);
        var breaks = new[] { .22f, .52f, .74f }.Select((t, i) => Curve.Mix(a, b, t) + across.Times(.2f * MathF.Sin(a.X * 3.7f + b.Y * 1.9f + i * 2.3f)));
        SKPoint[] line = [a, .. breaks, b];
        return [.. (a == from ? line : line.Reverse()).Take(4)];
    }
}
