using System.Numerics;

namespace Pelso.Engine.Interface;

/// <summary>Places its children and wishes for the room that they need.</summary>
public abstract class LayoutGroup : Component, ILayoutElement, ILayoutGroup
{
    /// <summary>Left, bottom, right, top.</summary>
    [Field] Vector4 _padding;
    [Field] TextAlign _align;

    readonly List<RectTransform> _children = [];
    Vector2 _min, _preferred, _flexible;

    public Vector4 Padding { get => _padding; set => Set(ref _padding, value); }
    public TextAlign Align { get => _align; set => Set(ref _align, value); }

    public int LayoutPriority => 0;
    public float MinSize(int axis) => _min[axis];
    public float PreferredSize(int axis) => _preferred[axis];
    public float FlexibleSize(int axis) => _flexible[axis];

    public virtual void Measure(int axis)
    {
        if (axis != 0) return;
        _children.Clear();
        for (var i = 0; i < Transform.Children.Count; i++)
            if (!LayoutSizes.IsIgnored(Transform.Children[i])) _children.Add((RectTransform)Transform.Children[i]);
    }

    public abstract void Place(int axis);

    /// <summary>The children that take part, in their order.</summary>
    protected List<RectTransform> Children => _children;

    protected float PaddingOf(int axis) => axis == 0 ? _padding.X + _padding.Z : _padding.Y + _padding.W;

    /// <summary>Before the first child: at the left, or at the top.</summary>
    protected float PaddingBefore(int axis) => axis == 0 ? _padding.X : _padding.W;

    protected void SetWishes(int axis, float min, float preferred, float flexible)
    {
        _min[axis] = min;
        _preferred[axis] = Math.Max(min, preferred);
        _flexible[axis] = flexible;
    }

    /// <summary>Where children that need some room begin, by the alignment.</summary>
    protected float Offset(int axis, float needed)
    {
        var along = (int)_align;
        var part = (axis == 0 ? along % 3 : along / 3) * .5f;
        return PaddingBefore(axis) + (Rect.Size[axis] - PaddingOf(axis) - needed) * part;
    }

    /// <summary>At a distance from the left or upper edge.</summary>
    protected static void PlaceChild(RectTransform child, int axis, float place, float size) =>
        child.SetInset(axis == 0 ? Edge.Left : Edge.Top, place, size);

    protected override void OnEnabled() => SetDirty();
    protected override void OnDisabled() => LayoutQueue.Mark(Rect);
    protected override void OnChildrenChanged() => SetDirty();
    protected override void OnAnimated() => SetDirty();

    protected override void OnRectChanged()
    {
        // A group inside another is placed by that one.
        if (Transform.Parent?.Object.GetComponent<ILayoutGroup>() == null) SetDirty();
    }

    protected void SetDirty()
    {
        if (IsActive) LayoutQueue.Mark(Rect);
    }

    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        SetDirty();
    }
}
