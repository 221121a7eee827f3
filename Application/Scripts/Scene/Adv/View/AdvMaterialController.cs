using Pelso.Engine.Drawing;

namespace Pelso.Scene.Adv;

/// <summary>Hands out materials of their own to characters and pictures, for the length of one script.</summary>
public sealed class AdvMaterialController
{
    readonly List<Material> _cloneMaterials = [];

    public Material? GetCloneMaterial(string name)
    {
        var material = Material.Create(name);
        if (material != null) _cloneMaterials.Add(material);
        return material;
    }

    public void Release() => _cloneMaterials.Clear();
}
