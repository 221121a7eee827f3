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
/// A list in a scroll view that has cells only for what is seen, however long it is. It runs downwards, or to the right in a view
/// that scrolls only sideways. All cells have one size; several columns, which then are rows, make it a grid.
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

    /// <summary>Counts from the next refill on.</summary>
    public int Columns { get => _columns; set => _columns = value; }

    public ScrollView Scroll => _scroll;

    /// <summary>The cells in view, with the places of their data.</summary>
    public IReadOnlyList<(int Index, Transform Cell)> Shown => _shown;

    RectTransform Content => _scroll.Content ?? throw new InvalidOperationException($"{Object.Path} scrolls no content");

    int Axis => _scroll.Horizontal && !_scroll.Vertical ? 0 : 1;
    int Lanes => Math.Max(1, _columns);
    int Rows => (TotalCount + Lanes - 1) / Lanes;
    Vector2 Step => _size + _spacing;

    /// <summary>How much longer the list is than its window.</summary>
    float Hidden => Math.Max(0, Content.Size[Axis] - _scroll.Viewport.Size[Axis]);

    /// <summary>From the upper left corner to the first cell.</summary>
    Vector2 Lead => new(_padding.X, _padding.W);

    /// <summary>Lets the list make its cells, each once, and use them again for whatever comes into view.</summary>
    public void Recycle<TCell>(Func<Transform, TCell> create, Action<TCell, int> fill) where TCell : Component
    {
        var pool = new CellPool<TCell>(() => create(Content), fill);
        (CellSource, DataSource) = (pool, pool);
    }

    /// <summary>Gives all cells back and shows the list anew from an entry on.</summary>
    /// <param name="first">null leaves the list where it has been scrolled to</param>
    public void RefillCells(int? first = 0)
    {
        ClearCells();
        FitContent();
        if (first is { } entry) ScrollTo(entry);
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

    /// <summary>Brings an entry to the upper or left edge, as far as the list goes.</summary>
    public void ScrollTo(int index) => ScrollTo(index <= 0 ? 0 : PlaceOf(index));

    /// <summary>Scrolls only as far as it takes to see the whole entry.</summary>
    public void Reveal(int index)
    {
        var place = PlaceOf(index);
        var part = Axis == 0 ? _scroll.HorizontalNormalizedPosition : 1 - _scroll.VerticalNormalizedPosition;
        var scrolled = part * Hidden;
        if (place < scrolled) ScrollTo(place);
        else if (place + _size[Axis] - _scroll.Viewport.Size[Axis] is var least && least > scrolled) ScrollTo(least);
    }

    protected override void OnStart() => _scroll.Content?.Object.Add<PixelSnap>();
    protected override void OnEnabled() => _scroll.ValueChanged += OnScrolled;
    protected override void OnDisabled() => _scroll.ValueChanged -= OnScrolled;

    void OnScrolled(Vector2 place) => Refresh();

    float PlaceOf(int index) => Lead[Axis] + index / Lanes * Step[Axis];

    void ScrollTo(float place)
    {
        _scroll.StopMovement();
        var part = Hidden > 0 ? Math.Min(place, Hidden) / Hidden : 0;
        if (Axis == 0) _scroll.HorizontalNormalizedPosition = part;
        else _scroll.VerticalNormalizedPosition = 1 - part;
    }

    void FitContent()
    {
        if (TotalCount > 0 && _size == Vector2.Zero) _size = _cellSize == Vector2.Zero ? MeasureCell() : _cellSize;
        var size = Content.Size;
        size[Axis] = Lead[Axis] + (Axis == 0 ? _padding.Z : _padding.Y) + Rows * Step[Axis] - (Rows > 0 ? _spacing[Axis] : 0);
        Content.SetSize(size);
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
        var (view, content) = (_scroll.Viewport.Area, Content.Area);
        var (min, max) = (Content.ToLocal(_scroll.Viewport.ToWorld(view.Min)), Content.ToLocal(_scroll.Viewport.ToWorld(view.Max)));
        var (from, to) = Axis == 0 ? (min.X - content.Min.X, max.X - content.Min.X) : (content.Max.Y - max.Y, content.Max.Y - min.Y);
        var step = Math.Max(1, Step[Axis]);
        var first = Math.Clamp((int)MathF.Floor((from - Lead[Axis] + _spacing[Axis]) / step), 0, Rows);
        var last = Math.Clamp((int)MathF.Ceiling((to - Lead[Axis]) / step), first, Rows);
        return (first * Lanes, Math.Min(last * Lanes, TotalCount));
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
        var place = Lead + Step * (Axis == 0 ? new Vector2(index / Lanes, index % Lanes) : new(index % Lanes, index / Lanes));
        cell.SetInset(Edge.Left, place.X, _size.X);
        cell.SetInset(Edge.Top, place.Y, _size.Y);
        _shown.Add((index, cell));
        DataSource?.ProvideData(cell, index);
    }
}
