/*
 * Plays the rehearsal scripts of StoryStage on a stage opened by OnStage and compares what is seen
 * at their lines. NextLine drives most tests: it waits until the stage has settled at a line and
 * returns a snapshot made by Seen, or null once the script has ended, so it serves as the loop
 * condition. The test then calls TouchNextCommand to leave the line, or BackCommand to return to
 * the one before. Snapshots are arrays of strings, so equal content counts as equal whatever
 * objects stand behind it.
 */
using Pelso.Engine.Interface;
using Pelso.Scene.Adv;
using Pelso.Scene.Adv.Command;
using static Pelso.Application.Tests.Story.Rows;

namespace Pelso.Application.Tests.Story;

public sealed class RehearsalTests
{
    /// <summary>
    /// Seconds that NextLine lets pass before it trusts what it sees. If a rehearsal held a longer
    /// effect, snapshots could catch it halfway and differ from run to run.
    /// </summary>
    const double LongestEffect = 5;

    public static TheoryData<string> Scripts => [.. StoryStage.Rehearsals];

    [Theory]
    [InlineData(false, false)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public void The_rehearsals_hold_every_keyword_and_play_through_on_one_stage(bool isResearch, bool isSpeedUp) => OnStage(isResearch, async (stage, _) =>
    {
        // "Start" and "Instance" are taken out first, so no script has to hold them.
        var unheld = AdvCommandRegistry.Keywords.Except(["Start", "Instance"]).ToHashSet();
        // A second pass with answer 2 follows only if the command data is a choice when the first
        // pass is over. The inner loop plays the same script again while a resume index is left,
        // which carries it on behind a battle.
        foreach (var script in StoryStage.Rehearsals)
            for (var answer = 1; answer == 1 || answer == 2 && stage.View.CommandData.IsChoice; answer++)
                do
                {
                    await stage.Play(script);
                    // Counts the rows that are loaded, not the commands that ran, so a row in a
                    // branch not taken is held too.
                    unheld.ExceptWith(stage.View.MasterData.ScenarioDatas.scenarioDataList.Select(static row => row.command));
                    await stage.Run(answer, isSpeedUp);
                }
                while (stage.Adv.GetResumeCommandIndex() != 0);
        // Joined into one string, so that a failure names the missing keywords.
        Assert.Equal("", string.Join(' ', unheld.Order()));
    });

    [Theory]
    [MemberData(nameof(Scripts))]
    public void A_step_back_from_any_line_shows_the_line_before_as_it_was(string script) => OnStage(false, async (stage, walk) =>
    {
        await stage.Play(script);
        string[]? before = null;
        while (await NextLine(stage, walk) is { } first)
        {
            // Kept to prove by reference that the way forward leads to this very command and not
            // to another that looks alike.
            var line = stage.View.CurrentCommand;
            stage.View.BackCommand();
            // The first line has none before it; there the step back starts the script anew, and
            // NextLine below finds the first line again.
            if (before != null)
            {
                await walk.Wait(LongestEffect);
                Assert.Equal(before, Seen(stage));
                stage.View.TouchNextCommand();
            }
            Assert.Equal(first, await NextLine(stage, walk));
            Assert.Same(line, stage.View.CurrentCommand);
            before = first;
            stage.View.TouchNextCommand();
        }
        // Without this, a script that shows no line would pass with nothing compared.
        Assert.NotNull(before);
    });

    /// <summary>Taps and steps back also fall into the middle of effects.</summary>
    [Theory]
    [MemberData(nameof(Scripts))]
    public void A_line_looks_the_same_however_restlessly_it_was_reached(string script) => OnStage(false, async (stage, walk) =>
    {
        // The fixed seed makes the restless walk the same in each run.
        var (calm, whim) = (new Dictionary<int, string[]>(), new Random(1));
        await stage.Play(script);
        // The calm pass records each line under its Seq as the measure for the walk below.
        for (; await NextLine(stage, walk) is { } line; stage.View.TouchNextCommand()) calm[stage.View.CurrentCommand!.Seq] = line;
        for (var i = 1; i <= 200; i++)
        {
            if (stage.Ends > 0) await stage.Play(script);
            await walk.Wait(whim.NextDouble());
            if (whim.Next(4) == 0) stage.View.BackCommand();
            else if (stage.IsAsking) stage.Answer(1);
            else Tap(stage);
            // Compares at steps 10, 20 and so on. If the script ends before a line is reached,
            // NextLine gives null and that step compares nothing.
            if (i % 10 == 0 && await NextLine(stage, walk) is { } line) Assert.Equal(calm[stage.View.CurrentCommand!.Seq], line);
        }
    });

    [Fact]
    public void A_script_finds_none_of_the_panels_of_the_one_before() => OnStage(true, async (stage, walk) =>
    {
        var shown = new List<string[]>();
        for (var i = 0; i < 2; i++)
        {
            await stage.Play("Rehearsal_CutIns");
            while (await NextLine(stage, walk) != null && stage.View.CurrentCommand is not AdvCommandLive2DText) stage.View.TouchNextCommand();
            shown.Add(Seen(stage));
        }
        // Fixes the number of figures, since two equal but empty snapshots would satisfy the next
        // check.
        Assert.Equal(2, shown[1].Count(static item => item.Contains(nameof(AdvLive2dChr))));
        Assert.Equal(shown[0], shown[1]);
    });

    [Fact]
    public void A_tap_ends_a_silent_monologue_that_began_in_auto_mode() => OnStage(false, async (stage, walk) =>
    {
        await stage.PlayRows("MonologueStart;Monologue|||abcdefghijklmnopqrstuvwxyz;MonologueEnd;StoryClear");
        stage.View.AdvAutoToggle(false);
        await walk.Until(() => stage.View.CurrentCommand is AdvCommandMonologue, "begin the monologue");
        stage.View.TouchNextCommand();
        // Checked with no wait after the tap: the tap itself must end the waiting, not the passing
        // of time.
        Assert.False(stage.View.CurrentCommand!.IsCommandWait);
        await stage.Run(0, isSpeedUp: false);
    });

    /// <returns>what is seen when all effects have settled; null at the end</returns>
    static async Task<string[]?> NextLine(StoryStage stage, Walk walk)
    {
        // Each round waits 5 seconds, so the stage may take 30 rounds, or 150 seconds, to reach a
        // line, taps and answers included.
        for (var waits = 0; stage.Ends == 0; waits++)
        {
            Assert.True(waits < 30, $"It stands still at {stage.View.CurrentCommand}");
            // If the command changes during the wait, its effects may have only just begun, so
            // another full wait follows before anything is read or tapped.
            var held = stage.View.CurrentCommand;
            await walk.Wait(LongestEffect);
            if (stage.IsAsking) stage.Answer(1);
            else if (held != stage.View.CurrentCommand) continue;
            else if (stage.IsAtLine) return Seen(stage);
            else Tap(stage);
        }
        return null;
    }

    /// <summary>A film would ask whether to skip it.</summary>
    static void Tap(StoryStage stage)
    {
        if (stage.View.CurrentCommand is not AdvCommandMovie) stage.View.TouchNextCommand();
    }

    /// <summary>
    /// One string for each active item, led by the current command. Positions and angles are
    /// rounded to whole numbers and scales to two places, so tiny remainders of an effect make no
    /// difference.
    /// </summary>
    static string[] Seen(StoryStage stage) =>
    [
        .. from item in stage.Adv.Object.GetComponentsInChildren<AdvItemBase>()
           where item.ActiveInHierarchy
           let pose = item.Transform
           select $"{stage.View.CurrentCommand} {item.GetType().Name} {pose.LocalPosition:F0} {pose.LocalScale:F2} {pose.LocalAngles:F0} {Inner(item)}",
    ];

    static string Inner(AdvItemBase item) =>
        string.Join('/', from text in item.Object.GetComponentsInChildren<Text>() where !text.Value.StartsWith('・') select text.Value);
}
