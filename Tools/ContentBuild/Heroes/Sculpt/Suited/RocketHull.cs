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
        // each sheet has been enamelled on another day
        foreach (var (x, y, wide, high, tone) in new[] { (-29f, -25f, 26f, 31f, "FFF4D0"), (-60, 6, 31, 32, "FFF0F8"), (-3, -25, 30, 31, "A0B0F0"),
            (-3, 6, 30, 60, "FFE0C0") })
        {
            using var sheet = Geo.Round(Geo.Box(x, y, wide, high), .5f);
            c.Layer(SKBlendMode.Multiply, () => c.Fill(sheet, Tone.Hex(tone).Mix(Tone.White, .45f)));
        }
        foreach (var x in new[] { -29f, -3 }) Seam(c, new(x, -27), new(x, 64));
        foreach (var y in new[] { -25f, 6, 38 }) Seam(c, new(-54, y), new(20, y));
        Ring(c);
        Scorched(c);
        c.Move(Middle, -14.7f, () => Star(c));
    }

    /// <summary>They mirror the sky above the clouds, and below these the night.</summary>
    static void Sky(SKCanvas c)
    {
        c.Wash(SKBlendMode.SrcOver, new SKPoint(-40, 0), new SKPoint(-4, 0), Tone.Hex("3E56C8"), Tone.Hex("9CC4FF"), Tone.Hex("F4FAFF"), Tone.Hex("FFFFFF"),
            Tone.Hex("FFF2E0"), Tone.Hex("C8DCFF"));
        using var night = Curve.Closed($"30,-64! -5,-64! -8,-52 -4,-44 -9,-34 -6,-26 -3.4,-20 -8,-10 -5,-2 -9.6,8 -5,18 -9,30 -4,42 -7,64! 30,64!");
        c.Fill(night, new SKPoint(-9, 0), new SKPoint(9, 0), Tone.Hex("6E8CEC"), Tone.Hex("3A4CC0"), Tone.Hex("2A2C90"), Tone.Hex("FF9A5A"));
        c.Line(night, Tone.Hex("F0F8FF"), .7f);
        // a hard gleam runs down the whole hull
        foreach (var (x, wide) in new[] { (-25.4f, 2.2f), (-22.6f, .6f) }) c.Trace($"{x},-64! {x},64!", Tone.White, wide);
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
