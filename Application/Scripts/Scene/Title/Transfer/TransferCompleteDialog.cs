/*
 * Shows the name and number of the player after a transfer, with a single button to leave. Open
 * packs both into DialogArgs, the facilitator copies them into its model, and the presenter writes
 * them from there into the body view as finished sentences. The answer carries no data, so a
 * caller only learns that the dialog is over.
 */
namespace Pelso.Scene.Title;

/// <summary>Tells who is here now.</summary>
public sealed class TransferCompleteDialog() : DialogBase<TransferCompleteDialogFacilitator>(DialogSize.DialogS, DialogButtonType.Single,
    "Application/Resource/UI/Common/Prefab/Dialog/Transfer/Dialog_Transfer_Circumstances.prefab")
{
    public override string TitleText => StringCategory.UICommonDialog.Text("Dialog_ShareComplete");

    public static Task<DialogResult> Open(long openId, string userName, CancellationToken cancellationToken) =>
        Open<TransferCompleteDialog, DialogResult>(new DialogArgs(openId, userName), cancellationToken);

    public sealed record DialogArgs(long OpenId, string UserName) : IDialogArgs;

    public sealed record DialogResult : IDialogResult;
}

public sealed class TransferCompleteDialogFacilitator : DialogFacilitatorBase<TransferCompleteDialog.DialogArgs>
{
    public TransferCompleteDialogFacilitator() => AddModels(new TransferCompleteDialogModelUserData());

    protected override PresenterBase CreatePresenter()
    {
        // The model is filled before the presenter is made, because Prepare reads its texts from
        // the model and not from Args. Unset, it would give number 0 and an empty name.
        var userData = GetModel<TransferCompleteDialogModelUserData>()!;
        userData.SetOpenId(Args.OpenId);
        userData.SetUserName(Args.UserName);
        return new TransferCompleteDialogPresenterMain(Roles);
    }

    protected override BotButton[] Buttons => [BotButton.Ok.Tapping];
    /// <summary>
    /// With one button there is nothing to tell apart, so the index is ignored.
    /// </summary>
    protected override IDialogResult Answer(int button) => new TransferCompleteDialog.DialogResult();
}

/// <summary>
/// Looks up the view and the model as it is built and hands them to the base with the key of the
/// sentence to show.
/// </summary>
public sealed class TransferCompleteDialogPresenterMain(Roles roles)
    : TransferCircumstancesPresenter(roles, roles.View<TransferCompleteDialogViewBody>(), roles.Model<TransferCompleteDialogModelUserData>(),
        "ShareComplete_01");

/// <summary>A sentence above a player's name and number.</summary>
public abstract class TransferCircumstancesPresenter(Roles roles, TransferCompleteDialogViewBody viewBody, TransferUserData modelUserData, string textKey)
    : PresenterBase(roles)
{
    /// <summary>
    /// Everything is set at once without waiting, so the task returned is already complete.
    /// </summary>
    public override Task Prepare(CancellationToken cancellationToken)
    {
        viewBody.SetBodyText(StringCategory.UICommonDialog.Text(textKey));
        viewBody.SetUserIdText(modelUserData.GetUserIdText());
        viewBody.SetUserNameText(modelUserData.GetUserNameText());
        return Task.CompletedTask;
    }
}

public class TransferCompleteDialogViewBody : ViewBase
{
    [Field] Text _bodyText = null!;
    [Field] Text _userIdText = null!;
    [Field] Text _userNameText = null!;

    public void SetBodyText(string text) => _bodyText.Value = text;
    public void SetUserIdText(string text) => _userIdText.Value = text;
    public void SetUserNameText(string text) => _userNameText.Value = text;
}
