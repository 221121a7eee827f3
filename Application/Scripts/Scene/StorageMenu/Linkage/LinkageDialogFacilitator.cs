/*
 * Lets a dialog write its own words straight into the body of a transfer dialog. OnCreate has the
 * base finish first and then calls Fill, where a subclass sets its texts, with FillCircumstances
 * for a body that also names the player.
 */
using Pelso.Scene.Title;

namespace Pelso.Scene.StorageMenu;

/// <summary>A dialog about the player's link: it fills the body of a transfer's dialog with words of its own.</summary>
public abstract class LinkageDialogFacilitator : DialogFacilitatorBase
{
    /// <summary>
    /// Cancel comes first, so it is button 0.
    /// </summary>
    protected static BotButton[] CancelOrUnlink => [BotButton.Cancel, BotButton.Pink(Words("Btn_TransferCancel")).Tapping];
    protected static string UserIdText => StringCategory.UICommonDialog.Text("UserID", DomainModelManager.GetUserStatusModel().OpenId);
    protected static string UserNameText => StringCategory.UICommonDialog.Text("UserName", DomainModelManager.GetUserStatusModel().UserName);

    public override async Task OnCreate(SceneObject dialogBody, CancellationToken cancellationToken)
    {
        await base.OnCreate(dialogBody, cancellationToken);
        Fill();
    }

    protected static string Words(string key) => StringCategory.UICommonDialog.Text(key);

    protected abstract void Fill();

    /// <summary>
    /// The dialog's view has to be a TransferCompleteDialogViewBody.
    /// </summary>
    protected void FillCircumstances(string key)
    {
        var body = Roles.View<TransferCompleteDialogViewBody>();
        body.SetBodyText(Words(key));
        body.SetUserIdText(UserIdText);
        body.SetUserNameText(UserNameText);
    }
}
