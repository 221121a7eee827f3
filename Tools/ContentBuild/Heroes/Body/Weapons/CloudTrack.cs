using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A track of cloud, heaped up along a way; it grows thin towards its end.</summary>
static class CloudTrack
{
    static readonly SKColor _line = Tone.Hex("6E52C4"), _light = Tone.Hex("D2C2FF"), _base = Tone.Hex("BBA6F6"), _shade = Tone.Hex("9A82E6");

    /// <summary>Small heaps only break the outline.</summary>
    const float Large = 34;

    public static void Draw(SKCanvas c, Ribbon way)
    {
        var heaps = Heaps(way).ToArray();
        using var cloud = heaps.United();
        c.Soft(cloud, _shade.Fade(.6f), 9);
        c.Line(cloud, _line, 4.4f);
        c.Fill(cloud, _light);
        // a wide track would be flat without the heaps in its middle
        foreach (var heap in heaps.Where(heap => heap.Bounds.Width > Large))
        {
            c.Fill(heap, _light);
            c.Crescent(heap, Up(9), _base);
        }
        foreach (var (deep, tone) in new[] { (15f, _base), (6, _shade), (-7, Tone.White) }) c.Crescent(cloud, Up(deep), tone);
    }

    /// <summary>The hammer is painted lying.</summary>
    static SKPoint Up(float far) => new(far * .82f, far * -.57f);

    /// <summary>They lie closer where they are small, so that the end does not break up.</summary>
    static IEnumerable<SKPath> Heaps(Ribbon way)
    {
        var (along, i) = (0f, 0);
        while (along < 1)
        {
            var (at, wide) = (way.Point(along, (i % 2 * 2 - 1) * .4f), SKPoint.Distance(way.Point(along, -1), way.Point(along, 1)));
            yield return Geo.Disc(at.X, at.Y, wide * (.16f + .56f * (i * .6180340f % 1)));
            along += wide * .4f / way.Length;
            i++;
        }
    }
}
