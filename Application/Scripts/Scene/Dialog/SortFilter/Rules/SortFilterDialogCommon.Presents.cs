/*
 * Filters the present box and its history by kind of reward and puts them in the wanted direction.
 * ItemTypeOf reduces the many reward types to the few that the filter offers. Of the sort setting
 * only SortOrder is used: Ascending leaves the given order and Descending reverses it.
 */
using Pelso.Rules;
using static Pelso.SystemManager.HttpRequest.PresentBox.APIPresentBox;

namespace Pelso.Scene.Dialog.SortFilter;

public static partial class SortFilterDialogCommon
{
    /// <summary>Presents have no sort key: they come as the server gave them, or the other way round.</summary>
    public static List<PresentBoxInfo> GetPresentBoxList(IEnumerable<PresentBoxInfo> presents, FilterSetting filter, SortSetting sort) =>
    [
        .. presents
            .Keep(filter.SortFilterPresentItemTypes, static (present, type) => ItemTypeOf(present.RewardType) == type)
            .Keep(filter.SortFilterPresentLimitTypes,
                static (present, type) => GameCalendar.IsNever(present.ReceiptDueDate) != (type == SortFilterPresentLimitType.UmLimit))
            .InOrder(sort),
    ];

    /// <summary>
    /// Takes only the item category from the filter; a deadline choice has no effect on the
    /// history.
    /// </summary>
    public static List<PresentBoxHistoryInfo> GetPresentHistoryList(IEnumerable<PresentBoxHistoryInfo> history, FilterSetting filter, SortSetting sort) =>
        [.. history.Keep(filter.SortFilterPresentItemTypes, static (entry, type) => ItemTypeOf(entry.RewardType) == type).InOrder(sort)];

    /// <summary>
    /// A reward type without a case here counts as Other, so a new one stays reachable through the
    /// filter but needs its own case to appear under another kind.
    /// </summary>
    static SortFilterPresentItemType ItemTypeOf(CCommonRewardType rewardType) => rewardType switch
    {
        CCommonRewardType.DiamondFree or CCommonRewardType.DiamondPaid => SortFilterPresentItemType.Diamond,
        CCommonRewardType.Card => SortFilterPresentItemType.Card,
        CCommonRewardType.Coin => SortFilterPresentItemType.Coin,
        CCommonRewardType.Item or CCommonRewardType.DearnessItem => SortFilterPresentItemType.Item,
        _ => SortFilterPresentItemType.Other,
    };
}
