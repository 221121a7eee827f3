/*
 * Finds values between listed ones, either along eased keys over time or on straight lines between
 * amounts. Outside the listed range the nearest end value holds.
 */
namespace Pelso.Engine.Rigs;

/// <summary>Values between keys.</summary>
static class RigCurve
{
    public static float At(ReadOnlySpan<RigKey> keys, float time)
    {
        if (time <= keys[0].Time) return keys[0].Value;
        // Ends at the first key later than the time, so the division below never meets two keys of
        // equal time.
        var next = 1;
        while (next < keys.Length && keys[next].Time <= time) next++;
        if (next == keys.Length) return keys[^1].Value;
        var (a, b) = (keys[next - 1], keys[next]);
        return a.Value + (b.Value - a.Value) * Ease(a.Ease, (time - a.Time) / (b.Time - a.Time));
    }

    /// <summary>Straight between listed amounts, level beyond them.</summary>
    public static float At(ReadOnlySpan<float> at, ReadOnlySpan<float> amounts, float value)
    {
        var (next, share) = Between(at, value);
        return amounts[next - 1] + (amounts[next] - amounts[next - 1]) * share;
    }

    /// <returns>the listed value above, and how far it is reached from the one below</returns>
    public static (int Next, float Share) Between(ReadOnlySpan<float> at, float value)
    {
        // Stops at the last entry, so the list needs at least two. With 0, 10, 30 the value 15
        // gives place 2 and share .25.
        var next = 1;
        while (next < at.Length - 1 && at[next] < value) next++;
        return (next, Math.Clamp((value - at[next - 1]) / (at[next] - at[next - 1]), 0, 1));
    }

    /// <summary>
    /// Back overshoots to about 1.09 halfway and settles at 1; Step stays 0, which holds a key's
    /// value until the next key.
    /// </summary>
    static float Ease(RigEase ease, float t) => ease switch
    {
        RigEase.Linear => t,
        RigEase.Smooth => t * t * (3 - 2 * t),
        RigEase.In => t * t * t,
        RigEase.Out => 1 - MathF.Pow(1 - t, 3),
        RigEase.Back => 1 + 2.7f * MathF.Pow(t - 1, 3) + 1.7f * MathF.Pow(t - 1, 2),
        _ => 0,
    };
}
