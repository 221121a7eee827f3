namespace Pelso.SystemManager.HttpRequest.PresentBox;

public static class APIPresentBox
{
    /// <summary>One present in the box.</summary>
    public sealed class PresentBoxInfo(UPresentBoxContent uPresentBoxContent)
    {
        public long PresentBoxContentNo => uPresentBoxContent.PresentBoxContentNo;

        /// <summary>From the year 2999 on it stands for never.</summary>
        public DateTimeOffset ReceiptDueDate => uPresentBoxContent.ReceiptDueDate;
        public CCommonRewardType RewardType => PelsoEnumUtility.ConvertTo<CCommonRewardType>(uPresentBoxContent.CommonRewardType);
        public long OptionId => uPresentBoxContent.OptionId;
        public int Num => uPresentBoxContent.Num;
        public CAllItemGetRouteType RouteType => PelsoEnumUtility.ConvertTo<CAllItemGetRouteType>(uPresentBoxContent.RouteType);
        public long RouteOptionId => uPresentBoxContent.RouteOptionId;
        public string PresentBoxContentMessage => uPresentBoxContent.PresentBoxContentMessage ?? "";
        public DateTimeOffset InsDate => uPresentBoxContent.InsDate;
    }
}
