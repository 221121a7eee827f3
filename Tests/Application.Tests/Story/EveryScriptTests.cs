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
                        Assert.Equal(1, stage.Ends);
                    }
                    while (stage.Adv.GetResumeCommandIndex() != 0);
        });
    }

    [Fact]
    public void The_content_build_knows_the_keywords_that_the_engine_has() =>
        Assert.Equal(AdvCommandRegistry.Keywords.Except(["Start", "Instance"]).Order(), new Commands(Checkout.Find()).Keywords.Order());
}
