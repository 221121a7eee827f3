/*
 * Lines children up along one axis, given by the constructor, and aligns them across the other.
 * Measure adds up the wishes along the line and takes the largest across it, then stores them with
 * padding and spacing in the base class. Place reads those totals back to divide the actual room,
 * so the same axis must have been measured before. Both ask Wish for each child, which keeps the
 * totals and the cells in agreement.
 */
namespace Pelso.Engine.Interface;

/// <summary>
/// Children in a row or a column. Sizes go from the least to the wished one as the room allows; what is left over goes to
/// flexible children, or else beside them by the alignment.
/// </summary>
public abstract class LinearLayoutGroup(int along) : LayoutGroup
{
    [Field] float _spacing;
    /// <summary>Whether the group sets the sizes of its children by their wishes.</summary>
    [Field] bool _controlWidth;
    [Field] bool _controlHeight;
    /// <summary>Whether all children share the room that is left over.</summary>
    [Field] bool _expandWidth;
    [Field] bool _expandHeight;

    public bool IsVertical => along == 1;
    public float Spacing { get => _spacing; set => Set(ref _spacing, value); }
    public bool ControlWidth { get => _controlWidth; set => Set(ref _controlWidth, value); }

    public override void Measure(int axis)
    {
        base.Measure(axis);
        var (min, preferred, flexible) = (0f, 0f, 0f);
        foreach (var child in Children)
        {
            var wish = Wish(child, axis);
            if (axis == along)
            {
                min += wish.Min;
                preferred += wish.Preferred;
                flexible += wish.Flexible;
            }
            else
            {
                min = Math.Max(min, wish.Min);
                preferred = Math.Max(preferred, wish.Preferred);
                flexible = Math.Max(flexible, wish.Flexible);
            }
        }
        // Gaps lie only between children, so 4 children with a spacing of 10 add 30, and one child
        // adds none.
        var around = PaddingOf(axis) + (axis == along && Children.Count > 1 ? _spacing * (Children.Count - 1) : 0);
        SetWishes(axis, min + around, preferred + around, flexible);
    }

    public override void Place(int axis)
    {
        if (axis == along) PlaceAlong(axis);
        else PlaceAcross(axis);
    }

    void PlaceAlong(int axis)
    {
        var room = Rect.Size[axis];
        // The room and the preferred size both include padding and gaps, so their difference is
        // free for the children. With 500 of room, 300 preferred and flexible wishes of 1 and 3, a
        // share is 50 and the children gain 50 and 150.
        var surplus = Math.Max(0, room - PreferredSize(axis));
        // This start holds unless there is surplus that no flexible child takes; then the
        // alignment moves the whole line.
        var place = PaddingBefore(axis);
        var share = 0f;
        if (surplus > 0 && FlexibleSize(axis) > 0) share = surplus / FlexibleSize(axis);
        else if (surplus > 0) place = Offset(axis, PreferredSize(axis) - PaddingOf(axis));
        var span = PreferredSize(axis) - MinSize(axis);
        // All children move from least to preferred by the same part: a room of 200 between 100
        // and 300 gives .5. Below the minimum it stays 0, and the children run over the edge.
        var way = span > 0 ? Math.Clamp((room - MinSize(axis)) / span, 0, 1) : 0;
        foreach (var child in Children)
        {
            var wish = Wish(child, axis);
            var cell = wish.Min + (wish.Preferred - wish.Min) * way + wish.Flexible * share;
            PlaceIn(child, axis, place, cell);
            place += cell + _spacing;
        }
    }

    void PlaceAcross(int axis)
    {
        var room = Rect.Size[axis] - PaddingOf(axis);
        foreach (var child in Children)
        {
            var wish = Wish(child, axis);
            // A flexible child fills the room, another stops at its preferred size, and neither
            // goes below its minimum. The inner Max keeps the upper bound from falling under the
            // lower one, for which Math.Clamp would throw.
            var cell = Math.Clamp(room, wish.Min, Math.Max(wish.Min, wish.Flexible > 0 ? Rect.Size[axis] : wish.Preferred));
            PlaceIn(child, axis, Offset(axis, cell), cell);
        }
    }

    /// <summary>A child that keeps its size lies in its cell by the alignment.</summary>
    void PlaceIn(RectTransform child, int axis, float place, float cell)
    {
        if (Controls(axis))
        {
            PlaceChild(child, axis, place, cell);
            return;
        }
        // Half of the free space is left before a centred child: a size of 40 in a cell of 100
        // starts 30 further on.
        var size = child.Size[axis];
        var part = (axis == 0 ? (int)Align % 3 : (int)Align / 3) * .5f;
        PlaceChild(child, axis, place + (cell - size) * part, size);
    }

    bool Controls(int axis) => axis == 0 ? _controlWidth : _controlHeight;

    (float Min, float Preferred, float Flexible) Wish(RectTransform child, int axis)
    {
        // Expanding gives each child a flexible wish of at least 1. A child whose size is not
        // controlled gets only a larger cell from it, as its own size is both its minimum and its
        // preferred one.
        var least = (axis == 0 ? _expandWidth : _expandHeight) ? 1 : 0;
        return Controls(axis)
            ? (LayoutSizes.Min(child, axis), LayoutSizes.Preferred(child, axis), Math.Max(least, LayoutSizes.Flexible(child, axis)))
            : (child.Size[axis], child.Size[axis], least);
    }
}

public class HorizontalLayoutGroup() : LinearLayoutGroup(0);

public class VerticalLayoutGroup() : LinearLayoutGroup(1);
