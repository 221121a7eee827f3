using System.Numerics;

namespace Pelso.Engine.Interface;

/// <summary>Where a list gets its cells and puts them back.</summary>
public interface ICellSource
{
    SceneObject GetObject(int index);
    void ReturnObject(Transform cell);
}

/// <summary>Fills a cell that has come into view.</summary>
public interface ICellData
{
    void ProvideData(Transform cell, int index);
}

/// <summary>
/// A vertical list in a scroll view that has cells only for what is seen, however long it is.
/// All cells have one size; several columns make it a grid.
/// </summary>
public sealed class ListView : Component
{
    [Field] ScrollView _scroll = null!;
    /// <summary>0 takes that of the first cell.</summary>
    [Field] Vector2 _cellSize;
    [Field] Vector2 _spacing;
    /// <summary>Left, bottom, right, top.</summary>
    [Field] Vector4 _padding;
    [Field] int _columns = 1;

    readonly List<(int Index, Transform Cell)> _shown = [];
    Vector2 _size;

    public ICellSource? CellSource { get; set; }
    public ICellData? DataSource { get; set; }
    public int TotalCount { get; set; }

    public ScrollView Scroll => _scroll;

    /// <summary>The cells in view, with the places of their data.</summary>
    public IReadOnlyList<(int Index, Transform Cell)> Shown => _shown;

    RectTransform Content => _scroll.Content ?? throw new InvalidOperationException($"{Object.Path} scrolls no content");

    int Rows => (TotalCount + Math.Max(1, _columns) - 1) / Math.Max(1, _columns);

    /// <summary>Gives all cells back and shows the list anew from an entry on.</summary>
    public void RefillCells(int first = 0)
    {
        ClearCells();
        FitContent();
        ScrollTo(first);
        Refresh();
    }

    /// <summary>Fills the cells in view anew, where they are; to be called when data has changed, but not its count.</summary>
    public void RefreshCells()
    {
        foreach (var (index, cell) in _shown) DataSource?.ProvideData(cell, index);
    }

    public void ClearCells()
    {
        foreach (var (_, cell) in _shown) CellSource?.ReturnObject(cell);
        _shown.Clear();
    }

    /// <summary>Brings an entry to the upper edge, as far as the list goes.</summary>
    public void ScrollTo(int index)
    {
        _scroll.StopMovement();
        var hidden = Math.Max(0, Content.Size.Y - _scroll.Viewport.Size.Y);
        var place = index <= 0 ? 0 : _padding.W + index / Math.Max(1, _columns) * (_size.Y + _spacing.Y);
        _scroll.VerticalNormalizedPosition = hidden > 0 ? 1 - Math.Min(place, hidden) / hidden : 1;
    }

    protected override void OnEnabled() => _scroll.ValueChanged += OnScrolled;
    protected override void OnDisabled() => _scroll.ValueChanged -= OnScrolled;

    void OnScrolled(Vector2 place) => Refresh();

    void FitContent()
    {
        if (TotalCount > 0 && _size == Vector2.Zero) _size = _cellSize == Vector2.Zero ? MeasureCell() : _cellSize;
        var height = _padding.Y + _padding.W + Rows * (_size.Y + _spacing.Y) - (Rows > 0 ? _spacing.Y : 0);
        Content.SetSize(Content.Size with { Y = height });
    }

    Vector2 MeasureCell()
    {
        var cell = CellSource!.GetObject(0);
        var size = cell.Rect.Size;
        CellSource.ReturnObject(cell.Transform);
        return size;
    }

    void Refresh()
    {
        if (CellSource == null || TotalCount == 0 && _shown.Count == 0) return;
        var (first, last) = Visible();
        for (var i = _shown.Count - 1; i >= 0; i--)
        {
            if (_shown[i].Index >= first && _shown[i].Index < last) continue;
            CellSource.ReturnObject(_shown[i].Cell);
            _shown.RemoveAt(i);
        }
        for (var index = first; index < last; index++)
            if (!IsShown(index)) Show(index);
    }

    /// <summary>The entries whose rows touch the viewport.</summary>
    (int First, int Last) Visible()
    {
        var view = _scroll.Viewport.Area;
        var top = Content.Area.Max.Y - _padding.W;
        var upper = top - Content.ToLocal(_scroll.Viewport.ToWorld(view.Max)).Y;
        var lower = top - Content.ToLocal(_scroll.Viewport.ToWorld(view.Min)).Y;
        var step = Math.Max(1, _size.Y + _spacing.Y);
        var columns = Math.Max(1, _columns);
        var first = Math.Clamp((int)MathF.Floor((upper + _spacing.Y) / step), 0, Rows);
        var last = Math.Clamp((int)MathF.Ceiling(lower / step), first, Rows);
        return (first * columns, Math.Min(last * columns, TotalCount));
    }

    bool IsShown(int index)
    {
        foreach (var (shown, _) in _shown)
            if (shown == index) return true;
        return false;
    }

    void Show(int index)
    {
        var cell = CellSource!.GetObject(index).Rect;
        cell.SetParent(Content);
        var columns = Math.Max(1, _columns);
        cell.SetInset(Edge.Left, _padding.X + index % columns * (_size.X + _spacing.X), _size.X);
        cell.SetInset(Edge.Top, _padding.W + index / columns * (_size.Y + _spacing.Y), _size.Y);
        _shown.Add((index, cell));
        DataSource?.ProvideData(cell, index);
    }
}
