using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A track of cloud, heaped up along a way; it grows thin towards its end.</summary>
static class CloudTrack
{
    static readonly SKColor _line = Tone.Hex("7C62C8"), _shade = Tone.Hex("C2B0F4"), _deep = Tone.Hex("A08AE4");

    public static void Draw(SKCanvas c, Ribbon way)
    {
        const int heaps = 74;
        using var cloud = Enumerable.Range(0, heaps).Select(i =>
        {
            var (along, chance) = ((float)i / (heaps - 1), i * .6180340f % 1);
            var (at, wide) = (way.Point(along, (i % 2 * 2 - 1) * .45f), SKPoint.Distance(way.Point(along, -1), way.Point(along, 1)));
            return Geo.Disc(at.X, at.Y, wide * (.3f + .2f * chance));
        }).Aggregate(static (a, b) => a.Op(b, SKPathOp.Union) ?? a);
        c.Soft(cloud, _deep.Fade(.6f), 9);
        c.Line(cloud, _line, 4.4f);
        c.Fill(cloud, Tone.White);
        // the hammer is painted lying, and this is upwards
        foreach (var (deep, tone) in new[] { (17f, _shade), (7, _deep) }) c.Crescent(cloud, new(deep * .82f, deep * -.57f), tone);
    }
}
