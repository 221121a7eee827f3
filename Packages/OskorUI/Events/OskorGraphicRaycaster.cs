using Pelso.Engine;
using Pelso.Engine.Events;

namespace OskorUI;

/// <summary>Finds nothing beside the picture, where a window of another shape is black.</summary>
public sealed class OskorGraphicRaycaster : GraphicRaycaster
{
    public override void Raycast(PointerEvent pointer, List<RaycastHit> hits)
    {
        if (pointer.Position is { X: >= 0, Y: >= 0 } place && place.X <= Screen.Width && place.Y <= Screen.Height) base.Raycast(pointer, hits);
    }
}
