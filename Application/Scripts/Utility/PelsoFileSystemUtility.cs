using System.ComponentModel;

namespace Pelso.Utility;

/// <summary>The game's four folders, and files in them.</summary>
public static class PelsoFileSystemUtility
{
    public enum PathType
    {
        /// <summary>The program's own folder.</summary>
        Root = 1,
        /// <summary>What ships with the program, not to be written.</summary>
        Local,
        /// <summary>What the program keeps from one run to the next.</summary>
        Secret,
        /// <summary>What may be thrown away at any time.</summary>
        Cache,
    }

    public static string RootPath { get; private set; } = AppContext.BaseDirectory.TrimEnd('/', '\\');
    public static string LocalPath { get; private set; } = RootPath;
    public static string SecretPath { get; private set; } =
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Pelso");
    public static string CachePath { get; private set; } = Path.Combine(Path.GetTempPath(), "Pelso");

    /// <summary>Reads what ships with the program from another folder than the program's own.</summary>
    public static void UseContentFolder(string folder) => LocalPath = Path.GetFullPath(folder);

    /// <summary>Keeps everything that is written under one folder, as a run with its own save does.</summary>
    public static void UseDataFolder(string folder)
    {
        folder = Path.GetFullPath(folder);
        SecretPath = Path.Combine(folder, "files");
        CachePath = Path.Combine(folder, "cache");
    }

    public static string GetFullPath(string path, PathType filePathType) => filePathType switch
    {
        PathType.Root => RootPath,
        PathType.Local => LocalPath,
        PathType.Secret => SecretPath,
        PathType.Cache => CachePath,
        _ => throw new InvalidEnumArgumentException(nameof(filePathType), (int)filePathType, typeof(PathType)),
    } + "/" + path;

    public static bool Exists(string fullPath) => File.Exists(fullPath);
    public static bool Exists(string path, PathType pathType) => Exists(GetFullPath(path, pathType));

    public static PelsoDirectoryInfo? CreateDirectory(string fullPath)
    {
        var directory = Try(() => new PelsoDirectoryInfo(fullPath));
        directory?.Create();
        return directory;
    }

    public static PelsoDirectoryInfo? CreateDirectory(string path, PathType pathType) => CreateDirectory(GetFullPath(path, pathType));

    public static PelsoFileInfo? CreateFile(string fullPath)
    {
        var file = Try(() => new PelsoFileInfo(fullPath));
        file?.Create();
        return file;
    }

    public static PelsoFileInfo? CreateFile(string path, PathType pathType) => CreateFile(GetFullPath(path, pathType));

    /// <summary>Never fails; <see cref="Exists(string)"/> tells whether the file is gone.</summary>
    public static void DeleteFile(string fullPath) => Try(() =>
    {
        var file = new FileInfo(fullPath);
        if (!file.Exists) return;
        if (file.IsReadOnly) file.Attributes = FileAttributes.Normal;
        file.Delete();
    });

    public static void DeleteFile(string path, PathType pathType) => DeleteFile(GetFullPath(path, pathType));

    /// <summary>None when the work fails for a reason that lies in the file system.</summary>
    internal static T? Try<T>(Func<T?> work) where T : class
    {
        try { return work(); }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or ArgumentException or NotSupportedException) { return null; }
    }

    internal static bool Try(Action work) => Try<object>(() =>
    {
        work();
        return work;
    }) != null;
}
