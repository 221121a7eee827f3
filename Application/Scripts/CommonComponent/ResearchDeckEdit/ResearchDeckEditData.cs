using static Pelso.CommonComponent.ResearchDeckEdit.ResearchDeckEditDefines;

namespace Pelso.CommonComponent.ResearchDeckEdit;

/// <summary>A deck while it is edited. Its figures are worked out when they are asked for, so none is ever behind its cards.</summary>
public sealed class ResearchDeckEditData(ResearchDeckModel saved)
{
    const int FullSyncro = 3;

    readonly ResearchDeckEditCardModel _mainCard = new(saved.MainCardModel), _prioritizeMainCard = new();
    readonly ResearchDeckEditCardModel[] _supports = [new(saved.SupportCardModel1), new(saved.SupportCardModel2), new(saved.SupportCardModel3), new()];

    public int DeckNo { get; } = saved.DeckNo;
    public string DeckName { get; } = saved.DeckName;
    public ChaostoneModel? ChaostoneModel { get; set; } = saved.ChaostoneModel;

    /// <summary>The hero was chosen outside the editor, and stands in for the deck's own.</summary>
    public bool IsMainCardOverride { get; set; }

    public ResearchDeckEditCardModel MainCard => IsMainCardOverride ? _prioritizeMainCard : _mainCard;

    /// <summary>The last place is marked as one to borrow for, unless an own card fills it.</summary>
    public bool IsFollwImageDisplay => GetSupportCardModel(RENTAL_SUPPORT_COL).SelfCardModel == null;

    public bool IsSameCharacterExists => GetSupportSameList().Count > 0;
    public bool IsFilled => !MainCard.IsBlank && ChaostoneModel != null && !_supports.Any(static card => card.IsBlank);

    /// <summary>A run can begin with it.</summary>
    public bool IsDeckStatusOK => IsFilled && !IsSameCharacterExists;

    public void SetMainCard(CardModel? card) => _mainCard.Set(card);
    public void SetPrioritizeMainCard(CardModel? card) => _prioritizeMainCard.Set(card);
    public ResearchDeckEditCardModel GetSupportCardModel(int col) => _supports[col - 1];
    public void SetSupportCard(int col, ResearchDeckEditCardModel card) => _supports[col - 1] = card;
    public IReadOnlyList<ResearchDeckEditCardModel> GetSupportCards() => _supports;
    public List<ResearchDeckEditCardModel> GetSupportCardsWithoutNull() => [.. _supports.Where(static card => !card.IsBlank)];
    public List<ResearchDeckEditCardModel> GetDeckEditCardModels() => [MainCard, .. GetSupportCardsWithoutNull()];
    public void DeckDataUpdate() => GetDeckEditCardModels().ForEach(static card => card.UpdateSelfCardModel());

    public EmotionData GetEmotionData(CAttributeType colour) =>
        new(colour, _supports.Sum(card => card.CountOf(colour)), MainCard.SelfCardModel?.GetAttributeValueCurrent(colour) ?? 0);

    /// <summary>
    /// The card that is there already is taken out; a loan stays. Where the same card or hero stands in another place,
    /// it gives way to what this place held.
    /// </summary>
    public void PutSupportCard(int col, ResearchDeckEditCardModel card)
    {
        var held = GetSupportCardModel(col);
        if (held.Equals(card))
        {
            if (!card.IsRental) SetSupportCard(col, new());
            return;
        }
        var twin = Array.IndexOf(_supports, card);
        if (twin < 0) twin = Array.FindIndex(_supports, other => !other.IsBlank && KeyOf(other) == KeyOf(card));
        if (twin >= 0) _supports[twin] = held;
        SetSupportCard(col, card);
    }

    /// <summary>The keys of the heroes who are in the deck more than once.</summary>
    public List<long> GetSupportSameList() =>
    [
        .. GetDeckEditCardModels().Where(static card => !card.IsBlank).CountBy(KeyOf).Where(static hero => hero.Value > 1).Select(static hero => hero.Key),
    ];

    public bool IsTwice(ResearchDeckEditCardModel card) => !card.IsBlank && GetSupportSameList().Contains(KeyOf(card));

    public int GetSyncro()
    {
        if (ChaostoneModel == null || MainCard.IsBlank || IsSameCharacterExists) return SYNCRO_NUM_BAD;
        if (MainCard.CountOf(ChaostoneModel.AttributeType) == 0) return SYNCRO_NUM_LITTLE_BAD;
        return (GetEmotionData(MainCard.AttributeType1).Count, GetEmotionData(MainCard.AttributeType2).Count) switch
        {
            (0, 0) => SYNCRO_NUM_LITTLE_BAD,
            ( >= FullSyncro, >= FullSyncro) => SYNCRO_NUM_VERY_GOOD,
            _ => SYNCRO_NUM_GOOD,
        };
    }

    /// <summary>The first three places may trade cards with each other, but not with the last one.</summary>
    public List<CChara> GetDialogExclusionCharas(int col) =>
    [
        .. (col == RENTAL_SUPPORT_COL ? _supports[..^1] : _supports[^1..]).Prepend(MainCard).Where(static card => !card.IsBlank)
            .Select(static card => card.CharaModel!.Chara),
    ];

    static long KeyOf(ResearchDeckEditCardModel card) => GetCharaId(card.CharaModel!.Chara);

    /// <param name="Count">marks of that colour on the supports</param>
    /// <param name="Emotion">the main card's value</param>
    public readonly record struct EmotionData(CAttributeType AttributeType, int Count, int Emotion);
}
