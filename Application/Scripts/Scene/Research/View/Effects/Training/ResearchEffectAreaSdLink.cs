using Pelso.Engine.Drawing;

namespace Pelso.Scene.Research;

/// <summary>Where the hero and so many supporters stand. Those left of the middle are mirrored.</summary>
public sealed class ResearchEffectAreaSdLink : Component
{
    /// <summary>The hero's first.</summary>
    [Field] OskorRawImage[] rawImages = null!;

    public int Count => rawImages.Length - 1;

    public bool IsRevers(int index) => rawImages[index].Rect.AnchoredPosition.X < 0;

    public void SetRenderTextures(List<RenderTexture> textures)
    {
        for (var i = 0; i < rawImages.Length; i++)
        {
            rawImages[i].RenderTexture = textures[i];
            rawImages[i].Transform.LocalScale = new(IsRevers(i) ? -1 : 1, 1, 1);
        }
    }
}
