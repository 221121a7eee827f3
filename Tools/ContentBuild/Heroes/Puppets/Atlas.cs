/*
 * Lays paintings out tallest first, each on the first shelf with room to its right or on a new
 * shelf below, then copies them onto one picture. Corners holds each painting's upper left pixel
 * there, keyed by instance.
 */
namespace Pelso.ContentBuild.Heroes;

/// <summary>All paintings of a puppet on one picture, in shelves.</summary>
sealed record Atlas(SKImage Picture, IReadOnlyDictionary<Painting, SKPoint> Corners)
{
    const int Gap = 2;

    public static Atlas Pack(IEnumerable<Painting> paintings)
    {
        var tall = paintings.OrderByDescending(p => p.Picture.Height).ThenByDescending(p => p.Picture.Width).ToList();
        var area = tall.Sum(p => (double)(p.Picture.Width + Gap) * (p.Picture.Height + Gap));
        // A new shelf must hold even the widest painting: at 100 pixels that needs 104, a gap on
        // either side. An empty list throws here.
        var width = Math.Max((int)Math.Sqrt(area * 1.08), tall.Max(p => p.Picture.Width) + 2 * Gap);
        var shelves = new List<(int Y, int Height, int Right)>();
        var corners = new Dictionary<Painting, SKPoint>();
        var bottom = Gap;
        foreach (var painting in tall)
        {
            var (w, h) = (painting.Picture.Width + Gap, painting.Picture.Height + Gap);
            // Heights only fall, so a shelf's first painting sets its height and width alone
            // decides.
            var shelf = shelves.FindIndex(s => s.Right + w <= width && h <= s.Height);
            if (shelf < 0)
            {
                shelves.Add((bottom, h, Gap));
                shelf = shelves.Count - 1;
                bottom += h;
            }
            var place = shelves[shelf];
            corners[painting] = new SKPoint(place.Right, place.Y);
            shelves[shelf] = place with { Right = place.Right + w };
        }
        using var surface = SKSurface.Create(new SKImageInfo(width, bottom));
        // Src replaces pixels, alpha included, instead of blending.
        using var copy = new SKPaint { BlendMode = SKBlendMode.Src };
        foreach (var painting in tall) surface.Canvas.DrawImage(painting.Picture, corners[painting], SKSamplingOptions.Default, copy);
        return new Atlas(surface.Snapshot(), corners);
    }
}
