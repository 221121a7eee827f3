/*
 * Opens runs that were left at various steps and checks where the screen takes them up. A test has
 * Runs bring a run to the wanted state, opens it on the screen through the walk, and compares
 * scene, state, part and turn in AssertCommands. Other tests interrupt a rest or break the way
 * home and check that the run can still be played. Play prepares the game for all of them.
 */
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;
using Pelso.Scene.Dialog;
using Pelso.Scene.Research;

namespace Pelso.Application.Tests.Run;

/// <summary>The screen finds its place in a run that was left at any step.</summary>
public sealed class ResumeTests
{
    /// <summary>
    /// The first two arguments say where the run is left, the last two where its commands must
    /// appear. A run left at the target check of part 1, for instance, has to come up at turn 1 of
    /// part 2.
    /// </summary>
    [Theory]
    [InlineData(CResearchState.TurnStart, 0, 1, 1)]
    [InlineData(CResearchState.Command, 1, 1, 1)]
    [InlineData(CResearchState.TargetCheck, 1, 2, 1)]
    [InlineData(CResearchState.Command, 2, 2, 1)]
    public void A_run_goes_on_at_its_next_command(CResearchState left, int inPart, int part, int turn) => Play(async walk =>
    {
        await walk.OpenRun(await Runs.Until(run => run.CurrentResearchState == left && (int)run.CurrentPart == inPart));
        AssertCommands(part, turn);
    });

    [Theory]
    [InlineData(CEpCategory.CharaEp)]
    [InlineData(CEpCategory.SupportEp)]
    [InlineData(CEpCategory.AreaEp)]
    public void An_episode_is_read_again_and_the_next_turn_follows(CEpCategory kind) => Play(async walk =>
    {
        // Asking for a remaining turn keeps out the last turn of a part, after which a check or
        // the ending would follow instead of turn + 1.
        var run = await Runs.Until(run => IsInEpisode(run) && run.CurrentEpCategory == kind && run.RemainingTurn > 0);
        // Taken before the run is opened, because reading the episode moves the run on.
        var (part, turn) = ((int)run.CurrentPart, run.CurrentTurn);
        await walk.OpenRun(run);
        AssertCommands(part, turn + 1);
    });

    [Fact]
    public void An_episode_read_again_in_the_bonus_zone_ends_in_its_sunset() => Play(async walk =>
    {
        // Enters the scene directly instead of through OpenRun, so that the test can stop between
        // the episode and the commands and look at the effect in between.
        ResearchScene.ToNextScene(await Runs.Until(static run => IsInEpisode(run) && run is { CurrentPart: CResearchPart.Part2, CurrentTurn: 7 or 8 }));
        await walk.Until(static () => RunWalk.IsInEpisode, "begin the episode");
        await walk.ReadUntil(static () => !RunWalk.IsInEpisode, "read the episode");
        // Waits for whichever effect view comes first; only then does the check ask for the one of
        // the bonus zone.
        await walk.Until(static () => Walk.All<ResearchEffectViewBase>().Count > 0, "stage its reward");
        Assert.Single(Walk.All<ResearchCharaEffectBackBonusZoneView>());
    });

    [Fact]
    public void An_episode_of_the_first_parts_last_turn_leads_to_the_check_and_not_to_commands() => Play(async walk =>
    {
        await walk.OpenRun(await Runs.Until(static run => IsInEpisode(run) && run.IsCheckTurn));
        AssertCommands(2, 1);
    });

    [Fact]
    public void An_episode_of_the_last_turn_leads_to_the_closing_episode() => Play(async walk =>
    {
        await walk.OpenRun(await Runs.Until(static run => IsInEpisode(run) && run.IsLastTurn));
        Assert.True(RunWalk.IsOver);
    });

    [Fact]
    public void The_back_key_does_not_leave_for_home_in_the_middle_of_a_rest() => Play(async walk =>
    {
        await walk.OpenRun(await Runs.To(1, 3));
        await walk.Tap("buttonHoliday");
        await walk.Answer<HolidayDialog>(1);
        // The key is pressed straight after the answer, while the rest is still under way. Had it
        // led home, the check of the scene in AssertCommands would fail.
        await walk.Back();
        await walk.ReachCommands();
        AssertCommands(1, 4);
    });

    [Fact]
    public void After_a_failed_way_home_the_key_and_auto_mode_still_work() => Play(async walk =>
    {
        await walk.OpenRun(await Runs.To(1, 3));
        // Lays a home template with nothing but a bare node into a temporary folder and points the
        // loader there, which makes the move home fail.
        var broken = Directory.CreateTempSubdirectory("pelso-broken").FullName;
        var home = Path.Combine(broken, "Application/Resource/UI/Scene/Home/Prefab/Home.prefab");
        Directory.CreateDirectory(Path.GetDirectoryName(home)!);
        File.WriteAllText(home, "<template><node/></template>");
        LooseTemplates.Folder = broken;
        try
        {
            await walk.Back();
            await walk.Answer<TextDialogS>();
        }
        finally
        {
            // The folder is static state, so it has to be reset even when the steps above fail;
            // otherwise later tests would load the broken template.
            LooseTemplates.Folder = null;
            Directory.Delete(broken, true);
        }
        // Remembered before auto mode is switched on, so that a higher number shows that a turn
        // was played without further taps.
        var turn = Runs.Current.CurrentTurn;
        await walk.Tap("buttonAuto");
        await walk.Until(() => Runs.Current.CurrentTurn > turn, "play a turn by itself");
        await walk.Tap("buttonAuto");
        await walk.Tap("buttonAuto");
        await walk.ReachCommands();
        await walk.Back();
        await walk.Scene(SceneType.HomeTop);
        // The failure must have been recorded. The list is then emptied, so that these expected
        // errors do not stay with the game.
        Assert.NotEmpty(walk.Game.Errors);
        walk.Game.Errors.Clear();
    });

    /// <summary>
    /// Only the three kinds of episode that belong to a turn count; others, such as those of the
    /// run's own story, are left out.
    /// </summary>
    static bool IsInEpisode(ResearchModel run) =>
        run is { CurrentResearchState: CResearchState.Ep, CurrentEpCategory: CEpCategory.CharaEp or CEpCategory.SupportEp or CEpCategory.AreaEp };

    /// <summary>
    /// Compares everything in one tuple, so that a failure shows the whole position. The last value
    /// demands that the fade is no longer in, so commands hidden behind it do not pass.
    /// </summary>
    static void AssertCommands(int part, int turn) => Assert.Equal((SceneType.ResearchIngame, CResearchState.Command, part, turn, false),
        (SceneManager.CurrentSceneType, Runs.Current.CurrentResearchState, (int)Runs.Current.CurrentPart, Runs.Current.CurrentTurn, FadeResearchManager.IsIn));

    static void Play(Func<Walk, Task> visit)
    {
        using var game = new PlayedGame(new());
        game.Play(walk =>
        {
            // An episode at a certain turn may take several runs.
            game.Arrange(static player => Rules.Stamina.AddRP(player.Player.Status, 900, player.Now));
            return visit(walk);
        });
    }
}
