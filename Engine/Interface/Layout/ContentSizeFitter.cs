/*
 * Sets the size of its own rectangle to the minimum or preferred size that LayoutSizes reports,
 * one axis at a time. Changing a mode, enabling or disabling marks the rectangle in LayoutQueue.
 */
namespace Pelso.Engine.Interface;

public enum FitMode { Unconstrained, MinSize, PreferredSize }

/// <summary>Gives its rectangle the size that its content wishes for.</summary>
public sealed class ContentSizeFitter : Component, ILayoutFitter
{
    [Field] FitMode _horizontal;
    [Field] FitMode _vertical;

    public FitMode Horizontal { get => _horizontal; set => Set(ref _horizontal, value); }
    public FitMode Vertical { get => _vertical; set => Set(ref _vertical, value); }

    public void Measure(int axis) { }

    public void Place(int axis)
    {
        var mode = axis == 0 ? _horizontal : _vertical;
        if (mode == FitMode.Unconstrained) return;
        var size = Rect.Size;
        // Only the component of this axis is replaced, so the other keeps its current size.
        size[axis] = mode == FitMode.MinSize ? LayoutSizes.Min(Rect, axis) : LayoutSizes.Preferred(Rect, axis);
        Rect.SetSize(size);
    }

    protected override void OnEnabled() => LayoutQueue.Mark(Rect);
    protected override void OnDisabled() => LayoutQueue.Mark(Rect);

    void Set(ref FitMode field, FitMode value)
    {
        field = value;
        LayoutQueue.Mark(Rect);
    }
}
