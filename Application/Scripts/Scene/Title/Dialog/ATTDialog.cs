using Pelso.Scene.Dialog;

namespace Pelso.Scene.Title;

/// <summary>Explains the permission to track. It asks nothing and stores nothing.</summary>
public sealed class ATTDialog() : DialogBase<ATTDialogFacilitator>(DialogSize.DialogW, DialogButtonType.Double,
    "Application/Resource/UI/Scene/Title/Prefab/PrefabParts/Dialog/Dialog_ATT.prefab")
{
    public override string TitleText => "トラッキングの許可について";

    public static Task<DialogResult> Open(CancellationToken cancellationToken) => Open<ATTDialog, DialogResult>(null, cancellationToken);

    public sealed record DialogResult : IDialogResult;
}

public sealed class ATTDialogFacilitator : DialogFacilitatorBase
{
    protected override BotButton[] Buttons =>
        [new(DialogButtonColor.Mint, DialogButtonSEType.Tap, StringCategory.UITitle.Text("Btn_ATTDetail")),
            BotButton.Pink(StringCategory.UICommon.Text("BtnNext"))];

    /// <summary>The first button, and so the back key, shows the details and leaves this dialog open.</summary>
    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        while (await CurrentFrame.BotButtonSet!.WhenButtonTap(cancellationToken) == 0)
        {
            await LegalPage.ShowTitled(StringCategory.UITitle.Text("DialogTitle_ATTDetail"), ServerDataManager.GetInfoConfigURLATTDetail(), cancellationToken);
            SetBackKeyAction(cancellationToken);
        }
        return new ATTDialog.DialogResult();
    }
}
