using System.Numerics;

namespace Pelso.Engine.Animation;

/// <param name="Time">seconds</param>
/// <param name="Value">a number in X, a place in X and Y, or a colour's red, green, blue and opacity</param>
/// <param name="Ease">how the value gets here from the key before</param>
public readonly record struct Key(float Time, Vector4 Value, Ease Ease);

/// <summary>A value that runs through keys; before the first and after the last it stands still.</summary>
public sealed class Curve
{
    readonly Key[] _keys;

    public Curve(params Key[] keys)
    {
        if (keys.Length == 0) throw new ArgumentException("a curve needs a key", nameof(keys));
        for (var i = 1; i < keys.Length; i++)
            if (keys[i].Time < keys[i - 1].Time) throw new ArgumentException("the keys of a curve go by their time", nameof(keys));
        _keys = keys;
    }

    /// <summary>From one value to another: all that a tween is.</summary>
    public Curve(Vector4 from, Vector4 to, float seconds, Ease ease) : this(new(0, from, ease), new(seconds, to, ease)) { }

    public float Length => _keys[^1].Time;

    public float NumberAt(double time) => At(time).X;

    public Vector4 At(double time)
    {
        var keys = _keys;
        if (time >= keys[^1].Time) return keys[^1].Value;
        if (time < keys[0].Time) return keys[0].Value;
        // The last key not after this moment: of several at one time, the last one rules.
        int low = 0, high = keys.Length - 1;
        while (high - low > 1)
        {
            var middle = (low + high) / 2;
            if (keys[middle].Time <= time) low = middle;
            else high = middle;
        }
        ref readonly var from = ref keys[low];
        ref readonly var to = ref keys[high];
        var share = (float)((time - from.Time) / (to.Time - from.Time));
        return to.Ease == Ease.Cubic ? Smooth(low, share) : Vector4.Lerp(from.Value, to.Value, to.Ease.At(share));
    }

    /// <summary>When it leaves zero: then what it sizes or fades begins to be seen.</summary>
    internal IEnumerable<double> Rises => Enumerable.Range(0, _keys.Length - 1).Where(at => _keys[at].Value.X == 0 && _keys[at + 1].Value.X != 0)
        .Select(at => (double)_keys[at].Time);

    Vector4 Smooth(int at, float t)
    {
        var span = _keys[at + 1].Time - _keys[at].Time;
        float t2 = t * t, t3 = t2 * t;
        return (2 * t3 - 3 * t2 + 1) * _keys[at].Value + (t3 - 2 * t2 + t) * span * Slope(at) +
            (3 * t2 - 2 * t3) * _keys[at + 1].Value + (t3 - t2) * span * Slope(at + 1);
    }

    /// <summary>The harmonic mean of both sides' slopes, and flat at a turning point: so nothing overshoots.</summary>
    Vector4 Slope(int at)
    {
        if (at == 0 || at == _keys.Length - 1) return default;
        var before = Rise(at - 1);
        var after = Rise(at);
        var product = before * after;
        var slope = Vector4.Zero;
        for (var i = 0; i < 4; i++)
            if (product[i] > 0) slope[i] = 2 * product[i] / (before[i] + after[i]);
        return slope;
    }

    Vector4 Rise(int at)
    {
        var span = _keys[at + 1].Time - _keys[at].Time;
        return span <= 0 ? default : (_keys[at + 1].Value - _keys[at].Value) / span;
    }
}

/// <summary>Values between which there is nothing: a sprite, a flag, a word.</summary>
public sealed class Steps(params (float Time, object? Value)[] keys)
{
    internal IEnumerable<double> TimesOf(object value) => keys.Where(key => value.Equals(key.Value)).Select(static key => (double)key.Time);

    public object? At(double time)
    {
        var at = 0;
        while (at + 1 < keys.Length && keys[at + 1].Time <= time) at++;
        return keys[at].Value;
    }
}
