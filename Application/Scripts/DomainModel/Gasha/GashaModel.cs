/*
 * Joins a gacha's master rows with the player's own rows, which may be absent and then read as
 * zero, false or a marker value. The consume, web view and event infos are built once in the
 * constructor, while counters and gauges are computed on each read from the current player rows.
 * The SetU methods swap those rows after a draw or reload, and the next read shows the new state.
 * The ticket and pickup card collections start empty and are filled from outside.
 * GetGashaBonusInfoList combines the bonus rows with TenShotCount to mark what has been received.
 */
namespace Pelso.DomainModel;

public sealed class GashaModel(
    MGasha mGasha, List<MGashaPickup> mGashaPickupList, MGashaFree? mGashaFree, List<MGashaConsume> mGashaConsumeList,
    List<MGashaWebview> mGashaWebviewList, List<MGashaBonus> mGashaBonusList, List<MGashaBonusRewardContent> mGashaBonusRewardContentList,
    MGashaEvent? mGashaEvent, string gashaWebViewURLBase, UGasha? uGasha, UGashaDiamondPaidDailyLimited? uGashaDiamondPaidDailyLimited,
    UGashaFree? uGashaFree, string gashaName, string gashaDetail, string eventEndDetail) : DomainModelBase<GashaModel>
{
    public override long ID => GashaId;
    public long GashaId => mGasha.GashaId;
    public string GashaName => gashaName;
    public string GashaDetail => gashaDetail;
    public CGashaCategory GashaCategory => mGasha.GashaCategory.As<CGashaCategory>();
    public DateTimeOffset StartDate => mGasha.StartDate;
    public DateTimeOffset EndDate => mGasha.EndDate;
    public long SortNo => mGasha.SortNo;

    public int SingleCount => uGasha?.SingleCount ?? 0;
    public int TenShotCount => uGasha?.TenShotCount ?? 0;
    public int FullGaugeCount => uGasha?.FullGaugeCount ?? 0;
    public int SSRGauge => uGasha?.SSRGauge ?? 0;
    public bool IsNextSSR => uGasha?.IsNextSSR ?? false;
    public int PossessionGashaPt => uGasha?.PossessionGashaPt ?? 0;

    /// <summary>Whether the draw of the day is taken: the row of an earlier day stays on the device.</summary>
    public bool CanDiamondPaidDaily =>
        uGashaDiamondPaidDailyLimited is { } taken && DateOnly.FromDateTime(taken.Ymd) >= Rules.GameCalendar.DayOf(HttpRequestManager.LastRequestDate);

    public bool IsGashaFree => mGashaFree != null;
    /// <summary>
    /// Without a free-draw row the limit is -1, which keeps that case apart from a real limit of 0.
    /// </summary>
    public int LimitCountFree => mGashaFree?.TotalLimitCount ?? -1;
    public int CountFree => uGashaFree?.Count ?? 0;
    /// <summary>
    /// The length of the bonus cycle. With 5 bonuses and a TenShotCount of 12, 12 % 5 = 2, so the
    /// bonuses at index 0 and 1 count as received; at 15 the remainder is 0 and the cycle starts
    /// anew. With no bonuses the remainder is never computed, so there is no division by zero.
    /// </summary>
    public int BonusCount => mGashaBonusList.Count;
    /// <summary>
    /// Sorted and copied into a new list on each read, so keep the result when it is needed
    /// repeatedly. Rows with equal SortNo keep their order in the source list.
    /// </summary>
    public List<long> PickupCardIdList => [.. mGashaPickupList.OrderBy(p => p.SortNo).Select(p => p.CardId)];
    public List<ConsumeTypeInfo> ConsumeTypeInfoList { get; } = [.. mGashaConsumeList.Select(c => new ConsumeTypeInfo(c))];
    public List<GashaWebViewInfo> GashaWebViewInfoList { get; } = [.. mGashaWebviewList.Select(w => new GashaWebViewInfo(w, gashaWebViewURLBase))];
    /// <summary>
    /// Exists even when the gacha has no event, so test EventInfo.HasMasterData and not EventInfo
    /// for null.
    /// </summary>
    public GashaEventInfo EventInfo { get; } = new(mGashaEvent, eventEndDetail);

    public CardModelCollection PickupCardModelCollection { get; set; } = [];
    public GashaTicketModelCollection GashaTicketModelCollection { get; set; } = [];
    public GashaTicketPaidModelCollection GashaTicketPaidModelCollection { get; set; } = [];

    /// <summary>
    /// Replaces the constructor parameter that the counters read. Passing null puts SingleCount,
    /// TenShotCount and the gauges back to 0 and IsNextSSR to false.
    /// </summary>
    public void SetUGasha(UGasha? row) => uGasha = row;
    public void SetUGashaDiamondPaidDailyLimited(UGashaDiamondPaidDailyLimited? row) => uGashaDiamondPaidDailyLimited = row;
    public void SetUGashaFree(UGashaFree? row) => uGashaFree = row;

    public bool IsOpen(DateTimeOffset now) => now.IsWithin(StartDate, EndDate);

    /// <summary>One bonus for each draw of ten, in a cycle: those taken in the current one are received.</summary>
    public List<GashaBonusInfo> GetGashaBonusInfoList() =>
    [
        .. mGashaBonusList.Select((bonus, i) => new GashaBonusInfo(
            bonus,
            mGashaBonusRewardContentList.Find(c => c.GashaBonusId == bonus.GashaBonusId)
                ?? throw new InvalidOperationException($"MGashaBonusRewardContent has no row for bonus {bonus.GashaBonusId}."),
            i < TenShotCount % BonusCount)),
    ];

    public string GetGashaBannerPath() => PelsoPathGetter.GetBanner01Path(mGasha.GashaBannerFileName ?? "");
    public string GetLogoGashaPath() => PelsoPathGetter.GetLogoGashaPath(mGasha.GashaLogoImgVariationId);

    public sealed class ConsumeTypeInfo(MGashaConsume row)
    {
        public CGashaConsumeType ConsumeType => row.ConsumeType.As<CGashaConsumeType>();
        public int ConsumeNum => row.ConsumeNum;
    }

    public sealed class GashaWebViewInfo(MGashaWebview row, string urlBase)
    {
        public long GashaId => row.GashaId;
        public CGashaWebviewCategory GashaWebViewCategory => row.GashaWebviewCategory.As<CGashaWebviewCategory>();
        /// <summary>
        /// Placeholder {0} takes the gacha id and {1} the category as stored in the row, not its
        /// enum name. For id 12 and category 3, "page/{0}/{1}" becomes "page/12/3".
        /// </summary>
        public string WebViewURL => string.Format(urlBase, GashaId, row.GashaWebviewCategory);
    }

    /// <summary>A gacha outside events has no row: only <see cref="HasMasterData"/> may be asked then.</summary>
    public sealed class GashaEventInfo(MGashaEvent? row, string eventEndDetail)
    {
        public bool HasMasterData => row != null;
        public long EventId => row!.EventId;
        public string EventEndDetail => eventEndDetail;
        public bool NeedGauge => row!.NeedGauge;
        public bool NeedGashaPt => row!.NeedGashaPt;
    }

    /// <summary>
    /// Pairs a bonus with the one content row found for it and presents the pair as a common
    /// reward.
    /// </summary>
    public sealed class GashaBonusInfo(MGashaBonus bonus, MGashaBonusRewardContent content, bool isReceived) : ICommonItemRewardInfo
    {
        public long SortNo => bonus.SortNo;
        public CCommonRewardType RewardType => content.CommonRewardType.As<CCommonRewardType>();
        public int Num => content.Num;
        public long OptionId => content.OptionId;
        public bool IsReceived { get; private set; } = isReceived;

        /// <summary>
        /// Changes this object only. GetGashaBonusInfoList builds new infos from TenShotCount on
        /// each call, so a flag set here does not carry over to the next list.
        /// </summary>
        public void SetReceived(bool received) => IsReceived = received;
    }
}

public sealed class GashaModelCollection : DomainModelCollectionBase<GashaModel, GashaModelCollection>
{
    public GashaModelCollection FilterByGashaCategoly(CGashaCategory gashaCategory) => FindAll(m => m.GashaCategory == gashaCategory);
}

public static class GashaModelCollectionUtil
{
    public static GashaModelCollection ToCollection(this IEnumerable<GashaModel> models) => [.. models];
}
