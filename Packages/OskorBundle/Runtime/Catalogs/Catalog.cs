/*
 * Holds what a content pack consists of: build date, label names, folders and files. MemoryPack
 * stores the private fields, and the properties only give read access to them. The groups refer to
 * labels and folders by number, so the parts of one catalog belong together and are replaced
 * together.
 */
using System.Globalization;
using MemoryPack;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Catalogs.Serializes;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Catalogs;

/// <summary>The table of contents of one content pack.</summary>
[MemoryPackable]
public sealed partial class Catalog
{
    /// <summary>
    /// Goes into the file's header, and CatalogLoader refuses a file with another number before it
    /// deserializes anything.
    /// </summary>
    public const int ClassVersion = 2;

    /// <summary>
    /// MemoryPack writes these fields in the order of their declaration and without names. Moving,
    /// adding or retyping one changes the format, which calls for a new ClassVersion.
    /// </summary>
    [MemoryPackInclude] ulong _date;
    [MemoryPackInclude] List<string> _labels = [];
    [MemoryPackInclude] DirectoryGroup _directoryGroup = new();
    [MemoryPackInclude] FileGroup _fileGroup = new();

    [MemoryPackConstructor]
    public Catalog()
    {
    }

    /// <summary>
    /// The labels are copied, but the two groups are taken as they are and stay shared with the
    /// caller.
    /// </summary>
    public Catalog(ulong date, IEnumerable<string> labels, DirectoryGroup directories, FileGroup files)
    {
        _date = date;
        _labels = [.. labels];
        _directoryGroup = directories;
        _fileGroup = files;
    }

    [MemoryPackIgnore] public ulong BuildDate => _date;
    /// <summary>
    /// Throws for a catalog made with the empty constructor, as its date of 0 is no date. A date
    /// such as 20240131093000 reads "2024/01/31_09:30:00".
    /// </summary>
    [MemoryPackIgnore] public string BuildDateString => BuildDateToString(_date);
    [MemoryPackIgnore] public IReadOnlyList<string> LabelNames => _labels;
    [MemoryPackIgnore] public DirectoryGroup DirectoryGroup => _directoryGroup;
    [MemoryPackIgnore] public FileGroup FileGroup => _fileGroup;

    /// <exception cref="FormatException">the digits are no date and time</exception>
    public static string BuildDateToString(ulong buildDate) => DateTime
        .ParseExact(buildDate.ToString(CultureInfo.InvariantCulture), "yyyyMMddHHmmss", CultureInfo.InvariantCulture)
        .ToString("yyyy/MM/dd_HH:mm:ss", CultureInfo.InvariantCulture);

    public void CopyFrom(Catalog catalog)
    {
        _date = catalog._date;
        _labels = [.. catalog._labels];
        _directoryGroup = catalog._directoryGroup.Copy();
        _fileGroup = catalog._fileGroup.Copy();
    }
}
