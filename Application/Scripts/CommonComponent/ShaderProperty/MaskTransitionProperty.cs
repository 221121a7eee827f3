/*
 * Hands the pattern values of a mask transition to the material in each late update, through the
 * base class.
 */
using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent;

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
        // The shader takes a number here, so the flag is sent as 1 or 0.
        material.SetFloat("_MaskReverse", IsMaskReverse ? 1 : 0);
    }
}
