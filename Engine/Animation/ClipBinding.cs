using System.Numerics;
using Pelso.Engine.Drawing;

namespace Pelso.Engine.Animation;

/// <summary>A clip tied to the values of one object's tree.</summary>
sealed class ClipBinding
{
    readonly List<Track> _tracks = [];
    readonly List<SceneObject> _written = [];
    readonly Entrances _entrances = new();

    sealed class Track(AnimatedValue value, Curve? curve, Steps? steps)
    {
        Vector4? _number;
        object? _word;

        public void Forget() => (_number, _word) = (null, null);

        /// <returns>whether it is another value than the last time</returns>
        public bool Write(double time)
        {
            if (curve != null)
            {
                var number = curve.At(time);
                value.Write(number);
                var isNew = number != _number;
                _number = number;
                return isNew;
            }
            var word = steps!.At(time);
            value.Put(word);
            var isOther = !Equals(word, _word);
            _word = word;
            return isOther;
        }
    }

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
            _tracks.Add(value.IsNumeric ? new(value, track.Curve(value), null) : new(value, null, track.Steps(value)));
            if (!_written.Contains(target)) _written.Add(target);
            if (track.Property == "active") _entrances.Add(target, track.Steps(value).TimesOf(true));
            else if (track.Property.StartsWith("scale") || track.Property.EndsWith("alpha")) _entrances.Add(target, track.Curve(value).Rises);
        }
    }

    /// <summary>Another motion may have moved the same things since.</summary>
    public void Begin()
    {
        _entrances.Reset();
        foreach (var track in _tracks) track.Forget();
    }

    /// <param name="time">before the motion begins</param>
    public void Foresee(double time, Action<SceneObject> prepare) => _entrances.After(time, prepare);

    /// <summary>Writes the pose of a moment, and tells those that it has changed.</summary>
    public void Write(double time)
    {
        _entrances.After(time, Drawn.Prepare);
        var changed = false;
        foreach (var track in _tracks) changed |= track.Write(time);
        if (!changed) return;
        foreach (var target in _written) target.RunOnAll(Hook.Animated);
    }
}
