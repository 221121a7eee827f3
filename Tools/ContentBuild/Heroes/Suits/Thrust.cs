namespace Pelso.ContentBuild.Heroes;

/// <summary>A weapon that comes close to the viewer is short and grows towards its tip, as in a photograph taken from near.</summary>
static class Thrust
{
    /// <summary>How near the hand is when the weapon begins to point at the viewer.</summary>
    const float From = .5f, Most = 1.5f;

    public static void Apply(Puppet puppet, Frame frame)
    {
        puppet.Parameter("Loom", 0, 1);
        const float cell = 26, reach = 300, soft = 60, behind = 190;
        var grip = Frame.Down(frame.Wrist(1), 1, Hands.Grasp * frame.Build.Hand);
        var way = (Frame.Down(grip, 1, 1) - grip).Unit();
        puppet.Warp(["shaft", "wake"], false, "NearR", cell, (0, null), (From, null), (Most, place => Approaching(place, .3f, 1.1f, 0)));
        // a sheet of poses can make it larger without a larger hand, and what it has left in the air stays as it is
        puppet.Warp(["shaft"], false, "Loom", cell, (0, null), (1, place => Approaching(place, -.3f, .75f, .6f)));

        // "away" is how much smaller it gets behind the hand
        SKPoint Approaching(SKPoint place, float shorter, float wider, float away)
        {
            var from = place - grip;
            var (along, across) = (from.X * way.X + from.Y * way.Y, from.X * way.Y - from.Y * way.X);
            if (along < 0) return grip + from.Times(1 - away * along / (along - behind));
            // it sets in softly, or what lies across the hand would break there
            var near = along / (along + soft) * (reach + soft) / reach;
            var (far, beside) = (along * (1 - shorter * near), across * (1 + wider * near * along / reach));
            return grip + new SKPoint(way.X * far + way.Y * beside, way.Y * far - way.X * beside);
        }
    }
}
