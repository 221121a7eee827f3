/*
 * Fetches the log of past draws and wraps each row for display, in the server's order.
 */
using Api.App.Classes.Gasha;

namespace Pelso.SystemManager.HttpRequest.Gasha;

/// <summary>The cards of past draws; those of one draw share their time.</summary>
public static class APIGashaHistory
{
    public sealed record Result(List<GashaLogInfo> GashaLogInfo);

    public sealed class GashaLogInfo(UGashaLog row)
    {
        public DateTimeOffset InsDate => row.InsDate;
        public long LogNo => row.LogNo;
        /// <summary>
        /// Resolved once when the row is wrapped, unlike the card, which is looked up at each read.
        /// </summary>
        public string GashaName { get; } = StringManager.GetString((int)row.NameStringId);
        public CGashaConsumeType ConsumeType => row.ConsumeType.As<CGashaConsumeType>();
        public CardModel CardModel => DomainModelManager.GetCardModel(row.CardId)!;
        public bool IsConst => row.IsConvert;
        /// <summary>
        /// Only a converted draw has an item; for others this is null and no lookup is made.
        /// </summary>
        public ItemModel? ConvertedItemModel => IsConst ? DomainModelManager.GetItemModel(CardModel.ConversionItemId) : null;
    }

    public static async Task<Result> Request(CancellationToken cancellationToken) =>
        new([.. (await GashaApi.History.Send(cancellationToken)).UGashaLog!.Select(static row => new GashaLogInfo(row))]);
}
