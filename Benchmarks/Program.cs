/*
 * Runs the one benchmark named by the first argument and returns 0, or lists the names and returns
 * 1.
 */
using Pelso.Benchmarks;

var benchmarks = new Dictionary<string, Action>
{
    ["characters"] = CharacterBenchmark.Run,
    ["content"] = ContentBenchmark.Run,
    ["drawing"] = DrawingBenchmark.Run,
    ["first-picture"] = DrawingBenchmark.FirstPicture,
    ["first-blank"] = DrawingBenchmark.FirstBlank,
    ["memory"] = () => MemoryBenchmark.Run(args.ElementAtOrDefault(1) ?? "*"),
    ["model"] = ModelBenchmark.Run,
    ["screens"] = () => ScreensBenchmark.Run(args.ElementAtOrDefault(1) ?? "*"),
    ["server"] = ServerBenchmark.Run,
    ["sound"] = SoundBenchmark.Run,
    ["wire"] = WireBenchmark.Run,
};

// A second argument passes only for "screens" and "memory", where it selects names; without it
// they take "*".
if (args is [_] or ["screens" or "memory", _] && benchmarks.TryGetValue(args[0], out var run))
{
    run();
    return 0;
}
Console.Error.WriteLine($"Name one benchmark: {string.Join(", ", benchmarks.Keys)}");
return 1;
