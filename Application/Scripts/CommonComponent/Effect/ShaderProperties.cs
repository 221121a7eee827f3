/*
 * Copies keyed numbers, vectors and colours into the shader properties of a material, once in
 * every late update. The base class finds the material through its optional picture and hands it
 * to Write, which each subclass overrides to set its own values under fixed property names. Values
 * flow one way only, so whatever else sets one of these properties on the same material is
 * overwritten at the next late update.
 */
using System.Numerics;
using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent;

/// <summary>Has values that motions can key, and hands them to the material of a picture in every frame.</summary>
public abstract class ShaderPropertyController : Component
{
    [Field(Optional = true)] Drawn? _mat;

    /// <summary>
    /// Receives a material that has been checked for null. The property names in the overrides are
    /// plain strings, so they must be changed together with the shader.
    /// </summary>
    protected abstract void Write(Material material);

    protected override void OnLateUpdate()
    {
        // With no picture, or a picture that has no material yet, the frame is passed over; the
        // check is made anew each time, so a material that comes later is picked up.
        if (_mat?.Material is { } material) Write(material);
    }
}

public sealed class FlipPropertyController : ShaderPropertyController
{
    [field: Field(Word = "flip")] public float flipValue { get; set; } = 1;

    protected override void Write(Material material) => material.SetFloat("_Flip", flipValue);
}

public sealed class HighlightEffPropertyController : ShaderPropertyController
{
    [field: Field(Word = "place")] public float posValue { get; set; } = -1;

    protected override void Write(Material material) => material.SetFloat("Highlight_Pos", posValue);
}

public sealed class BlurPropertyController : ShaderPropertyController
{
    [field: Field(Word = "blurSize")] public float BlurSizeValue { get; set; } = 1;
    [field: Field(Word = "alpha")] public float Alpha { get; set; } = 1;

    protected override void Write(Material material)
    {
        material.SetFloat("_BlurSize", BlurSizeValue);
        material.SetFloat("_Alpha", Alpha);
    }
}

public sealed class MaskTransitionProperty : ShaderPropertyController
{
    [field: Field(Word = "tiling")] public float TilingValue { get; set; } = 12;
    [field: Field(Word = "rotate")] public float RotateValue { get; set; } = 45;
    [field: Field(Word = "maskSize")] public float MaskSizeValue { get; set; } = 1;
    [field: Field(Word = "reverse")] public bool IsMaskReverse { get; set; }

    protected override void Write(Material material)
    {
        material.SetFloat("_Tiling", TilingValue);
        material.SetFloat("_Rotate", RotateValue);
        material.SetFloat("_MaskSize", MaskSizeValue);
        // The property is set as a float, so the flag goes over as 1 or 0.
        material.SetFloat("_MaskReverse", IsMaskReverse ? 1 : 0);
    }
}

public class RingPropertyController : ShaderPropertyController
{
    [field: Field(Word = "size")] public float SizeValue { get; set; }
    [field: Field(Word = "thickness")] public float ThicknessValue { get; set; }
    [field: Field(Word = "radial")] public float RadialValue { get; set; } = 1;

    protected override void Write(Material material)
    {
        material.SetFloat("_Size", SizeValue);
        material.SetFloat("_Thickness", ThicknessValue);
        material.SetFloat("_Radial", RadialValue);
    }
}

/// <summary>A ring with corners.</summary>
public sealed class PolygonProperty : RingPropertyController
{
    /// <summary>
    /// These values have no initial value, so zeros go to the material until they are set.
    /// </summary>
    [field: Field(Word = "sides")] public float SidesValue { get; set; }
    [field: Field(Word = "tiling")] public Vector2 TilingValue { get; set; }
    [field: Field(Word = "offset")] public Vector2 OffsetValue { get; set; }
    [field: Field(Word = "rotate")] public float RotateValue { get; set; }
    [field: Field(Word = "colorA")] public SKColor ColorAValue { get; set; }
    [field: Field(Word = "colorB")] public SKColor ColorBValue { get; set; }

    protected override void Write(Material material)
    {
        // The late update calls only the most derived Write, so without this call size, thickness
        // and radial would not reach the material of a polygon.
        base.Write(material);
        material.SetFloat("_Sides", SidesValue);
        // The pair fills the first two components and the rest are zero: a tiling of (2, 3) goes
        // over as (2, 3, 0, 0).
        material.SetVector("_Tiling", new(TilingValue, 0, 0));
        material.SetVector("_Offset", new(OffsetValue, 0, 0));
        material.SetFloat("_Rotate", RotateValue);
        material.SetColor("_Color_A", ColorAValue);
        material.SetColor("_Color_B", ColorBValue);
    }
}
