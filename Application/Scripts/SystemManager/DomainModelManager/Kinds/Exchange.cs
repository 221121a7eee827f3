/*
 * Builds the models of exchanges, their rewards and the contents of those rewards from master
 * rows, and serves them through static lookups. Each ModelSet gets a function that makes models
 * out of rows; the first two also get one that links a model to models of another set, so an
 * exchange leads to its rewards and a reward to its contents. Rows of UExchangeReward enter in two
 * ways: through MineBy while the models are built, and later through UpdateExchangeRewardModels,
 * which passes them on to Give.
 */
namespace Pelso.SystemManager;

internal sealed partial class ModelStore
{
    public ModelSet<ExchangeModel, ExchangeModelCollection> Exchange { get; } = new(
        rows => rows.All<MExchange>().Select(m => new ExchangeModel(m, rows.Text(m.StringId))),
        (all, m) => m.ExchangeRewardModelCollection = all.ExchangeReward.All.FilterByExchangeId(m.ExchangeId));

    public ModelSet<ExchangeRewardModel, ExchangeRewardModelCollection> ExchangeReward { get; } = new(
        rows =>
        {
            // Indexed once before the Select, so each reward costs one lookup. A reward without a
            // matching row is still built, with the result of Find as it comes.
            var mine = rows.MineBy((UExchangeReward u) => u.ExchangeRewardId);
            return rows.All<MExchangeReward>().Select(m => new ExchangeRewardModel(
                m, mine.Find(m.ExchangeRewardId), rows.Text(m.NameStringId), rows.Text(m.DetailStringId)));
        },
        (all, m) => m.ExchangeRewardContentModelCollection = all.ExchangeRewardContent.All.FilterByExchangeRewardId(m.ExchangeRewardId));

    public ModelSet<ExchangeRewardContentModel, ExchangeRewardContentModelCollection> ExchangeRewardContent { get; } = new(
        rows => rows.All<MExchangeRewardContent>().Select(m => new ExchangeRewardContentModel(m)));

    /// <summary>
    /// Matches rows to existing models by ExchangeRewardId and hands each its new row; no model is
    /// constructed here.
    /// </summary>
    public void Give(IEnumerable<UExchangeReward> rows) => ExchangeReward.Give(rows, r => r.ExchangeRewardId, (m, r) => m.SetUExchangeReward(r));
}

public sealed partial class DomainModelManager
{
    public static ExchangeModelCollection AllExchangeModelCollection => Models.Exchange.All;
    public static ExchangeModel? GetExchangeModel(long exchangeId) => AllExchangeModelCollection.FindById(exchangeId);
    /// <summary>
    /// The spread fills a new collection, so a caller may sort or trim it without touching
    /// Models.Exchange.All. The models inside are still the shared ones.
    /// </summary>
    public static ExchangeModelCollection GetAllExchangeModelCollection() => [.. AllExchangeModelCollection];

    public static ExchangeRewardModelCollection AllExchangeRewardModelCollection => Models.ExchangeReward.All;
    public static ExchangeRewardModel? GetExchangeRewardModel(long exchangeRewardId) => AllExchangeRewardModelCollection.FindById(exchangeRewardId);
    public static ExchangeRewardModelCollection GetAllExchangeRewardModelCollection() => [.. AllExchangeRewardModelCollection];
    public static ExchangeRewardModelCollection GetExchangeRewardModelCollection(long exchangeId) =>
        AllExchangeRewardModelCollection.FilterByExchangeId(exchangeId);
    /// <summary>
    /// The element type of the list decides which Give overload the lambda calls.
    /// </summary>
    public static Task UpdateExchangeRewardModels(List<UExchangeReward>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateExchangeRewardRelations(CancellationToken token) => Relate(token);

    public static ExchangeRewardContentModelCollection AllExchangeRewardContentModelCollection => Models.ExchangeRewardContent.All;
    public static ExchangeRewardContentModel? GetExchangeRewardContentModel(long id) => AllExchangeRewardContentModelCollection.FindById(id);
    public static ExchangeRewardContentModelCollection GetAllExchangeRewardContentModelCollection() => [.. AllExchangeRewardContentModelCollection];
    public static ExchangeRewardContentModelCollection GetExchangeRewardContentModelCollection(long exchangeRewardId) =>
        AllExchangeRewardContentModelCollection.FilterByExchangeRewardId(exchangeRewardId);
}
