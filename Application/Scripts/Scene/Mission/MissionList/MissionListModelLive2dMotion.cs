/*
 * Chooses one hero for the visit and hands out random lines by situation. The constructor keeps
 * that hero's rows from the display group whose dates cover the last request; with no such group
 * the list stays empty and the getters return null.
 */
using System.Globalization;
using Pelso.ServerData;

namespace Pelso.Scene.Mission.MissionList;

/// <summary>The lines of the hero who stands by the list during this visit.</summary>
public sealed class MissionListModelLive2dMotion : ModelBase
{
    public MissionListModelLive2dMotion()
    {
        var now = HttpRequestManager.LastRequestDate.DateTime;
        // A date that can't be parsed becomes null, and comparing null gives false, so that group
        // is passed over.
        if (ServerDataManager.GetDMissionCharaGroupList().Find(row => Date(row.StartDate) <= now && now <= Date(row.EndDate)) is not { } group) return;
        var rows = ServerDataManager.GetDMissionCharaList(group.DisplayGroupId);
        // A row is drawn, not a hero, so a hero with more rows comes up more often.
        var hero = rows.Random()?.CharaId;
        DMissionList = rows.FindAll(row => row.CharaId == hero);
    }

    public DMissionChara? GetRandomDMissionCanReceivedToTransitionList => Pick(1);
    public DMissionChara? GetRandomDMissionNoReceivedToTransitionList => Pick(2);
    public DMissionChara? GetRandomDMissionReceivedRewardList => Pick(3);

    List<DMissionChara> DMissionList { get; } = [];

    DMissionChara? Pick(int situationId) => DMissionList.FindAll(line => line.SituationId == situationId).Random();

    static DateTime? Date(string text) => DateTime.TryParse(text, CultureInfo.InvariantCulture, out var date) ? date : null;
}
