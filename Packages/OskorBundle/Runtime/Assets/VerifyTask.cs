namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Assets;

/// <summary>Tells whether a file is the one that the catalog means.</summary>
public static class VerifyTask
{
    /// <summary>Vouches for a file of that size and checksum, so that it isn't read. For whoever starts game after game on the same files.</summary>
    public static Func<string, uint, ulong, bool>? IsKnown { get; set; }

    public static bool CheckFile(string path, uint size, ulong checksum)
    {
        if (IsKnown?.Invoke(path, size, checksum) == true) return true;
        if (!File.Exists(path)) return false;
        try
        {
            using var file = File.OpenRead(path);
            if (file.Length != size)
            {
                Logger.Warning($"Verify Size NG (size:{size} now:{file.Length}) {path}");
                return false;
            }
            if (HashCalculator.GetFnv64(file, 0) == checksum) return true;
        }
        catch (IOException)
        {
        }
        Logger.Warning("Verify Checksum NG: " + path);
        return false;
    }
}
