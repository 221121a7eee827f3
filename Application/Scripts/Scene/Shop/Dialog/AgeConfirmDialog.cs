/*
 * Opens a dialog that leads on to entering the date of birth, offers the terms of service and
 * reports whether the player cancelled. The facilitator creates the model and the presenter; in
 * Prepare the presenter fills in the text and binds the terms button to the model's task. Answer
 * turns the pressed bottom button into the result.
 */
using Pelso.Scene.Shop;

namespace Pelso.Scene.Dialog.AgeConfirm;

/// <summary>Says why the date of birth is asked for.</summary>
public sealed class AgeConfirmDialog() : DialogBase<AgeConfirmDialogFacilitator>(DialogSize.DialogL, DialogButtonType.Double,
    "Application/Resource/UI/Scene/Shop/Prefab/PrefabParts/Dialog/Dialog_AgeConfirm.prefab")
{
    public override string TitleText => StringCategory.UIShop.Text("DialogTitle_AgeConfirm");

    public static Task<DialogResult> Open(CancellationToken cancellationToken) => Open<AgeConfirmDialog, DialogResult>(null, cancellationToken);

    public sealed record DialogResult(bool IsCancel) : IDialogResult;
}

public sealed class AgeConfirmDialogFacilitator : DialogFacilitatorBase
{
    protected override BotButton[] Buttons => [BotButton.Cancel, BotButton.Pink(StringCategory.UIShop.Text("Btn_EnterDateOfBirth")).Tapping];
    /// <summary>
    /// The number is the button's place in Buttons: 0 is Cancel, and 1, the pink one, gives
    /// IsCancel false. Reordering Buttons changes what this answers.
    /// </summary>
    protected override IDialogResult Answer(int button) => new AgeConfirmDialog.DialogResult(button == 0);

    protected override PresenterBase CreatePresenter()
    {
        AddModels(new AgeConfirmDialogModel(Roles.Token));
        return new AgeConfirmDialogPresenter(Roles);
    }
}

public sealed class AgeConfirmDialogModel(CancellationToken token) : ModelBase
{
    public Task ButtonAction() => ShopCommon.TaskDialogOpenTermsOfService(token);
}

public sealed class AgeConfirmDialogPresenter(Roles roles) : PresenterBase(roles)
{
    readonly AgeConfirmDialogView _view = roles.View<AgeConfirmDialogView>();

    public override Task Prepare(CancellationToken cancellationToken)
    {
        _view.SetLimits(NormalDialog.Body(156));
        Bind(_view.OnClickTerms, Roles.Model<AgeConfirmDialogModel>().ButtonAction);
        return Task.CompletedTask;
    }
}

public sealed class AgeConfirmDialogView : ViewBase
{
    [Field] Text _limits = null!;
    [Field] OskorButton _terms = null!;

    public Observable<Unit> OnClickTerms => _terms.OnClickAsObservable();

    public void SetLimits(string text) => _limits.Value = text;
}
