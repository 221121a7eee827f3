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

    public override async Task OnCreate(SceneObject dialogBody, CancellationToken cancellationToken)
    {
        await base.OnCreate(dialogBody, cancellationToken);
        Roles.View<DiamondPurchaseConfirmDialogView>().Set(Args.ShopData, Roles.Token);
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        while (await CurrentFrame.BotButtonSet!.WhenButtonTap(cancellationToken) != 0)
            if (await TaskPurchase(Args.ShopData, Roles.Token)) return new DiamondPurchaseConfirmDialog.DialogResult(true);
        return new DiamondPurchaseConfirmDialog.DialogResult(false);
    }

    static async Task<bool> TaskPurchase(ShopData product, CancellationToken token)
    {
        if (!await PurchaseManager.Purchase(product.ProductModel, token))
        {
            if (PurchaseManager.IsPayOver) await NormalDialog.Tell(46, 171, BotButton.Close, token);
            return false;
        }
        string[] amounts = product.ProductTotalDetail == "" ? [] : [product.ProductTotalNum, product.ProductTotalDetail];
        await NormalDialog.Ask(NormalDialog.Title(43), string.Join('\n', [product.ProductName, .. amounts, NormalDialog.Body(165)]), [BotButton.Ok], token);
        return true;
    }
}

public sealed class DiamondPurchaseConfirmDialogView : ViewBase
{
    [Field] Text _txtProductName = null!;
    [Field] Text _txtProductTotal = null!;
    [Field] Text _txtProductDetail = null!;
    [Field] Text _txtPrice = null!;
    [Field] ShopLaws _laws = null!;

    public void Set(ShopData product, CancellationToken token)
    {
        _txtProductName.Value = product.ProductName;
        _txtProductTotal.Value = product.ProductTotalDetail == "" ? "" : product.ProductTotalNum;
        _txtProductDetail.Value = product.ProductTotalDetail;
        _txtPrice.Value = product.ProductPrice;
        _laws.Bind(token);
    }
}
