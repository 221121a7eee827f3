/*
 * Keeps a support card's place, bond and rank for the display of the places. RefreshData reads the
 * bond from the run and passes the place to StandAt, which takes the current ring as the starting
 * point. SetBondValue then computes the ring after a change beside the old one, so that a view can
 * play the difference. CompareTo orders the cards by their skills, bond and deck index.
 */
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>A support card as the places show it: where it stands this turn, and its bond.</summary>
public class ResearchAreaSupportCard : IComparable
{
    /// <summary>How far a bond's ring is filled when it is full.</summary>
    public const float FILL_MAX = .44f;

    /// <summary>In the order in which they rank the cards of one place.</summary>
    static readonly (CSupportEffectType Effect, OrderFlg Flag)[] Ranking =
    [
        (CSupportEffectType.AttributeBonus, OrderFlg.AttributeBonus), (CSupportEffectType.ResearchBondAttributeBonus, OrderFlg.ResearchBondAttributeBonus),
        (CSupportEffectType.ResearchSuccessProbabilityBonus, OrderFlg.ResearchSuccessProbabilityBonus),
        (CSupportEffectType.ResearchGreatSuccessAttributeBonus, OrderFlg.ResearchGreatSuccessAttributeBonus),
    ];

    /// <summary>
    /// Joins the flags of the ranked effects the card has at least one entry for; a card with the
    /// first and third gets 1 + 4 = 5. The other constructor leaves SkillOrder at 0, so its cards
    /// compare as having no ranked skill.
    /// </summary>
    public ResearchAreaSupportCard(ResearchSupportCardModel model, Sprite? sprite, ResearchLive2dParameter live2D, int deckIndex)
        : this(model.CardModel, model.Bond, sprite, live2D, deckIndex) =>
        SkillOrder = Ranking.Where(rank => model.GetSupportEffectInfoList(rank.Effect).Count > 0)
            .Aggregate(default(OrderFlg), static (all, rank) => all | rank.Flag);

    /// <summary>For a card that is in no run on the server.</summary>
    public ResearchAreaSupportCard(CardModel card, int bond, Sprite? sprite, ResearchLive2dParameter live2D, int deckIndex)
    {
        (SupportCard, Bond, Sprite, Live2DParameter, DeckIndex) = (card, (ushort)bond, sprite, live2D, deckIndex);
        var performance = card.CharaModel.GetResearchPlaceChoicePerformance(true, 0, 0);
        DisplayBalloon = (card.CharaModel.CharaName, StringManager.GetString(performance.TextId).Replace("<br>", "\n"));
        Live2dAnimatonParameter = ((int)card.CharaModel.Chara, performance.CueName, performance.Motion, performance.Face);
    }

    [Flags]
    public enum OrderFlg { AttributeBonus = 1, ResearchBondAttributeBonus = 2, ResearchSuccessProbabilityBonus = 4, ResearchGreatSuccessAttributeBonus = 8 }

    public CardModel SupportCard { get; }
    public Sprite? Sprite { get; }
    public ResearchLive2dParameter Live2DParameter { get; }
    public (string Name, string Serif) DisplayBalloon { get; }
    public (int Chara, string CueName, string Motion, string Face) Live2dAnimatonParameter { get; }
    public OrderFlg SkillOrder { get; }
    public int DeckIndex { get; }
    public double BondMax => MAX_BOND;
    public ushort Bond { get; protected set; }
    /// <summary>
    /// The arms are tried from the top, so each needs only its lower bound: 100 is Level3, 99 is
    /// Level2, 69 is Level1 and 39 is None.
    /// </summary>
    public BondLevel BondLevel => Bond switch { >= 100 => BondLevel.Level3, >= 70 => BondLevel.Level2, >= 40 => BondLevel.Level1, _ => BondLevel.None };

    /// <summary>The ring as it is shown, until a change has been played.</summary>
    public float BondFill { get; protected set; }
    public int ColorApplyIndex { get; protected set; }

    /// <summary>The ring after a change.</summary>
    public float AddBondFill { get; protected set; }
    public int AddColorApplyIndex { get; protected set; }
    public float AddFillDiff { get; protected set; }
    public ResearchAreaPlacePosition PlacePosition { get; protected set; }
    public CAttributeType PlaceAttribute { get; protected set; }
    public bool IsAttributeMatch { get; protected set; }
    public bool IsBondExec { get; protected set; }

    /// <summary>
    /// The bond's share of its maximum, scaled to the ring: half the maximum gives .22, the full
    /// maximum .44.
    /// </summary>
    float Fill => (float)(Bond / BondMax) * FILL_MAX;

    public void RefreshData(ResearchModel run, List<(ResearchAreaPlacePosition Position, long CardId)> placements)
    {
        // A card missing from the placements yields the default tuple, and with it the position
        // whose value is zero.
        var position = placements.Find(placement => placement.CardId == SupportCard.CardId).Position;
        // DeckIndex counts from 1, so index 1 leads to Support_1 itself. The bond must be set
        // before StandAt, which derives the ring, level and link from it.
        Bond = (ushort)run.GetResearchSupportCardModel((ResearchDeckCardPosition)((int)ResearchDeckCardPosition.Support_1 + DeckIndex - 1)).Bond;
        StandAt(position, run.GetResearchPlaceModel(position).PlaceModel.AttributeType);
    }

    /// <summary>A new turn: from a bond of the first level on, the card is linked to a place of one of its colours.</summary>
    public void StandAt(ResearchAreaPlacePosition position, CAttributeType placeAttribute)
    {
        (AddBondFill, AddColorApplyIndex, AddFillDiff, ColorApplyIndex, BondFill) = (0, 0, 0, (int)BondLevel, Fill);
        (PlacePosition, PlaceAttribute) = (position, placeAttribute);
        // Either of the card's two attributes is enough. With a bond of 40 a match also makes the
        // link; with 39 the match stays true but IsBondExec is false.
        IsAttributeMatch = SupportCard.AttributeType1 == placeAttribute || SupportCard.AttributeType2 == placeAttribute;
        IsBondExec = BondLevel != BondLevel.None && IsAttributeMatch;
    }

    /// <summary>
    /// Raises are capped at BondMax, and a bond already there is left as it is. BondFill keeps the
    /// old ring, so going from half to full gives AddBondFill .44 and AddFillDiff .22.
    /// </summary>
    public void SetBondValue(int after)
    {
        if (Bond < BondMax) Bond = (ushort)Math.Min(BondMax, after);
        (AddBondFill, AddColorApplyIndex, AddFillDiff) = (Fill, (int)BondLevel, Fill - BondFill);
    }

    /// <summary>
    /// Sets the bond back to its earlier value first, so that the ring starts from there and
    /// SetBondValue measures the whole change.
    /// </summary>
    public void SetSupporEpBondEffectValue(int after, int before)
    {
        Bond = (ushort)before;
        (BondFill, ColorApplyIndex) = (Fill, (int)BondLevel);
        SetBondValue(after);
    }

    /// <summary>
    /// A greater result means a higher rank. The first ranked skill that just one of the two cards
    /// has decides, whatever their bonds; then the higher bond wins, and at equal bonds the lower
    /// deck index, which is why that last comparison is turned round.
    /// </summary>
    public int CompareTo(object? obj)
    {
        var other = (ResearchAreaSupportCard)obj!;
        foreach (var (_, flag) in Ranking)
            if (SkillOrder.HasFlag(flag) != other.SkillOrder.HasFlag(flag)) return SkillOrder.HasFlag(flag) ? 1 : -1;
        return Bond != other.Bond ? Bond.CompareTo(other.Bond) : other.DeckIndex.CompareTo(DeckIndex);
    }
}
