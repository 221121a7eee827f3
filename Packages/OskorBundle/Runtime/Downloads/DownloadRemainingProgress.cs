namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Downloads;

public interface IDownloadRemainingProgress
{
    ulong FinishSize { get; }
    ulong RemainingSize { get; }
}

/// <summary>Of all files that are on their way: what is written of them, and their whole size.</summary>
public sealed record DownloadRemainingProgress(ulong FinishSize, ulong RemainingSize, int RemainingCount) : IDownloadRemainingProgress;
