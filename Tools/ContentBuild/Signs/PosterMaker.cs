/*
 * Gathers the products of all poster makers in this folder into one list. Products first builds
 * the atlas, the guests and the item book from the root, then shares them among the makers that
 * need them.
 */
using Pelso.ContentBuild.Scenery;
using Pelso.ContentBuild.Signs.Items;
using Pelso.ContentBuild.Signs.Posters;

namespace Pelso.ContentBuild.Signs;

/// <summary>Paints everything on which heroes show themselves beside words: banners, backgrounds of gachas, stamps, help pages.</summary>
public sealed class PosterMaker : IMaker
{
    public IReadOnlyList<string> Sources => [.. new SignMaker().Sources, .. Brushes.BrushSources.Heroes];

    public IEnumerable<Product> Products(string root)
    {
        var places = new Atlas(root);
        var guests = new Guests(root);
        var items = new ItemBook(root);
        // The spreads run every maker's iterator to its end here, so a table that cannot be read
        // fails this call, not a later step.
        return
        [
            .. GachaMaker.Products(root, guests),
            .. EventMaker.Products(root, places, guests),
            .. ChapterMaker.Products(root, places, guests),
            .. StoryKindMaker.Products(places, guests),
            .. BannerMaker.Products(root, guests, items),
            .. StampMaker.Products(root, guests),
            .. HelpPictureMaker.Products(root, guests, items),
            .. NewsMaker.Products(root, places, guests),
            .. ClerkMaker.Products(guests),
            TitleCastMaker.Product(guests),
        ];
    }
}
