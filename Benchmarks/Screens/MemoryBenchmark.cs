using Pelso.Engine;
using Pelso.Playtest;
using Pelso.Playtest.Roads;

namespace Pelso.Benchmarks;

/// <summary>Goes along the roads twice in one process, drawing every stop: what the second round adds is never given back.</summary>
static class MemoryBenchmark
{
    /// <param name="wanted">names of roads</param>
    public static void Run(string wanted)
    {
        var roads = Catalogue.Named<Road>(wanted, static road => road.Name);
        var (first, second) = (Round(roads), Round(roads));
        Console.WriteLine($"At most {first} MB in the first round and {second} MB in the second: {100.0 * (second - first) / first:+0.0;-0.0} %");
    }

    /// <returns>the most megabytes at any stop</returns>
    static long Round(List<Road> roads) => roads.Max(static road =>
    {
        var most = 0L;
        using (var game = new PlayedGame(road.Setup) { IsMeasured = true, Album = (_, _) => most = Math.Max(most, Environment.WorkingSet >> 20) })
            road.Go(game);
        // What a game leaves usually goes with its process.
        Garbage.Collect();
        Console.WriteLine($"{road.Name,-32} {most,4} MB, afterwards {Environment.WorkingSet >> 20,4} MB, {GC.GetTotalMemory(false) >> 20,4} of them managed");
        return most;
    });
}
