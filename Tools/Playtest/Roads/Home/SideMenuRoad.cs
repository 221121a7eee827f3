/*
 * Uses the side menu above the home screen, from linking an account to jumping away. The account
 * must be linked first, because the second pass through BeginLinkage depends on it to reach the
 * dialogs that unlink. After that the menu is closed by the back key, by answering the options and
 * by a jump, and is opened again in between.
 */
using Pelso.Scene.Dialog.Help;
using Pelso.Scene.Dialog.Option;
using Pelso.Scene.StorageMenu;
using Pelso.SystemManager.HttpRequest.Linkage;

namespace Pelso.Playtest.Roads;

/// <summary>The side menu: an account is linked and unlinked above it, it closes in three ways, and a jump notes the way back.</summary>
sealed class SideMenuRoad : Road
{
    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        await walk.GoHome();
        await walk.OpenSideMenu();
        await walk.Stop("menu");

        await BeginLinkage(walk);
        await walk.Stop("sign-in", "Submit");
        await walk.Fill("Input", "wanderer");
        await walk.Tap("Submit");
        await walk.Answer<LinkageRegisteredDialog>();
        // Asked of the server anew, so the check does not rest on what the dialogs say.
        Walk.Expect((await APILinkageCheck.Request(default)).IsLinkage);

        // The same button now leads to LinkageTransferedDialog instead of the sign-in, as the
        // account is linked.
        await BeginLinkage(walk);
        await walk.Answer<LinkageTransferedDialog>(1);
        await walk.Answer<TextDialogM>(1);
        await walk.Answer<LinkageCancelConfirmDialog>(1);
        await walk.Answer<TextDialogS>();
        Walk.Expect(!(await APILinkageCheck.Request(default)).IsLinkage);

        await walk.Tap("helpButton");
        await walk.Dialog<HelpDialog>();
        await walk.Back();
        await walk.Wait(1);
        // The first back key takes away only the help; it needs a second one to close the menu.
        Walk.Expect(HomeWalk.IsMenuOpen);
        await walk.Back();
        await walk.Until(static () => !HomeWalk.IsMenuOpen, "close by the back key", 1);

        await walk.OpenSideMenu();
        await walk.Tap("systemButton");
        await walk.Answer<OptionDialog>();
        Walk.Expect(!HomeWalk.IsMenuOpen);

        await walk.OpenSideMenu();
        await walk.Tap("itemButton");
        await walk.Until(static () => SceneManager.CurrentSceneType != SceneType.HomeTop && !HomeWalk.IsMenuOpen, "jump");
        Walk.Expect(SceneManager.CurrentInterruptSceneInfo?.SceneType == SceneType.HomeTop);
    });

    /// <summary>
    /// Passes the two questions common to both cases and stops before the dialog that depends on
    /// whether the account is linked.
    /// </summary>
    static async Task BeginLinkage(Walk walk)
    {
        await walk.Tap("linkageButton");
        await walk.Answer<TextDialogS>(1);
        await walk.Answer<LinkageNoticeDialog>(1);
    }
}
