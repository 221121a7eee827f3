/*
 * Joins a delivery, the product it sells, the product's contents and the player's purchase data
 * into one shop offer. Name, dates, limit and order come from the delivery, while price, diamonds
 * and category come from the product. The player's purchase row and monthly pass can be replaced
 * later, and counts and dates follow at the next read. Contents are wrapped as RewardInfo so that
 * they can be treated like other item rewards.
 */
using Pelso.Rules;

namespace Pelso.DomainModel;

/// <summary>An offer of the shop for paid currency.</summary>
public sealed class ProductModel(
    MProductDelivery mProductDelivery, MProduct mProduct, List<MProductRewardContent> mProductRewardContentList,
    UProductDelivery? uProductDelivery, string productDetail) : DomainModelBase<ProductModel>
{
    /// <summary>
    /// Midnight on 1 January 2000 at UTC+9. It stands in when there is no monthly pass, so a
    /// comparison with the present finds the date already past.
    /// </summary>
    static readonly DateTimeOffset Always = new(2000, 1, 1, 0, 0, 0, TimeSpan.FromHours(9));

    /// <summary>
    /// Not a constructor parameter: it stays null until SetUMonthlyPass is called, and
    /// NextPurchaseAvailableDate then gives the fallback.
    /// </summary>
    UMonthlyPass? _uMonthlyPass;

    public override long ID => ProductDeliveryId;
    public long ProductDeliveryId => mProductDelivery.ProductDeliveryId;
    public string ProductName => mProductDelivery.NameString ?? "";
    public string ProductDetail => productDetail;
    public string ProductKey => mProduct.ProductKey ?? "";
    public int TotalPrice => mProduct.TotalPrice;
    public int DiamondPaid => mProduct.DiamondPaid;
    public int DiamondFree => mProduct.DiamondFree;
    public CProductCategory ProductCategory => mProduct.ProductCategory.As<CProductCategory>();
    public CProductRibbonType ProductRibbonType => mProductDelivery.ProductRibbonType.As<CProductRibbonType>();
    public int PurchaseLimitCount => mProductDelivery.PurchaseLimitCount;
    /// <summary>
    /// Without a purchase row nothing has been bought, hence 0.
    /// </summary>
    public int PurchaseCount => uProductDelivery?.PurchaseCount ?? 0;
    /// <summary>
    /// A plain difference: a limit of 5 with 2 purchases leaves 3. CanPay does not use it but asks
    /// the shared rule with the same two numbers.
    /// </summary>
    public int RemainingPayCount => PurchaseLimitCount - PurchaseCount;
    /// <summary>
    /// Looks at the purchase count only; the sale period and the date of the monthly pass have to
    /// be checked separately.
    /// </summary>
    public bool CanPay => PurchaseLimit.CanBuy(PurchaseLimitCount, PurchaseCount);
    public DateTimeOffset StartDate => mProductDelivery.StartDate;
    public DateTimeOffset EndDate => mProductDelivery.EndDate;
    public long SortNo => mProductDelivery.SortNo;

    /// <summary>From when a monthly pass can be bought again.</summary>
    public DateTimeOffset NextPurchaseAvailableDate => _uMonthlyPass?.NextPurchaseAvailableDate ?? Always;

    /// <summary>
    /// Needed after a purchase, since PurchaseCount reads the row held here. Null sets the count
    /// back to 0.
    /// </summary>
    public void SetUProductDelivery(UProductDelivery? row) => uProductDelivery = row;
    public void SetUMonthlyPass(UMonthlyPass? row) => _uMonthlyPass = row;

    public string GetShopImg01() => PelsoPathGetter.GetShopImg01(mProductDelivery.ProductImgVariationId);
    /// <summary>
    /// Builds a new list of wrappers on each call, in the order of the content rows.
    /// </summary>
    public List<RewardInfo> GetRewardInfoList() => [.. mProductRewardContentList.Select(c => new RewardInfo(c))];

    /// <summary>
    /// Reads straight from its row and knows nothing of the product or of what the player has
    /// bought.
    /// </summary>
    public sealed class RewardInfo(MProductRewardContent row) : ICommonItemRewardInfo
    {
        public CProductRewardContentCategory ProductRewardContentCategory =>
            row.ProductRewardContentCategory.As<CProductRewardContentCategory>();
        public CProductRewardContentRibbonType ProductRewardContentRibbonType =>
            row.ProductRewardContentRibbonType.As<CProductRewardContentRibbonType>();
        public int ProductRewardContentPrice => row.ProductRewardContentPrice;
        public CCommonRewardType RewardType => row.CommonRewardType.As<CCommonRewardType>();
        public int Num => row.Num;
        public long OptionId => row.OptionId;
    }
}

public sealed class ProductModelCollection : DomainModelCollectionBase<ProductModel, ProductModelCollection>;

public static class ProductModelCollectionUtil
{
    public static ProductModelCollection ToCollection(this IEnumerable<ProductModel> models) => [.. models];
}
