namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;

/// <summary>Where downloaded and built-in data lie. The program names its folders once, before the first load.</summary>
public static class PathGetter
{
    public const string PathBuiltInHierarchy = "OBBuiltIn/Android/OBFiles";

    public static string StreamingAssets { get; private set; } = "";
    public static string Private { get; private set; } = "";
    public static string Cache { get; private set; } = "";
    public static string PathBuiltIn => $"{StreamingAssets}/{PathBuiltInHierarchy}";

    public static void SetFolders(string streamingAssets, string files, string cache) =>
        (StreamingAssets, Private, Cache) = (streamingAssets, files + "/OBFiles", cache + "/OBFiles");

    /// <returns>free bytes where downloads go, negative when that cannot be told</returns>
    public static long GetStorageEmpty()
    {
        try
        {
            return new DriveInfo(Path.GetFullPath(Private)).AvailableFreeSpace;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or ArgumentException)
        {
            return -1;
        }
    }
}
