using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

static class GroundShade
{
    /// <summary>The shadow that lies around the foot of a thing, in the colour that it gives to a white table.</summary>
    public static void Ground(this SKCanvas c, float x, float y, float wide, float flat, SKColor shade, float core = .5f) =>
        c.Spot(x, y, wide, flat, shade, core, SKBlendMode.Multiply);
}
