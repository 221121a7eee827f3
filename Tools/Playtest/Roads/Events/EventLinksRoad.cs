/*
 * Opens a run's result directly, takes its button to the event, and tries four links from there.
 * Each round first expects the event's screen, so it also checks the return of the round before,
 * and the wait after the loop checks the last one.
 */
using Pelso.Scene.Event.EventTop;

namespace Pelso.Playtest.Roads;

/// <summary>From the tickets of a run to the event, and from there to each screen that it links to.</summary>
sealed class EventLinksRoad : Road
{
    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        await walk.GoHome();
        // Marks the event's help as seen, or its carousel would cover the links.
        EventWalk.KnowHelp();
        SceneManager.MoveTo(SceneType.ResearchResult, null).Forget();
        await walk.ReachResultPage("buttonEventTop");
        await walk.Tap("buttonEventTop");
        (string, SceneType)[] links =
        [
            ("missionButton", SceneType.MissionList), ("eventStoryButton", SceneType.StorySelect), ("gashaBannerButton", SceneType.GashaTop),
            ("researchButton", SceneType.ResearchDeck),
        ];
        foreach (var (button, scene) in links)
        {
            await walk.Scene(SceneType.ClassEvent);
            await walk.Tap(button);
            await walk.Scene(scene);
            EventTopScene.ToNextScene(EventTopScene.Latest);
        }
        await walk.Scene(SceneType.ClassEvent);
    });
}
