/*
 * Adds corners, tiling, turn and two colours to the values of a ring. The base class calls Write
 * in each late update, and the ring's own values go out first through base.Write.
 */
using System.Numerics;
using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent;

/// <summary>A ring with corners.</summary>
public sealed class PolygonProperty : RingPropertyController
{
    /// <summary>
    /// This and the values below start at zero, colours included, until the scene or a motion sets
    /// them.
    /// </summary>
    [field: Field(Word = "sides")] public float SidesValue { get; set; }
    [field: Field(Word = "tiling")] public Vector2 TilingValue { get; set; }
    [field: Field(Word = "offset")] public Vector2 OffsetValue { get; set; }
    [field: Field(Word = "rotate")] public float RotateValue { get; set; }
    [field: Field(Word = "colorA")] public SKColor ColorAValue { get; set; }
    [field: Field(Word = "colorB")] public SKColor ColorBValue { get; set; }

    protected override void Write(Material material)
    {
        // Without this call size, thickness and radial would no longer reach the material.
        base.Write(material);
        material.SetFloat("_Sides", SidesValue);
        // The material takes vectors of four parts, so the last two are filled with 0.
        material.SetVector("_Tiling", new(TilingValue, 0, 0));
        material.SetVector("_Offset", new(OffsetValue, 0, 0));
        material.SetFloat("_Rotate", RotateValue);
        material.SetColor("_Color_A", ColorAValue);
        material.SetColor("_Color_B", ColorBValue);
    }
}
