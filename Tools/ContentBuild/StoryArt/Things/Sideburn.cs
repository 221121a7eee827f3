using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The stationmaster's hair lies close to his temple, through which one would else see the platform.</summary>
static class Sideburn
{
    public static void Draw(SKCanvas c)
    {
        using var hair = Curve.Closed("501,326! 499,338 496,352 493,366! 492,372! 497,376! 502,362 506,340!");
        c.Fill(hair, Tone.Hex("544058"));
    }
}
