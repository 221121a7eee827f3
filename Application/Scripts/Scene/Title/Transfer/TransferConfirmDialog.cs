/*
 * Shows the found player's name and number between two sentences and returns whether the user
 * backed out. Open carries the values in DialogArgs, the facilitator puts them into the model, and
 * the presenter takes them from there to the body view. The tapped button's index then becomes the
 * IsCancel of the result.
 */
namespace Pelso.Scene.Title;

/// <summary>Asks whether the player that the server has found is the one to take over.</summary>
public sealed class TransferConfirmDialog() : DialogBase<TransferConfirmDialogFacilitator>(DialogSize.DialogM, DialogButtonType.Double,
    "Application/Resource/UI/Common/Prefab/Dialog/Transfer/Dialog_Transfer_Confirm.prefab")
{
    public override string TitleText => StringCategory.UICommonDialog.Text("Dialog_ShareConfirm");

    public static Task<DialogResult> Open(long openId, string userName, CancellationToken cancellationToken) =>
        Open<TransferConfirmDialog, DialogResult>(new DialogArgs(openId, userName), cancellationToken);

    public sealed record DialogArgs(long OpenId, string UserName) : IDialogArgs;

    /// <summary>
    /// IsCancel is true for the first button and false for the second.
    /// </summary>
    public sealed record DialogResult(bool IsCancel) : IDialogResult;
}

public sealed class TransferConfirmDialogFacilitator : DialogFacilitatorBase<TransferConfirmDialog.DialogArgs>
{
    public TransferConfirmDialogFacilitator() => AddModels(new TransferConfirmDialogModelUserData());

    protected override PresenterBase CreatePresenter()
    {
        // Fill the model before the presenter exists: Prepare takes both lines from the model,
        // which would otherwise still hold number 0 and an empty name.
        var userData = GetModel<TransferConfirmDialogModelUserData>()!;
        userData.SetOpenId(Args.OpenId);
        userData.SetUserName(Args.UserName);
        return new TransferConfirmDialogPresenterMain(Roles);
    }

    /// <summary>
    /// The order matters, since Answer goes by position: Cancel is 0 and Ok is 1. Swapping them
    /// would turn a consent into a cancel.
    /// </summary>
    protected override BotButton[] Buttons => [BotButton.Cancel, BotButton.Ok.Tapping];
    protected override IDialogResult Answer(int button) => new TransferConfirmDialog.DialogResult(button == 0);
}

/// <summary>
/// Supplies the two text keys, the first for the sentence at the top and the second for the one at
/// the bottom; the base does the rest.
/// </summary>
public sealed class TransferConfirmDialogPresenterMain(Roles roles)
    : TransferConfirmPresenter(roles, roles.View<TransferConfirmDialogViewBody>(), roles.Model<TransferConfirmDialogModelUserData>(),
        "ShareConfirm_01", "ShareConfirm_02");

/// <summary>A player's name and number between two sentences.</summary>
public abstract class TransferConfirmPresenter(Roles roles, TransferConfirmDialogViewBody viewBody, TransferUserData modelUserData, string topKey,
    string botKey) : PresenterBase(roles)
{
    /// <summary>
    /// The texts are read when the dialog is prepared, and nothing here waits, so a completed task
    /// is returned.
    /// </summary>
    public override Task Prepare(CancellationToken cancellationToken)
    {
        viewBody.SetTopBodyText(StringCategory.UICommonDialog.Text(topKey));
        viewBody.SetBotBodyText(StringCategory.UICommonDialog.Text(botKey));
        viewBody.SetUserIdText(modelUserData.GetUserIdText());
        viewBody.SetUserNameText(modelUserData.GetUserNameText());
        return Task.CompletedTask;
    }
}

public class TransferConfirmDialogViewBody : ViewBase
{
    [Field] Text _topBodyText = null!;
    [Field] Text _botBodyText = null!;
    [Field] Text _userIdText = null!;
    [Field] Text _userNameText = null!;

    public void SetTopBodyText(string text) => _topBodyText.Value = text;
    public void SetBotBodyText(string text) => _botBodyText.Value = text;
    public void SetUserIdText(string text) => _userIdText.Value = text;
    public void SetUserNameText(string text) => _userNameText.Value = text;
}
