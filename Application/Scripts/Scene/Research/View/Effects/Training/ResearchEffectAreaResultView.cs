using Pelso.Engine.Drawing;

namespace Pelso.Scene.Research;

/// <summary>A result that the hero has reached alone.</summary>
public sealed class ResearchEffectAreaResultView : ResearchEffectAreaResultViewBase
{
    [Field] OskorRawImage rawImageSd = null!;

    public override void SetMainRenderTexture(RenderTexture main) => rawImageSd.RenderTexture = main;
}
