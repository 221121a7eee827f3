namespace Pelso.Scene.Dialog.SortFilterWithTab;

/// <summary>The model of a list that feeds the arguments of the tabbed dialog.</summary>
public interface ISortFilterWithTabDialogArgs
{
    int SortType { get; }
    List<(int Category, long Bits)> FilterList { get; }
    int GetFilterResult(int sortBit, List<(int Category, long Bits)> filters);
}
