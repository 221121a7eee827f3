namespace Pelso.CommonComponent.ResearchSupportDeck;

/// <summary>The four supports of one page.</summary>
public sealed class ResearchSupportDeckData(int deckNo, ResearchDeckModel? saved)
{
    readonly CardModel?[] _cardDatas = [saved?.SupportCardModel1, saved?.SupportCardModel2, saved?.SupportCardModel3, null];

    public int DeckNo => deckNo;
    public string DeckName => $"調査デッキ{deckNo}";

    public List<CardModel?> GetDeckCardModels() => [.. _cardDatas];
    public int CountOf(CAttributeType colour) => _cardDatas.Count(card => card?.AttributeType1 == colour || card?.AttributeType2 == colour);

    /// <summary>The card that is there already is taken out; where its hero stands in another place, that place gets what this one held.</summary>
    public void SetDeckData(CardModel card, int index)
    {
        var held = _cardDatas[index];
        var twin = Array.FindIndex(_cardDatas, other => other?.CharaId == card.CharaId);
        if (twin >= 0) _cardDatas[twin] = held;
        _cardDatas[index] = twin == index && held!.CardId == card.CardId ? null : card;
    }
}
