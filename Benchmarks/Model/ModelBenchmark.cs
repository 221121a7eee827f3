/*
 * Measures how long the domain models take to build, rebuild, refresh and look up over large
 * made-up tables. Run fills the tables, makes them the source of DomainModelManager and then times
 * each job. Measure drives a job by stepping a frame loop until its task is done, Best repeats it
 * and keeps the quickest run. The order matters: the first build has to come before the rebuilds
 * and look-ups, which work on its models.
 */
using System.Diagnostics;
using System.Reflection;
using Api.App.Classes.PartsResponse;
using Pelso.Engine;
using Pelso.Engine.Events;
using Pelso.ServerData;
using Pelso.SystemManager;
using Pelso.Application.Tests.DomainModel;

namespace Pelso.Benchmarks;

/// <summary>The game's models for a player who has everything.</summary>
internal static class ModelBenchmark
{
    const int Cards = 500;
    const int LookUps = 1_000_000;

    public static void Run()
    {
        var tables = new SampleTables(rowCount: 100);
        // The sizes hang on the number of cards: 500 cards bring 1,500 MChaostone, 2,500
        // MResearchEp and 10,000 MVoice rows.
        tables.Set(tables.Make<MCard>(Cards));
        tables.Set(tables.Make<MChaostone>(3 * Cards));
        tables.Set(tables.Make<MResearchEp>(5 * Cards));
        tables.Set(tables.Make<MSupportEp>(3 * Cards));
        tables.Set(tables.Make<MVoice>(20 * Cards));
        tables.Set(tables.Make<UCard>(Cards));
        tables.Set(tables.Make<UChaostone>(2_000));
        tables.Set(tables.Make<UResearchLog>(10_000));
        Deliver(tables, typeof(UCard).Assembly, typeof(DBattleBg).Assembly);
        DomainModelManager.Source = tables;
        var manager = DomainModelManager.CreateManager();
        var loop = new FrameLoop();

        Print("all models built for the first time", Measure(loop, manager.Initialize));
        Print("all models built again", Best(10, () => Measure(loop, () => DomainModelManager.SwitchToDownloadResource(default))));
        Print("the log of a run built", Best(10, () => Measure(loop, () => DomainModelManager.CreateResearchLogModels(default))));
        // Making the changed row is part of the measured time, as it happens inside the work.
        Print("one changed card refreshed", Best(100, () => Measure(loop, async () =>
        {
            await DomainModelManager.UpdateCardModel([tables.MakeRow<UCard>(250)], default);
            await DomainModelManager.UpdateCardRelations(default);
        })));

        // The fastest of ten rounds, divided by its look-ups: 5,000,000 ns for a million would
        // print as 5 ns.
        Console.WriteLine($"a card found by id: {Enumerable.Range(0, 10).Min(_ => LookUp()) / LookUps:0} ns");
    }

    static double LookUp()
    {
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < LookUps; i++)
        {
            // The remainder keeps the ids within 0 to 499, so each is asked for 2,000 times a
            // round.
            _ = DomainModelManager.GetCardModel(i % Cards);
        }
        return Stopwatch.GetElapsedTime(start).TotalNanoseconds;
    }

    /// <summary>Making up the tables is not what is measured.</summary>
    static void Deliver(SampleTables tables, params Assembly[] records)
    {
        // Picks classes by name: M, U or D and then another capital, so MCard and DBattleBg count
        // but a name like Message does not.
        foreach (var row in records.SelectMany(r => r.GetTypes()).Where(t => t is { IsClass: true, Name: ['M' or 'U' or 'D', >= 'A' and <= 'Z', ..] }))
        {
            // The row type is known only at run time, so the generic method has to be closed and
            // called by reflection.
            typeof(SampleTables).GetMethod(nameof(SampleTables.GetTable))!.MakeGenericMethod(row).Invoke(tables, null);
        }
    }

    /// <summary>
    /// Total and longest frame come from the same run, the one with the smallest total; another run
    /// may have had a shorter longest frame.
    /// </summary>
    static (double Total, double Frame) Best(int turns, Func<(double Total, double Frame)> measure) =>
        Enumerable.Range(0, turns).Select(_ => measure()).MinBy(m => m.Total);

    /// <summary>Runs frames until the work is done; the longest of them is what the player would see stutter.</summary>
    static (double Total, double Frame) Measure(FrameLoop loop, Func<Task> work)
    {
        var start = Stopwatch.GetTimestamp();
        var longest = 0.0;
        // What the work does before its first real wait runs here: it counts in the total but in
        // no frame. A task that is already done leaves the longest frame at 0.
        var task = work();
        while (!task.IsCompleted)
        {
            var frame = Stopwatch.GetTimestamp();
            loop.Step(0, InputState.None);
            longest = Math.Max(longest, Stopwatch.GetElapsedTime(frame).TotalMilliseconds);
        }
        // The task is complete by now, so this does not block; it throws the work's exception if
        // it failed.
        task.GetAwaiter().GetResult();
        return (Stopwatch.GetElapsedTime(start).TotalMilliseconds, longest);
    }

    static void Print(string name, (double Total, double Frame) time) =>
        Console.WriteLine($"{name}: {time.Total:0.00} ms, longest frame {time.Frame:0.00} ms");
}
