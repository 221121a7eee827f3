/*
 * Checks the log of a research run through the static methods of ResearchLogManager. A run is
 * opened first, then turns are added, and texts go to the current turn or, while a story is open,
 * into that story's single entry. `Shown` flattens the result for comparison, joining the lines of
 * a story with a plus sign.
 */
using static Pelso.SystemManager.ResearchLogManager;

namespace Pelso.Application.Tests.SystemManager;

public sealed class ResearchLogTests : IDisposable
{
    public ResearchLogTests() => ResearchLogManager.CreateManager().Initialize();

    public void Dispose() => ResearchLogManager.DeleteManager(default);

    static IEnumerable<string> Shown =>
        GetResearchTextDataList().Select(entry => entry.isAdv ? string.Join('+', entry.textAdv!.Select(line => line.Text)) : entry.textResearch);

    [Fact]
    public void The_window_shows_the_last_five_turns_of_one_run()
    {
        CreateResearchResearch();
        // There is no turn to hold this text yet, so it must not show up later.
        AddText("before any turn");
        for (var turn = 1; turn <= 7; turn++)
        {
            AddTurn();
            AddText($"{turn}");
            // Opening the run again while it is open must keep the turns collected so far.
            CreateResearchResearch();
        }
        Assert.Equal(["3", "4", "5", "6", "7"], Shown);
        DeleteResearchResearch();
        Assert.Empty(Shown);
    }

    [Fact]
    public void A_story_is_one_entry_between_the_results_of_its_turn()
    {
        CreateResearchResearch();
        AddTurn();
        AddText("before");
        CreateResearchAdv();
        // Taking back a line from a story that has none must do no harm.
        DeleteAdvLogLatestLine();
        SetAdvStoryTitle("同着", CEpCategory.SupportEp);
        SetAdvStoryCardId(8);
        AddText("line", "レッカ", "Default", null, null);
        AddText("taken back", "ソラト", "Default", null, null);
        DeleteAdvLogLatestLine();
        AddChoice("answer");
        DeleteResearchAdv();
        AddText("after");

        Assert.Equal(["before", "line+answer", "after"], Shown);
        var story = GetResearchTextDataList()[1];
        Assert.Equal(("同着", 8, "選択肢", true), (story.title, story.cardId, story.textAdv![1].Speaker, story.textAdv[1].IsChoice));
    }

    [Fact]
    public void A_story_outside_of_a_run_is_never_shown_and_leaves_no_log_open()
    {
        CreateResearchAdv();
        AddText("line", "レッカ", "Default", null, null);
        Assert.Empty(Shown);
        DeleteResearchAdv();
        // With the story closed and no run open, neither the turn nor the text has a place to go,
        // and both must be ignored.
        AddTurn();
        AddText("nowhere");
        Assert.Empty(Shown);
    }
}
