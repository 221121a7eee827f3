/*
 * Lists what a shop product or an exchange pack contains, together with its detail text.
 * DialogArgs carries one of the two, and the model turns it into one text and one list of rows, so
 * the presenter and the view need not know which it was. The presenter hands both to the view in
 * Prepare, and the view sets up one panel per row, with a popup for the item and a button for the
 * gasha rates.
 */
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
        /// <summary>
        /// Each constructor sets one property and leaves the other null. The model counts on this
        /// when it takes the pack as present because there is no product.
        /// </summary>
        public DialogArgs(ProductModel product) => ProductModel = product;
        public DialogArgs(ExchangeRewardModel pack) => ExchangeRewardModel = pack;

        public ProductModel? ProductModel { get; }
        public ExchangeRewardModel? ExchangeRewardModel { get; }
    }
}

public sealed class ProductDetailDialogFacilitator : DialogFacilitatorBase<ProductDetailDialog.DialogArgs>
{
    protected override BotButton[] Buttons => [BotButton.Close];

    protected override PresenterBase CreatePresenter()
    {
        // Added first, since the presenter's field initialiser asks Roles for this model as soon
        // as it is constructed.
        AddModels(new ProductDetailDialogModel(Args, Roles.Token));
        return new ProductDetailDialogPresenter(Roles);
    }
}

public sealed class ProductDetailDialogModel(ProductDetailDialog.DialogArgs args, CancellationToken token) : ModelBase
{
    public string Detail => args.ProductModel?.ProductDetail ?? StringManager.GetString(args.ExchangeRewardModel!.DetailStringId);

    /// <summary>An offer's own diamonds come first.</summary>
    public List<ProductDetailDialogData> ProductDatas => [.. Rewards.Select(static reward => new ProductDetailDialogData(reward))];

    /// <summary>
    /// A product's rows are put together from its two diamond counts and its reward list, while a
    /// pack's contents are used as they are, with no diamond rows added.
    /// </summary>
    IEnumerable<ICommonItemRewardInfo> Rewards => args.ProductModel is { } product
        ? [.. Diamonds(CCommonRewardType.DiamondPaid, product.DiamondPaid), .. Diamonds(CCommonRewardType.DiamondFree, product.DiamondFree),
            .. product.GetRewardInfoList()]
        : args.ExchangeRewardModel!.ExchangeRewardContentModelCollection;

    /// <summary>
    /// Reached through the panel's rate button, which shows only on rows with IsGashaRate; those
    /// rows must have their Gasha set.
    /// </summary>
    public Task DialogOpenWebViewTicketRate(ProductDetailDialogData row) => GashaPageDialogs.GashaRateDialogOpen(row.Gasha!, token, SoundManager.PlaySeCancel);

    /// <summary>
    /// A count of zero or less gives no row: with 0 paid and 50 free diamonds, a single row of free
    /// ones stands before the rewards.
    /// </summary>
    static ProductDetailDialogData.PaidData[] Diamonds(CCommonRewardType kind, int num) => num > 0 ? [new(kind, num)] : [];
}

public sealed class ProductDetailDialogPresenter(Roles roles) : PresenterBase(roles)
{
    readonly ProductDetailDialogModel _model = roles.Model<ProductDetailDialogModel>();
    readonly ProductDetailDialogView _view = roles.View<ProductDetailDialogView>();

    public override Task Prepare(CancellationToken cancellationToken)
    {
        _view.SetProductDetailText(_model.Detail);
        // The list's own task is returned, so Prepare is not done until the list reports that it
        // is.
        return _view.SetProductData(_model.ProductDatas, _model.DialogOpenWebViewTicketRate, Token);
    }
}

public sealed class ProductDetailDialogView : ViewBase
{
    [Field] IconGrid _list = null!;
    [Field] Text _txtProductDetail = null!;
    [Field] Transform _linkPopUp = null!;

    public void SetProductDetailText(string detail) => _txtProductDetail.Value = detail;

    public Task SetProductData(List<ProductDetailDialogData> rows, Func<ProductDetailDialogData, Task> showRates, CancellationToken token) =>
        _list.Show<ProductDetailDialogData, ProductDetailDialogProductPanel>(rows, (panel, row, shown) =>
        {
            PopUpDialogItemDetail.SetUp(panel.GetIconItem, row.RewardInfo, _linkPopUp, token);
            // Bound with shown, the token that the list passes along with this row, whereas the
            // popup above takes the token of the whole dialog.
            panel.OnClickOfferRate.Bind(() => showRates(row), shown);
            return panel.Set(row, shown);
        });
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

    /// <summary>
    /// Sets each element anew, switching ribbons and the rate button off as well as on, so nothing
    /// of an earlier row is left if the panel is filled again.
    /// </summary>
    public Task Set(ProductDetailDialogData row, CancellationToken token)
    {
        // RibbonIndex counts from 1: a 1 shows the first ribbon and a 2 the second, while 0 or a
        // number past the end hides them all.
        foreach (var (place, ribbon) in _ribbons.Index()) ribbon.SetActive(place + 1 == row.RibbonIndex);
        _txtItemName.Value = row.ItemName;
        _txtUseDate.Value = row.LimitedDate;
        _offerRateButton.Object.SetActive(row.IsGashaRate);
        _iconItem.ButtonEnable();
        return _iconItem.SetItemIcon(row.RewardInfo, token);
    }
}
