namespace Pelso.Benchmarks;

/// <summary>What one frame took, in milliseconds, and what made it late.</summary>
/// <param name="Script">the game's own steps, animation and layout</param>
/// <param name="Drawing">until all calls have been made</param>
/// <param name="Picture">until OpenGL is done</param>
/// <param name="Processor">what all threads of the game took together, which other programs lengthen less</param>
/// <param name="Compiling">of that, the time that the runtime took to compile methods</param>
/// <param name="Collecting">of that, the time that the garbage collector stopped the frame</param>
/// <param name="Efforts">of that, single pieces of work</param>
sealed record FrameTime(double At, double Script, double Drawing, double Picture,
    double Processor, double Compiling, double Collecting, IReadOnlyList<(string What, double Time)> Efforts)
{
    const double WorthNaming = 1;

    public double Total => Script + Drawing + Picture;

    public override string ToString()
    {
        (string What, double Time)[] parts =
        [
            ("script", Script), ("drawing", Drawing), ("OpenGL", Picture), ("| processor", Processor), ("compiling", Compiling), ("collecting", Collecting),
            .. Efforts.GroupBy(static effort => effort.What).Select(static same => (same.Key, same.Sum(static effort => effort.Time)))
                .OrderByDescending(static effort => effort.Item2),
        ];
        return $"{At,6:0.00} s {Total,5:0.0} ms: " +
            string.Join(", ", parts.Where(static part => part.Time >= WorthNaming).Select(static part => $"{part.What} {part.Time:0.0}"));
    }
}
