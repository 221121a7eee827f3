using Pelso.Scene.Dialog;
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
            game.Arrange(static visit => Stories.OfTeams.Unlock(visit, 102));
            return Task.CompletedTask;
        });
        game.Play(static async walk =>
        {
            var locked = AllStoryEventModelCollection.Where(static story => story.StoryEventParagraphModelCollection.First().IsLock)
                .ToLookup(static story => story.EventModel is { } week && week.StartDate <= Clock.Now && Clock.Now < week.PostEndDate);
            await Follow(PresenterType.eventStory, new() { StoryEventModel = locked[true].First() }, 1, SceneType.ClassEvent);
            await Follow(PresenterType.eventStory, new() { StoryEventModel = locked[false].First() }, 1, SceneType.ExchangeList);
            await Follow(PresenterType.classStory, new() { ClassModel = GetClassModel(1) }, 2, SceneType.DearnessVipRoop);
            await Follow(PresenterType.mainStory, new() { MainChapterModel = AllStoryMainChapterModelCollection.Last() }, 1, SceneType.ResearchDeck);

            async Task Follow(PresenterType list, StorySelectData data, int row, SceneType place)
            {
                StorySelectScene.ToNextScene(list, data);
                await walk.Scene(SceneType.StorySelect);
                for (var button = 0; button < 2; button++)
                {
                    await walk.Tap(walk.Row(row).Object);
                    await walk.Answer<TextDialogM>(button);
                    await walk.Wait(.5);
                }
                await walk.Scene(place);
            }
        });
    }
}
