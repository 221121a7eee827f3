/*
 * Adapts an area episode to the common episode model: the master row gives identity and order, the
 * player's row the open, favourite and bookmark state. Rewards and title go to the base
 * constructor, which builds the two answers once. SetUResearchAreaEp swaps the player's row later,
 * and the three flags follow at once.
 */
namespace Pelso.DomainModel;

/// <summary>An episode of an area.</summary>
public sealed class AreaEpModel(MResearchAreaEp mResearchAreaEp, IReadOnlyCollection<EpReward> rewards, UResearchAreaEp? uResearchAreaEp, string title)
    : EpModelBase<AreaEpModel>(rewards, title)
{
    public override long ID => ResearchAreaEpId;
    public long ResearchAreaEpId => mResearchAreaEp.ResearchAreaEpId;
    public long ResearchAreaId => mResearchAreaEp.ResearchAreaId;
    public override int Num => mResearchAreaEp.Num;
    public override bool IsOpen => uResearchAreaEp != null;
    public override bool IsFavorite => uResearchAreaEp?.IsFavorite ?? false;
    public override bool IsBookmark => uResearchAreaEp?.IsBookmark ?? false;
    public override long SortNo => mResearchAreaEp.SortNo;

    /// <summary>
    /// Null until assigned, despite the non-nullable type, so it has to be set before anyone reads
    /// it.
    /// </summary>
    public AreaModel AreaModel { get; set; } = null!;

    public void SetUResearchAreaEp(UResearchAreaEp? row) => uResearchAreaEp = row;

    public override string GetAdvScriptPath() => PelsoPathGetter.GetAdvR04Path(ResearchAreaId, Num);
}

public sealed class AreaEpModelCollection : DomainModelCollectionBase<AreaEpModel, AreaEpModelCollection>
{
    public AreaEpModelCollection FilterByResearchAreaId(long researchAreaId) => FindAll(m => m.ResearchAreaId == researchAreaId);
    /// <summary>
    /// The cast is the only mapping, so the enum's numeric values must equal the ResearchAreaId of
    /// the rows.
    /// </summary>
    public AreaEpModelCollection FilterByResearchArea(CResearchArea researchArea) => FilterByResearchAreaId((long)researchArea);
}

public static class AreaEpModelCollectionUtil
{
    public static AreaEpModelCollection ToCollection(this IEnumerable<AreaEpModel> models) => [.. models];
}
