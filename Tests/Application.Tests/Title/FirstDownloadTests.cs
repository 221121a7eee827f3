/*
 * Plays the first download, then a draw and a transformation, and checks that neither of the two
 * asks for a content file. The list of requested paths is held once and cleared just before each
 * stretch under watch, so that earlier downloads do not count.
 */
using Pelso.Playtest.Roads;
using Pelso.Playtest.Samples;
using Pelso.Scene.ResearchBattle;

namespace Pelso.Application.Tests.Title;

public sealed class FirstDownloadTests
{
    [Fact]
    public void After_it_no_draw_and_no_transformation_stops_for_a_file()
    {
        using var game = new PlayedGame(new() { IsDownloaded = false });
        game.Run(static async walk =>
        {
            await walk.TapToStart();
            await walk.ConfirmSize();
            await walk.Arrive();
            var asked = walk.Game.Line.Asked;

            Draws.Stage(21, 2, 4);
            await walk.Until(() => walk.IsShown("prompt"), "hear the phone");
            asked.Clear();
            await walk.SkipDraw();
            Assert.DoesNotContain(asked, IsFile);

            ResearchBattleScene.ToNextScene(FinaleWalk.StoneOf(Draws.Card(21), CResearchEdEpType.EdEp1));
            await walk.Until(static () => Walk.IsAtRest && Walk.All<ResearchBattleQuarvelEffectView>().Count > 0, "see the hero");
            asked.Clear();
            await walk.Tap("transform");
            await walk.Until(static () => Walk.All<ResearchBattleQuarvelEffectView>().Count == 0, "see the film", 60);
            // Requests that come only after the effect view has gone are still caught by this
            // wait.
            await walk.Wait(8);
            Assert.DoesNotContain(asked, IsFile);
        });

        static bool IsFile(string path) => path.StartsWith("/content/", StringComparison.Ordinal);
    }
}
