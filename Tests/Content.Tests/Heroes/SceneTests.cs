/*
 * Holds the scenes of the cards against the other sheets: what a layer names must exist, and a
 * hero must not be missing or doubled. Most checks are queries over a LookBook of the checkout
 * that list the offending layers or cards and expect none. The last one uses a layer made by hand.
 */
using Pelso.ContentBuild.Heroes;

namespace Pelso.Content.Tests.Heroes;

public sealed class SceneTests
{
    static readonly string[] _own = ["place", "light", "reflex", "drift", "loupe", "me", "someone"];

    /// <summary>Parts of a figure that are painted by themselves, over or under what it holds or lies on.</summary>
    static readonly string[] _parts = ["hands", "head", "bed"];

    [Fact]
    public void Whatever_a_scene_names_can_be_painted()
    {
        var book = new LookBook(Checkout.Find());

        // A layer for someone names a pose in its second word and a face in its third, and both
        // must be in the book. Any other kind must be listed above or known to SetPieces.
        Assert.Empty(
            from layer in book.Scenes
            where layer.What == "someone"
                ? book.Poses.All(pose => pose.Name != layer.Words[1]) || book.Faces.All(face => face.Name != layer.Words[2])
                : !_own.Contains(layer.What) && !SetPieces.Knows(layer.What)
            select $"{layer.Scene}: {layer.What} {string.Join(' ', layer.Words)}");
    }

    [Fact]
    public void Every_card_below_the_rarest_tells_a_moment_in_which_its_hero_is_once()
    {
        var book = new LookBook(Checkout.Find());

        // A layer of the hero that has hands, head or bed among its words paints only a part and
        // is not counted. One whole figure and one such layer therefore make one hero.
        Assert.Empty(
            from card in book.Cards
            where card.Rarity != Rarity.Ssr && book.SceneOf(card.Scene).Count(layer => layer.What == "me" && !_parts.Any(layer.Has)) != 1
            select card.Scene);
    }

    [Fact]
    public void A_scene_is_painted_anew_when_somebody_of_the_town_holds_themselves_otherwise_in_it()
    {
        var book = new LookBook(Checkout.Find());

        // The source of a scene has to include that of the poses and faces it borrows; otherwise a
        // change to one of them would leave the scene's source as it was.
        Assert.Empty(
            from layer in book.Scenes
            where layer.What == "someone" && layer.Who == null
            let source = book.SceneSourceOf(layer.Scene)
            where !source.Contains(book.Pose(layer.Words[1]).Source) || !source.Contains(book.Face(layer.Words[2]).Source)
            select $"{layer.Scene}: {layer.Words[0]}");
    }

    [Fact]
    public void A_layer_that_says_too_little_is_named()
    {
        var layer = new SceneLayer("Lunch", "drift", 0, 0, 1, 0, 0, default, []);

        Assert.Contains("Lunch", Assert.Throws<ContentException>(() => layer.Word(0)).Message);
    }
}
