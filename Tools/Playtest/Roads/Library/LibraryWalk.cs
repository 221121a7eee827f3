/*
 * Gives the library roads their common steps: waiting for a page, finding rows and panels, going
 * back, and preparing the player's data. Shelf is the base, as BackTo ends with it, and the taps
 * expect their page to be there already. CloseDiaryFrom works on the server's rows during an
 * arranged visit, while MarkOneOfEach sends its marks as a request.
 */
using Api.App.Classes.PartsResponse;
using Pelso.Scene.Story.StorySelect;
using Pelso.Server.Frame;
using static Pelso.SystemManager.DomainModelManager;

namespace Pelso.Playtest;

public static class LibraryWalk
{
    /// <summary>Paragraphs that wait for a rank are not open yet for somebody of the rank before.</summary>
    public static void CloseDiaryFrom(Visit visit, int rank)
    {
        (visit.Player.User.UserRank, visit.Player.Status.UserExp) = (rank - 1, visit.Masters<MUserRank>().Single(row => row.UserRank == rank).UserExp - 1);
        // With rank 8 the player stands at rank 7, one point short of 8, and loses the rows of
        // paragraphs whose condition is 8 or more.
        foreach (var story in visit.Masters<MStoryMainParagraph>().Where(story => story.OpenCondition >= rank))
            if (visit.Rows<UStoryMainParagraph>().Find(story.StoryMainParagraphId) is { } row) visit.Rows<UStoryMainParagraph>().Remove(row);
    }

    extension(Walk walk)
    {
        // Exactly one page may be present, so a second one still on screen keeps the wait going.
        public Task Shelf<TView>() where TView : StorySelectPageView =>
            walk.Stop(typeof(TView).Name, static () => Walk.IsAtRest && Walk.All<StorySelectPageView>() is [TView]);

        // Throws when no panel fits, as it does not wait for one.
        public Task TapPanel<TModel>(Func<TModel, bool> isMeant) => walk.Tap(Walk.All<StorySelectPanel<TModel>>().First(panel => isMeant(panel.Model)).Object);

        public Task TapChapter(int number) => walk.TapPanel<StoryMainChapterModel>(chapter => chapter.Chapter == number);

        public IReadOnlyList<IStoryRow> Rows => Walk.All<StoryList>()[0].Rows;

        // Looks for the story's number and not its place, so sorting does not change which row is
        // meant. It finds only rows that have a panel, whereas Rows gives the list's own.
        public StoryRowPanel Row(int number) => Walk.All<StoryRowPanel>().First(row => row.Story.Number == number);

        /// <summary>Of each kind the first story that is open becomes a favourite, and of each kind of episode a bookmark too.</summary>
        public Task MarkOneOfEach()
        {
            var marks = new PendingMarks();
            IEnumerable<StoryEntry>[] kinds =
            [
                AllStoryMainParagraphModelCollection.Select(StoryEntry.Of), AllStoryDearnessModelCollection.Select(StoryEntry.Of),
                AllStoryClassModelCollection.Select(StoryEntry.Of), AllStoryEventParagraphModelCollection.Select(StoryEntry.Of),
                AllResearchEpModelCollection.Select(StoryEntry.Of), AllSupportEpModelCollection.Select(StoryEntry.Of),
                AllCharaEpModelCollection.Select(StoryEntry.Of), AllAreaEpModelCollection.Select(StoryEntry.Of),
            ];
            // A kind without an open story simply adds no mark. All marks then go out together in
            // one Send.
            foreach (var story in kinds.SelectMany(static kind => kind.Where(static story => story.IsOpen).Take(1))) marks[story] = new(true, true);
            return marks.Send(default);
        }

        public async Task BackTo<TView>() where TView : StorySelectPageView
        {
            await walk.Wait(.6);
            await walk.Back();
            await walk.Shelf<TView>();
        }
    }
}
