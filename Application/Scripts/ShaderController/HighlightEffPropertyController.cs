/*
 * Copies posValue, -1 unless set, into the material's Highlight_Pos property at each Write.
 */
using Pelso.Engine.Drawing;

namespace Pelso.ShaderController;

public sealed class HighlightEffPropertyController : ShaderPropertyController
{
    [field: Field(Word = "place")] public float posValue { get; set; } = -1;

    protected override void Write(Material material) => material.SetFloat("Highlight_Pos", posValue);
}
