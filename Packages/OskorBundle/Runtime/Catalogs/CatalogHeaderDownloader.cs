/*
 * Asks the server for the first 512 bytes of its catalog, so that CatalogManager can compare build
 * dates before it fetches the whole. GetCatalogHeader runs the request as background work and
 * turns the expected failures into null. Cancellation is not among these and reaches the caller as
 * an exception.
 */
using Pelso.Engine;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Downloads;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Catalogs;

/// <summary>Fetches the first bytes of the server's catalog, which tell whether it is a new one.</summary>
public static class CatalogHeaderDownloader
{
    /// <returns>none when the server cannot be asked</returns>
    public static async Task<CatalogHeader?> GetCatalogHeader(CancellationToken token)
    {
        // The requester must have been set up before. Its flag is on just while the request runs.
        var requester = DownloadRequester.Instance!;
        requester.IsCatalogHeaderConnect = true;
        try
        {
            return await Work.Run(() => DownloadCatalogHeader(requester.Http, token), token);
        }
        catch (Exception e) when (e is HttpRequestException or TimeoutException or IOException or FormatException or UriFormatException
            or InvalidOperationException)
        {
            Logger.Warning($"CatalogHeader {(e is TimeoutException ? "Timeout" : "Error")} :{e.Message}");
            return null;
        }
        finally
        {
            // Also reset after a failure or a cancellation, or the requester would go on showing a
            // header request that has ended.
            requester.IsCatalogHeaderConnect = false;
        }
    }

    static async Task<CatalogHeader?> DownloadCatalogHeader(HttpClientCore http, CancellationToken token)
    {
        using var response = await http.Get(CatalogManager.CatalogUrl, 0, CatalogHeader.Size, token);
        if (!response.IsSuccessStatusCode)
        {
            Logger.Warning("CatalogHeader StatusCodeError :" + response.StatusCode);
            return null;
        }
        var bytes = new byte[CatalogHeader.Size];
        await using var body = await response.Content.ReadAsStreamAsync(token);
        // A single read may bring fewer bytes than asked for, so this one goes on until the buffer
        // is full or the stream ends. With false, an early end gives a short count instead of an
        // exception.
        var read = await http.InTime(t => body.ReadAtLeastAsync(bytes, bytes.Length, false, t).AsTask(), token);
        // GetCatalogHeader catches this and returns null, as for a server that doesn't answer.
        if (read < bytes.Length) throw new FormatException("the server's catalog is cut off");
        var header = CatalogHeader.ByteToStruct(bytes);
        // Formatting the date also tests it: a number that is no date throws FormatException here,
        // and no header is returned.
        Logger.Log("ServerのCatalogHeaderを取得. 作成日:" + header.BuildDateString);
        return header;
    }
}
