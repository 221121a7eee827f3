/*
 * Shares the jobs among processes through a temporary folder. The first process creates it, starts
 * the others with its path in an environment variable and works too, then waits for them and
 * counts the .passed files. Each worker walks the whole list and does the jobs it can claim.
 */
using System.Diagnostics;

namespace Pelso.Playtest;

/// <summary>Does jobs side by side. The game's managers are static, so each worker is this program started again; it takes the jobs that nobody has.</summary>
static class Crowd
{
    const string ClaimsVariable = "PELSO_CLAIMS";

    /// <returns>the program's exit code</returns>
    public static int Run(IReadOnlyList<(string Name, Action Work)> jobs, int workers)
    {
        // A started worker returns 0 even when jobs fail, since the first process judges by the
        // .passed files.
        if (Environment.GetEnvironmentVariable(ClaimsVariable) is { } shared) return Work(jobs, shared);
        var claims = Directory.CreateTempSubdirectory("pelso-claims").FullName;
        // One worker for three jobs, this process included: 10 jobs with 8 workers allowed make 3,
        // so 2 are started.
        var others = Enumerable.Range(1, Math.Clamp(jobs.Count / 3, 1, workers) - 1).Select(_ => Start(claims)).ToList();
        Work(jobs, claims);
        others.ForEach(static other => other.WaitForExit());
        var passed = Directory.GetFiles(claims, "*.passed").Length;
        Directory.Delete(claims, true);
        Console.WriteLine($"{passed} passed, {jobs.Count - passed} failed");
        return passed == jobs.Count ? 0 : 1;
    }

    static Process Start(string claims)
    {
        // Under dotnet the first word is the assembly to run and must be passed on; otherwise it
        // is dropped.
        var words = Environment.GetCommandLineArgs().Skip(Path.GetFileNameWithoutExtension(Environment.ProcessPath) == "dotnet" ? 0 : 1);
        return Process.Start(new ProcessStartInfo(Environment.ProcessPath!, words) { Environment = { [ClaimsVariable] = claims } })!;
    }

    static int Work(IReadOnlyList<(string Name, Action Work)> jobs, string claims)
    {
        foreach (var (name, work) in jobs)
        {
            var claim = Path.Combine(claims, name);
            // CreateNew fails if the file exists, so one process alone gets the job. Names must
            // therefore differ and be valid file names.
            try { File.Open(claim, FileMode.CreateNew).Dispose(); }
            catch (IOException) { continue; }
            var watch = Stopwatch.StartNew();
            try
            {
                work();
                File.Create(claim + ".passed").Dispose();
                Console.WriteLine($"{name}: {watch.Elapsed.TotalSeconds:0.0} s");
            }
            catch (Exception fault) { Console.WriteLine($"{name} FAILED: {(fault is PlayFailure ? fault.Message : fault)}"); }
        }
        return 0;
    }
}
