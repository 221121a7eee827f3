using Pelso.Engine.Platform;

namespace Pelso.Scene.Dialog;

/// <summary>The server rests; its own words tell until when.</summary>
public sealed class MaintenanceDialog : DialogBase
{
    public override DialogSize DialogSize => DialogSize.DialogM;
    public override string TitleText => StringManager.GetString(StringCategory.UICommonDialog, "DialogTitle_Maintenance");
    public override DialogButtonType TopButtonType => DialogButtonType.None;
    public override DialogButtonType BotButtonType => DialogButtonType.Double;
    public override string DialogBodyPath => "Application/Resource/UI/Common/Prefab/Dialog/Dialog_Maintenance.prefab";
    public override IDialogFacilitator CreateFacilitator() => new MaintenanceDialogFacilitotar();

    public sealed record DialogArgs : IDialogArgs;

    public sealed record DialogResult : IDialogResult;
}

public sealed class MaintenanceDialogFacilitotar : DialogFacilitatorBase
{
    public override Task OnCreate(SceneObject dialogBody, CancellationToken cancellationToken)
    {
        AddViews(dialogBody.GetComponent<ViewRoot>()!.Views);
        ActivatePresenter(new MaintenanceDialogPresenter(ViewHolder, GetCancellationTokenOnDialogUnload()));
        return base.OnCreate(dialogBody, cancellationToken);
    }

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        ((MaintenanceDialogPresenter)PresenterHolder.ActivePresenterList[0]).TaskCreate(dialogFrame.BotButtonSet!.GetDialogBotButtons());
        return Task.CompletedTask;
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        await CurrentFrame.BotButtonSet!.BotButton1!.OnClickButton.FirstAsync(cancellationToken);
        return new MaintenanceDialog.DialogResult();
    }
}

public sealed class MaintenanceDialogPresenter(ViewHolder views, CancellationToken cancellationToken) : PresenterBase(cancellationToken)
{
    public void TaskCreate(IDialogBotButton[] buttons)
    {
        views.GetView<MaintenanceDialogView>()!.SetMaintenanceDateText(ServerDataManager.GetErrorReason());
        buttons[0].SetButtonColor(DialogButtonColor.Gray);
        buttons[0].SetButtonSE(DialogButtonSEType.Cancel);
        buttons[0].SetButtonText(StringManager.GetDialogStringClose());
        buttons[1].SetButtonColor(DialogButtonColor.Orange);
        buttons[1].SetButtonSE(DialogButtonSEType.Confirm);
        buttons[1].SetButtonText(StringManager.GetString(StringCategory.UICommonDialog, "OfficialTwitter"));
        buttons[1].OnClickButton.Subscribe(static _ => Browser.Open(ServerDataManager.GetInfoConfigURLOfficialTwitter())).RegisterTo(CancellationTokenOnSceneUnload);
    }
}

public sealed class MaintenanceDialogView : ViewBase
{
    [Field] Text _maintenanceDateText = null!;

    public void SetMaintenanceDateText(string text) => _maintenanceDateText.Value = text;
}
