/*
 * Holds a user's cards, chaostones, decks, costumes and battle results as MemoryPack rows. Cards
 * are identified by CardId, and stones by ChaostoneNo, which the battle deck slots store. UCard
 * and UChaostoneRanking keep their date as a DateTimeOffset in memory and as text in the data: one
 * callback fills the text before writing, another rebuilds the date after reading. The remaining
 * classes are plain columns without conversion.
 */
namespace Api.App.Classes.PartsResponse;

[MemoryPackable]
public partial class UCard
{
    /// <summary>
    /// The row has no separate instance number, so the card id is its key and two copies of one
    /// card could not be told apart.
    /// </summary>
    public long CardId { get; set; }
    public int CardLv { get; set; }
    public int CardExp { get; set; }
    public int Training { get; set; }
    public int Evolution { get; set; }
    public bool IsFavorite { get; set; }
    public bool IsLeader { get; set; }
    /// <summary>
    /// Left out of the data by MemoryPackIgnore; InsDateStr travels in its place. Code should set
    /// this property and not the text.
    /// </summary>
    [MemoryPackIgnore] public DateTimeOffset InsDate { get; set; }
    public string? InsDateStr { get; set; }

    /// <summary>
    /// Has to run before the members are written, otherwise the text would be stale or null. It
    /// changes the object itself, so a value assigned to InsDateStr by hand is lost on
    /// serialization.
    /// </summary>
    [MemoryPackOnSerializing] void OnSerializing() => InsDateStr = ToText(InsDate);
    /// <summary>
    /// Runs once the members have been filled, since it needs InsDateStr to be present. Until then
    /// InsDate holds its default value.
    /// </summary>
    [MemoryPackOnDeserialized] void OnDeserialized() => InsDate = ToDate(InsDateStr);
}

[MemoryPackable]
public partial class UTmpCard
{
    /// <summary>
    /// Numbers the row, so the same CardId can occur under several numbers; using CardId as a key
    /// here could merge distinct entries.
    /// </summary>
    public int No { get; set; }
    public long CardId { get; set; }
}

[MemoryPackable]
public partial class UChaostone
{
    /// <summary>
    /// Identifies this particular stone, while ChaostoneId further down is a separate column. Decks
    /// and event effect rows refer to this number, so lookups must use it.
    /// </summary>
    public long ChaostoneNo { get; set; }
    public int ChaostoneRank { get; set; }
    public int Score { get; set; }
    public long ChaostoneId { get; set; }
    public int Attribute { get; set; }
    public int Red { get; set; }
    public int Blue { get; set; }
    public int Yellow { get; set; }
    public int Green { get; set; }
    public long ResearchPartSkillId1 { get; set; }
    public long ResearchPartSkillId2 { get; set; }
    public long ResearchPartSkillId3 { get; set; }
    public int InheritanceAttribute { get; set; }
    public int InheritanceValue { get; set; }
    /// <summary>
    /// Each support is stored as card id, level and evolution. These are columns of the stone's own
    /// row, so a lookup in UCard is not needed to show them and need not give the same numbers.
    /// </summary>
    public long Support1CardId { get; set; }
    public int Support1CardLv { get; set; }
    public int Support1Evolution { get; set; }
    public long Support2CardId { get; set; }
    public int Support2CardLv { get; set; }
    public int Support2Evolution { get; set; }
    public long Support3CardId { get; set; }
    public int Support3CardLv { get; set; }
    public int Support3Evolution { get; set; }
    public long Support4CardId { get; set; }
    public int Support4CardLv { get; set; }
    public int Support4Evolution { get; set; }
    /// <summary>
    /// Only the fourth support slot has a rental flag, so code looping over the slots has to treat
    /// it separately.
    /// </summary>
    public bool IsSupport4Rental { get; set; }
    public long InheritanceChaostoneId { get; set; }
    public int InheritanceChaostoneAttribute { get; set; }
    public long InheritanceChaostoneResearchPartSkillId1 { get; set; }
    public long InheritanceChaostoneResearchPartSkillId2 { get; set; }
    public long InheritanceChaostoneResearchPartSkillId3 { get; set; }
    /// <summary>
    /// Nested rows, null when absent. The ranking class calls its equivalent list Chaoskill, so
    /// mapping between the two by property name misses it.
    /// </summary>
    public List<Chaoskill>? ChaoskillList { get; set; }
    public bool IsFavorite { get; set; }
    public bool IsLock { get; set; }
    public bool IsRental { get; set; }
}

[MemoryPackable]
public partial class UChaostoneRanking
{
    /// <summary>
    /// Together with Ranking this places a stone in a card's ranking. The stone's figures are
    /// repeated below because the row has no ChaostoneNo to look them up by.
    /// </summary>
    public long CardId { get; set; }
    public long Ranking { get; set; }
    public long ChaostoneId { get; set; }
    public int Attribute { get; set; }
    public int ChaostoneRank { get; set; }
    public int Score { get; set; }
    public int Red { get; set; }
    public int Blue { get; set; }
    public int Yellow { get; set; }
    public int Green { get; set; }
    public long ResearchPartSkillId1 { get; set; }
    public long ResearchPartSkillId2 { get; set; }
    public long ResearchPartSkillId3 { get; set; }
    public int InheritanceAttribute { get; set; }
    public int InheritanceValue { get; set; }
    public long Support1CardId { get; set; }
    public int Support1CardLv { get; set; }
    public int Support1Evolution { get; set; }
    public long Support2CardId { get; set; }
    public int Support2CardLv { get; set; }
    public int Support2Evolution { get; set; }
    public long Support3CardId { get; set; }
    public int Support3CardLv { get; set; }
    public int Support3Evolution { get; set; }
    public long Support4CardId { get; set; }
    public int Support4CardLv { get; set; }
    public int Support4Evolution { get; set; }
    public bool IsSupport4Rental { get; set; }
    public long InheritanceChaostoneId { get; set; }
    public int InheritanceChaostoneAttribute { get; set; }
    public long InheritanceChaostoneResearchPartSkillId1 { get; set; }
    public long InheritanceChaostoneResearchPartSkillId2 { get; set; }
    public long InheritanceChaostoneResearchPartSkillId3 { get; set; }
    /// <summary>
    /// In-memory form of the date, converted by the same pair of callbacks as in UCard. Both
    /// properties have to stay together, or the date no longer survives a round trip.
    /// </summary>
    [MemoryPackIgnore] public DateTimeOffset InsDate { get; set; }
    public string? InsDateStr { get; set; }
    public List<Chaoskill>? Chaoskill { get; set; }

    [MemoryPackOnSerializing] void OnSerializing() => InsDateStr = ToText(InsDate);
    [MemoryPackOnDeserialized] void OnDeserialized() => InsDate = ToDate(InsDateStr);
}

[MemoryPackable]
public partial class UBattleDeck
{
    public int DeckNo { get; set; }
    public string? DeckName { get; set; }
    /// <summary>
    /// The slots hold ChaostoneNo values, not ChaostoneId, and are resolved through UChaostone.
    /// </summary>
    public long ChaostoneNo1 { get; set; }
    public long ChaostoneNo2 { get; set; }
    public long ChaostoneNo3 { get; set; }
    public long ChaostoneNo4 { get; set; }
}

[MemoryPackable]
public partial class UDearnessDeck
{
    /// <summary>
    /// Slots hold character ids, unlike the battle deck, and the row has no deck number to tell
    /// several decks apart.
    /// </summary>
    public long CharaId1 { get; set; }
    public long CharaId2 { get; set; }
    public long CharaId3 { get; set; }
    public long CharaId4 { get; set; }
    public bool IsPrivate { get; set; }
}

[MemoryPackable]
public partial class UCostumeLive2D
{
    public long CostumeLive2DId { get; set; }
}

[MemoryPackable]
public partial class UCostumeSD
{
    public long CostumeSDId { get; set; }
}

[MemoryPackable]
public partial class UStandardBattle
{
    public long StandardBattleId { get; set; }
    public bool IsWin { get; set; }
}

[MemoryPackable]
public partial class UStoryBattle
{
    public long StoryBattleId { get; set; }
    public bool IsWin { get; set; }
}
