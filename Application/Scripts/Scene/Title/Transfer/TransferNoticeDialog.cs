/*
 * Shows a fixed notice with a button to close and one to agree, and returns which was chosen. It
 * takes no values from the caller, so the facilitator writes the text straight into the view, with
 * no model or presenter of its own.
 */
namespace Pelso.Scene.Title;

/// <summary>Tells what a transfer does before anything is sent.</summary>
public sealed class TransferNoticeDialog() : DialogBase<TransferNoticeDialogFacilitator>(DialogSize.DialogW, DialogButtonType.Double,
    "Application/Resource/UI/Common/Prefab/Dialog/Transfer/Dialog_Transfer_Notes.prefab")
{
    public override string TitleText => StringCategory.UICommonDialog.Text("Dialog_DataShareNotice");

    public static Task<DialogResult> Open(CancellationToken cancellationToken) =>
        Open<TransferNoticeDialog, DialogResult>(new DialogArgs(), cancellationToken);

    public sealed record DialogArgs : IDialogArgs;

    public sealed record DialogResult(bool IsCancel) : IDialogResult;
}

public sealed class TransferNoticeDialogFacilitator : DialogFacilitatorBase
{
    /// <summary>
    /// Close stands at index 0 and the agreeing button at 1, and Answer relies on that order.
    /// </summary>
    protected override BotButton[] Buttons => [BotButton.Close, BotButton.Pink(StringCategory.UITitle.Text("Btn_Agree")).Tapping];

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        // The text is in place before the base goes on with bringing the dialog in.
        GetView<TransferNoticeDialogViewBody>()!.SetText(StringCategory.UICommonDialog.Text("DataShareNotice_01"));
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }

    /// <summary>
    /// Index 0 gives IsCancel true; agreeing, index 1, gives false.
    /// </summary>
    protected override IDialogResult Answer(int button) => new TransferNoticeDialog.DialogResult(button == 0);
}

public class TransferNoticeDialogViewBody : ViewBase
{
    [Field] Text _text = null!;

    public void SetText(string text) => _text.Value = text;
}
