using Pelso.Engine.Drawing;

namespace Pelso.Scene.Research;

/// <summary>Where the hero and so many supporters stand. Those left of the middle are mirrored.</summary>
public sealed class ResearchEffectAreaSdLink : Component
{
    /// <summary>The hero's first.</summary>
    [Field] OskorRawImage[] rawImages = null!;

    public int Count => rawImages.Length - 1;

    public bool IsRevers(int index) => rawImages[index].Rect.AnchoredPosition.X < 0;
    public void SetMainRenderTexture(RenderTexture main) => rawImages[0].RenderTexture = main;

    public void SetRenderTextureWithoutMain(int index, RenderTexture support) =>
        (rawImages[index].RenderTexture, rawImages[index].Transform.LocalScale) = (support, new(IsRevers(index) ? -1 : 1, 1, 1));
}
