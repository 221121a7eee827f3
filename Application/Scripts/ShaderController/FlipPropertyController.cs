/*
 * Copies flipValue, 1 unless set, into the material's _Flip property at each Write.
 */
using Pelso.Engine.Drawing;

namespace Pelso.ShaderController;

public sealed class FlipPropertyController : ShaderPropertyController
{
    [field: Field(Word = "flip")] public float flipValue { get; set; } = 1;

    protected override void Write(Material material) => material.SetFloat("_Flip", flipValue);
}
