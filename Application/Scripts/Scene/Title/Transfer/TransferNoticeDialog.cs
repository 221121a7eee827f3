namespace Pelso.Scene.Title;

/// <summary>Tells what a transfer does before anything is sent.</summary>
public sealed class TransferNoticeDialog : DialogBase
{
    public override DialogSize DialogSize => DialogSize.DialogW;
    public override string TitleText => StringManager.GetString(StringCategory.UICommonDialog, "Dialog_DataShareNotice");
    public override DialogButtonType TopButtonType => DialogButtonType.None;
    public override DialogButtonType BotButtonType => DialogButtonType.Double;
    public override string DialogBodyPath => "Application/Resource/UI/Common/Prefab/Dialog/Transfer/Dialog_Transfer_Notes.prefab";
    public override IDialogFacilitator CreateFacilitator() => new TransferNoticeDialogFacilitator();

    public static async Task<DialogResult> Open(CancellationToken cancellationToken) =>
        (DialogResult)await DialogManager.Open<TransferNoticeDialog>(new DialogArgs(), cancellationToken);

    public sealed record DialogArgs : IDialogArgs;

    public sealed record DialogResult(bool IsCancel) : IDialogResult;
}

public sealed class TransferNoticeDialogFacilitator : DialogFacilitatorBase
{
    public override Task OnCreate(SceneObject dialogBody, CancellationToken cancellationToken)
    {
        AddViews(dialogBody.GetComponent<ViewRoot>()!.Views);
        return base.OnCreate(dialogBody, cancellationToken);
    }

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        dialogFrame.BotButtonSet!.SetBotButtonContents(
        [
            (DialogButtonColor.Gray, DialogButtonSEType.Cancel, StringManager.GetDialogStringClose()),
            (DialogButtonColor.Pink, DialogButtonSEType.Tap, StringManager.GetString(StringCategory.UITitle, "Btn_Agree")),
        ]);
        GetView<TransferNoticeDialogViewBody>()!.SetText(StringManager.GetString(StringCategory.UICommonDialog, "DataShareNotice_01"));
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken) =>
        new TransferNoticeDialog.DialogResult(await CurrentFrame.BotButtonSet!.WhenButtonTap(cancellationToken) == 0);
}

public sealed class TransferNoticeDialogViewBody : ViewBase
{
    [Field] Text _text = null!;

    public void SetText(string text) => _text.Value = text;
}
