using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Title;
using Pelso.Utility;

namespace Pelso.ContentBuild.Scenery;

/// <summary>Paints every place of the city at three times of day.</summary>
public sealed class SceneryMaker : IMaker
{
    /// <summary>A little larger than the screen, so that a story's camera can sway and zoom without showing an edge.</summary>
    public const int Width = 1440, Height = 810;

    static readonly (int Number, Hour Hour)[] Hours = [(1, Hour.Day), (2, Hour.Evening), (3, Hour.Night)];

    public IReadOnlyList<string> Sources => ["Tools/ContentBuild/Scenery", "Tools/ContentBuild/Brushes", "Engine/Drawing/Brushes"];

    public IEnumerable<Product> Products(string root) => [.. TitleMaker.Products(), .. Places(root)];

    static IEnumerable<Product> Places(string root) =>
        from place in new Atlas(root).Places
        from time in Hours
        where time.Number == 1 || place.Kind != Kind.Stone
        select new Product(PelsoPathGetter.GetBg02Path($"Bg02_{place.Picture:D4}_01_01_{time.Number:D2}"), $"{place.Source}\n{time}", () => Paint(place, time.Hour));

    static byte[] Paint(Place place, Hour hour) => Picture.Photo(Width, Height, c =>
    {
        c.Scale(Width / Space.Width, Height / Space.Height);
        place.Paint(c, hour);
    });
}
