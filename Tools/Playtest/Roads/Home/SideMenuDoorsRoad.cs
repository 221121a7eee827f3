/*
 * Travels through the screens with the side menu as the only door, and checks after each jump that
 * the screen just left is noted as the way back. Jump opens the menu, taps and waits until the new
 * screen is free, which the next Jump needs. Glance works inside a menu that is already open.
 */
using Pelso.Scene.Dialog.HomeSetting;
using Pelso.Scene.Dialog.Inquiry;
using Pelso.Scene.Dialog.Other;

namespace Pelso.Playtest.Roads;

/// <summary>From screen to screen by the side menu alone; the way back is always the screen on which it was opened.</summary>
sealed class SideMenuDoorsRoad : Road
{
    /// <summary>
    /// The order counts: each door is opened from the screen of the door before it, and the first
    /// one from home.
    /// </summary>
    static readonly (string Button, SceneType Scene)[] Doors =
    [
        ("storyButton", SceneType.StorySelect), ("battleButton", SceneType.StandardBattleLevel), ("researchButton", SceneType.ResearchDeck),
        ("gashaButton", SceneType.GashaTop), ("torixButton", SceneType.TorixTop), ("dearnessButton", SceneType.DearnessTop),
        ("exchangeButton", SceneType.ExchangeList), ("missionButton", SceneType.MissionList), ("itemButton", SceneType.ItemList),
        ("albumButton", SceneType.AlbumList), ("honorButton", SceneType.HonorList), ("profileButton", SceneType.PlayerProfileTop),
        ("friendButton", SceneType.FriendList),
    ];

    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        await walk.GoHome();
        foreach (var (button, scene) in Doors)
        {
            // Has to be read before the jump, which changes the current scene.
            var from = SceneManager.CurrentSceneType;
            await Jump(walk, button, scene);
            Walk.Expect(SceneManager.CurrentInterruptSceneInfo?.SceneType == from);
        }
        // The friend list was opened from the profile, the door before it, so the back button must
        // lead there.
        await walk.Tap("backButton");
        await walk.Enter(SceneType.PlayerProfileTop);
        await Jump(walk, "bannerButton", SceneType.ClassEvent);
        await Jump(walk, "homeButton", SceneType.HomeTop);

        await walk.OpenSideMenu();
        await Glance<HomeSettingDialog>(walk, "homeSettingButton");
        await Glance<InquiryDialog>(walk, "contactButton");
        await Glance<OtherDialog>(walk, "otherButton");
        await walk.Tap("titleBackButton");
        await walk.ReachTitle();
    });

    static async Task Jump(Walk walk, string button, SceneType scene)
    {
        await walk.OpenSideMenu();
        await walk.Tap("SideMenu/" + button);
        await walk.Enter(scene);
    }

    /// <summary>
    /// The back key closes the dialog alone and leaves the menu open, so several glances can follow
    /// one another after a single OpenSideMenu.
    /// </summary>
    static async Task Glance<TDialog>(Walk walk, string button) where TDialog : IDialog
    {
        await walk.Tap(button);
        await walk.Dialog<TDialog>();
        await walk.Back();
    }
}
