using System.Numerics;

namespace Pelso.Engine;

/// <summary>
/// A rectangle that hangs on its parent's by anchors. Anchors and pivot are fractions from the lower left corner.
/// </summary>
public sealed class RectTransform : Transform
{
    static readonly Vector2 Middle = new(.5f, .5f);

    Vector2 _anchorMin = Middle, _anchorMax = Middle, _pivot = Middle, _anchored, _sizeDelta;
    Vector2 _size;
    float _z;
    bool _staleSize = true;

    public Vector2 AnchorMin
    {
        get => _anchorMin;
        set => SetSizing(ref _anchorMin, value);
    }

    public Vector2 AnchorMax
    {
        get => _anchorMax;
        set => SetSizing(ref _anchorMax, value);
    }

    public Vector2 Pivot
    {
        get => _pivot;
        set => Set(ref _pivot, value);
    }

    /// <summary>From the anchors' reference point to the pivot.</summary>
    public Vector2 AnchoredPosition
    {
        get => _anchored;
        set => Set(ref _anchored, value);
    }

    /// <summary>The size beyond that of the anchors' rectangle.</summary>
    public Vector2 SizeDelta
    {
        get => _sizeDelta;
        set => SetSizing(ref _sizeDelta, value);
    }

    public Vector2 Size
    {
        get
        {
            if (_staleSize)
            {
                _size = IsStretched ? ParentSize * (_anchorMax - _anchorMin) + _sizeDelta : _sizeDelta;
                _staleSize = false;
            }
            return _size;
        }
    }

    /// <summary>Own rectangle around the pivot.</summary>
    public Area Area => new(-_pivot * Size, Size);

    public override Vector3 LocalPosition
    {
        get => new(Reference + _anchored, _z);
        set
        {
            Set(ref _z, value.Z);
            AnchoredPosition = new Vector2(value.X, value.Y) - Reference;
        }
    }

    bool IsStretched => _anchorMin != _anchorMax;

    Vector2 ParentSize => (Parent as RectTransform)?.Size ?? default;

    Vector2 Reference => Parent is RectTransform parent
        ? parent.Size * (_anchorMin + (_anchorMax - _anchorMin) * _pivot - parent._pivot)
        : default;

    /// <summary>Sets the size and leaves the anchors where they are.</summary>
    public void SetSize(Vector2 size) => SizeDelta = size - ParentSize * (_anchorMax - _anchorMin);

    public void SetAnchors(Vector2 min, Vector2 max, Vector2 pivot)
    {
        AnchorMin = min;
        AnchorMax = max;
        Pivot = pivot;
    }

    /// <summary>Covers the parent.</summary>
    public void Fill()
    {
        SetAnchors(Vector2.Zero, Vector2.One, Middle);
        AnchoredPosition = SizeDelta = Vector2.Zero;
    }

    /// <summary>Moves the anchors of an axis to a parent's edge, at a distance and with a size.</summary>
    public void SetInset(Edge edge, float inset, float size)
    {
        var vertical = edge is Edge.Top or Edge.Bottom;
        var far = edge is Edge.Top or Edge.Right ? 1f : 0f;
        var pivot = vertical ? _pivot.Y : _pivot.X;
        var place = far == 1 ? -inset - size * (1 - pivot) : inset + size * pivot;
        if (vertical)
        {
            AnchorMin = _anchorMin with { Y = far };
            AnchorMax = _anchorMax with { Y = far };
            SizeDelta = _sizeDelta with { Y = size };
            AnchoredPosition = _anchored with { Y = place };
        }
        else
        {
            AnchorMin = _anchorMin with { X = far };
            AnchorMax = _anchorMax with { X = far };
            SizeDelta = _sizeDelta with { X = size };
            AnchoredPosition = _anchored with { X = place };
        }
    }

    /// <summary>Bottom left, top left, top right, bottom right, in the world.</summary>
    public void GetWorldCorners(Span<Vector2> corners)
    {
        var area = Area;
        var world = WorldMatrix;
        corners[0] = Vector2.Transform(area.Min, world);
        corners[1] = Vector2.Transform(new(area.Min.X, area.Max.Y), world);
        corners[2] = Vector2.Transform(area.Max, world);
        corners[3] = Vector2.Transform(new(area.Max.X, area.Min.Y), world);
    }

    public bool Contains(Vector2 world) => Area.Contains(ToLocal(world));

    protected override void OnMoved() => InvalidateSize();

    void SetSizing(ref Vector2 field, Vector2 value)
    {
        if (field == value) return;
        field = value;
        InvalidateSize();
        Invalidate();
        World.Touch();
    }

    void InvalidateSize()
    {
        if (_staleSize) return;
        _staleSize = true;
        World.RectChanged(this, _size);
        for (var i = 0; i < Children.Count; i++)
            if (Children[i] is RectTransform { IsStretched: true } child) child.InvalidateSize();
    }
}

public enum Edge { Left, Right, Top, Bottom }

/// <summary>An upright rectangle, y up.</summary>
public readonly record struct Area(Vector2 Min, Vector2 Size)
{
    public Vector2 Max => Min + Size;
    public Vector2 Center => Min + Size / 2;
    public float Width => Size.X;
    public float Height => Size.Y;

    public bool Contains(Vector2 point) =>
        point.X >= Min.X && point.Y >= Min.Y && point.X < Max.X && point.Y < Max.Y;

    /// <summary>The same rectangle where y points down, as drawing wants it.</summary>
    public SKRect Down => new(Min.X, -Max.Y, Max.X, -Min.Y);
}
