/*
 * Measures assets on their way from a server to the disk and from there to decoded sprites. Run
 * works in a temporary folder: Pack writes the content, Download fetches the generated files from
 * a local server, and Load times the gacha pictures from the built-in catalog. The order matters,
 * since folders and setting singletons must be in place before the catalogs are set up, and Load
 * reads what Pack wrote. The frame loop is shared: Step drives it at 60 frames a second until a
 * task ends, while Load only runs its context.
 */
using System.Diagnostics;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Downloads;
using Pelso.ContentBuild;
using Pelso.ContentBuild.Packing;
using Pelso.ContentBuild.Tables;
using Pelso.Engine;
using Pelso.Engine.Events;
using Pelso.Engine.Interface;
using Pelso.Server;
using Pelso.SystemManager;

namespace Pelso.Benchmarks;

/// <summary>What the way of assets to the screen costs: first over the network, then from the disk.</summary>
static class ContentBenchmark
{
    /// <summary>
    /// Together 480 × 60,000 = 28,800,000 bytes.
    /// </summary>
    const int Downloads = 480, DownloadSize = 60_000;
    const double Frame = 1.0 / 60;

    static readonly FrameLoop _loop = new();

    public static void Run()
    {
        var folder = Directory.CreateTempSubdirectory("pelso-").FullName;
        try
        {
            var pictures = Pack(folder);
            PathGetter.SetFolders(folder + "/builtin", folder + "/files", folder + "/cache");
            OskorBundleSettingInfo.CreateSingletons();
            Download(folder);
            Load(folder, pictures);
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    /// <returns>the pictures of the gacha screen, which lie in the folder as plain files too</returns>
    static List<string> Pack(string folder)
    {
        var sources = new ContentSources(Checkout.Find(), new MakerCache(MakerCache.UserFolder));
        var wanted = ResourceManager.GashaTopResources.Where(static path => path.EndsWith(".png", StringComparison.Ordinal)).ToHashSet();
        var pictures = sources.Gather(ContentSources.FindMakers()).Where(file => wanted.Contains(file.Path)).ToList();
        foreach (var file in pictures)
        {
            // These plain copies are what the second half of Load reads, so they keep the same
            // relative paths as the packed ones.
            Directory.CreateDirectory(Path.GetDirectoryName(Path.Combine(folder, file.Path))!);
            File.WriteAllBytes(Path.Combine(folder, file.Path), file.Read());
        }
        var random = new Random(1);
        new ContentPack(folder, new PathPatterns(wanted)).Write(
        [
            .. pictures,
            .. sources.Gather([new ServerWorldMaker()]).Where(static file => file.IsForServer),
            .. Enumerable.Range(0, Downloads).Select(i => new ContentFile($"Application/Resource/Download/{i:000}.bytes", ClassNames.Of(".bytes"), $"{i}", () =>
            {
                var bytes = new byte[DownloadSize];
                // Random is not thread-safe, and the lock keeps concurrent reads of several files
                // from corrupting it. The bytes a file gets depend on the order in which the files
                // are read.
                lock (random) random.NextBytes(bytes);
                return bytes;
            })),
        ], "1");
        return [.. pictures.Select(static file => file.Path)];
    }

    static void Download(string folder)
    {
        var start = LocalServer.StartAsync(new() { DataFolder = folder + "/server-data", ContentFolder = folder });
        Step(start);
        // Does not block, because Step returns only once the task has completed.
        var server = start.Result;
        OskorBundleSettingInfo.SetSettingInfo(new SettingInfo(new Uri(server.Address, "content").ToString()));
        Step(CatalogController.SetupCatalogStorage(default));
        var maker = new DownloadDeckMaker();
        maker.Directories.Add(Accessor.GetDirectory("Application/Resource/Download", CatalogType.Storage));
        var frames = Step(Downloader.Download(maker.CreateProgress(), default));
        // Integer division, so a remainder is dropped. The printed ratio sets the measured frames
        // against this floor: 90 frames where 60 are the fewest would show 1.50.
        const int fewest = Downloads / DownloadRequester.ConnectionStartMax;
        Console.WriteLine(
            $"{Downloads} files downloaded: {frames} frames; as many as may start in a frame: {fewest} frames; {(double)frames / fewest:0.00} times");
        Step(server.DisposeAsync().AsTask());
    }

    static void Load(string folder, List<string> pictures)
    {
        Step(CatalogController.SetupCatalogBuiltIn(default));
        CatalogController.SetCatalogTypeBuiltIn();
        // Hands over two works on the same pictures: loading them through the bundle system, and
        // reading and decoding the plain files in parallel as the yardstick.
        Figure.Print($"{pictures.Count} pictures loaded", () =>
        {
            using var screen = new CancellationTokenSource();
            var loads = Task.WhenAll(pictures.Select(path => Loader.Load<Sprite>(path, default, screen.Token)));
            // Pumps the context by hand instead of calling Step, so that the pacing to 60 frames a
            // second does not enter the measured time.
            while (!loads.IsCompleted)
            {
                _loop.Context.Wait(TimeSpan.FromMilliseconds(20));
                _loop.Context.Run();
            }
            if (loads.Result.Contains(null)) throw new InvalidDataException("a picture is missing");
            // Cancelled only after the results have been checked, so the token stays live for as
            // long as the loads run.
            screen.Cancel();
        }, "read and decoded", () =>
        {
            Parallel.ForEach(pictures, path =>
            {
                using var packed = SKImage.FromEncodedData(File.ReadAllBytes(Path.Combine(folder, path)));
                // An image made from encoded data is decoded lazily; asking for a raster image
                // with its pixels forces the decoding into the measured time.
                packed.ToRasterImage(true);
            });
        });
    }

    /// <returns>how many frames the work took</returns>
    static int Step(Task work)
    {
        var frames = 0;
        // A task that is already complete takes 0 frames.
        for (var next = Stopwatch.GetTimestamp(); !work.IsCompleted; frames++)
        {
            _loop.Step(Frame, InputState.None);
            // The deadline moves on by a fixed step, not from the present moment, so a late frame
            // is followed by shorter waits and the average rate holds. At 10,000,000 ticks a
            // second the step is 166,666.
            next += (long)(Frame * Stopwatch.Frequency);
            while (Stopwatch.GetTimestamp() < next) _loop.Context.Wait(TimeSpan.FromMilliseconds(1));
        }
        // The task is finished here, so this does not wait; it rethrows the work's own exception,
        // not wrapped in an AggregateException.
        work.GetAwaiter().GetResult();
        return frames;
    }
}
