using Api.AppSystem.Classes;
using Microsoft.AspNetCore.Server.Kestrel.Core;
using Microsoft.Extensions.FileProviders;
using Pelso.Server.Pages;
using Pelso.ServerData;

namespace Pelso.Server;

/// <summary>The game's server on the loopback address: the API, the content to download and the pages it links to.</summary>
public sealed class LocalServer : IAsyncDisposable
{
    const int LongestBody = 1 << 20;

    readonly WebApplication _app;
    readonly GameServer _game;
    readonly IDisposable _folderLock;
    readonly Task _copying;

    LocalServer(WebApplication app, GameServer game, IDisposable folderLock)
    {
        _folderLock = folderLock;
        _app = app;
        _game = game;
        _copying = Task.Run(KeepCopy);
    }

    public GameServer Game => _game;
    public Uri Address { get; private set; } = null!;

    /// <summary>A change counts from the next request on.</summary>
    public Admission Admission
    {
        get => _game.Admission;
        set => _game.Admission = value;
    }

    /// <exception cref="StartFailure">a folder, a file or the port cannot be used</exception>
    public static async Task<LocalServer> StartAsync(ServerOptions options)
    {
        var folderLock = FolderLock.Take(options.DataFolder);
        GameServer? game = null;
        try
        {
            var worldFile = Path.Combine(options.ContentFolder, "world.bytes");
            var world = StartFailure.Guard(worldFile, () => GameWorld.Load(worldFile));
            game = StartFailure.Guard(Path.Combine(options.DataFolder, "server.sqlite"), () => new GameServer(options, world));
            return await Listen(options, game, folderLock);
        }
        catch (Exception fault)
        {
            game?.Dispose();
            folderLock.Dispose();
            if (fault is IOException or System.Net.Sockets.SocketException) throw new StartFailure($"port {options.Port}", fault.Message);
            throw;
        }
    }

    static async Task<LocalServer> Listen(ServerOptions options, GameServer game, IDisposable folderLock)
    {
        // The fuller builders read settings from the working folder and watch everything below it.
        var builder = WebApplication.CreateEmptyBuilder(new());
        builder.Services.AddRoutingCore();
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel =>
        {
            kestrel.Listen(System.Net.IPAddress.Loopback, options.Port, static listen => listen.Protocols = HttpProtocols.Http1);
            // Bodies are measured here: the asker of one that is cut off in the middle would never read why.
            kestrel.Limits.MaxRequestBodySize = null;
        });
        var app = builder.Build();
        app.Use((context, next) => IsOurs(context.Request, game.Origin) ? next(context) : Write(context, ApiReply.Of(Refusal.Unreadable("another origin"))));
        app.Map("/api/{**path}", context => Answer(context, game));
        var files = Path.GetFullPath(Path.Combine(options.ContentFolder, "server"));
        if (Directory.Exists(files))
        {
            // The file provider takes a file's name with a slash after it for the file, and then fails to open it.
            app.UseWhen(static context => context.Request.Path.Value is not [.., '/'], whole => whole.UseStaticFiles(new StaticFileOptions
            {
                FileProvider = new PhysicalFileProvider(files), RequestPath = "/content", ServeUnknownFileTypes = true,
            }));
        }
        WebPages.Map(app, game);
        await app.StartAsync();
        var server = new LocalServer(app, game, folderLock) { Address = new Uri(app.Urls.First()) };
        game.Origin = server.Address.GetLeftPart(UriPartial.Authority);
        return server;
    }

    static async Task Answer(HttpContext context, GameServer game)
    {
        if (await ReadBody(context.Request) is not { } body)
        {
            await Write(context, ApiReply.Of(Refusal.Unreadable("the body is too long")));
            return;
        }
        var headers = context.Request.Headers;
        var request = new ApiRequest(headers["X-Uuid"].ToString(), context.Request.Path.Value!, body)
        {
            CallId = headers[ApiEndpoint.CallHeader], ProgramVersion = headers["X-App-Version"], Revision = headers["X-Revision-Basic"],
        };
        await Write(context, HttpMethods.IsPost(context.Request.Method) ? game.Handle(request) : ApiReply.Of(Refusal.Unknown("way to ask")));
    }

    /// <summary>A page elsewhere may give this address a name of its own, or post to it, and so pass for a friend of the server.</summary>
    static bool IsOurs(HttpRequest request, string origin)
    {
        string[] names = [origin, origin.Replace("127.0.0.1", "localhost")];
        return names.Contains($"http://{request.Host}") && request.Headers.Origin.All(names.Contains);
    }

    /// <summary>Null when it is too long.</summary>
    static async Task<byte[]?> ReadBody(HttpRequest request)
    {
        var body = new byte[Math.Min(request.ContentLength ?? long.MaxValue, LongestBody + 1)];
        var length = body.Length > LongestBody && request.ContentLength != null
            ? body.Length : await request.Body.ReadAtLeastAsync(body, body.Length, throwOnEndOfStream: false);
        return length > LongestBody ? null : body[..length];
    }

    static Task Write(HttpContext context, ApiReply reply)
    {
        context.Response.Headers["X-Status-Code"] = reply.Status.ToString();
        context.Response.ContentLength = reply.Body.Length;
        return context.Response.Body.WriteAsync(reply.Body, context.RequestAborted).AsTask();
    }

    void KeepCopy()
    {
        try { _game.Copy.Keep(_game.Now); }
        catch (Exception fault) { Console.Error.WriteLine($"no copy of the players was made: {fault.Message}"); }
    }

    public async ValueTask DisposeAsync()
    {
        await _copying;
        await _app.StopAsync();
        await _app.DisposeAsync();
        _game.Dispose();
        _folderLock.Dispose();
    }
}
