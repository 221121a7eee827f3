/*
 * Holds a catalog's files as MemoryPack stores them, sorted into lists by kind, with the extension
 * and class names that files refer to by number. The fields carry the stored data and the ignored
 * properties only read them, so nothing is written twice. MemoryPack writes members in the order
 * of their declaration and without names, so moving a field changes the format while renaming one
 * does not.
 */
using MemoryPack;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Catalogs.Serializes;

[MemoryPackable]
public partial class FileMeta
{
    public string n = "";
    public byte e;
    public ushort d;
    public byte t;
    public ulong c;
    public uint s;
    public int l;

    [MemoryPackIgnore] public string Name => n;
    [MemoryPackIgnore] public byte ExtensionIndex => e;
    [MemoryPackIgnore] public ushort DirectoryIndex => d;
    [MemoryPackIgnore] public byte ClassTypeId => t;
    [MemoryPackIgnore] public ulong Checksum => c;
    [MemoryPackIgnore] public uint Size => s;
    [MemoryPackIgnore] public int LabelValue => l;

    public FileMeta Copy() => CopyTo(new FileMeta());

    /// <summary>
    /// Fills an object that the caller has made, so that DependencyFileMeta can reuse it for the
    /// inherited fields.
    /// </summary>
    protected T CopyTo<T>(T copy) where T : FileMeta
    {
        (copy.n, copy.e, copy.d, copy.t, copy.c, copy.s, copy.l) = (n, e, d, t, c, s, l);
        return copy;
    }
}

[MemoryPackable]
public sealed partial class DependencyFileMeta : FileMeta
{
    public List<uint> deps = [];

    [MemoryPackIgnore] public IReadOnlyList<uint> DependencyIndexes => deps;

    /// <summary>
    /// Hides the base method and does not override it: called through a FileMeta variable, Copy
    /// gives a plain FileMeta without deps. This is why FileGroup copies its two kinds of list with
    /// separate helpers.
    /// </summary>
    public new DependencyFileMeta Copy() => CopyTo(new DependencyFileMeta { deps = [.. deps] });
}

/// <summary>
/// Dependencies count through the five lists in the order raw, plain, protected, plain with needs, protected with needs.
/// </summary>
[MemoryPackable]
public sealed partial class FileGroup
{
    /// <summary>
    /// MemoryPack passes over fields that are not public unless they are marked to be included.
    /// </summary>
    [MemoryPackInclude] internal List<string> _exts = [];
    [MemoryPackInclude] internal List<FileMeta> _binarys = [];
    [MemoryPackInclude] internal List<FileMeta> _assets = [];
    [MemoryPackInclude] internal List<FileMeta> _protAssets = [];
    [MemoryPackInclude] internal List<DependencyFileMeta> _depends = [];
    [MemoryPackInclude] internal List<DependencyFileMeta> _protDepends = [];
    [MemoryPackInclude] internal List<string> _classTypeNames = [];

    [MemoryPackIgnore] public List<string> Extensions => _exts;
    [MemoryPackIgnore] public List<FileMeta> Binarys => _binarys;
    [MemoryPackIgnore] public List<FileMeta> Assets => _assets;
    [MemoryPackIgnore] public List<FileMeta> ProtectAssets => _protAssets;
    [MemoryPackIgnore] public List<DependencyFileMeta> DependencyAssets => _depends;
    [MemoryPackIgnore] public List<DependencyFileMeta> ProtectDependencyAssets => _protDepends;
    [MemoryPackIgnore] public List<string> ClassTypeNames => _classTypeNames;

    public FileGroup Copy() => new()
    {
        _exts = [.. _exts],
        _binarys = CopyFileMetas(_binarys),
        _assets = CopyFileMetas(_assets),
        _protAssets = CopyFileMetas(_protAssets),
        _depends = CopyDependencyFileMeta(_depends),
        _protDepends = CopyDependencyFileMeta(_protDepends),
        _classTypeNames = [.. _classTypeNames],
    };

    static List<FileMeta> CopyFileMetas(List<FileMeta> files) => files.ConvertAll(f => f.Copy());

    static List<DependencyFileMeta> CopyDependencyFileMeta(List<DependencyFileMeta> files) => files.ConvertAll(f => f.Copy());
}
