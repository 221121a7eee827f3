/*
 * Asks for the log of received items and wraps each row in a read-only view that turns raw numbers
 * into enums.
 */
using Api.App.Classes.Item;

namespace Pelso.SystemManager.HttpRequest.Item;

/// <summary>What the player has received and from where, the newest first.</summary>
public static class APIItemHistory
{
    public sealed record Result(List<ItemGetLogInfo> ItemGetLogInfoList);

    /// <summary>
    /// Holds the row itself and converts at each read, not once at construction.
    /// </summary>
    public sealed class ItemGetLogInfo(UAllItemGetLog row)
    {
        public long LogNo => row.LogNo;
        public CCommonRewardType RewardType => row.CommonRewardType.As<CCommonRewardType>();
        public long OptionId => row.OptionId;
        public CAllItemGetRouteType RouteType => row.RouteType.As<CAllItemGetRouteType>();
        public long RouteOptionId => row.RouteOptionId;
        /// <summary>
        /// Null becomes an empty string, so screens can use the text directly.
        /// </summary>
        public string RouteMessage => row.RouteMessage ?? "";
        public DateTimeOffset InsDate => row.InsDate;
        public int Num => row.Num;
    }

    /// <summary>
    /// ConvertAll keeps the order of the answer; nothing is sorted here.
    /// </summary>
    public static async Task<Result> Request(CancellationToken cancellationToken) =>
        new((await ItemApi.History.Send(cancellationToken)).UAllItemGetLog!.ConvertAll(static row => new ItemGetLogInfo(row)));
}
