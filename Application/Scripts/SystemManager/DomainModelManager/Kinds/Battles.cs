/*
 * Makes the models of battle decks, standard battles and event battles, and gives access to them.
 * Each set is described by a function that makes its models from table rows and, for decks and
 * event battles, a second one that links them to models of other sets. A server answer comes in
 * through an Update method, which reaches the matching Give by the type of its rows and renews the
 * player's row in the models. The Relations call belongs after it, so that the links fit the new
 * rows.
 */
using Pelso.ServerData;

namespace Pelso.SystemManager;

internal sealed partial class ModelStore
{
    /// <summary>
    /// The deck row holds just the numbers of its stones. The second function turns them into
    /// models, which takes a filled Chaostone set, and a number without a stone leaves its place
    /// null.
    /// </summary>
    public ModelSet<BattleDeckModel, BattleDeckModelCollection> BattleDeck { get; } = new(
        rows => rows.Mine<UBattleDeck>().Select(u => new BattleDeckModel(u)),
        (all, m) =>
        {
            m.ChaostoneModel1 = all.Chaostone.Find(m.ChaostoneNo1);
            m.ChaostoneModel2 = all.Chaostone.Find(m.ChaostoneNo2);
            m.ChaostoneModel3 = all.Chaostone.Find(m.ChaostoneNo3);
            m.ChaostoneModel4 = all.Chaostone.Find(m.ChaostoneNo4);
        });

    public ModelSet<StandardBattleModel, StandardBattleModelCollection> StandardBattle { get; } = new(rows =>
    {
        // These lookups are made once for the whole set, outside the Select, instead of once for
        // each battle.
        var stages = rows.By((MBattleStage s) => s.BattleStageId);
        var backgrounds = rows.By((DBattleBg d) => d.BgDirectionId);
        var enemies = rows.By((DBattleEnemy d) => d.EnemyDirectionId);
        // The player's row is asked for with Find, not Need, because a battle may have none yet.
        var mine = rows.MineBy((UStandardBattle u) => u.StandardBattleId);
        return rows.All<MStandardBattle>().Select(m =>
        {
            // The stage is needed first, because the key of the background is in its row: battle
            // to BattleStageId, stage to BgDirectionId. The enemy's key is in the battle itself.
            var stage = stages.Need(m.BattleStageId);
            return new StandardBattleModel(
                m, stage, mine.Find(m.StandardBattleId), backgrounds.Need(stage.BgDirectionId), enemies.Need(m.EnemyDirectionId));
        });
    });

    public ModelSet<EventBattleModel, EventBattleModelCollection> EventBattle { get; } = new(
        rows =>
        {
            var stages = rows.By((MBattleStage s) => s.BattleStageId);
            // Grouped, not indexed by key, since several level rows can belong to one event
            // battle.
            var levels = rows.Groups((MEventBattleLv l) => l.EventBattleId);
            var backgrounds = rows.By((DBattleBg d) => d.BgDirectionId);
            var enemies = rows.By((DBattleEnemy d) => d.EnemyDirectionId);
            var mine = rows.MineBy((UEventBattle u) => u.EventBattleId);
            return rows.All<MEventBattle>().Select(m =>
            {
                var stage = stages.Need(m.BattleStageId);
                return new EventBattleModel(
                    m, [.. levels[m.EventBattleId]], stage, mine.Find(m.EventBattleId), backgrounds.Need(stage.BgDirectionId),
                    enemies.Need(m.EnemyDirectionId));
            });
        },
        (all, m) => m.EventModel = all.ClassEvent.All.FindByEventId(m.EventId));

    /// <summary>
    /// Passes a key and a setter but nothing that could make a model, so rows renew the decks there
    /// are; chaostones use GiveOrAdd because they can be new.
    /// </summary>
    public void Give(IEnumerable<UBattleDeck> rows) => BattleDeck.Give(rows, r => r.DeckNo, (m, r) => m.SetUBattleDeck(r));
    public void Give(IEnumerable<UStandardBattle> rows) => StandardBattle.Give(rows, r => r.StandardBattleId, (m, r) => m.SetUStandardBattle(r));
    public void Give(IEnumerable<UEventBattle> rows) => EventBattle.Give(rows, r => r.EventBattleId, (m, r) => m.SetUEventBattle(r));
}

public sealed partial class DomainModelManager
{
    /// <summary>
    /// This is the store's own collection, not a copy; use the GetAll method for a list to change.
    /// </summary>
    public static BattleDeckModelCollection AllBattleDeckModelCollection => Models.BattleDeck.All;
    public static BattleDeckModel? GetBattleDeckModel(long deckNo) => AllBattleDeckModelCollection.FindById(deckNo);
    /// <summary>
    /// A new collection with the same models: removing a deck from it leaves the store alone, but a
    /// change to a deck is seen everywhere.
    /// </summary>
    public static BattleDeckModelCollection GetAllBattleDeckModelCollection() => [.. AllBattleDeckModelCollection];
    public static Task UpdateBattleDeckModels(List<UBattleDeck>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    /// <summary>
    /// If ChaostoneNo1 of a deck goes from 5 to 8, this is the step that brings ChaostoneModel1 to
    /// stone 8.
    /// </summary>
    public static Task UpdateBattleDeckRelations(CancellationToken token) => Relate(token);

    public static StandardBattleModelCollection AllStandardBattleModelCollection => Models.StandardBattle.All;
    public static StandardBattleModel? GetStandardBattleModel(long standardBattleId) => AllStandardBattleModelCollection.FindById(standardBattleId);
    public static StandardBattleModelCollection GetAllStandardBattleModelCollection() => [.. AllStandardBattleModelCollection];
    public static Task UpdateStandardBattleModels(List<UStandardBattle>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateStandardBattleRelations(CancellationToken token) => Relate(token);

    public static EventBattleModelCollection AllEventBattleModelCollection => Models.EventBattle.All;
    public static EventBattleModel? GetEventBattleModel(long eventBattleId) => AllEventBattleModelCollection.FindById(eventBattleId);
    public static EventBattleModelCollection GetAllEventBattleModelCollection() => [.. AllEventBattleModelCollection];
    public static Task UpdateEventBattleModel(List<UEventBattle>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateEventBattleRelations(CancellationToken token) => Relate(token);
}
