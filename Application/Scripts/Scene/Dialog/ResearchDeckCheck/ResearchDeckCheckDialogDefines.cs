/*
 * Names what a tap in the deck check dialog asks for.
 */
namespace Pelso.Scene.Dialog.ResearchDeckCheck;

public static class ResearchDeckCheckDialogDefines
{
    public enum ButtonAction { None, CardDetail, ChaostoneDetail, Execute }
}
