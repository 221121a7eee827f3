/*
 * Plays stories as a reader would, with wheel, drag, taps, the log and leaving midway, and checks
 * what the view then says or holds. Most tests run inside OnStage, which hands them a stage to
 * play scripts or short rows on and a walk to act and wait with.
 */
using Pelso.Engine.Interface;
using Pelso.Engine.Platform;
using Pelso.Scene.Adv;
using Pelso.Scene.Adv.Command;
using Pelso.Scene.Dialog.RewardGet;
using static Pelso.Application.Tests.Story.Rows;

namespace Pelso.Application.Tests.Story;

public sealed class ReaderTests
{
    [Fact]
    public void A_chat_follows_the_wheel_and_the_finger_and_a_tap_on_it_still_turns_the_page() => OnStage(false, async (stage, walk) =>
    {
        await stage.Play("Rehearsal_Phone", static script =>
        {
            var rows = script.storyScenarioData.scenarioDataList;
            // Keeps only the rows that open the chat and adds twenty messages, enough to scroll
            // through, and two lines of text, "a" and "b", that show whether the page was turned.
            rows = [.. rows.Where(static row => row.command is "*StartLabel" or "SmartPhone" or "SmartPhoneStart"), .. Parse("SmartPhoneSwitch|phone|3")[1..],
                .. Parse(string.Concat(Enumerable.Range(1, 20).Select(static id => $"SnsMessage|phone|{id}|hello|NoWait;")) + "a;b")[1..]];
            return new()
            {
                storyScenarioData = new("", rows), storyCharaDataList = script.storyCharaDataList, storyTextureDataList = script.storyTextureDataList,
            };
        });
        await stage.Rest();
        await walk.Wait(1);
        var (chat, middle) = (stage.View.ParentObj.GetComponentInChildren<ScrollView>()!, Driver.Middle(Walk.All<AdvScrollRelay>().Single().Object));
        Assert.Equal(0, chat.VerticalNormalizedPosition, .01);

        await walk.Driver.Scroll(middle, 1);
        var wheeled = chat.VerticalNormalizedPosition;
        await walk.Drag("scrollRelay", new(0, -120));
        // The chat starts at 0. The wheel has to move it by at least .02 and the drag by .05 more,
        // and neither may turn the page as the tap does.
        Assert.InRange(wheeled, .02, chat.VerticalNormalizedPosition - .05);
        Assert.Equal(["a"], stage.Said);
        await walk.Driver.Tap(middle);
        Assert.Equal(["a", "b"], stage.Said);
    });

    [Fact]
    public void The_log_says_a_line_again_in_place_of_the_story_and_forgets_what_is_stepped_back_over() => OnStage(false, async (stage, walk) =>
    {
        await stage.Play("AdvS01_0001_0001_0001");
        await stage.Turn(2);
        stage.View.TouchNextCommand();
        // The story's voice must be on before the log opens; otherwise its silence after the tap
        // would not show that the log's voice took its place.
        await walk.Until(() => stage.View.IsVoicePlay, "speak");
        stage.View.DialogOpenLog();
        await walk.Tap("voice");
        Assert.Equal((true, false), (stage.View.IsLogVoice, stage.View.IsVoicePlay));
        await walk.Tap("closeButton");
        Assert.False(stage.View.IsLogVoice);

        // The log takes a while to close, and stepping back waits for that.
        await walk.Until(() => !stage.View.AdvLogContent.IsOpen, "close the log");
        stage.View.BackCommand();
        stage.View.DialogOpenLog();
        // One line forward and one back leave three, and the log must agree with what was said.
        Assert.Equal((3, 3), (stage.Said.Count(), Walk.All<AdvLog>().Count));
    });

    [Fact]
    public void A_title_band_that_is_hidden_at_once_still_lets_the_episode_begin() => OnStage(true, async (stage, walk) =>
    {
        await stage.PlayRows("ResearchTitle;Ui;first");
        // Hides the band while the title command is still current; the story must get on to its
        // first text nevertheless.
        stage.View.FullScreenToggle(false);
        await walk.Until(() => stage.View.CurrentCommand is AdvCommandText, "begin");
    });

    [Fact]
    public void A_story_that_is_left_in_the_middle_keeps_nothing_alive() => OnStage(true, async (stage, walk) =>
    {
        await stage.PlayRows("Ui;first;StoryEnd");
        // Destroyed before the story ends, so the static instance and the loaded resources must be
        // let go without the usual ending.
        stage.Adv.Object.Destroy();
        await walk.Wait(.1);
        Assert.Null(AdvView.Instance);
        Assert.Null(AdvUtil.LoadResource<object>(AdvSetting.PathLive2DChr));
    });

    [Fact]
    public void A_story_without_a_reward_to_show_still_opens_its_dialog()
    {
        using var game = new PlayedGame(new());
        game.Play(static async walk =>
        {
            // The task is kept and awaited only after the answer, since awaiting it at once would
            // wait for a tap that never comes.
            var dialog = RewardGetDialog.Open(new([], false, false, RewardGetDialog.TitleType.StoryReward), CancellationToken.None);
            await walk.Answer<RewardGetDialog>();
            await dialog;
        });
    }
}
