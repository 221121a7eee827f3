/*
 * Holds the latest server rows of the run and derives turns, mood, score rank, item counts and
 * active support effects from them on each access. A refresh replaces whole rows through the SetU
 * methods, so derived values need no update of their own. Cards, places, area, target and requests
 * are links set from outside, and those that start as null! must be filled before a method that
 * uses them is called. The performance choice in this class reads the same state.
 */
using Pelso.Rules;
using Pelso.ServerData;

namespace Pelso.DomainModel;

/// <summary>The training run in progress, as the server last told it.</summary>
public sealed partial class ResearchModel : DomainModelBase<ResearchModel>
{
    /// <summary>
    /// Fixed for the life of the model, while the three row fields below are replaced when the
    /// server sends new ones.
    /// </summary>
    readonly IReadOnlyList<MResearchChaostoneRank> _mResearchChaostoneRankList;
    UResearch _uResearch;
    IReadOnlyList<UResearchActivatedSupportEffect> _uResearchActivatedSupportEffectList;
    IReadOnlyList<UResearchEventItemBox> _uResearchEventItemBoxList;

    public ResearchModel(
        UResearch uResearch, IReadOnlyList<UResearchActivatedSupportEffect> uResearchActivatedSupportEffectList,
        IReadOnlyList<UResearchEventItemBox> uResearchEventItemBoxList, IReadOnlyList<MResearchChaostoneRank> mResearchChaostoneRankList,
        IReadOnlyList<DResearchCommandCharaPattern> dResearchCommandCharaPatternList)
    {
        _uResearch = uResearch;
        _uResearchActivatedSupportEffectList = uResearchActivatedSupportEffectList;
        _uResearchEventItemBoxList = uResearchEventItemBoxList;
        _mResearchChaostoneRankList = mResearchChaostoneRankList;
        _dResearchCommandCharaPatternList = dResearchCommandCharaPatternList;
        // Bound to this instance and not to the row, so one object, created once, stays valid
        // through each later SetUResearch.
        AttributeValueSet = new ResearchAttributeValueSet(this);
    }

    public override long ID => throw new NotSupportedException("The training run has no id.");

    public IAttributeValueSet AttributeValueSet { get; }
    public CResearchPart CurrentPart => _uResearch.ResearchPart.As<CResearchPart>();
    public int CurrentTurn => _uResearch.ResearchTurn;
    /// <summary>
    /// Both parts are measured against the same maximum, so CurrentTurn is the turn within the
    /// part, not within the whole run. It is 0 on the last turn of a part.
    /// </summary>
    public int RemainingTurn => CResearchTurnMax.ResearchTurnMax - CurrentTurn;
    /// <summary>
    /// Strictly greater, so the middle turn still belongs to the first half: with a maximum of 10,
    /// turn 5 gives false and turn 6 true. Integer division rounds an odd maximum down, so 11 would
    /// also split after turn 5.
    /// </summary>
    public bool IsCrossHarfTurn => CurrentTurn > CResearchTurnMax.ResearchTurnMax / 2;
    /// <summary>
    /// The last turn of part 1; the last turn of part 2 is IsLastTurn. They differ only in the
    /// part, so both are never true together.
    /// </summary>
    public bool IsCheckTurn => CurrentPart == CResearchPart.Part1 && RemainingTurn == 0;
    public bool IsLastTurn => CurrentPart == CResearchPart.Part2 && RemainingTurn == 0;
    public int Energy => _uResearch.Energy;
    public CResearchMentalType Mental => _uResearch.Mental.As<CResearchMentalType>();
    public CResearchState CurrentResearchState => _uResearch.NextState.As<CResearchState>();
    public CEpCategory CurrentEpCategory => _uResearch.EpCategory.As<CEpCategory>();
    public long CurrentEpId => _uResearch.EpId;
    public int DropItemNumN => _uResearch.ItemBoxNormal;
    public int DropItemNumR => _uResearch.ItemBoxRare;
    /// <summary>
    /// Event boxes come as rows of their own and have to be added up, giving 0 when there are none;
    /// the normal and rare counts are columns of the run's row.
    /// </summary>
    public int DropItemNumEvent => _uResearchEventItemBoxList.Sum(b => b.Num);
    public int Score => _uResearch.Score;
    /// <summary>
    /// Looked up again from the score and the rank table on each read, so it follows a new score
    /// without being set.
    /// </summary>
    public CChaostoneRank ChaostoneRank => ChaostoneRanks.Of(Score, _mResearchChaostoneRankList);
    /// <summary>
    /// Goes by the linked model and not by ReservationResearchRequestId, so the link has to be set
    /// or cleared whenever a new row changes the reservation.
    /// </summary>
    public bool HasReservationResearchRequest => ReservationResearchRequestModel != null;
    public bool HasSupportEpOccurrenceBonus => _uResearch.SupportEpOccurrenceBonus > 0;
    public long RentalUserId => _uResearch.RentalUserId;
    public long DeckNo => _uResearch.UseDeckNo;
    public long MainCardId => _uResearch.MainCardId;
    public long AmuletChaostoneNo => _uResearch.ChaostoneNo;
    public long ResearchAreaId => _uResearch.ResearchAreaId;
    public int ReservationResearchRequestCategory => _uResearch.ReservationResearchRequestCategory;
    public long ReservationResearchRequestId => _uResearch.ReservationResearchRequestId;

    public CardModel MainCardModel { get; set; } = null!;
    public ResearchSupportCardModel SupportCardModel1 { get; set; } = null!;
    public ResearchSupportCardModel SupportCardModel2 { get; set; } = null!;
    public ResearchSupportCardModel SupportCardModel3 { get; set; } = null!;
    public ResearchSupportCardModel SupportCardModel4 { get; set; } = null!;
    public ChaostoneModel AmuletChaostoneModel { get; set; } = null!;
    public AreaModel AreaModel { get; set; } = null!;
    public ResearchPlaceModel ResearchPlaceModel1 { get; set; } = null!;
    public ResearchPlaceModel ResearchPlaceModel2 { get; set; } = null!;
    public ResearchPlaceModel ResearchPlaceModel3 { get; set; } = null!;
    public ResearchPlaceModel ResearchPlaceModel4 { get; set; } = null!;
    public ResearchTargetModel ResearchTargetModel { get; set; } = null!;
    public ResearchChaoskillModelCollection? ResearchChaoskillModelCollection { get; set; }
    public ResearchRequestCardModelCollection? ResearchRequestCardModelCollection { get; set; }
    public ResearchRequestAreaModelCollection? ResearchRequestAreaModelCollection { get; set; }
    public IResearchRequest? ReservationResearchRequestModel { get; set; }

    /// <summary>
    /// Swaps the row only. If MainCardId, ResearchAreaId or another id differs in the new row, the
    /// caller must also set the matching link, because MainCardModel, AreaModel and the rest keep
    /// their old objects.
    /// </summary>
    public void SetUResearch(UResearch row) => _uResearch = row;
    /// <summary>
    /// Replaces the whole list and merges nothing, so pass all the effects that should count as
    /// fired; GetActiveSupportEffectInfoList sees no others.
    /// </summary>
    public void SetUResearchActivatedSupportEffect(IReadOnlyList<UResearchActivatedSupportEffect> rows) => _uResearchActivatedSupportEffectList = rows;
    public void SetUResearchEventItemBox(IReadOnlyList<UResearchEventItemBox> rows) => _uResearchEventItemBoxList = rows;

    public ResearchSupportCardModel GetResearchSupportCardModel(ResearchDeckCardPosition cardPosition) => cardPosition switch
    {
        ResearchDeckCardPosition.Support_1 => SupportCardModel1,
        ResearchDeckCardPosition.Support_2 => SupportCardModel2,
        ResearchDeckCardPosition.Support_3 => SupportCardModel3,
        ResearchDeckCardPosition.Support_4 => SupportCardModel4,
        _ => throw Unlisted.Value(cardPosition, nameof(cardPosition)),
    };

    /// <summary>
    /// Builds a new collection in slot order on each call. Adding to it or removing from it leaves
    /// the run unchanged, but the card models in it are the run's own. All four slots must be
    /// filled, since unset ones would go in as null.
    /// </summary>
    public ResearchSupportCardModelCollection GetResearchSupportCardModelCollection() =>
        [SupportCardModel1, SupportCardModel2, SupportCardModel3, SupportCardModel4];

    public ResearchPlaceModel GetResearchPlaceModel(ResearchAreaPlacePosition placePosition) => placePosition switch
    {
        ResearchAreaPlacePosition.Place_1 => ResearchPlaceModel1,
        ResearchAreaPlacePosition.Place_2 => ResearchPlaceModel2,
        ResearchAreaPlacePosition.Place_3 => ResearchPlaceModel3,
        ResearchAreaPlacePosition.Place_4 => ResearchPlaceModel4,
        _ => throw Unlisted.Value(placePosition, nameof(placePosition)),
    };

    /// <summary>
    /// In slot order and newly built on each call, like the collection of support cards.
    /// </summary>
    public ResearchPlaceModelCollection GetResearchPlaceModelCollection() =>
        [ResearchPlaceModel1, ResearchPlaceModel2, ResearchPlaceModel3, ResearchPlaceModel4];

    /// <summary>
    /// Card requests come first, then area requests, each in the order of its collection. A
    /// collection that is still null counts as empty, so the result is an empty list at worst,
    /// never null.
    /// </summary>
    public List<IResearchRequest> GetResearchRequestList() =>
        [.. ResearchRequestCardModelCollection ?? [], .. ResearchRequestAreaModelCollection ?? []];

    /// <summary>
    /// Gathers the effects of this type from the four support cards, fired or not;
    /// GetActiveSupportEffectInfoList narrows this list.
    /// </summary>
    public List<ISupportEffectInfoWithCardModel> GetSupportEffectInfoList(CSupportEffectType supportEffectType) =>
        GetResearchSupportCardModelCollection().GetSupportEffectInfoList(supportEffectType);

    /// <summary>Of these effects the ones that the server has reported as fired, for that very card.</summary>
    public List<ISupportEffectInfoWithCardModel> GetActiveSupportEffectInfoList(CSupportEffectType supportEffectType) =>
    [
        .. GetSupportEffectInfoList(supportEffectType).Where(e => _uResearchActivatedSupportEffectList.Any(
            a => a.SupportEffectId == e.EffectId && a.SupportCardId == e.CardModel.CardId)),
    ];

    public ResearchEpModel? GetResearchEpModel(int epNum) => MainCardModel.GetResearchEpModel(epNum);

    /// <summary>
    /// Compares the run's ending id with the two endings of the main card, the first one first. An
    /// id that fits neither gives NonEdEp, so MainCardModel must be the card of the current row for
    /// the answer to hold.
    /// </summary>
    public CResearchEdEpType GetResearchEdEpType() =>
        _uResearch.EdEpId == MainCardModel.ResearchEdModel1?.ResearchEpId ? CResearchEdEpType.EdEp1
        : _uResearch.EdEpId == MainCardModel.ResearchEdModel2?.ResearchEpId ? CResearchEdEpType.EdEp2
        : CResearchEdEpType.NonEdEp;

    public string GetResearchHintText() => "";

    /// <summary>Follows the run: whoever holds it sees the values of the latest row.</summary>
    sealed class ResearchAttributeValueSet(ResearchModel run) : IAttributeValueSet
    {
        /// <summary>
        /// Reads the row that the run holds at that moment: if SetUResearch brings red from 100 to
        /// 120, a set obtained earlier now gives 120 too. To compare before and after, copy the
        /// numbers before the refresh instead of keeping the set.
        /// </summary>
        public IAttributeValue Red => new AttributeValue(CAttributeType.Red, run._uResearch.Red);
        public IAttributeValue Blue => new AttributeValue(CAttributeType.Blue, run._uResearch.Blue);
        public IAttributeValue Yellow => new AttributeValue(CAttributeType.Yellow, run._uResearch.Yellow);
        public IAttributeValue Green => new AttributeValue(CAttributeType.Green, run._uResearch.Green);
    }
}
