/*
 * Names the spots whose rectangle the guide asks for.
 */
namespace Pelso.Scene.Dialog.RentalSelect.Tutorial;

public static class RentalSelectTutorialDefines
{
    public enum UnMaskType { None, Rental }
}
