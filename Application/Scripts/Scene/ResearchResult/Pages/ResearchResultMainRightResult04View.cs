/*
 * Fills the main card and the support cards from the progress data, and passes each later gauge
 * step on to the card it belongs to.
 */
namespace Pelso.Scene.ResearchResult;

/// <summary>The levels of the run's own cards.</summary>
public sealed class ResearchResultMainRightResult04View() : ResearchResultMainRightResultBase(ResearchResultDefine.DisplayType.Result04)
{
    [Field] ResearchResultMainRightResult04MainCardView _mainCard = null!;
    [Field] ResearchResultMainRightResult04CardView[] _supportCards = null!;

    public override void SetResultData(ResearchResultProgressData data)
    {
        _mainCard.SetInitData(data.MainCard);
        // Places without a card are hidden: with four views and three cards, 0 to 2 are shown and
        // 3 is not. The Zip below stops at the shorter list, so the hidden view is not filled
        // either.
        foreach (var (place, view) in _supportCards.Index()) view.Object.SetActive(place < data.SupportCards.Count);
        foreach (var (view, card) in _supportCards.Zip(data.SupportCards)) view.SetInitData(card);
    }

    public void SetMainCardGauge(ResearchResultGauge step) => _mainCard.SetGaugeData(step);
    /// <summary>
    /// The index is the place in SupportCards, as both lists are paired in order.
    /// </summary>
    public void SetSupportCardGauge(ResearchResultGauge step, int index) => _supportCards[index].SetGaugeData(step);
}
