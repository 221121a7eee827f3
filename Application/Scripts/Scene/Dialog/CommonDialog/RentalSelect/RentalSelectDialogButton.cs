/*
 * Gives the generic action button the stone picker's own actions.
 */
namespace Pelso.Scene.Dialog.RentalSelect;

public sealed class RentalSelectDialogButton : ActionButton<RentalSelectDialogDefines.ButtonActionType>;
