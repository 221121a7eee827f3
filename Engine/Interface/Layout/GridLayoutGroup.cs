/*
 * Gives each child that takes part the same cell size and a place worked out from its index.
 * Measure turns the number of children into cells along one axis and reports their extent as
 * wishes; Place counts columns and rows from the constraint or the room and insets the children.
 * Both use the list that the base class gathers on axis 0, so width is measured before height.
 */
using System.Numerics;

namespace Pelso.Engine.Interface;

/// <summary>What decides the number of columns and rows.</summary>
public enum GridConstraint { Flexible, FixedColumnCount, FixedRowCount }

/// <summary>Children of one size in rows and columns, from the upper left corner.</summary>
public class GridLayoutGroup : LayoutGroup
{
    [Field] Vector2 _cellSize = new(100);
    [Field] Vector2 _spacing;
    [Field] GridConstraint _constraint;
    [Field] int _constraintCount = 2;
    /// <summary>Whether the first children go down, not along.</summary>
    [Field] bool _columnsFirst;

    public Vector2 CellSize { get => _cellSize; set => Set(ref _cellSize, value); }
    public Vector2 Spacing { get => _spacing; set => Set(ref _spacing, value); }

    public override void Measure(int axis)
    {
        base.Measure(axis);
        var count = Children.Count;
        var fixedCount = Math.Max(1, _constraintCount);
        // With a fixed count the other axis gets the lines that the children fill: 7 children in 3
        // columns need 3 rows. In the flexible mode the width may shrink to one column but prefers
        // a near square, so 10 children wish for 4 columns.
        int least, wished;
        if (_constraint == GridConstraint.FixedColumnCount) least = wished = axis == 0 ? fixedCount : Lines(count, fixedCount);
        else if (_constraint == GridConstraint.FixedRowCount) least = wished = axis == 1 ? fixedCount : Lines(count, fixedCount);
        else if (axis == 0) (least, wished) = (1, (int)Math.Ceiling(Math.Sqrt(count)));
        else least = wished = Lines(count, Fitting(0));
        SetWishes(axis, Extent(axis, least), Extent(axis, wished), -1);
    }

    public override void Place(int axis)
    {
        var (columns, rows) = Count();
        // Alignment goes by the cells in use, not by those that would fit: 2 children with room
        // for 5 columns are aligned as 2.
        var used = axis == 0 ? Math.Min(columns, Children.Count) : Math.Min(rows, Children.Count);
        if (!_columnsFirst && axis == 1) used = Lines(Children.Count, columns);
        if (_columnsFirst && axis == 0) used = Lines(Children.Count, rows);
        // Offset takes the padding off by itself, so the needed size must come without it.
        var start = Offset(axis, Extent(axis, used) - PaddingOf(axis));
        for (var i = 0; i < Children.Count; i++)
        {
            var (column, row) = _columnsFirst ? (i / rows, i % rows) : (i % columns, i / columns);
            PlaceChild(Children[i], axis, start + (axis == 0 ? column : row) * (_cellSize[axis] + _spacing[axis]), _cellSize[axis]);
        }
    }

    (int Columns, int Rows) Count()
    {
        var count = Math.Max(1, Children.Count);
        var fixedCount = Math.Max(1, _constraintCount);
        return _constraint switch
        {
            GridConstraint.FixedColumnCount => (fixedCount, Lines(count, fixedCount)),
            GridConstraint.FixedRowCount => (Lines(count, fixedCount), fixedCount),
            _ => (Fitting(0), Fitting(1)),
        };
    }

    /// <summary>How many cells the rectangle has room for.</summary>
    int Fitting(int axis)
    {
        var step = _cellSize[axis] + _spacing[axis];
        // The last cell has no gap after it, hence the added spacing: a room of 320 with cells of
        // 100 and gaps of 10 gives 330 / 110 = 3. The small addition keeps rounding from losing a
        // cell that just fits.
        return step <= 0 ? int.MaxValue : Math.Max(1, (int)MathF.Floor((Rect.Size[axis] - PaddingOf(axis) + _spacing[axis] + .001f) / step));
    }

    float Extent(int axis, int cells) => PaddingOf(axis) + cells * (_cellSize[axis] + _spacing[axis]) - (cells > 0 ? _spacing[axis] : 0);

    static int Lines(int count, int each) => (int)Math.Ceiling((double)count / each);
}
