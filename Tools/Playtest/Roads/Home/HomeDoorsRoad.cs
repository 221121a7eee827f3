/*
 * Tries the doors of the home screen, one at a time. The presents and the notices open as dialogs
 * and are closed by the back key, while the buttons in the table change the scene and are left by
 * the header's back button. Each round must end at home, since the next button is found only
 * there.
 */
using Pelso.Scene.Dialog.Announcement;
using Pelso.Scene.Dialog.PresentBox;

namespace Pelso.Playtest.Roads;

/// <summary>Every button of the home screen leads to its screen, and the header's back button leads home again.</summary>
sealed class HomeDoorsRoad : Road
{
    /// <summary>
    /// Two different buttons lead to GashaTop, so the scene does not identify the button.
    /// </summary>
    static readonly (string Button, SceneType Scene)[] Doors =
    [
        ("missonButton", SceneType.MissionList), ("storyButton", SceneType.StorySelect), ("battleButton", SceneType.StandardBattleLevel),
        ("researchButton", SceneType.ResearchDeck), ("bannerButton", SceneType.ClassEvent), ("torixButton", SceneType.TorixTop),
        ("dearnessButton", SceneType.DearnessTop), ("gachaButton", SceneType.GashaTop), ("buttonBanner", SceneType.GashaTop),
    ];

    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        await walk.GoHome();
        await walk.Tap("presentButton");
        await walk.Dialog<PresentBoxDialog>();
        await walk.Back();
        await walk.Tap("noticeButton");
        await walk.Dialog<AnnouncementDialog>();
        await walk.Back();
        foreach (var (button, scene) in Doors)
        {
            await walk.Tap(button);
            await walk.Enter(scene);
            await walk.Tap("backButton");
            await walk.Enter(SceneType.HomeTop);
        }
    });
}
