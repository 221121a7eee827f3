/*
 * Presents a support card's episode, combining its master row with the player's optional row,
 * which SetUSupportEp can replace at any time. The base classes build the answers and the full
 * skill list at construction, but the skill levels come from CardModel.Evolution, so CardModel has
 * to be assigned before a level is read.
 */
namespace Pelso.DomainModel;

/// <summary>An episode of one of the run's support cards.</summary>
public sealed class SupportEpModel(MSupportEp mSupportEp, IReadOnlyCollection<EpReward> rewards, USupportEp? uSupportEp, string title)
    : CardEpModelBase<SupportEpModel>(rewards, title)
{
    public override long ID => SupportEpId;
    public long SupportEpId => mSupportEp.SupportEpId;
    public override long CardId => mSupportEp.CardId;
    public override long CharaId => mSupportEp.CharaId;
    public long AdvVariationId => mSupportEp.AdvVariationId;
    public override int Num => mSupportEp.Num;
    public override bool IsOpen => uSupportEp != null;
    public override bool IsFavorite => uSupportEp?.IsFavorite ?? false;
    public override bool IsBookmark => uSupportEp?.IsBookmark ?? false;
    public override long SortNo => mSupportEp.SortNo;

    public void SetUSupportEp(USupportEp? row) => uSupportEp = row;

    /// <summary>
    /// The script is chosen by character, variation and number; CardId plays no part in it.
    /// </summary>
    public override string GetAdvScriptPath() => PelsoPathGetter.GetAdvR03Path(CharaId, AdvVariationId, Num);
}

public sealed class SupportEpModelCollection : DomainModelCollectionBase<SupportEpModel, SupportEpModelCollection>
{
    public SupportEpModelCollection FilterByCardId(long cardId) => FindAll(m => m.CardId == cardId);
    /// <summary>
    /// Matches by character, so episodes of different cards may come back together; use
    /// FilterByCardId for those of a single card.
    /// </summary>
    public SupportEpModelCollection FilterByCharaId(long charaId) => FindAll(m => m.CharaId == charaId);
}

public static class SupportEpModelCollectionUtil
{
    public static SupportEpModelCollection ToCollection(this IEnumerable<SupportEpModel> models) => [.. models];
}
