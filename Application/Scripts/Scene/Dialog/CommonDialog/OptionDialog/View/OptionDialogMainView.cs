/*
 * Shows one of the three tab bodies; SelectTab sets all three on each call, so the one shown
 * before is hidden by the same call.
 */
namespace Pelso.Scene.Dialog.Option;

public sealed class OptionDialogMainView : ViewBase
{
    [Field] SceneObject _advTab = null!;
    [Field] SceneObject _messageTab = null!;
    [Field] SceneObject _systemTab = null!;

    public void SelectTab(OptionDialogCommon.TabType tab)
    {
        _advTab.SetActive(tab == OptionDialogCommon.TabType.Adv);
        _messageTab.SetActive(tab == OptionDialogCommon.TabType.Message);
        _systemTab.SetActive(tab == OptionDialogCommon.TabType.System);
    }
}
