using System.Diagnostics;

namespace Pelso.Benchmarks;

/// <summary>Times a piece of work and, turn about, the least that it could cost. The best turn counts: it was disturbed least.</summary>
static class Figure
{
    public static void Print(string name, Action work, string floorName, Action floor, int turns = 100)
    {
        var (ours, least) = (double.MaxValue, double.MaxValue);
        for (var turn = 0; turn < turns; turn++)
            (ours, least) = (Math.Min(ours, Time(work)), Math.Min(least, Time(floor)));
        Console.WriteLine($"{name}: {ours:0.00} ms; {floorName}: {least:0.00} ms; {ours / least:0.00} times");
    }

    static double Time(Action work)
    {
        GC.Collect();
        var start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
