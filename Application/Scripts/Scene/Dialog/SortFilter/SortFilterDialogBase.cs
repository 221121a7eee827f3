namespace Pelso.Scene.Dialog.SortFilter;

/// <summary>Edits one list's sort or its filter. It knows nothing of the list's entries.</summary>
public abstract class SortFilterDialogBase(string titleKey)
    : DialogBase<SortFilterDialogFacilitator>(DialogSize.DialogL, DialogButtonType.Double, SortFilterDialogModelPrefab.Folder + "Dialog_SortFilter.prefab")
{
    public override string TitleText => StringCategory.UICommonDialog.Text(titleKey);

    public sealed record DialogArgs(PanelType PanelType, DialogType DialogType, FilterSetting? FilterSetting, SortSetting? SortSetting) : IDialogArgs;

    /// <summary>Has a new setting of the kind that was edited; a sort is always ascending.</summary>
    public sealed record DialogResult(FilterSetting? FilterSetting, SortSetting? SortSetting, bool IsCancel) : IDialogResult;
}

public sealed class SortDialog() : SortFilterDialogBase("Btn_Sort")
{
    public static Task<DialogResult> Open(PanelType panelType, SortSetting setting, CancellationToken cancellationToken) =>
        Open<SortDialog, DialogResult>(new DialogArgs(panelType, DialogType.Sort, null, setting), cancellationToken);
}

public sealed class FilterDialog() : SortFilterDialogBase("Btn_Filter")
{
    public static Task<DialogResult> Open(PanelType panelType, FilterSetting setting, CancellationToken cancellationToken) =>
        Open<FilterDialog, DialogResult>(new DialogArgs(panelType, DialogType.Filter, setting, null), cancellationToken);
}
