/*
 * Shows one card of the run: the gain and the character's name go to the inherited gauge, the
 * picture and the model to the icon.
 */
namespace Pelso.Scene.ResearchResult;

/// <summary>A card with its level gauge.</summary>
public class ResearchResultMainRightResult04CardView : ResearchResultLevelView
{
    [Field] CardIcon01View _cardIcon = null!;

    public virtual void SetInitData(ResearchResultProgressData.CardData card)
    {
        SetData(card.Gain, card.CardCharaName);
        _cardIcon.SetResearchEpStartView(card.CardSprite, card.CardModel);
    }
}
