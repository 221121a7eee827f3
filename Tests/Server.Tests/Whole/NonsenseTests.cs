/*
 * Throws nonsense at the server and demands that it answers with a refusal or a success, never
 * with status 500. One test sends chance bodies to all endpoints and watches a second player who
 * must stay untouched. The other tampers with the steps of a real run, where StatusOnTrial undoes
 * each attempt so that the run can go on.
 */
using Api.App.Classes.Info;
using Api.App.Classes.User;
using Api.AppSystem.Classes;
using MemoryPack;

namespace Pelso.Server.Tests.Whole;

public sealed class NonsenseTests
{
    const int Rounds = 120;
    const string Bystander = "tablet";

    /// <summary>
    /// Gathers the endpoints from the static fields of types named *Api. Reflection promises no
    /// order, so they are sorted; otherwise the same seed would not give the same shuffle.
    /// </summary>
    static readonly ApiEndpoint[] Endpoints =
    [
        .. typeof(ApiEndpoint).Assembly.GetTypes().Where(static type => type.Name.EndsWith("Api")).SelectMany(static area => area.GetFields())
            .Select(static field => (ApiEndpoint)field.GetValue(null)!).OrderBy(static endpoint => endpoint.Path, StringComparer.Ordinal),
    ];

    [Theory]
    [InlineData(FirstPlayer.None)]
    [InlineData(FirstPlayer.Beginner)]
    [InlineData(FirstPlayer.Experienced)]
    [InlineData(FirstPlayer.Hoarder)]
    public void No_body_is_a_fault_of_the_server_or_touches_another_player(FirstPlayer player)
    {
        using var device = new Device(player);
        var (dice, server) = (new Random((int)player), device.Server);
        var nonsense = new Nonsense(dice);
        server.Ask(UserApi.Register, new() { UserName = "ミオ", PlayerName = "ミオ", FirstPersonType = 1 }, Bystander);
        // Taken before the nonsense begins and compared as serialized bytes at the end, so a
        // change in any list of the bystander counts.
        var before = RowsOfBystander();

        HashSet<string> faulty = [], carriedOut = [];
        for (var round = 0; round < Rounds; round++)
            foreach (var endpoint in Endpoints.OrderBy(_ => dice.Next()))
            {
                // An endpoint type with two type arguments has the request as its first; the
                // others get an empty body.
                var body = endpoint.GetType().GenericTypeArguments is [var request, _] ? nonsense.Body(request) : [];
                // Rounds 0, 3, 6 and so on, 40 of the 120, also damage the bytes; the rest send
                // well-formed records with senseless values.
                var status = server.Send(endpoint.Path, round % 3 == 0 ? nonsense.Mutate(body) : body).Status;
                // Refusals are expected and not noted down.
                if (status is 200 or 500) (status == 200 ? carriedOut : faulty).Add(endpoint.Path);
            }

        Assert.Empty(faulty);
        // Guards the test itself: if nearly everything were refused at the door, the empty list of
        // faults would prove little.
        Assert.True(carriedOut.Count > Endpoints.Length / 3, $"only {carriedOut.Count} endpoints were ever carried out");
        var user = server.Ask(InfoApi.Basic).User!;
        Assert.All([user.UStatus![0].Coin, user.UStatus[0].DiamondFree, user.UStatus[0].DiamondPaid, .. user.UItem!.Select(static item => item.Num)],
            static balance => Assert.True(balance >= 0));
        Assert.Equal(before, RowsOfBystander());

        byte[] RowsOfBystander() => MemoryPackSerializer.Serialize(server.Ask(InfoApi.Basic, Bystander).User);
    }

    [Fact]
    public void No_tampered_step_of_a_run_is_a_fault_of_the_server()
    {
        using var device = new Device(FirstPlayer.Experienced);
        var (runner, nonsense) = (new Runner(device), new Nonsense(new(1)));
        // In each state, up to the result, the steps that are due and have a body are tried with
        // eight damaged bodies per path. Only then does Step move the run on with proper ones.
        for (runner.Start(runner.Ready()); runner.State != CResearchState.Result; runner.Step())
            foreach (var (path, _, body, _) in runner.Calls().Where(static call => call is { IsDue: true, Body: [_, ..] }).DistinctBy(static call => call.Path))
                for (var tries = 0; tries < 8; tries++) Assert.NotEqual(500, StatusOnTrial(device.Server, path, nonsense.Mutate(body)));
    }

    /// <summary>A tampered step may be a good one, so whatever it does is taken back.</summary>
    static int StatusOnTrial(TestServer server, string path, byte[] body)
    {
        var status = 0;
        // Arrange takes back all changes when its work throws, so the work ends by throwing even
        // after a success. Assert.Throws wants exactly this type: an exception from Handle other
        // than Refusal gets through and fails the test. Status 0 means that the step was carried
        // out.
        Assert.Throws<OperationCanceledException>(() => server.Game.Arrange("phone", visit =>
        {
            try { server.Game.Routes.Handle(path, visit, body); }
            catch (Refusal refusal) { status = refusal.StatusCode; }
            throw new OperationCanceledException();
        }));
        return status;
    }
}
