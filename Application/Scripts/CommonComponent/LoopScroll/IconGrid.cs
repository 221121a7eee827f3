using Pelso.Engine.Templates;

namespace Pelso.CommonComponent;

/// <summary>A grid of icons that load their pictures, with cells only for what is seen.</summary>
public sealed class IconGrid : Component
{
    [Field] LoopScrollRectVertical _loop = null!;
    [Field] Template _cell = null!;
    [Field(Optional = true)] SceneObject? _noneText;

    /// <summary>The icons in view, with the places of their entries.</summary>
    public IEnumerable<(int Index, TIcon Icon)> Shown<TIcon>() where TIcon : Component =>
        _loop.List.Shown.Select(static cell => (cell.Index, cell.Cell.Object.GetComponent<TIcon>()!));

    /// <param name="fill">its token ends when the icon is used for another entry</param>
    /// <param name="keepsPlace">the list stays where it has been scrolled to</param>
    /// <returns>done when the icons in view are filled</returns>
    public Task Show<TEntry, TIcon>(IReadOnlyList<TEntry> entries, Func<TIcon, TEntry, CancellationToken, Task> fill, bool keepsPlace = false)
        where TIcon : Component
    {
        List<Task>? first = [];
        _loop.ActionCreateDataWithToken = (cell, index, token) =>
        {
            var filling = fill(cell.GetComponent<TIcon>()!, entries[index], token);
            filling.Forget("icon");
            first?.Add(filling);
        };
        _noneText?.SetActive(entries.Count == 0);
        var list = _loop.List;
        if (keepsPlace && entries.Count == list.TotalCount) list.RefreshCells();
        else
        {
            list.TotalCount = entries.Count;
            list.RefillCells(keepsPlace && list.Shown.Count > 0 ? list.Shown.Min(static cell => cell.Index) : 0);
        }
        var filled = Task.WhenAll(first);
        first = null;
        return Settle(filled);
    }

    protected override void OnCreated()
    {
        _loop.Prepare(LoopScrollRectVertical.ScrollRectType.ReCreateUseCancellation);
        _loop.InitializeWithoutRefresh(_cell);
    }

    // A cell that is given up meanwhile, or fails, does not fail the list.
    static async Task Settle(Task filled) => await Task.WhenAny(filled);
}
