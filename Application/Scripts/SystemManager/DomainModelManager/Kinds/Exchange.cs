using Api.App.Classes.PartsResponse;
using Pelso.DomainModel;

namespace Pelso.SystemManager;

internal sealed partial class ModelStore
{
    public ModelSet<ExchangeModel, ExchangeModelCollection> Exchange { get; } = new(
        rows => rows.All<MExchange>().Select(m => new ExchangeModel(m, rows.Text(m.StringId))),
        (all, m) => m.ExchangeRewardModelCollection = all.ExchangeReward.All.FilterByExchangeId(m.ExchangeId));

    public ModelSet<ExchangeRewardModel, ExchangeRewardModelCollection> ExchangeReward { get; } = new(
        rows =>
        {
            var mine = rows.MineBy((UExchangeReward u) => u.ExchangeRewardId);
            return rows.All<MExchangeReward>().Select(m => new ExchangeRewardModel(
                m, mine.Find(m.ExchangeRewardId), rows.Text(m.NameStringId), rows.Text(m.DetailStringId)));
        },
        (all, m) => m.ExchangeRewardContentModelCollection = all.ExchangeRewardContent.All.FilterByExchangeRewardId(m.ExchangeRewardId));

    public ModelSet<ExchangeRewardContentModel, ExchangeRewardContentModelCollection> ExchangeRewardContent { get; } = new(
        rows => rows.All<MExchangeRewardContent>().Select(m => new ExchangeRewardContentModel(m)));

    public void Give(IEnumerable<UExchangeReward> rows) => ExchangeReward.Give(rows, r => r.ExchangeRewardId, (m, r) => m.SetUExchangeReward(r));
}

public sealed partial class DomainModelManager
{
    public static ExchangeModel? GetExchangeModel(long exchangeId) => Models.Exchange.Find(exchangeId);
    public static ExchangeModelCollection GetAllExchangeModelCollection() => Models.Exchange.Copy();

    public static ExchangeRewardModel? GetExchangeRewardModel(long exchangeRewardId) => Models.ExchangeReward.Find(exchangeRewardId);
    public static ExchangeRewardModelCollection GetAllExchangeRewardModelCollection() => Models.ExchangeReward.Copy();
    public static ExchangeRewardModelCollection GetExchangeRewardModelCollection(long exchangeId) => Models.ExchangeReward.All.FilterByExchangeId(exchangeId);
    public static Task UpdateExchangeRewardModels(List<UExchangeReward>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateExchangeRewardRelations(CancellationToken token) => Relate(token);

    public static ExchangeRewardContentModel? GetExchangeRewardContentModel(long id) => Models.ExchangeRewardContent.Find(id);
    public static ExchangeRewardContentModelCollection GetAllExchangeRewardContentModelCollection() => Models.ExchangeRewardContent.Copy();
    public static ExchangeRewardContentModelCollection GetExchangeRewardContentModelCollection(long exchangeRewardId) =>
        Models.ExchangeRewardContent.All.FilterByExchangeRewardId(exchangeRewardId);
}
