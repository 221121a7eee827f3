/*
 * Runs a local HTTP server whose answers can be spoilt one by one. Serve accepts requests in the
 * background and hands each to Answer on a task of its own, so one left open does not hold up
 * others. Answer notes the request, takes the next entry of Troubles and replies from Files; tests
 * fill and read these from another thread, hence the concurrent collections.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;

namespace Pelso.Packages.Tests.Bundle;

enum Trouble { None, CutOff, WrongBytes, ServerError, NotFound, Silence, SilenceInTheMiddle, NoLength, NoRanges, OtherPage }

/// <summary>Serves files from memory, and does so badly when told to.</summary>
sealed class ContentServer : IDisposable
{
    readonly HttpListener _listener = new();
    public ContentServer()
    {
        // Port 0 lets the system choose a free port. The probe has to be closed before the
        // listener can take the same one.
        using (var probe = new TcpListener(IPAddress.Loopback, 0))
        {
            probe.Start();
            Url = $"http://127.0.0.1:{((IPEndPoint)probe.LocalEndpoint).Port}";
        }
        _listener.Prefixes.Add(Url + "/");
        _listener.Start();
        // On the thread of the game it would only answer between its frames.
        Task.Run(Serve);
    }

    public string Url { get; }
    public ConcurrentDictionary<string, byte[]> Files { get; } = [];

    /// <summary>What goes wrong with the next answers, one after the other.</summary>
    public ConcurrentQueue<Trouble> Troubles { get; } = [];

    /// <summary>The paths asked for, with the byte from which on.</summary>
    public ConcurrentQueue<(string Path, long From)> Asked { get; } = [];

    /// <summary>What happens on the other side while the server says no more.</summary>
    public Action OnSilence { get; set; } = static () => { };

    public void Dispose() => _listener.Close();

    async Task Serve()
    {
        while (_listener.IsListening)
        {
            HttpListenerContext context;
            try { context = await _listener.GetContextAsync(); }
            catch (Exception e) when (e is HttpListenerException or ObjectDisposedException) { return; }
            _ = Task.Run(() =>
            {
                try { Answer(context); }
                catch (Exception e) when (e is HttpListenerException or ObjectDisposedException or InvalidOperationException) { }
            });
        }
    }

    void Answer(HttpListenerContext context)
    {
        var path = context.Request.Url!.AbsolutePath;
        // The request must have a Range header: "bytes=500-" gives 500.
        var from = long.Parse(context.Request.Headers["Range"]!["bytes=".Length..].Split('-')[0]);
        Asked.Enqueue((path, from));
        // One trouble is used up by each request, even if its path is unknown.
        var trouble = Troubles.TryDequeue(out var next) ? next : Trouble.None;
        var response = context.Response;
        if (!Files.TryGetValue(path, out var file) || trouble is Trouble.NotFound or Trouble.ServerError)
        {
            response.StatusCode = trouble == Trouble.ServerError ? 503 : 404;
            response.Close();
            return;
        }
        if (trouble == Trouble.Silence)
        {
            // The response is left open on purpose, so the other side waits until its time runs
            // out.
            OnSilence();
            return;
        }
        if (trouble == Trouble.OtherPage) file = "<html>"u8.ToArray();
        // Starts from the beginning with status 200, whatever byte was asked for.
        if (trouble is Trouble.NoRanges or Trouble.OtherPage) from = 0;
        // Also meets an empty file asked for from 0. Past this point the body has at least one
        // byte.
        if (from >= file.Length)
        {
            response.StatusCode = 416;
            response.Close();
            return;
        }
        var body = file.AsSpan((int)from).ToArray();
        // Changes the copy, so the file in Files stays whole for the next request.
        if (trouble == Trouble.WrongBytes) body[^1]++;
        if (from > 0)
        {
            response.StatusCode = 206;
            // From 500 of 1000 bytes this reads "bytes 500-999/1000".
            response.Headers["Content-Range"] = $"bytes {from}-{file.Length - 1}/{file.Length}";
        }
        if (trouble == Trouble.NoLength) response.SendChunked = true;
        else response.ContentLength64 = body.Length;
        // The announced length stays that of the whole body: of 1000 bytes 500 are sent, then the
        // connection breaks or goes quiet.
        var length = trouble is Trouble.CutOff or Trouble.SilenceInTheMiddle ? body.Length / 2 : body.Length;
        response.OutputStream.Write(body, 0, length);
        response.OutputStream.Flush();
        if (trouble == Trouble.CutOff) response.Abort();
        else if (trouble == Trouble.SilenceInTheMiddle) OnSilence();
        else response.Close();
    }
}
