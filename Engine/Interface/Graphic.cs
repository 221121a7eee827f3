using System.Numerics;
using Pelso.Engine.Drawing;

namespace Pelso.Engine.Interface;

/// <summary>A picture, a text or another visible part of a canvas.</summary>
public abstract class Graphic : Drawn
{
    [Field] bool _raycastTarget = true;

    /// <summary>Whether pointers hit it.</summary>
    public bool RaycastTarget { get => _raycastTarget; set => _raycastTarget = value; }

    /// <summary>Place in the drawing order of its canvas; -1 before it has one.</summary>
    public int Depth { get; internal set; } = -1;

    /// <summary>There for a mask's shape only.</summary>
    internal bool IsCulled { get; set; }

    public Canvas? Canvas => Object.GetComponentInParent<Canvas>();

    /// <summary>Whether a pointer there hits it: normally anywhere in its rectangle.</summary>
    public virtual bool IsHit(Vector2 world) => Rect.Contains(world);

    /// <summary>Something has changed that its picture is made from.</summary>
    public virtual void SetVerticesDirty() => World.Touch();

    protected override void OnDisabled() => Depth = -1;
}
