/*
 * Passes each link target on to the ToNextScene of its scene, so that BannerCommon needs to know
 * only the target and its number.
 */
using Pelso.Scene.Exchange;
using Pelso.Scene.Mission.BeginnerMission;
using Pelso.Scene.Mission.MissionList;

namespace Pelso.Scene.Banner;

/// <summary>Where the links of banners and of pages can lead.</summary>
static class LinkedScenes
{
    public static void ToBeginnerMission() => BeginnerMissionScene.ToNextScene();
    public static void ToExchangeList() => ExchangeListScene.ToNextScene(0);
    public static void ToMissionList(int tab) => MissionListScene.ToNextScene(tab);
    public static void ToGasha(long gashaId) => Gasha.GashaTop.GashaTopScene.ToNextScene(gashaId);

    public static void ToEvent(ClassEventModel? classEvent)
    {
        // A missing event, or one of another category, leaves the player on the current screen.
        if (classEvent?.EventCategory == CEventCategory.Class) Event.EventTop.EventTopScene.ToNextScene(classEvent);
    }
}
