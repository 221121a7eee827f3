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

        Assert.Empty(
            from card in book.Cards
            where card.Rarity != Rarity.Ssr && book.SceneOf(card.Scene).Count(layer => layer.What == "me" && !_parts.Any(layer.Has)) != 1
            select card.Scene);
    }
}
