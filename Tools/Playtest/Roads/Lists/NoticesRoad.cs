/*
 * Walks through help, news and the notice board in one session, with one token for the dialogs it
 * opens itself. Each part starts a dialog without awaiting it, works its controls, and looks at
 * the task afterwards to see how the dialog ended. The order counts: News ends on the notice board
 * and leaves it, and Board begins by checking which notices have been read by then.
 */
using Pelso.Engine.Platform;
using Pelso.Playtest.Samples;
using Pelso.Scene.Dialog.Announcement;
using Pelso.Scene.Dialog.Carousel;

namespace Pelso.Playtest.Roads;

/// <summary>Help and news are paged through, and the notice board is read to its end.</summary>
sealed class NoticesRoad : Road
{
    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        var token = Backdrop.Create().Token;
        await Help(walk, token);
        await News(walk, token);
        await Board(walk, token);
    });

    static async Task Help(Walk walk, CancellationToken token)
    {
        var help = new Guide().Help(1).Play(token);
        await walk.Dialog<CarouselDialog>();
        Walk.Expect(!walk.IsShown("closeButton") && !walk.IsShown("prevButton"));
        // Going back on the first page does not close the help but leads to its last page, where
        // the close button appears. The same step on the last page, at the end of this method,
        // does close it.
        await walk.Back();
        await walk.Stop("last page", "closeButton");
        await walk.Drag("swipes", new(30, 0));
        await walk.Driver.Drag(new(500, 480), new(800, 480), 20);
        // The next button is missing on the last page, so its absence proves that neither drag has
        // turned back to an earlier one.
        Walk.Expect(!walk.IsShown("nextButton"), "neither a short nor a slow drag to turn the page");
        await walk.Drag("swipes", new(200, 0));
        await walk.Tap("nextButton");
        await walk.Back();
        await walk.Until(() => help.IsCompleted, "close the help");
    }

    static async Task News(Walk walk, CancellationToken token)
    {
        var news = CarouselDialog.OpenAnnoucementCarouselDialog([2, 11], token);
        await walk.Dialog<CarouselDialog>();
        // The swipe goes on to notice 11 and the button returns to notice 2. The toggle therefore
        // hides the page in view, and the result lists 2 alone.
        await walk.Drag("swipes", new(-200, 0));
        await walk.Tap("prevButton");
        await walk.Tap("toggle");
        await walk.Tap("closeButton");
        Walk.Expect(await news is { IsHide: true, IdList: [2] });

        news = CarouselDialog.OpenAnnoucementMultiCarouselDialog(1, token);
        await walk.Tap("toggle");
        await walk.Tap("見に行く");
        // The toggle was on, but leaving by the link drops it: nothing is hidden and no list is
        // given.
        Walk.Expect(await news is { IsHide: false, IdList: null });
        await walk.Stop("a notice by its link", "調査へ");
        await walk.Back();
        await walk.Dialog<AnnouncementDialog>();
        await walk.Tap("linkObjBanner/imageBanner", 2);
        await walk.Until(static () => Walk.IsAtRest && DialogManager.Waiting.Count == 0, "leave the board by a banner");
        Walk.Expect(walk.Game.Browsed is ["/pages/news"]);
    }

    static async Task Board(Walk walk, CancellationToken token)
    {
        // These were marked as read by the visit to the board at the end of News, so this check
        // fails if Board runs alone.
        Walk.Expect(ReadAnnouncements.Load() is [4, 1, 11], "the pinned ones and the newest to be read");
        var board = AnnouncementDialog.Open(token);
        await walk.Dialog<AnnouncementDialog>();
        await walk.Tap("buttonTabMaintenance");
        await walk.Stop("maintenance", static () => Walk.All<AnnouncementDialogViewPanel>().Count == 2);
        await walk.Tap("buttonTabAll");
        // Rows count as read when they pass the middle of the list, hence single notches instead
        // of one long scroll that could jump over some.
        for (var notch = 0; notch < 15; notch++) await walk.Driver.Scroll(Driver.Middle(walk.Driver.Find("scrollRect")!), -1);
        Walk.Expect(ReadAnnouncements.Load().Count == new AnnouncementDialogModelCollection().AnnouncementModelAllList.Count, "every row to pass the middle");

        await walk.Tap("いつもの廊下ガシャについて");
        await walk.Stop("page", "ガシャへ");
        await walk.Tap("ガシャへ");
        Walk.Expect((await board).NextAction != null);
    }
}
