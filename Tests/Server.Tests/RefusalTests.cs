/*
 * Runs a real LocalServer over HTTP and checks that bad requests are refused with the right codes
 * and leave the player's rows unchanged. InitializeAsync writes the data folder and starts the
 * server, the tests talk to it through Ask or the bare client, and DisposeAsync takes it all down.
 * Ask returns the game's own status header with the body, and Login and Rows build on it.
 */
using Api.App.Classes.Info;
using Api.App.Classes.User;
using Api.AppSystem.Classes;
using Api.Serialization;
using MemoryPack;

namespace Pelso.Server.Tests;

public sealed class RefusalTests : IAsyncLifetime
{
    readonly string _folder = Directory.CreateTempSubdirectory("pelso-server").FullName;
    /// <summary>
    /// The server reads this clock, so moving Now moves the server's day.
    /// </summary>
    readonly TestClock _clock = new();
    readonly HttpClient _client = new();
    /// <summary>
    /// Null until InitializeAsync has run, which xUnit does before each test on a new instance.
    /// </summary>
    LocalServer _server = null!;

    public async ValueTask InitializeAsync()
    {
        File.WriteAllBytes(Path.Combine(_folder, "world.bytes"), MemoryPackSerializer.Serialize(TestServer.World()));
        // An empty catalog is enough, as the tests ask for its HTTP status and not for its
        // content.
        File.WriteAllText(Path.Combine(Directory.CreateDirectory(Path.Combine(_folder, "server", "Android")).FullName, "catalog"), "");
        _server = await LocalServer.StartAsync(new() { DataFolder = _folder, ContentFolder = _folder, Clock = _clock });
    }

    public async ValueTask DisposeAsync()
    {
        // The server stops first, so that its folder is no longer in use when it is deleted.
        await _server.DisposeAsync();
        _client.Dispose();
        Directory.Delete(_folder, true);
    }

    [Fact]
    public async Task What_the_server_refuses_leaves_the_player_whole()
    {
        var names = RecordSerializer.Serialize(new RegisterRequest { UserName = "ナギサ", PlayerName = "アオ", FirstPersonType = 1 });
        Assert.Equal("200", (await Ask("/api/user/register", names)).Status);
        // The first login of the day reports one ULogin row. It must come before the snapshot
        // below, because it changes the player.
        Assert.Single((await Login()).User!.ULogin!);
        // The name localhost with the right port is accepted as well as the address, which sets
        // this apart from the refused hosts below.
        Assert.Equal("200", (await Ask("/api/user/login", [], host: $"localhost:{_server.Address.Port}")).Status);
        var before = await Rows();

        // Ask is called while the array is being built, so these requests are all under way
        // together and are only awaited one by one afterwards. None of them may depend on
        // another's outcome. The half character ends in U+D800, a surrogate without its partner,
        // and the endless body is one byte longer than 1 MiB.
        var guess = RecordSerializer.Serialize(new LinkageRequest { AuthCode = "guessed" });
        (string Case, string Expected, Task<(string, byte[])> Answer)[] cases =
        [
            ("another host", "400-1", Ask("/api/user/storelead", [], host: "game.example:" + _server.Address.Port)),
            ("another port", "400-1", Ask("/api/user/storelead", [], host: "127.0.0.1:1")),
            ("another host for the content", "400-1", Ask("/content/Android/catalog", [], host: "game.example")),
            ("a page of another origin", "400-1", Ask("/api/user/storelead", [], origin: "https://game.example")),
            ("half a character", "400-1", Ask("/api/user/comment", [1, 1, 0, 0, 0, 0x00, 0xD8])),
            ("a body of something else", "400-1", Ask("/api/morvish/consentrequest", [9, 9])),
            ("half a body", "400-1", Ask("/api/user/linkage", guess[..^3])),
            ("no body", "400-1", Ask("/api/user/linkage", [])),
            ("a list of nothing", "400-1", Ask("/api/morvish/consentrequest", [1, 1, 0, 0, 0, 255])),
            ("an endless body", "400-1", Ask("/api/user/storelead", new byte[(1 << 20) + 1])),
            ("an unknown path", "400-2", Ask("/api/user/nothing", [])),
            ("a path too long", "400-2", Ask("/api/user/storelead/again", [])),
            ("no path", "400-2", Ask("/api", [])),
            ("a question by address alone", "400-2", Ask("/api/user/storelead", [], method: HttpMethod.Get)),
            ("nobody's player", "431-1", Ask("/api/user/storelead", [], "tablet")),
            ("no installation", "432-2", Ask("/api/user/register", names, "")),
            ("a guessed sign-in", "400-1", Ask("/api/user/linkage", guess)),
            ("a second registration", "432-2", Ask("/api/user/register", names)),
            ("a transfer that nobody has confirmed", "400-1", Ask("/api/transfer/execute", [], "tablet")),
        ];
        foreach (var (name, expected, answer) in cases)
        {
            var (status, body) = await answer;
            var error = RecordSerializer.DeserializeAnswer<ResponseError>(body)!;
            // The code is checked twice: in full from the body, such as 431-1, and by its first
            // three characters against the status header. The case name is in the tuple so that a
            // failure tells which case it was.
            Assert.Equal((name, expected, expected[..3]), (name, $"{error.StatusCode}-{error.ErrorCode}", status));
        }

        Assert.Equal(before, await Rows());

        // Setting the clock back two days must not earn a login row, and returning to the day
        // already counted must not earn a second one. The snapshot is renewed in between because
        // the login on the earlier day may itself alter rows.
        _clock.Now = _clock.Now.AddDays(-2);
        Assert.Empty((await Login()).User!.ULogin!);
        before = await Rows();
        _clock.Now = _clock.Now.AddDays(2);
        Assert.Empty((await Login()).User!.ULogin!);
        Assert.Equal(before, await Rows());
    }

    /// <summary>
    /// These paths are judged by their plain HTTP status, so the client is used directly: Ask would
    /// throw on an answer without X-Status-Code. The multipart cases lack a boundary, or name one
    /// that the body never uses.
    /// </summary>
    [Theory]
    [InlineData("/content/Android/catalog", null, 200)]
    [InlineData("/content/Android/catalog/", null, 404)]
    [InlineData("/pages/sign-in", "text/plain", 400)]
    [InlineData("/pages/sign-in", "multipart/form-data", 400)]
    [InlineData("/pages/sign-in", "multipart/form-data; boundary=x", 400)]
    public async Task A_broken_request_for_a_page_or_a_file_is_no_fault_of_the_server(string path, string? form, int status)
    {
        using var request = new HttpRequestMessage(form == null ? HttpMethod.Get : HttpMethod.Post, new Uri(_server.Address, path));
        if (form != null) request.Content = new StringContent("account=me", System.Net.Http.Headers.MediaTypeHeaderValue.Parse(form));
        using var answer = await _client.SendAsync(request);
        Assert.Equal(status, (int)answer.StatusCode);
    }

    /// <summary>
    /// An explicit method sends no body, whatever is passed. A null host leaves the one from the
    /// address in place. GetValues throws when the header is missing, so an answer without a status
    /// code fails the test.
    /// </summary>
    async Task<(string Status, byte[] Body)> Ask(string path, byte[] body, string installation = "phone", string? host = null, HttpMethod? method = null,
        string? origin = null)
    {
        using var request = new HttpRequestMessage(method ?? HttpMethod.Post, new Uri(_server.Address, path)) { Headers = { { "X-Uuid", installation } } };
        request.Headers.Host = host;
        if (origin != null) request.Headers.Add("Origin", origin);
        if (method == null) request.Content = new ByteArrayContent(body);
        using var answer = await _client.SendAsync(request);
        return (answer.Headers.GetValues("X-Status-Code").Single(), await answer.Content.ReadAsByteArrayAsync());
    }

    async Task<LoginResponse> Login() => RecordSerializer.DeserializeAnswer<LoginResponse>((await Ask("/api/user/login", [])).Body)!;

    /// <summary>
    /// Serializes the User part again, so that two snapshots can be compared byte by byte without
    /// the rest of the answer.
    /// </summary>
    async Task<byte[]> Rows() =>
        MemoryPackSerializer.Serialize(RecordSerializer.DeserializeAnswer<BasicResponse>((await Ask("/api/info/basic", [])).Body)!.User);
}
