/*
 * Holds a card's master rows and, in _uCard, the player's own row, which is null while the card is
 * not owned. Values that depend on the player are read from _uCard at each call, so SetUCard
 * changes level, exp, training and evolution together. Related models are assigned through setters
 * after construction, and members that read them depend on that step. Event bonuses are found
 * among the linked effect models and worked out there for the card's evolution. The collection
 * filters cards by ownership, character or character group.
 */
using Pelso.Rules;

namespace Pelso.DomainModel;

/// <summary>A card of the game, with the player's copy of it once they own one.</summary>
public sealed partial class CardModel : DomainModelBase<CardModel>
{
    readonly MCard _mCard;
    readonly MChara _mChara;
    readonly List<MSupportEffectLv> _mSupportEffectLvList;
    /// <summary>
    /// In rising CardLv order from the constructor on. GetLevelInfoPredication searches it from the
    /// end and would find a wrong level without that order.
    /// </summary>
    readonly List<MCardLv> _mCardLvList;
    readonly List<MCardTraining> _mCardTrainingList;
    readonly List<MChaostone> _mChaostoneList;
    readonly MCardEvolution _mCardEvolution;
    readonly MCardConversion _mCardConversion;
    readonly List<MEventSpecialEffectCard> _mEventSpecialEffectCardList;
    /// <summary>
    /// Called when a training or evolution cost is asked for, not at construction. A null result is
    /// passed on in the cost records.
    /// </summary>
    readonly Func<long, ItemModel?> _getItemModel;
    UCard? _uCard;

    public CardModel(
        MCard mCard, MChara mChara, List<MSupportEffectLv> mSupportEffectLvList, List<MCardLv> mCardLvList,
        List<MCardTraining> mCardTrainingList, List<MChaostone> mChaostoneList, MCardEvolution mCardEvolution,
        MCardConversion mCardConversion, List<MEventSpecialEffectCard> mEventSpecialEffectCardList, UCard? uCard, string cardName,
        Func<long, ItemModel?> getItemModel)
    {
        _mCard = mCard;
        _mChara = mChara;
        _mSupportEffectLvList = mSupportEffectLvList;
        _mCardLvList = mCardLvList;
        _mCardTrainingList = mCardTrainingList;
        _mChaostoneList = mChaostoneList;
        _mCardEvolution = mCardEvolution;
        _mCardConversion = mCardConversion;
        _mEventSpecialEffectCardList = mEventSpecialEffectCardList;
        _uCard = uCard;
        CardName = cardName;
        _getItemModel = getItemModel;
        // Sorts in place the very list that the caller passed in, so the caller sees the new order
        // too. The support effect rows are not sorted here, since their readers order them or take
        // the maximum themselves.
        _mCardLvList.Sort((a, b) => a.CardLv.CompareTo(b.CardLv));
    }

    public override long ID => _mCard.CardId;
    public long CardId => _mCard.CardId;
    public string CardName { get; }
    public long CharaId => _mCard.CharaId;
    public CCardRarity Rarity => _mCard.CardRarity.As<CCardRarity>();
    public CAttributeType AttributeType1 => _mCard.Attribute1.As<CAttributeType>();
    public CAttributeType AttributeType2 => _mCard.Attribute2.As<CAttributeType>();
    public long SupportEffectId1 => _mCard.SupportEffectId1;
    public long SupportEffectId2 => _mCard.SupportEffectId2;
    public long SupportEffectId3 => _mCard.SupportEffectId3;
    public long SupportEffectId4 => _mCard.SupportEffectId4;
    public long ConversionItemId => _mCardConversion.ItemId;
    public long SortNo => _mCard.SortNo;
    /// <summary>
    /// True as soon as one stone row names another character, which is when a stone path and a card
    /// path can differ in character.
    /// </summary>
    public bool HasDifferentCharaChaostone => _mChaostoneList.Exists(c => c.CharaId != _mCard.CharaId);
    public List<long> EventSpecialEffectCardIdList => [.. _mEventSpecialEffectCardList.Select(e => e.EventSpecialEffectCardId)];

    public bool HasCard => _uCard != null;
    /// <summary>
    /// -1 stands for a card that is not owned, here and in Exp, Training and Evolution. It is no
    /// real level or count, so a sum that must also work without a copy raises it first, as
    /// GetTrainingAttributeValueCurrent does with Math.Max(Training, 0).
    /// </summary>
    public int CardLv => _uCard?.CardLv ?? -1;
    public int Exp => _uCard?.CardExp ?? -1;
    public int Training => _uCard?.Training ?? -1;
    public int Evolution => _uCard?.Evolution ?? -1;
    public bool IsFavorite => _uCard?.IsFavorite ?? false;
    public bool IsLeader => _uCard?.IsLeader ?? false;
    public DateTimeOffset InsDate => _uCard?.InsDate ?? GameCalendar.Never;
    /// <summary>
    /// False without an owned copy, because Evolution is then -1 and the check needs more than 0.
    /// </summary>
    public bool HasChaostoneMovie => HasChaostoneMovieAt(Evolution);

    /// <summary>
    /// Starts as null despite its type, so it must be assigned before the collection filters by
    /// character or character group, which read through it.
    /// </summary>
    public CharaModel CharaModel { get; set; } = null!;
    /// <summary>
    /// A null slot means no effect there, and the support effect lists skip it.
    /// </summary>
    public SupportEffectModel? SupportEffectModel1 { get; set; }
    public SupportEffectModel? SupportEffectModel2 { get; set; }
    public SupportEffectModel? SupportEffectModel3 { get; set; }
    public SupportEffectModel? SupportEffectModel4 { get; set; }
    public ResearchRequestCardModelCollection ResearchRequestModelCollection { get; set; } = [];
    public ResearchEpModelCollection ResearchEpModelCollection { get; set; } = [];
    public SupportEpModelCollection SupportEpModelCollection { get; set; } = [];
    public ResearchEdModel? ResearchEdModel1 { get; set; }
    public ResearchEdModel? ResearchEdModel2 { get; set; }
    public ResearchBattleModel? ResearchBattleModel { get; set; }
    public ChaostoneRankingModelCollection ChaostoneRankingModelCollection { get; set; } = [];
    public EventSpecialEffectCardModelCollection EventSpecialEffectCardModelCollection { get; set; } = [];

    /// <summary>
    /// Null makes the card unowned again. The linked models stay as they are.
    /// </summary>
    public void SetUCard(UCard? uCard) => _uCard = uCard;

    /// <summary>
    /// Gives null when no row has the type, and the first row if several do. StoneChara turns the
    /// null into an exception.
    /// </summary>
    public MChaostone? GetMChaostone(int edEpType) => _mChaostoneList.Find(c => c.EdEpType == edEpType);
    public MChaostone? GetMChaostone(CResearchEdEpType edEpType) => GetMChaostone((int)edEpType);

    /// <summary>For whoever's copy it is, after so many limit breaks.</summary>
    public bool HasChaostoneMovieAt(int evolution) => Rarity == CCardRarity.SSR && evolution > 0;

    /// <summary>
    /// One match is enough here, while the bonus values need exactly one, as OnlySpecialEffect
    /// decides.
    /// </summary>
    public bool HasEventSpecialEffect(long eventId) => EventSpecialEffectCardModelCollection.Exists(e => e.EventId == eventId);

    /// <param name="isRental">A borrowed card counts as one without limit breaks.</param>
    public int GetEventPtSpecialEffectValue(long eventId, bool isRental) =>
        OnlySpecialEffect(eventId)?.GetEventPtSpecialEffectValue(isRental ? 0 : Evolution) ?? 0;

    /// <summary>
    /// A borrowed card adds no stickers at all, whereas for event points it still counts at
    /// evolution 0. The same holds for boss tickets.
    /// </summary>
    public int GetStickerSpecialEffectValue(long eventId, bool isRental) =>
        isRental ? 0 : OnlySpecialEffect(eventId)?.GetStickerSpecialEffectValue(Evolution) ?? 0;

    public int GetBossTicketSpecialEffectValue(long eventId, bool isRental) =>
        isRental ? 0 : OnlySpecialEffect(eventId)?.GetBossTicketSpecialEffectValue(Evolution) ?? 0;

    /// <summary>
    /// Gives an effect only if exactly one is linked for the event. None or several give null,
    /// which the callers turn into a bonus of 0.
    /// </summary>
    EventSpecialEffectCardModel? OnlySpecialEffect(long eventId)
    {
        var effects = EventSpecialEffectCardModelCollection.FilterByEventId(eventId);
        return effects.Count == 1 ? effects[0] : null;
    }
}

public sealed class CardModelCollection : DomainModelCollectionBase<CardModel, CardModelCollection>
{
    public CardModelCollection FilterHasCard() => FindAll(m => m.HasCard);
    public CardModelCollection FilterByCharaId(long charaId) => FindAll(m => m.CharaModel.CharaId == charaId);
    public CardModelCollection FilterByCharaGroupId(long charaGroupId) => FindAll(m => m.CharaModel.CharaGroupId == charaGroupId);
}

public static class CardModelCollectionUtil
{
    public static CardModelCollection ToCollection(this IEnumerable<CardModel> models) => [.. models];
}
