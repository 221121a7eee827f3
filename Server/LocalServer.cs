using Pelso.ServerData;
using Microsoft.AspNetCore.Server.Kestrel.Core;
using Microsoft.Extensions.FileProviders;
using Pelso.Server.Pages;

namespace Pelso.Server;

/// <summary>The game's server on the loopback address: the API, the content to download and the pages it links to.</summary>
public sealed class LocalServer : IAsyncDisposable
{
    const int LongestBody = 1 << 20;

    readonly WebApplication _app;
    readonly GameServer _game;

    LocalServer(WebApplication app, GameServer game)
    {
        _app = app;
        _game = game;
    }

    public Uri Address { get; private set; } = null!;

    public static async Task<LocalServer> StartAsync(ServerOptions options)
    {
        Directory.CreateDirectory(options.DataFolder);
        var game = new GameServer(options, GameWorld.Load(Path.Combine(options.ContentFolder, "world.bytes")));
        var builder = WebApplication.CreateSlimBuilder();
        builder.Logging.ClearProviders();
        builder.WebHost.ConfigureKestrel(kestrel =>
        {
            kestrel.Listen(System.Net.IPAddress.Loopback, options.Port, static listen => listen.Protocols = HttpProtocols.Http1);
            kestrel.Limits.MaxRequestBodySize = LongestBody;
        });
        var app = builder.Build();
        app.MapPost("/api/{area}/{name}", context => Answer(context, game));
        var files = Path.GetFullPath(Path.Combine(options.ContentFolder, "server"));
        if (Directory.Exists(files))
        {
            app.UseStaticFiles(new StaticFileOptions
            {
                FileProvider = new PhysicalFileProvider(files), RequestPath = "/content", ServeUnknownFileTypes = true,
            });
        }
        WebPages.Map(app, game);
        await app.StartAsync();
        var server = new LocalServer(app, game) { Address = new Uri(app.Urls.First()) };
        game.Origin = server.Address.GetLeftPart(UriPartial.Authority);
        return server;
    }

    static async Task Answer(HttpContext context, GameServer game)
    {
        using var stream = new MemoryStream();
        await context.Request.Body.CopyToAsync(stream);
        var (body, path, installation) = (stream.ToArray(), context.Request.Path.Value!, context.Request.Headers["X-Uuid"].ToString());
        var reply = game.Handle(installation, path, body);
        try
        {
            context.Response.Headers["X-Status-Code"] = reply.Status.ToString();
            context.Response.ContentLength = reply.Body.Length;
            await context.Response.Body.WriteAsync(reply.Body, context.RequestAborted);
            await context.Response.CompleteAsync();
            context.RequestAborted.ThrowIfCancellationRequested();
        }
        catch (Exception fault) when (fault is OperationCanceledException or IOException)
        {
            game.KeepLost(installation, path, body, reply);
        }
    }

    public async ValueTask DisposeAsync()
    {
        await _app.StopAsync();
        await _app.DisposeAsync();
        _game.Dispose();
    }
}
