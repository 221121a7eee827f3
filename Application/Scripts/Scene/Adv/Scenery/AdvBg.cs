using Pelso.Engine.Drawing;

namespace Pelso.Scene.Adv;

public sealed class AdvBg : AdvPicture
{
    Material? _material;

    public void SaveMaterial() => _material = image.Material;

    public void RemoveMaterial() => image.Material = null;

    /// <summary>The one that was saved.</summary>
    public void SetMaterial() => image.Material = _material;
}
