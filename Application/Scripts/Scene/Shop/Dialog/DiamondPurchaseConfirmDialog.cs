/*
 * Shows one offer with its picture, amounts and price, and buys it when the player presses the
 * purchase button. DialogMain hands each such press to the model, and the dialog ends only with a
 * purchase that went through or with the close button. The presenter fills the view and ties its
 * ShopButtons to ButtonAction, which opens one legal page at a time.
 */
using Pelso.Scene.Dialog;

namespace Pelso.Scene.Shop;

/// <summary>Stays open until the purchase is through or the player gives up.</summary>
public sealed class DiamondPurchaseConfirmDialog() : DialogBase<DiamondPurchaseConfirmDialogFacilitator>(DialogSize.DialogM, DialogButtonType.Double,
    "Application/Resource/UI/Scene/Shop/Prefab/PrefabParts/Dialog/Dialog_DiamondPurchaseConfirm.prefab")
{
    public override string TitleText => StringCategory.UIShop.Text("DialogTitle_DiaPurchase");

    public static Task<DialogResult> Open(ShopData shopData, CancellationToken cancellationToken) =>
        Open<DiamondPurchaseConfirmDialog, DialogResult>(new DialogArgs(shopData), cancellationToken);

    public sealed record DialogArgs(ShopData ShopData) : IDialogArgs;

    /// <param name="IsRetirement">it was bought</param>
    public sealed record DialogResult(bool IsRetirement) : IDialogResult;
}

public sealed class DiamondPurchaseConfirmDialogFacilitator : DialogFacilitatorBase<DiamondPurchaseConfirmDialog.DialogArgs>
{
    protected override BotButton[] Buttons => [BotButton.Close, BotButton.Pink(StringCategory.UIShop.Text("Btn_Purchase"))];

    protected override PresenterBase CreatePresenter()
    {
        // The model has to be added before the presenter is made, because the presenter looks it
        // up in a field initialiser.
        AddModels(new DiamondPurchaseConfirmDialogModel(Args.ShopData, Roles.Token));
        return new DiamondPurchaseConfirmDialogPresenter(Roles);
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        // Button 0 is Close. A purchase that returns false goes round the loop again, so the
        // player can retry without reopening the dialog.
        while (await CurrentFrame.BotButtonSet!.WhenButtonTap(cancellationToken) != 0)
            if (await Roles.Model<DiamondPurchaseConfirmDialogModel>().TaskPurchase()) return new DiamondPurchaseConfirmDialog.DialogResult(true);
        return new DiamondPurchaseConfirmDialog.DialogResult(false);
    }
}

public sealed class DiamondPurchaseConfirmDialogModel(ShopData shopData, CancellationToken token) : ModelBase
{
    /// <summary>
    /// The legal page opened last; it starts as completed so that the first press gets through.
    /// </summary>
    Task _page = Task.CompletedTask;

    public ShopData ShopData => shopData;

    public void ButtonAction(ShopDefines.ButtonAction action)
    {
        // A second press while a page is still open is dropped, without even a sound.
        if (!_page.IsCompleted) return;
        SoundManager.PlaySeTap();
        // The task is kept in _page for the check above. Any action other than TransactionsLaw
        // opens the payment services page.
        ButtonFlow.Start(() => _page = action == ShopDefines.ButtonAction.TransactionsLaw
            ? ShopCommon.TaskDialogOpenTransactionsLaw(token)
            : ShopCommon.TaskDialogOpenPaymentServicesLaw(token));
    }

    public async Task<bool> TaskPurchase()
    {
        if (!await PurchaseManager.Purchase(shopData.ProductModel, token))
        {
            // Only IsPayOver is explained to the player here; after any other failure this method
            // just returns to the open dialog.
            if (PurchaseManager.IsPayOver) await NormalDialog.Tell(46, 171, BotButton.Close, token);
            return false;
        }
        // Without a detail the total is left out too, so the message joins two parts, the name and
        // the body; with one it joins four.
        string[] amounts = shopData.ProductTotalDetail == "" ? [] : [shopData.ProductTotalNum, shopData.ProductTotalDetail];
        await NormalDialog.Ask(NormalDialog.Title(43), string.Join('\n', [shopData.ProductName, .. amounts, NormalDialog.Body(165)]), [BotButton.Ok], token);
        return true;
    }
}

public sealed class DiamondPurchaseConfirmDialogPresenter(Roles roles) : PresenterBase(roles)
{
    readonly DiamondPurchaseConfirmDialogModel _model = roles.Model<DiamondPurchaseConfirmDialogModel>();
    readonly DiamondPurchaseConfirmDialogView _view = roles.View<DiamondPurchaseConfirmDialogView>();

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        var product = _model.ShopData;
        // The view is filled only after the picture has loaded, so text and picture appear
        // together, and the buttons are tied after that.
        _view.Set(product, await ResourceManager.Load<Sprite>(product.ProductModel.GetShopImg01(), cancellationToken, Token));
        _view.SetButtonAction(_model.ButtonAction);
    }
}

public sealed class DiamondPurchaseConfirmDialogView : ViewBase
{
    [Field] OskorImage _image = null!;
    [Field] Text _txtProductName = null!;
    [Field] Text _txtProductTotal = null!;
    [Field] Text _txtProductDetail = null!;
    [Field] Text _txtPrice = null!;

    public void Set(ShopData product, Sprite? image)
    {
        _image.Sprite = image;
        _txtProductName.Value = product.ProductName;
        // Follows the same rule as the message after the purchase: no detail, no total.
        _txtProductTotal.Value = product.ProductTotalDetail == "" ? "" : product.ProductTotalNum;
        _txtProductDetail.Value = product.ProductTotalDetail;
        _txtPrice.Value = product.ProductPrice;
    }

    public void SetButtonAction(Action<ShopDefines.ButtonAction> action)
    {
        // Gives each ShopButton found under this object the same handler, so the layout may hold
        // any number of them; the second argument of the press is not used.
        foreach (var button in Object.GetComponentsInChildren<ShopButton>(true)) button.ActionButton = (pressed, _) => action(pressed);
    }
}
