namespace Pelso.ContentBuild.Heroes;

/// <summary>Keeps the foot that a hero has set on something where it is, whatever the body does.</summary>
sealed class RaisedFoot(Frame frame)
{
    /// <summary>What they put down stands on the right.</summary>
    const int Side = 1;

    const float Degrees = 180 / MathF.PI;

    public Pose Keep(Pose pose, Pose stance)
    {
        var (now, before) = (pose.Values, stance.Values);
        var (thigh, shin) = (Thigh(before), Shin(before));
        var way = Hip(stance) + Turned(thigh, Raised(before)) + Turned(shin, Raised(before) - Side * before["ShinR"]) - Hip(pose);
        // a leg that does not reach that far is drawn a little longer
        var longer = MathF.Max(1, (way.Length + 1) / (thigh.Length + shin.Length));
        var (upper, lower) = (thigh.Length * longer, shin.Length * longer);
        var far = MathF.Max(way.Length, MathF.Abs(upper - lower) + 1);
        // the knee stays on the side on which it is
        var knee = -Side * MathF.Sign(before["ShinR"]);
        var raised = Angle(way) - knee * MathF.Acos((upper * upper + far * far - lower * lower) / (2 * upper * far)) * Degrees - Angle(thigh);
        var bent = knee * MathF.Acos((far * far - upper * upper - lower * lower) / (2 * upper * lower)) * Degrees + Angle(thigh) - Angle(shin);
        var (leg, shank) = (Side * (now["Lean"] - raised), -Side * bent);
        return pose with
        {
            Values = new Dictionary<string, float>(now)
            {
                ["ShortLegR"] = 1 - (1 - before["ShortLegR"]) * longer,
                ["ShortShinR"] = 1 - (1 - before["ShortShinR"]) * longer,
                ["LegR"] = leg,
                ["ShinR"] = shank,
                ["FootR"] = before["FootR"] + before["LegR"] + before["ShinR"] - leg - shank + Side * (now["Lean"] - before["Lean"]),
            },
        };
    }

    /// <summary>Where the leg begins while the other foot is on the ground.</summary>
    SKPoint Hip(Pose pose) => new SKPoint(pose.Values["BodyX"], pose.Standing(frame)["BodyY"])
        + Turned(frame.LegJoint(Side) - new SKPoint(frame.HipNarrowing(Side, pose.Values["HipTurn"]), Frame.HipY), pose.Values["Lean"] + pose.Values["Hips"]);

    SKPoint Thigh(IReadOnlyDictionary<string, float> values) => (frame.KneeJoint(Side) - frame.LegJoint(Side)).Times(1 - values["ShortLegR"]);
    SKPoint Shin(IReadOnlyDictionary<string, float> values) => (frame.AnkleJoint(Side) - frame.KneeJoint(Side))
        .Times((1 - values["ShortShinR"]) * (1 + Frame.Nearing * values["NearLegR"]));

    static float Raised(IReadOnlyDictionary<string, float> values) => values["Lean"] - Side * values["LegR"];

    /// <summary>How far something that points down has been turned to point there.</summary>
    static float Angle(SKPoint way) => MathF.Atan2(-way.X, way.Y) * Degrees;

    static SKPoint Turned(SKPoint way, float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees / Degrees);
        return new(way.X * cos - way.Y * sin, way.X * sin + way.Y * cos);
    }
}
