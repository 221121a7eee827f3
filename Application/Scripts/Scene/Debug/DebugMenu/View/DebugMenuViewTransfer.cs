/*
 * Presents the transfer page, passing on the typed id and the clicks on its two buttons.
 */
using static Pelso.Scene.Debug.DebugMenu.DebugMenuDefines;

namespace Pelso.Scene.Debug.DebugMenu;

public sealed class DebugMenuViewTransfer : ViewBase, IDebugMenuView
{
    [Field] InputField _openIdInputField = null!;
    [Field] OskorButton _executeTransferButton = null!;
    [Field] OskorButton _buttonBack = null!;

    public MenuType MenuType => MenuType.Transfer;
    /// <summary>
    /// Unchecked text; DebugMenuModelTransfer parses it and ignores what is not a number.
    /// </summary>
    public string OpenId => _openIdInputField.Value;
    public Observable<Unit> OnClickExecuteTransferButton => _executeTransferButton.OnClickAsObservable();
    public Observable<Unit> OnClickBack => _buttonBack.OnClickAsObservable();

    public void SetActive(bool isActive) => Object.SetActive(isActive);
}
