/*
 * Joins a battle row with its background and enemy rows and lets the battle be found by the main
 * card it belongs to. The enemy row is wrapped in an EnemyInfo once, at construction, and the
 * enemy's paths are asked from that object.
 */
using Pelso.ServerData;

namespace Pelso.DomainModel;

/// <summary>The battle that closes a run with a given main card.</summary>
public sealed class ResearchBattleModel(DResearchBattle dResearchBattle, DBattleBg dBattleBg, DBattleEnemy dBattleEnemy)
    : DomainModelBase<ResearchBattleModel>
{
    public override long ID => ResearchBattleId;
    public long ResearchBattleId => dResearchBattle.ResearchBattleId;
    public long CardId => dResearchBattle.CardId;
    public EnemyInfo Enemy { get; } = new(dBattleEnemy);

    public string GetBgPrefabPath() => PelsoPathGetter.GetBtlBg01Path(dBattleBg.BgId, dBattleBg.BgVariationId);
    public List<string> GetEnemySDPathList() => Enemy.GetSDPathList();
}

public sealed class ResearchBattleModelCollection : DomainModelCollectionBase<ResearchBattleModel, ResearchBattleModelCollection>
{
    /// <summary>
    /// Null when no battle belongs to the card, so callers must handle a card without one.
    /// </summary>
    public ResearchBattleModel? FindByCardId(long cardId) => Find(m => m.CardId == cardId);
}

public static class ResearchBattleModelCollectionUtil
{
    public static ResearchBattleModelCollection ToCollection(this IEnumerable<ResearchBattleModel> models) => [.. models];
}
