/*
 * Defines the building blocks that requests are composed from: common client parameters, story and
 * episode flags, deck layouts, and small id or quantity entries. CommonRequestParam is the only
 * type here that implements IClassesRequest; the others are plain elements to be nested in a
 * request. MemoryPack writes members in declaration order, so both ends must agree on order and
 * types as well as on names.
 */
namespace Api.App.Classes.PartsRequest;

[MemoryPackable]
public partial class CommonRequestParam : IClassesRequest
{
    public string? AppVersion { get; set; }
    /// <summary>
    /// The four revisions are separate numbers, so one data set can move on without the others.
    /// </summary>
    public long RevisionLow { get; set; }
    public long RevisionBasic { get; set; }
    public long RevisionManifest { get; set; }
    public long RevisionEvent { get; set; }
    public int PlatformId { get; set; }
    public string? PlatformVersion { get; set; }
    /// <summary>
    /// Text, unlike the numeric UserId below, so the two identifiers cannot stand in for each
    /// other.
    /// </summary>
    public string? PlatformUserId { get; set; }
    public string? Model { get; set; }
    public string? Uuid { get; set; }
    public string? AdId { get; set; }
    public long UserId { get; set; }
    public long RequestId { get; set; }
}

[MemoryPackable]
public partial class StoryMainParagraph
{
    public long StoryMainParagraphId { get; set; }
    /// <summary>
    /// Not nullable, so a sender that leaves it unset transmits false, which the receiver cannot
    /// tell from a deliberate false.
    /// </summary>
    public bool IsFavorite { get; set; }
}

[MemoryPackable]
public partial class DearnessStory
{
    public long DearnessStoryId { get; set; }
    public bool IsFavorite { get; set; }
}

[MemoryPackable]
public partial class ClassStory
{
    public long ClassStoryId { get; set; }
    public bool IsFavorite { get; set; }
}

[MemoryPackable]
public partial class EventStoryParagraph
{
    public long EventStoryParagraphId { get; set; }
    public bool IsFavorite { get; set; }
}

[MemoryPackable]
public partial class ResearchEp
{
    public long ResearchEpId { get; set; }
    public bool IsFavorite { get; set; }
    /// <summary>
    /// Independent of IsFavorite, and both flags travel together, so a caller changing one has to
    /// fill in the other with its current value.
    /// </summary>
    public bool IsBookmark { get; set; }
}

[MemoryPackable]
public partial class SupportEp
{
    public long SupportEpId { get; set; }
    public bool IsFavorite { get; set; }
    public bool IsBookmark { get; set; }
}

[MemoryPackable]
public partial class CharaEp
{
    public long CharaEpId { get; set; }
    public bool IsFavorite { get; set; }
    public bool IsBookmark { get; set; }
}

[MemoryPackable]
public partial class ResearchAreaEp
{
    public long ResearchAreaEpId { get; set; }
    public bool IsFavorite { get; set; }
    public bool IsBookmark { get; set; }
}

[MemoryPackable]
public partial class UBattleDeck
{
    public int DeckNo { get; set; }
    public string? DeckName { get; set; }
    /// <summary>
    /// Slots are fixed members, not a list, so the deck size is part of the wire layout; an
    /// unfilled slot is sent as 0.
    /// </summary>
    public long ChaostoneNo1 { get; set; }
    public long ChaostoneNo2 { get; set; }
    public long ChaostoneNo3 { get; set; }
    public long ChaostoneNo4 { get; set; }
}

[MemoryPackable]
public partial class UResearchDeck
{
    public int DeckNo { get; set; }
    public string? DeckName { get; set; }
    /// <summary>
    /// Held apart from the four support slots, which gives five card ids and one chaostone in a
    /// deck.
    /// </summary>
    public long MainCardId { get; set; }
    public long SupportCardId1 { get; set; }
    public long SupportCardId2 { get; set; }
    public long SupportCardId3 { get; set; }
    public long SupportCardId4 { get; set; }
    public long ChaostoneNo { get; set; }
}

[MemoryPackable]
public partial class CharaCostumeSD
{
    /// <summary>
    /// Character and costume are paired by suffix: CharaId2 goes with CostumeSDId2. Moving a
    /// character to another slot means moving its costume as well.
    /// </summary>
    public long CharaId1 { get; set; }
    public long CostumeSDId1 { get; set; }
    public long CharaId2 { get; set; }
    public long CostumeSDId2 { get; set; }
    public long CharaId3 { get; set; }
    public long CostumeSDId3 { get; set; }
    public long CharaId4 { get; set; }
    public long CostumeSDId4 { get; set; }
    public bool IsPrivate { get; set; }
}

[MemoryPackable]
public partial class UseItem
{
    public long ItemId { get; set; }
    public int Num { get; set; }
}

[MemoryPackable]
public partial class Chaostone
{
    public long ChaostoneNo { get; set; }
}

[MemoryPackable]
public partial class StoryBattleChaostone
{
    public long ChaostoneNo { get; set; }
    /// <summary>
    /// Carries the position explicitly, so placement does not depend on the order of a list.
    /// </summary>
    public int PositionNo { get; set; }
}

[MemoryPackable]
public partial class Consent
{
    public int ConsentType { get; set; }
    public bool IsConsent { get; set; }
}

[MemoryPackable]
public partial class BattleLinkSkill
{
    public long BattleLinkSkillId { get; set; }
}

[MemoryPackable]
public partial class USpecialChoice
{
    public long SpecialChoiceId { get; set; }
    public int ChoiceNo { get; set; }
    /// <summary>
    /// A long beside the int ChoiceNo; narrowing it would change the payload width and misalign the
    /// reading.
    /// </summary>
    public long Choiced { get; set; }
}
