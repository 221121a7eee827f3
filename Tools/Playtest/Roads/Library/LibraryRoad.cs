/*
 * Wanders through the library as a player just below rank 8, and ends in the album. A first play
 * arranges the rank; Read then does the rest in one pass. Its parts build on each other: the
 * favourites set in the chapter list are checked there after a reading, and one of them is opened
 * later from the page of favourites. Most steps wait for their page with Shelf or BackTo before
 * they tap.
 */
using System.Numerics;
using Pelso.Engine.Platform;
using Pelso.Scene.Album.AlbumList;
using Pelso.Scene.Home;
using Pelso.Scene.Story.StorySelect;

namespace Pelso.Playtest.Roads;

/// <summary>A locked chapter, a favourite, away by the side menu and back, a second reading with its battle and without, the album.</summary>
sealed class LibraryRoad : Road
{
    public override void Go(PlayedGame game)
    {
        // Arranged in a play of its own, which is over before Read begins.
        game.Play(walk =>
        {
            game.Arrange(static visit => LibraryWalk.CloseDiaryFrom(visit, 8));
            return Task.CompletedTask;
        });
        game.Play(Read);
    }

    static async Task Read(Walk walk)
    {
        SceneEntrance.Enter(SceneGroupType.Story);
        await walk.Shelf<StorySelectCategoryView>();
        await walk.Tap("mainBtn");
        await walk.Shelf<StorySelectMainChapterView>();
        await walk.Driver.Scroll(new(667, 375), -8);
        await walk.Wait(1);
        // Taken after the scroll, so that coming back can be compared with a list that is not at
        // its start.
        var place = PlaceOfSecondChapter();
        await walk.TapChapter(3);
        await walk.Answer<TextDialogM>();
        await walk.TapChapter(2);
        await walk.Shelf<StorySelectMainStoryView>();
        await walk.BackTo<StorySelectMainChapterView>();
        // The middle of the panel must be exactly the same, which means that the list kept its
        // scroll.
        Walk.Expect(PlaceOfSecondChapter() == place);
        await walk.TapChapter(2);
        await walk.Shelf<StorySelectMainStoryView>();
        Walk.Expect(walk.Row(1).Story is { IsOpen: true, IsNew: true });
        await walk.BackTo<StorySelectMainChapterView>();
        // Scrolls back as far as before, to bring chapter 1 into reach.
        await walk.Driver.Scroll(new(667, 375), 8);
        await walk.Wait(1);
        await walk.TapChapter(1);
        await walk.Shelf<StorySelectMainStoryView>();

        await walk.Tap(walk.Row(3).FavoriteButton.Object);
        await walk.OpenSideMenu();
        await walk.Tap("SideMenu/itemButton");
        await walk.Enter(SceneType.ItemList);
        // The back key must return to the list of the chapter, though the item list was reached
        // through the menu.
        await walk.Back();
        await walk.Shelf<StorySelectMainStoryView>();
        await walk.Tap("sortBtn");
        // The order is turned round, and number 9 comes first.
        Walk.Expect(walk.Rows[0] is StoryEntry { Number: 9 });
        await walk.Tap("readBtn");
        // Nothing in this chapter is new, so the filter empties the list; the next tap brings the
        // rows back.
        Walk.Expect(walk.Rows.Count == 0);
        await walk.Tap("readBtn");
        await walk.Tap(walk.Row(9).FavoriteButton.Object);
        await walk.Tap(walk.Row(9).Object);
        await walk.Story("AdvS01_0001_0001_0009");
        await walk.SkipStory();
        await walk.Answer<TextDialogS>();
        await walk.Shelf<StorySelectMainStoryView>();
        // The rows come as 3, 9, so the list runs upward again after the reading, although it was
        // turned round before.
        Walk.Expect(walk.Rows.Cast<StoryEntry>().Where(static story => story.IsFavorite).Select(static story => story.Number).SequenceEqual([3, 9]));
        await walk.BackTo<StorySelectMainChapterView>();
        await walk.BackTo<StorySelectCategoryView>();

        await walk.Tap("chrBtn");
        await walk.Shelf<StorySelectChrSelectView>();
        await walk.Tap("prevClassBtn");
        await walk.Wait(1.5);
        await walk.TapPanel<CharaModel>(static hero => hero.CharaName == "灯宮イツキ");
        await walk.Shelf<StorySelectChrStoryView>();
        await walk.Tap("tabs.3");
        await walk.Tap(walk.Row(1).Object);
        // This story is closed to the player, and the tap brings only a message.
        await walk.Answer<TextDialogM>();
        await walk.BackTo<StorySelectChrSelectView>();
        await walk.BackTo<StorySelectCategoryView>();

        await walk.Tap("bookBtn");
        await walk.Shelf<StorySelectFavStoryView>();
        await walk.Tap(walk.Row(3).Object);
        // Answer 1 opens the story itself, and the script name proves it.
        await walk.Answer<TextDialogS>(1);
        await walk.Story("AdvS01_0001_0001_0003");

        // Leaves from the middle of the story, which is not read to its end.
        SceneEntrance.Enter(SceneGroupType.Album);
        await walk.Scene(SceneType.AlbumList);
        await walk.Tap(Walk.All<AlbumPanel>()[0].Object);
        await walk.Stop("Still", static () => Walk.IsAtRest && Walk.All<AlbumStillReviewView>().Count == 1);
        await walk.TapScreen();
        await walk.Wait(1);
        await walk.Tap("tabs.2");
        await walk.Tap(Walk.All<AlbumPanel>()[0].Object);
        await walk.Stop("Film", "stopButton");
        await walk.TapScreen();
        await walk.Wait(60);
        // Neither the tap nor the long wait has ended the film, so stopButton still has something
        // to stop.
        Walk.Expect(!MovieManager.IsEnd);
        await walk.Tap("stopButton");
        await walk.Stop("Album", "tabs.0");
    }

    static Vector2 PlaceOfSecondChapter() => Driver.Middle(Walk.All<StorySelectPanelChapter>().First(static panel => panel.Model.Chapter == 2).Object);
}
