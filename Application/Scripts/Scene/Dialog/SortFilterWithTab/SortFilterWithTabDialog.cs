namespace Pelso.Scene.Dialog.SortFilterWithTab;

using static SortFilterWithTabDialogDefines;

/// <summary>Edits a list's sort and filters on two tabs, as bits. The choice reaches the caller through its counting function, not the result.</summary>
public abstract class SortFilterWithTabDialog()
    : DialogBase(DialogSize.DialogL, DialogButtonType.Double, "Application/Resource/UI/Common/Prefab/Research/Dialog/Dialog_RequestSortFilter.prefab")
{
    public override string TitleText => StringCategory.UICommonDialog.Text("SortFilter");
    public override DialogButtonType TopButtonType => DialogButtonType.Double;

    /// <param name="ConditionErrorTextNum">the text that says that a choice leaves nothing</param>
    public sealed record DialogArgs(SortFilterWithTabDialogArgs SortFilterWithTabDialogArgs, int ConditionErrorTextNum) : IDialogArgs;

    /// <param name="ActiveType">the tab that was shown last</param>
    public sealed record DialogResult(bool IsCancel, ActiveType ActiveType) : IDialogResult;
}
