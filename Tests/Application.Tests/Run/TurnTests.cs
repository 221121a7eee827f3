/*
 * Walks through the run screen as a player would and checks what carries over between turns,
 * visits and modes: the log, auto, skip and repeat mode, dialogs and the back key. A test usually
 * has Runs bring a run to a part and turn, opens it through the walk, taps controls and then reads
 * the state from Runs.Current, DialogManager or ResearchLogManager. Several tests tap or press a
 * key again without waiting, because what they check happens while something is still opening.
 * Play gives each of them a game of its own.
 */
using Pelso.CommonComponent;
using Pelso.Engine.Events;
using Pelso.Engine.Platform;
using Pelso.Scene.Adv;
using Pelso.Scene.Dialog;
using Pelso.Scene.Research;
using Pelso.Scene.Research.Dialog.SettingAuto;
using Pelso.Scene.Research.Dialog.SettingSkip;

namespace Pelso.Application.Tests.Run;

/// <summary>What the screen keeps from one turn, and from one visit, to the next.</summary>
public sealed class TurnTests
{
    /// <summary>
    /// Reduces each row to one string, type and title for an episode and the text for the rest. The
    /// list is built anew on each read, so a copy kept earlier does not change with the log.
    /// </summary>
    static List<string> Log =>
        [.. ResearchLogManager.GetResearchTextDataList().Select(static row => row.isAdv ? $"{row.epTypeName} {row.title}" : row.textResearch)];

    [Fact]
    public void The_back_key_is_ignored_while_a_command_opens() => Play(static async walk =>
    {
        await walk.OpenRun(await Runs.To(1, 2));
        await walk.Tap("buttonResearchArea");
        // Pressed without a pause after the tap, while the command is still opening. The key must
        // neither leave the scene nor undo the command, so its area button has to be showing
        // afterwards.
        await walk.Driver.Press(Key.Escape);
        await walk.Wait(3);
        Assert.Equal((SceneType.ResearchIngame, true, true), (SceneManager.CurrentSceneType, Walk.IsAtRest, walk.IsShown("buttonArea")));
    });

    [Fact]
    public void The_characters_say_nothing_more_once_the_run_is_being_left() => Play(static async walk =>
    {
        await walk.OpenRun(await Runs.To(1, 2));

        // What the server answers to this screen holds the move up.
        SceneManager.MoveTo(SceneType.ResearchResult, null).Forget();
        await walk.Dialog<HttpRequestErrorDialog>();
        // The dialog is left unanswered, which holds the move up and gives the characters of the
        // old screen time in which they might speak.
        await walk.Wait(30);
    });

    [Fact]
    public void A_run_goes_on_when_the_way_out_of_it_fails() => Play(static async walk =>
    {
        await walk.OpenRun(await Runs.To(1, 2));
        // Not awaited yet, because the move can end only after the dialog that reports its failure
        // has been answered.
        var move = SceneManager.MoveTo(SceneType.FriendProfileTop, null);
        await walk.Answer<TextDialogS>();
        await Assert.ThrowsAnyAsync<Exception>(() => move);
        walk.Game.Errors.Clear();
        await walk.Train(0);
        // Turn 3 shows that the training on turn 2 was really played after the failed move.
        Assert.Equal((SceneType.ResearchIngame, 3), (SceneManager.CurrentSceneType, Runs.Current.CurrentTurn));
    });

    [Fact]
    public void What_comes_after_a_missed_check_does_not_meet_the_target() => Play(static async walk =>
    {
        await Runs.To(1, 11);
        // The values are set at the start of the turn after the eleventh, so that they are in
        // place when the run comes to its check.
        await Runs.Until(static run => run.CurrentResearchState == CResearchState.TurnStart);
        walk.Game.Arrange(static visit =>
        {
            var run = visit.Rows<UResearch>().Single();
            (run.Red, run.Blue, run.Yellow, run.Green, run.Energy) = (490, 490, 490, 490, 0);
        });
        ResearchScene.ToNextScene(await Runs.To(CResearchState.TargetCheck));
        var isMet = false;
        // Looks at each frame and keeps a hit once there was one, so that a message shown only
        // briefly between two steps is caught too.
        Frames.Each(FramePhase.Update, () => isMet |= Walk.All<OskorUI.OskorText>().Exists(static text => text.Value == "目標を達成！"), CancellationToken.None);
        await walk.ReachCommands();
        Assert.False(isMet);
        // Makes sure that red or yellow has grown from 490 by at least 20. Without such a gain the
        // message would have had no reason to appear, and its absence would prove nothing.
        Assert.True(Math.Max(Runs.Current.AttributeValueSet.Red.Value, Runs.Current.AttributeValueSet.Yellow.Value) >= 510);
    });

    [Fact]
    public void A_run_that_is_left_and_taken_up_again_has_the_same_log() => Play(static async walk =>
    {
        await walk.OpenRun(await Runs.To(1, 12));
        // A training and a rest put entries of different kinds into the log before the run is
        // left.
        await walk.Train(0);
        await walk.Tap("buttonHoliday");
        await walk.Answer<HolidayDialog>(1);
        await walk.Wait(1);
        await walk.ReachCommands();
        var before = Log;
        await walk.Back();
        await walk.PassNews();
        await walk.OpenRun(Runs.Current);
        // Two empty logs would also be equal, so the first one must hold something.
        Assert.NotEmpty(before);
        Assert.Equal(before, Log);
    });

    [Fact]
    public void The_first_turn_of_a_new_run_leaves_the_log_window_when_five_later_ones_are_there() => Play(static async walk =>
    {
        await walk.OpenRun((await Runs.Start()).ResearchModel);
        await walk.Train(0);
        // The training has led to turn 2, and the four calls add turns 3 to 6. With these five
        // later turns in the log, the opening episode of the first has to drop out.
        for (var turn = 3; turn <= 6; turn++) ResearchLogManager.AddTurn();
        Assert.DoesNotContain(ResearchLogManager.GetResearchTextDataList(), static row => row is { isAdv: true, EpType: CEpCategory.ResearchEp });
    });

    [Fact]
    public void A_repeated_run_passes_over_its_opening_and_logs_it() => Play(static async walk =>
    {
        ResearchScene.ToNextScene((await Runs.Start()).ResearchModel, isLoop: true);
        // No tap is made, so the opening has to pass by itself within the limit.
        await walk.Until(static () => Runs.Current.CurrentResearchState == CResearchState.Command, "pass over the opening", 60);
        // The pattern asks for at least one line of text, so an entry with just a title is not
        // enough.
        Assert.Contains(ResearchLogManager.GetResearchTextDataList(), static row => row is { isAdv: true, textAdv: [_, ..] });
    });

    [Fact]
    public void A_promised_support_episode_after_a_request_is_logged_once_and_ends_its_mark() => Play(static async walk =>
    {
        await Runs.To(CResearchState.TurnStart);
        // Set while the run is still at the start of the turn, so that the bonus is there when the
        // turn's commands are laid out.
        walk.Game.Arrange(static visit => visit.Rows<UResearch>().Single().SupportEpOccurrenceBonus = 100);
        await walk.OpenRun(await Runs.To(1, 1));
        Assert.True(IsMarked());
        await walk.Tap("buttonRequest");
        // The request must be one whose requirements the current values meet, and one that belongs
        // to a card.
        await walk.SelectRequest(static request => request.IsRequired(Runs.Current.AttributeValueSet) && request is ResearchRequestCardModel);
        await walk.Tap("受ける");
        await walk.ReachCommands();
        await walk.Wait(1);
        // Single fails on none as well as on two, so both a lost and a doubled entry are found.
        Assert.Single(ResearchLogManager.GetResearchTextDataList(), static row => row is { isAdv: true, EpType: CEpCategory.SupportEp });
        Assert.False(IsMarked());

        // Looks for the label by its text among those on the screen, so it reports what the player
        // sees and not what the model holds.
        static bool IsMarked() => Walk.All<OskorUI.OskorText>().Any(static text => text.Value == "出会いやすさアップ");
    });

    [Fact]
    public void Auto_mode_that_is_switched_on_inside_an_episode_goes_on_to_play_the_turns() => Play(static async walk =>
    {
        ResearchScene.ToNextScene((await Runs.Start()).ResearchModel);
        // The pattern wants exactly one episode view whose text is still running, so that auto
        // mode is switched on in the middle of a page.
        await walk.Until(static () => Walk.All<AdvView>() is [{ CurrentCommand: { Command: "Text", IsCommandWait: false } }], "begin the opening");
        await walk.Tap("autoBtn");

        // Who answers was settled when the episode began.
        await walk.Until(static () => Walk.All<AdvView>() is [{ IsChoice: true }], "come to the question", 300);
        await walk.Tap(Walk.All<AdvChoiceBase>()[0].Object);
        // From here on nothing is tapped: reaching turn 3 shows that the mode was carried from the
        // episode into the run.
        await walk.Until(static () => Runs.Current.CurrentTurn == 3, "play two turns without a tap", 600);
    });

    [Theory]
    [InlineData("buttonHoliday")]
    [InlineData("storageMenuButton")]
    public void Auto_mode_does_not_play_behind_what_is_just_opening(string button) => Play(async walk =>
    {
        await walk.OpenRun(await Runs.To(1, 2));
        // The position is looked up while the button is still free. Tapping the bare point
        // afterwards reaches whatever lies there at that moment, as a finger would.
        var auto = Driver.Middle(walk.Driver.Find("buttonAuto")!);
        await walk.Tap(button);
        await walk.Driver.Tap(auto);
        await walk.Wait(10);
        // If the tap had got through to auto mode, the run would have moved on during the wait.
        Assert.Equal((2, CResearchState.Command), (Runs.Current.CurrentTurn, Runs.Current.CurrentResearchState));
    });

    [Fact]
    public void Repeat_mode_does_not_ask_behind_what_is_just_opening() => Play(static async walk =>
    {
        await walk.OpenRun(await Runs.To(1, 2));
        var repeat = Driver.Middle(walk.Driver.Find("buttonLoop")!);
        await walk.Tap("buttonHoliday");
        await walk.Driver.Tap(repeat);
        await walk.Wait(3);
        // Just the dialog that was opening may be there; a second name would be the question of
        // repeat mode.
        Assert.Equal(["HolidayDialog"], DialogManager.Waiting.ConvertAll(static dialog => dialog.GetType().Name));
    });

    [Fact]
    public void The_back_key_does_not_close_a_dialog_below_one_that_is_just_opening() => Play(static async walk =>
    {
        await walk.OpenRun(await Runs.To(1, 2));
        await walk.Tap("buttonOption");
        await walk.Tap("オートの設定");
        // The second dialog is still opening at this point, so a key that went to the one beneath
        // would close the wrong dialog.
        await walk.Driver.Press(Key.Escape);
        await walk.Wait(3);
        // Both have to be left, in the order in which they were opened.
        Assert.Equal(["ResearchSettingDialog", "SettingAutoDialog"], DialogManager.Waiting.ConvertAll(static dialog => dialog.GetType().Name));
    });

    [Fact]
    public void Auto_mode_can_be_switched_on_while_a_page_waits_and_turns_it() => Play(static async walk =>
    {
        await walk.OpenRun(await Runs.To(1, 3));
        // Opens the training command, then taps the area button twice to choose a place and start
        // there.
        foreach (var control in (string[])["buttonResearchArea", "buttonArea", "buttonArea"]) await walk.Tap(control);
        await walk.Until(IsPageWaiting, "show a page");
        await walk.Driver.Tap(Driver.Middle(Walk.All<ResearchMainRightBottomView>()[0].Object.FindBelow("buttonAuto")!));
        // The training that is under way accounts for turn 4. Turn 5 is reached only if auto mode
        // turns the waiting page and then plays a turn of its own.
        await walk.Until(static () => Runs.Current.CurrentTurn == 5, "play on without a tap", 300);
    });

    [Fact]
    public void The_mark_below_the_target_check_leads_on() => Play(static async walk =>
    {
        ResearchScene.ToNextScene(await Runs.To(CResearchState.TargetCheck));
        await walk.Until(IsPageWaiting, "show the verdict");
        // Taps the mark itself and not the free screen around it, since the mark could swallow the
        // tap without leading on.
        await walk.Driver.Tap(Driver.Middle(Walk.All<ScreenTouchView>()[0].Object.FindBelow("Next")!));
        await walk.Wait(.5);
        Assert.False(IsPageWaiting());
    });

    [Fact]
    public void A_story_that_ended_on_auto_does_not_switch_auto_mode_on_in_a_run() => Play(static async walk =>
    {
        // This flag is static and outlives the story that set it, so the run has to start without
        // taking it over.
        AdvUtil.IsAdvAuto = true;
        await walk.OpenRun((await Runs.Start()).ResearchModel);
        await walk.Wait(30);
        Assert.Equal((1, CResearchState.Command), (Runs.Current.CurrentTurn, Runs.Current.CurrentResearchState));
    });

    [Fact]
    public void Skip_mode_passes_over_an_unread_episode_once_the_settings_allow_it() => Play(static async walk =>
    {
        await walk.OpenRun(await Runs.To(1, 12));
        // Skip mode is switched on first and the permission for unread episodes given afterwards,
        // so the change has to reach a mode that is already on.
        await walk.Tap("buttonSkip");
        await walk.Tap("buttonOption");
        await walk.Tap("スキップの設定");
        await walk.Tap("sliderTyepReads.1");
        // The inner dialog lies on top and has to be answered before the one that opened it.
        await walk.Answer<SettingSkipDialog>();
        await walk.Answer<ResearchSettingDialog>();
        await walk.Tap("buttonHoliday");
        await walk.Answer<HolidayDialog>(1);
        // Stops at either outcome, the episode opening or the commands of part 2 coming up. An
        // episode that is not skipped thus fails at the assertion below instead of running into
        // the time limit.
        await walk.TapUntil(static () => RunWalk.IsInEpisode
            || Runs.Current is { CurrentPart: CResearchPart.Part2, CurrentResearchState: CResearchState.Command },
            "pass the check");
        Assert.False(RunWalk.IsInEpisode);
        Assert.Contains(ResearchLogManager.GetResearchTextDataList(), static row => row is { isAdv: true, EpType: CEpCategory.ResearchEp, textAdv: [_, ..] });
    });

    [Fact]
    public void The_last_colour_of_auto_mode_stays_on_and_closing_keeps_the_choices() => Play(static async walk =>
    {
        var run = await Runs.To(1, 1);
        var setting = new ResearchAutoSkipData(run.MainCardModel, run.GetResearchSupportCardModelCollection()).Auto;
        (setting.IsOnAttribute1, setting.IsOnAttribute2) = (true, false);
        // The task is dropped because the dialog stays open until it is answered further down.
        _ = SettingAutoDialog.Open(new(setting, run.MainCardModel), CancellationToken.None);
        // Traced from (on, off): the first tap is refused, as it would leave no colour on; the
        // second gives (on, on), the third (off, on), and the fourth is refused again.
        foreach (var colour in (int[])[0, 1, 0, 1]) await walk.Tap("sliderSwitchOverride", colour);
        await walk.Tap("手動");
        await walk.Drag("sliderProbability", new(-400, 0));
        await walk.Answer<SettingAutoDialog>();
        // The dialog writes into the setting object it was given, so the choices are read from
        // there after closing. The drag by -400 takes the slider to its lower end, 0.
        Assert.Equal((false, true, true, 0), (setting.IsOnAttribute1, setting.IsOnAttribute2, setting.IsChoiceManual, setting.Probability));
    });

    /// <summary>
    /// A touch view that is there during a change of scene does not count, as it cannot be used
    /// yet.
    /// </summary>
    static bool IsPageWaiting() => !SceneManager.IsMoving && Walk.All<ScreenTouchView>().Count > 0;

    static void Play(Func<Walk, Task> visit)
    {
        using var game = new PlayedGame(new());
        game.Play(visit);
    }
}
