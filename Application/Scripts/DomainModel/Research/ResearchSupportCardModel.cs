/*
 * Shows one of the four support slots of a run as a card, with the level, evolution, bond and
 * place stored in the run's row. That row keeps the slots in separate columns, and Slot picks the
 * right set by position. CardModel has to be linked before the rarity or support effects are read,
 * because effects come from the card at the stored level. The collection finds cards by position
 * or place and gathers their effects.
 */
using Pelso.Rules;

namespace Pelso.DomainModel;

/// <summary>A support card of the run in progress, as strong as it was when the run began.</summary>
public sealed class ResearchSupportCardModel(UResearch uResearch, ResearchDeckCardPosition position)
    : DomainModelBase<ResearchSupportCardModel>
{
    readonly ResearchDeckCardPosition _researchDeckCardPosition = position;

    /// <summary>
    /// The slot identifies the model, not the card, so the id stays the same when another row puts
    /// a different card there.
    /// </summary>
    public override long ID => (long)Position;
    public ResearchDeckCardPosition Position => _researchDeckCardPosition;
    /// <summary>
    /// This and the next four properties go through Slot, which reads the row afresh: for Support_2
    /// this is Support2CardId. A position outside Support_1 to Support_4 throws on such a read, not
    /// at construction.
    /// </summary>
    public long CardId => Slot.CardId;
    public int CardLv => Slot.CardLv;
    public int Evolution => Slot.Evolution;
    public int Bond => Slot.Bond;
    public long PlaceId => Slot.PlaceId;
    public CCardRarity Rarity => CardModel.Rarity;

    /// <summary>
    /// Null until linked, despite the type.
    /// </summary>
    public CardModel CardModel { get; set; } = null!;
    public ResearchPlaceModel? ResearchPlaceModel { get; set; }

    (long CardId, int CardLv, int Evolution, int Bond, long PlaceId) Slot => _researchDeckCardPosition switch
    {
        ResearchDeckCardPosition.Support_1 => (uResearch.Support1CardId, uResearch.Support1CardLv, uResearch.Support1Evolution,
            uResearch.Support1Bond, uResearch.Support1PlaceId),
        ResearchDeckCardPosition.Support_2 => (uResearch.Support2CardId, uResearch.Support2CardLv, uResearch.Support2Evolution,
            uResearch.Support2Bond, uResearch.Support2PlaceId),
        ResearchDeckCardPosition.Support_3 => (uResearch.Support3CardId, uResearch.Support3CardLv, uResearch.Support3Evolution,
            uResearch.Support3Bond, uResearch.Support3PlaceId),
        ResearchDeckCardPosition.Support_4 => (uResearch.Support4CardId, uResearch.Support4CardLv, uResearch.Support4Evolution,
            uResearch.Support4Bond, uResearch.Support4PlaceId),
        _ => throw Unlisted.Value(_researchDeckCardPosition, nameof(_researchDeckCardPosition)),
    };

    /// <summary>
    /// Swaps the row while position and linked models stay. If the new row has another card in this
    /// slot, CardModel must be linked again.
    /// </summary>
    public void SetUResearch(UResearch row) => uResearch = row;

    /// <summary>
    /// Uses the level stored in the run, not the level the player's card may have by now.
    /// </summary>
    public List<ISupportEffectInfoWithCardModel> GetSupportEffectInfoList(CSupportEffectType supportEffectType) =>
        [.. CardModel.GetSupportEffectInfoList(CardLv).Where(e => e.EffectType == supportEffectType)];

    /// <summary>
    /// Throws when the card lacks the effect at this level, so pass only ids that came from this
    /// card at the same level.
    /// </summary>
    public ISupportEffectInfoWithCardModel GetSupportEffectInfo(long supportEffectId) =>
        CardModel.GetSupportEffectInfoList(CardLv).Find(e => e.EffectId == supportEffectId)
        ?? throw new InvalidOperationException($"Support card {CardId} has no support effect {supportEffectId} at level {CardLv}.");
}

public sealed class ResearchSupportCardModelCollection
    : DomainModelCollectionBase<ResearchSupportCardModel, ResearchSupportCardModelCollection>
{
    /// <summary>
    /// Null when no model holds that position.
    /// </summary>
    public ResearchSupportCardModel? FindByCardPosition(ResearchDeckCardPosition cardPosition) => Find(m => m.Position == cardPosition);
    public ResearchSupportCardModelCollection FilterByReseachPlaceId(long placeId) => FindAll(m => m.PlaceId == placeId);

    /// <summary>
    /// Joins the effects card by card in collection order, without merging those of the same type.
    /// </summary>
    public List<ISupportEffectInfoWithCardModel> GetSupportEffectInfoList(CSupportEffectType supportEffectType) =>
        [.. this.SelectMany(m => m.GetSupportEffectInfoList(supportEffectType))];
}

public static class ResearchSupportCardModelCollectionUtil
{
    public static ResearchSupportCardModelCollection ToCollection(this IEnumerable<ResearchSupportCardModel> models) => [.. models];
}
