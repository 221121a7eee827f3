using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;
using Pelso.Utility;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Where the inside of a stone takes a second colour, an accent, or darkness: told by how light it is there.</summary>
static class StoneMasks
{
    const int Width = SceneryMaker.Width / 2, Height = SceneryMaker.Height / 2;

    /// <summary>The lightness at which a mask begins, and that at which it is full.</summary>
    static readonly (string Name, float From, float To)[] Masks = [("2ndCol", .5f, .25f), ("AccentCol", .74f, .9f), ("Black", .55f, .4f)];

    public static IEnumerable<Product> Products(Atlas places) =>
        from place in places.Places
        where place.Kind == Kind.Stone
        from mask in Masks
        select new Product(PelsoPathGetter.GetBg02Path($"Bg02_{place.Picture:D4}_01_01_01_Mask_{mask.Name}"),
            place.Source, () => Paint(place, mask.From, mask.To));

    static byte[] Paint(Place place, float from, float to) => Picture.Photo(Width, Height, c =>
    {
        using var view = Picture.Draw(Width, Height, canvas => canvas.Move(0, 0, () => place.Paint(canvas, Hour.Day), Height / Space.Height));
        var steep = 1 / (to - from);
        float[] gray = [.3f * steep, .59f * steep, .11f * steep, 0, -from * steep];
        using var filter = SKColorFilter.CreateColorMatrix([.. gray, .. gray, .. gray, 0, 0, 0, 0, 1]);
        using var paint = new SKPaint { ColorFilter = filter };
        c.DrawImage(view, 0, 0, SKSamplingOptions.Default, paint);
    });
}
