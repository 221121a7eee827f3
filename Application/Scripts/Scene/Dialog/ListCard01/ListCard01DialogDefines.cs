/*
 * Names the kinds of card list; they start at 1, so an unset value matches none.
 */
namespace Pelso.Scene.Dialog.ListCard01;

public static class ListCard01DialogDefines
{
    public enum DialogType { CharacterExtract = 1, WithoutCard, All, Tutorial }
}
