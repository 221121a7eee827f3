using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The enamelled sheets of Hinagi's rocket, in centimetres round its hull and from its nose to its tail, with her star on them.</summary>
static class RocketHull
{
    public const float Round = 107, Length = 128;

    /// <summary>The middle of what one sees of it.</summary>
    const float Middle = -17.1f;

    public static void Paint(SKCanvas c)
    {
        Sky(c);
        foreach (var x in new[] { -29f, -3 }) Seam(c, new(x, -27), new(x, 64));
        foreach (var y in new[] { -25f, 6, 38 }) Seam(c, new(-54, y), new(20, y));
        Ring(c);
        Scorched(c);
        c.Move(Middle, -14.7f, () => Star(c));
    }

    /// <summary>Polished steel mirrors the sky, a hard horizon, and below that the clouds in the light of her fire.</summary>
    static void Sky(SKCanvas c)
    {
        c.Wash(SKBlendMode.SrcOver, new SKPoint(-42, 0), new SKPoint(12, 0), Tone.Hex("2A3A9A"), Tone.Hex("5A8AE8"), Tone.Hex("B4DCFF"), Tone.Hex("FFFFFF"),
            Tone.Hex("D4ECFF"), Tone.Hex("8CB8F4"), Tone.Hex("5A7ED8"), Tone.Hex("4A5CB8"), Tone.Hex("3A3C90"));
        // the hull swells, and so the horizon bends with it
        using var land = Curve.Closed($"30,-64! -6,-64! -9.4,-34 -10.6,0 -9.4,34 -6,64! 30,64!");
        c.Fill(land, new SKPoint(-10, 0), new SKPoint(9, 0), Tone.Hex("1E1C5E"), Tone.Hex("4A3A9A"), Tone.Hex("A86AB0"), Tone.Hex("FFB088"),
            Tone.Hex("FFE0A8"));
        c.Layer(SKBlendMode.SrcOver, () => c.Trace($"-23.6,-64! -24.8,0 -23.6,64!", Tone.White, 2.6f), .7f);
        c.Layer(SKBlendMode.SrcOver, () => c.Trace($"-12.4,-64! -13.2,0 -12.4,64!", Tone.White.Fade(.8f), .7f), .15f);
    }

    static void Seam(SKCanvas c, SKPoint from, SKPoint to)
    {
        var (way, length) = (to - from, SKPoint.Distance(from, to));
        c.Trace($"{from.X + .5f},{from.Y + .5f}! {to.X + .5f},{to.Y + .5f}!", Tone.White, .5f);
        c.Trace($"{from.X},{from.Y}! {to.X},{to.Y}!", Tone.Hex("3A3C90"), .55f);
        foreach (var side in new[] { -1, 1 })
            for (var far = 1.6f; far < length; far += 3.7f)
            {
                var at = from + way.Times(far / length) + new SKPoint(way.Y, -way.X).Times(side * 1.7f / length);
                c.Spot(at.X + .25f, at.Y + .35f, .95f, .95f, Tone.Hex("3A3C90").Fade(.7f), .6f);
                c.Spot(at.X, at.Y, .72f, .72f, Tone.Hex("B4B8E0"), .85f);
                c.Spot(at.X - .18f, at.Y - .2f, .34f, .34f, Tone.White, .6f);
            }
    }

    /// <summary>It is of purple enamel.</summary>
    static void Ring(SKCanvas c)
    {
        using var ring = Geo.Round(Geo.Box(-54, -34, 108, 8.4f), 0);
        c.Fill(ring, new SKPoint(-38, 0), new SKPoint(8, 0), Tone.Hex("3A1C9A"), Tone.Hex("8A4AF0"), Tone.Hex("D8A8FF"), Tone.Hex("8A4AF0"), Tone.Hex("5A2AC0"),
            Tone.Hex("2E1480"));
        foreach (var y in new[] { -34f, -25.6f }) c.Trace($"-54,{y}! 54,{y}!", Tone.Hex("2E1470"), .6f);
    }

    /// <summary>Her own fire has licked at it from behind, and still shines on it.</summary>
    static void Scorched(SKCanvas c)
    {
        var dice = new Random(7);
        // soot trails behind the rivets
        for (var x = -27.4f; x < -4; x += 3.7f)
        {
            var end = -14 + 12 * dice.NextSingle();
            c.Layer(SKBlendMode.Multiply, () => c.Stroke($"{x},-23 {x + .3f},{(end - 23) / 2} {x},{end}", 1.5f, Tone.Hex("A08AA8").Fade(.7f), .1f, 0), .2f);
        }
        for (var x = -44f; x < 10; x += 2.6f)
        {
            var (tip, sway) = (2 + 16 * dice.NextSingle(), 3 * dice.NextSingle() - 1.5f);
            c.Layer(SKBlendMode.Multiply, () => c.Stroke($"{x},64 {x + sway},{(64 + tip) / 2} {x},{tip}", 7, Tone.Hex("A0584A").Fade(.8f), .3f, 0), .5f);
        }
        c.Wash(SKBlendMode.Screen, new SKPoint(0, 0), new SKPoint(0, 40), Tone.Hex("FF8A2A").Fade(0), Tone.Hex("FF8A2A").Fade(.5f));
    }

    /// <summary>Bent from one sheet of brass, so that each point has a lit side and a dark one.</summary>
    static void Star(SKCanvas c)
    {
        const float waist = .42f;
        foreach (var (reach, isEdge) in new[] { (11.6f, true), (9.6f, false) })
            for (var i = 0; i < 10; i++)
            {
                SKPoint Corner(int n)
                {
                    var (sin, cos) = MathF.SinCos(n * MathF.PI / 5);
                    return new SKPoint(sin, -cos).Times(reach * (n % 2 == 0 ? 1 : waist));
                }
                using var half = Geo.Poly(0, default, Corner(i), Corner(i + 1));
                if (isEdge) c.Rim(half, Tone.Hex("3A1C7A"), .5f);
                else c.Fill(half, default, Corner(i), Tone.Hex(i % 2 == 0 ? "FFE24A" : "F09A1E"), Tone.Hex(i % 2 == 0 ? "FFF8C0" : "FFC02E"));
            }
    }
}
