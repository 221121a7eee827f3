/*
 * Leads from the library to other scenes; these methods keep no state and do not wait for the move
 * to finish.
 */
using Pelso.Scene.Banner;
using Pelso.Scene.Dearness.DearnessVipRoom;
using Pelso.Scene.Home;

namespace Pelso.Scene.Story.StorySelect;

/// <summary>The places where a story is earned.</summary>
static class StoryExits
{
    public static void MoveResearchScene() => SceneEntrance.EnterResearch(CancellationToken.None).Forget("run");
    public static void MoveExchangeScene() => SceneEntrance.Enter(SceneGroupType.Exchange);
    public static void MoveEventTopScene(IEventModel running) => LinkedScenes.ToEvent(running as ClassEventModel);

    public static void MoveDearnessVipRoomScene()
    {
        // Until the DearnessTop tutorial has ended, the way leads to the Dearness scene instead of
        // straight to the room.
        if (DomainModelManager.GetUserStatusModel().IsEnd(CSubTutorialType.DearnessTop)) DearnessVipRoomScene.ToNextScene();
        else SceneEntrance.Enter(SceneGroupType.Dearness);
    }
}
