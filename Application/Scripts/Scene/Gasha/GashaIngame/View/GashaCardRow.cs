using Pelso.Engine.Templates;
using Pelso.SystemManager.HttpRequest.Card;

namespace Pelso.Scene.Gasha.GashaIngame;

/// <summary>The cards of one draw, in their order.</summary>
public sealed class GashaCardRow : Component
{
    const double SecondsBetweenCards = .05;

    [Field] Template _baseCard = null!;

    public List<GashaLinkItem> Items { get; } = [];

    public async Task<GashaLinkItem> Add(CardModel card, bool isNew, CancellationToken token)
    {
        var item = _baseCard.Create(Transform).GetComponent<GashaLinkItem>()!;
        Items.Add(item);
        await item.Init(card, isNew, token);
        return item;
    }

    public async Task Deal(CancellationToken token)
    {
        Items.ForEach(static item => item.Hide());
        foreach (var item in Items)
        {
            await Frames.Delay(SecondsBetweenCards, token);
            item.PlayInAnim();
        }
    }

    /// <summary>A gain of n marks n + 1 places of its card; the others show what their copies became.</summary>
    public async Task Mark(APICardSynthesis.ResultCardInfo merged, CancellationToken token)
    {
        foreach (var (place, item) in Items.Where(item => item.CardModel.CardId == merged.CardModel.CardId).Index())
        {
            if (merged.EvolutionCount >= Math.Max(place, 1)) item.Synthesis(merged.AfterEvolution, merged.EvolutionCount);
            else if (merged.ItemModel is { } converted) await item.SynthesisItem(converted, token);
            item.PlayInAnim();
        }
    }
}
