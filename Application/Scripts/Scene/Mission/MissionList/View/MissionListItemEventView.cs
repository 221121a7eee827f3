using Pelso.Rules;

namespace Pelso.Scene.Mission.MissionList;

/// <summary>A row that stands for a whole group of missions.</summary>
public sealed class MissionListItemEventView : Component
{
    [Field] OskorImage _banner = null!;
    [Field] Text _missionName = null!, _missionTerm = null!, _missionClearCount = null!;
    [Field] SceneObject _badge = null!;
    [Field] OskorButton _oskorButton = null!;

    public Observable<Unit> OnClick => _oskorButton.OnClickAsObservable();

    public void Show(string name, Sprite? banner, DateTimeOffset? end, IReadOnlyList<IMissionInfo> missions)
    {
        (_missionName.Value, _banner.Sprite) = (name, banner);
        _missionTerm.Value = end?.Year < GameCalendar.Never.Year
            ? StringCategory.UIMission.Text("Num_ChallengeTerm_Daily", $"{end:yyyy'/'MM'/'dd HH':'mm}") : "";
        _missionClearCount.Value = StringCategory.UIMission.Text("Num_ClearCount", missions.Count(static mission => mission.IsCleared), missions.Count);
        _badge.SetActive(missions.Any(static mission => mission.CanReceive));
    }
}
