using Pelso.ServerData;
using System.Globalization;

namespace Pelso.Scene.Mission.MissionList;

/// <summary>The lines of the hero who stands by the list during this visit.</summary>
public sealed class MissionListModelLive2dMotion : ModelBase
{
    public enum Situation { CanReceive = 1, NothingToReceive, Received }

    readonly List<DMissionChara> _lines = [];

    public MissionListModelLive2dMotion()
    {
        var now = HttpRequestManager.LastRequestDate.DateTime;
        if (ServerDataManager.GetDMissionCharaGroupList().Find(row => Date(row.StartDate) <= now && now <= Date(row.EndDate)) is not { } group) return;
        var rows = ServerDataManager.GetDMissionCharaList(group.DisplayGroupId);
        var hero = rows.Random()?.CharaId;
        _lines = rows.FindAll(row => row.CharaId == hero);
    }

    public DMissionChara? Pick(Situation situation) => _lines.FindAll(line => line.SituationId == (int)situation).Random();

    static DateTime? Date(string text) => DateTime.TryParse(text, CultureInfo.InvariantCulture, out var date) ? date : null;
}
