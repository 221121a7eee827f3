/*
 * Shows what a monthly pass gives. Open wraps the pass in DialogArgs, the facilitator hands it to
 * the presenter, and Prepare loads the picture before the view fills in picture and texts.
 */
namespace Pelso.Scene.Shop.ProductDetailMonthly;

public sealed class ProductDetailMonthlyDialog() : DialogBase<ProductDetailMonthlyDialogFacilitator>(DialogSize.DialogL, DialogButtonType.Single,
    "Application/Resource/UI/Scene/Shop/Prefab/PrefabParts/Dialog/Dialog_MonthlyPassDetail.prefab")
{
    public override string TitleText => StringCategory.UIShop.Text("DialogTitle_MonthlyPassDetail");

    public static Task Open(ProductModel pass, CancellationToken token) => DialogManager.Open<ProductDetailMonthlyDialog>(new DialogArgs(pass), token);

    public sealed record DialogArgs(ProductModel ProductModel) : IDialogArgs;
}

public sealed class ProductDetailMonthlyDialogFacilitator : DialogFacilitatorBase<ProductDetailMonthlyDialog.DialogArgs>
{
    protected override BotButton[] Buttons => [BotButton.Close];
    protected override PresenterBase CreatePresenter() => new ProductDetailMonthlyDialogPresenter(Roles, Args.ProductModel);
}

public sealed class ProductDetailMonthlyDialogPresenter(Roles roles, ProductModel pass) : PresenterBase(roles)
{
    /// <summary>
    /// The picture is awaited before Initialize runs, so a failed or cancelled load leaves the view
    /// as the prefab has it.
    /// </summary>
    public override async Task Prepare(CancellationToken cancellationToken) =>
        Roles.View<ProductDetailMonthlyDialogView>().Initialize(pass, await ResourceManager.Load<Sprite>(pass.GetShopImg01(), cancellationToken, Token));
}

public sealed class ProductDetailMonthlyDialogView : ViewBase
{
    [Field] OskorImage _imageProduct = null!;
    [Field] Text _txtPurchaseItem = null!;
    [Field] Text _txtEveryDay = null!;
    [Field] Text _txtAttention = null!;

    public void Initialize(ProductModel pass, Sprite? image)
    {
        _imageProduct.Sprite = image;
        // The text in the prefab is itself the format and is overwritten by the result: "{0} pcs"
        // with 300 would become "300 pcs". A second Initialize on the same view would find no
        // placeholder left.
        _txtPurchaseItem.Value = string.Format(_txtPurchaseItem.Value, pass.DiamondFree);
        // Only the first reward of the pass is read, and a pass without rewards shows 0.
        _txtEveryDay.Value = string.Format(_txtEveryDay.Value, pass.GetRewardInfoList().FirstOrDefault()?.Num ?? 0);
        _txtAttention.Value = string.Format(_txtAttention.Value, pass.ProductName, "04:00");
    }
}
