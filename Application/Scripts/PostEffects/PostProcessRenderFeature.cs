using Pelso.Engine.Drawing;

namespace Pelso.PostEffects;

/// <summary>Gives the cameras their pass for effects.</summary>
public static class PostProcessRenderFeature
{
    public static void Create() => Camera.Pass = new PostProcessRenderPass();
}
