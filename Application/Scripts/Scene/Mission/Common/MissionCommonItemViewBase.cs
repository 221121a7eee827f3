using OskorUI.ColorManagement;

namespace Pelso.Scene.Mission;

/// <summary>One mission, with a button that takes its reward or leads to where it is done.</summary>
public abstract class MissionCommonItemViewBase : Component
{
    [Field] Text _explanationText = null!, _buttonText = null!;
    [Field] IconItemView _iconItemView = null!;
    [Field] OskorButton _buttonGetReward = null!;
    [Field] MissionCommonGaugeView _gaugeView = null!;

    /// <summary>Has the sets Open, Cleared and Received.</summary>
    [Field] OskorColorSetController _colorSetController = null!;

    public Observable<Unit> OnClickGetRewardButton => _buttonGetReward.OnClickAsObservable();

    protected abstract string GetButtonText(IMissionInfo mission);

    public Task Init(IMissionInfo mission, CancellationToken token)
    {
        _gaugeView.SetGauge(mission.ClearedCount, mission.ClearCount);
        _explanationText.Value = IMissionInfoUtil.GetMissionName(mission);
        _colorSetController.SetApplyingColorSetName(mission.IsReceived ? "Received" : mission.CanReceive ? "Cleared" : "Open");
        _buttonGetReward.Object.SetActive(mission.IsCleared || MissionCommon.ShowChallengeButton(mission));
        _buttonGetReward.Interactable = !mission.IsReceived;
        _buttonText.Value = GetButtonText(mission);
        if (mission.IsReceived) _iconItemView.ShowGetIcon();
        else _iconItemView.HideGetIcon();
        return _iconItemView.SetItemIcon(mission, token);
    }
}
