/*
 * Hands blur size and alpha to the material in each late update, through the base class, so a
 * changed value shows without a further call.
 */
using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent;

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
