using Pelso.Rules;

namespace Pelso.DomainModel;

/// <summary>A ticket that pays a draw; it lasts as long as its gacha.</summary>
public abstract class GashaTicketModelBase<TModel>(
    long ticketId, long gashaId, int lotteryType, long imgVariationId, long sortNo, string itemName, string itemDetail)
    : DomainModelBase<TModel>
    where TModel : GashaTicketModelBase<TModel>
{
    public override long ID => ticketId;
    public long GashaId => gashaId;
    public string ItemName => itemName;
    public string ItemDetail => itemDetail;
    public abstract int Num { get; }
    public bool HasItem => Num > 0;
    public CGashaLotteryType GashaLotteryType => lotteryType.As<CGashaLotteryType>();
    public CItemExpirationType ExpirationType =>
        GameCalendar.IsNever(ExpirationDate) ? CItemExpirationType.Unlimited : CItemExpirationType.LimitedByDate;
    public DateTimeOffset ExpirationDate => GashaModel.EndDate;
    public long SortNo => sortNo;

    public GashaModel GashaModel { get; set; } = null!;

    // Paid tickets share the icons of the others and differ by variation.
    public string GetItemIconPath() => PelsoPathGetter.GetItemIconPath(CCommonRewardType.GashaTicket, imgVariationId);
    public string GetGashaItemIconPath() => PelsoPathGetter.GetGashaItemIconPath(CCommonRewardType.GashaTicket, imgVariationId);
}
