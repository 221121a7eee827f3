/*
 * Checks which files and folders are listed for download, by count, against a known set of sample
 * tables. The tables are set up before Manager.Initialize, since the lists are drawn from the
 * built models. The totals are written as sums so that a changed part can be told apart.
 */
namespace Pelso.Application.Tests.DomainModel;

public sealed class DeckTests : StoreTests
{
    [Fact]
    public async Task Everybody_gets_the_pictures_of_all_cards_and_owners_all_of_theirs()
    {
        // The player owns card 3 alone: its folder is the only one listed, while two files are
        // listed for each card, owned or not.
        Tables.Set<UCard>([Tables.MakeRow<UCard>(3)]);
        await Manager.Initialize();

        var (files, folders) = ResourceManager.Cards();

        Assert.Equal(2 * SampleTables.RowCount, files.Count);
        Assert.Equal([DomainModelManager.GetCardModel(3)!.GetCardDirectoryPath()], folders);
        Assert.Equal(10 * SampleTables.RowCount + 8, ResourceManager.Sounds().Files.Count);
    }

    [Fact]
    public async Task The_tutorial_shows_twelve_files_of_a_card_and_three_more_of_the_rarest()
    {
        Tables.Rows<MCardEvolution>()[0].CardRarity = Tables.Rows<MCardConversion>()[0].CardRarity = Tables.Rows<MCard>()[0].CardRarity = (int)CCardRarity.SSR;
        // All stones point to card 1, so whatever belongs to their cards falls on the one SSR
        // card.
        Tables.Rows<MChaostone>().ForEach(c => (c.CardId, c.EdEpType) = (1, (int)CResearchEdEpType.EdEp1));
        Tables.Set<UCard>([Tables.MakeRow<UCard>(1), Tables.MakeRow<UCard>(2)]);
        Tables.Set([Tables.MakeRow<UChaostone>(1)]);
        await Manager.Initialize();

        // The SSR card counts 12 + 3 files and the other owned card 12, with one more path
        // besides, which makes 28.
        Assert.Equal(1 + 15 + 12, ResourceManager.GetTutorialCardResourcePaths().Count);
    }

    [Theory]
    [InlineData(CMainTutorialProgress.PrologueAdv1, 0, false, false)]
    [InlineData(CMainTutorialProgress.GashaTop, 36, false, false)]
    [InlineData(CMainTutorialProgress.GashaIngame, 34, true, false)]
    [InlineData(CMainTutorialProgress.ResearchDeck, 55, true, true)]
    [InlineData(CMainTutorialProgress.TutorialEnd, 0, true, true)]
    public async Task A_step_of_the_tutorial_needs_its_own_screen_and_what_came_before(CMainTutorialProgress step, int own, bool hasDrawn, bool hasCards)
    {
        await Manager.Initialize();
        var (files, folders) = ResourceManager.Tutorial(step);

        // All steps share 48 files and add those of their own screen. GashaTop has 48 + 36 = 84,
        // and GashaIngame 48 + 34 + 265 = 347 with three more folders. The files of the cards are
        // added from ResearchDeck on.
        Assert.Equal(48 + own + (hasDrawn ? 265 : 0) + (hasCards ? ResourceManager.GetTutorialCardResourcePaths().Count : 0), files.Count);
        Assert.Equal(hasDrawn ? 8 : 5, folders.Count);
        // The number 5 can be cast to the enum but is no step, so it must be refused and not
        // treated as a neighbouring one.
        Assert.Throws<System.ComponentModel.InvalidEnumArgumentException>(() => ResourceManager.Tutorial((CMainTutorialProgress)5));
    }
}
