/*
 * Connects the pages of the debug menu with the models behind them. Prepare binds the main menu
 * and the transfer page directly, while the research battle and web view pages are joined to their
 * models by callbacks in both directions. What is left after that is done only when the menu was
 * not opened from the title. Changes of page go through the main menu view's Move.
 */
using static Pelso.Scene.Debug.DebugMenu.DebugMenuDefines;

namespace Pelso.Scene.Debug.DebugMenu;

public sealed class DebugMenuPresenterMain(Roles roles, DebugMenuScene.SceneArgs sceneArgs) : PresenterBase(roles)
{
    /// <summary>
    /// Given to the main menu's buttons; the back button of the transfer page has the cancel sound
    /// instead.
    /// </summary>
    const DialogButtonSEType Silent = DialogButtonSEType.None;

    readonly DebugMenuModelScene _modelScene = roles.Model<DebugMenuModelScene>();
    readonly DebugMenuModelResearchBattle _modeResearchBattle = roles.Model<DebugMenuModelResearchBattle>();
    readonly DebugMenuModelTutorialSkip _modelTutorialSkip = roles.Model<DebugMenuModelTutorialSkip>();
    readonly DebugMenuModelTransfer _modelTransfer = roles.Model<DebugMenuModelTransfer>();
    readonly DebugMenuModelNotificationTest _modelNotificationTest = roles.Model<DebugMenuModelNotificationTest>();
    readonly DebugMenuModelWebView _modelWebView = roles.Model<DebugMenuModelWebView>();
    readonly DebugMenuViewMainMenu _viewMainMenu = roles.View<DebugMenuViewMainMenu>();
    readonly DebugMenuResearchBattleView _viewResearchBattle = roles.View<DebugMenuResearchBattleView>();
    readonly DebugMenuViewTransfer _viewTransfer = roles.View<DebugMenuViewTransfer>();
    readonly DebugMenuWebViewView _viewWebView = roles.View<DebugMenuWebViewView>();

    public override Task Prepare(CancellationToken cancellationToken)
    {
        BindMenu(_viewMainMenu);
        // OpenId is read at the tap, so the transfer uses what the page holds then.
        Bind(_viewTransfer.OnClickExecuteTransferButton, () => _modelTransfer.ExecuteTransfer(_viewTransfer.OpenId, Token));
        Bind(_viewTransfer.OnClickBack, () => _viewMainMenu.Move(MenuType.MenuTop), DialogButtonSEType.Cancel);
        // These models get the menu's Move itself, so they can change the page without knowing the
        // view.
        foreach (var model in new IDebugMenuModel[] { _modeResearchBattle, _modelWebView }) model.ActionMove = _viewMainMenu.Move;
        _modeResearchBattle.ActionSetLevels = _viewResearchBattle.SetLevels;
        _viewResearchBattle.SetButtonAction(_modeResearchBattle.ButtonAction);
        // Passed as a function, not as a text, so the model can ask for the address as it stands
        // at that time.
        _modelWebView.FuncGetUrlText = _viewWebView.GetUrl;
        _modelWebView.Initialize(Token);
        _viewWebView.SetAction(_modelWebView.ButtonAction);
        // From the title, no terms of service address is filled in and the research battle gets no
        // starting stone.
        if (sceneArgs.IsTitle) return Task.CompletedTask;

        _viewWebView.SetUrl(ServerDataManager.GetInfoConfigURLTermsOfService());
        _modeResearchBattle.Initialize(sceneArgs.ResearchBattleChaostoneModel, Token);
        // An index of 0 or below leaves the list where it stands.
        if (_modeResearchBattle.SelectedCharaIndex > 0) _viewResearchBattle.SetScrollRectTargetIndex(_modeResearchBattle.SelectedCharaIndex);
        return Task.CompletedTask;
    }

    void BindMenu(DebugMenuViewMainMenu menu)
    {
        Bind(menu.OnClickHomeTopButton, _modelScene.MoveToHomeTop, Silent);
        Bind(menu.OnClickTitleTopButton, _modelScene.MoveToTitleTop, Silent);
        Bind(menu.OnClickDebugBootButton, _modelScene.MoveToDebugBoot, Silent);
        Bind(menu.OnClickResearchBattleButton, () => menu.Move(MenuType.ResearchBattle), Silent);
        Bind(menu.OnClickTransferButton, () => menu.Move(MenuType.Transfer), Silent);
        Bind(menu.OnClickWebViewTestButton, () => menu.Move(MenuType.WebView), Silent);
        Bind(menu.OnClickMainTutorialSkipButton, () => _modelTutorialSkip.SkipMainTutorial(Token), Silent);
        Bind(menu.OnNotificationTestButton, _modelNotificationTest.TestNotification, Silent);
        // The player tools are turned on only away from the title.
        menu.SetPlayerTools(!sceneArgs.IsTitle);
        menu.SetControlView([_viewResearchBattle, _viewTransfer, _viewWebView]);
        // Follows SetControlView, so that the view has its pages before it is asked to show the
        // starting one.
        menu.Move(sceneArgs.DefaultMenuType);
    }
}
