/*
 * Adds two things to the engine's row or column: padding computed from a viewport's size, and
 * answers about the space the children take. While the ratios are in use they own the padding,
 * which is computed again when they are set, when their use is turned on and when this group's
 * rectangle changes. The measuring methods read the children's present size deltas and change
 * nothing. The two sealed classes choose the axis and give the results names that suit it.
 */
using System.Numerics;
using OskorUI.Utility;
using Pelso.Engine;
using Pelso.Engine.Interface;

namespace OskorUI.Layout;

/// <summary>A row or a column whose padding may follow a viewport's size, and which answers how large its children are.</summary>
public abstract class OskorLinearLayoutGroup(int along) : LinearLayoutGroup(along)
{
    [Field(Optional = true)] RectTransform? _viewport;
    /// <summary>As parts of the viewport: top, right, left, bottom.</summary>
    [Field(Word = "paddingRatio")] Vector4 _ratios;
    [Field] bool _useRatioForPadding;

    /// <summary>
    /// 0 for a row, 1 for a column; 1 minus this is the axis across.
    /// </summary>
    readonly int _along = along;

    public PaddingWithRatio paddingWithRatio
    {
        get => new(_ratios.X, _ratios.Y, _ratios.Z, _ratios.W);
        set
        {
            _ratios = new(value.ratioOfTop, value.ratioOfRight, value.ratioOfLeft, value.ratioOfBottom);
            UpdatePaddingWhenUsingRatioPadding();
        }
    }

    public bool useRatioForPadding
    {
        get => _useRatioForPadding;
        set
        {
            // Only turning it on computes the padding; turning it off leaves the last computed
            // one, which can then be set by hand.
            var isNew = value && !_useRatioForPadding;
            _useRatioForPadding = value;
            if (isNew) UpdatePaddingWhenUsingRatioPadding();
        }
    }

    /// <summary>Not to be set while it follows the viewport.</summary>
    public Padding padding
    {
        get => Utility.Padding.Of(Padding);
        set
        {
            // Ignored while the ratios are in use, as the next update would overwrite it.
            if (!_useRatioForPadding) Padding = value.Sides;
        }
    }

    public Vector2 viewportSize => _viewport?.Size ?? default;

    public bool ChildAlignmentIsLeft => Column == 0;
    public bool ChildAlignmentIsCenter => Column == 1;
    public bool ChildAlignmentIsRight => Column == 2;
    public bool ChildAlignmentIsUpper => Row == 0;
    public bool ChildAlignmentIsMiddle => Row == 1;
    public bool ChildAlignmentIsLower => Row == 2;

    /// <summary>
    /// The alignment counts through a three by three table row by row: 5 gives column 2 and row 1,
    /// which is right and middle.
    /// </summary>
    int Column => (int)Align % 3;
    int Row => (int)Align / 3;

    public void UpdatePaddingWhenUsingRatioPadding()
    {
        if (_useRatioForPadding) Padding = PaddingWithRatio.UpdatePadding(paddingWithRatio, viewportSize);
    }

    /// <summary>
    /// For centred children only the difference counts: left 10 and right 30 give 20.
    /// </summary>
    public float GetHorizontalOffset() => Column switch
    {
        0 => -padding.left,
        1 => padding.right - padding.left,
        _ => padding.right,
    };

    /// <summary>
    /// The signs are turned round against the horizontal offset: here the first side, the top,
    /// counts as positive. Top 30 and bottom 10 give 20 in the middle row.
    /// </summary>
    public float GetVerticalOffset() => Row switch
    {
        0 => padding.top,
        1 => padding.top - padding.bottom,
        _ => -padding.bottom,
    };

    /// <summary>True only when both are greater than 0. Inactive children count too, as for all sizes below.</summary>
    public bool GetMaxWidthAndHeightFromChildren(out float width, out float height)
    {
        (width, height) = (Largest(0), Largest(1));
        // Both sizes are handed out even when the answer is false.
        return width > 0 && height > 0;
    }

    /// <summary>
    /// None for an index out of range, so the edge getters need no check for a group without
    /// children.
    /// </summary>
    public RectTransform? GetElementByIndex(int i) => i >= 0 && i < Transform.Children.Count ? Transform.Children[i] as RectTransform : null;

    /// <summary>Room for all children along the group, with the padding on the aligned side.</summary>
    protected float Total()
    {
        if (Transform.Children.Count == 0) return 0;
        // Gaps lie only between children: three of 100, 80 and 60 with spacing 10 and a left
        // padding of 5, aligned left, give 20 + 240 + 5 = 265.
        var total = Spacing * (Transform.Children.Count - 1);
        foreach (var child in Transform.Children) total += child is RectTransform rect ? rect.SizeDelta[_along] : 0;
        return total + AlignedPadding(_along);
    }

    /// <summary>
    /// Children lie side by side on this axis, so the largest one decides and spacing plays no
    /// part.
    /// </summary>
    protected float Across() => Transform.Children.Count == 0 ? 0 : Largest(1 - _along) + AlignedPadding(1 - _along);

    protected override void OnRectChanged()
    {
        base.OnRectChanged();
        UpdatePaddingWhenUsingRatioPadding();
    }

    float Largest(int axis)
    {
        // Starting from 0 makes the result 0 without children, and never negative.
        var largest = 0f;
        foreach (var child in Transform.Children)
            if (child is RectTransform rect) largest = System.Math.Max(largest, rect.SizeDelta[axis]);
        return largest;
    }

    /// <summary>
    /// Centred children count the padding of both sides, others only that of the side they are
    /// aligned to.
    /// </summary>
    float AlignedPadding(int axis) => axis == 0
        ? Column switch { 0 => padding.left, 1 => padding.left + padding.right, _ => padding.right }
        : Row switch { 0 => padding.top, 1 => padding.top + padding.bottom, _ => padding.bottom };
}

/// <summary>
/// Passes axis 0, so the total runs over widths and the size across over heights.
/// </summary>
public sealed class OskorHorizontalLayoutGroup() : OskorLinearLayoutGroup(0)
{
    public float GetTotalWidth() => Total();
    public float GetHeight() => Across();
    public RectTransform? GetElementAtLeftEdge() => GetElementByIndex(0);
    public RectTransform? GetElementAtRightEdge() => GetElementByIndex(Transform.Children.Count - 1);
}

/// <summary>
/// Passes axis 1, so the total runs over heights; the first child counts as the upper one.
/// </summary>
public sealed class OskorVerticalLayoutGroup() : OskorLinearLayoutGroup(1)
{
    public float GetTotalHeight() => Total();
    public float GetWidth() => Across();
    public RectTransform? GetElementAtUpperEdge() => GetElementByIndex(0);
    public RectTransform? GetElementAtLowerEdge() => GetElementByIndex(Transform.Children.Count - 1);
}
