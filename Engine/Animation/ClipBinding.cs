namespace Pelso.Engine.Animation;

/// <summary>A clip tied to the values of one object's tree.</summary>
sealed class ClipBinding
{
    readonly List<(AnimatedValue Value, Curve? Curve, Steps? Steps)> _tracks = [];
    readonly List<SceneObject> _written = [];

    public Clip Clip { get; }

    /// <param name="find">the node of a name, or none</param>
    /// <exception cref="FormatException">a track has no node or value, or its keys do not fit</exception>
    public ClipBinding(Clip clip, SceneObject own, Func<string, SceneObject?> find)
    {
        Clip = clip;
        foreach (var track in clip.Tracks)
        {
            var target = track.Node.Length == 0 ? own : find(track.Node) ?? throw new FormatException($"no node '{track.Node}' for '{clip.Name}'");
            var value = AnimatedValue.Find(target, track.Property)
                ?? throw new FormatException($"{target.Name} has no '{track.Property}' that could be animated");
            _tracks.Add(value.IsNumeric ? (value, track.Curve(value), null) : (value, null, track.Steps(value)));
            if (!_written.Contains(target)) _written.Add(target);
        }
    }

    /// <summary>Writes the pose of a moment.</summary>
    public void Write(double time)
    {
        foreach (var (value, curve, steps) in _tracks)
        {
            if (curve != null) value.Write(curve.At(time));
            else value.Put(steps!.At(time));
        }
        foreach (var target in _written) target.RunOnAll(Hook.Animated);
    }
}
