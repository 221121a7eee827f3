/*
 * Builds the catalog that lists packed files, their folders and what they need. Build registers
 * the folders, describes each file in one of four lists, and then turns needed paths into
 * positions. Names, extensions and folders are stored once and referred to by their index, so each
 * dictionary must stay in step with its list. The lists keep growing with each call, so a builder
 * serves for one Build, and ContentPack makes a new one for each catalog.
 */
using System.Globalization;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Catalogs;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Catalogs.Serializes;

namespace Pelso.ContentBuild.Packing;

/// <summary>Writes the table of contents of a set of packed files.</summary>
public sealed class CatalogBuilder(bool isBuiltIn)
{
    const string CacheClearLabel = "OB_CacheClear";

    // The first download leaves it out, so that a cleared cache never has the player download again before the game begins.
    const string CacheClearFolder = "application/resource/gasha";

    // The game asks for these folders even while nothing lies in them.
    static readonly string[] _knownFolders =
    [
        "BG", "Banner", "CRI/BGM", "CRI/Movie", "CRI/SE", "CRI/Voice", "Carousel/Carousel01", "Event", "Font", "LoginBonus", "PanelChr",
        "PanelStory", "QuarvelEffect", "ScenarioData", "ServerData", "Shop", "Sns", "Spine/Effect", "Spine/StagingBackground", "StringTables",
        "Symbols", "System", "Timeline", "TorixPhoneData", "UI", "UI/Scene/Gasha/Img/IconGasha",
    ];

    readonly DirectoryGroup _directories = new();
    readonly Dictionary<string, ushort> _directoryNumbers = [];
    readonly Dictionary<string, ushort> _directoryNames = [];
    readonly Dictionary<string, byte> _extensions = [];
    readonly Dictionary<string, byte> _classNames = [];
    readonly FileGroup _group = new();

    /// <param name="files">in the order of their paths</param>
    public Catalog Build(IReadOnlyList<PackedFile> files, Dependencies dependencies)
    {
        // The root comes first and gets number 0, with an empty chain.
        AddDirectory("");
        foreach (var folder in _knownFolders) AddDirectory($"{ContentSources.ResourceFolder}/{folder}".ToLowerInvariant());
        AddDirectory("external");

        var positions = new Dictionary<string, uint>();
        var needing = new Dictionary<DependencyFileMeta, PackedFile>();
        // Positions count through the four lists as if they were one, so these passes must keep
        // the order of the lists. With three plain and two protected files, the first file that
        // has needs is number 5.
        foreach (var (hasNeeds, isProtected) in ((bool, bool)[])[(false, false), (false, true), (true, false), (true, true)])
            foreach (var file in files)
            {
                if (dependencies[file.Path].Count > 0 != hasNeeds || file.IsProtected != isProtected) continue;
                positions.Add(file.Path, (uint)positions.Count);
                if (!hasNeeds)
                {
                    (isProtected ? _group.ProtectAssets : _group.Assets).Add(Describe(file, new FileMeta()));
                    continue;
                }
                var meta = Describe(file, new DependencyFileMeta());
                (isProtected ? _group.ProtectDependencyAssets : _group.DependencyAssets).Add(meta);
                needing.Add(meta, file);
            }
        // Only now does each file have its position, as a file may need one that is listed later.
        // A needed path that is not among the files throws.
        foreach (var (meta, file) in needing)
            meta.deps = [.. dependencies[file.Path].Select(d => positions[d])];
        return new Catalog(DateOf(files, dependencies), [CacheClearLabel], _directories, _group);
    }

    // The game tells packs apart by their date alone, so the date is a digest of everything that the catalog lists.
    static ulong DateOf(IReadOnlyList<PackedFile> files, Dependencies dependencies)
    {
        var entries = files.Select(f => $"{f.CatalogPath} {f.ClassName} {f.Size} {f.Checksum} {string.Join(' ', dependencies[f.Path])}");
        var text = string.Join('\n', entries.Prepend(CacheClearFolder));
        var digest = HashCalculator.GetFnv64(System.Text.Encoding.UTF8.GetBytes(text));
        const ulong seconds = 100UL * 365 * 24 * 3600;
        // The remainder keeps the date within 36,500 days from 2000. A digest of 86,461 is one day
        // and 61 seconds, which gives 20000102000101.
        var date = new DateTime(2000, 1, 1).AddSeconds(digest % seconds);
        return ulong.Parse(date.ToString("yyyyMMddHHmmss", CultureInfo.InvariantCulture), CultureInfo.InvariantCulture);
    }

    /// <summary>
    /// Splits at the last slash and the last dot: a/b.usm.bytes gives folder a, name b.usm and
    /// extension bytes. A path without a dot throws.
    /// </summary>
    T Describe<T>(PackedFile file, T meta) where T : FileMeta
    {
        var path = file.CatalogPath;
        var slash = path.LastIndexOf('/');
        var dot = path.LastIndexOf('.');
        meta.n = path[(slash + 1)..dot];
        meta.e = Number(_extensions, _group.Extensions, path[(dot + 1)..]);
        meta.d = AddDirectory(slash < 0 ? "" : path[..slash]);
        meta.t = Number(_classNames, _group.ClassTypeNames, file.ClassName);
        // The date is still made from the real checksums, so changed bytes show in a built-in
        // catalog too.
        meta.c = isBuiltIn ? 0 : file.Checksum;
        meta.s = file.Size;
        return meta;
    }

    static byte Number(Dictionary<string, byte> numbers, List<string> list, string word)
    {
        if (!numbers.TryGetValue(word, out var number))
        {
            // The count before adding is the new word's index. A 257th word does not fit a byte
            // and throws instead of wrapping round to 0.
            numbers[word] = number = checked((byte)list.Count);
            list.Add(word);
        }
        return number;
    }

    /// <summary>
    /// Returns the folder's index in paths and adds missing parents first. After the root, a gets
    /// chain [0] and number 1, and a/b gets chain [0, 1] and number 2.
    /// </summary>
    ushort AddDirectory(string path)
    {
        if (_directoryNumbers.TryGetValue(path, out var number)) return number;
        var chain = new DirectoryPath();
        if (path.Length > 0)
        {
            var slash = path.LastIndexOf('/');
            var parent = AddDirectory(slash < 0 ? "" : path[..slash]);
            var name = path[(slash + 1)..];
            // Folders with the same last name share one entry in names, wherever they lie.
            if (!_directoryNames.TryGetValue(name, out var nameNumber))
            {
                _directoryNames[name] = nameNumber = checked((ushort)_directories.names.Count);
                _directories.names.Add(name);
            }
            chain.ids = [.. _directories.paths[parent].ids, checked((ushort)_directories.dirs.Count)];
            // The whole path is compared, so folders below the labelled one get 0.
            _directories.dirs.Add(new DirectoryMeta { name = nameNumber, label = path == CacheClearFolder ? 1 : 0 });
        }
        _directoryNumbers[path] = number = checked((ushort)_directories.paths.Count);
        _directories.paths.Add(chain);
        return number;
    }
}
