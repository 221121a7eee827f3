using System.Numerics;
using Pelso.Engine.Interface;

namespace Pelso.Engine.Events;

/// <summary>Says what lies under a pointer.</summary>
public abstract class Raycaster : Component
{
    internal static readonly List<Raycaster> All = [];

    protected override void OnEnabled() => All.Add(this);
    protected override void OnDisabled() => All.Remove(this);

    /// <summary>Raycasters of later cameras come first.</summary>
    public abstract int CameraOrder { get; }

    /// <summary>Adds the hits, top-most first.</summary>
    public abstract void Raycast(PointerEvent pointer, List<RaycastHit> hits);

    /// <param name="screen">pixels from the lower left corner</param>
    public abstract Vector2 ToWorld(Vector2 screen);
}

/// <summary>Hides everything below its object from pointers at some places, as a mask does.</summary>
public interface IRaycastFilter
{
    bool LetsThrough(Vector2 world);
}

/// <summary>Finds the graphics of the canvas on the same object.</summary>
public class GraphicRaycaster : Raycaster
{
    Canvas? _canvas;

    public Canvas Canvas => _canvas ??= Object.GetComponent<Canvas>() ?? throw new InvalidOperationException($"{Object.Path} has no canvas");

    public override int CameraOrder => Canvas.Camera?.Order ?? int.MaxValue;

    public override void Raycast(PointerEvent pointer, List<RaycastHit> hits)
    {
        var canvas = Canvas;
        var world = ToWorld(pointer.Position);
        for (var i = canvas.Graphics.Count - 1; i >= 0; i--)
        {
            var graphic = canvas.Graphics[i];
            if (graphic.RaycastTarget && graphic.IsHit(world) && graphic.Transform.IsFacingViewer && IsLetThrough(graphic, world) &&
                CanvasGroup.Allows(graphic.Object, static group => group.BlocksRaycasts))
                hits.Add(new(graphic.Object, this, canvas.SortingOrder, graphic.Depth));
        }
    }

    static bool IsLetThrough(Graphic graphic, Vector2 world)
    {
        for (Transform? place = graphic.Transform; place != null; place = place.Parent)
        {
            if (place.Object.Scopes is not { } scopes) continue;
            for (var i = 0; i < scopes.Count; i++)
                if (scopes[i] is IRaycastFilter filter && ((Component)filter).IsActive && !filter.LetsThrough(world)) return false;
        }
        return true;
    }

    public override Vector2 ToWorld(Vector2 screen) => Canvas.Camera?.ScreenToWorld(screen) ?? screen - Screen.Size / 2;
}
