/*
 * Tests the practice run of the tutorial and the stone it leaves behind, whether the player
 * reports a result or skips ahead. Reach brings the tutorial to a step, Report builds the result,
 * and the tests then follow the stone to its card through the master data. Both ways must end with
 * a single stone, even when the closing call is repeated.
 */
using Api.App.Classes.Tutorial;

namespace Pelso.Server.Tests;

public sealed class PracticeRunTests : IDisposable
{
    readonly Device _device = new();

    public void Dispose() => _device.Dispose();

    [Fact]
    public void The_report_leaves_one_stone_a_deck_and_rank_two_however_often_it_is_sent()
    {
        Reach(CMainTutorialProgress.ResearchIngame);
        _device.Call(TutorialApi.ResearchResult, Report(4, 8));
        // The experience after the first report is kept, so that a second payment would show in
        // the comparison below.
        var exp = _device.Look(static visit => visit.Rows<UStatus>().Single.UserExp);
        _device.Call(TutorialApi.ResearchResult, Report(4, 8));

        var (stone, deck) = (Assert.Single(_device.Rows<UChaostone>()), _device.Rows<UResearchDeck>()[0]);
        Assert.Equal(4, _device.Master.MChaostone!.Single(row => row.ChaostoneId == stone.ChaostoneId).CardId);
        Assert.Equal((4, 8, stone.ChaostoneNo), (deck.MainCardId, deck.SupportCardId1, deck.ChaostoneNo));
        Assert.Equal((2, exp, 53), (_device.Rows<UUser>()[0].UserRank, _device.Status.UserExp, _device.Rows<UUser>()[0].MainTutorialProgress));
    }

    /// <summary>
    /// Each case spoils one thing in a report that would be accepted: the step is too early, the
    /// main card is wrong, or the first support card repeats the main card.
    /// </summary>
    [Theory]
    [InlineData(CMainTutorialProgress.ResearchDeck, 4, 8)]
    [InlineData(CMainTutorialProgress.ResearchIngame, 1, 8)]
    [InlineData(CMainTutorialProgress.ResearchIngame, 4, 4)]
    public void A_report_that_comes_early_or_names_wrong_cards_changes_nothing(CMainTutorialProgress step, long main, long support)
    {
        Reach(step);
        _device.Refused(TutorialApi.ResearchResult, Report(main, support));
    }

    [Theory]
    [InlineData(CMainTutorialProgress.TutorialStart)]
    [InlineData(CMainTutorialProgress.GashaIngame)]
    public void Who_skips_the_tutorial_has_the_first_cards_and_the_first_stone(CMainTutorialProgress from)
    {
        Reach(from);
        Reach(CMainTutorialProgress.TutorialEnd);
        // The end is sent twice on purpose; a second stone would make Assert.Single fail.
        Reach(CMainTutorialProgress.TutorialEnd);
        _device.StartUp();

        var card = _device.Master.MChaostone!.Single(row => row.ChaostoneId == Assert.Single(_device.Rows<UChaostone>()).ChaostoneId).CardId;
        Assert.Equal((int)CCardRarity.SSR, _device.Master.MCard!.Single(row => row.CardId == card).CardRarity);
    }

    void Reach(CMainTutorialProgress step) => _device.Call(TutorialApi.Main, new() { MainTutorialProgress = (int)step });

    /// <summary>
    /// Only the main and first support card vary; the other three supports stay fixed, so a refusal
    /// can be put down to the varied ones.
    /// </summary>
    static ResearchResultRequest Report(long main, long support) =>
        new() { MainTutorialProgress = 53, MainCardId = main, SupportCardId1 = support, SupportCardId2 = 12, SupportCardId3 = 16, SupportCardId4 = 20 };
}
