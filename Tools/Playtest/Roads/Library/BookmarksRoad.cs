/*
 * Marks one story of each kind and then follows the marks through the two tabs of the favourites
 * page. The lists read at the start, favorites and bookmarks, are the measure for all later
 * checks, so they are taken before anything is removed. Listed reads the rows as they stand at the
 * moment of the call.
 */
using Pelso.Scene.Story.StorySelect;

namespace Pelso.Playtest.Roads;

/// <summary>Favourites of all kinds in their order, and the tab of bookmarks: one is taken out, and another is read.</summary>
sealed class BookmarksRoad : Road
{
    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        await walk.MarkOneOfEach();
        StorySelectScene.ToNextScene(PresenterType.favStory, null);
        await walk.Shelf<StorySelectFavStoryView>();
        var favorites = Listed();
        // The types equal their own sorted sequence only if they never decrease from row to row.
        Walk.Expect(favorites.Length >= 5 && favorites.Select(static story => story.Type).Order().SequenceEqual(favorites.Select(static story => story.Type)));
        await walk.Tap("readBtn");
        Walk.Expect(Listed().SequenceEqual(favorites.Where(static story => story.IsNew)));

        await walk.Tap("tabs.1");
        await walk.Stop("Bookmarks");
        var bookmarks = Listed();
        Walk.Expect(bookmarks.Length >= 2 && bookmarks.All(static story => story.IsBookmark) && !walk.IsShown("readBtn"));
        // Takes the bookmark off the first story. Of A, B, C the page must show B, C when it is
        // entered again.
        await walk.Tap(Panel(bookmarks[0]).FavoriteButton.Object);
        await walk.BackTo<StorySelectCategoryView>();
        await walk.Tap("bookBtn");
        await walk.Shelf<StorySelectFavStoryView>();
        Walk.Expect(Listed().Select(static story => story.Model).SequenceEqual(bookmarks.Skip(1).Select(static story => story.Model)));
        await walk.Tap("tabs.0");
        // The full number shows two things: the favourite outlived its bookmark, and the filter
        // for new stories is no longer on.
        Walk.Expect(Listed().Length == favorites.Length);

        await walk.Tap("tabs.1");
        await walk.Tap(Panel(bookmarks[1]).Object);
        await walk.Story(Path.GetFileNameWithoutExtension(bookmarks[1].Script));
        await walk.SkipStory();
        await walk.Shelf<StorySelectFavStoryView>();
        // Reading the second bookmark does not use it up; only the one taken out is missing.
        Walk.Expect(StoryEntry.Bookmarks.Count() == bookmarks.Length - 1);
        walk.Game.CheckBooks();

        StoryEntry[] Listed() => [.. walk.Rows.Cast<StoryEntry>()];
        static StoryRowPanel Panel(StoryEntry story) => Walk.All<StoryRowPanel>().First(row => row.Story.Model == story.Model);
    });
}
