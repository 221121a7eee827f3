using Pelso.ContentBuild.Heroes;
using Pelso.Utility;

namespace Pelso.ContentBuild.Tests.Heroes;

public sealed class HeroMakerTests
{
    static readonly string _root = Checkout.Find();

    /// <summary>The tutorial shows these whatever the master data say.</summary>
    static IEnumerable<(int Hero, int Variation)> TutorialCards =>
        from hero in Enumerable.Range(1, 17)
        from variation in Enumerable.Range(1, 4)
        where hero == 17 ? variation == 3 : (hero, variation) != (9, 3)
        select (hero, variation);

    [Fact]
    public void Everything_that_the_game_asks_for_by_a_fixed_path_is_made_once()
    {
        var paths = new HeroMaker().Products(_root).Select(p => p.Path).ToList();

        Assert.Equal(paths.Count, paths.Distinct(StringComparer.OrdinalIgnoreCase).Count());
        Assert.Equal(64, TutorialCards.Count());
        Assert.All(TutorialCards, card => Assert.Contains(PelsoPathGetter.GetCard02Path(card.Hero, card.Variation), paths));
        Assert.All(Enumerable.Range(1, 17), hero => Assert.Contains(PelsoPathGetter.GetSpineSd02Path(hero, 1), paths));
        Assert.Contains(PelsoPathGetter.GetSpineSd01Path(1001, 1), paths);
    }

    [Fact]
    public void The_same_sheets_give_the_same_bytes()
    {
        var path = PelsoPathGetter.GetSpineSd01Path(14, 1);
        var made = Enumerable.Range(0, 2).Select(_ => new HeroMaker().Products(_root).First(p => p.Path == path).Make()).ToArray();
        Assert.Equal(made[0], made[1]);
    }
}
