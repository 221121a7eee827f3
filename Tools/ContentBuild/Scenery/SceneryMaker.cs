using System.Collections.Concurrent;
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Places;
using Pelso.ContentBuild.Scenery.Staging;
using Pelso.ContentBuild.Scenery.Title;
using Pelso.Utility;

namespace Pelso.ContentBuild.Scenery;

/// <summary>Paints every place of the city at three times of day.</summary>
public sealed class SceneryMaker : IMaker
{
    /// <summary>A little larger than the screen, so that a story's camera can sway and zoom without showing an edge.</summary>
    public const int Width = 1440, Height = 810;

    static readonly (int Number, Hour Hour)[] Hours = [(1, Hour.Day), (2, Hour.Evening), (3, Hour.Night)];

    /// <summary>Whoever shows a place small needs it too.</summary>
    static readonly ConcurrentDictionary<(int Place, Hour Hour), Lazy<byte[]>> _painted = [];

    public IReadOnlyList<string> Sources => ["Tools/ContentBuild/Scenery", .. BrushSources.All, "Engine/Rigs"];

    /// <summary>Number of the battle background that shows the inside of a stone, in a variation for each colour.</summary>
    public const int StoneRooms = 1;

    public IEnumerable<Product> Products(string root)
    {
        var atlas = new Atlas(root);
        return [.. TitleMaker.Products(), .. Places(atlas), .. Battles(atlas), .. StagingMaker.Products()];
    }

    static IEnumerable<Product> Places(Atlas atlas) =>
        from place in atlas.Places
        from time in Hours
        where time.Number == 1 || place.Kind != Kind.Stone
        select new Product(PelsoPathGetter.GetBg02Path($"Bg02_{place.Picture:D4}_01_01_{time.Number:D2}"), $"{place.Source}\n{time}",
            () => _painted.GetOrAdd((place.Picture, time.Hour), _ => new(() => Paint(place, time.Hour))).Value);

    /// <summary>Two pictures for each stone: what lies behind the fight, and what stands before it.</summary>
    static IEnumerable<Product> Battles(Atlas atlas) => atlas.Stones.SelectMany<(InnerWorld World, string Source), Product>(stone =>
    {
        var name = $"{PelsoPathGetter.BgBasePath}BtlBg01/BtlBg01_{StoneRooms:D4}/Img/BtlBg01_{StoneRooms:D4}_{(int)stone.World.Kind:D4}";
        return
        [
            new(name + "_Back.png", stone.Source, () => Picture.Photo(Width, Height, c => Whole(c, () => stone.World.PaintBack(Stage(c))))),
            new(name + "_Front.png", stone.Source, () => Picture.Cutout(Width, Height, c => Whole(c, () => stone.World.PaintFront(Stage(c))))),
        ];

        Stage Stage(SKCanvas c) => new(c, Light.Day, Kind.Stone, 1);
    });

    static byte[] Paint(Place place, Hour hour) => Picture.Photo(Width, Height, c => Whole(c, () => place.Paint(c, hour)));

    static void Whole(SKCanvas c, Action paint)
    {
        c.Scale(Width / Space.Width, Height / Space.Height);
        paint();
    }
}
