/*
 * Names the actions, confirm states and endings of the use dialog; None means cancelled.
 */
namespace Pelso.Scene.Dialog;

public static class RecoveryDialogDefines
{
    public enum ButtonActionType { MinMax, IncreamentDecrement, TransactionsLaw }
    public enum ConfirmButtonType { Normal, Buy, Disable }
    public enum DialogCloseType { None, Refresh, AllClose, DisplayShop }
}
