namespace Pelso.Scene.Dialog.ChrList;

public static class ChrListDialogDefines
{
    public const int CHARACTER_MAX_COL = 4;

    public enum ButtonActionType { None, Class, CharacterSelect, Arrow, Switch }

    /// <summary>Placed elsewhere, the edited slot's own, or free; also the number of the cell's colour set.</summary>
    public enum CharacterStatus { Setting, Remove, None }
}
