/*
 * Plays one birthday morning at home in a single pass, fixed by the clock in Setup. Each part
 * leaves the home screen free of dialogs for the next: first the queue on entry is cleared, then
 * come the hero's lines, the bare room, the voices and the two refills. Leaving for another scene
 * and coming back is the last part, as it tests what a second entry opens.
 */
using Pelso.Scene.Dialog.Announcement;
using Pelso.Scene.Dialog.Carousel;
using Pelso.Scene.Home.HomeTop;

namespace Pelso.Playtest.Roads;

/// <summary>A hero's birthday at home: the news, his lines, the bare room, the limited voices, the refills; at the second visit the news stay away.</summary>
sealed class HomeRoad : Road
{
    public override Setup Setup => new() { Now = Setup.At(2026, 7, 20, hour: 9) };

    /// <summary>
    /// Takes the first text of the first balloon, and throws when no balloon is on screen.
    /// </summary>
    static string Said => Walk.All<HomeTopBalloonView>()[0].Object.GetComponentsInChildren<Text>().First().Value;

    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        HomeTopScene.ToNextScene();
        await walk.Dialog<CarouselDialog>();
        // Other dialogs may lie before the news and are closed one by one; an empty queue ends the
        // loop too, and the wait below then decides.
        while (!Walk.IsOpen<AnnouncementDialog>() && DialogManager.Waiting.Count > 0)
        {
            await walk.Back();
            await walk.Wait(1);
        }
        await walk.Dialog<AnnouncementDialog>();
        await walk.PassNews();
        await walk.Stop("birthday line");
        Walk.Expect(Said.Contains("ひとつ年上"));

        var before = Said;
        await walk.Tap("touchArea");
        await walk.Stop("answer", () => Said != before, 2);
        // The answer becomes the new mark, so the next change can only be a line spoken without a
        // tap.
        before = Said;
        await walk.Stop("left alone", () => Said != before, 62);

        await walk.Tap("buttonRightArrow");
        await walk.Tap("fullScreenButton");
        // One reachable element means that the other buttons are gone. A tap on the screen ends
        // this first view, the back key the second.
        await walk.Stop("bare room", () => Walk.IsAtRest && walk.Reachable().Count == 1);
        await walk.TapScreen();
        await walk.Wait(1);
        await walk.Tap("fullScreenButton");
        await walk.Until(() => Walk.IsAtRest && walk.Reachable().Count == 1, "see the bare room again");
        await walk.Back();

        await walk.Tap("voiceButton");
        await walk.Dialog<LimitedVoiceDialog>();
        // One hero alone leaves nothing to choose.
        Walk.Expect(Walk.All<LimitedVoiceDialogIconView>().Count == 0 && walk.IsShown("voiceButtons.1"));
        await walk.Answer<LimitedVoiceDialog>();

        await walk.Tap("rp/plus");
        await walk.Answer<RecoveryItemListDialogRp>();
        await walk.Tap("bp/plus");
        await walk.Answer<RecoveryItemListDialogBp>();

        await walk.Tap("gachaButton");
        await walk.Until(static () => SceneManager.CurrentSceneType != SceneType.HomeTop && !SceneManager.IsMoving, "leave");
        HomeTopScene.ToNextScene();
        await walk.Scene(SceneType.HomeTop);
        await walk.Wait(2);
        Walk.Expect(DialogManager.Waiting.Count == 0);
    });
}
