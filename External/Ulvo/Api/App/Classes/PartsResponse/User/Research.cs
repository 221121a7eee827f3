/*
 * Models the state of a research run as it is sent to the client: UResearch is the main record,
 * and the smaller classes hold the lists around it, such as skills, places, requests and decks.
 * They are pure data with no checks of their own, and the responses in the Research namespace
 * return them in nullable lists.
 */
namespace Api.App.Classes.PartsResponse;

[MemoryPackable]
public partial class UResearch
{
    public long ResearchAreaId { get; set; }
    public int UseDeckNo { get; set; }
    public long MainCardId { get; set; }
    public int MainCardEvolution { get; set; }
    /// <summary>
    /// ResearchPart and ResearchTurn together give the position in the run; turn-based requests
    /// send the same pair.
    /// </summary>
    public int ResearchPart { get; set; }
    public int ResearchTurn { get; set; }
    public int Energy { get; set; }
    public int Mental { get; set; }
    public int Red { get; set; }
    public int Blue { get; set; }
    public int Yellow { get; set; }
    public int Green { get; set; }
    public long ChaostoneNo { get; set; }
    /// <summary>
    /// Support slots are flattened into numbered members, five per slot for slots 1 to 4, so slot 2
    /// starts five members after slot 1. A new per-slot value must be added four times, and not
    /// mid-class if old readers matter.
    /// </summary>
    public long Support1CardId { get; set; }
    public int Support1CardLv { get; set; }
    public int Support1Evolution { get; set; }
    public int Support1Bond { get; set; }
    public long Support1PlaceId { get; set; }
    public long Support2CardId { get; set; }
    public int Support2CardLv { get; set; }
    public int Support2Evolution { get; set; }
    public int Support2Bond { get; set; }
    public long Support2PlaceId { get; set; }
    public long Support3CardId { get; set; }
    public int Support3CardLv { get; set; }
    public int Support3Evolution { get; set; }
    public int Support3Bond { get; set; }
    public long Support3PlaceId { get; set; }
    public long Support4CardId { get; set; }
    public int Support4CardLv { get; set; }
    public int Support4Evolution { get; set; }
    public int Support4Bond { get; set; }
    public long Support4PlaceId { get; set; }
    public int ItemBoxNormal { get; set; }
    public int ItemBoxRare { get; set; }
    public int NextState { get; set; }
    public int EpCategory { get; set; }
    public long EpId { get; set; }
    public long EdEpId { get; set; }
    public int SupportEpOccurrenceBonus { get; set; }
    public int Score { get; set; }
    public long RentalUserId { get; set; }
    /// <summary>
    /// Category and id together name the reserved request, and there is room for one reservation
    /// only.
    /// </summary>
    public int ReservationResearchRequestCategory { get; set; }
    public long ReservationResearchRequestId { get; set; }
    public long ResearchVersionId { get; set; }
}

[MemoryPackable]
public partial class UResearchActivatedSupportEffect
{
    public long SupportCardId { get; set; }
    public long SupportEffectId { get; set; }
}

[MemoryPackable]
public partial class UResearchChaoskill
{
    public long ChaoskillId { get; set; }
    public int ChaoskillLv { get; set; }
}

[MemoryPackable]
public partial class UResearchDeck
{
    public int DeckNo { get; set; }
    public string? DeckName { get; set; }
    public long MainCardId { get; set; }
    /// <summary>
    /// A deck lists three support cards while UResearch has four slots, so a deck alone cannot fill
    /// slot 4.
    /// </summary>
    public long SupportCardId1 { get; set; }
    public long SupportCardId2 { get; set; }
    public long SupportCardId3 { get; set; }
    public long ChaostoneNo { get; set; }
}

[MemoryPackable]
public partial class UResearchEventItemBox
{
    public long EventId { get; set; }
    public bool IsSpecialEffect { get; set; }
    public int Num { get; set; }
}

[MemoryPackable]
public partial class UResearchResearchPlace
{
    public long ResearchPlaceId { get; set; }
    public int ResearchCount { get; set; }
}

[MemoryPackable]
public partial class UResearchResearchRequest
{
    /// <summary>
    /// Read with ResearchRequestId, the same category and id pairing that UResearch uses for its
    /// reservation.
    /// </summary>
    public int ResearchRequestCategory { get; set; }
    public long ResearchRequestId { get; set; }
    public int OrderCount { get; set; }
}

[MemoryPackable]
public partial class USpecialChoice
{
    public long SpecialChoiceId { get; set; }
    public int ChoiceNo { get; set; }
    /// <summary>
    /// Typed long though the name reads like a flag; narrowing it to bool would turn eight payload
    /// bytes into one.
    /// </summary>
    public long Choiced { get; set; }
}
