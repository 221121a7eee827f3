namespace Pelso.Benchmarks;

/// <summary>
/// Times a piece of work beside the least that it could cost, turn about, by the processor's time, which other programs lengthen little.
/// </summary>
static class Figure
{
    const int Turns = 240;

    /// <returns>the milliseconds that the work takes</returns>
    public static double Print(string name, Action work, string floorName, Action floor)
    {
        var (ours, least) = (0.0, 0.0);
        for (var turn = -Turns / 4; turn < Turns; turn++)
        {
            var (first, second) = turn % 2 == 0 ? (Time(work), Time(floor)) : (Time(floor), Time(work));
            if (turn < 0)
                continue;
            ours += turn % 2 == 0 ? first : second;
            least += turn % 2 == 0 ? second : first;
        }
        Console.WriteLine($"{name}: {ours / Turns:0.00} ms; {floorName}: {least / Turns:0.00} ms; {ours / least:0.00} times");
        return ours / Turns;
    }

    static double Time(Action work)
    {
        var start = Environment.CpuUsage.TotalTime;
        work();
        return (Environment.CpuUsage.TotalTime - start).TotalMilliseconds;
    }
}
