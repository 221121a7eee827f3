using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Wind from below that lies over any other motion: hair and cloth that hang down fly up and flutter.</summary>
static class Updraft
{
    const string Name = "updraft";
    const float Seconds = 1.2f, Flutter = .22f;
    const int Keys = 8, Beats = 2;

    /// <summary>In degrees; what hangs on something that flies already is lifted with it.</summary>
    const float Lift = 38, Further = 16;

    public static Rig Over(Rig rig) => rig with
    {
        Clips = [.. rig.Clips, new(Name, Seconds, [.. rig.Nodes.Index().Where(static n => Hangs(n.Item)).Select(n => Flying(rig, n.Item, n.Index))], [])],
    };

    static bool Hangs(RigNode node) => node.Spring is { } spring && spring.Tip.Y > node.Pivot.Y;

    /// <summary>To the side on which it hangs; what hangs in the middle flies back.</summary>
    static RigTrack Flying(Rig rig, RigNode node, int i)
    {
        var arm = node.Spring!.Tip - node.Pivot;
        var isFurther = node.Parent >= 0 && Hangs(rig.Nodes[node.Parent]);
        var lift = (isFurther ? Further : Lift) * arm.Y / arm.Length() * (node.Spring.Tip.X > 20 ? -1 : 1);
        return new(-1, i, RigChannel.Angle, [.. Enumerable.Range(0, Keys + 1).Select(key =>
            new RigKey(Seconds * key / Keys, lift * (1 + Flutter * MathF.Sin((Beats * (float)key / Keys + i * .31f) * MathF.Tau)), RigEase.Smooth))]);
    }
}
