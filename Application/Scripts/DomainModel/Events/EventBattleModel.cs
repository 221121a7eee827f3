/*
 * Describes one battle of an event at its difficulty, with values that vary by level. Master rows
 * supply the stage and the level table, the player's row the state, chosen level and damage, and
 * the background and enemy data the visuals. The three level getters share LevelRow, so a level
 * missing from the table gives 0 in each of them. SetUEventBattle replaces the player's row, and
 * the properties that read it follow at once.
 */
using Pelso.ServerData;

namespace Pelso.DomainModel;

public sealed class EventBattleModel(
    MEventBattle mEventBattle, List<MEventBattleLv> mEventBattleLvList, MBattleStage mBattleStage, UEventBattle? uEventBattle,
    DBattleBg dBattleBg, DBattleEnemy dBattleEnemy) : DomainModelBase<EventBattleModel>
{
    public override long ID => EventBattleId;
    public long EventBattleId => mEventBattle.EventBattleId;
    public long EventId => mEventBattle.EventId;
    public CEventBattleDifficulty EventBattleDifficulty => mEventBattle.Difficulty.As<CEventBattleDifficulty>();
    public CAttributeType EffectiveAttributeType => mBattleStage.Attribute.As<CAttributeType>();
    public long SortNo => mEventBattle.SortNo;
    /// <summary>
    /// Counts the level rows, so it equals the highest level only while levels run from 1 without
    /// gaps. MaxEventBattleLv is the player's own limit.
    /// </summary>
    public int MaxEventBattleLvMax => mEventBattleLvList.Count;
    public CEventBattleState EventBattleState => uEventBattle?.EventBattleState.As<CEventBattleState>() ?? CEventBattleState.None;

    /// <summary>The highest level that the player may choose.</summary>
    public int MaxEventBattleLv => uEventBattle?.MaxEventBattleLv ?? 1;

    /// <summary>The level last chosen.</summary>
    public int EventBattleLv => uEventBattle?.EventBattleLv ?? -1;

    public int TotalBattleDamage => uEventBattle?.TotalBattleDamage ?? 0;
    /// <summary>
    /// Created once with the model, so it stays the same when the player's row is replaced.
    /// </summary>
    public EnemyInfo Enemy { get; } = new(dBattleEnemy);

    public IEventModel? EventModel { get; set; }

    public void SetUEventBattle(UEventBattle? row) => uEventBattle = row;

    public int GetSynthesisCombatPower(int battleLv) => LevelRow(battleLv)?.Emotion ?? 0;
    public int GetBossTicketConsumeNum(int battleLv) => LevelRow(battleLv)?.BossTicketConsumeNum ?? 0;
    public int GetEventPt(int battleLv) => LevelRow(battleLv)?.EventPt ?? 0;

    public string GetBgPrefabPath() => PelsoPathGetter.GetBtlBg01Path(dBattleBg.BgId, dBattleBg.BgVariationId);
    public string GetIconPath() => Enemy.GetIconPath();

    /// <summary>
    /// Searches by level number, not by list position, so the order of the rows does not matter.
    /// </summary>
    MEventBattleLv? LevelRow(int battleLv) => mEventBattleLvList.Find(l => l.EventBattleLv == battleLv);
}

public sealed class EventBattleModelCollection : DomainModelCollectionBase<EventBattleModel, EventBattleModelCollection>
{
    public EventBattleModelCollection FilterByEventId(long eventId) => FindAll(m => m.EventId == eventId);
    /// <summary>
    /// Reorders this collection itself and returns nothing, unlike FilterByEventId.
    /// </summary>
    public void SortByDifficulty() => Sort((a, b) => a.EventBattleDifficulty.CompareTo(b.EventBattleDifficulty));
}

public static class EventBattleModelCollectionUtil
{
    public static EventBattleModelCollection ToCollection(this IEnumerable<EventBattleModel> models) => [.. models];
}
