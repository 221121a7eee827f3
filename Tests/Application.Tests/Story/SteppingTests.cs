/*
 * Plays short scripts written as rows and checks how the story moves on: by taps, steps back,
 * skips, auto mode and speed-up, and by voices and monologues that hold it. Each test gets its own
 * stage from OnStage, starts a script with PlayRows, PlaySpoken or Play, and lets it advance
 * through the stage's and the Walk's waiting calls. It then compares the text box, the lines in
 * Said, the number of ends and the resume index. Playing on the same stage again keeps Said and a
 * resume index, and some tests rest on that.
 */
using Pelso.Scene.Adv;
using Pelso.ServerData;
using static Pelso.Application.Tests.Story.Rows;

namespace Pelso.Application.Tests.Story;

public sealed class SteppingTests
{
    /// <summary>
    /// Two branches that meet again at *End. Answer 1 gives before, yes, a, after; answer 2 gives
    /// before, no, b, after.
    /// </summary>
    const string Question = "Ui;before;ChoiceStart;Choice|*A||yes;Choice|*B||no;ChoiceEnd;*A;a;Jump|*End;*B;b;Jump|*End;*End;after;StoryClear";

    /// <summary>
    /// Takes the black colour tags out of the text box, so that a line can be compared as plain
    /// text even while it is being fed.
    /// </summary>
    static string Shown(StoryStage stage) => stage.View.TextBox.Text.Replace("<color=#000000>", "").Replace("</color>", "");

    [Fact]
    public void A_tap_completes_a_line_and_the_next_turns_it() => OnStage(false, async (stage, walk) =>
    {
        await stage.PlayRows("Ui;abcdefghijklmnop;two;StoryClear");
        // Two of sixteen letters are out, so the tap falls into the middle of the line.
        await walk.Until(() => Shown(stage) == "ab", "feed");
        await walk.TapScreen();
        // Long enough to show that the first tap only completed the line: the text must still be
        // the same afterwards.
        await walk.Wait(2);
        Assert.Equal("abcdefghijklmnop", Shown(stage));
        await walk.TapScreen();
        await stage.Rest();
        Assert.Equal("two", Shown(stage));

        // With the interface hidden, a tap only brings it back.
        await walk.StoryMenu("Hide");
        await walk.TapScreen();
        // No end is counted, so the tap did not also turn the last line.
        Assert.Equal((false, 0), (stage.View.IsFullScreen, stage.Ends));
    });

    [Fact]
    public void A_step_back_undoes_fades_and_answers_and_another_answer_can_be_given() => OnStage(false, async (stage, walk) =>
    {
        // Puts a fade between the answer and its line, so that the step back has both to undo.
        await stage.PlayRows(Question.Replace("*A;a;", "*A;FadeIn;a;"));
        await stage.Turn();
        stage.Answer(1);
        await walk.Until(() => Shown(stage) == "a", "answer");
        // From "a" it leads past the answer to the line ahead of the question. The text and the
        // filter are checked with no wait, so both must be restored at once.
        stage.View.BackCommand();
        Assert.Equal(("before", false), (Shown(stage), stage.View.AdvFilter.ActiveSelf));
        await stage.Turn();
        stage.Answer(2);
        await stage.Run(0);
        // Neither "yes" nor "a" is left: what was said after the withdrawn answer is taken out
        // again.
        Assert.Equal(["before", "no", "b", "after"], stage.Said);

        // From the first line it starts anew.
        await stage.PlayRows("Ui;first;StoryClear");
        await stage.Rest();
        stage.View.BackCommand();
        await stage.Rest();
        // "first" was shown twice but stands here once, directly behind the last line of the
        // script before.
        Assert.Equal(["after", "first"], stage.Said.TakeLast(2));
    });

    [Fact]
    public void A_step_back_lights_up_who_spoke_before_and_nobody_listens_to_who_has_left() => OnStage(false, async (stage, walk) =>
    {
        string[] heroes = ["トウヤ", "シオン"];
        // The data set built here takes the place of the named script's own: two figures on two
        // layers, each with one line.
        await stage.Play("AdvS01_0001_0001_0001", _ => new()
        {
            storyCharaDataList = [.. heroes.Select(static hero => new AdvCharaData(label: hero))],
            storyLayerDataList = [new(label: "left"), new(label: "right")],
            storyScenarioData = new("",
            [
                new(command: "*StartLabel"), new(command: "Live2DCharacter", arg1: heroes[0], arg3: "left"),
                new(command: "Live2DCharacter", arg1: heroes[1], arg3: "right"), new(command: "Ui"),
                .. heroes.Select(static hero => new AdvScenarioData(arg1: hero, text: hero)), new(command: "StoryClear"),
            ]),
        });
        await stage.Turn();
        // Whoever is silent refers to the one who speaks, and the speaker to nobody. The second
        // hero has the line here; the step back swaps the two.
        Assert.Equal((Hero(1), null), (Hero(0).Speaker, Hero(1).Speaker));
        stage.View.BackCommand();
        Assert.Equal((null, Hero(0)), (Hero(0).Speaker, Hero(1).Speaker));
        Hero(0).Live2dHide(true);
        Hero(0).SetActive(false);
        Assert.Null(Hero(1).Speaker);

        // Looks the figure up anew at each call, so no reference from before the step back is
        // used.
        AdvLive2dChr Hero(int i) => (AdvLive2dChr)stage.View.GetItemBase(heroes[i])!;
    });

    [Fact]
    public void A_skip_stops_at_each_battle_and_reports_the_end_once() => OnStage(false, async (stage, walk) =>
    {
        const string Script = "one;two;Battle;three;four;StoryEnd";
        await stage.PlayRows(Script);
        stage.View.SkipEndCommand();
        // Rows count from 0 with the start label that Parse puts in front, so "one" is 1, "two" is
        // 2 and the battle is 3.
        Assert.Equal((1, 3), (stage.Ends, stage.Adv.GetResumeCommandIndex()));
        // The resume index is still 3, so the same script now goes on behind the battle with
        // "three".
        await stage.PlayRows(Script);
        await stage.Rest();
        Assert.Equal("three", Shown(stage));
        // The skips after the first come when the end has already been reported and must not raise
        // the count. The resume index is back at 0, as no battle is left.
        for (var i = 0; i < 3; i++)
        {
            stage.View.SkipEndCommand();
            await walk.Wait(1.2);
        }
        Assert.Equal((1, 0), (stage.Ends, stage.Adv.GetResumeCommandIndex()));
    });

    [Fact]
    public void The_viewer_starts_once_after_the_battle_that_it_is_told() => OnStage(false, async (stage, _) =>
    {
        // The order matters: the case with 0 sets nothing and must start at "one", which proves
        // that the 2 before it was used up. 3 is more than the two battles, so the script starts
        // from its beginning.
        foreach (var (battle, first) in ((int, string)[])[(2, "three"), (0, "one"), (1, "two"), (3, "one")])
        {
            if (battle > 0) stage.Adv.SetAdvViewResumeCommandIndex(battle);
            await stage.PlayRows("one;Battle;two;Battle;three;StoryClear");
            await stage.Rest();
            Assert.Equal(first, Shown(stage));
        }
    });

    [Fact]
    public void What_a_skip_leaves_behind_does_not_lead_back_into_the_script() => OnStage(false, async (stage, walk) =>
    {
        await stage.PlayRows(Question.Replace("StoryClear", "StoryEnd"));
        await stage.Turn();
        stage.Answer(1);
        // Skips right after the answer, while its branch has yet to be played. Three seconds later
        // "yes" is still the last thing said, so nothing went on behind the end, and taps are
        // accepted again.
        stage.View.SkipEndCommand();
        await walk.Wait(3);
        Assert.Equal((1, "yes", true), (stage.Ends, stage.Said.Last(), ScreenTapManager.IsEnabledTap));
    });

    [Fact]
    public void Speed_up_does_not_overrun_a_question_that_follows_a_step_put_off_to_the_next_frame() => OnStage(true, async (stage, walk) =>
    {
        await stage.PlayRows("Ui;Ui;ChoiceStart;Choice|*A||yes;ChoiceEnd;overrun;*A;StoryClear");
        stage.View.ResearchAdvSkip();
        await walk.Wait(2);
        // Had the speed-up run past the question, the stage would no longer be asking.
        Assert.True(stage.IsAsking);
        stage.Answer(1);
        await stage.Run(0);
        // The clock must be back at normal speed once the script is over.
        Assert.Equal(1, Clock.Scale);
    });

    [Fact]
    public void A_run_plays_episodes_in_a_row_answers_in_auto_mode_and_logs_what_is_skipped() => OnStage(true, async (stage, walk) =>
    {
        var answers = new List<EpChoiceType>();
        ResearchLogManager.CreateResearchResearch();
        ResearchLogManager.AddTurn();
        ResearchLogManager.CreateResearchAdv();
        await stage.PlayRows("ResearchEpStart;ResearchTitle;" + Question);
        // The answer is set ahead, so auto mode can take the second branch without a tap.
        stage.Adv.SetAutoChoiceSelect(EpChoiceType.Choice_2);
        stage.View.ResearchAdvAutoToggle(false);
        await walk.Until(() => stage.Ends > 0, "end");
        // SendResearchAdvChoice reports through this action. It is set again for the second
        // episode, which holds no question and so reports None.
        stage.Adv.ChoiceSelectAct = answers.Add;
        stage.Adv.SendResearchAdvChoice();

        await stage.PlayRows("ResearchEpStart;Ui;read;skipped;StoryClear");
        // Auto mode outlasts the first episode.
        Assert.True(stage.View.IsAuto);
        await walk.Until(() => stage.IsAtLine, "read");
        // The first episode must have left nothing beside the current one.
        Assert.Single(stage.View.ParentObj.Transform.Children);
        // Skips while "read" is on show, so "skipped" never gets its turn but must still be in the
        // log.
        await walk.Tap("skipBtn");
        stage.Adv.ChoiceSelectAct = answers.Add;
        stage.Adv.SendResearchAdvChoice();
        Assert.Equal([EpChoiceType.Choice_2, EpChoiceType.None], answers);
        Assert.Equal(["before", "no", "b", "after", "read", "skipped"],
            ResearchLogManager.GetResearchTextDataList().Single().textAdv!.Select(static line => line.Text));
    });

    [Fact]
    public void A_command_that_fails_is_logged_and_the_story_goes_on() => OnStage(false, async (stage, walk) =>
    {
        await stage.PlayRows("Se|unknown;CrossFadeBgm|unknown;still here;StoryClear");
        await stage.Run(0);
        Assert.Equal(["still here"], stage.Said.Select(static line => line.Replace('\u00A0', ' ')));
        // RemoveAll gives the number it removed, so this both takes the two expected errors off
        // the list and checks that there were exactly two.
        Assert.Equal(2, walk.Game.Errors.RemoveAll(static error => error.Contains("[unknown]")));
    });

    [Fact]
    public void A_line_waits_for_its_voice_unless_voices_have_not_been_downloaded() => OnStage(false, async (stage, walk) =>
    {
        foreach (var hasVoices in new[] { true, false })
        {
            stage.Adv.IsVoiceDL = hasVoices;
            await stage.PlaySpoken("Ui;a");
            // Waits until the text is complete, so that the waiting checked below can only come
            // from the voice.
            await walk.Until(() => Shown(stage) == "a" && stage.IsAtLine, "feed");
            await walk.Wait(.1);
            Assert.Equal((hasVoices, hasVoices), (stage.View.IsVoicePlay, stage.View.CurrentCommand!.IsCommandWait));
            await stage.Rest();
        }
    });

    [Fact]
    public void A_monologue_holds_the_story_until_it_is_written_however_short_its_voice_is() => OnStage(false, async (stage, walk) =>
    {
        // So long that it is still being written after the 15 seconds below.
        var text = new string('a', 200);
        await stage.PlaySpoken($"MonologueStart;Monologue|||{text}");
        await walk.Until(() => stage.View.AdvCtrlMonologue.IsMonologue, "begin");
        await walk.Wait(15);
        Assert.True(stage.View.CurrentCommand!.IsCommandWait);
        await stage.Rest();
        Assert.Contains(text, stage.View.AdvCtrlMonologue.Text);
    });

    [Fact]
    public void A_frozen_mouth_does_not_follow_the_voice_and_the_next_line_frees_it() => OnStage(false, async (stage, walk) =>
    {
        // The second cell after the keyword is the value at which the mouth is held; the later row
        // without a value comes before the second line.
        await stage.PlaySpoken("TextLipSync;Live2DCharacter|ソラト;Ui;TextLipSyncFreeze||0.8;Live2DText|ソラト||a;TextLipSyncFreeze;Live2DText|ソラト||b");
        await walk.Until(() => stage.View.IsVoicePlay, "speak");
        await walk.Wait(.1);
        var speaker = (AdvLive2dChr)stage.View.GetItemBase("ソラト")!;
        // The voice is playing, yet the mouth stays at the value given.
        Assert.Equal((true, .8f), (stage.View.IsVoicePlay, speaker.TextLipSyncValue));
        await stage.Turn();
        Assert.Equal(0, speaker.TextLipSyncValue);
    });

    [Fact]
    public void The_camera_moves_the_stage_and_not_the_text_box() => OnStage(false, async (stage, walk) =>
    {
        await stage.PlayRows("Ui;line");
        await stage.Rest();
        // The box's position is taken before the camera is touched, as the measure for the last
        // check.
        var (camera, box, ends) = (stage.View.AdvCameraControl, stage.View.TextBox.Transform.Position, 0);
        stage.View.CanvasWorldSpace();
        camera.SetAllCameraEffect(AdvCameraControl.ShakeDirection.None, .2f, 30, 2, 1, "100_-40".SetParameterMove(), .5f, () => ends++);
        await walk.Wait(1.5);
        // The effect ends once. The stage has moved by the "100_-40" and is twice as large, which
        // M11 shows as the scale along x, while the box has not moved.
        Assert.Equal((1, new(100, -40, 0), 2, box),
            (ends, stage.View.ParentChr.Transform.Position, stage.View.ParentChr.Transform.WorldMatrix.M11, stage.View.TextBox.Transform.Position));
    });
}
