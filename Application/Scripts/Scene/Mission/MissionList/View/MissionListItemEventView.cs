/*
 * Fills a banner row with the name, the term and the progress of a group of missions. The term and
 * the count are written into captions that come with the prefab.
 */
using Pelso.Rules;

namespace Pelso.Scene.Mission.MissionList;

/// <summary>A row that stands for a whole group of missions.</summary>
public sealed class MissionListItemEventView : Component
{
    [Field] OskorImage _banner = null!;
    [Field] Text _missionName = null!, _missionTerm = null!, _missionClearCount = null!;
    [Field] SceneObject _missionTermObject = null!, _badge = null!;
    [Field] OskorButton _oskorButton = null!;

    /// <summary>
    /// The captions as they were before the first write. That write replaces the placeholders, so a
    /// row used again must format from here, or it would keep its first values.
    /// </summary>
    string? _termFormat, _clearCountFormat;

    public Observable<Unit> OnClick => _oskorButton.OnClickAsObservable();

    public void SetMissionName(string name) => _missionName.Value = name;

    public void SetTerm(DateTimeOffset end)
    {
        // An end that counts as never hides the whole term.
        _missionTermObject.SetActive(!GameCalendar.IsNever(end));
        _missionTerm.Value = string.Format(_termFormat ??= _missionTerm.Value, $"{end:yyyy'/'MM'/'dd HH':'mm}");
    }

    public void SetMissions(Sprite? banner, IReadOnlyList<IMissionInfo> missions)
    {
        _banner.Sprite = banner;
        _badge.SetActive(missions.AnyCanReceive());
        // With 2 of 5 missions cleared, 2 goes to {0} and 5 to {1}.
        SetProgress(missions.Count(static mission => mission.IsCleared), missions.Count);
    }

    void SetProgress(int cleared, int total) => _missionClearCount.Value = string.Format(_clearCountFormat ??= _missionClearCount.Value, cleared, total);
}
