/*
 * Opens an event story with an item, reads it, and then enters a battle from the favourites. The
 * first play gives the item and sets the mark that the second one needs. In the second, the number
 * of items is noted before the opening and compared after it, and the still is looked up once the
 * reward has been answered.
 */
using Pelso.Scene.Dialog.RewardGet;
using Pelso.Scene.Story.StorySelect;
using Pelso.Server.Books;
using static Pelso.SystemManager.DomainModelManager;

namespace Pelso.Playtest.Roads;

/// <summary>A missed event story is opened with an item and read, and leaves its still; a favourite leads to its battle and back to its chapter.</summary>
sealed class MissedStoryRoad : Road
{
    const long Key = 11;

    public override void Go(PlayedGame game)
    {
        game.Play(walk =>
        {
            // One item is given, so at least one is there to be spent.
            game.Arrange(static visit =>
            {
                visit.Give(CAllItemGetRouteType.EventPt, Reward.Item(Key, 1));
                Stories.Main.Mark(visit, 8, true);
            });
            return Task.CompletedTask;
        });
        game.Play(static async walk =>
        {
            // Missed means without an event, before its start or after its end. With a single
            // paragraph, row 1 is the whole story.
            var missed = AllStoryEventModelCollection.Last(static story =>
                (story.EventModel is not { } week || Clock.Now < week.StartDate || week.PostEndDate < Clock.Now)
                && story.StoryEventParagraphModelCollection.Count == 1);
            var (paragraph, keys) = (missed.StoryEventParagraphModelCollection.First(), GetItemModel(Key)!.Num);
            StorySelectScene.ToNextScene(PresenterType.eventStory, new() { StoryEventModel = missed });
            await walk.Shelf<StorySelectEventStoryView>();
            await walk.Tap(walk.Row(1).Object);
            // Answer 1 spends the item; the second dialog only needs to be closed.
            await walk.Answer<TextDialogS>(1);
            await walk.Answer<TextDialogS>();
            // The row opens some time after the dialogs, so the count is compared only when it
            // shows as new.
            await walk.Until(() => walk.Row(1).Story.IsNew, "see the row open");
            Walk.Expect(GetItemModel(Key)!.Num == keys - 1);
            await walk.Tap(walk.Row(1).Object);
            await walk.Story(Path.GetFileNameWithoutExtension(paragraph.GetAdvScriptPath()));
            await walk.ReadUntil(Walk.IsOpen<RewardGetDialog>, "read to the end");
            await walk.Answer<RewardGetDialog>();
            await walk.Shelf<StorySelectEventStoryView>();
            Walk.Expect(GetAlbumModel(AlbumIds.FirstOfEventStory(paragraph.ID))!.HasAlbum);
            await walk.BackTo<StorySelectEventSelectView>();
            await walk.BackTo<StorySelectCategoryView>();

            await walk.Tap("bookBtn");
            await walk.Shelf<StorySelectFavStoryView>();
            await walk.Tap(walk.Row(3).Object);
            // The first answer leads to the battle, where answer 1 would open the story.
            await walk.Answer<TextDialogS>();
            await walk.Scene(SceneType.StoryBattle);
            await walk.Until(static () => DialogManager.Waiting.Count > 0, "be offered a stone");
            await walk.Back();
            // The way back from the battle ends at the chapter's list, not at the favourites from
            // which it was entered.
            await walk.BackTo<StorySelectMainStoryView>();
        });
    }
}
