/*
 * Covers what happens when a request to the game server fails: which words and buttons the player
 * gets, and what each button leads to. All but the first test make failures by pointing BaseURL at
 * a local port where no server is expected, then put the old address back before they tap. That
 * order matters, because the tap at once sends the request again or starts the game anew. The
 * pending request task then ends with an answer or with the failure.
 */
using System.Diagnostics;
using Api.AppSystem.Classes;
using Pelso.Scene.Dialog;
using Pelso.SystemManager.HttpRequest.Info;
using R3;

namespace Pelso.Application.Tests.Shell;

public sealed class FailedRequestTests : IDisposable
{
    const string Again = "もう一度", ToTitle = "タイトルへ", Ok = "OK";

    readonly ShellHost _shell = new();

    public void Dispose() => _shell.Dispose();

    [Fact]
    public void Each_failure_has_its_words_and_its_ways_on()
    {
        // Each case holds the status, the error code, the expected buttons in order, and whether
        // the message differs from the common one. The error matters as much as the status: 430
        // with 3 leads only to the title, while 430 with 9 may also be tried again.
        var (buttons, messages) = (new HttpRequestErrorDialogModelButtonContent(), new HttpRequestErrorDialogModelErrorMessage());
        (int Status, int Error, string[] Ways, bool HasOwnWords)[] cases =
        [
            (400, 1, [ToTitle], true), (430, 3, [ToTitle], true), (430, 9, [Again, ToTitle], false), (432, 2, [Ok], true), (432, 4, [ToTitle], true),
            (480, 21, [Ok], true), (480, 2, [ToTitle], true), (494, 1, [ToTitle], true), (494, 2, [Again, ToTitle], true), (503, 2, [Again, ToTitle], false),
            (400, 0, [Again, ToTitle], false),
        ];
        // A pair with no words of its own, used to get the common message for comparison.
        var common = messages.GetErrorMessage(new("", 1, 1));
        foreach (var (status, error, ways, hasOwnWords) in cases)
        {
            var failure = new PelsoHttpRequestException("", status, error);
            // Status and error stand on both sides only so that a failed comparison shows which
            // case it was.
            Assert.Equal((status, error, string.Join(' ', ways)),
                (status, error, string.Join(' ', buttons.GetErrorMessage(failure).Select(static button => button.Text))));
            Assert.NotEmpty(messages.GetErrorMessage(failure));
            Assert.Equal((status, error, hasOwnWords), (status, error, messages.GetErrorMessage(failure) != common));
        }
    }

    [Fact]
    public void A_call_keeps_its_id_over_its_retries_and_the_next_has_another() => _shell.Play(async driver =>
    {
        // Holds one id for each request really sent, in order of sending.
        var ids = new List<string>();
        // HttpClient announces each send through this .NET listener, so the test sees the real
        // headers without a hook in the game. AllListeners also reports listeners that existed
        // before the subscription.
        using var watch = DiagnosticListener.AllListeners.ToObservable().Where(static source => source.Name == "HttpHandlerDiagnosticListener")
            .SelectMany(static source => source.ToObservable()).Subscribe(happening =>
            {
                // The payload's type is not public, so its Request is read by reflection. Requests
                // without the call header are passed over.
                if (happening.Key == "System.Net.Http.Request" && happening.Value!.GetType().GetProperty("Request")!.GetValue(happening.Value)
                    is HttpRequestMessage sent && sent.Headers.TryGetValues(ApiEndpoint.CallHeader, out var id)) ids.Add(id.Single());
            });
        var server = HttpRequestManager.BaseURL;
        // The connection fails before any answer comes, which stands for a server that cannot be
        // reached.
        HttpRequestManager.BaseURL = "http://127.0.0.1:1";
        var answer = APIInfoConfig.Request(default);
        await driver.Until(() => driver.Find(Again) != null, "be asked", 1800);
        // Put back before the tap, since the tap sends the request again straight away.
        HttpRequestManager.BaseURL = server;
        await driver.Tap(Again);
        await answer;
        await APIInfoConfig.Request(default);
        // Three sends are expected: the failed one, its retry with the same id, and the second
        // call with a new one. A further hidden retry would make the list longer and fail the
        // test.
        Assert.Equal([true, true, false], ids.Select(id => id == ids[0]));
    });

    [Fact]
    public void A_request_from_another_thread_asks_the_player_like_any_other() => _shell.Play(async driver =>
    {
        var server = HttpRequestManager.BaseURL;
        HttpRequestManager.BaseURL = "http://127.0.0.1:1";
        // With the task itself as the result type, this await ends once the request has been
        // started on the other thread. Waiting for its answer here would never end, as the player
        // has not been asked yet.
        var answer = await Work.Run<Task<ApiAnswer>>(static () => HttpRequestManager.Request("/api/info/config", null, default));
        await driver.Until(() => driver.Find(Again) != null, "be asked", 1800);
        HttpRequestManager.BaseURL = server;
        await driver.Tap(Again);
        // The way back to the other thread needs no frame, so the clock would run on without it.
        await Frames.Delay(5, unscaled: true);
        Assert.Null((await Work.Track(answer)).Error);
        Assert.Empty(_shell.Errors);
    });

    [Fact]
    public void A_request_that_did_not_arrive_is_sent_again_at_a_tap() => _shell.Play(async driver =>
    {
        var server = HttpRequestManager.BaseURL;
        HttpRequestManager.BaseURL = "http://127.0.0.1:1";
        // As at the boot, where the loading screen is up.
        using var cover = ResourceManager.HoldNowLoading();
        // Gives the loading screen time to come up before the request can fail.
        await Pelso.Engine.Frames.Delay(1);
        var answer = APIInfoConfig.Request(default);
        await driver.Until(() => driver.Find(Again) != null, "tell of the failure");
        HttpRequestManager.BaseURL = server;
        await driver.Tap(Again);
        // The address in the answer begins with the restored server, so it came from the second
        // attempt.
        Assert.StartsWith(server, (await answer).URLS3Resource);
        Assert.True(ScreenTapManager.IsEnabledTap);
    });

    [Fact]
    public void Giving_up_leads_to_the_title() => _shell.Play(async driver =>
    {
        var server = HttpRequestManager.BaseURL;
        HttpRequestManager.BaseURL = "http://127.0.0.1:1";
        var answer = APIInfoConfig.Request(default);
        await driver.Until(() => driver.Find(ToTitle) != null, "tell of the failure");
        HttpRequestManager.BaseURL = server;
        await driver.Tap(ToTitle);
        // The caller gets the failure and no empty answer, while the game goes on to boot by
        // itself.
        await Assert.ThrowsAsync<PelsoHttpRequestException>(() => answer);
        await driver.Until(static () => SceneManager.IsReady && ScreenTapManager.IsEnabledTap, "boot again");
    });
}
