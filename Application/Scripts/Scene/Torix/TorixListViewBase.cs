/*
 * Gives list scenes a common view: a grid, its sort and filter button, and an entry animation that
 * ends when the last animator has finished.
 */
using Pelso.Engine.Animation;
using Pelso.Scene.Dialog.SortFilter;

namespace Pelso.Scene.Torix;

public abstract class TorixListViewBase : ViewBase
{
    [Field] Animator[] _animators = null!;
    [Field] IconGrid _grid = null!;
    [Field] SortFilterButton _sortFilterButton = null!;

    public IconGrid Grid => _grid;
    public SortFilterButton SortFilterButton => _sortFilterButton;

    public Task PlayInAnimation(CancellationToken cancellationToken) => Task.WhenAll(_animators.Select(animator => animator.In(cancellationToken)));
}
