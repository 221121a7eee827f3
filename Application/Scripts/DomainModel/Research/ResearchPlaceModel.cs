/*
 * Ties the fixed data of a place to the run in progress: it gathers the place level, the run's
 * energy, mood and amulet and the cards standing here, and hands them to PlaceModel for the sums.
 * PlaceModel and ResearchModel must be linked before odds or prediction are asked for. Results are
 * not cached, so a new row or card list shows in the next call.
 */
using Pelso.Rules;

namespace Pelso.DomainModel;

/// <summary>A place of the run in progress, with the support cards that stand there this turn.</summary>
public sealed class ResearchPlaceModel(UResearchResearchPlace uResearchResearchPlace, ResearchAreaPlacePosition position)
    : DomainModelBase<ResearchPlaceModel>
{
    public override long ID => PlaceId;
    public long PlaceId => uResearchResearchPlace.ResearchPlaceId;
    public ResearchAreaPlacePosition Position => position;
    public int Count => uResearchResearchPlace.ResearchCount;
    /// <summary>
    /// Derived from the training count, so replacing the row is enough to change the level.
    /// </summary>
    public int PlaceLv => PlaceTraining.Level(Count);

    public PlaceModel PlaceModel { get; set; } = null!;
    public ResearchSupportCardModelCollection SupportCardModelCollection { get; set; } = [];
    public ResearchModel ResearchModel { get; set; } = null!;

    public void SetUResearchResearchPlace(UResearchResearchPlace row) => uResearchResearchPlace = row;

    public int GetPlaceLv() => PlaceLv;

    /// <summary>
    /// A bonus counts only if it has fired and its card stands at this place. Cards are matched by
    /// reference, so SupportCardModelCollection must hold the same CardModel instances as the run's
    /// four slots; an equal copy would lose its bonus.
    /// </summary>
    public int GetSuccessProbability() => PlaceModel.GetSuccessProbability(
        ResearchModel.AmuletChaostoneModel, ResearchModel.Energy, ResearchModel.Mental, PlaceLv,
        [
            .. ResearchModel.GetActiveSupportEffectInfoList(CSupportEffectType.ResearchSuccessProbabilityBonus)
                .Where(e => SupportCardModelCollection.Exists(c => ReferenceEquals(c.CardModel, e.CardModel))),
        ]);

    /// <summary>
    /// Energy is not passed on, so the predicted gains do not depend on it.
    /// </summary>
    public PlaceModel.ResearchResultPredication GetResearchResultPredication() => PlaceModel.GetResearchResultPredication(
        ResearchModel.AmuletChaostoneModel, ResearchModel.AreaModel, ResearchModel.Mental, PlaceLv, SupportCardModelCollection);
}

public sealed class ResearchPlaceModelCollection : DomainModelCollectionBase<ResearchPlaceModel, ResearchPlaceModelCollection>
{
    public ResearchPlaceModel? FindByPlaceId(long placeId) => Find(m => m.PlaceId == placeId);
    public ResearchPlaceModel? FindByPosition(ResearchAreaPlacePosition placePosition) => Find(m => m.Position == placePosition);
}

public static class ResearchPlaceModelCollectionUtil
{
    public static ResearchPlaceModelCollection ToCollection(this IEnumerable<ResearchPlaceModel> models) => [.. models];
}
