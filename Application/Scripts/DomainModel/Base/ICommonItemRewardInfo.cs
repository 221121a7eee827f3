/*
 * Describes a reward by type, number and option, and wraps event rows so that they can be read as
 * rewards, singly or as a list.
 */
namespace Pelso.DomainModel;

/// <summary>Anything that can be given: its type says what <see cref="OptionId"/> names.</summary>
public interface ICommonItemRewardInfo
{
    CCommonRewardType RewardType { get; }
    int Num { get; }
    long OptionId { get; }
}

public sealed class CommonItemRewardInfo(ItemEventInfo itemEventInfo) : ICommonItemRewardInfo
{
    /// <summary>
    /// Converted at each read, so an unlisted number throws here and not when the row is wrapped.
    /// </summary>
    public CCommonRewardType RewardType => itemEventInfo.CommonRewardType.As<CCommonRewardType>();
    public int Num => itemEventInfo.Num;
    public long OptionId => itemEventInfo.OptionId;
}

public static class ICommonItemRewardInfoUtil
{
    public static ICommonItemRewardInfo ConvertToICommonItemRewardInfo(ItemEventInfo itemEventInfo) => new CommonItemRewardInfo(itemEventInfo);

    /// <summary>
    /// Wraps the rows at once and keeps their order.
    /// </summary>
    public static List<ICommonItemRewardInfo> ConvertToICommonItemRewardInfo(IEnumerable<ItemEventInfo> itemEventInfoList) =>
        [.. itemEventInfoList.Select(ConvertToICommonItemRewardInfo)];
}
