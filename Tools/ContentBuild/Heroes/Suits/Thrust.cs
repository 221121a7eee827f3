namespace Pelso.ContentBuild.Heroes;

/// <summary>A weapon that comes close to the viewer is short and grows towards its tip, as in a photograph taken from near.</summary>
static class Thrust
{
    /// <summary>How near the hand is when the weapon begins to point at the viewer.</summary>
    const float From = .5f, Most = 1.5f;

    public static void Apply(Puppet puppet, Frame frame)
    {
        const float cell = 26, reach = 300, soft = 60, shorter = .3f, wider = 1.1f;
        var grip = Frame.Down(frame.Wrist(1), 1, Hands.Grasp * frame.Build.Hand);
        var way = (Frame.Down(grip, 1, 1) - grip).Unit();
        puppet.Warp(["shaft"], false, "NearR", cell, (0, null), (From, null), (Most, place =>
        {
            var from = place - grip;
            var (along, across) = (from.X * way.X + from.Y * way.Y, from.X * way.Y - from.Y * way.X);
            if (along < 0) return place;
            // it sets in softly, or what lies across the hand would break there
            var near = along / (along + soft) * (reach + soft) / reach;
            var (far, wide) = (along * (1 - shorter * near), across * (1 + wider * near * along / reach));
            return grip + new SKPoint(way.X * far + way.Y * wide, way.Y * far - way.X * wide);
        }));
    }
}
