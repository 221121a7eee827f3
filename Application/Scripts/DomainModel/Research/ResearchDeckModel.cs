/*
 * Shows one saved deck row and holds the card and chaostone models that its ids refer to. The ids
 * are read from the row on each access, while the linked models are separate properties set from
 * outside.
 */
namespace Pelso.DomainModel;

/// <summary>A saved deck for training runs; the fourth support card is lent by a friend and not part of it.</summary>
public sealed class ResearchDeckModel(UResearchDeck uResearchDeck) : DomainModelBase<ResearchDeckModel>
{
    public override long ID => DeckNo;
    public int DeckNo => uResearchDeck.DeckNo;
    /// <summary>
    /// A deck without a name gives an empty string, so callers need no null check.
    /// </summary>
    public string DeckName => uResearchDeck.DeckName ?? "";
    public long MainCardId => uResearchDeck.MainCardId;
    public long SupportCardId1 => uResearchDeck.SupportCardId1;
    public long SupportCardId2 => uResearchDeck.SupportCardId2;
    public long SupportCardId3 => uResearchDeck.SupportCardId3;
    public long ChaostoneNo => uResearchDeck.ChaostoneNo;

    public CardModel? MainCardModel { get; set; }
    public CardModel? SupportCardModel1 { get; set; }
    public CardModel? SupportCardModel2 { get; set; }
    public CardModel? SupportCardModel3 { get; set; }
    public ChaostoneModel? ChaostoneModel { get; set; }

    /// <summary>
    /// Swaps the row inside the same instance, so its holders see the new ids at once. The linked
    /// models stay as they were: after a change of MainCardId, MainCardModel must be set again.
    /// </summary>
    public void SetUResearchDeck(UResearchDeck row) => uResearchDeck = row;
}

public sealed class ResearchDeckModelCollection : DomainModelCollectionBase<ResearchDeckModel, ResearchDeckModelCollection>;

public static class ResearchDeckModelCollectionUtil
{
    public static ResearchDeckModelCollection ToCollection(this IEnumerable<ResearchDeckModel> models) => [.. models];
}
