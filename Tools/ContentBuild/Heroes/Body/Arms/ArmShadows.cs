using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A forearm that lies on the body throws its shadow there, and so is seen to touch it.</summary>
static class ArmShadows
{
    const float Away = 11;

    /// <summary>Of a closed one, below which a longer shadow would stand out.</summary>
    const float Hand = 52;

    public static void Add(Puppet puppet, Frame frame)
    {
        var (s, w, h) = (frame.Chest, frame.Waist, frame.Hip);
        using var body = Curve.Both($"0,188 {s * .8f},196 {s - 4},250 {w + 2},352 {w + 3},386 {h - 3},466 {h - 8},498 0,512");
        // nobody sees it: it only bounds the shadows
        var ground = puppet.Shape("body", 17, new Trunk(puppet, frame).Hold, body, c => c.Fill(body, Tone.Ink.WithAlpha(1)));
        foreach (var (side, name) in Frame.Sides)
        {
            var (joint, elbow, r) = (frame.ArmJoint(side), frame.Elbow(side), frame.Build.Arm);
            var hold = puppet.Along(p => Frame.DownArm(joint, side, p), (Frame.UpperArm + 6, "fore" + name),
                (Frame.UpperArm + Frame.Forearm - 14, "cuff" + name), (Frame.UpperArm + Frame.Forearm + 16, "hand" + name));
            const float seen = (float)HandShape.Pocket - .5f;
            var shadow = puppet.Part("shadow" + name, 79, hold, c => Frame.OnArm(c, side, elbow, () => Paint(c, r, frame.Build.Hand)), 40);
            shadow.Within(ground).In("Place" + name, (float)ArmPlace.Beside).While("Hand" + name, -1, seen);
            puppet.Again(shadow, $"shadow{name}Before", 79).Within(ground).In("Place" + name, (float)ArmPlace.Before).While("Hand" + name, -1, seen);
        }
    }

    /// <summary>It lies on the outside of a resting arm, which is below one that crosses the body.</summary>
    static void Paint(SKCanvas c, float r, float hand)
    {
        const float wrist = Frame.Forearm;
        using var arm = Curve.Closed(
            $"{Away - r},-6 {Away + r},-6 {Away + r + 3},{wrist * .5f} {Away + r * .8f},{wrist} {Away + 24 * hand},{wrist + 30 * hand} "
            + $"{Away + 12 * hand},{wrist + Hand * hand} {Away - 16 * hand},{wrist + (Hand - 2) * hand} {Away - 22 * hand},{wrist + 26 * hand} "
            + $"{Away - r},{wrist * .6f}");
        c.Fill(arm, Tone.Hex("3C1238").Fade(.32f));
    }
}
