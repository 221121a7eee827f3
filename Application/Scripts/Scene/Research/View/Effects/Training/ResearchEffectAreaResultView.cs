using Pelso.Engine.Drawing;

namespace Pelso.Scene.Research;

/// <summary>A result that the hero has reached alone.</summary>
public sealed class ResearchEffectAreaResultView : ResearchEffectAreaResultViewBase
{
    [Field] OskorRawImage rawImageSd = null!;

    public override void SetRenderTextures(RenderTexture main, List<RenderTexture> supports) => rawImageSd.RenderTexture = main;
}
