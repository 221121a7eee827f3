using Pelso.Engine.Templates;
using Pelso.SystemManager.HttpRequest.Card;

namespace Pelso.Scene.Gasha.GashaIngame;

/// <summary>The cards of one draw, in their order.</summary>
public sealed class GashaCardRow : Component
{
    const double SecondsBetweenCards = .05;

    /// <summary>Of the light behind those that are not the best.</summary>
    const float SmallLight = .78f;

    [Field] Template _baseCard = null!, _baseLight = null!;
    [Field] GashaCardGrid _grid = null!;
    [Field] Transform _lights = null!;
    [Field] RectTransform _crown = null!;

    readonly List<GashaLinkItem> _gashaLinkItems = [];

    /// <summary>One more place, unseen until it is dealt.</summary>
    public GashaLinkItem Add()
    {
        _gashaLinkItems.Add(_baseCard.Create(_grid.Transform).GetComponent<GashaLinkItem>()!);
        return _gashaLinkItems[^1];
    }

    /// <summary>A single card fills its place with the whole picture.</summary>
    public void Enlarge(RectTransform place, Sprite? picture)
    {
        (Transform.LocalPosition, Transform.LocalScale) = (place.LocalPosition, place.LocalScale);
        _grid.CellSize = place.Size;
        _gashaLinkItems.ForEach(item => item.Enlarge(picture));
    }

    /// <summary>Sets the treasures before the others.</summary>
    public void Stage() => _grid.Stage(_gashaLinkItems);

    public async Task Deal(CancellationToken token)
    {
        foreach (var item in _gashaLinkItems)
        {
            await Frames.Delay(SecondsBetweenCards, token);
            item.PlayInAnim();
        }
        if (_gashaLinkItems.Count < 2) return;
        var best = _gashaLinkItems.MaxBy(static item => (item.CardModel.Rarity, item.Data?.IsNew))!;
        var treasures = _gashaLinkItems.FindAll(static item => item.IsTreasure);
        // So many lights together would be a white wall.
        if (treasures.Count > GashaCardGrid.MostTreasures) treasures = [best];
        else if (_grid.IsStaged) Crown(treasures[0].Transform, treasures[^1].Transform);
        foreach (var item in treasures.Where(item => item.CardModel.Rarity == best.CardModel.Rarity))
        {
            var light = _baseLight.Create(_lights).Transform;
            (light.LocalPosition, light.LocalScale) = (item.Transform.LocalPosition, new(item == best ? 1 : SmallLight));
        }
    }

    void Crown(Transform first, Transform last)
    {
        _crown.LocalPosition = (first.LocalPosition + last.LocalPosition) / 2;
        _crown.SizeDelta = new(last.LocalPosition.X - first.LocalPosition.X, _crown.SizeDelta.Y);
        _crown.Object.SetActive(true);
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
