using Pelso.Engine.Drawing;

namespace Pelso.Engine.Interface;

/// <summary>
/// A hole in the dimming layer above it, fitted to whatever it points out. Only what is seen changes:
/// a tap in the hole still hits the layer.
/// </summary>
public sealed class Unmask : Image
{
    /// <summary>Added on every side of the target.</summary>
    [Field] float _margin;

    RectTransform? _target;

    /// <summary>Followed while it is there, as it may still move.</summary>
    public RectTransform? FitTarget
    {
        get => _target;
        set
        {
            _target = value;
            Fit();
        }
    }

    protected override void OnLateUpdate() => Fit();

    protected internal override void Draw(Pen pen)
    {
        pen.Blend = SKBlendMode.DstOut;
        base.Draw(pen);
        pen.Blend = SKBlendMode.SrcOver;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        RaycastTarget = false;
        Fit();
    }

    void Fit()
    {
        if (_target == null || _target.Object.IsDestroyed || Transform.Parent is not { } parent) return;
        var area = _target.Area;
        var min = parent.ToLocal(_target.ToWorld(area.Min));
        var max = parent.ToLocal(_target.ToWorld(area.Max));
        Rect.SetSize(System.Numerics.Vector2.Abs(max - min) + new System.Numerics.Vector2(_margin * 2));
        var middle = (min + max) / 2 - Rect.Area.Center;
        Rect.LocalPosition = new(middle, Rect.LocalPosition.Z);
    }
}

/// <summary>On the dimming picture: keeps the holes of its children from cutting into what lies beneath.</summary>
public sealed class UnmaskLayer : Component, IDrawScope
{
    bool _isOpen;

    bool IDrawScope.IncludesOwnObject => true;

    void IDrawScope.Begin(Pen pen)
    {
        // A layer costs time, so there is none without a hole.
        _isOpen = Object.GetComponentInChildren<Unmask>() != null;
        if (_isOpen) pen.Canvas.SaveLayer();
    }

    void IDrawScope.End(Pen pen)
    {
        if (_isOpen) pen.Canvas.Restore();
    }
}
