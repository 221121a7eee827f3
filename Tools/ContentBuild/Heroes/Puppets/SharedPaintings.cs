using System.Collections.Concurrent;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Parts that several figures have alike, such as a hero's hair in every costume.</summary>
static class SharedPaintings
{
    static readonly Kept<(string Source, float Density, SKRect? Room), ConcurrentDictionary<(string Name, float Depth), Lazy<Painting>>> _known =
        new(static _ => [], most: 12);

    /// <param name="source">all that the painting depends on beside the part</param>
    public static Painting Get(string source, float density, SKRect? room, (string Name, float Depth) part, Action<SKCanvas> paint) =>
        _known.Get((source, density, room)).GetOrAdd(part, _ => new(() => Painting.Of(paint, density, room))).Value;
}
