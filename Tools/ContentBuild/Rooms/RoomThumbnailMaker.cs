/*
 * Picks from the scenery's products those that show a room listed in backgrounds.tsv, and wraps
 * each in a product that makes the full picture and scales it to a third.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Rooms;

/// <summary>Small copies of the home screen's rooms, so that the list of them need not hold every picture at its full size.</summary>
public sealed class RoomThumbnailMaker : IMaker
{
    const int Width = SceneryMaker.Width / 3, Height = SceneryMaker.Height / 3;

    readonly SceneryMaker _scenery = new();

    public IReadOnlyList<string> Sources => [.. _scenery.Sources, "Tools/ContentBuild/Rooms"];

    public IEnumerable<Product> Products(string root)
    {
        // Picture 1 becomes "/Bg02_0001_"; the slash and the last underscore keep the number from
        // matching part of another name.
        var rooms = TextTable.Load(Path.Combine(root, "World/backgrounds.tsv")).Rows.Select(row => $"/Bg02_{row.Int("picture"):D4}_").ToList();
        return _scenery.Products(root).Where(picture => rooms.Exists(picture.Path.Contains))
            .Select(picture => new Product(picture.Path.Replace(".png", "_Thumbnail.png"), picture.Inputs, () => Shrink(picture.Make()))
            {
                // The path of the full picture is the shared word, so all thumbnails of one
                // picture run in turn.
                Batch = picture.Path,
            });
    }

    static byte[] Shrink(byte[] picture)
    {
        using var full = SKImage.FromEncodedData(picture);
        return Picture.Photo(Width, Height,
            c => c.DrawImage(full, SKRect.Create(Width, Height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)));
    }
}
