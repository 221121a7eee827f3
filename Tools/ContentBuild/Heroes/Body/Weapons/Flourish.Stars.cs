using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

sealed partial class Flourish
{
    /// <summary>The staff draws a second moon into the night, of jade. The moon's phases ride on it, and blossoms follow.</summary>
    void Moonlight(SKCanvas c)
    {
        const float radius = 186, from = -3, to = -186;
        var jade = Solid("34CE90", "B8FFDC", "128A66", "0B4A48");
        var band = new Ribbon([.. Enumerable.Range(0, 19).Select(static i => Spiral(radius, from + (to - from) * i / 18))],
            Ribbon.Widths(0, 26, 40, 44, 36, 20, 0));
        DrawnLight.Draw(c, band, jade);
        foreach (var (along, full) in new[] { (.27f, 1f), (.44f, .62f), (.6f, .3f), (.74f, .1f) }) Phase(c, band, along, full, jade);
        foreach (var (turn, off, size, spin) in new[] { (-34f, 66f, 1.1f, 10f), (-62, -62, .8f, 40), (-84, 70, 1.2f, 70), (-118, -54, .9f, 20),
            (-136, 62, .95f, 50), (-166, 52, .7f, 0) })
        {
            var at = Spiral(radius + off, turn);
            c.Move(at.X, at.Y, () => Prints.Blossom(c, Tone.Hex("FF9CC8")), size, spin);
        }
    }

    /// <summary>A moon of gold let into the band, as much of it lit as there is of the month.</summary>
    static void Phase(SKCanvas c, Ribbon band, float along, float lit, Shades tone)
    {
        const float wide = .6f;
        var radius = wide * SKPoint.Distance(band.Point(along, -1), band.Point(along, 1)) / 2 / band.Length;
        using var disc = Disc(0);
        using var shade = Disc(-2 * lit);
        using var moon = lit < 1 ? disc.Op(shade, SKPathOp.Difference) : Disc(0);
        c.Fill(disc, tone.Shade.Mix(tone.Line, .5f));
        c.Fill(moon, Tone.Hex("FFE88A"));
        // it lies in the same shade as the jade round it
        using var deep = band.Slice(0, 1, _ => .12f * band.DarkEdge, _ => band.DarkEdge);
        c.Inside(moon, () => c.Fill(deep, Tone.Hex("F6C456")));
        c.Rim(disc, tone.Line, 2);

        SKPath Disc(float aside) => Curve.Poly([.. Enumerable.Range(0, 32).SelectMany(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 16);
            var at = band.Point(along + radius * (cos + aside), wide * sin);
            return new[] { at.X, at.Y };
        })]);
    }

    /// <summary>The lamp pours out its light, from which tongues lick, and panes of its coloured glass fly along.</summary>
    void Beacon(SKCanvas c)
    {
        var amber = Solid("FFB21E", "FFE98A", "F07A12", "8A3E12");
        var stream = new Ribbon([.. Enumerable.Range(0, 15).Select(static i => Spiral(150, -4 - 13 * i))], Ribbon.Widths(0, 30, 42, 44, 38, 24, 0));
        foreach (var (from, aside, wide) in new[] { (.12f, 78f, 16f), (.34f, 74, 18), (.42f, -56, 14) })
            DrawnLight.Draw(c, new Ribbon([stream.Beside(from, 0), stream.Beside(from + .16f, -aside * .5f), stream.Beside(from + .32f, -aside * .84f),
                stream.Beside(from + .48f, -aside)], Ribbon.Widths(wide, wide * 1.2f, wide * .7f, 0)), amber);
        DrawnLight.Draw(c, stream, amber);
        foreach (var (turn, off, size, spin) in new[] { (-30f, 54f, 1f, 12f), (-54, -62, .8f, -30), (-66, 84, .7f, 60), (-96, 78, 1.1f, 34),
            (-122, -76, .7f, 10), (-134, 76, .8f, -20), (-160, 52, .6f, 40) })
        {
            var (at, glass) = (Spiral(156 + off, turn), Tone.Hex(turn < -90 ? "5AA0F4" : "FFB836"));
            c.Move(at.X, at.Y, () => c.Facets([new(0, -24), new(14, 0), new(0, 24), new(-14, 0)], glass, .44f, 2.6f), size, spin);
        }
    }

    static SKPoint Spiral(float radius, float turn) => Around(0, 0, radius * (1 + .45f * MathF.Abs(turn) / 180), turn);

    /// <summary>Fire bursts out of the mouth of the cannon, and rockets that end in stars fly off.</summary>
    public void Salute(SKCanvas c) => c.Move(ShoulderCannon.Muzzle.X, ShoulderCannon.Muzzle.Y, () =>
    {
        (float Turn, float Far)[] flames = [(38, 120), (52, 176), (70, 160), (84, 246), (104, 196), (124, 292), (146, 200), (168, 240), (186, 150)];
        // it shines forwards, and leaves the brass its colour
        c.Spot(130, -52, 150, 150, Gold.Light.Fade(.7f), .2f);
        Blaze(c, Gold, [.. flames.Select(static flame =>
        {
            var (from, to) = (Around(0, 0, 6, flame.Turn), Around(0, 0, flame.Far, flame.Turn));
            return (FormattableString.Invariant($"{from.X},{from.Y} {(from.X + to.X) / 2},{(from.Y + to.Y) / 2} {to.X},{to.Y}"), 30f);
        })]);
        c.Spot(22, -9, 52, 52, Tone.White, .5f);
        var (violet, blue, pink) = (Glowing("A45CF0", "E4B4FF", "7A34D0"), Glowing("2CC8E8", "B4F6FF", "1490C4"), Glowing("F0509C", "FFB4D8", "C42A78"));
        foreach (var (turn, far, bend, tone) in new[] { (62f, 292f, -22f, violet), (92, 326, 16, blue), (154, 316, -18, pink), (190, 300, 20, violet) })
        {
            var (from, middle, head) = (Around(0, 0, 40, turn - bend), Around(0, 0, far * .66f, turn - bend * .7f), Around(0, 0, far, turn));
            Burn(c, tone, 7, Streak([from, middle, head], 2, 6, 11, 12));
            Burn(c, tone, 9, Geo.Star(head.X, head.Y, 40, 5, .5f, 2, turn));
        }
        Sparks(c, Gold, (250, -112, 14), (176, -214, 11), (60, -292, 12), (286, 20, 10));
    });
}
