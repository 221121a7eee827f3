/*
 * Plays a beginner's visit to the Torix top scene and taps the battle deck button, which must
 * answer with a text dialog and, once that is answered, leave the player in the same scene.
 */
using Pelso.Scene.Dialog;
using Pelso.Scene.Torix.TorixTop;
using Pelso.Server;
using Pelso.SystemManager.HttpRequest.Tutorial;

namespace Pelso.Application.Tests.Cards;

public sealed class HeroMenuTests
{
    [Fact]
    public void A_notice_says_which_story_opens_the_battle_deck()
    {
        using var game = new PlayedGame(new(FirstPlayer.Beginner));
        game.Play(static async walk =>
        {
            // Requested before the scene is entered, so that its tutorial is already reported when
            // the button is tapped.
            await APITutorialSub.Request(CSubTutorialType.TorixTop, default);
            TorixTopScene.ToNextScene();
            await walk.Scene(SceneType.TorixTop);
            await walk.Tap("battleDeckButton");
            await walk.Dialog<TextDialogS>();
            Assert.True(walk.IsShown(StringCategory.NormalDialogText.Text("NormalDialogText160")));
            await walk.Answer<TextDialogS>();
            await walk.Scene(SceneType.TorixTop);
        });
    }
}
