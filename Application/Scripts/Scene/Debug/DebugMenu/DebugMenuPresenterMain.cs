using Pelso.Scene.Dialog;
using Pelso.Scene.Home.HomeTop;
using Pelso.Scene.Title.TitleTop;
using Pelso.SystemManager.HttpRequest.Transfer;
using Pelso.SystemManager.HttpRequest.Tutorial;
using static Pelso.Scene.Debug.DebugMenu.DebugMenuDefines;

namespace Pelso.Scene.Debug.DebugMenu;

public sealed class DebugMenuPresenterMain(Roles roles, DebugMenuScene.SceneArgs sceneArgs) : PresenterBase(roles)
{
    const DialogButtonSEType Silent = DialogButtonSEType.None;

    static readonly Func<WebViewDialogBase.DialogArgs, CancellationToken, Task>[] WebViews =
        [WebViewDialogS.Open, WebViewDialogM.Open, WebViewDialogL.Open, WebViewDialogW.Open, WebViewDialogEX.Open];

    readonly DebugMenuModelResearchBattle _modeResearchBattle = roles.Model<DebugMenuModelResearchBattle>();
    readonly DebugMenuViewMainMenu _viewMainMenu = roles.View<DebugMenuViewMainMenu>();
    readonly DebugMenuResearchBattleView _viewResearchBattle = roles.View<DebugMenuResearchBattleView>();
    readonly DebugMenuViewTransfer _viewTransfer = roles.View<DebugMenuViewTransfer>();
    readonly DebugMenuWebViewView _viewWebView = roles.View<DebugMenuWebViewView>();

    public override Task Prepare(CancellationToken cancellationToken)
    {
        var menu = _viewMainMenu;
        Bind(menu.OnClickHomeTopButton, HomeTopScene.ToNextScene, Silent);
        Bind(menu.OnClickTitleTopButton, TitleTopScene.ToNextScene, Silent);
        Bind(menu.OnClickDebugBootButton, DebugBootScene.ToNextScene, Silent);
        Bind(menu.OnClickResearchBattleButton, () => menu.Move(MenuType.ResearchBattle), Silent);
        Bind(menu.OnClickTransferButton, () => menu.Move(MenuType.Transfer), Silent);
        Bind(menu.OnClickWebViewTestButton, () => menu.Move(MenuType.WebView), Silent);
        Bind(menu.OnClickMainTutorialSkipButton, SkipMainTutorial, Silent);
        Bind(menu.OnNotificationTestButton, DebugMenuModelNotificationTest.TestNotification, Silent);
        Bind(menu.OnClickPageBack, () => menu.Move(MenuType.MenuTop), DialogButtonSEType.Cancel);
        Bind(_viewTransfer.OnClickExecuteTransferButton, ExecuteTransfer);
        Bind(_viewResearchBattle.OnClickMove, () => _modeResearchBattle.TaskMoveResearchBattle(Token), DialogButtonSEType.Confirm);
        foreach (var (size, open) in WebViews.Index())
            Bind(_viewWebView.OnClickSize(size), () => open(new("", DialogButtonType.None, DialogButtonType.Single, [("", _viewWebView.GetUrl())],
                [(StringManager.GetDialogStringClose(), SoundManager.PlaySeCancel)], [DialogButtonColor.Gray]), Token));

        menu.SetPlayerTools(!sceneArgs.IsTitle);
        menu.Move(sceneArgs.DefaultMenuType);
        if (sceneArgs.IsTitle) return Task.CompletedTask;
        _viewWebView.SetUrl(ServerDataManager.GetInfoConfigURLTermsOfService());
        _modeResearchBattle.Initialize(sceneArgs.ResearchBattleChaostoneModel);
        _viewResearchBattle.Show(_modeResearchBattle);
        return Task.CompletedTask;
    }

    async Task ExecuteTransfer()
    {
        if (!long.TryParse(_viewTransfer.OpenId, out var openId)) return;
        using (ScreenTapManager.HoldTap()) await APITransferDebugExecute.Request(openId, Token);
        await BootManager.RebootApplication();
    }

    async Task SkipMainTutorial()
    {
        if (!DomainModelManager.IsReady || DomainModelManager.GetUserStatusModel().IsMainTutorialEnd) return;
        using (ScreenTapManager.HoldTap()) await APITutorialMainSkip.Request(CMainTutorialProgress.TutorialEnd, Token);
    }
}
