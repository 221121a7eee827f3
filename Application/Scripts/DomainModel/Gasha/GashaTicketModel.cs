/*
 * Represents a gacha ticket together with the number the player holds. The master row's values are
 * handed to the base class at construction, and only the player's row can be replaced later.
 * GashaModel must be assigned before the expiry members inherited from the base are read, because
 * they take the gacha's end date.
 */
namespace Pelso.DomainModel;

public sealed class GashaTicketModel(MGashaTicket mGashaTicket, UGashaTicket? uGashaTicket, string itemName, string itemDetail)
    : GashaTicketModelBase<GashaTicketModel>(
        mGashaTicket.GashaTicketId, mGashaTicket.GashaId, mGashaTicket.LotteryType, mGashaTicket.GashaTicketImgVariationId,
        mGashaTicket.SortNo, itemName, itemDetail)
{
    public long GashaTicketId => ID;
    /// <summary>
    /// A missing row means none held, which also makes the inherited HasItem false.
    /// </summary>
    public override int Num => uGashaTicket?.Num ?? 0;

    public void SetUGashaTicket(UGashaTicket? row) => uGashaTicket = row;
}

public sealed class GashaTicketModelCollection : DomainModelCollectionBase<GashaTicketModel, GashaTicketModelCollection>
{
    public GashaTicketModelCollection FilterByGashaId(long gashaId) => FindAll(m => m.GashaId == gashaId);
    /// <summary>
    /// Reorders this collection itself, ascending, and returns nothing.
    /// </summary>
    public void SortBySortNo() => Sort((a, b) => a.SortNo.CompareTo(b.SortNo));
}

public static class GashaTicketModelCollectionUtil
{
    public static GashaTicketModelCollection ToCollection(this IEnumerable<GashaTicketModel> models) => [.. models];
}
