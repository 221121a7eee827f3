/*
 * Combines an offer in an exchange shop with its texts and the player's count of exchanges made.
 * PurchaseLimit decides from the limit and that count whether another exchange is allowed.
 * SetUExchangeReward replaces the player's row, after which the counts and CanExchange give new
 * answers. The contents are assigned separately and start empty.
 */
using Pelso.Rules;

namespace Pelso.DomainModel;

public sealed class ExchangeRewardModel(
    MExchangeReward mExchangeReward, UExchangeReward? uExchangeReward, string exchangeRewardName, string exchangeRewardDetail)
    : DomainModelBase<ExchangeRewardModel>
{
    const long BundleIcon = 11;

    public override long ID => ExchangeRewardId;
    public long ExchangeRewardId => mExchangeReward.ExchangeRewardId;
    public long ExchangeId => mExchangeReward.ExchangeId;
    public string ExchangeRewardName => exchangeRewardName;
    public string ExchangeRewardDetail => exchangeRewardDetail;
    public long ItemNameStringId => mExchangeReward.NameStringId;
    public long DetailStringId => mExchangeReward.DetailStringId;
    public CExchangeRewardRibbonType ExchangeRewardRibbonType => mExchangeReward.ExchangeRewardRibbonType.As<CExchangeRewardRibbonType>();

    /// <summary>The price of one exchange.</summary>
    public int ExchangeConsumeOptionNum => mExchangeReward.ExchangeConsumeNum;

    public int ExchangeLimitCount => mExchangeReward.ExchangeLimitCount;
    /// <summary>
    /// No player's row means that nothing has been exchanged yet.
    /// </summary>
    public int ExchangeCount => uExchangeReward?.ExchangeCount ?? 0;
    /// <summary>
    /// A limit of 5 with 2 exchanges made leaves 3. This is a plain subtraction, so use
    /// CanExchange, which applies the rule of PurchaseLimit, to decide whether an exchange is
    /// allowed.
    /// </summary>
    public int RemainingExchangeCount => ExchangeLimitCount - ExchangeCount;
    public bool CanExchange => PurchaseLimit.CanExchange(ExchangeLimitCount, ExchangeCount);
    public DateTimeOffset EndDate => mExchangeReward.EndDate;
    public long SortNo => mExchangeReward.SortNo;

    /// <summary>The icon of a bundle; a reward of a single content shows that content's own.</summary>
    public string IconPath => PelsoPathGetter.GetItemIconPath(CCommonRewardType.Item, BundleIcon);

    public ExchangeRewardContentModelCollection ExchangeRewardContentModelCollection { get; set; } = [];

    public void SetUExchangeReward(UExchangeReward? row) => uExchangeReward = row;
}

public sealed class ExchangeRewardModelCollection : DomainModelCollectionBase<ExchangeRewardModel, ExchangeRewardModelCollection>
{
    public ExchangeRewardModelCollection FilterByExchangeId(long exchangeId) => FindAll(m => m.ExchangeId == exchangeId);
    /// <summary>
    /// Tests CanExchange at the time of the call; filter again after a player's row has been
    /// replaced. Passing false selects the rewards that can no longer be exchanged.
    /// </summary>
    public ExchangeRewardModelCollection FilterByCanExchange(bool canExchange) => FindAll(m => m.CanExchange == canExchange);
}

public static class ExchangeRewardModelCollectionUtil
{
    public static ExchangeRewardModelCollection ToCollection(this IEnumerable<ExchangeRewardModel> models) => [.. models];
}
