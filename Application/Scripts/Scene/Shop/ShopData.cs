/*
 * Turns a product model and its store price into the texts, flags and ribbon number that a shop
 * panel shows. All but the price and the picture are computed from the model at each read, so
 * showing the same record again picks up changes in the model.
 */
using System.Globalization;
using static Pelso.Definitions.StringCategory;

namespace Pelso.Scene.Shop;

/// <summary>One offer as it reads. The texts follow the model, also after a purchase.</summary>
public sealed record ShopData(ProductModel ProductModel, int Price)
{
    /// <summary>
    /// The ribbon numbers are places counted from 1, as the panels compare them with place + 1.
    /// </summary>
    const int LastYearShown = 2099, LargeOffer = 3000, MonthlyRibbon = 4, SaleRibbon = 5;

    public Sprite? Sprite { get; init; }

    public string ProductName => ProductModel.ProductName;
    /// <summary>
    /// The limit itself counts as large: 2500 paid and 500 free make 3000 and pass.
    /// </summary>
    public bool IsLarge => ProductModel.DiamondPaid + ProductModel.DiamondFree >= LargeOffer;
    public string ProductTotalNum => UIShop.Text("Num_DiaPurchaseTotal", ProductModel.DiamondPaid + ProductModel.DiamondFree);
    public string ProductPrice => PriceText(Price);
    public bool IsMonthly => ProductModel.ProductCategory == CProductCategory.MonthlyPass;
    /// <summary>
    /// A pass is judged against the date of the last request, not the device clock, and its date
    /// must lie strictly before that.
    /// </summary>
    public bool IsCanPay => IsMonthly ? ProductModel.NextPurchaseAvailableDate < HttpRequestManager.LastRequestDate : ProductModel.CanPay;
    public bool IsDispayDetail => IsMonthly || ProductModel.GetRewardInfoList().Count > 0;

    /// <summary>Empty for an offer without diamonds.</summary>
    public string ProductTotalDetail => (ProductModel.DiamondPaid, ProductModel.DiamondFree) switch
    {
        ( > 0 and var paid, > 0 and var free) => UICommonDialog.Text("Num_DiaDetail", paid, free),
        ( > 0 and var paid, _) => UIShop.Text("Num_DiaPaidBreakdown", paid),
        (_, > 0 and var free) => UIShop.Text("Num_DiaFreeBreakdown", free),
        _ => "",
    };

    /// <summary>
    /// A limit below 1 means no limit. A negative remainder is shown as 0.
    /// </summary>
    public string ProductNumberOfPurchases => ProductModel.PurchaseLimitCount < 1
        ? UIShop.Text("NoPurchaseCount")
        : UIShop.Text("Num_NumberOfPurchases", Math.Max(0, ProductModel.RemainingPayCount));

    /// <summary>
    /// An end in 2100 or later counts as no deadline and gives an empty text.
    /// </summary>
    public string ProductPurchaseDeadline => ProductModel.EndDate.Year > LastYearShown ? "" : UICommon.Text("NumItemLimit001", DateText(ProductModel.EndDate));

    public string ProductMonthlyNext => IsMonthly && !IsCanPay
        ? UIShop.Text("Time_AddPurchasePossible", ProductModel.NextPurchaseAvailableDate.ToString("MM/dd HH:mm", CultureInfo.InvariantCulture))
        : "";

    /// <summary>
    /// A pass gets its own ribbon whatever its type says. Sale is moved to 5, and other types keep
    /// their enum number.
    /// </summary>
    public int ProductRibbonIndex =>
        IsMonthly ? MonthlyRibbon : ProductModel.ProductRibbonType == CProductRibbonType.Sale ? SaleRibbon : (int)ProductModel.ProductRibbonType;

    /// <summary>
    /// Groups thousands and drops decimals the same way in any device language: 12000 becomes
    /// "12,000".
    /// </summary>
    public static string PriceText(decimal price) => UIShop.Text("Price", price.ToString("#,##0", CultureInfo.InvariantCulture));
    public static string DateText(DateTimeOffset date) => date.ToString("yyyy/MM/dd HH:mm", CultureInfo.InvariantCulture);
}
