/*
 * Gives the rows of the present box and of its log a common shape that the box calls return. Both
 * views implement ICommonItemRewardInfo, so code that takes rewards can take presents and log
 * entries as well.
 */
namespace Pelso.SystemManager.HttpRequest.PresentBox;

/// <summary>The rows of the box and of its history. Nothing keeps them: every screen asks anew.</summary>
public static class APIPresentBox
{
    /// <summary>
    /// Wraps the row without copying it, so a change to the row shows here too.
    /// </summary>
    public sealed class PresentBoxInfo(UPresentBoxContent row) : ICommonItemRewardInfo
    {
        public long PresentBoxContentNo => row.PresentBoxContentNo;
        public DateTimeOffset ReceiptDueDate => row.ReceiptDueDate;
        /// <summary>
        /// Converted from the raw number at each read, so a number that can't be converted shows up
        /// here and not when the list is built.
        /// </summary>
        public CCommonRewardType RewardType => PelsoEnumUtility.ConvertTo<CCommonRewardType>(row.CommonRewardType);
        public long OptionId => row.OptionId;
        public int Num => row.Num;
        public CAllItemGetRouteType RouteType => PelsoEnumUtility.ConvertTo<CAllItemGetRouteType>(row.RouteType);
        public long RouteOptionId => row.RouteOptionId;
        public string PresentBoxContentMessage => row.PresentBoxContentMessage ?? "";
        public DateTimeOffset InsDate => row.InsDate;
    }

    /// <summary>
    /// Has the kind of log entry where a present in the box has its due date.
    /// </summary>
    public sealed class PresentBoxHistoryInfo(UPresentBoxContentLog row) : ICommonItemRewardInfo
    {
        public long PresentBoxContentNo => row.PresentBoxContentNo;
        public CPresentBoxLogType LogType => PelsoEnumUtility.ConvertTo<CPresentBoxLogType>(row.LogType);
        public DateTimeOffset InsDate => row.InsDate;
        public CCommonRewardType RewardType => PelsoEnumUtility.ConvertTo<CCommonRewardType>(row.CommonRewardType);
        public long OptionId => row.OptionId;
        public int Num => row.Num;
        public CAllItemGetRouteType RouteType => PelsoEnumUtility.ConvertTo<CAllItemGetRouteType>(row.RouteType);
        public long RouteOptionId => row.RouteOptionId;
        public string PresentBoxContentMessage => row.PresentBoxContentMessage ?? "";
    }
}
