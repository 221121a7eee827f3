namespace Pelso.ContentBuild.Heroes;

/// <summary>An arm that is raised swells above to a round shoulder, and below its cloth runs out into the side of the chest.</summary>
static class Shoulders
{
    /// <summary>From when on the muscle is tense, and when it is full, in degrees of the arm.</summary>
    const float Slack = 40, Tense = 95, Most = 190;

    const float Cap = .46f, Armpit = .3f;

    public static void Add(Puppet puppet, Frame frame, int side, string name, params Piece[] upper)
    {
        var (joint, thick) = (frame.ArmJoint(side), frame.Build.Arm);
        var down = Frame.Down(default, side, 1);
        var outwards = new SKPoint(side * down.Y, -side * down.X);
        foreach (var piece in upper) puppet.Morph(piece, "Arm" + name, (Slack, null), (Tense, Fuller), (Most, Fuller));

        SKPoint Fuller(SKPoint place)
        {
            var (along, across) = (Frame.DownArm(joint, side, place), (place - joint).X * outwards.X + (place - joint).Y * outwards.Y);
            var aside = Math.Clamp(across / thick, -1, 1);
            var swell = aside > 0 ? Cap * MathF.Exp(-MathF.Pow((along - 22) / 44, 2)) : Armpit * MathF.Pow(Math.Clamp(1 - along / 120, 0, 1), 2);
            return place + outwards.Times(thick * swell * aside);
        }
    }
}
