/*
 * Describes one content of an exchange reward; several contents with the same ExchangeRewardId
 * form a bundle. It carries no player state, since exchanges are counted for the whole reward in
 * ExchangeRewardModel.
 */
namespace Pelso.DomainModel;

public sealed class ExchangeRewardContentModel(MExchangeRewardContent mExchangeRewardContent)
    : DomainModelBase<ExchangeRewardContentModel>, ICommonItemRewardInfo
{
    public override long ID => ExchangeRewardContentId;
    public long ExchangeRewardContentId => mExchangeRewardContent.ExchangeRewardContentId;
    public long ExchangeRewardId => mExchangeRewardContent.ExchangeRewardId;
    public CCommonRewardType RewardType => mExchangeRewardContent.CommonRewardType.As<CCommonRewardType>();
    public int Num => mExchangeRewardContent.Num;
    public long OptionId => mExchangeRewardContent.OptionId;
}

public sealed class ExchangeRewardContentModelCollection
    : DomainModelCollectionBase<ExchangeRewardContentModel, ExchangeRewardContentModelCollection>
{
    /// <summary>
    /// Collects the contents of one reward, the set that
    /// ExchangeRewardModel.ExchangeRewardContentModelCollection is meant to hold. The argument is
    /// the reward's id, not that of a content.
    /// </summary>
    public ExchangeRewardContentModelCollection FilterByExchangeRewardId(long exchangeRewardId) =>
        FindAll(m => m.ExchangeRewardId == exchangeRewardId);
}

public static class ExchangeRewardContentModelCollectionUtil
{
    public static ExchangeRewardContentModelCollection ToCollection(this IEnumerable<ExchangeRewardContentModel> models) => [.. models];
}
