/*
 * Turns a route into one line of text through a single table, Find, which holds a line number for
 * the history, one for the present box, and a value to be put into the line. OfHistory and
 * OfPresent differ only in which number they take. A route missing from the table gives an empty
 * string.
 */
using static Pelso.Definitions.CAllItemGetRouteType;

namespace Pelso.CommonComponent;

/// <summary>Says by which way a thing has come. The present box tells less than the item history.</summary>
public static class RouteText
{
    /// <summary>
    /// The general line, used in the present box for routes that it does not tell apart.
    /// </summary>
    const int FromTheOffice = 7;

    /// <summary>
    /// A null from Find does not match the positional pattern, which is how unlisted routes end up
    /// as "".
    /// </summary>
    public static string OfHistory(CAllItemGetRouteType route, long optionId, string message) =>
        Find(route, optionId, message) is var (line, _, value) ? Line(line, value) : "";

    public static string OfPresent(CAllItemGetRouteType route, long optionId, string message) =>
        Find(route, optionId, message) is var (_, line, value) ? Line(line, value) : "";

    static (int History, int Present, object? Value)? Find(CAllItemGetRouteType route, long optionId, string message) => route switch
    {
        ResearchDrop => (1, 1, null),
        ResearchRentalSelf => (18, FromTheOffice, optionId),
        ResearchRentalFriend => (17, FromTheOffice, null),
        BattleDrop => (2, 2, null),
        BattleFirstWin => (3, 3, null),
        GashaBonus => (5, 5, GashaName(optionId)),
        CAllItemGetRouteType.Gasha => (6, 6, GashaName(optionId)),
        GashaPt => (20, FromTheOffice, GashaName(optionId)),
        ChaostoneSell => (FromTheOffice, FromTheOffice, null),
        LoginBonusNormal => (8, 8, optionId),
        LoginBonusLimited => (9, FromTheOffice, StringManager.GetString(optionId)),
        LoginBonusTotal => (10, 10, optionId),
        LoginBonusBirthday => (19, FromTheOffice, null),
        CAllItemGetRouteType.Exchange => (11, 11, StringManager.GetString(optionId)),
        MissionDaily => (21, 12, StringCategory.MissionName.Text("MissionName1")),
        MissionWeekly => (22, 12, StringCategory.MissionName.Text("MissionName2")),
        MissionStandard => (23, 12, StringCategory.MissionName.Text("MissionName3")),
        MissionEvent => (24, FromTheOffice, null),
        MissionBeginner => (25, FromTheOffice, null),
        CAllItemGetRouteType.PresentBox => (14, 14, Text.Literal(message)),
        DiamondShop => (15, 15, Text.Literal(message)),
        StoryMain => (26, 4, StringCategory.Others.Text("Others43")),
        CAllItemGetRouteType.DearnessStory => (27, 4, StringCategory.Others.Text("Others45")),
        CAllItemGetRouteType.ClassStory => (28, 4, StringCategory.Others.Text("Others44")),
        CAllItemGetRouteType.EventStory => (29, FromTheOffice, null),
        EventPt => (16, FromTheOffice, optionId),
        DearnessLv => (13, 13, null),
        ClassLv => (30, 30, null),
        _ => null,
    };

    /// <summary>
    /// Ids of 0 or less have no name of their own and get the general word.
    /// </summary>
    static string GashaName(long gashaId) => gashaId > 0 ? StringCategory.GashaName.Text($"GashaName{gashaId}") : "ガシャ";
    /// <summary>
    /// The number completes the key, so BattleDrop reads ItemAcquisitionHistoryDetail2. Routes
    /// without a value pass null.
    /// </summary>
    static string Line(int number, object? value) => StringCategory.ItemAcquisitionHistoryDetail.Text($"ItemAcquisitionHistoryDetail{number}", value);
}
