/*
 * Checks which steps of a player AdjustManager reports and where the link that opened the game
 * leads. Reports are read from the log: the constructor subscribes Listen to Log.Written, and each
 * line lands in _lines. The test runner makes a new instance for each case, so _lines starts
 * empty.
 */
namespace Pelso.Application.Tests.SystemManager;

public sealed class AdjustManagerTests : IDisposable
{
    readonly List<string> _lines = [];

    public AdjustManagerTests() => Log.Written += Listen;

    /// <summary>
    /// The log's event and LaunchUrl are static and outlive the instance, so both are reset for the
    /// tests that follow.
    /// </summary>
    public void Dispose()
    {
        Log.Written -= Listen;
        AdjustManager.LaunchUrl = "";
    }

    /// <summary>
    /// A rank counts if it lies above the old one and not above the new one: 2 to 3 reports 3, but
    /// 3 to 9 reports nothing. A jump from 2 to 10 reports both in order.
    /// </summary>
    [Theory]
    [InlineData(1, 2)]
    [InlineData(2, 3, "event AgentRank3")]
    [InlineData(3, 9)]
    [InlineData(9, 10, "event AgentRank10")]
    [InlineData(2, 10, "event AgentRank3", "event AgentRank10")]
    public void Ranks_count_when_they_are_reached(int before, int after, params string[] events)
    {
        AdjustManager.SendAgentRankUp(before, after);
        Assert.Equal(events, _lines);
    }

    [Fact]
    public void Of_the_tutorial_and_the_story_only_the_milestones_count()
    {
        foreach (var progress in Enum.GetValues<CMainTutorialProgress>()) AdjustManager.SendTutorial(progress);
        // Only the second and the last count: paragraphs 3 and 10 in chapter 1 of part 1. The same
        // numbers in another chapter or part do not.
        foreach (var (part, chapter, paragraph) in new[] { (1, 1, 2), (1, 1, 3), (1, 2, 3), (2, 1, 10), (1, 1, 10) })
        {
            AdjustManager.SendMainStoryRead(new(new MStoryMainParagraph { Paragraph = paragraph }, null, "")
            {
                StoryMainChapterModel = new(new MStoryMainChapter { Part = part, Chapter = chapter }, ""),
            });
        }
        Assert.Equal(["event TutorialResearchDeck", "event TutorialResearchResult", "event TutorialHomeTop2",
            "event MainStoryRead3", "event MainStoryRead10"], _lines);
    }

    [Fact]
    public void The_link_that_opened_the_game_leads_somewhere_once()
    {
        foreach (var elsewhere in new[] { "", " ", "no link", "tolvas://", "tolvas://shop", "other://eventinfo" })
        {
            AdjustManager.LaunchUrl = elsewhere;
            // The link is passed as the message, so a failure tells which one was taken.
            Assert.False(AdjustManager.OpenTheAppWithADeeplinkType(AdjustManager.DeeplinkType.EventInfo), elsewhere);
        }
        AdjustManager.LaunchUrl = "tolvas://eventinfo/today?from=mail";
        Assert.True(AdjustManager.OpenTheAppWithADeeplinkType(AdjustManager.DeeplinkType.EventInfo));
        // The match before used the link up, so neither this nor the general call finds it again.
        Assert.False(AdjustManager.OpenTheAppWithADeeplinkType(AdjustManager.DeeplinkType.EventInfo));
        Assert.False(AdjustManager.OpenTheAppWithADeeplink());
    }

    void Listen(LogLevel level, string message) => _lines.Add(message);
}
