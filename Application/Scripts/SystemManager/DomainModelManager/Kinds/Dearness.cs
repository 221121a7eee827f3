/*
 * Makes the models of dearness items, of the rewards for character and class dearness levels, and
 * of the one dearness deck, and serves them through static getters. The three sets start from
 * master rows, join the player's rows and have no link step. The deck is a SingleModel made from
 * the player's row alone, whose link step turns four character ids into models of the Chara set.
 * New rows come in through the Update methods, which go by way of Refresh to a Give overload or,
 * for the deck, directly to DearnessDeck.Give.
 */
namespace Pelso.SystemManager;

internal sealed partial class ModelStore
{
    public ModelSet<DearnessItemModel, DearnessItemModelCollection> DearnessItem { get; } = new(rows =>
    {
        var mine = rows.MineBy((UDearnessItem u) => u.DearnessItemId);
        return rows.All<MDearnessItem>().Select(m => new DearnessItemModel(
            m, mine.Find(m.DearnessItemId), rows.Text(m.NameStringId), rows.Text(m.DetailStringId)));
    });

    public ModelSet<DearnessRewardCharaModel, DearnessRewardCharaModelCollection> DearnessRewardChara { get; } = new(rows =>
    {
        // A reward row carries only the id of its level, so the level rows are indexed by that id.
        // They are asked with Need: a reward is not meant to exist without its level.
        var levels = rows.By((MDearnessLvChara l) => l.DearnessLvCharaId);
        // The key is the pair of level and group, which keeps (3, 10) and (3, 11) apart. Tuples
        // compare part by part, so Find below must pass the two ids in the same order.
        var mine = rows.MineBy((UDearnessLvCharaReward u) => (u.DearnessLvCharaId, u.CharaGroupId));
        // One model per content row. Two contents with the pair (3, 10) are two models that look
        // up the same player row.
        return rows.All<MDearnessLvCharaRewardContent>().Select(m => new DearnessRewardCharaModel(
            m, levels.Need(m.DearnessLvCharaId), mine.Find((m.DearnessLvCharaId, m.CharaGroupId))));
    });

    public ModelSet<DearnessRewardClassModel, DearnessRewardClassModelCollection> DearnessRewardClass { get; } = new(rows =>
    {
        var levels = rows.By((MDearnessLvClass l) => l.DearnessLvClassId);
        // The pair is level first, then class, here and in the Find below; both are ids of the
        // same kind, so a swap would compile and match wrongly.
        var mine = rows.MineBy((UDearnessLvClassReward u) => (u.DearnessLvClassId, u.ClassId));
        return rows.All<MDearnessLvClassRewardContent>().Select(m => new DearnessRewardClassModel(
            m, levels.Need(m.DearnessLvClassId), mine.Find((m.DearnessLvClassId, m.ClassId))));
    });

    /// <summary>
    /// There is one deck and no master row behind it, hence Only and no join.
    /// </summary>
    public SingleModel<DearnessDeckModel> DearnessDeck { get; } = new(rows => new DearnessDeckModel(rows.Only<UDearnessDeck>()), (all, m) =>
    {
        // Each slot is resolved by itself and may end up null, so readers must check. A new deck
        // row can name other characters, and these four references follow it only when this step
        // runs again.
        m.CharaModel1 = all.Chara.Find(m.CharaId1);
        m.CharaModel2 = all.Chara.Find(m.CharaId2);
        m.CharaModel3 = all.Chara.Find(m.CharaId3);
        m.CharaModel4 = all.Chara.Find(m.CharaId4);
    });

    public void Give(IEnumerable<UDearnessItem> rows) => DearnessItem.Give(rows, r => r.DearnessItemId, (m, r) => m.SetUDearnessItem(r));
    /// <summary>
    /// One player row can cover several contents of the same level and group, so the models are
    /// tested instead of looked up by id. A row (3, 10) reaches each content with that pair and
    /// leaves (3, 11) alone.
    /// </summary>
    public void Give(IEnumerable<UDearnessLvCharaReward> rows) => DearnessRewardChara.GiveEach(
        rows, (r, m) => m.DearnessLvCharaId == r.DearnessLvCharaId && m.CharaGroupId == r.CharaGroupId, (m, r) => m.SetUDearnessLvCharaReward(r));
    /// <summary>
    /// Both halves of the test are needed: by level alone, a reward taken for one class would also
    /// be set on other classes with that level id.
    /// </summary>
    public void Give(IEnumerable<UDearnessLvClassReward> rows) => DearnessRewardClass.GiveEach(
        rows, (r, m) => m.DearnessLvClassId == r.DearnessLvClassId && m.ClassId == r.ClassId, (m, r) => m.SetUDearnessLvClassReward(r));
}

public sealed partial class DomainModelManager
{
    public static DearnessItemModelCollection AllDearnessItemModelCollection => Models.DearnessItem.All;
    public static DearnessItemModel? GetDearnessItemModel(long dearnessItemId) => AllDearnessItemModelCollection.FindById(dearnessItemId);
    public static DearnessItemModelCollection GetAllDearnessItemModelCollection() => [.. AllDearnessItemModelCollection];
    public static Task UpdateDearnessItemModels(List<UDearnessItem>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateDearnessItemRelations(CancellationToken token) => Relate(token);

    public static DearnessRewardCharaModelCollection AllDearnessRewardCharaModelCollection => Models.DearnessRewardChara.All;
    public static DearnessRewardCharaModel? GetDearnessRewardCharaModel(long id) => AllDearnessRewardCharaModelCollection.FindById(id);
    public static DearnessRewardCharaModelCollection GetAllDearnessRewardCharaModelCollection() => [.. AllDearnessRewardCharaModelCollection];
    /// <summary>
    /// With one argument the number is the group; in the overload below the level comes first and
    /// the group second.
    /// </summary>
    public static DearnessRewardCharaModelCollection GetDearnessRewardCharaModelCollection(long charaGroupId) =>
        AllDearnessRewardCharaModelCollection.FilterBy(charaGroupId);
    public static DearnessRewardCharaModelCollection GetDearnessRewardCharaModelCollection(long dearnessLvCharaId, long charaGroupId) =>
        AllDearnessRewardCharaModelCollection.FilterBy(dearnessLvCharaId, charaGroupId);
    public static Task UpdateDearnessRewardCharaModels(List<UDearnessLvCharaReward>? rows, CancellationToken token) =>
        Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateDearnessRewardCharaRelations(CancellationToken token) => Relate(token);

    public static DearnessRewardClassModelCollection AllDearnessRewardClassModelCollection => Models.DearnessRewardClass.All;
    public static DearnessRewardClassModel? GetDearnessRewardClassModel(long id) => AllDearnessRewardClassModelCollection.FindById(id);
    public static DearnessRewardClassModelCollection GetAllDearnessRewardClassModelCollection() => [.. AllDearnessRewardClassModelCollection];
    public static DearnessRewardClassModelCollection GetDearnessRewardClassModelCollection(long classId) =>
        AllDearnessRewardClassModelCollection.FilterBy(classId);
    /// <summary>
    /// Narrower than the overload above: the level id goes first, so the class id moves to second
    /// place.
    /// </summary>
    public static DearnessRewardClassModelCollection GetDearnessRewardClassModelCollection(long dearnessLvClassId, long classId) =>
        AllDearnessRewardClassModelCollection.FilterBy(dearnessLvClassId, classId);
    public static Task UpdateDearnessRewardClassModels(List<UDearnessLvClassReward>? rows, CancellationToken token) =>
        Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateDearnessRewardClassRelations(CancellationToken token) => Relate(token);

    public static DearnessDeckModel CurrentDearnessDeckModel => Models.DearnessDeck.Model;
    /// <summary>
    /// Hands out the stored model itself, unlike the GetAll methods, which copy their collection;
    /// changes to it are seen by everyone.
    /// </summary>
    public static DearnessDeckModel GetDearnessDeckModel() => CurrentDearnessDeckModel;
    /// <summary>
    /// The store has no Give overload for deck rows, so the lambda addresses the deck itself. There
    /// is no key to match, as there is just one model to receive the row.
    /// </summary>
    public static Task UpdateDearnessDeckModel(List<UDearnessDeck>? rows, CancellationToken token) =>
        Refresh(rows, (m, r) => m.DearnessDeck.Give(r, (d, row) => d.SetUDearnessDeck(row)), token);
    public static Task UpdateDearnessDeckRelations(CancellationToken token) => Relate(token);
}
