/*
 * Pairs one sort key with the toggle that picks it, for SortPanel to read.
 */
namespace Pelso.Scene.Dialog.SortFilter;

/// <summary>A key to sort by.</summary>
public sealed class SortChoice : Component
{
    [Field] SortType _sortType = SortType.None;
    [Field] Toggle _toggle = null!;

    public SortType SortType => _sortType;
    public Toggle Toggle => _toggle;
}
