/*
 * Hands the measures of a ring to the material in each late update; PolygonProperty builds on it
 * and calls this Write from its own.
 */
using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent;

public class RingPropertyController : ShaderPropertyController
{
    [field: Field(Word = "size")] public float SizeValue { get; set; }
    [field: Field(Word = "thickness")] public float ThicknessValue { get; set; }
    /// <summary>
    /// Starts at 1, while size and thickness start at 0.
    /// </summary>
    [field: Field(Word = "radial")] public float RadialValue { get; set; } = 1;

    protected override void Write(Material material)
    {
        material.SetFloat("_Size", SizeValue);
        material.SetFloat("_Thickness", ThicknessValue);
        material.SetFloat("_Radial", RadialValue);
    }
}
