/*
 * Describes an exchange shop: what it consumes, when it runs and which rewards it offers. The
 * rewards are not loaded here; the collection starts empty and is assigned from outside, for which
 * ExchangeRewardModelCollection.FilterByExchangeId can select the matching ones. The model exposes
 * the dates but does not itself check whether the shop is open.
 */
namespace Pelso.DomainModel;

public sealed class ExchangeModel(MExchange mExchange, string exchangeName) : DomainModelBase<ExchangeModel>
{
    public override long ID => ExchangeId;
    public long ExchangeId => mExchange.ExchangeId;
    public string ExchangeName => exchangeName;
    public CExchangeRibbonType ExchangeRibbonType => mExchange.ExchangeRibbonType.As<CExchangeRibbonType>();
    public CExchangeExpirationType ExpirationType => mExchange.ExpirationType.As<CExchangeExpirationType>();
    public CExchangeConsumeType ExchangeConsumeType => mExchange.ExchangeConsumeType.As<CExchangeConsumeType>();
    public long ExchangeConsumeOptionId => mExchange.ExchangeConsumeOptionId;
    public DateTimeOffset StartDate => mExchange.StartDate;
    public DateTimeOffset EndDate => mExchange.EndDate;
    public long SortNo => mExchange.SortNo;

    public ExchangeRewardModelCollection ExchangeRewardModelCollection { get; set; } = [];

    /// <summary>
    /// A null file name is replaced first, so the path getter receives a string in either case.
    /// </summary>
    public string GetExchangeBannerPath() => PelsoPathGetter.GetBanner03Path(mExchange.ExchangeBannerFileName ?? "");
}

public sealed class ExchangeModelCollection : DomainModelCollectionBase<ExchangeModel, ExchangeModelCollection>;

public static class ExchangeModelCollectionUtil
{
    public static ExchangeModelCollection ToCollection(this IEnumerable<ExchangeModel> models) => [.. models];
}
