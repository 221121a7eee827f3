/*
 * Holds the views of the developers' menu, which expose clicks as observables and typed text as
 * strings and leave the work to their subscribers. The main view picks one page out of an array by
 * menu type. The research battle view goes further: it reads its lists from the model, writes each
 * choice back and draws itself again.
 */
using OskorUI.ColorManagement;
using static Pelso.Scene.Debug.DebugMenu.DebugMenuDefines;

namespace Pelso.Scene.Debug.DebugMenu;

public sealed class DebugMenuViewMainMenu : ViewBase
{
    /// <summary>
    /// The order counts: a page's place in the array is the integer value of its MenuType.
    /// </summary>
    [Field] SceneObject[] _pages = null!;
    [Field] OskorButton _pageBack = null!;
    [Field] OskorButton _homeTopButton = null!;
    [Field] OskorButton _titleTopButton = null!;
    [Field] OskorButton _debugBootButton = null!;
    [Field] OskorButton _researchBattleButton = null!;
    [Field] OskorButton _transferButton = null!;
    [Field] OskorButton _mainTutorialSkipButton = null!;
    [Field] OskorButton _webViewTestButton = null!;
    [Field] OskorButton _notificationTestButton = null!;

    public Observable<Unit> OnClickHomeTopButton => _homeTopButton.OnClickAsObservable();
    public Observable<Unit> OnClickTitleTopButton => _titleTopButton.OnClickAsObservable();
    public Observable<Unit> OnClickDebugBootButton => _debugBootButton.OnClickAsObservable();
    public Observable<Unit> OnClickResearchBattleButton => _researchBattleButton.OnClickAsObservable();
    public Observable<Unit> OnClickTransferButton => _transferButton.OnClickAsObservable();
    public Observable<Unit> OnClickMainTutorialSkipButton => _mainTutorialSkipButton.OnClickAsObservable();
    public Observable<Unit> OnClickWebViewTestButton => _webViewTestButton.OnClickAsObservable();
    public Observable<Unit> OnNotificationTestButton => _notificationTestButton.OnClickAsObservable();
    public Observable<Unit> OnClickPageBack => _pageBack.OnClickAsObservable();

    /// <summary>
    /// One flag for the four tools that need a signed-in player. The title, boot, transfer and web
    /// view buttons are left as they are.
    /// </summary>
    public void SetPlayerTools(bool hasPlayer) =>
        _homeTopButton.Interactable = _researchBattleButton.Interactable = _mainTutorialSkipButton.Interactable = _notificationTestButton.Interactable = hasPlayer;

    public void Move(MenuType menuType)
    {
        // Just the page whose place equals the enum value stays active: a type with value 2 shows
        // _pages[2] and hides the others. A value past the end of the array hides them all.
        foreach (var (place, page) in _pages.Index()) page.SetActive(place == (int)menuType);
        _pageBack.Object.SetActive(menuType != MenuType.MenuTop);
    }
}

public sealed class DebugMenuViewTransfer : ViewBase
{
    [Field] InputField _openIdInputField = null!;
    [Field] OskorButton _executeTransferButton = null!;

    /// <summary>
    /// The raw text of the field; nothing here checks that it is a number.
    /// </summary>
    public string OpenId => _openIdInputField.Value;
    public Observable<Unit> OnClickExecuteTransferButton => _executeTransferButton.OnClickAsObservable();
}

public sealed class DebugMenuWebViewView : ViewBase
{
    [Field] InputField _urlText = null!;
    [Field] OskorButton[] _sizeButtons = null!;

    /// <summary>
    /// The place must lie within _sizeButtons, since it is used as an index without a check.
    /// </summary>
    public Observable<Unit> OnClickSize(int place) => _sizeButtons[place].OnClickAsObservable();
    public string GetUrl() => _urlText.Value;
    public void SetUrl(string url) => _urlText.Value = url;
}

public sealed class DebugMenuResearchBattleView : ViewBase
{
    [Field] IconGrid[] _lists = null!;
    [Field] OskorButton _buttonMove = null!;

    public Observable<Unit> OnClickMove => _buttonMove.OnClickAsObservable();

    /// <summary>
    /// Draws everything from the model's present state, so it can be called again after any change
    /// and keeps no selection of its own.
    /// </summary>
    public void Show(DebugMenuModelResearchBattle choice)
    {
        _buttonMove.Interactable = choice.CanMove;
        // A list's place in _lists is the level given to Options, IsChosen and Choose, so the
        // array must follow the model's order of levels.
        foreach (var (level, list) in _lists.Index())
            list.Show<(object Value, string Text), DebugMenuResearchBattleButton>(choice.Options(level), (button, option, token) =>
            {
                button.Set(option.Text, choice.IsChosen(level, option.Value));
                // Bound to the token handed in for this button, not to one of the whole view,
                // because Show binds again on each redraw.
                button.OnClick.Bind(() =>
                {
                    choice.Choose(level, option.Value);
                    // A choice can change what other levels offer and whether the move is allowed,
                    // so all lists are drawn again, not just the one pressed.
                    Show(choice);
                }, token);
                return Task.CompletedTask;
            }, keepsPlace: true).Forget("choices");
    }
}

public sealed class DebugMenuResearchBattleButton : Component
{
    [Field] OskorButton _button = null!;
    [Field] Text _text = null!;
    [Field] OskorColorSetController _colorSet = null!;

    public Observable<Unit> OnClick => _button.OnClickAsObservable();

    /// <summary>
    /// Colour set 1 marks the chosen button and 0 the rest, so the controller needs its sets in
    /// that order.
    /// </summary>
    public void Set(string text, bool isSelect) => (_text.Value, _colorSet.applyingColorSetIndex) = (text, isSelect ? 1 : 0);
}
