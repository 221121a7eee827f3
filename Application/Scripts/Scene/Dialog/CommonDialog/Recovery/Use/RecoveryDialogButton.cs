/*
 * Lets a button of the use dialog be found by its action and argument together.
 */
namespace Pelso.Scene.Dialog;

public sealed class RecoveryDialogButton : ActionButton<RecoveryDialogDefines.ButtonActionType>
{
    public bool IsTypeMatch(RecoveryDialogDefines.ButtonActionType action, int arg) => ButtonActionType == action && Arg == arg;
    public void SetDisable(bool isDisable) => SetEnable(!isDisable);
}
