/*
 * Measures a deck by looking at which of its files exist. DownloadRequester calls Update in its
 * frames, which counts the files anew, adds the bytes still on their way and tells the listeners.
 */
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Storage;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Downloads;

public interface IDownloadDeckProgress
{
    /// <summary>
    /// An empty deck counts as finished, which also avoids dividing by zero.
    /// </summary>
    float Progress => TotalSize == 0 ? 1 : (float)((double)FinishSize / TotalSize);
    ulong FinishSize { get; }
    ulong TotalSize { get; }
    int FinishCount { get; }
    int TotalCount { get; }
}

/// <summary>The files that a screen needs and that were missing when the deck was made, and how far their download has come.</summary>
public sealed class DownloadDeckProgress(IReadOnlyList<IFile> files) : IDownloadDeckProgress
{
    public event Action<IDownloadDeckProgress, IDownloadSpeed?>? DownloadProgressListener;

    public IReadOnlyList<IFile> Files => files;
    public ulong FinishSize { get; private set; }
    public ulong TotalSize { get; } = (ulong)files.Sum(f => f.Length);
    public int FinishCount { get; private set; }
    public int TotalCount => files.Count;

    /// <summary>What is still missing now.</summary>
    public void GetDownloadSizeAndCount(out ulong size, out int count)
    {
        var missing = files.Where(f => !f.Exists).ToArray();
        (size, count) = ((ulong)missing.Sum(f => f.Length), missing.Length);
    }

    internal void Update(ulong sizeInFlight, IDownloadSpeed? speed)
    {
        var present = files.Where(f => f.Exists).ToArray();
        FinishCount = present.Length;
        // The bytes in flight are those of all downloads, not just this deck's, hence the cap:
        // with 60 of 100 present and 70 in flight, the result is 100.
        FinishSize = Math.Min(TotalSize, (ulong)present.Sum(f => f.Length) + sizeInFlight);
        DownloadProgressListener?.Invoke(this, speed);
    }
}
