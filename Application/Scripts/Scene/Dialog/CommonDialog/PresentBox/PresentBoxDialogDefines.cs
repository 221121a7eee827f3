/*
 * Holds one enum of button actions, numbered from Confirm as 0 to Filter as 5.
 */
namespace Pelso.Scene.Dialog;

public static class PresentBoxDialogDefines
{
    public enum ButtonAction { Confirm, Detail, OrderToggle, TutorialConfirm, Sort, Filter }
}
