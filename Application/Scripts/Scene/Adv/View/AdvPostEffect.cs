using Pelso.Engine.Drawing;

namespace Pelso.Scene.Adv;

/// <summary>Shows what a camera has taken on a picture, through a material if it is told to.</summary>
public sealed class AdvPostEffect : Component
{
    [Field] Camera _camera = null!;
    [Field] OskorRawImage _destination = null!;

    public Material? UseMaterial { get; set; }
    public bool isNotPostEffect { get; set; } = true;

    protected override void OnEnabled() => _destination.RenderTexture = _camera.Target = new((int)Screen.Size.X, (int)Screen.Size.Y);

    protected override void OnDisabled()
    {
        _camera.Target?.Dispose();
        _destination.RenderTexture = _camera.Target = null;
    }

    protected override void OnLateUpdate() => _destination.Material = isNotPostEffect ? null : UseMaterial;
}
