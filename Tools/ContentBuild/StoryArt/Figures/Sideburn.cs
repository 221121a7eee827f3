using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The stationmaster's hair lies close to his temple, through which one would else see the platform.</summary>
static class Sideburn
{
    public static void Draw(SKCanvas c)
    {
        using var hair = Curve.Closed("529,326! 527,338 524,352 521,366! 520,372! 525,376! 530,362 534,340!");
        c.Fill(hair, Tone.Hex("544058"));
    }
}
