/*
 * Gathers what a battle in the main story needs: its master rows, the lent stones, background,
 * enemy and the player's result. The fixed data stays as constructed, while the player's row can
 * be replaced after a battle. The collection finds the battle that belongs to a paragraph.
 */
using Pelso.ServerData;

namespace Pelso.DomainModel;

public sealed class StoryMainBattleModel(
    MStoryBattle mStoryBattle, MBattleStage mBattleStage, List<MStoryChaostone> mStoryChaostoneList, UStoryBattle? uStoryBattle,
    DBattleBg dBattleBg, DBattleEnemy dBattleEnemy) : DomainModelBase<StoryMainBattleModel>
{
    public override long ID => StoryBattleId;
    public long StoryBattleId => mStoryBattle.StoryBattleId;
    public long StoryMainParagraphId => mStoryBattle.StoryMainParagraphId;
    /// <summary>
    /// Without a row the battle counts as not won, the same as with a row that records a loss.
    /// </summary>
    public bool IsClear => uStoryBattle?.IsWin ?? false;
    public CAttributeType EffectiveAttributeType => mBattleStage.Attribute.As<CAttributeType>();
    public CStoryBattleResultType ResultType => mStoryBattle.ResultType.As<CStoryBattleResultType>();
    public int SynthesisCombatPower => mStoryBattle.Emotion;
    /// <summary>
    /// Created once from the enemy data, so repeated reads return the same object.
    /// </summary>
    public EnemyInfo Enemy { get; } = new(dBattleEnemy);

    /// <summary>The stones that the story lends for this battle.</summary>
    public List<MStoryChaostone> MStoryChaostoneList => mStoryChaostoneList;

    /// <summary>
    /// Overwrites the captured constructor parameter, which IsClear reads afresh each time.
    /// </summary>
    public void SetUStoryBattle(UStoryBattle? row) => uStoryBattle = row;

    public string GetBgPrefabPath() => PelsoPathGetter.GetBtlBg01Path(dBattleBg.BgId, dBattleBg.BgVariationId);
}

public sealed class StoryMainBattleModelCollection : DomainModelCollectionBase<StoryMainBattleModel, StoryMainBattleModelCollection>
{
    public StoryMainBattleModel? FindByParagraphId(long paragraphId) => Find(m => m.StoryMainParagraphId == paragraphId);
}

public static class StoryMainBattleModelCollectionUtil
{
    public static StoryMainBattleModelCollection ToCollection(this IEnumerable<StoryMainBattleModel> models) => [.. models];
}
