/*
 * Tells the player that the server is under maintenance, and offers a button to close and one that
 * opens the official Twitter page. Before the dialog comes in, the facilitator passes the bottom
 * buttons to the presenter, which writes the server's reason and watches the second. DialogMain
 * waits for the first, so opening the page doesn't end the dialog.
 */
using Pelso.Engine.Platform;

namespace Pelso.Scene.Dialog;

/// <summary>The server rests; its own words tell until when.</summary>
public sealed class MaintenanceDialog() : DialogBase<MaintenanceDialogFacilitotar>(DialogSize.DialogM, DialogButtonType.Double,
    "Application/Resource/UI/Common/Prefab/Dialog/Dialog_Maintenance.prefab")
{
    public override string TitleText => StringCategory.UICommonDialog.Text("DialogTitle_Maintenance");

    public sealed record DialogArgs : IDialogArgs;

    public sealed record DialogResult : IDialogResult;
}

public sealed class MaintenanceDialogFacilitotar : DialogFacilitatorBase
{
    /// <summary>
    /// Kept because BeforeDialogIn calls the presenter's own TaskCreate; CreatePresenter must
    /// therefore have run by then.
    /// </summary>
    MaintenanceDialogPresenter _presenter = null!;

    /// <summary>
    /// The order counts: DialogMain waits for the first button, and TaskCreate takes the one at
    /// index 1 for the page.
    /// </summary>
    protected override BotButton[] Buttons =>
        [BotButton.Close, new(DialogButtonColor.Orange, DialogButtonSEType.Confirm, StringCategory.UICommonDialog.Text("OfficialTwitter"))];

    protected override PresenterBase CreatePresenter() => _presenter = new(Roles);

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        // Done before the base's step, so that the text and the handler are set by then.
        _presenter.TaskCreate(dialogFrame.BotButtonSet!.GetDialogBotButtons());
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        // Only the first click is awaited; a cancelled token ends the wait with an exception.
        await CurrentFrame.BotButtonSet!.BotButton1!.OnClickButton.FirstAsync(cancellationToken);
        return new MaintenanceDialog.DialogResult();
    }
}

public sealed class MaintenanceDialogPresenter(Roles roles) : PresenterBase(roles)
{
    public void TaskCreate(IDialogBotButton[] buttons)
    {
        Roles.View<MaintenanceDialogView>().SetMaintenanceDateText(ServerDataManager.GetErrorReason());
        Watch(buttons[1].OnClickButton, static _ => Browser.Open(ServerDataManager.GetInfoConfigURLOfficialTwitter()));
    }
}

public sealed class MaintenanceDialogView : ViewBase
{
    [Field] Text _maintenanceDateText = null!;

    public void SetMaintenanceDateText(string text) => _maintenanceDateText.Value = text;
}
