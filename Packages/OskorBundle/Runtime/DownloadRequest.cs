using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Downloads;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;

/// <summary>Stands for one file that somebody asked for, from the asking to the end of its download.</summary>
public class DownloadRequest
{
    public enum Result
    {
        InProgress,
        Success,
        StorageSpaceError,
        FileNotFoundError,
        NetworkError,
        TimeOutError,
        Cancel,
        FileVerifyError,
        CatalogError,
    }

    readonly TaskCompletionSource _done = new();
    int _result;

    public DownloadRequest(string url, Result result = Result.InProgress)
    {
        Url = url;
        if (result != Result.InProgress) Finish(result);
    }

    public string Url { get; }

    /// <summary>How far the file itself has come.</summary>
    public FileProperty FileProperty { get; } = new();

    /// <summary>The result of the file itself, whatever becomes of those that it needs.</summary>
    public Result ResultTypeSelf => (Result)Volatile.Read(ref _result);

    public virtual Result ResultType => ResultTypeSelf;
    public virtual bool IsDone => ResultTypeSelf != Result.InProgress;
    public bool IsError => ResultType != Result.Success;

    /// <summary>The network failed, which another attempt may mend.</summary>
    public bool IsRetryError => ResultType is Result.NetworkError or Result.TimeOutError;

    internal Task EndSelf => _done.Task;
    protected virtual Task End => EndSelf;

    public async Task Wait(CancellationToken token)
    {
        if (IsDone) return;
        await End.WaitAsync(token);
        // Whoever asks again at once must not do so in the middle of the requester's cancelling.
        await Task.Yield();
    }

    /// <returns>false when it had ended before: the first result stays</returns>
    internal bool Finish(Result result)
    {
        if (Interlocked.CompareExchange(ref _result, (int)result, (int)Result.InProgress) != (int)Result.InProgress) return false;
        _done.SetResult();
        return true;
    }
}

/// <summary>The request of an asset, which is done when those of all that it needs, near or far, are done as well.</summary>
public sealed class DownloadAssetRequest(string url, IReadOnlyList<DownloadRequest> dependencyRequests,
    DownloadRequest.Result result = DownloadRequest.Result.InProgress)
    : DownloadRequest(url, result)
{
    public override bool IsDone => base.IsDone && dependencyRequests.All(r => r.ResultTypeSelf != Result.InProgress);

    public override Result ResultType
    {
        get
        {
            var results = dependencyRequests.Select(r => r.ResultTypeSelf).Prepend(ResultTypeSelf).ToArray();
            if (results.Contains(Result.StorageSpaceError)) return Result.StorageSpaceError;
            foreach (var found in results)
                if (found is not (Result.Success or Result.Cancel)) return found;
            return results.Contains(Result.Cancel) ? Result.Cancel : Result.Success;
        }
    }

    protected override Task End => Task.WhenAll(dependencyRequests.Select(r => r.EndSelf).Prepend(EndSelf));
}
