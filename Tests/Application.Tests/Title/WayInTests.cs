/*
 * Drives the program from its start through terms, consent, names and download into the game,
 * while requests are cut or the server refuses entry. A test makes one PlayedGame, sets its Line
 * or Server.Admission, and hands a walk to Run, in which the player's taps and answers are played.
 * A second Run on the same PlayedGame is a new start that keeps what the first one left behind.
 * Tests that don't care about the exact route use GetIn, which reacts to whatever is on the
 * screen, while the others spell out their steps because the order of the screens is what they
 * check.
 */
using Pelso.Scene.Dialog;
using Pelso.Server;

namespace Pelso.Application.Tests.Title;

/// <summary>What can go wrong between the start of the program and the arrival in the game.</summary>
public sealed class WayInTests
{
    const string Notice = "4:00まで休みます。", ToTitle = "タイトルへ", Name = "ミドリ";

    /// <summary>
    /// Passing is how many requests to the path go through before the one that is cut, so
    /// ("/api/info/basic", 1) hits the second request to that path. A request added to the way in
    /// belongs here too, or the count of failures in the first test no longer fits.
    /// </summary>
    static readonly (string Path, int Passing)[] RequestsOfANewPlayer =
    [
        ("/api/info/config", 0), ("/api/info/basic", 0), ("/api/morvish/terms", 0), ("/api/user/register", 0), ("/api/info/basic", 1),
        ("/api/info/low", 0), ("/api/info/event", 0), ("/api/morvish/consentrequest", 0),
    ];

    public static TheoryData<string, int> Steps => [.. RequestsOfANewPlayer];

    static string Away => NormalDialog.Body(135);

    /// <summary>
    /// Each request to the API is cut once and let through when repeated, so the number of failures
    /// must equal the length of the list: eight requests, eight failures.
    /// </summary>
    [Fact]
    public void Every_request_that_fails_can_be_sent_again()
    {
        using var game = new PlayedGame(Setup.Fresh);
        var failures = 0;
        var isCut = false;
        // The flag flips with each API request: the first is cut, its repetition passes, the next
        // one is cut again. Other paths fail the first condition and so leave the flag alone.
        game.Line.IsCut = path => path.StartsWith("/api/") && (isCut = !isCut);
        game.Run(async walk =>
        {
            failures = await GetIn(walk, walk.TryAgain);
            Assert.Equal(Name, DomainModelManager.GetUserStatusModel().UserName);
        });
        Assert.Equal(RequestsOfANewPlayer.Length, failures);
    }

    [Theory, MemberData(nameof(Steps))]
    public void Who_gives_up_on_a_request_gets_in_from_the_title(string path, int passing)
    {
        using var game = new PlayedGame(Setup.Fresh);
        game.Line.CutOnce(path, passing);
        game.Run(async walk =>
        {
            // Exactly one failure is expected, because the cut is used up when the player comes
            // through the title a second time.
            Assert.Equal(1, await GetIn(walk, () => walk.Answer("server away", Away, ToTitle)));
            AssertRegisteredOnce(game, path);
        });
    }

    [Theory, MemberData(nameof(Steps))]
    public void Who_closes_the_window_at_a_request_goes_on_at_the_next_start(string path, int passing)
    {
        using var game = new PlayedGame(Setup.Fresh);
        game.Line.CutOnce(path, passing);
        // Without an answer to the failure GetIn returns at once, which ends this run with the
        // dialog still open, as if the window were closed.
        game.Run(walk => GetIn(walk, null));
        game.Run(async walk =>
        {
            // The cut was spent in the first run, so this start must meet no failure at all.
            Assert.Equal(0, await GetIn(walk, walk.TryAgain));
            AssertRegisteredOnce(game, path);
        });
    }

    [Theory]
    [InlineData("/api/morvish/consentinfos")]
    [InlineData("/api/user/login")]
    public void A_returning_player_who_gives_up_gets_in_from_the_title(string path)
    {
        using var game = new PlayedGame(Setup.Fresh with { Player = FirstPlayer.Experienced });
        game.Line.CutOnce(path);
        game.Run(async walk => Assert.Equal(1, await GetIn(walk, () => walk.Answer("server away", Away, ToTitle))));
    }

    [Fact]
    public void After_a_second_try_the_title_takes_no_taps_while_it_downloads()
    {
        using var game = new PlayedGame(Setup.Fresh);
        game.Line.CutOnce("/api/morvish/consentrequest");
        game.Run(async walk =>
        {
            await walk.ReachTitle();
            await walk.Register(Name);
            await walk.TryAgain();
            await walk.ConfirmSize();
            // Checked between the confirmed size and the arrival, which is while the download
            // runs. A tap taken here could start the way in a second time.
            Assert.False(ScreenTapManager.IsEnabledTap);
            await walk.Arrive();
        });
    }

    [Fact]
    public void A_refused_name_is_asked_for_again()
    {
        using var game = new PlayedGame(Setup.Fresh);
        game.Run(async walk =>
        {
            await walk.TapToStart();
            await walk.AgreeToTerms();
            await walk.Consent();
            // The blank hero name is what gets refused. Both names are then given anew, and the
            // final check shows that the second pair has replaced the first.
            await walk.GiveNames(Name, heroName: " ");
            await walk.ConfirmNames();
            await walk.ReadRefusedName();
            await walk.GiveNames("Midori", "みどり");
            await walk.ConfirmNames();
            await walk.ConfirmSize();
            await walk.Arrive();
            var player = DomainModelManager.GetUserStatusModel();
            Assert.Equal(("Midori", "みどり", true), (player.UserName, player.PlayerName, player.HasConsentRequested));
        });
    }

    [Theory]
    [InlineData(FirstPlayer.None)]
    [InlineData(FirstPlayer.Experienced)]
    public void Maintenance_and_a_required_update_keep_the_player_at_the_title_until_they_are_over(FirstPlayer past)
    {
        using var game = new PlayedGame(Setup.Fresh with { Player = past });
        // Both hindrances are set at once to show their order: the maintenance is told first, and
        // the update comes up when only that is left.
        game.Server.Admission = new() { Maintenance = Notice, LeastVersion = new(99, 0) };
        game.Run(async walk =>
        {
            await walk.TapToStart();
            await walk.ReadMaintenance(Notice);
            game.Server.Admission = new() { LeastVersion = new(99, 0) };
            await walk.TapToStart();
            await walk.ReadUpdate();
            await walk.ReachTitle();
            // Comparing the whole list also proves that the store page was opened once and that
            // the maintenance opened no page.
            Assert.Equal(["/pages/store"], game.Browsed);
            game.Server.Admission = new() { LeastVersion = new(1, 0, 0) };
            await GetIn(walk, walk.TryAgain);
        });
    }

    [Fact]
    public void Maintenance_that_begins_during_the_registration_is_told_and_leads_to_the_title()
    {
        using var game = new PlayedGame(Setup.Fresh);
        game.Run(async walk =>
        {
            await walk.TapToStart();
            await walk.AgreeToTerms();
            await walk.Consent();
            await walk.GiveNames(Name);
            // Set after the names are given and before they are confirmed, so that the
            // registration is the request that meets the maintenance.
            game.Server.Admission = new() { Maintenance = Notice };
            await walk.ConfirmNames();
            await walk.ReadMaintenance(Notice);
            await walk.ComeBackToTitle();
            game.Server.Admission = new();
            await GetIn(walk, walk.TryAgain);
        });
    }

    [Fact]
    public void Changed_terms_are_asked_for_until_the_player_agrees()
    {
        using var game = new PlayedGame(Setup.Fresh with { Player = FirstPlayer.Experienced });
        game.Run(async walk =>
        {
            await walk.ReachTitle();
            // The terms change when the title has already been reached. The first tap therefore
            // only tells the player and leads back to the title, and the tap after that brings up
            // the new terms.
            game.Server.Admission = new() { TermsVersion = 2 };
            await walk.TapToStart();
            await walk.Answer("told", NormalDialog.Body(56), ToTitle);
            await walk.ComeBackToTitle();
            await walk.TapToStart();
            await walk.ReadChangedTerms();
            await walk.Answer("terms", "termsOfServiceButton", "同意しない");
            await walk.TapToStart();
            await walk.ReadChangedTerms();
            // Refusing must send nothing to the server, and the question has to come back at the
            // next tap, as it just did.
            Assert.DoesNotContain("/api/user/consentterm", game.Line.Asked);
            await walk.AgreeToTerms();
            await walk.ConfirmSize();
            await walk.Arrive();
        });
        // A new start goes straight from the tap to the game, which shows that the agreement was
        // kept.
        game.Run(async walk =>
        {
            await walk.TapToStart();
            await walk.Arrive();
        });
    }

    /// <summary>One who is registered already is never asked for names again, and the consent is heard in the end.</summary>
    static void AssertRegisteredOnce(PlayedGame game, string cutPath)
    {
        // The line also notes requests that were cut. If the registration itself was cut it was
        // asked for twice, the lost one and its repetition; otherwise a second one would mean a
        // second registration.
        Assert.Equal(cutPath == "/api/user/register" ? 2 : 1, game.Line.Asked.Count(static path => path == "/api/user/register"));
        var player = DomainModelManager.GetUserStatusModel();
        Assert.Equal((Name, true), (player.UserName, player.HasConsentRequested));
    }

    /// <summary>Answers whatever is asked until the game begins, and counts how often the server was away.</summary>
    /// <param name="whenAway">none leaves at the first failure</param>
    static async Task<int> GetIn(Walk walk, Func<Task>? whenAway)
    {
        var failures = 0;
        while (true)
        {
            // The frame in between lets the last answer take effect; without it the same screen
            // could be found again and answered twice.
            await Frames.Delay(1);
            await walk.Driver.Until(static () => ScreenTapManager.IsEnabledTap, "be asked something");
            // Scene types are compared by their order: whatever comes after the title's download
            // counts as being in the game.
            if (SceneManager.CurrentSceneType > SceneType.TitleDownload) return failures;
            // The failure is looked for before the screens, so that one still shown beneath the
            // dialog isn't answered in its place. The first match wins, so the order of the
            // branches below matters.
            if (walk.IsShown(Away))
            {
                failures++;
                if (whenAway == null) return failures;
                await whenAway();
            }
            else if (walk.IsShown("firstPerson")) await walk.ConfirmNames();
            else if (walk.IsShown("userNameText")) await walk.GiveNames(Name);
            else if (walk.IsShown("概要")) await walk.Consent();
            else if (walk.IsShown("termsOfServiceButton")) await walk.AgreeToTerms();
            else if (walk.IsShown("キャンセル")) await walk.ConfirmSize();
            else if (walk.IsShown("Start")) await walk.TapToStart();
        }
    }
}
