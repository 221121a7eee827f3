/*
 * Adds the full title to the inherited gauge and icon of a card.
 */
namespace Pelso.Scene.ResearchResult;

/// <summary>The main card has room for its title too.</summary>
public sealed class ResearchResultMainRightResult04MainCardView : ResearchResultMainRightResult04CardView
{
    [Field] Text _textCardCharaName = null!;

    public override void SetInitData(ResearchResultProgressData.CardData card)
    {
        base.SetInitData(card);
        // The two names are joined without a separator, so any gap between them has to come from
        // the text of UIResearch.
        _textCardCharaName.Value = StringCategory.UIResearch.Text("CardName", card.CardModel.CardName) + card.CardCharaName;
    }
}
