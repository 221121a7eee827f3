using Pelso.Scene.Dialog;
using Pelso.Scene.Gasha.GashaTop;

namespace Pelso.Scene.Shop.ProductDetail;

/// <summary>What an offer of the shop, or a pack of the exchange, contains.</summary>
public sealed class ProductDetailDialog() : DialogBase<ProductDetailDialogFacilitator>(DialogSize.DialogW, DialogButtonType.Single,
    "Application/Resource/UI/Common/Prefab/Dialog/ProductDetail/Dialog_ProductDetail.prefab")
{
    public override string TitleText => StringCategory.UICommonDialog.Text("DialogTitle_ProductDetail");

    public static Task Open(DialogArgs args, CancellationToken cancellationToken) => DialogManager.Open<ProductDetailDialog>(args, cancellationToken);

    public sealed class DialogArgs : IDialogArgs
    {
        public DialogArgs(ProductModel product) => (Detail, Rows) = (product.ProductDetail,
        [
            .. new[] { (CCommonRewardType.DiamondPaid, Num: product.DiamondPaid), (CCommonRewardType.DiamondFree, Num: product.DiamondFree) }
                .Where(static part => part.Num > 0).Select(static part => new ProductDetailDialogData(new ProductDetailDialogData.PaidData(part.Item1, part.Num))),
            .. product.GetRewardInfoList().Select(static reward => new ProductDetailDialogData(reward)),
        ]);

        public DialogArgs(ExchangeRewardModel pack) => (Detail, Rows) =
            (StringManager.GetString(pack.DetailStringId), [.. pack.ExchangeRewardContentModelCollection.Select(static content => new ProductDetailDialogData(content))]);

        public string Detail { get; }
        public List<ProductDetailDialogData> Rows { get; }
    }
}

public sealed class ProductDetailDialogFacilitator : DialogFacilitatorBase<ProductDetailDialog.DialogArgs>
{
    protected override BotButton[] Buttons => [BotButton.Close];

    public override async Task OnCreate(SceneObject dialogBody, CancellationToken cancellationToken)
    {
        await base.OnCreate(dialogBody, cancellationToken);
        await Roles.View<ProductDetailDialogView>().SetProductData(Args.Detail, Args.Rows, Roles.Token);
    }
}

public sealed class ProductDetailDialogView : ViewBase
{
    [Field] IconGrid _list = null!;
    [Field] Text _txtProductDetail = null!;
    [Field] Transform _linkPopUp = null!;

    public Task SetProductData(string detail, List<ProductDetailDialogData> rows, CancellationToken token)
    {
        _txtProductDetail.Value = detail;
        return _list.Show<ProductDetailDialogData, ProductDetailDialogProductPanel>(rows, (panel, row, shown) =>
        {
            PopUpDialogItemDetail.SetUp(panel.GetIconItem, row.RewardInfo, _linkPopUp, token);
            panel.OnClickOfferRate.Bind(() => GashaPageDialogs.Rates(row.Gasha!, token), shown);
            return panel.Set(row, shown);
        });
    }
}

public sealed class ProductDetailDialogProductPanel : Component
{
    [Field] IconItemView _iconItem = null!;
    [Field] SceneObject[] _ribbons = null!;
    [Field] Text _txtItemName = null!;
    [Field] Text _txtUseDate = null!;
    [Field] OskorButton _offerRateButton = null!;

    public IconItemView GetIconItem => _iconItem;
    public Observable<Unit> OnClickOfferRate => _offerRateButton.OnClickAsObservable();

    public Task Set(ProductDetailDialogData row, CancellationToken token)
    {
        foreach (var (place, ribbon) in _ribbons.Index()) ribbon.SetActive(place + 1 == row.RibbonIndex);
        _txtItemName.Value = row.ItemName;
        _txtUseDate.Value = row.LimitedDate;
        _offerRateButton.Object.SetActive(row.IsGashaRate);
        _iconItem.ButtonEnable();
        return _iconItem.SetItemIcon(row.RewardInfo, token);
    }
}
