/*
 * Tries four closed stories, each in a play of its own, and follows each to the place that opens
 * it. The first play sets the conditions: no unlocking items are left, and the rank is too low for
 * the later main paragraphs. Follow then opens the list, declines once, accepts once and waits for
 * the expected scene.
 */
using Pelso.Scene.Story.StorySelect;
using Pelso.Server.Books;
using static Pelso.SystemManager.DomainModelManager;

namespace Pelso.Playtest.Roads;

/// <summary>Each kind of closed story is declined once, and then leads to the place where it is opened.</summary>
sealed class LockedStoriesRoad : Road
{
    public override void Go(PlayedGame game)
    {
        game.Play(walk =>
        {
            var keys = AllItemModelCollection.First(static item => item.EffectType == CItemEffectType.ItemEventStoryUnlock);
            game.Arrange(visit =>
            {
                // Pays away the whole stock, so that an event story cannot be opened with an item
                // on the spot.
                visit.Pay(Reward.Item(keys.ID, keys.Num));
                Stories.OfTeams.Unlock(visit, 102);
                LibraryWalk.CloseDiaryFrom(visit, 9);
            });
            return Task.CompletedTask;
        });
        Follow(game, PresenterType.eventStory, static () => new() { StoryEventModel = Locked(isRunning: true) }, 1, SceneType.ClassEvent);
        Follow(game, PresenterType.eventStory, static () => new() { StoryEventModel = Locked(isRunning: false) }, 1, SceneType.ExchangeList);
        Follow(game, PresenterType.classStory, static () => new() { ClassModel = GetClassModel(1) }, 2, SceneType.DearnessVipRoop);
        Follow(game, PresenterType.mainStory, static () => new() { MainChapterModel = AllStoryMainChapterModelCollection.Last() }, 1, SceneType.ResearchDeck);
    }

    /// <summary>
    /// Running means from StartDate up to, but not including, PostEndDate. A story without an event
    /// counts as not running.
    /// </summary>
    static StoryEventModel Locked(bool isRunning) => AllStoryEventModelCollection.First(story => story.StoryEventParagraphModelCollection.First().IsLock
        && isRunning == (story.EventModel is { } week && week.StartDate <= Clock.Now && Clock.Now < week.PostEndDate));

    /// <summary>
    /// The data comes as a function because it is looked up inside the play, after the first play
    /// has changed the player.
    /// </summary>
    static void Follow(PlayedGame game, PresenterType list, Func<StorySelectData> data, int row, SceneType place) => game.Play(async walk =>
    {
        StorySelectScene.ToNextScene(list, data());
        await walk.Scene(SceneType.StorySelect);
        // Button 0 declines and leaves the row to be tapped again; button 1 goes to the place.
        for (var button = 0; button < 2; button++)
        {
            await walk.Tap(walk.Row(row).Object);
            await walk.Answer<TextDialogM>(button);
            await walk.Wait(.5);
        }
        await walk.Stop(place.ToString(), () => SceneManager.CurrentSceneType == place && ScreenTapManager.IsEnabledTap);
    });
}
