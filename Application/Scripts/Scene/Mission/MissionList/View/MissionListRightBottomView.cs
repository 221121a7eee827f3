/*
 * Offers the button that takes all rewards and shows when the selected tab ends. Daily and weekly
 * labels follow the kind of tab, the event label follows its date.
 */
using Pelso.Rules;
using static Pelso.Scene.Mission.MissionCommon;

namespace Pelso.Scene.Mission.MissionList;

/// <summary>The button that takes all, under the term of the selected tab.</summary>
public sealed class MissionListRightBottomView : ViewBase
{
    [Field] OskorButton _getAll = null!;
    [Field] SceneObject _dailyObj = null!;
    [Field] TermObject _weeklyObj = null!, _eventObj = null!;

    public Observable<Unit> OnClickGetAll => _getAll.OnClickAsObservable();

    public void SetButton(bool isEnabled) => _getAll.Interactable = isEnabled;

    /// <summary>
    /// Leaves the event label as it is; only SetEventLimitDate shows or hides that one.
    /// </summary>
    public void SetLimitObj(MissionTabType tabType)
    {
        _dailyObj.SetActive(tabType == MissionTabType.Daily);
        _weeklyObj.Object.SetActive(tabType == MissionTabType.Weekly);
    }

    public void SetWeeklyLimitDate(DateTimeOffset end) => _weeklyObj.SetLimit(end);

    public void SetEventLimitDate(DateTimeOffset end)
    {
        // An end that counts as never has no label.
        _eventObj.Object.SetActive(!GameCalendar.IsNever(end));
        _eventObj.SetLimit(end);
    }
}
