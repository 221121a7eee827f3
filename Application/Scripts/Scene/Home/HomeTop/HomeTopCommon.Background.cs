/*
 * Picks the home screen's background: the chosen one, or the picture of the same group that suits
 * the hour. GetBgModel gathers the owned pictures, GetBgType turns their time frames into flags,
 * and GetHomeBgModel maps flags and hour to one picture.
 */
using static Pelso.Scene.Home.HomeTop.HomeTopDefinitions;

namespace Pelso.Scene.Home.HomeTop;

public static partial class HomeTopCommon
{
    /// <summary>The chosen room, at the present hour if the player wants that and owns the pictures.</summary>
    public static HomeBgModel GetBgModel(HomeSettingModel setting)
    {
        // The setting must have a background by now; null is not handled.
        var chosen = setting.HomeBgModel!;
        if (!setting.IsChangeBg) return chosen;
        return GetHomeBgModel(chosen, DomainModelManager.GetAllHomeBgModelCollection().FindAll(bg => bg.HasBg && bg.BgGroupId == chosen.BgGroupId)) ?? chosen;
    }

    /// <summary>
    /// A frame of value n sets bit n - 1, so frames 1 and 3 together give 1 + 4 = 5.
    /// </summary>
    static BgType GetBgType(List<HomeBgModel> group) => (BgType)group.Aggregate(0, static (flags, bg) => flags | 1 << (int)bg.BgTimeFrame - 1);

    static HomeBgModel? GetHomeBgModel(HomeBgModel chosen, List<HomeBgModel> group)
    {
        // The light hours are day and evening together.
        var (isDay, isLight) = (IsBetween(MorningBegins, EveningBegins), IsBetween(MorningBegins, NightBegins));
        CBgTimeFrame? frame = GetBgType(group) switch
        {
            BgType.EveningDay => isDay ? CBgTimeFrame.AfterNoon : CBgTimeFrame.Evening,
            BgType.NightDay => isDay ? CBgTimeFrame.AfterNoon : CBgTimeFrame.Night,
            BgType.NightEvening => isLight ? CBgTimeFrame.Evening : CBgTimeFrame.Night,
            BgType.NightEveningDay => isDay ? CBgTimeFrame.AfterNoon : isLight ? CBgTimeFrame.Evening : CBgTimeFrame.Night,
            _ => null,
        };
        // A group with a single time frame matches no case above and keeps the chosen picture.
        return frame == null ? chosen : group.Find(bg => bg.BgTimeFrame == frame);
    }
}
