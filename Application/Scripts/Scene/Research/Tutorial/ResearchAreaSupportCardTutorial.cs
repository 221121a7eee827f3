namespace Pelso.Scene.Research.Tutorial;

/// <summary>A supporter whose place and bond the script sets.</summary>
public sealed class ResearchAreaSupportCardTutorial(CardModel card, Sprite? sprite, int deckIndex)
    : ResearchAreaSupportCard(card, 0, sprite, new(card, false), deckIndex)
{
    const ushort FixedBond = 40;

    public bool IsAttributeRed => SupportCard.AttributeType1 == CAttributeType.Red || SupportCard.AttributeType2 == CAttributeType.Red;

    public void SetPlacePosition(ResearchAreaPlaceParameter place) => StandAt(place.Position, place.AreaAttributeType);
    public void SetBondFix() => Bond = FixedBond;
}
