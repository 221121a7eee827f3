/*
 * Takes the source of the domain models away just before the switch to downloaded content, from
 * the title or from the download scene, and expects a restart button that leads back to the title.
 */
using Pelso.Scene.Title.TitleDownload;

namespace Pelso.Application.Tests.Title;

public sealed class FailedSwitchTests
{
    /// <summary>The title's scene is gone by then, and what has brought the download's is over.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Downloaded_content_that_cannot_be_used_is_told_and_the_game_starts_anew(bool isFromTitle)
    {
        using var game = new PlayedGame(new());
        game.Run(async walk =>
        {
            await walk.ReachTitle();
            DomainModelManager.Source = null;
            if (isFromTitle) await walk.TapToStart();
            else TitleDownloadScene.ToNextScene(TitleDownloadScene.DownloadTargetType.DownloadAll, SceneType.TitleTop, null);
            await walk.Tap("再起動");
            await walk.ComeBackToTitle();
            Assert.NotEmpty(game.Errors);
            // The errors are expected here, so they are cleared once they have been asserted.
            game.Errors.Clear();
        });
    }
}
