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
}
