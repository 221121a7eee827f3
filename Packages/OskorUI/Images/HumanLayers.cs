/*
 * Gathers the body texture, the face and cheek names and their atlas, and writes them into a
 * material's shader properties. The owner gets a material from TakeMaterial, fills it through
 * SetupMaterial once the properties are set, and gives it up with ReleaseMaterial. A static table
 * of materials in use, shared by all instances, keeps one from being taken twice.
 * SetupMaterialOnlyForCheek can renew the cheeks alone.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using Pelso.Engine.Drawing;
using Pelso.Engine.Interface;

namespace OskorUI;

/// <summary>
/// A person of three layers: a whole body, and a face and cheeks from one atlas. What an image and a sprite in the world
/// have in common.
/// </summary>
public sealed class HumanLayers
{
    public const string ShaderPathOfHumanImage = "HumanImage", ShaderPathOfAnimalImage = "HumanImage";

    // Weak, as a person that is switched off and on leaves its old material behind.
    static readonly ConditionalWeakTable<Material, object?> SetOfUsingMaterials = [];

    public string faceName { get; set; } = "";
    public string cheekName { get; set; } = "";
    public SKImage? wholeBodyTexture { get; set; }
    public OskorAtlas? faceOskorAtlas { get; set; }
    public CheekColor? cheekColor { get; set; }
    public bool isDrawingCheek { get; set; }

    public SKImage? faceAtlasTexrure => faceOskorAtlas?.GetAtlasTetxture();

    public static Material? CreateMaterialForHumanImage() => Material.Create(ShaderPathOfHumanImage);
    public static Material? CreateMaterialForAnimalImage() => Material.Create(ShaderPathOfAnimalImage);

    /// <summary>
    /// The rectangle starts at 0,0 and spans the whole texture.
    /// </summary>
    public static Sprite CreateSpriteFromWholeBodyTexture(SKImage texture, float pixelsPerUnit) =>
        new("", texture, SKRect.Create(texture.Width, texture.Height), PixelsPerUnit: pixelsPerUnit);

    /// <summary>No two persons share a material, since each has a face of its own.</summary>
    public static Material? TakeMaterial(Material? material, bool isAnimal)
    {
        // TryAdd fails when the material is already taken, and then a new one is made; the result
        // is null if none can be created.
        if (material != null && SetOfUsingMaterials.TryAdd(material, null)) return material;
        material = isAnimal ? CreateMaterialForAnimalImage() : CreateMaterialForHumanImage();
        if (material != null) SetOfUsingMaterials.Add(material, null);
        return material;
    }

    public static void ReleaseMaterial(Material? material)
    {
        // Without this, taking the same material again would make a new one.
        if (material != null) SetOfUsingMaterials.Remove(material);
    }

    public void SetupMaterial(Material? material)
    {
        if (material == null) return;
        // A missing atlas or name gives the empty record, so the values of an earlier face do not
        // stay in the material.
        var face = faceOskorAtlas?.TryGetSpriteData(faceName) ?? OskorAtlas.EmptySpriteData;
        var cheek = faceOskorAtlas?.TryGetSpriteData(cheekName) ?? OskorAtlas.EmptySpriteData;
        material.SetVector("_UVOriginal", face.uvOnSrcTex);
        material.SetVector("_UVAtlas", face.uvOnAtlas);
        material.SetVector("_UVOriginal2", cheek.uvOnSrcTex);
        material.SetVector("_UVAtlas2", cheek.uvOnAtlas);
        var atlas = faceAtlasTexrure;
        // Body size by atlas size: 1024 over 512 gives 2. The cast keeps the division from
        // dropping fractions.
        var ratio = atlas == null || wholeBodyTexture == null ? Vector2.Zero
            : new((float)wholeBodyTexture.Width / atlas.Width, (float)wholeBodyTexture.Height / atlas.Height);
        material.SetFloat("_RatioTexWidth", ratio.X);
        material.SetFloat("_RatioTexHeight", ratio.Y);
        material.SetTexture("_FaceTex", atlas);
        SetupMaterialOnlyForCheek(material, cheekColor, isDrawingCheek);
    }

    public static void SetupMaterialOnlyForCheek(Material? material, CheekColor? cheekColor, bool isDrawingCheek)
    {
        if (material == null) return;
        // No colour means both colours transparent, while the flag is still written as given.
        cheekColor ??= CheekColor.EmptyCheekColor;
        material.SetColor("_CheekColor", cheekColor.cheek);
        material.SetColor("_TargetColorOfCheek", cheekColor.target);
        material.SetInt("_IsDrawingCheek", isDrawingCheek ? 1 : 0);
    }
}
