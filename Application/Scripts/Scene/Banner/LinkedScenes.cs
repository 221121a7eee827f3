using Pelso.Scene.Mission.BeginnerMission;
using Pelso.Scene.Mission.MissionList;

namespace Pelso.Scene.Banner;

/// <summary>Where the links of banners and of pages can lead.</summary>
static class LinkedScenes
{
    public static void ToBeginnerMission() => BeginnerMissionScene.ToNextScene();
    public static void ToExchangeList() => MoveTo(SceneType.ExchangeList);
    public static void ToGasha(long gashaId) => MoveTo(SceneType.GashaTop);
    public static void ToMissionList(int tab) => MissionListScene.ToNextScene(tab);

    public static void ToEvent(ClassEventModel? classEvent)
    {
        if (classEvent?.EventCategory == CEventCategory.Class) MoveTo(SceneType.ClassEvent);
    }

    static void MoveTo(SceneType sceneType) => SceneManager.MoveTo(sceneType, null).Forget("scene");
}
