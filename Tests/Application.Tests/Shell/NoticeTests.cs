/*
 * Plays the real game to check that a notice hides while a dialog is open and returns once it is
 * closed. The notice is registered at home and tapped to open the dialog, and its visibility is
 * then read from the scene.
 */
using Pelso.Engine.Interface;
using Pelso.Playtest.Roads;
using Pelso.Scene.Dialog;

namespace Pelso.Application.Tests.Shell;

public sealed class NoticeTests
{
    [Fact]
    public void A_notice_steps_back_for_a_dialog_and_comes_again_when_that_has_gone()
    {
        using var game = new PlayedGame(new());
        game.Play(static async walk =>
        {
            await walk.GoHome();
            NotificationManager.RegisterNotification(new NotificationInfo(CNotificationContentId.VoiceOpenMultiple, null));
            await walk.Until(static () => IsSeen, "see the notice");
            await walk.Wait(2);
            await walk.Tap("noticeButton");
            await walk.Until(static () => Walk.All<DialogFrame>().Count > 1, "open a dialog");
            // Looks in each frame for five seconds of game time, so that even a short flash of the
            // notice fails.
            for (var end = Clock.Time + 5; Clock.Time < end; await Frames.Next()) Assert.False(IsSeen);
            await walk.Back();
            await walk.Until(static () => IsSeen, "see the notice again");
            await walk.Wait(2);
            Assert.True(IsSeen);
            await walk.Until(static () => !NotificationManager.IsNotifying, "see it go", 2);
        });
    }

    /// <summary>
    /// The pattern matches exactly one notice view; with none or two this is false.
    /// </summary>
    static bool IsSeen => Walk.All<NotificationDialogViewMain>() is [var notice] && notice.Object.GetComponentInParent<CanvasGroup>()!.Alpha > 0;
}
