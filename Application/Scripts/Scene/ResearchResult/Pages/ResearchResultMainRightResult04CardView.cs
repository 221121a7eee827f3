using Pelso.Engine.Templates;

namespace Pelso.Scene.ResearchResult;

/// <summary>A card with its level gauge.</summary>
public sealed class ResearchResultMainRightResult04CardView : ResearchResultLevelView
{
    [Field] CardIcon01View _cardIcon = null!;

    public void SetInitData(ResearchResultProgressData.CardData card)
    {
        SetData(card.Gain, card.CardModel.CharaModel.CharaName);
        _cardIcon.SetResearchEpStartView(card.CardSprite, card.CardModel);
    }
}
