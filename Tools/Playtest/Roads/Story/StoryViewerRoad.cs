/*
 * Goes from the debug boot scene to the story viewer and plays one script twice, tapping
 * modeButton after each round. Round 0 expects IsPlayingModeAdv to be true and round 1 expects
 * false.
 */
using Pelso.Scene.Adv;
using Pelso.Scene.Debug;

namespace Pelso.Playtest.Roads;

/// <summary>A developer plays a story with a battle in both modes.</summary>
sealed class StoryViewerRoad : Road
{
    const string Script = "AdvS01_0001_0001_0003";

    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        DebugBootScene.ToNextScene();
        await walk.Tap(nameof(SceneType.StoryViewer));
        await walk.Scene(SceneType.StoryViewer);
        // The list is scrolled by the number of Rehearsal files in the checkout, so that the tap
        // below finds the script's row; six files give 6.
        Walk.All<Engine.Interface.ListView>().Single()
            .ScrollTo(Directory.GetFiles(Path.Combine(ContentBuild.Checkout.Find(), PelsoPathGetter.ScenarioDataBasePath), "Rehearsal*").Length);
        for (var mode = 0; mode < 2; mode++)
        {
            await walk.Tap(Script);
            await walk.Story(Script);
            Walk.Expect(AdvView.Instance.IsPlayingModeAdv == (mode == 0));
            await walk.ReadUntil(() => walk.IsShown("modeButton"), "return to the list");
            await walk.Tap("modeButton");
        }
    });
}
