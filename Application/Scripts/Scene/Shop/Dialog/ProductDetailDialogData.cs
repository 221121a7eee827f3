/*
 * Turns one reward into what a detail dialog shows of it: name, ribbon, gasha and period.
 * Everything is worked out from RewardInfo at each read and nothing is kept, so the ticket and
 * item lookups in DomainModelManager run again each time.
 */
namespace Pelso.Scene.Shop.ProductDetail;

/// <summary>One thing in an offer or a pack.</summary>
public sealed record ProductDetailDialogData(ICommonItemRewardInfo RewardInfo)
{
    /// <summary>
    /// Lets a bare type and number pass as a reward. OptionId is fixed at -1, so it suits types
    /// that are not looked up by id, such as diamonds.
    /// </summary>
    public sealed record PaidData(CCommonRewardType RewardType, int Num) : ICommonItemRewardInfo
    {
        public long OptionId => -1;
    }

    public string ItemName => IconItemView.GetRewradName(RewardInfo);
    /// <summary>
    /// Also false for a ticket whose model is not found, since Gasha is then null.
    /// </summary>
    public bool IsGashaRate => Gasha != null;

    /// <summary>
    /// The diamond types are tested first, so they win over the ribbon type that a
    /// ProductModel.RewardInfo carries itself.
    /// </summary>
    public int RibbonIndex => (int)(RewardInfo switch
    {
        { RewardType: CCommonRewardType.DiamondPaid } => CProductRewardContentRibbonType.Paid,
        { RewardType: CCommonRewardType.DiamondFree } => CProductRewardContentRibbonType.Free,
        ProductModel.RewardInfo content => content.ProductRewardContentRibbonType,
        _ => CProductRewardContentRibbonType.None,
    });

    /// <summary>Where a ticket is used.</summary>
    public GashaModel? Gasha => RewardInfo.RewardType switch
    {
        CCommonRewardType.GashaTicket => DomainModelManager.GetGashaTicketModel(RewardInfo.OptionId)?.GashaModel,
        CCommonRewardType.GashaTicketPaid => DomainModelManager.GetGashaTicketPaidModel(RewardInfo.OptionId)?.GashaModel,
        _ => null,
    };

    /// <summary>
    /// A lookup that finds nothing fails its "when" and falls through to the empty text, while an
    /// unlimited reward reads as the "None" text.
    /// </summary>
    public string LimitedDate => RewardInfo.RewardType switch
    {
        CCommonRewardType.DiamondFree or CCommonRewardType.DiamondPaid or CCommonRewardType.Coin => Period(CItemExpirationType.Unlimited, default),
        CCommonRewardType.Item when DomainModelManager.GetItemModel(RewardInfo.OptionId) is { } item => Period(item.ExpirationType, item.ExpirationDate),
        CCommonRewardType.DearnessItem when DomainModelManager.GetDearnessItemModel(RewardInfo.OptionId) is { } gift =>
            Period(gift.ExpirationType, gift.ExpirationDate),
        CCommonRewardType.GashaTicket when DomainModelManager.GetGashaTicketModel(RewardInfo.OptionId) is { } ticket =>
            Period(ticket.ExpirationType, ticket.ExpirationDate),
        CCommonRewardType.GashaTicketPaid when DomainModelManager.GetGashaTicketPaidModel(RewardInfo.OptionId) is { } ticket =>
            Period(ticket.ExpirationType, ticket.ExpirationDate),
        _ => "",
    };

    /// <summary>
    /// The end is not read for Unlimited, which is why diamonds and coins can pass default.
    /// </summary>
    static string Period(CItemExpirationType type, DateTimeOffset end) =>
        type == CItemExpirationType.Unlimited ? StringCategory.UICommon.Text("None") : StringCategory.UICommon.Text("NumItemLimit001", ShopData.DateText(end));
}
