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

sealed class PrologueRoad() : ReadingRoad([.. Enumerable.Range(1, 4).Select(static number => $"AdvS01_0001_0000_{number:D4}")]);

sealed class FirstChapterRoad() : ReadingRoad([.. Enumerable.Range(1, 9).Select(static number => $"AdvS01_0001_0001_{number:D4}")]);

sealed class SecondChapterRoad() : ReadingRoad([.. Enumerable.Range(1, 8).Select(static number => $"AdvS01_0001_0002_{number:D4}")]);

sealed class ThirdChapterRoad() : ReadingRoad([.. Enumerable.Range(1, 7).Select(static number => $"AdvS01_0001_0003_{number:D4}")]);

sealed class FourthChapterRoad() : ReadingRoad([.. Enumerable.Range(1, 5).Select(static number => $"AdvS01_0001_0004_{number:D4}")]);

sealed class FifthChapterRoad() : ReadingRoad([.. Enumerable.Range(1, 5).Select(static number => $"AdvS01_0001_0005_{number:D4}")]);

sealed class SixthChapterRoad() : ReadingRoad([.. Enumerable.Range(1, 7).Select(static number => $"AdvS01_0001_0006_{number:D4}")]);

sealed class SeventhChapterRoad() : ReadingRoad([.. Enumerable.Range(1, 7).Select(static number => $"AdvS01_0001_0007_{number:D4}")]);

sealed class EighthChapterRoad() : ReadingRoad([.. Enumerable.Range(1, 7).Select(static number => $"AdvS01_0001_0008_{number:D4}")]);

sealed class NinthChapterRoad() : ReadingRoad([.. Enumerable.Range(1, 6).Select(static number => $"AdvS01_0001_0009_{number:D4}")]);

sealed class TenthChapterRoad() : ReadingRoad([.. Enumerable.Range(1, 6).Select(static number => $"AdvS01_0001_0010_{number:D4}")]);

sealed class EleventhChapterRoad() : ReadingRoad([.. Enumerable.Range(1, 6).Select(static number => $"AdvS01_0001_0011_{number:D4}")]);

sealed class TwelfthChapterRoad() : ReadingRoad([.. Enumerable.Range(1, 6).Select(static number => $"AdvS01_0001_0012_{number:D4}")]);

sealed class RehearsalRoad() : ReadingRoad(StoryStage.Rehearsals);
