/*
 * Checks the products that the makers list for heroes, cards and models: that the paths the game
 * asks for are there, that equal sheets give equal bytes, and that an edited pose touches only
 * pictures that show it. Products lists paths and inputs, and only Make does the work, so most
 * checks here paint nothing.
 */
using Pelso.ContentBuild.Heroes;
using Pelso.Utility;

namespace Pelso.Content.Tests.Heroes;

public sealed class HeroMakerTests
{
    static readonly string _root = Checkout.Find();
    static readonly IMaker[] _makers = [new HeroMaker(), new CardMaker(), new ModelMaker()];

    /// <summary>The tutorial shows these whatever the master data say.</summary>
    static IEnumerable<(int Hero, int Variation)> TutorialCards =>
        from hero in Enumerable.Range(1, 17)
        from variation in Enumerable.Range(1, 4)
        where hero == 17 ? variation == 3 : (hero, variation) != (9, 3)
        select (hero, variation);

    [Fact]
    public void Everything_that_the_game_asks_for_by_a_fixed_path_is_made_once()
    {
        var paths = _makers.SelectMany(m => m.Products(_root)).Select(p => p.Path).ToList();

        // Compared without case, so that two paths which differ only in case count as the same.
        Assert.Equal(paths.Count, paths.Distinct(StringComparer.OrdinalIgnoreCase).Count());
        // Sixteen heroes with four cards are 64. Hero 9 lacks the third, and hero 17 adds only a
        // third, which makes 64 again.
        Assert.Equal(64, TutorialCards.Count());
        Assert.All(TutorialCards, card => Assert.Contains(PelsoPathGetter.GetCard02Path(card.Hero, card.Variation), paths));
        Assert.All(Enumerable.Range(1, 17), hero => Assert.Contains(PelsoPathGetter.GetSpineSd02Path(hero, 1), paths));
        Assert.Contains(PelsoPathGetter.GetSpineSd01Path(1001, 1), paths);
        // Here the cards come from the book, so a new card of the highest rarity is checked
        // without a change to this test.
        Assert.All(new LookBook(_root).Cards.Where(card => card.Rarity == Rarity.Ssr),
            card => Assert.Contains(PelsoPathGetter.GetChaostone07PrefabPath(card.Hero, card.Variation), paths));
    }

    [Fact]
    public void The_same_sheets_give_the_same_bytes()
    {
        var path = PelsoPathGetter.GetSpineSd01Path(14, 1);
        // A new maker for each round, so that the bytes are made twice and not kept from the first
        // time.
        var made = Enumerable.Range(0, 2).Select(_ => new ModelMaker().Products(_root).First(p => p.Path == path).Make()).ToArray();
        Assert.Equal(made[0], made[1]);
    }

    [Fact]
    public void Another_pose_repaints_the_pictures_that_show_it_and_no_others()
    {
        using var edited = new TemporaryFolder();
        // Copies the sheets with their folders, so the edit does not reach the checkout that other
        // tests read.
        foreach (var sheet in Directory.GetFiles(Path.Combine(_root, "World"), "*.tsv", SearchOption.AllDirectories))
            edited.Write(Path.GetRelativePath(_root, sheet), File.ReadAllText(sheet));
        var poses = Path.Combine(edited.Path, "World/looks/poses.tsv");
        // Turns the first value of the wave pose from -2 to 5. If that row no longer starts like
        // this, nothing is replaced and the first check below fails.
        File.WriteAllText(poses, File.ReadAllText(poses).Replace("\nwave\t-2 ", "\nwave\t5 ", StringComparison.Ordinal));

        var before = Pictures(_root).ToDictionary(p => p.Path, p => p.Inputs);
        // A picture counts as repainted when its inputs differ from those of the unedited sheets.
        // The lookup also throws if the edit brought a path that was not there before.
        var repainted = Pictures(edited.Path).Where(p => before[p.Path] != p.Inputs).Select(p => p.Path).ToHashSet();

        // This panel shows the waving pose, while the cards and the icon must keep their inputs
        // although they come from the same makers.
        Assert.Contains(PelsoPathGetter.GetPanelStory02_02Path(1), repainted);
        Assert.DoesNotContain(repainted, path => path.Contains("Card02_", StringComparison.Ordinal));
        Assert.DoesNotContain(PelsoPathGetter.GetIconChrPath(1), repainted);

        static IEnumerable<Product> Pictures(string root) => new IMaker[] { new HeroMaker(), new CardMaker() }.SelectMany(m => m.Products(root));
    }
}
