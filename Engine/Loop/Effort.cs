using System.Diagnostics;

namespace Pelso.Engine;

/// <summary>One piece of work that can make a frame late. It is told to whoever measures frames, and costs nothing while nobody does.</summary>
readonly ref struct Effort : IDisposable
{
    readonly string? _what;
    readonly long _began;

    public Effort(string kind, string name)
    {
        if (Spent == null) return;
        (_what, _began) = ($"{kind} {name}", Stopwatch.GetTimestamp());
    }

    /// <summary>After each, with its milliseconds; on any thread.</summary>
    public static Action<string, double>? Spent { get; set; }

    public void Dispose()
    {
        if (_what != null) Spent?.Invoke(_what, Stopwatch.GetElapsedTime(_began).TotalMilliseconds);
    }
}
