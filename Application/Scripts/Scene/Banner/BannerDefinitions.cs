/*
 * Holds the words that BannerCommon compares with a link: first the function, then the scene, then
 * the keys of the details. The comparison is exact, so changing a text here changes which links
 * are understood.
 */
namespace Pelso.Scene.Banner;

/// <summary>The words of a link, such as <c>pelso://Scene?Scene=GashaTop&amp;GashaId=12</c>.</summary>
public static class BannerDefinitions
{
    public static class FunctionType
    {
        public const string Announcement = "Announcement", Scene = "Scene", Browser = "Browser";
    }

    public static class Parameter
    {
        public const string SceneBeginnerMission = "BeginnerMission", SceneExchangeList = "ExchangeList", SceneGashaTop = "GashaTop";
        public const string SceneMissionList = "MissionList", SceneEvent = "EventTop";
    }

    public static class DetailedParameter
    {
        /// <summary>
        /// The text of Url is all capitals, unlike its name.
        /// </summary>
        public const string AnnouncementId = "AnnouncementId", GashaId = "GashaId", CMissionCategory = "CMissionCategory", Url = "URL", EventId = "EventId";
    }
}
