/*
 * Wraps a DirectoryInfo so that creating and moving run through Try, which swallows file system
 * failures, while deleting and listing let them through.
 */
using static Pelso.Utility.PelsoFileSystemUtility;

namespace Pelso.Utility;

/// <summary>A folder, there or not.</summary>
public sealed class PelsoDirectoryInfo(DirectoryInfo directoryInfo)
{
    readonly DirectoryInfo _directoryInfo = directoryInfo;

    public PelsoDirectoryInfo(string path) : this(new DirectoryInfo(path)) { }

    public bool Exists => _directoryInfo.Exists;
    public string Name => _directoryInfo.Name;
    public string FullName => _directoryInfo.FullName;
    public PelsoDirectoryInfo? Parent => _directoryInfo.Parent is { } parent ? new(parent) : null;

    /// <summary>
    /// Hands out the wrapped object itself, so a change made through it shows here too.
    /// </summary>
    public static implicit operator DirectoryInfo(PelsoDirectoryInfo directory) => directory._directoryInfo;
    public static implicit operator PelsoDirectoryInfo(DirectoryInfo directory) => new(directory);

    public void Create()
    {
        // The outcome of Try is dropped; after the refresh, Exists tells whether the folder is
        // there.
        Try(_directoryInfo.Create);
        _directoryInfo.Refresh();
    }

    public PelsoDirectoryInfo? CreateSubDirectory(string path) => Try(() => new PelsoDirectoryInfo(_directoryInfo.CreateSubdirectory(path)));

    /// <summary>Only an empty folder goes without <paramref name="recursive"/>.</summary>
    public void Delete(bool recursive = false) => _directoryInfo.Delete(recursive);

    /// <summary>
    /// Lists the folder's own level only, and throws when the folder is missing.
    /// </summary>
    public PelsoDirectoryInfo[] GetDirectories(string searchPattern = "*") =>
        [.. _directoryInfo.GetDirectories(searchPattern).Select(static directory => new PelsoDirectoryInfo(directory))];

    public PelsoFileInfo[] GetFiles(string searchPattern = "*") =>
        [.. _directoryInfo.GetFiles(searchPattern).Select(static file => new PelsoFileInfo(file))];

    /// <summary>
    /// A failed move is swallowed and leaves the caller no sign.
    /// </summary>
    public void MoveTo(string destDirName) => Try(() => _directoryInfo.MoveTo(destDirName));
}
