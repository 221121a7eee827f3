/*
 * Kills a server process in the middle of a request, restarts it and checks that answered requests
 * survived and an unanswered one takes effect once. One running number, done, names the next step:
 * divided by five it gives the phone, and the remainder picks its request from Steps. It grows
 * only after an answer was checked, so a lost request is sent again under the same number.
 */
using Api.App.Classes.Info;
using Api.App.Classes.Morvish;
using Api.App.Classes.User;
using Api.Serialization;

namespace Pelso.Server.Tests;

public sealed class KilledServerTests
{
    const int Rounds = 5;

    static readonly (string Path, byte[] Body)[] Steps =
    [
        ("/api/user/register", RecordSerializer.Serialize(new RegisterRequest { UserName = "ナギサ", PlayerName = "アオ", FirstPersonType = 1 })),
        ("/api/user/login", []),
        ("/api/user/storelead", []),
        ("/api/user/storelead", []),
        ("/api/morvish/consentrequest", RecordSerializer.Serialize(new ConsentRequestRequest { ConsentList = [] })),
    ];

    [Fact]
    public async Task The_server_ends_when_it_is_asked_to()
    {
        using var server = new ServerProcess();
        Assert.Equal(0, await server.End());
    }

    [Fact]
    public async Task What_was_answered_outlives_a_kill_and_what_was_not_is_carried_out_once()
    {
        var random = new Random(7);
        using var server = new ServerProcess();
        var done = 0;
        for (var round = 0; round < Rounds; round++)
        {
            for (var calm = random.Next(5, 60); calm > 0; calm--) await Step();
            // This request races the kill, so it may end with or without an answer. Nothing else
            // changes done until it is awaited.
            var underway = Task.Run(() => Ask(done));
            Thread.SpinWait(random.Next(100_000));
            server.Kill();
            var answer = await underway;
            server.Restart();
            // Null means no answer arrived, so Step repeats the same number. An answer that did
            // arrive must count, or the step would be sent twice.
            if (answer == null) await Step();
            else Check(done++, answer);
            for (var player = 0; player * Steps.Length < done; player++) await Look(player);
        }

        Task<ApiReply?> Ask(int step) =>
            server.Ask($"phone {step / Steps.Length}", Steps[step % Steps.Length].Path, Steps[step % Steps.Length].Body, $"{step}");

        async Task Step()
        {
            var answer = await Ask(done);
            Assert.NotNull(answer);
            Check(done++, answer);
        }

        static void Check(int step, ApiReply answer)
        {
            Assert.Equal(200, answer.Status);
            if (step % Steps.Length == 1) Assert.Single(RecordSerializer.DeserializeAnswer<LoginResponse>(answer.Body)!.User!.ULogin!);
        }

        async Task Look(int player)
        {
            // With done at 12, player 2 has answered two steps: registered and logged in, hence
            // 3050 diamonds but no flags and no consent yet.
            var steps = Math.Min(done - player * Steps.Length, Steps.Length);
            var user = (await server.Ask<BasicResponse>($"phone {player}", "/api/info/basic")).User!;
            Assert.Equal((1, steps > 1 ? 3050 : 3000, steps > 3 ? 2 : steps > 2 ? 1 : 0, steps > 4),
                (user.UCard!.Count, user.UStatus![0].DiamondFree, user.UUser![0].StoreLeadFlags, user.UUser[0].HasConsentRequested));
        }
    }
}
