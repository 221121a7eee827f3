using System.Collections.Concurrent;
using System.Diagnostics;
using System.Text.RegularExpressions;
using MemoryPack;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Archives;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Catalogs;

namespace Pelso.ContentBuild.Packing;

/// <summary>
/// Makes the two packs: <c>builtin</c>, which lies beside the program, and <c>server</c>, which the game downloads from.
/// </summary>
public sealed partial class ContentPack
{
    // Before its first download the game plays these from plain files.
    static readonly PathPatterns _builtInSounds = new(
    [
        "Application/Resource/CRI/BGM/Sound02_0101.*", "Application/Resource/CRI/SE/Sound01_0001_0001.*",
        "Application/Resource/CRI/Voice/Voice05_0001_0001.*", "Application/Resource/CRI/Voice/Voice05_0001_0002.*",
    ]);

    // The server's pages show these as plain files, in the game and in a browser.
    static readonly PathPatterns _pagePictures = new(["Application/Resource/Banner/Banner01/*", "Application/Resource/Carousel/Carousel02/*"]);

    static readonly TimeSpan _progressStep = TimeSpan.FromSeconds(10), _tidyStep = TimeSpan.FromSeconds(2);

    readonly string _output, _assets, _pages, _builtInAssets, _notes, _digestFile;
    readonly PathPatterns _builtIn;

    public ContentPack(string output, PathPatterns builtIn)
    {
        _output = output;
        _assets = Path.Combine(output, "server", "Android", "Assets");
        _pages = Path.Combine(output, "server", "pictures");
        _builtInAssets = Path.Combine(output, "builtin", "OBBuiltIn", "Android", "OBFiles");
        _notes = Path.Combine(output, "packed");
        _digestFile = Path.Combine(output, "digest");
        _builtIn = builtIn;
    }

    public static void Build(string root)
    {
        var (watch, began) = (Stopwatch.StartNew(), DateTime.UtcNow);
        var cache = new MakerCache(MakerCache.UserFolder);
        var sources = new ContentSources(root, cache);
        var files = sources.Gather(ContentSources.FindMakers());
        foreach (var clash in LookFiles.Clashes(root)) Console.Error.WriteLine(clash);
        var workshop = Path.Combine(root, "Tools", "ContentBuild");
        var pack = new ContentPack(Path.Combine(root, "artifacts", "content"), new PathPatterns(File.ReadLines(Path.Combine(workshop, "BuiltIn.txt"))));
        var version = Fingerprint.Of(Fingerprint.OfFolder(Path.Combine(workshop, "Packing")),
            Fingerprint.OfFolder(Path.Combine(root, "Packages", "OskorBundle")));
        if (pack.Write(files, version))
        {
            cache.RemoveUnused();
            Console.WriteLine($"{files.Count} files packed, {sources.Made} made anew, {watch.Elapsed.TotalSeconds:0.0} s");
        }
        else Console.WriteLine($"{files.Count} files, nothing has changed");
        // The starting scripts compare it with the sources, of which one may have been saved meanwhile.
        File.SetLastWriteTimeUtc(pack._digestFile, began);
    }

    /// <returns>false when the pack was up to date</returns>
    public bool Write(IReadOnlyList<ContentFile> files, string version)
    {
        var digest = Fingerprint.Of([version, _builtIn.ToString(), .. files.SelectMany(f => (string[])[f.Path, f.ClassName, f.Key])]);
        if (File.Exists(_digestFile))
        {
            if (File.ReadAllText(_digestFile) == digest) return false;
            File.Delete(_digestFile);
        }

        // Both take seconds on one core, and need nothing of the pack.
        var served = Task.Run(() => WriteServerFiles(files));
        var breaches = Task.Run(() => new Contracts.ContractCheck(files).Breaches().ToList());
        var packed = Pack([.. files.Where(f => !f.IsForServer)], version);
        served.GetAwaiter().GetResult();
        var dependencies = new Dependencies(packed);
        if (breaches.GetAwaiter().GetResult() is [_, ..] found) throw new ContentException(string.Join('\n', found));
        var needed = dependencies.With(packed.Select(f => f.Path).Where(_builtIn.Match));
        var builtIn = packed.FindAll(f => needed.Contains(f.Path));
        WriteFile(Path.Combine(_output, "server", "Android", "catalog"), CatalogFile.Write(new CatalogBuilder(false).Build(packed, dependencies)));
        WriteFile(Path.Combine(_builtInAssets, "catalog"), CatalogFile.Write(new CatalogBuilder(true).Build(builtIn, dependencies)));
        Parallel.ForEach(builtIn, file => Copy(ServerFile(file), BuiltInFile(file)));
        WriteBuiltInSounds(files);
        WritePagePictures(files);
        RemoveStrangers(packed, builtIn);
        WriteFile(_digestFile, System.Text.Encoding.UTF8.GetBytes(digest));
        return true;
    }

    List<PackedFile> Pack(IReadOnlyList<ContentFile> files, string version)
    {
        var before = ReadNotes(version);
        var kept = files.Select(file => before.TryGetValue(file.Path, out var known) && known.Key == file.Key && known.ClassName == file.ClassName
            && IsWhole(known) ? known : null).ToArray();
        // A build that is cut off must leave no note about a file that it has written over.
        WriteNotes(version, kept);
        var packed = new PackedFile[files.Count];
        var faults = new ConcurrentBag<string>();
        var done = 0;
        using var progress = new Timer(_ => Console.WriteLine($"{done} of {files.Count} files"), null, _progressStep, _progressStep);
        var room = Environment.WorkingSet;
        using var tidying = new Timer(_ => Tidy(ref room), null, _tidyStep, _tidyStep);
        // One at a time: a card takes as long as a hundred icons, and neighbours cost alike.
        // The last paths and the largest batches are those that take longest, and would leave cores idle at the end.
        var batches = Enumerable.Range(0, files.Count).GroupBy(i => files[i].Batch ?? files[i].Path).Reverse()
            .OrderByDescending(batch => files[batch.First()].BeginsFirst).ThenByDescending(batch => Subject(files[batch.First()].Path))
            .ThenByDescending(static batch => batch.Count());
        var cores = new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount };
        Parallel.ForEach(Partitioner.Create(batches, EnumerablePartitionerOptions.NoBuffering), cores, batch =>
        {
            foreach (var i in batch)
            {
                var file = files[i];
                try
                {
                    packed[i] = kept[i] ?? Pack(file);
                }
                catch (Exception e)
                {
                    faults.Add(e is ContentException or Engine.Assets.TextFileException ? e.Message : $"{file.Path}: {e}");
                }
                Interlocked.Increment(ref done);
            }
        });
        WriteNotes(version, packed);
        if (!faults.IsEmpty) throw new ContentException(string.Join('\n', faults.Distinct().Order(StringComparer.Ordinal)));
        return [.. packed];
    }

    /// <summary>
    /// The number that comes first in a file's name is that of the hero on most large pictures. One after the other, these share a wardrobe and a statue,
    /// of which there is no room for all heroes at once. What has none may show many, and begins before them.
    /// </summary>
    static int Subject(string path) => FirstNumber().Match(Path.GetFileName(path)) is { Success: true } found ? int.Parse(found.ValueSpan) : int.MaxValue;

    [GeneratedRegex("(?<=_)[0-9]{4}")]
    private static partial Regex FirstNumber();

    /// <summary>The collector sees only the small handles of pictures, and would let gigabytes of them pile up. All painters wait for it.</summary>
    /// <param name="room">what the last time has left: as long as new pictures find theirs in it, there is nothing to do</param>
    static void Tidy(ref long room)
    {
        if (Environment.WorkingSet < room + GC.GetGCMemoryInfo().TotalAvailableMemoryBytes / 20) return;
        GC.Collect();
        // Pixels go with their finalizers, and the C library keeps their room until it is asked for it.
        GC.WaitForPendingFinalizers();
        Engine.Garbage.GiveBack();
        room = Environment.WorkingSet;
    }

    PackedFile Pack(ContentFile file)
    {
        var bytes = file.Read();
        if (bytes.Length == 0) throw new ContentException($"{file.Path}: is empty");
        var references = References.In(file, bytes);
        var archive = BundleArchive.Write([new BundleEntry(file.ClassName, Path.GetFileNameWithoutExtension(file.Path), bytes)],
            mayShrink: file.ClassName is not (ClassNames.Font or ClassNames.Picture));
        var packed = new PackedFile(file.Path, file.ClassName, file.Key, (uint)archive.Length, 0, references);
        if (packed.IsProtected) archive.AsSpan(0, BundleArchive.Signature.Length).Clear();
        packed = packed with { Checksum = HashCalculator.GetFnv64(archive) };
        WriteFile(ServerFile(packed), archive);
        return packed;
    }

    bool IsWhole(PackedFile file) => new FileInfo(ServerFile(file)) is { Exists: true } found && found.Length == file.Size;

    string ServerFile(PackedFile file) => Path.Combine(_assets, FileNameEncrypter.GetRename(file.CatalogPath, 2));

    string BuiltInFile(PackedFile file) => Path.Combine(_builtInAssets, BuiltInLoader.GetBuiltInPath($"Assets/{file.CatalogPath}"));

    void WriteNotes(string version, PackedFile?[] files) =>
        WriteFile(_notes, MemoryPackSerializer.Serialize(new PackNotes(version, [.. files.OfType<PackedFile>()])));

    Dictionary<string, PackedFile> ReadNotes(string version)
    {
        if (!File.Exists(_notes)) return [];
        try
        {
            var notes = MemoryPackSerializer.Deserialize<PackNotes>(File.ReadAllBytes(_notes));
            return notes?.Version == version ? notes.Files.ToDictionary(f => f.Path) : [];
        }
        catch (MemoryPackSerializationException)
        {
            return [];
        }
    }

    void WriteServerFiles(IReadOnlyList<ContentFile> files)
    {
        foreach (var file in files.Where(f => f.IsForServer)) WriteFile(Path.Combine(_output, file.Path), file.Read());
    }

    void WriteBuiltInSounds(IReadOnlyList<ContentFile> files)
    {
        foreach (var file in files)
            if (_builtInSounds.Match(file.Path))
                WriteFile(Path.Combine(_output, "builtin", file.Path["Application/Resource/CRI/".Length..^".bytes".Length]), file.Read());
    }

    void WritePagePictures(IReadOnlyList<ContentFile> files)
    {
        foreach (var file in files)
            if (_pagePictures.Match(file.Path))
                WriteFile(PagePicture(file.Path), file.Read());
    }

    string PagePicture(string path) => Path.Combine(_pages, Path.GetFileNameWithoutExtension(path) + ".jpg");

    void RemoveStrangers(List<PackedFile> packed, List<PackedFile> builtIn)
    {
        Remove(_assets, packed.Select(ServerFile));
        Remove(Path.Combine(_builtInAssets, "assets"), builtIn.Select(BuiltInFile));
        Remove(_pages, packed.Where(static file => _pagePictures.Match(file.Path)).Select(file => PagePicture(file.Path)));

        static void Remove(string folder, IEnumerable<string> wanted)
        {
            if (!Directory.Exists(folder)) return;
            var keep = wanted.Select(Path.GetFullPath).ToHashSet();
            foreach (var file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories))
                if (!keep.Contains(Path.GetFullPath(file)))
                    File.Delete(file);
        }
    }

    static void Copy(string from, string to)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(to)!);
        File.Copy(from, to, overwrite: true);
    }

    static void WriteFile(string path, byte[] bytes)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path, bytes);
    }
}
