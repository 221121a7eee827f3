/*
 * Holds the messages that save battle, dearness and research decks. Each request sends a list, so
 * several decks or costumes can go in one call, and each response returns the stored form as
 * separate record types.
 */
namespace Api.App.Classes.Deck;

[MemoryPackable]
public partial class BattleRequest : IClassesRequest
{
    public List<PartsRequest.UBattleDeck>? UBattleDeck { get; set; }
}

[MemoryPackable]
public partial class BattleResponse : AnClassesResponse
{
    public List<UBattleDeck>? UBattleDeck { get; set; }
}

[MemoryPackable]
public partial class DearnessRequest : IClassesRequest
{
    public List<PartsRequest.CharaCostumeSD>? CharaCostumeSDList { get; set; }
}

[MemoryPackable]
public partial class DearnessResponse : AnClassesResponse
{
    public List<UDearnessDeck>? UDearnessDeck { get; set; }
    public List<UDearnessChara>? UDearnessChara { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
}

[MemoryPackable]
public partial class ResearchRequest : IClassesRequest
{
    /// <summary>
    /// Binds to the class declared below in this namespace, not to PartsResponse.UResearchDeck,
    /// which the response uses.
    /// </summary>
    public List<UResearchDeck>? UResearchDeck { get; set; }
}

[MemoryPackable]
public partial class UResearchDeck
{
    public int DeckNo { get; set; }
    public string? DeckName { get; set; }
    public long MainCardId { get; set; }
    /// <summary>
    /// Support cards are three fixed members, so a deck cannot carry a fourth, and a slot left
    /// unset is sent as 0.
    /// </summary>
    public long SupportCardId1 { get; set; }
    public long SupportCardId2 { get; set; }
    public long SupportCardId3 { get; set; }
    public long ChaostoneNo { get; set; }
}

[MemoryPackable]
public partial class ResearchResponse : AnClassesResponse
{
    public List<PartsResponse.UResearchDeck>? UResearchDeck { get; set; }
}
