using Pelso.Engine.Templates;

namespace Pelso.Scene.Dialog;

/// <summary>The items that a growth takes or gives back; it scrolls when they are many.</summary>
public sealed class ItemCostList : Component
{
    [Field] RowList _rows = null!;
    [Field] Template _slot = null!;
    [Field] Transform _popUpContent = null!;
    [Field(Optional = true)] SceneObject? _noneText;

    public Task Show(IEnumerable<ItemCost> costs, CancellationToken cancellationToken)
    {
        _rows.Clear();
        Task[] shown = [.. costs.Select(cost => _rows.Add<ItemCostView>(_slot).Show(cost, _popUpContent, cancellationToken))];
        _noneText?.SetActive(shown.Length == 0);
        return Task.WhenAll(shown);
    }
}
