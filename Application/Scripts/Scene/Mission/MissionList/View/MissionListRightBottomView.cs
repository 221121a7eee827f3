using Pelso.Rules;

namespace Pelso.Scene.Mission.MissionList;

public sealed class MissionListRightBottomView : ViewBase
{
    [Field] OskorButton _getAll = null!;
    [Field] SceneObject _term = null!;
    [Field] Text _limitText = null!;
    [Field] OskorImage _appeal = null!;

    public Observable<Unit> OnClickGetAll => _getAll.OnClickAsObservable();

    public void SetButton(bool isEnabled) => _getAll.Interactable = isEnabled;

    public void SetAppeal(Sprite? picture)
    {
        _appeal.Sprite = picture;
        _appeal.Object.SetActive(picture != null);
    }

    public void SetLimit(DateTimeOffset? end)
    {
        _term.SetActive(end?.Year < GameCalendar.Never.Year);
        _limitText.Value = StringCategory.UIMission.Text("Num_ChallengeTerm_Daily", $"{end:MM'/'dd HH':'mm}");
    }
}
