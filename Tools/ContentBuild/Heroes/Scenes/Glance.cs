using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>On a still eyes go as far as into their corners to meet somebody, which would look sly in a figure that moves.</summary>
static class Glance
{
    /// <summary>The values of a scene's row, which are added to what the gaze does: 1 is to the right, and down.</summary>
    public const string Aside = "GlanceX", Down = "GlanceY";

    public static Rig WithGlance(this Rig rig)
    {
        int[] eyes = [.. new[] { rig.FindNode("irisL"), rig.FindNode("irisR") }.Where(static node => node >= 0)];
        var first = rig.Parameters.Count;
        return rig with
        {
            Parameters = [.. rig.Parameters, new(Aside, -1, 1, 0), new(Down, -1, 1, 0)],
            Bends = [.. rig.Bends, .. eyes.SelectMany(eye => new RigBend[]
                { new(first, eye, RigChannel.X, [-1, 1], [-6, 6]), new(first + 1, eye, RigChannel.Y, [-1, 1], [-5, 5]) })],
        };
    }
}
