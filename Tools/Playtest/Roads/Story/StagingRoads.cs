using Pelso.Scene.Adv.Command;

namespace Pelso.Playtest.Roads;

/// <summary>Reads scripts line by line, with a picture of each line and of whatever takes long between two.</summary>
abstract class ReadingRoad(params string[] scripts) : Road
{
    const double Glance = .7;

    public override void Go(PlayedGame game) => game.Play(async walk =>
    {
        using var stage = await StoryStage.Open(walk);
        foreach (var script in scripts)
        {
            do await Read(walk, stage, script);
            while (stage.Adv.GetResumeCommandIndex() != 0);
        }
    });

    static async Task Read(Walk walk, StoryStage stage, string script)
    {
        await stage.Play(script);
        for (var looks = 0; stage.Ends == 0; looks++)
        {
            Walk.Expect(looks < 500, $"an end to {script}, which stands at {stage.View.CurrentCommand}");
            await walk.Wait(Glance);
            // A line is seen when it has been said whole; a sent message only waits for the tap.
            if (stage.IsAtLine && stage.View.CurrentCommand is not AdvSnsSendCommand) await stage.Rest();
            var command = stage.View.CurrentCommand!;
            if (stage.Ends == 0) walk.Picture($"{script}_{command.Seq:D3}_{command.Command}");
            if (stage.IsAsking) stage.Answer(2);
            else if (command is AdvCommandTextBase or AdvCommandMonologue or AdvSnsSendCommand)
                for (var taps = 0; taps < 2 && stage.View.CurrentCommand == command; taps++) stage.View.TouchNextCommand();
        }
    }
}

/// <summary>A whole chapter of the main story; the prologue is chapter 0.</summary>
abstract class ChapterRoad(int chapter, int scenes) :
    ReadingRoad([.. Enumerable.Range(1, scenes).Select(scene => $"AdvS01_0001_{chapter:D4}_{scene:D4}")]);

sealed class PrologueRoad() : ChapterRoad(0, 4);
sealed class FirstChapterRoad() : ChapterRoad(1, 9);
sealed class SecondChapterRoad() : ChapterRoad(2, 8);
sealed class ThirdChapterRoad() : ChapterRoad(3, 7);
sealed class FourthChapterRoad() : ChapterRoad(4, 5);
sealed class FifthChapterRoad() : ChapterRoad(5, 5);
sealed class SixthChapterRoad() : ChapterRoad(6, 7);
sealed class SeventhChapterRoad() : ChapterRoad(7, 7);
sealed class EighthChapterRoad() : ChapterRoad(8, 7);
sealed class NinthChapterRoad() : ChapterRoad(9, 6);
sealed class TenthChapterRoad() : ChapterRoad(10, 6);
sealed class EleventhChapterRoad() : ChapterRoad(11, 6);
sealed class TwelfthChapterRoad() : ChapterRoad(12, 6);

sealed class RehearsalRoad() : ReadingRoad(StoryStage.Rehearsals);
