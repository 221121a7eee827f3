/*
 * Builds hero 15's head twice, as the hero and as a dyed look in the same clothes, and expects
 * goggles only on the first.
 */
using Pelso.ContentBuild.Heroes;

namespace Pelso.Content.Tests.Heroes;

public sealed class HairJewelTests
{
    [Fact]
    public void Who_borrows_a_heros_clothes_has_nothing_of_what_is_in_the_heros_hair()
    {
        var book = LookBook.Of(Checkout.Find());
        var hero = book.Hero(15);

        // Without this, the next check would also pass if the goggles were gone altogether.
        Assert.True(HasGoggles(hero));
        Assert.False(HasGoggles(hero.Dyed(hero.BrowColor)));

        bool HasGoggles(HeroLook look) => Figure.Head(look, book.Wear(hero.Id, 1), .5f).Parts.Any(static part => part.Name == "goggles");
    }
}
