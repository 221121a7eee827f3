using MemoryPack;

namespace Pelso.ContentBuild.Packing;

/// <summary>What is known of a file that lies in the pack, kept so that an unchanged one need not be read again.</summary>
[MemoryPackable]
public sealed partial record PackedFile(string Path, string ClassName, string Key, uint Size, ulong Checksum, IReadOnlyList<string> References)
{
    [MemoryPackIgnore] public string CatalogPath => Path.ToLowerInvariant();

    [MemoryPackIgnore] public bool IsProtected => CatalogPath.StartsWith("application/resource/scenariodata/", StringComparison.Ordinal);
}

[MemoryPackable]
public sealed partial record PackNotes(string Version, IReadOnlyList<PackedFile> Files);
