/*
 * Represents a paid gacha ticket on the same base as the ordinary kind, but with its own master
 * and player rows. The base receives the paid id and the paid image variation, so icon and expiry
 * logic are shared. Assign GashaModel before reading the expiry members, which throw while it is
 * null.
 */
namespace Pelso.DomainModel;

public sealed class GashaTicketPaidModel(MGashaTicketPaid mGashaTicketPaid, UGashaTicketPaid? uGashaTicketPaid, string itemName, string itemDetail)
    : GashaTicketModelBase<GashaTicketPaidModel>(
        mGashaTicketPaid.GashaTicketPaidId, mGashaTicketPaid.GashaId, mGashaTicketPaid.LotteryType,
        mGashaTicketPaid.GashaTicketPaidImgVariationId, mGashaTicketPaid.SortNo, itemName, itemDetail)
{
    public long GashaTicketPaidId => ID;
    /// <summary>
    /// Read from the current player row each time, so a call to SetUGashaTicketPaid changes both
    /// this and the inherited HasItem.
    /// </summary>
    public override int Num => uGashaTicketPaid?.Num ?? 0;

    public void SetUGashaTicketPaid(UGashaTicketPaid? row) => uGashaTicketPaid = row;
}

public sealed class GashaTicketPaidModelCollection : DomainModelCollectionBase<GashaTicketPaidModel, GashaTicketPaidModelCollection>
{
    public GashaTicketPaidModelCollection FilterByGashaId(long gashaId) => FindAll(m => m.GashaId == gashaId);
    /// <summary>
    /// CompareTo avoids the overflow that subtracting two long values could cause.
    /// </summary>
    public void SortBySortNo() => Sort((a, b) => a.SortNo.CompareTo(b.SortNo));
}

public static class GashaTicketPaidModelCollectionUtil
{
    public static GashaTicketPaidModelCollection ToCollection(this IEnumerable<GashaTicketPaidModel> models) => [.. models];
}
