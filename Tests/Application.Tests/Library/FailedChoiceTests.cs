/*
 * Makes choices fail in the story list and the album and checks that the player can carry on. Each
 * test provokes a missing file or an unknown presenter, answers the dialog that reports it, and
 * removes only the errors that name the provoked cause. It then uses the screen again or checks
 * where the game ended up.
 */
using Pelso.Scene.Album.AlbumList;
using Pelso.Scene.Dialog;
using Pelso.Scene.Story.StorySelect;

namespace Pelso.Application.Tests.Library;

public sealed class FailedChoiceTests : IDisposable
{
    readonly PlayedGame _game = new(new());

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_script_that_is_missing_leaves_the_list_usable_and_of_two_rows_the_first_counts() => _game.Play(static async walk =>
    {
        StorySelectScene.ToNextScene(PresenterType.mainStory, new() { MainChapterModel = DomainModelManager.GetStoryMainChapterModel(2) });
        await walk.Shelf<StorySelectMainStoryView>();
        var (list, story) = (Walk.All<StoryList>()[0], walk.Row(1).Story);
        // The with expression changes a copy, so the row keeps its real script. The task is
        // awaited only after the dialog has been answered, so the test can give that answer.
        var failing = list.Choose(story with { Script = story.Script.Replace("0001.asset", "0099.asset") });
        await walk.Answer<TextDialogS>();
        await failing;
        walk.Game.Errors.RemoveAll(static error => error.Contains("0099.asset"));

        await walk.Wait(1);
        // Both rows are pressed with no wait between them; the story of row 2 must open, not that
        // of row 4.
        foreach (var number in new[] { 2, 4 }) walk.Row(number).GetComponent<OskorUI.OskorButton>()!.Press();
        await walk.Story("AdvS01_0001_0001_0002");
    });

    [Fact]
    public void A_story_after_which_no_list_opens_leaves_only_the_title()
    {
        // A first run prepares the diary, so that the second run starts from the changed state.
        _game.Play(static walk =>
        {
            walk.Game.Arrange(static visit => LibraryWalk.CloseDiaryFrom(visit, 4));
            return Task.CompletedTask;
        });
        _game.Play(static async walk =>
        {
            StoryWalk.Read("AdvS01_0001_0001_0009", (PresenterType)99);
            await walk.Story("AdvS01_0001_0001_0009");
            await walk.SkipStory();
            await walk.Answer<TextDialogS>();
            await walk.Scene(SceneType.TitleTop);
            walk.Game.Errors.RemoveAll(static error => error.Contains("'99'"));
        });
    }

    [Fact]
    public void A_still_or_film_that_is_missing_leaves_the_album_usable() => _game.Play(static async walk =>
    {
        AlbumListScene.ToNextScene();
        await walk.Scene(SceneType.AlbumList);
        foreach (var (tab, category) in new[] { ("tabs.2", CAlbumCategory.Movie), ("tabs.0", CAlbumCategory.StoryStil) })
        {
            await walk.Tap(tab);
            var panel = Walk.All<AlbumPanel>()[0];
            panel.Show(new(new() { AlbumCategory = (int)category }, new(), new(0, (int)category, "", "Movie/Nothing.usm"), ""), null);
            await walk.Tap(panel.Object);
            await walk.Answer<TextDialogS>();
            // The next tab may be tapped only when the game is at rest and the panel is no longer
            // covered.
            await walk.Until(() => Walk.IsAtRest && walk.Driver.IsReachable(panel.Object), "have the list back");
        }
        walk.Game.Errors.RemoveAll(static error => error.Contains("Nothing.usm"));
        await walk.Back();
        await walk.Scene(SceneType.HomeTop);
    });
}
