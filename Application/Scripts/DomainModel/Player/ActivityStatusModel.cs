/*
 * Exposes the player's counters and best results from a single row, next to models of the record
 * card and character that the caller attaches.
 */
namespace Pelso.DomainModel;

/// <summary>The player's records.</summary>
public sealed class ActivityStatusModel(UActivityStatus uActivityStatus) : DomainModelBase<ActivityStatusModel>
{
    /// <summary>
    /// Throws, so this model cannot go where models are looked up by ID.
    /// </summary>
    public override long ID => throw new NotSupportedException("The player's records have no id.");

    public long ResearchCount => uActivityStatus.ResearchCount;
    public int BestScore => uActivityStatus.BestScore;
    public long BestScoreChaostoneCardId => uActivityStatus.BestScoreChaostoneCardId;
    public long BattleWinCount => uActivityStatus.BattleWinCount;
    public int BestTotalCombatPower => uActivityStatus.BestTotalCombatPower;
    public long BestBattleCharaId => uActivityStatus.BestBattleCharaId;
    public int EdEpCount => uActivityStatus.EdEpCount;

    public CardModel? BestScoreChaostoneCardModel { get; set; }
    public CharaModel? BestBattleCharaModel { get; set; }

    /// <summary>
    /// The two models above do not follow the row; set them again when its ids change.
    /// </summary>
    public void SetUActivityStatus(UActivityStatus row) => uActivityStatus = row;
}
