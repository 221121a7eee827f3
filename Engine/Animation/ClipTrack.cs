using System.Numerics;
using Pelso.Engine.Templates;

namespace Pelso.Engine.Animation;

/// <summary>
/// One value of one node over time. Keys from a text file stay text until the value they are for says what they mean.
/// </summary>
public sealed class ClipTrack
{
    readonly string? _words;
    readonly Ease _ease = Ease.Linear;
    readonly float _delay;
    Curve? _curve;
    Steps? _steps;

    /// <param name="node">whose value it is; empty for the player's own object</param>
    public ClipTrack(string node, string property, Curve curve) : this(node, property) => _curve = curve;

    public ClipTrack(string node, string property, Steps steps) : this(node, property) => _steps = steps;

    /// <param name="words">"0:0 0.2:1", or with a key's own ease "0.2:1:out-quad"; times may be names of the look</param>
    public ClipTrack(string node, string property, string words, Ease ease, float delay = 0) : this(node, property)
    {
        _words = words;
        _ease = ease;
        _delay = delay;
    }

    ClipTrack(string node, string property)
    {
        Node = node;
        Property = property;
    }

    public string Node { get; }
    public string Property { get; }

    /// <exception cref="FormatException">a key does not fit the value</exception>
    public Curve Curve(AnimatedValue value) => _curve ??= new(Read(words => value.Number(words) is { } number ? number : null)
        .Select(static key => new Key(key.Time, (Vector4)key.Value!, key.Ease)).ToArray());

    /// <exception cref="FormatException">a key does not fit the value</exception>
    public Steps Steps(AnimatedValue value) => _steps ??= new(Read(words => Values.Read(value.Type, words))
        .Select(static key => (key.Time, (object?)key.Value)).ToArray());

    List<(float Time, object Value, Ease Ease)> Read(Func<string, object?> read)
    {
        if (_words == null) throw new FormatException($"the keys of '{Property}' do not fit it");
        var keys = new List<(float Time, object Value, Ease Ease)>();
        foreach (var key in _words.Split([' ', '\n', '\t', '\r'], StringSplitOptions.RemoveEmptyEntries))
        {
            var parts = key.Split(':');
            if (parts.Length is < 2 or > 3) throw new FormatException($"'{key}' is not written as time:value");
            var time = Values.Seconds(parts[0]) ?? throw new FormatException($"'{parts[0]}' in '{key}' is no time");
            var value = read(parts[1]) ?? throw new FormatException($"'{parts[1]}' in '{key}' does not fit '{Property}'");
            var ease = parts.Length == 2 ? _ease : Ease.Find(parts[2]) ?? throw new FormatException($"no ease '{parts[2]}'");
            if (keys.Count > 0 && time + _delay < keys[^1].Time) throw new FormatException($"'{key}' comes before the key to its left");
            keys.Add((time + _delay, value, ease));
        }
        return keys.Count > 0 ? keys : throw new FormatException($"no keys for '{Property}'");
    }
}
