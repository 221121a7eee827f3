using System.Numerics;
using Pelso.Engine.Templates;
using Pelso.SystemManager.HttpRequest.Card;

namespace Pelso.Scene.Gasha.GashaIngame;

/// <summary>The cards of one draw, in their order.</summary>
public sealed class GashaCardRow : Component
{
    const double SecondsBetweenCards = .05;

    [Field] Template _baseCard = null!;

    readonly List<GashaLinkItem> _gashaLinkItems = [];

    /// <summary>One more place, unseen until it is dealt.</summary>
    public GashaLinkItem Add()
    {
        _gashaLinkItems.Add(_baseCard.Create(Transform).GetComponent<GashaLinkItem>()!);
        return _gashaLinkItems[^1];
    }

    /// <summary>Leaves the light to the picture.</summary>
    public void StandBack(Vector3 place)
    {
        (Transform.LocalPosition, Transform.LocalScale) = (place, Vector3.One);
        _gashaLinkItems.ForEach(static item => item.Dim());
    }

    public async Task Deal(CancellationToken token)
    {
        foreach (var item in _gashaLinkItems)
        {
            await Frames.Delay(SecondsBetweenCards, token);
            item.PlayInAnim();
        }
    }

    /// <summary>A gain of n marks n + 1 places of its card; the others show what their copies became.</summary>
    public async Task Mark(APICardSynthesis.ResultCardInfo merged, CancellationToken token)
    {
        foreach (var (place, item) in _gashaLinkItems.Where(item => item.CardModel.CardId == merged.CardModel.CardId).Index())
        {
            if (merged.EvolutionCount >= Math.Max(place, 1)) item.Synthesis(merged.AfterEvolution, merged.EvolutionCount);
            else if (merged.ItemModel is { } converted) await item.SynthesisItem(converted, token);
            item.PlayInAnim();
        }
    }
}
