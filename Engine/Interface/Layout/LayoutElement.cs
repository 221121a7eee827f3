/*
 * Holds sizes set by hand and hands them to the parent's layout through LayoutSizes. Each change
 * of a value, and each switch on or off, marks the rectangle in LayoutQueue, so that the groups
 * above compute their layout again.
 */
using System.Numerics;

namespace Pelso.Engine.Interface;

/// <summary>Wishes that a template sets by hand; they count more than those of pictures and texts.</summary>
public class LayoutElement : Component, ILayoutElement, ILayoutIgnorer
{
    /// <summary>
    /// A negative size is skipped when wishes are read, so each axis can be left to the other
    /// elements on the object.
    /// </summary>
    [Field] Vector2 _min = new(-1);
    [Field] Vector2 _preferred = new(-1);
    [Field] Vector2 _flexible = new(-1);
    [Field] bool _ignoreLayout;
    /// <summary>
    /// One above the 0 of LayoutGroup, so a size given here beats what a group on the same object
    /// has measured.
    /// </summary>
    [Field] int _layoutPriority = 1;

    public Vector2 Min { get => _min; set => Set(ref _min, value); }
    public Vector2 Preferred { get => _preferred; set => Set(ref _preferred, value); }
    public Vector2 Flexible { get => _flexible; set => Set(ref _flexible, value); }
    public bool IgnoreLayout { get => _ignoreLayout; set => Set(ref _ignoreLayout, value); }
    public int LayoutPriority { get => _layoutPriority; set => Set(ref _layoutPriority, value); }

    public float MinSize(int axis) => _min[axis];
    public float PreferredSize(int axis) => _preferred[axis];
    public float FlexibleSize(int axis) => _flexible[axis];

    protected override void OnEnabled() => SetDirty();
    protected override void OnDisabled() => SetDirty();
    protected override void OnAnimated() => SetDirty();

    protected void SetDirty() => LayoutQueue.Mark(Rect);

    protected void Set<T>(ref T field, T value)
    {
        // An equal value marks nothing, so code may set the same size in each frame without
        // causing a rebuild.
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        SetDirty();
    }
}
