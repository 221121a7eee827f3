/*
 * Holds a catalog's folders as MemoryPack writes and reads them, flattened into lists that point
 * at each other by index: a path holds places in dirs, and each of those holds the place of its
 * name in names. The numbers are not checked here but when DirectoryTree follows them.
 */
using MemoryPack;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Catalogs.Serializes;

[MemoryPackable]
public sealed partial class DirectoryMeta
{
    public ushort name;
    public int label;

    [MemoryPackIgnore] public ushort NameIndex => name;
    [MemoryPackIgnore] public int LabelValue => label;

    public DirectoryMeta Copy() => new() { name = name, label = label };
}

/// <summary>The way from the top to one directory, as places in <see cref="DirectoryGroup.Directories"/>; the root's is empty.</summary>
[MemoryPackable]
public sealed partial class DirectoryPath
{
    public List<ushort> ids = [];

    [MemoryPackIgnore] public IReadOnlyList<ushort> Indexes => ids;

    public DirectoryPath Copy() => new() { ids = [.. ids] };
}

[MemoryPackable]
public sealed partial class DirectoryGroup
{
    public List<string> names = [];
    public List<DirectoryMeta> dirs = [];
    public List<DirectoryPath> paths = [];

    [MemoryPackIgnore] public IReadOnlyList<string> Names => names;
    [MemoryPackIgnore] public IReadOnlyList<DirectoryMeta> Directories => dirs;
    [MemoryPackIgnore] public IReadOnlyList<DirectoryPath> Paths => paths;

    /// <summary>
    /// Copies the metas and paths one by one, since both can be changed; the strings cannot, so the
    /// new list may share them.
    /// </summary>
    public DirectoryGroup Copy() => new()
    {
        names = [.. names],
        dirs = dirs.ConvertAll(d => d.Copy()),
        paths = paths.ConvertAll(p => p.Copy()),
    };
}
