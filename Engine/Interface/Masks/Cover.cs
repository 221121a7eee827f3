using System.Numerics;
using Pelso.Engine.Drawing;

namespace Pelso.Engine.Interface;

/// <summary>Its object's picture lets nothing through: while it fills the screen, what lies beneath is not drawn.</summary>
public sealed class Cover : Component
{
    static readonly List<Cover> All = [];

    /// <summary>So much of its left and right side is slanted.</summary>
    [Field] float _slant;

    /// <summary>One that fills the screen just now.</summary>
    internal static SceneObject? Filling => All.Find(static cover => cover.FillsScreen)?.Object;

    bool FillsScreen
    {
        get
        {
            if (Object.GetComponent<Graphic>() is not { IsActive: true, Color.Alpha: 255 } ||
                Object.GetComponentInParent<Canvas>() is not { IsActive: true, Camera: var camera }) return false;
            if (camera is { IsActive: false } or { Target: not null }) return false;
            for (Transform? place = Transform; place != null; place = place.Parent)
                if (place.Position.Z <= Renderer.Unseen || place.Object.Scopes?.Exists(static scope => scope is not CanvasGroup { Alpha: 1 }) == true)
                    return false;
            return Shows(camera, Vector2.Zero) && Shows(camera, new(Screen.Width, 0)) && Shows(camera, new(0, Screen.Height)) && Shows(camera, Screen.Size);
        }
    }

    protected override void OnEnabled() => All.Add(this);
    protected override void OnDisabled() => All.Remove(this);

    bool Shows(Camera? camera, Vector2 corner)
    {
        var point = Transform.ToLocal(camera?.ScreenToWorld(corner) ?? corner - Screen.Size / 2);
        var area = Rect.Area;
        return new Area(area.Min + new Vector2(_slant, 0), area.Size - new Vector2(2 * _slant, 0)).Contains(point);
    }
}
