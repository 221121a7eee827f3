namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Downloads;

/// <summary>How far one file has come.</summary>
public sealed class FileProperty
{
    ulong writtenSize;

    public ulong Size { get; internal set; }

    public ulong WrittenSize
    {
        get => Volatile.Read(ref writtenSize);
        internal set => Volatile.Write(ref writtenSize, value);
    }

    /// <summary>From 0 to 1; 0 while the size is not known.</summary>
    public float Progress => Size == 0 ? 0 : (float)((double)WrittenSize / Size);
}
