using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent;

/// <summary>Has values that motions can key, and hands them to the material of a picture in every frame.</summary>
public abstract class ShaderPropertyController : Component
{
    [Field(Optional = true)] Drawn? _mat;

    protected abstract void Write(Material material);

    protected override void OnLateUpdate()
    {
        if (_mat?.Material is { } material) Write(material);
    }
}
