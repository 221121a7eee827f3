namespace Pelso.Scene.Banner;

/// <summary>Where the links of banners and of pages can lead.</summary>
static class LinkedScenes
{
    public static void ToBeginnerMission() => MoveTo(SceneType.BeginnerMission);
    public static void ToExchangeList() => MoveTo(SceneType.ExchangeList);
    public static void ToGasha(long gashaId) => Gasha.GashaTop.GashaTopScene.ToNextScene(gashaId);
    public static void ToMissionList(CMissionCategory category) => MoveTo(SceneType.MissionList);

    public static void ToEvent(ClassEventModel? classEvent)
    {
        if (classEvent?.EventCategory == CEventCategory.Class) MoveTo(SceneType.ClassEvent);
    }

    static void MoveTo(SceneType sceneType) => SceneManager.MoveTo(sceneType, null).Forget("scene");
}
