/*
 * Gives five numbered columns of a run's row the shape of an object, so that callers can treat the
 * four places alike. Nothing is kept here: reads and changes go through Slot straight to the row,
 * and the card's own data is looked up by the CardId found there. Join fills the place. After that
 * Turns has the card Wander at the start of a turn, and Training asks who is present and raises
 * the bond.
 */
namespace Pelso.Server.Runs;

/// <summary>One of the four support places of a run's row, with its card as strong as it was when the run began.</summary>
sealed class Supporter(Visit visit, UResearch row, int position)
{
    public MCard Card => visit.Master<MCard>(Slot.CardId);
    public CCardRarity Rarity => (CCardRarity)Card.CardRarity;
    public int CardLv => Slot.CardLv;
    public int Evolution => Slot.Evolution;
    /// <summary>
    /// A rental is known by two things together: the fourth place and a user named in the row. The
    /// other places are not rentals whatever RentalUserId holds.
    /// </summary>
    public bool IsRental => position == 4 && row.RentalUserId != Run.None;

    public int Bond
    {
        get => Slot.Bond;
        // Capped at the top only, so callers can add without checking: 3 below the limit, a gain
        // of 5 lands on the limit. A negative value would go through.
        set => Slot = Slot with { Bond = Math.Min(value, CResearchBondLv.ResearchBondLv3) };
    }

    public long PlaceId
    {
        get => Slot.PlaceId;
        private set => Slot = Slot with { PlaceId = value };
    }

    public IEnumerable<SupportEffect> Effects
    {
        get
        {
            var card = Card;
            // Takes the highest row of this rarity that is not above CardLv: with rows for 1, 10
            // and 20, a card at 15 uses the one for 10. Without such a row, reading the levels
            // below throws.
            var levels = visit.Masters<MSupportEffectLv>().Where(level => level.CardRarity == card.CardRarity && level.CardLv <= CardLv)
                .MaxBy(static level => level.CardLv)!;
            (long Id, int Level)[] effects =
            [
                (card.SupportEffectId1, levels.SupportEffect1Lv), (card.SupportEffectId2, levels.SupportEffect2Lv),
                (card.SupportEffectId3, levels.SupportEffect3Lv), (card.SupportEffectId4, levels.SupportEffect4Lv),
            ];
            // Effect and level must both match, so an effect with no value row for exactly that
            // level drops out. The query runs anew at each enumeration.
            return from effect in effects
                   join value in visit.Masters<MSupportEffectValue>() on effect equals (value.SupportEffectId, value.SupportEffectLv)
                   let type = (CSupportEffectType)visit.Master<MSupportEffect>(effect.Id).SupportEffectType
                   select new SupportEffect(card.CardId, effect.Id, type, value.SupportEffectValue, value.TriggerProbability);
        }
    }

    (long CardId, int CardLv, int Evolution, int Bond, long PlaceId) Slot
    {
        get => position switch
        {
            1 => (row.Support1CardId, row.Support1CardLv, row.Support1Evolution, row.Support1Bond, row.Support1PlaceId),
            2 => (row.Support2CardId, row.Support2CardLv, row.Support2Evolution, row.Support2Bond, row.Support2PlaceId),
            3 => (row.Support3CardId, row.Support3CardLv, row.Support3Evolution, row.Support3Bond, row.Support3PlaceId),
            _ => (row.Support4CardId, row.Support4CardLv, row.Support4Evolution, row.Support4Bond, row.Support4PlaceId),
        };
        // All five columns are written together, so a change to one has to start from the current
        // Slot, as the with expressions above do. Positions other than 1 to 3 fall to the fourth
        // place.
        set => _ = position switch
        {
            1 => (row.Support1CardId, row.Support1CardLv, row.Support1Evolution, row.Support1Bond, row.Support1PlaceId) = value,
            2 => (row.Support2CardId, row.Support2CardLv, row.Support2Evolution, row.Support2Bond, row.Support2PlaceId) = value,
            3 => (row.Support3CardId, row.Support3CardLv, row.Support3Evolution, row.Support3Bond, row.Support3PlaceId) = value,
            _ => (row.Support4CardId, row.Support4CardLv, row.Support4Evolution, row.Support4Bond, row.Support4PlaceId) = value,
        };
    }

    public void Join(UCard card)
    {
        // The card's id must be in the row before the next line, because Rarity looks the card up
        // through it.
        Slot = (card.CardId, card.CardLv, card.Evolution, 0, Run.None);
        Bond = SupportBond.AtStart(Rarity, card.Evolution);
    }

    public bool Matches(MResearchPlace place) => Card.Attribute1 == place.Attribute || Card.Attribute2 == place.Attribute;

    public bool IsBondedAt(MResearchPlace place) => SupportBond.IsBonded(Bond) && Matches(place);

    /// <summary>The rarer the card, the more it is drawn to places of its own colours.</summary>
    public void Wander(IEnumerable<MResearchPlace> places) => PlaceId = visit.Random.Weighted(places, place => (Rarity, Matches(place)) switch
    {
        (CCardRarity.SSR, true) => CResearchSupportCharaPlaceWeight.AttributeMatchOccurrenceRateSSR,
        (CCardRarity.SSR, false) => CResearchSupportCharaPlaceWeight.AttributeMismatchOccurrenceRateSSR,
        (CCardRarity.SR, true) => CResearchSupportCharaPlaceWeight.AttributeMatchOccurrenceRateSR,
        (CCardRarity.SR, false) => CResearchSupportCharaPlaceWeight.AttributeMismatchOccurrenceRateSR,
        (_, true) => CResearchSupportCharaPlaceWeight.AttributeMatchOccurrenceRateR,
        (_, false) => CResearchSupportCharaPlaceWeight.AttributeMismatchOccurrenceRateR,
    }).ResearchPlaceId;
}
