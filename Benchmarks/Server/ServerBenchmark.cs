/*
 * Times requests to the local server beside a minimal one that only writes a row to SQLite.
 * Measure prepares a temporary data folder, starts both servers and sends requests through one
 * shared client. Print alternates batches to the two addresses, Time averages a batch, and Ask
 * sends a single request and checks its answer. Both servers and the client are disposed before
 * the folder is deleted.
 */
using System.Diagnostics;
using System.Net;
using Api.App.Classes.User;
using Api.AppSystem.Classes;
using Api.Serialization;
using MemoryPack;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.Data.Sqlite;
using Microsoft.Extensions.Logging;
using Pelso.ContentBuild;
using Pelso.ContentBuild.Worlds;
using Pelso.Server;

namespace Pelso.Benchmarks;

/// <summary>The local server as the game of a player who has everything asks it: one request after another on a kept connection.</summary>
static class ServerBenchmark
{
    /// <summary>
    /// Each line printed rests on 200 batches of 25, so 5,000 requests to either server.
    /// </summary>
    const int Batches = 200, Requests = 25;

    /// <summary>
    /// Blocks until the end, because the program's table of benchmarks holds plain actions.
    /// </summary>
    public static void Run() => Measure().GetAwaiter().GetResult();

    static async Task Measure()
    {
        var folder = Directory.CreateTempSubdirectory("pelso-server").FullName;
        // The server gets this same folder for content and data, so the world has to be written
        // before it starts.
        File.WriteAllBytes(Path.Combine(folder, "world.bytes"), MemoryPackSerializer.Serialize(World.Of(Checkout.Find()).Game));
        await using (var server = await LocalServer.StartAsync(new() { DataFolder = folder, ContentFolder = folder, FirstPlayer = FirstPlayer.Hoarder }))
        await using (var bare = await BareServer(Path.Combine(folder, "bare.sqlite")))
        using (var client = new HttpClient { DefaultRequestHeaders = { { "X-Uuid", "benchmark" } } })
        {
            // The port is chosen at start, so the address can only be read from the running
            // server.
            var least = new Uri(bare.Urls.First());
            await Print("a state-changing request", new(server.Address, "/api/user/storelead"), "a bare server that stores one row", least);
            await Print("one that reports a deed and answers with changes", new(server.Address, "/api/user/comment"), "the same bare server", least,
                static request => RecordSerializer.Serialize(new CommentRequest { Comment = $"{request}" }));
            await Print("the start-up snapshot", new(server.Address, "/api/info/basic"), "the same bare server", least);

            async Task Ask(Uri address, byte[] body)
            {
                // A new id for each call, so that no two requests carry the same one.
                using var answer = await client.PostAsync(address,
                    new ByteArrayContent(body) { Headers = { { ApiEndpoint.CallHeader, $"{Guid.NewGuid()}" } } });
                await answer.Content.ReadAsByteArrayAsync();
                // An answer without this header passes, as those of the bare server do; any status
                // but 200 ends the benchmark with an exception.
                if (answer.Headers.TryGetValues("X-Status-Code", out var status)
                    && status.Single() != "200") throw new InvalidOperationException($"{address} answered {status.Single()}");
            }

            async Task<double> Time(Uri address, Func<int, byte[]>? body = null)
            {
                var start = Stopwatch.GetTimestamp();
                // Requests go one after another, and the number passed to the body starts at 0 in
                // each batch. Without a body function an empty body is sent.
                for (var request = 0; request < Requests; request++) await Ask(address, body?.Invoke(request) ?? []);
                return Stopwatch.GetElapsedTime(start).TotalMilliseconds / Requests;
            }

            // The fastest batch of each, turn about, as other programs only ever lengthen one.
            async Task Print(string name, Uri address, string floorName, Uri floor, Func<int, byte[]>? body = null)
            {
                var (ours, least) = (double.MaxValue, double.MaxValue);
                // The least batch average counts, which also drops the slow first batches. At 0.50
                // ms it prints 1000 / 0.5 = 2000 a second.
                for (var batch = 0; batch < Batches; batch++) (ours, least) = (Math.Min(ours, await Time(address, body)), Math.Min(least, await Time(floor)));
                Console.WriteLine($"{name}: {ours:0.00} ms, {1000 / ours:0} a second; {floorName}: {least:0.00} ms, {1000 / least:0} a second");
            }
        }
        Directory.Delete(folder, true);
    }

    static async Task<WebApplication> BareServer(string file)
    {
        // Without pooling, disposing the connection really closes the file, so that the folder can
        // be deleted afterwards.
        var database = new SqliteConnection($"Data Source={file};Pooling=False");
        database.Open();
        using var schema = database.CreateCommand();
        // With a write-ahead log and NORMAL, a commit does not wait for the disk each time, so the
        // floor is the cost of the write itself.
        schema.CommandText = "PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL; CREATE TABLE row (id INTEGER PRIMARY KEY, bytes BLOB)";
        schema.ExecuteNonQuery();
        var put = database.CreateCommand();
        // Replaces the same row each time, so the table does not grow over thousands of requests.
        put.CommandText = "INSERT OR REPLACE INTO row VALUES (1, zeroblob(100))";

        var builder = WebApplication.CreateSlimBuilder();
        builder.Logging.ClearProviders();
        // Port 0 lets the system pick a free one, on the loopback address only.
        builder.WebHost.ConfigureKestrel(static kestrel => kestrel.Listen(IPAddress.Loopback, 0));
        var app = builder.Build();
        app.Run(context =>
        {
            // One prepared command on one connection serves all requests, which relies on the
            // client sending them one at a time.
            put.ExecuteNonQuery();
            context.Response.ContentLength = 0;
            return Task.CompletedTask;
        });
        // The connection outlives this method because the handler uses it, so it is closed once
        // the server has stopped.
        app.Lifetime.ApplicationStopped.Register(database.Dispose);
        await app.StartAsync();
        return app;
    }
}
