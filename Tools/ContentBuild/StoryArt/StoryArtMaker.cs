/*
 * Gathers the products of the painters of story pictures into one list. Products opens the look
 * book and the atlas once for the given root and hands them on to the painters that need them.
 */
using Pelso.ContentBuild.Heroes;
using Pelso.Utility;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Paints what stories show beside heroes and places.</summary>
public sealed class StoryArtMaker : IMaker
{
    internal const string Folder = PelsoPathGetter.ResourceBasePath + "UI/Adv/Img/";

    public IReadOnlyList<string> Sources => ["Tools/ContentBuild/StoryArt", "Tools/ContentBuild/Enemies", "Tools/ContentBuild/Scenery", .. HeroMaker.Paints];

    public IEnumerable<Product> Products(string root)
    {
        var (book, places) = (LookBook.Of(root), new Scenery.Atlas(root));
        // One instance serves its own products, the callers and the tableaux.
        var extras = new Extras(book);
        return
        [
            .. Exclamations.Products(),
            .. Belongings.Products(places),
            Backroom.Product,
            .. new LastPlaces(book).Products(),
            .. extras.Products(),
            .. new Callers(extras).Products(),
            .. new Tableaux(book, extras, new Backdrops(places), places).Products(),
            .. RingingPhones.Products(book),
            .. StoneMasks.Products(places),
        ];
    }
}
