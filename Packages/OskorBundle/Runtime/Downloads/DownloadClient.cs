using System.Buffers;
using System.Collections.Concurrent;
using System.Net;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Assets;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Common;
using static Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.DownloadRequest;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Downloads;

/// <summary>
/// Fetches one file. It grows beside its place, under a name of its own, and moves there when it is whole;
/// what a broken transfer leaves is where the next one goes on.
/// </summary>
public sealed class DownloadClient : IDisposable
{
    const int DiskFullOnUnix = 28, DiskFullOnWindows = unchecked((int)0x80070070);

    /// <summary>Who writes a file now. A cancelled transfer is over for its caller before it has let go of the file.</summary>
    static readonly ConcurrentDictionary<string, Task> Writing = [];

    readonly string _fullPath;
    readonly Asset? _asset;
    // Never disposed: the transfer may only begin on its thread when the client has been let go.
    readonly CancellationTokenSource _cancelled = new();
    readonly CancellationTokenAccessCountEventer _cancellationTokenAccessCountEventer;

    /// <param name="asset">what the catalog knows of the file; without it only the announced length counts</param>
    public DownloadClient(string path, string fullPath, DownloadRequest request, Asset? asset)
    {
        (Path, _fullPath, Request, _asset) = (path, fullPath, request, asset);
        request.FileProperty.Size = asset?.SizeByte ?? 0;
        _cancellationTokenAccessCountEventer = new(Cancel);
    }

    public string Path { get; }
    public DownloadRequest Request { get; }
    public FileProperty FileProperty => Request.FileProperty;
    public bool IsStart { get; private set; }
    public Result Result => Request.ResultTypeSelf;
    public bool IsDone => Result != Result.InProgress;
    public bool IsConnect => IsStart && !IsDone;
    public bool IsError => Result is not (Result.InProgress or Result.Success or Result.Cancel);

    public void AddToken(CancellationToken token) => _cancellationTokenAccessCountEventer.Add(token);

    public void StartEnable() => IsStart = true;

    public void Cancel()
    {
        _cancelled.Cancel();
        Finish(Result.Cancel);
    }

    /// <summary>The whole transfer, on any thread; its outcome is the request's result.</summary>
    public async Task Download(HttpClientCore http)
    {
        var ended = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        while (Writing.GetOrAdd(_fullPath, ended.Task) is var writer && writer != ended.Task) await writer;
        try
        {
            Finish(await Transfer(http, _cancelled.Token));
        }
        catch (Exception e)
        {
            if (!IsDone) Finish(GetResultType(e));
        }
        finally
        {
            Writing.TryRemove(_fullPath, out _);
            ended.SetResult();
        }
    }

    public void Dispose() => _cancellationTokenAccessCountEventer.Dispose();

    static Result GetResultType(Exception failure)
    {
        Logger.Warning($"{failure.GetType().Name} {failure.Message}");
        return failure switch
        {
            OperationCanceledException => Result.Cancel,
            TimeoutException => Result.TimeOutError,
            IOException { HResult: DiskFullOnUnix or DiskFullOnWindows } => Result.StorageSpaceError,
            IOException or UnauthorizedAccessException => DownloadRequester.IsStorageSpace(4096) ? Result.FileNotFoundError : Result.StorageSpaceError,
            _ => Result.NetworkError,
        };
    }

    async Task<Result> Transfer(HttpClientCore http, CancellationToken token)
    {
        var part = _asset?.PartPath ?? _fullPath + ".part";
        System.IO.Directory.CreateDirectory(System.IO.Path.GetDirectoryName(_fullPath)!);
        var have = _asset != null && File.Exists(part) ? new FileInfo(part).Length : 0;
        // Servers refuse every range of a file without bytes.
        if (_asset is { SizeByte: 0 }) File.WriteAllBytes(part, []);
        else if ((ulong)have < FileProperty.Size || _asset == null)
        {
            using var response = await http.Get(Request.Url, have, null, token);
            if (response.StatusCode == HttpStatusCode.RequestedRangeNotSatisfiable) File.Delete(part);
            if (!response.IsSuccessStatusCode || response.Content.Headers.ContentLength is not { } announced) return Result.NetworkError;
            if (response.StatusCode != HttpStatusCode.PartialContent || response.Content.Headers.ContentRange?.From != have) have = 0;
            // Some other page in its place must not cost what has come so far.
            if (_asset != null && have + announced != _asset.SizeByte) return Result.FileVerifyError;
            FileProperty.Size = (ulong)(have + announced);
            if (await Write(http, response, part, have, token) != (ulong)announced) return Result.NetworkError;
        }
        if (_asset?.IsWhole(part) == false)
        {
            File.Delete(part);
            return Result.FileVerifyError;
        }
        token.ThrowIfCancellationRequested();
        File.Move(part, _fullPath, overwrite: true);
        _asset?.SetDownloaded();
        return Result.Success;
    }

    async Task<ulong> Write(HttpClientCore http, HttpResponseMessage response, string part, long from, CancellationToken token)
    {
        var buffer = ArrayPool<byte>.Shared.Rent(1 << 16);
        try
        {
            await using var body = await response.Content.ReadAsStreamAsync(token);
            await using var file = new FileStream(part, from > 0 ? FileMode.Append : FileMode.Create, FileAccess.Write, FileShare.None, 0);
            FileProperty.WrittenSize = (ulong)from;
            while (await Read(body) is var read and > 0)
            {
                await file.WriteAsync(buffer.AsMemory(0, read), token);
                FileProperty.WrittenSize += (ulong)read;
            }
            return FileProperty.WrittenSize - (ulong)from;
        }
        finally
        {
            ArrayPool<byte>.Shared.Return(buffer);
        }

        // A connection that breaks while the body comes looks like a fault of the disk otherwise.
        async Task<int> Read(Stream body)
        {
            try
            {
                return await http.InTime(t => body.ReadAsync(buffer, t).AsTask(), token);
            }
            catch (IOException e)
            {
                throw new HttpRequestException(e.Message, e);
            }
        }
    }

    void Finish(Result result)
    {
        // One failure cancels a whole deck, and those that were still waiting would bury it in the log.
        if (!Request.Finish(result) || !IsStart) return;
        if (result == Result.Success) Logger.Log("Download成功 " + Path);
        else Logger.Warning(result == Result.Cancel ? "Downloadキャンセル " + Path : $"Downloadエラー {result} {Path}");
    }
}
