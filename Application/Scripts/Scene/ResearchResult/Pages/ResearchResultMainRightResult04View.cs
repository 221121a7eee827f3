using Pelso.Engine.Templates;

namespace Pelso.Scene.ResearchResult;

/// <summary>The levels of the run's own cards.</summary>
public sealed class ResearchResultMainRightResult04View() : ResearchResultMainRightResultBase(ResearchResultDefine.DisplayType.Result04)
{
    [Field] ResearchResultMainRightResult04CardView _mainCard = null!;
    [Field] ResearchResultMainRightResult04CardView[] _supportCards = null!;

    public override void SetResultData(ResearchResultProgressData data)
    {
        foreach (var (place, view) in _supportCards.Index()) view.Object.SetActive(place < data.SupportCards.Count);
        foreach (var (view, card) in Pairs(data)) view.SetInitData(card);
    }

    public IEnumerable<GaugeData> CreateGauges(ResearchResultProgressData data) =>
        Pairs(data).Select(static pair => new GaugeData(pair.Card.Gain, pair.View.SetGaugeData));

    IEnumerable<(ResearchResultMainRightResult04CardView View, ResearchResultProgressData.CardData Card)> Pairs(ResearchResultProgressData data) =>
        _supportCards.Zip(data.SupportCards).Prepend((_mainCard, data.MainCard));
}
