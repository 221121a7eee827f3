/*
 * Offers the menu's buttons as click streams and switches between the top menu and its pages.
 * SetControlView supplies the pages, and Move then asks each one for its MenuType to decide which
 * is shown.
 */
using static Pelso.Scene.Debug.DebugMenu.DebugMenuDefines;

namespace Pelso.Scene.Debug.DebugMenu;

public sealed class DebugMenuViewMainMenu : ViewBase
{
    [Field] SceneObject _objectMenu = null!;
    [Field] OskorButton _homeTopButton = null!;
    [Field] OskorButton _titleTopButton = null!;
    [Field] OskorButton _debugBootButton = null!;
    [Field] OskorButton _researchBattleButton = null!;
    [Field] OskorButton _transferButton = null!;
    [Field] OskorButton _mainTutorialSkipButton = null!;
    [Field] OskorButton _webViewTestButton = null!;
    [Field] OskorButton _notificationTestButton = null!;

    /// <summary>
    /// Empty until SetControlView is called; a Move before that affects the top menu alone.
    /// </summary>
    List<IDebugMenuView> _debugMenuInterfaceViews = [];

    public Observable<Unit> OnClickHomeTopButton => _homeTopButton.OnClickAsObservable();
    public Observable<Unit> OnClickTitleTopButton => _titleTopButton.OnClickAsObservable();
    public Observable<Unit> OnClickDebugBootButton => _debugBootButton.OnClickAsObservable();
    public Observable<Unit> OnClickResearchBattleButton => _researchBattleButton.OnClickAsObservable();
    public Observable<Unit> OnClickTransferButton => _transferButton.OnClickAsObservable();
    public Observable<Unit> OnClickMainTutorialSkipButton => _mainTutorialSkipButton.OnClickAsObservable();
    public Observable<Unit> OnClickWebViewTestButton => _webViewTestButton.OnClickAsObservable();
    public Observable<Unit> OnNotificationTestButton => _notificationTestButton.OnClickAsObservable();

    /// <summary>
    /// Covers the four tools that need a player; the title, boot, transfer and web view buttons
    /// keep their state.
    /// </summary>
    public void SetPlayerTools(bool hasPlayer) =>
        _homeTopButton.Interactable = _researchBattleButton.Interactable = _mainTutorialSkipButton.Interactable = _notificationTestButton.Interactable =
            hasPlayer;

    /// <summary>
    /// Keeps the caller's list itself, so pages added to it later are switched by Move as well.
    /// </summary>
    public void SetControlView(List<IDebugMenuView> pages) => _debugMenuInterfaceViews = pages;

    public void Move(MenuType menuType)
    {
        // Pages are matched by their own MenuType, so their order in the list does not matter.
        // Move(MenuType.Transfer) activates the transfer page, and the next line hides the top
        // menu.
        foreach (var page in _debugMenuInterfaceViews) page.SetActive(page.MenuType == menuType);
        _objectMenu.SetActive(menuType == MenuType.MenuTop);
    }
}
