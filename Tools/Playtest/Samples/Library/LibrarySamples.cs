/*
 * Playtest samples for the story library and its voice download dialog. ShelfSample opens the
 * story selection on the list it is given, and most samples differ in nothing but that list. Two
 * go further: one marks stories in Prepare, the other taps a panel in Pose.
 */
using Pelso.Scene.Story.StorySelect;
using static Pelso.SystemManager.DomainModelManager;

namespace Pelso.Playtest.Samples;

/// <summary>
/// The same chapter, character, class and event are passed whatever the list, so a list finds its
/// model without a case for each. First throws if chapter 1 or the events are missing, and that
/// happens on opening, not on construction.
/// </summary>
abstract class ShelfSample(PresenterType list) : SceneSample<StorySelectScene>(() => StorySelectScene.ToNextScene(list, new()
{
    MainChapterModel = AllStoryMainChapterModelCollection.First(static chapter => chapter.Chapter == 1), CharaModel = GetCharaModel(1),
    ClassModel = GetClassModel(1), StoryEventModel = AllStoryEventModelCollection.First(),
}));

sealed class LibraryMenuSample() : ShelfSample(PresenterType.Enpty);
sealed class LibraryChaptersSample() : ShelfSample(PresenterType.mainChapter);
sealed class LibraryParagraphsSample() : ShelfSample(PresenterType.mainStory);
sealed class LibraryHeroesSample() : ShelfSample(PresenterType.chrSelect);
sealed class LibraryTeamsSample() : ShelfSample(PresenterType.classSelect);
sealed class LibraryTeamSample() : ShelfSample(PresenterType.classStory);
sealed class LibraryEventsSample() : ShelfSample(PresenterType.eventSelect);
sealed class LibraryEventSample() : ShelfSample(PresenterType.eventStory);
sealed class LibraryFavouritesSample() : ShelfSample(PresenterType.favStory);

sealed class LibraryMarkedSample() : ShelfSample(PresenterType.favStory)
{
    /// <summary>
    /// Marks before the list opens; LibraryFavouritesSample shows the same list without this step.
    /// </summary>
    public override Task Prepare(Walk walk) => walk.MarkOneOfEach();
}

sealed class LibraryHeroSample() : ShelfSample(PresenterType.chrStory)
{
    public override async Task Pose(Walk walk)
    {
        await walk.Wait(1);
        // The first panel is taken without a check, so the wait before it matters: with no panel
        // on screen yet the index throws.
        await walk.Tap(Walk.All<StorySelectCharaPanelTitle>()[0].Object);
        await walk.Wait(1);
    }
}

/// <summary>
/// The two samples are matched: 3,400,000 less 800,000 is the 2,600,000 of the next one, whose
/// second figure is zero.
/// </summary>
sealed class LibraryVoicesSample() : DialogSample<StoryDLDialog>(static token => StoryDLDialog.Open(new(3_400_000, 800_000), token));
sealed class LibraryVoicesAloneSample() : DialogSample<StoryDLDialog>(static token => StoryDLDialog.Open(new(2_600_000, 0), token));
