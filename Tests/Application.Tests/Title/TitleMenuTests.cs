/*
 * Walks through the title menu as a player would: downloads, cache and repair, taking over and
 * deleting a player, and the pages on terms and accounts. Each test starts its own game with the
 * kind of player it needs and does its work in a single run. A lost connection is staged with
 * Line.CutOnce, which spoils a path for one request, so that a later try gets through.
 */
using Pelso.Scene.Dialog;
using Pelso.Engine.Events;
using Pelso.Server;

namespace Pelso.Application.Tests.Title;

public sealed class TitleMenuTests
{
    const string Close = "閉じる";

    /// <summary>
    /// The size still to be fetched over all content, worked out anew at each read; 0 means that
    /// nothing is missing.
    /// </summary>
    static ulong Missing => ResourceManager.GetDownloadSize(ResourceManager.GetDownloadDeckProgressAll());

    [Fact]
    public void What_was_downloaded_stays_past_a_cleared_cache_and_goes_with_a_repair()
    {
        using var game = new PlayedGame(Setup.Fresh with { Player = FirstPlayer.Experienced });
        game.Run(async walk =>
        {
            await walk.DownloadAll();
            Assert.Equal(0ul, Missing);
            await walk.ReadHelpAndTerms();
            await walk.ClearCache();
            Assert.NotEqual(0ul, Missing);
            // The cleared cache leaves a gap in the whole, but what the title's download brought
            // is still complete.
            Assert.Equal(0ul, ResourceManager.GetDownloadSize(ResourceManager.GetDownloadDeckProgressTitleDownload()));
            await walk.DownloadAll();
            await walk.Repair();
            // After the repair the title's download is gone too, which is why the start below has
            // to confirm a size again.
            Assert.NotEqual(0ul, Missing);
            await walk.TapToStart();
            await walk.ConfirmSize();
            await walk.Arrive();
            Assert.Equal("ナギサ", DomainModelManager.GetUserStatusModel().UserName);
        });
    }

    [Fact]
    public void A_player_is_taken_over_by_the_right_account_alone_and_again_after_deletion()
    {
        using var game = new PlayedGame(Setup.Fresh with { Player = FirstPlayer.Linked });
        game.Run(async walk =>
        {
            await walk.OpenAccount("よその人");
            // An account without a player ends in text 204, and a player who is found but declined
            // in text 203.
            await walk.Answer("nobody", NormalDialog.Body(204), Close);
            await walk.CloseMenu();
            await walk.OpenAccount(ServerOptions.SampleAccount);
            await walk.Answer("found", "ユーザー名 ナギサ", "キャンセル");
            await walk.Answer("given up", NormalDialog.Body(203), Close);
            await walk.CloseMenu();
            // Looking for a player and giving up must not have moved anything yet.
            Assert.DoesNotContain("/api/transfer/execute", game.Line.Asked);

            await walk.TakeOver(ServerOptions.SampleAccount);
            await walk.OpenMenu();
            // Now that a player is here, the same button refuses with text 206 instead of leading
            // to the sign-in.
            await walk.Driver.Tap("handoverButton");
            await walk.Answer("somebody is here", NormalDialog.Body(206), Close);
            await walk.CloseMenu();

            await walk.DeleteUserData();
            Assert.True(HttpRequestManager.IsNeedCreateUser);
            // Deletion frees the game of its player but not the account of its own, so the same
            // player can be taken over once more.
            await walk.TakeOver(ServerOptions.SampleAccount);
            Assert.Equal("ナギサ", DomainModelManager.GetUserStatusModel().UserName);
        });
    }

    /// <summary>
    /// The transfer takes two requests, first confirm and then execute, and either may be the one
    /// that is lost.
    /// </summary>
    [Theory]
    [InlineData("/api/transfer/confirm")]
    [InlineData("/api/transfer/execute")]
    public void A_transfer_that_was_given_up_for_want_of_a_server_can_be_made_anew(string path)
    {
        using var game = new PlayedGame(Setup.Fresh with { Player = FirstPlayer.Linked });
        game.Line.CutOnce(path);
        game.Run(async walk =>
        {
            await walk.OpenAccount(ServerOptions.SampleAccount);
            // Only when execute is cut has confirm succeeded, so only then is there a found player
            // to accept; otherwise the error comes at once.
            if (path.EndsWith("execute")) await walk.Answer("found", "topBodyText", "OK");
            await walk.Answer("server away", NormalDialog.Body(135), "タイトルへ");
            await walk.ComeBackToTitle();
            // The cut was spent on the first try, so the same account now goes through.
            await walk.TakeOver(ServerOptions.SampleAccount);
            Assert.False(HttpRequestManager.IsNeedCreateUser);
        });
    }

    [Fact]
    public void A_page_that_did_not_come_is_opened_again_at_a_tap()
    {
        using var game = new PlayedGame(Setup.Fresh with { Player = FirstPlayer.Linked });
        game.Line.CutOnce("/pages/sign-in");
        game.Run(async walk =>
        {
            await walk.OpenMenu();
            await walk.Driver.Tap("handoverButton");
            await walk.Driver.Tap("同意する");
            // The sign-in page was cut at its first opening; this button asks for it again, and
            // the form must then work as usual.
            await walk.Driver.Tap("もう一度開く");
            await Frames.Delay(1);
            await walk.Fill("Input", ServerOptions.SampleAccount);
            await walk.Driver.Tap("Submit");
            await walk.Stop("found", "topBodyText");
        });
    }

    [Theory]
    [InlineData("termsOfServiceButton", true)]
    [InlineData("paymentServicesLawButton", false)]
    public void A_page_has_a_scroll_bar_only_when_there_is_more(string page, bool isLong)
    {
        using var game = new PlayedGame(Setup.Fresh);
        game.Run(async walk =>
        {
            await walk.OpenMenu();
            await walk.Driver.Tap("otherButton");
            await walk.Driver.Tap(page);
            await walk.Stop("page", "Mark");
            await Frames.Delay(1);
            // Track and handle go together: the long terms show both, the short page neither.
            Assert.Equal((isLong, isLong), (walk.IsShown("track"), walk.IsShown("handle")));
        });
    }

    [Theory]
    [InlineData(null)]
    [InlineData("休みます。")]
    public void The_way_to_give_up_an_account_is_offered_only_while_the_player_is_known(string? maintenance)
    {
        using var game = new PlayedGame(Setup.Fresh with { Player = FirstPlayer.Experienced });
        // Set before the run, so the game meets the maintenance from its start; null leaves the
        // server open.
        game.Server.Admission = new() { Maintenance = maintenance };
        game.Run(async walk =>
        {
            await walk.OpenMenu();
            await walk.Driver.Tap("otherButton");
            await walk.Driver.Tap("accountDeleteButton");
            await Frames.Delay(1);
            Assert.Equal(maintenance == null, walk.IsShown("userIdCopyButton"));
            // During maintenance the player is not known, so there is no id to copy and no
            // application to follow.
            if (maintenance != null) return;
            await walk.Driver.Tap("申請する");
            await walk.Driver.Tap("userIdCopyButton");
            await walk.Answer("copied", NormalDialog.Body(214), Close);
            Assert.Equal(["/pages/account-delete"], game.Browsed);
            Assert.Equal($"{DomainModelManager.GetUserStatusModel().OpenId}", Clipboard.Text);
        });
    }
}
