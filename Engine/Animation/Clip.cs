namespace Pelso.Engine.Animation;

/// <param name="Time">seconds from the clip's start</param>
/// <param name="Method">an operation of a component on the player's object</param>
/// <param name="Argument">a number or word for it, or nothing</param>
public sealed record ClipEvent(float Time, string Method, string? Argument = null);

/// <summary>A motion: curves over one stretch of time, and what happens on the way. Any number of players share it.</summary>
public sealed class Clip(string name, float length, bool loop, IReadOnlyList<ClipTrack> tracks, IEnumerable<ClipEvent> events)
{
    /// <summary>Motions that several templates share, by name.</summary>
    public static Dictionary<string, Clip> Shared { get; } = [];

    public string Name => name;
    public float Length => length;
    public bool Loop => loop;
    public IReadOnlyList<ClipTrack> Tracks => tracks;

    /// <summary>In order of time; equal ones as they were written.</summary>
    public IReadOnlyList<ClipEvent> Events { get; } = [.. events.OrderBy(static item => item.Time)];

    /// <summary>The place within the clip after so many seconds of play.</summary>
    public double Place(double played) => !loop ? Math.Min(played, length) : length > 0 ? played % length : 0;

    /// <summary>
    /// What play passes between two moments, each once and in order, however many rounds lie between.
    /// </summary>
    /// <param name="withStart">whether an event exactly at <paramref name="from"/> is still to come</param>
    public PassedEvents Passed(double from, double to, bool withStart) => new(this, from, to, withStart);
}

/// <summary>The events of a stretch of play. Walks without allocating.</summary>
public struct PassedEvents(Clip clip, double from, double to, bool withStart)
{
    // One round early, since an event at the end of a round and the start of the next fall together.
    long _round = clip is { Loop: true, Length: > 0 } ? Math.Max(0, (long)(from / clip.Length) - 1) : 0;
    int _next;

    public ClipEvent Current { get; private set; } = null!;

    public readonly PassedEvents GetEnumerator() => this;

    public bool MoveNext()
    {
        if (clip.Events.Count == 0) return false;
        while (true)
        {
            if (_next == clip.Events.Count)
            {
                if (clip is not { Loop: true, Length: > 0 }) return false;
                _next = 0;
                _round++;
            }
            var start = _round * (double)clip.Length;
            if (start > to) return false;
            var item = clip.Events[_next++];
            var time = start + item.Time;
            if (time > to || time < from || time == from && !withStart) continue;
            Current = item;
            return true;
        }
    }
}
