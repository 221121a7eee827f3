/*
 * Tests the web pages of the game against the local server of a booted shell. Some tests fetch
 * pages and pictures directly over HTTP and check that they can be parsed or decoded. The others
 * open page dialogs and drive them by taps, typing and the back key, then look at the dialog's
 * result. Captions inside a page are found through the driver just like other objects, after
 * TapOnPage or Until has waited for them.
 */
using System.Xml.Linq;
using OskorUI;
using Pelso.Engine.Events;
using Pelso.Engine.Platform;
using Pelso.Scene.Dialog;

namespace Pelso.Application.Tests.Shell;

public sealed class PageTests : IDisposable
{
    readonly ShellHost _shell = new();

    public void Dispose() => _shell.Dispose();

    /// <summary>A page that has just come has its place only at the end of the frame.</summary>
    static async Task TapOnPage(Driver driver, string caption)
    {
        await driver.Until(() => driver.Find(caption) != null, $"show {caption}");
        await Frames.Next();
        await driver.Tap(caption);
    }

    static string Page(string name) => $"{HttpRequestManager.BaseURL}/pages/{name}";

    /// <summary>
    /// Searches the roots in order and takes the first match. It throws when there is none, so the
    /// dialog must already be open.
    /// </summary>
    static T Find<T>() where T : Component => World.Roots.Select(static root => root.GetComponentInChildren<T>()).OfType<T>().First();

    /// <summary>
    /// Gives the screen point for a tap on a part that is known by its component and not by a name.
    /// It goes through the camera of the window layer, so it fits parts drawn on that layer.
    /// </summary>
    static System.Numerics.Vector2 Middle(Component part) =>
        CameraManager.GetCamera(Layer._80_Window)!.WorldToScreen(part.Object.Rect.ToWorld(part.Object.Rect.Area.Center));

    [Fact]
    public void Every_page_that_the_server_names_can_be_shown() => _shell.Play(async _ =>
    {
        // The gasha page needs an id that exists, so one is taken from the same world file that
        // the content folder holds.
        var gasha = Pelso.ServerData.GameWorld.Load(Path.Combine(PlayedGame.Content, "world.bytes")).GashaPools[0].GashaId;
        string[] pages =
        [
            ServerDataManager.GetInfoConfigURLCredit(), ServerDataManager.GetInfoConfigURLPaymentServicesAct(),
            ServerDataManager.GetInfoConfigURLSpecifiedCommercialTransactionLaw(),
            ServerDataManager.GetInfoConfigURLTermsOfService(), ServerDataManager.GetInfoConfigURLPrivacyPolicy(),
            ServerDataManager.GetInfoConfigURLAccountDelete(),
            ServerDataManager.GetInfoConfigURLOfficialTwitter(), ServerDataManager.GetInfoConfigURLInquiry(), ServerDataManager.GetInfoConfigURLATTDetail(),
            ServerDataManager.GetInfoConfigURLVLID(), string.Format(ServerDataManager.GetInfoConfigURLAnnouncement(), 3),
            string.Format(ServerDataManager.GetInfoConfigURLIndividualMessage(), 3), string.Format(ServerDataManager.GetInfoConfigURLGasha(), gasha, 1),
            Page("consent/0"), Page("consent/1"), Page("consent/2"), Page("store"),
        ];
        using var client = new HttpClient();
        // Parsing throws if a page is not well-formed XML, and a page without a paragraph counts
        // as empty.
        foreach (var page in pages) Assert.NotEmpty(XDocument.Parse(await Work.Track(client.GetStringAsync(page))).Descendants("p"));
    });

    [Fact]
    public void Every_picture_of_the_news_is_there() => _shell.Play(async _ =>
    {
        using var client = new HttpClient();
        var pictures = 0;
        foreach (var news in Pelso.ServerData.GameWorld.Load(Path.Combine(PlayedGame.Content, "world.bytes")).Basic.MAnnouncement!)
        {
            var page = string.Format(ServerDataManager.GetInfoConfigURLAnnouncement(), news.AnnouncementId);
            foreach (var picture in XDocument.Parse(await Work.Track(client.GetStringAsync(page))).Descendants("img"))
            {
                // The src of a picture is a path from the root of the server, so the base address
                // goes before it.
                var bytes = await Work.Track(client.GetByteArrayAsync(HttpRequestManager.BaseURL + picture.Attribute("src")!.Value));
                using var image = SkiaSharp.SKImage.FromEncodedData(bytes);
                // Skia returns null, and does not throw, for bytes that it cannot decode.
                Assert.NotNull(image);
                pictures++;
            }
        }
        // Without this count the test would pass if no news had a picture.
        Assert.True(pictures > 1);
    });

    [Fact]
    public void A_link_of_a_page_closes_its_dialog_and_leaves_the_rest_to_the_opener() => _shell.Play(async driver =>
    {
        var result = WebViewDialogEXNoTitleNoFold.Open(new(Page("announcement/3")), default);
        await TapOnPage(driver, "調査へ");
        Assert.NotNull((await result).NextAction);

        // The same page closed by its button must leave no action, which shows that the action
        // above came from the link.
        result = WebViewDialogEXNoTitleNoFold.Open(new(Page("announcement/3")), default);
        await driver.Tap("closeButton");
        Assert.Null((await result).NextAction);
    });

    [Fact]
    public void The_back_key_closes_a_page_and_not_what_lies_below() => _shell.Play(async driver =>
    {
        var below = TextDialogS.Open("below", "text", DialogButtonType.Single, [(DialogButtonColor.Gray, "close")], default);
        // Taps are enabled again when the first dialog has finished opening; the page is opened on
        // top only then.
        await driver.Until(static () => ScreenTapManager.IsEnabledTap, "open the dialog below");
        var page = LegalPage.ShowTitled("page", Page("store"), default);
        await driver.Until(static () => DialogManager.Waiting.Count == 2, "open the page");
        // One press must end the page alone. Its task is awaited first, so the check of the dialog
        // below comes after the close is done.
        await driver.Press(Key.Escape);
        await page;
        Assert.False(below.IsCompleted);
    });

    [Fact]
    public void A_form_is_sent_and_answered_with_the_next_page() => _shell.Play(async driver =>
    {
        using var caller = new CancellationTokenSource();
        var result = WebViewDialogEXNoTitleNoFold.Open(new(Page("sign-in")), caller.Token);
        await TapOnPage(driver, "Input");
        await driver.Type("Aki");
        await driver.Tap("Submit");
        await driver.Until(() => driver.Find("ログインしました") != null, "sign in");
        // The page must have been requested as the player whose UUID is saved locally, which the
        // header of the web view shows.
        Assert.Equal(LocalSaveManager.GetString(PelsoLocalSaveKey.UUID, null), Find<WebViewObject>().GetCustomHeaderValue("X-Uuid"));
        // Nothing on the signed-in page closes the dialog here, so the caller's token ends it and
        // the result is a cancellation.
        caller.Cancel();
        await Assert.ThrowsAnyAsync<OperationCanceledException>(() => result);
    });

    [Fact]
    public void Consent_is_given_for_each_page_by_its_own_mark() => _shell.Play(async driver =>
    {
        // The pages stand in the order 0, 2, 1, so a mark that followed the page number and not
        // the tab would be noticed.
        List<(string, string)> tabs = [("summary", Page("consent/0")), ("advertisement", Page("consent/2")), ("analysis", Page("consent/1"))];
        // The second round shows that a mark set in the first is not carried over, as the button
        // must be disabled again.
        for (var time = 0; time < 2; time++)
        {
            var result = WebViewDialogW.Open(new(DialogButtonType.Triple, tabs, [DialogButtonColor.Gray, DialogButtonColor.Orange, DialogButtonColor.Pink]),
                default);
            await driver.Until(static () => ScreenTapManager.IsEnabledTap, "open");
            var partial = (DialogBotButton)Find<DialogBotButtonSet>().BotButton2!;
            // Looks the button up anew at each call, so the checks before and after the mark see
            // its present state.
            OskorButton Button() => partial.Object.GetComponentInChildren<OskorButton>()!;
            Assert.False(Button().IsInteractable);
            await driver.Tap("advertisement");
            await driver.Until(() => driver.Find("広告だけに同意するとき") != null, "change the page");
            await driver.Tap("toggles.1");
            Assert.True(Button().IsInteractable);
            // The button is tapped by position. BotButton2 answers with index 1, and toggles.1 is
            // the second mark, so the answer is [false, true].
            await driver.Tap(Middle(partial));
            var answer = await result;
            Assert.Equal(1, answer.ClickButttonIndex);
            Assert.Equal([false, true], answer.IsOnToggles!);
        }
    });
}
