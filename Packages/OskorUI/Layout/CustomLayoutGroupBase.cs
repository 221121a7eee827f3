using System.Numerics;
using Pelso.Engine;
using Pelso.Engine.Interface;

namespace OskorUI.Layout;

/// <summary>What a layout group sets in its children.</summary>
[Flags]
public enum DrivenProperties { AnchoredPosition = 1, Anchors = 2, SizeX = 4, SizeY = 8 }

/// <summary>Base of layouts that are neither row, column nor grid: it gathers the children and knows when to place them anew.</summary>
public abstract class CustomLayoutGroupBase : Component, ILayoutElement, ILayoutGroup
{
    protected const int CapacityOfListOfChildRect = 512;

    /// <summary>Left, bottom, right, top.</summary>
    [Field] Vector4 _padding;
    [Field] bool _childControlWidth;
    [Field] bool _childControlHeight;

    readonly List<(RectTransform Child, DrivenProperties Properties)> _tracker = [];
    Vector2 _totalMinSize, _totalPreferredSize;

    public Vector4 padding { get => _padding; set => setProperty(ref _padding, value); }
    public bool childControlWidth { get => _childControlWidth; set => setProperty(ref _childControlWidth, value); }
    public bool childControlHeight { get => _childControlHeight; set => setProperty(ref _childControlHeight, value); }

    public float totalMinWidth => _totalMinSize.X;
    public float totalMinHeight => _totalMinSize.Y;
    public float totalPreferredWidth => _totalPreferredSize.X;
    public float totalPreferredHeight => _totalPreferredSize.Y;

    public List<RectTransform> listOfChildRect { get; } = new(CapacityOfListOfChildRect);
    public IReadOnlyList<(RectTransform Child, DrivenProperties Properties)> Tracker => _tracker;
    public bool isRootLayoutGroup => Transform.Parent?.Object.GetComponent<ILayoutGroup>() == null;

    public virtual int LayoutPriority => 0;
    public virtual float MinSize(int axis) => _totalMinSize[axis];
    public virtual float PreferredSize(int axis) => _totalPreferredSize[axis];
    public virtual float FlexibleSize(int axis) => -1;

    public static bool IsIgnoredAsLayoutElement(Transform? transform) => transform == null || LayoutSizes.IsIgnored(transform);

    public virtual void Measure(int axis)
    {
        if (axis == 0) putChildrenUnderControl();
    }

    public abstract void Place(int axis);

    /// <summary>A child whose size the group does not set has the one it has.</summary>
    public static (float Min, float Preferred) GetChildSize(RectTransform child, int axis, bool control) => control
        ? (LayoutSizes.Min(child, axis), LayoutSizes.Preferred(child, axis))
        : (child.SizeDelta[axis], child.SizeDelta[axis]);

    protected bool controls(int axis) => axis == 0 ? _childControlWidth : _childControlHeight;

    /// <summary>0 when the group has only its least size, 1 when it has the one that it wishes.</summary>
    protected float getSizeFactor(int axis) => _totalPreferredSize[axis] - _totalMinSize[axis] is > 1e-4f and var room
        ? System.Math.Clamp((Rect.Size[axis] - _totalMinSize[axis]) / room, 0, 1)
        : 0;

    protected void setLayoutInputSize(int axis, float totalMin, float totalPreferred) =>
        (_totalMinSize[axis], _totalPreferredSize[axis]) = (totalMin, totalPreferred);

    /// <summary>False, and nothing else, when the value is the same.</summary>
    protected bool setProperty<T>(ref T currentValue, T newValue)
    {
        if (EqualityComparer<T>.Default.Equals(currentValue, newValue)) return false;
        currentValue = newValue;
        setDirty();
        return true;
    }

    /// <summary>During a rebuild the mark waits for the next frame, as the layout queue has it.</summary>
    protected void setDirty()
    {
        if (IsActive) LayoutQueue.Mark(Rect);
    }

    protected void addTrackingTarget(RectTransform child, DrivenProperties drivenProperties) => _tracker.Add((child, drivenProperties));

    /// <summary>To be called at the end of placing.</summary>
    protected void driveLayoutElements()
    {
        var driven = DrivenProperties.AnchoredPosition | DrivenProperties.Anchors;
        if (_childControlWidth) driven |= DrivenProperties.SizeX;
        if (_childControlHeight) driven |= DrivenProperties.SizeY;
        foreach (var child in listOfChildRect) addTrackingTarget(child, driven);
    }

    protected virtual void putChildrenUnderControl()
    {
        listOfChildRect.Clear();
        for (var i = 0; i < Transform.Children.Count; i++)
            if (!IsIgnoredAsLayoutElement(Transform.Children[i])) listOfChildRect.Add((RectTransform)Transform.Children[i]);
        _tracker.Clear();
    }

    protected override void OnEnabled() => setDirty();

    protected override void OnDisabled()
    {
        _tracker.Clear();
        LayoutQueue.Mark(Rect);
    }

    protected override void OnDestroyed()
    {
        _tracker.Clear();
        listOfChildRect.Clear();
    }

    protected override void OnAnimated() => setDirty();
    protected override void OnChildrenChanged() => setDirty();

    protected override void OnRectChanged()
    {
        if (isRootLayoutGroup) setDirty();
    }
}
