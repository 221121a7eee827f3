namespace Pelso.Scene.Dialog.ChaostoneList;

public static class ChaostoneListDialogDefines
{
    public enum ClickActionType { None, SortDialog, FilterDialog, OrderToggle, Chaostone, ChaostoneDetail, Rental }

    /// <summary>How a stone stands to the deck that is being edited.</summary>
    public enum ChaostoneStatus { None, Setting, Remove, Disable, Same }
}
