/*
 * Plays the written scripts through on a story stage and compares what the content build knows
 * about commands with what the engine does. The scripts and the build's tables come from the
 * checkout, the engine's side from AdvCommandRegistry.
 */
using Pelso.ContentBuild;
using Pelso.ContentBuild.Scripts;
using Pelso.Scene.Adv.Command;

namespace Pelso.Application.Tests.Story;

public sealed class EveryScriptTests
{
    [Theory]
    [InlineData("AdvS", false)]
    [InlineData("AdvR", true)]
    public void Every_written_script_plays_to_its_end_with_either_answer(string beginning, bool isResearch)
    {
        var files = Directory.GetFiles(Path.Combine(Checkout.Find(), PelsoPathGetter.ScenarioDataBasePath), beginning + "*");
        // Without this, a wrong folder or beginning would leave nothing to play and the test would
        // pass.
        Assert.NotEmpty(files);
        using var game = new PlayedGame(new());
        game.Play(async walk =>
        {
            using var stage = await StoryStage.Open(walk, isResearch);
            foreach (var name in files.Select(Path.GetFileNameWithoutExtension).Order())
                for (var answer = 1; answer == 1 || answer == 2 && stage.View.CommandData.IsChoice; answer++)
                    do
                    {
                        await stage.Play(name!);
                        await stage.Run(answer);
                        // A script can stop at a place to resume from. It is played on until that
                        // index is back at 0, and each stretch must end exactly once.
                        Assert.Equal(1, stage.Ends);
                    }
                    while (stage.Adv.GetResumeCommandIndex() != 0);
        });
    }

    [Fact]
    public void The_content_build_knows_the_keywords_that_the_engine_has() =>
        Assert.Equal(AdvCommandRegistry.Keywords.Except(["Start", "Instance"]).Order(), new Commands(Checkout.Find()).Keywords.Order());

    [Fact]
    public void The_content_build_knows_the_numbers_that_the_engine_reads()
    {
        var commands = new Commands(Checkout.Find());
        // Finds the number columns by trial, filling one cell at a time. Commands that refuse even
        // empty cells are left out, since their refusal tells nothing about a column. A column
        // that refuses "x_2" reads numbers, and "1_2" and "1.5" tell which: refusing both means
        // "whole", only the first "number", only the second "pose", and neither "numbers".
        var read = from keyword in AdvCommandRegistry.Keywords
            where !IsRefused(keyword, 1, "")
            from column in Enumerable.Range(1, 7)
            where IsRefused(keyword, column, "x_2")
            select $"{keyword} {column}:" + (IsRefused(keyword, column, "1_2"), IsRefused(keyword, column, "1.5")) switch
            {
                (true, true) => "whole", (true, false) => "number", (false, true) => "pose", (false, false) => "numbers",
            };
        var checkedOnes = commands.Keywords.SelectMany(commands.ColumnsOf, static (keyword, column) => $"{keyword} {column}")
            .Where(static column => column.Split(':')[1] is "whole" or "number" or "pose" or "numbers");
        Assert.Equal(read.Order(), checkedOnes.Order());

        static bool IsRefused(string keyword, int column, string cell)
        {
            var cells = Enumerable.Range(1, 7).Select(i => i == column ? cell : "").ToArray();
            // Any exception while the command is created counts as a refusal.
            return Record.Exception(() =>
                AdvCommandRegistry.Create(keyword, new("1", keyword, cells[0], cells[1], cells[2], cells[3], cells[4], cells[5], cells[6]))) != null;
        }
    }
}
