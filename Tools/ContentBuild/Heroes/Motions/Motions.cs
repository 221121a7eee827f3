using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Turns the moments of motions.tsv into clips of a rig.</summary>
sealed class Motions(LookBook book, int hero, bool suited = false)
{
    /// <summary>What is added to the name of a motion for its mirrored form, and for the way back from its last pose.</summary>
    public const string Inverted = "_Invert", Back = "_End";

    /// <summary>What is added to the name of a motion for the form in which it begins and ends among others.</summary>
    public const string Talking = "_Talking";

    /// <summary>What the names of the faces' clips begin with.</summary>
    public const string Face = "face_";

    /// <summary>What is added to the name of a transformation for its two halves.</summary>
    public const string Forward = "_forward", Backward = "_backward";

    /// <summary>What the names of blows begin with that lie over the usual one.</summary>
    const string Strike = "strike_";

    /// <summary>What the names of poses begin with in which arms rest on a counter.</summary>
    const string Lean = "s-lean";

    /// <summary>How far below the eyes the floor is then, however long the legs are.</summary>
    const float Counter = 860;

    /// <summary>The chaos face that leaves the usual one to be seen.</summary>
    public const string NoChaos = "Empty";

    const float WayBack = .4f;

    /// <param name="frame">of a hero; beasts have none</param>
    public IEnumerable<RigClip> Small(Puppet puppet, FightStyle style = FightStyle.Swing, Frame? frame = null)
    {
        foreach (var motion in Of(RigKind.Small))
        {
            var clip = Clip(puppet, motion.Key, [.. motion], m => new Dictionary<string, float>(Hold(m.Pose, style, frame))
            {
                ["Face"] = Array.IndexOf(SmallHead.Faces, m.Face),
            });
            RigKey[] flares = [.. clip.Cues.Where(cue => cue.Name.StartsWith("effect/", StringComparison.Ordinal)).SelectMany(cue =>
                new RigKey[]
                {
                    // whole as long as the blow makes everybody stand still
                    new(cue.Time - .05f, 0, RigEase.Out), new(cue.Time, 1, RigEase.Linear), new(cue.Time + .09f, 1, RigEase.Linear),
                    new(cue.Time + .16f, 0, RigEase.Linear),
                })];
            if (flares.Length > 0 && puppet.HasParameter("Trail"))
                clip = clip with { Tracks = [.. clip.Tracks, new(puppet.ParameterOf("Trail"), -1, default, flares)] };
            // from above and from below it does not land where the flare is
            else if (clip.Name.StartsWith(Strike, StringComparison.Ordinal) && puppet.HasParameter("Trail"))
                clip = clip with { Tracks = [.. clip.Tracks, Constant(puppet, "Trail", 0)] };
            yield return clip;
            yield return clip with { Name = clip.Name + Inverted, Tracks = [.. clip.Tracks, Constant(puppet, "Mirror", -1)] };
        }
    }

    /// <summary>Beasts have no legs to stand on and are softer; they raise or stretch their paws where a hero does so with the weapon.</summary>
    Dictionary<string, float> Hold(string name, FightStyle style, Frame? frame)
    {
        var pose = Own($"{name}.{style}") ?? (frame == null ? null : Own($"{name}.{hero}")) ?? book.Pose(name);
        var values = new Dictionary<string, float>(pose.Values);
        if (frame == null)
        {
            values["Reach"] = values["ArmR"] switch { >= 100 => -1, >= 60 => 1, _ => 0 };
            values["Squash"] *= 1.7f;
            return values;
        }
        foreach (var way in new[] { "BodyX", "BodyY" }) values[way] *= SmallFigure.Unit;
        (values["Look"], values["Turn"], values["BodyTurn"]) = (values["Turn"], 0, 1);
        var held = new Dictionary<string, float>((pose with { Values = values }).Standing(frame, leansAlong: false));
        if (name.StartsWith(Lean, StringComparison.Ordinal)) held["BodyY"] += frame.Sole - Counter;
        return held;

        Pose? Own(string pose) => book.Poses.FirstOrDefault(p => p.Name.Equals(pose, StringComparison.OrdinalIgnoreCase));
    }

    /// <summary>Motions of the body, which leave the face alone, and faces, which leave the body alone.</summary>
    public IEnumerable<RigClip> Large(Puppet puppet, Frame frame)
    {
        foreach (var motion in Of(RigKind.Large))
        {
            Moment[] moments = [.. motion];
            if (moments[0].IsTransformation)
            {
                yield return Clip(puppet, motion.Key + Forward, moments, Whole, covers: true);
                yield return Clip(puppet, motion.Key + Backward, [.. moments.Reverse().Select(m => m with { Time = moments[^1].Time - m.Time, Ease = "" })],
                    Whole, covers: true);
                continue;
            }
            Moment[] back = [moments[^1] with { Time = 0, Cues = [] }, moments[0] with { Time = WayBack, Pose = "stand", Ease = "", Cues = [] }];
            yield return Clip(puppet, motion.Key, moments, Standing);
            yield return Clip(puppet, motion.Key + Back, back, Standing);
            yield return Clip(puppet, motion.Key + Talking, moments, WithOthers);
            yield return Clip(puppet, motion.Key + Talking + Back, back, WithOthers);
        }
        foreach (var face in book.Faces)
            yield return new RigClip(Face + face.Name, .2f,
                [.. book.Face(face.Name, hero).Values.Select(v =>
                    new RigTrack(puppet.ParameterOf(v.Key), -1, default, [new RigKey(0, v.Value, RigEase.Linear)]))], []);
        yield return new RigClip(NoChaos, 0, [], []);
        foreach (var motion in Of(RigKind.Chaos)) yield return Clip(puppet, motion.Key, [.. motion], m => book.Face(m.Face, hero).Values, covers: true);

        IReadOnlyDictionary<string, float> Standing(Moment m) => book.Pose(m.Pose, hero, suited).Standing(frame);
        IReadOnlyDictionary<string, float> WithOthers(Moment m) => book.Pose(m.Pose, hero, suited, talks: true).Standing(frame);
        IReadOnlyDictionary<string, float> Whole(Moment m) => Standing(m).Concat(book.Face(m.Face, hero).Values).ToDictionary();
    }

    /// <summary>Rows for one hero take the place of those for all at the same moment.</summary>
    public IEnumerable<IGrouping<string, Moment>> Of(RigKind rig) => book.Moments
        .Where(m => m.Rig == rig && (m.Only.Length == 0 || m.Only.Contains(hero)))
        .GroupBy(m => (m.Motion, m.Time)).Select(same => same.MaxBy(m => m.Only.Length)!)
        .OrderBy(m => m.Time).GroupBy(m => m.Motion);

    /// <param name="covers">it is played over other clips, so it also holds what it leaves at rest</param>
    RigClip Clip(Puppet puppet, string name, Moment[] moments, Func<Moment, IReadOnlyDictionary<string, float>> values, bool covers = false)
    {
        var stations = Array.ConvertAll(moments, m => (Moment: m, Values: values(m)));
        var tracks = new List<RigTrack>();
        foreach (var parameter in stations[0].Values.Keys)
        {
            if (!puppet.HasParameter(parameter)) continue;
            var keys = puppet.Steps(parameter)
                ? Jumps(parameter) : [.. stations.Select((s, i) => new RigKey(s.Moment.Time, s.Values[parameter], EaseTo(i + 1)))];
            if (!covers && keys.All(k => k.Value == puppet.RestOf(parameter))) continue;
            tracks.Add(new RigTrack(puppet.ParameterOf(parameter), -1, default, keys.All(k => k.Value == keys[0].Value) ? keys[..1] : keys));
        }
        return new RigClip(name, moments[^1].Time, [.. tracks], [.. moments.SelectMany(m => m.Cues.Select(cue => new RigCue(Named(cue), m.Time)))]);

        RigEase EaseTo(int next) => next == moments.Length ? RigEase.Linear : moments[next].Ease switch
        {
            "linear" => RigEase.Linear,
            "in" => RigEase.In,
            "out" => RigEase.Out,
            "back" => RigEase.Back,
            _ => RigEase.Smooth,
        };

        // a hand changes its shape half-way, while it moves fastest
        RigKey[] Jumps(string parameter) => [.. stations.Select((s, i) =>
            new RigKey(i == 0 ? 0 : (stations[i - 1].Moment.Time + s.Moment.Time) / 2, s.Values[parameter], RigEase.Step))];
    }

    static RigTrack Constant(Puppet puppet, string parameter, float value) =>
        new(puppet.ParameterOf(parameter), -1, default, [new RigKey(0, value, RigEase.Linear)]);

    string Named(string cue) => cue.Split(':') switch
    {
        ["se", var number] => $"se/Sound01_0001_{int.Parse(number):D4}",
        ["own", var number] => $"se/Sound03_{hero:D4}_0001_{int.Parse(number):D4}",
        _ => cue,
    };
}
