/*
 * Holds one place of a deck with the card's level, evolution and loan data, and answers for a
 * blank place with neutral values such as -1, Non or an empty path. The constructors and Set
 * overloads gather their values from an own card, a run's support or a lent card and pass them to
 * Fill, which replaces the whole state at once. The other properties are derived from that state
 * when asked, so they follow when the same object is set again.
 */
using Pelso.Rules;
using static Pelso.SystemManager.HttpRequest.User.APIFriendCard;

namespace Pelso.CommonComponent.ResearchDeckEdit;

/// <summary>Whatever stands in a place of a deck: an own card, one of a running run, a borrowed one, or nothing.</summary>
public sealed class ResearchDeckEditCardModel
{
    public ResearchDeckEditCardModel(CardModel? card = null) => Set(card);
    public ResearchDeckEditCardModel(FriendCardInfo lent) => Set(lent);

    public ResearchDeckEditCardModel(ResearchSupportCardModel? support, bool isRental)
    {
        Set(support);
        // Has to follow Set, which clears the flag because a run's support brings no
        // FriendCardInfo. A blank place is never marked as a loan.
        IsRental = isRental && !IsBlank;
    }

    /// <summary>The card, whoever owns it.</summary>
    public CardModel? CardModel { get; private set; }

    public FriendCardInfo? FriendCardInfo { get; private set; }
    public int CardLevel { get; private set; }
    public int Evolution { get; private set; }
    public bool IsRental { get; private set; }

    public bool IsBlank => CardModel == null;
    /// <summary>
    /// Null for a blank place and for a card that came with a lender's data.
    /// </summary>
    public CardModel? SelfCardModel => FriendCardInfo == null ? CardModel : null;
    public long CardId => CardModel?.CardId ?? -1;
    public long FrinedUseId => FriendCardInfo?.UserId ?? -1;
    public CharaModel? CharaModel => CardModel?.CharaModel;
    public CAttributeType AttributeType1 => CardModel?.AttributeType1 ?? CAttributeType.Non;
    public CAttributeType AttributeType2 => CardModel?.AttributeType2 ?? CAttributeType.Non;
    /// <summary>
    /// A blank place counts as R, so ask IsBlank first where that matters.
    /// </summary>
    public CCardRarity Rarity => CardModel?.Rarity ?? CCardRarity.R;
    public int EvolutionMax => IsBlank ? -1 : CCardEvolution.CardEvolutionMax;
    public string Card01Path => CardModel?.GetCard01Path() ?? "";
    public string Card02Path => CardModel?.GetCard02Path() ?? "";
    public string Live2DPath => SelfCardModel?.GetLive2DLoadPath() ?? "";
    public IBondStartDashInfo? BondStartDashInfo => CardModel?.GetBondStartDashInfo(Rarity, Evolution);
    public List<IChaoskillWithLevel> EpChaoskillWithLevels =>
    [
        .. (CardModel?.GetChaoskillListInSupportEp() ?? [])
            .Select(skill => skill.ChaoskillModel.GetChaoskillInfoWithLevel(CardGrowth.EpisodeSkillLv(Evolution))),
    ];

    /// <summary>Each effect that the card has reached, once and at its best.</summary>
    public List<ISupportEffectInfoWithAcquireCardLv> SupportEffectInfoWithAcquires =>
    [
        .. (CardModel?.GetAllSupportEffectInfoWithAcquireCardLvList() ?? []).Where(effect => effect.AcquireCardLv <= CardLevel)
            .GroupBy(static effect => effect.EffectId).Select(static levels => levels.MaxBy(static effect => effect.EffectLv)!),
    ];

    /// <summary>
    /// Level and evolution are copied here; later growth shows only after another Set.
    /// </summary>
    public void Set(CardModel? card) => Fill(card, card?.GetCurrentLevelInfo().CurrentLevel, card?.Evolution);
    public void Set(ResearchSupportCardModel? support) => Fill(support?.CardModel, support?.CardLv, support?.Evolution);
    public void Set(FriendCardInfo? lent) => Fill(lent?.CardModel, lent?.CardLv, lent?.Evolution, lent);
    public void Reset() => Fill(null, null, null);
    public void SetFromResearchDeckEditCardModel(ResearchDeckEditCardModel other) => Fill(other.CardModel, other.CardLevel, other.Evolution);

    /// <summary>An own card may have grown meanwhile.</summary>
    public void UpdateSelfCardModel()
    {
        // Setting it again would drop the lender's data and turn the loan into an own card.
        if (!IsRental) Set(CardModel);
    }

    /// <summary>0, 1 or 2: how many of its two marks have that colour.</summary>
    public int CountOf(CAttributeType colour) => (AttributeType1 == colour ? 1 : 0) + (AttributeType2 == colour ? 1 : 0);

    /// <summary>A loan is told by its lender, and is never the player's own copy of that card.</summary>
    public override bool Equals(object? obj) =>
        obj is ResearchDeckEditCardModel other && IsRental == other.IsRental && (IsRental ? FrinedUseId == other.FrinedUseId : CardId == other.CardId);

    /// <summary>
    /// Equal objects share IsRental, so the hash agrees with Equals. The flag must not change while
    /// the object is a key in a set.
    /// </summary>
    public override int GetHashCode() => IsRental.GetHashCode();

    /// <summary>
    /// Missing numbers become -1, and the loan flag follows from lent alone.
    /// </summary>
    void Fill(CardModel? card, int? level, int? evolution, FriendCardInfo? lent = null) =>
        (CardModel, CardLevel, Evolution, FriendCardInfo, IsRental) = (card, level ?? -1, evolution ?? -1, lent, lent != null);
}
