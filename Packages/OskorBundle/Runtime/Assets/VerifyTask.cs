namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Assets;

/// <summary>Tells whether a file is the one that the catalog means.</summary>
public static class VerifyTask
{
    public static bool CheckFile(string path, uint size, ulong checksum)
    {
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
