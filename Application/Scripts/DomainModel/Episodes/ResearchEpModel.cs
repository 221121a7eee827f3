/*
 * Covers the main card's regular episodes and its endings, told apart by IsEdEp. The player's row
 * decides whether the episode is open and may be replaced through SetUResearchEp. Through
 * CardEpModelBase the skill levels depend on the card, so CardModel must be assigned before they
 * are read.
 */
namespace Pelso.DomainModel;

/// <summary>An episode of the run's main card, or one of the card's two endings.</summary>
public sealed class ResearchEpModel(MResearchEp mResearchEp, IReadOnlyCollection<EpReward> rewards, UResearchEp? uResearchEp, string title)
    : CardEpModelBase<ResearchEpModel>(rewards, title)
{
    public override long ID => ResearchEpId;
    public long ResearchEpId => mResearchEp.ResearchEpId;
    public override long CardId => mResearchEp.CardId;
    public override long CharaId => mResearchEp.CharaId;
    public long AdvVariationId => mResearchEp.AdvVariationId;
    public override int Num => mResearchEp.Num;
    public bool IsEdEp => mResearchEp.IsEdEp;
    public override bool IsOpen => uResearchEp != null;
    public override bool IsFavorite => uResearchEp?.IsFavorite ?? false;
    public override bool IsBookmark => uResearchEp?.IsBookmark ?? false;
    public override long SortNo => mResearchEp.SortNo;

    public void SetUResearchEp(UResearchEp? row) => uResearchEp = row;

    /// <summary>
    /// IsEdEp is part of the path arguments, so an ending and a regular episode with the same
    /// number can be told apart.
    /// </summary>
    public override string GetAdvScriptPath() => PelsoPathGetter.GetAdvR01Path(CharaId, AdvVariationId, IsEdEp, Num);
}

public sealed class ResearchEpModelCollection : DomainModelCollectionBase<ResearchEpModel, ResearchEpModelCollection>
{
    public ResearchEpModelCollection FilterByCardId(long cardId) => FindAll(m => m.CardId == cardId);
    public ResearchEpModelCollection FilterByCharaId(long charaId) => FindAll(m => m.CharaId == charaId);
    /// <summary>
    /// Compares the number only, not the card. Narrow the collection first, as in
    /// FilterByCardId(cardId).FindByEpNum(2), or the match may belong to another card.
    /// </summary>
    public ResearchEpModel? FindByEpNum(int epNum) => Find(m => m.Num == epNum);
}

public static class ResearchEpModelCollectionUtil
{
    public static ResearchEpModelCollection ToCollection(this IEnumerable<ResearchEpModel> models) => [.. models];
}
