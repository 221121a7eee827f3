using Pelso.Engine.Drawing;

namespace Pelso.Scene.Gasha.GashaIngame;

/// <summary>Lets a canvas of the draw be filmed by a camera of its own, in place of its layer's.</summary>
public sealed class GashaTimeLineCameraSet : Component
{
    [Field] Canvas _canvas = null!;
    [Field] Camera _camera = null!;

    public void SetCamera() => _canvas.Camera = _camera;
}
