using System.Numerics;
using Pelso.Engine.Drawing;
using Pelso.Engine.Templates;

namespace Pelso.Engine.Interface;

/// <summary>A picture, a text or another visible part of a canvas.</summary>
public abstract class Graphic : Drawn
{
    [Field] bool _raycastTarget = true;

    Image? _under;
    long _structure = -1;

    /// <summary>Whether pointers hit it.</summary>
    public bool RaycastTarget { get => _raycastTarget; set => _raycastTarget = value; }

    /// <summary>Place in the drawing order of its canvas; -1 before it has one.</summary>
    public int Depth { get; internal set; } = -1;

    /// <summary>There for a mask's shape only.</summary>
    internal bool IsCulled { get; set; }

    /// <summary>The colour of the surface that it lies on; white without one.</summary>
    public SKColor ColorUnder => SurfaceUnder is { } image ? image.ShownSprite!.Surface!.ColorOf(image.Color) : SKColors.White;

    /// <summary>
    /// What is white on every other colour is dark on a surface of paper. So are small letters and signs on orange, green and other light colours,
    /// where they have no outline.
    /// </summary>
    protected SKColor OnPaper(SKColor given, bool isSmall = false)
    {
        if (given.WithAlpha(255) != SKColors.White || SurfaceUnder is not { } under) return given;
        if (Values.Colors.TryGetValue("paper", out var paper) && ColorUnder == paper) return Tints.Dusk.WithAlpha(given.Alpha);
        return isSmall && under.ShownSprite!.Surface!.IsLight(under.Color) ? Tints.Ink.WithAlpha(given.Alpha) : given;
    }

    /// <summary>The nearest image above that shows a surface.</summary>
    protected Image? SurfaceUnder
    {
        get
        {
            if (_structure != World.Structure)
            {
                _structure = World.Structure;
                _under = null;
                for (var place = Transform.Parent; place != null && _under == null; place = place.Parent)
                    if (place.Object.GetComponent<Image>() is { ShownSprite.Surface: not null } image) _under = image;
            }
            return _under?.ShownSprite?.Surface == null ? null : _under;
        }
    }

    public Canvas? Canvas => Object.GetComponentInParent<Canvas>();

    /// <summary>Whether a pointer there hits it: normally anywhere in its rectangle.</summary>
    public virtual bool IsHit(Vector2 world) => Rect.Contains(world);

    /// <summary>Something has changed that its picture is made from.</summary>
    public virtual void SetVerticesDirty() => World.Touch();

    protected override void OnDisabled() => Depth = -1;
}
