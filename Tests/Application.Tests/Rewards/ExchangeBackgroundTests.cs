/*
 * Builds a background view from a small template of its own and taps it large and small again in a
 * running game. The template wires the view's two buttons and an animator whose states hide, show
 * and fade the enlarged picture.
 */
using Pelso.Engine.Templates;
using Pelso.Playtest.Samples;
using Pelso.Scene.Exchange;

namespace Pelso.Application.Tests.Rewards;

public sealed class ExchangeBackgroundTests
{
    // No screen holds this view.
    const string Template = """
        <template><node at="fill"><ExchangeListBackgroundView normalBg="normalBgButton" zoomBg="zoomBgButton" zoomBgContent="animator"/>
          <node id="normalBgButton" size="300,170"><OskorImage/> <OskorButton/></node>
          <node id="animator" at="fill" active="no"><CanvasGroup/>
            <Animator default="Off"><state name="Off" motion="hidden"/> <state name="In" motion="appear"/> <state name="Out" motion="vanish"/></Animator>
            <node id="zoomBgButton" at="fill"><OskorImage/> <OskorButton/></node>
          </node>
        </node></template>
        """;

    [Fact]
    public void A_tap_enlarges_the_picture_and_another_puts_it_back()
    {
        using var game = new PlayedGame(new());
        game.Play(static async walk =>
        {
            // The template is created below a backdrop, so that its buttons are on screen and can
            // be tapped.
            var view = TemplateReader.Read("Background.prefab", Template, new FolderSource("")).Create(Backdrop.Create().Transform)
                .GetComponent<ExchangeListBackgroundView>()!;
            // The load is tied to the view's own token and awaited, so the picture is in place
            // before the first tap.
            await view.SetBg(DomainModelManager.GetHomeBgModelCollection(1)[0].GetExchangeSampleBg02Path(), view.Object.Token);
            // The second round proves that the view returns to a state from which it can be
            // enlarged again.
            for (var round = 0; round < 2; round++)
            {
                await walk.Tap("normalBgButton");
                Assert.True(walk.IsShown("zoomBgButton"));
                // Waits 0 in the first round and 1 in the second, so the closing tap comes once
                // right after the opening and once after a pause.
                await walk.Wait(round);
                await walk.Tap("zoomBgButton");
                // Leaves time for the enlarged picture to vanish before it is looked for.
                await walk.Wait(1);
                Assert.False(walk.IsShown("zoomBgButton"));
            }
        });
    }
}
