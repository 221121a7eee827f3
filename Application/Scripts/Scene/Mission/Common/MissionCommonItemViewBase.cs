/*
 * Fills one mission row. Init sets the gauge, name, colours, received mark and button at once,
 * then returns the task that sets the icon. The derived row supplies SetButtonColor, from which it
 * calls SetButton with the stage and text it has chosen.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.Mission;

/// <summary>One mission, with a button that takes its reward or leads to where it is done.</summary>
public abstract class MissionCommonItemViewBase : Component
{
    [Field(Word = "explanationText")] Text ExplanationText = null!;
    [Field(Word = "buttonText")] Text ButtonText = null!;
    [Field(Word = "iconItemView")] IconItemView IconItemView = null!;
    [Field(Word = "buttonGetReward")] protected OskorButton ButtonGetReward = null!;
    [Field(Word = "gaugeView")] MissionCommonGaugeView GaugeView = null!;
    [Field(Word = "colorSetController")] OskorColorSetController ColorSetController = null!;
    [Field(Word = "colorSetControllerButton")] OskorColorSetController ColorSetControllerButton = null!;

    /// <summary>The colour sets of the row and of its button.</summary>
    protected enum Stage { Open, Cleared, Received }

    public Observable<Unit> OnClickGetRewardButton => ButtonGetReward.OnClickAsObservable();

    public Task Init(IMissionInfo missionInfo, CancellationToken token)
    {
        GaugeView.SetGauge(missionInfo.ClearedCount, missionInfo.ClearCount);
        SetExplanationText(missionInfo);
        // The enum's values serve as indexes of the colour sets: Open 0, Cleared 1, Received 2.
        // Reordering Stage would change the colours.
        ColorSetController.applyingColorSetIndex = (int)StageOf(missionInfo);
        SetGetIcon(missionInfo.IsReceived);
        SetButtonColor(missionInfo);
        return IconItemView.SetItemIcon(missionInfo, token);
    }

    protected abstract void SetButtonColor(IMissionInfo missionInfo);

    /// <summary>
    /// IsReceived is tested first, so a claimed mission is Received whatever CanReceive says.
    /// </summary>
    protected static Stage StageOf(IMissionInfo mission) => mission.IsReceived ? Stage.Received : mission.CanReceive ? Stage.Cleared : Stage.Open;

    protected void SetButton(Stage stage, string text)
    {
        ColorSetControllerButton.applyingColorSetIndex = (int)stage;
        ButtonText.Value = text;
        // Open stays pressable, as the button then leads to the mission's screen; only Received
        // locks it.
        SetButtonActive(stage != Stage.Received);
    }

    void SetButtonActive(bool isActive) => ButtonGetReward.Interactable = isActive;
    void SetExplanationText(IMissionInfo missionInfo) => ExplanationText.Value = IMissionInfoUtil.GetMissionName(missionInfo);

    /// <summary>
    /// Both cases are set, so a row filled again for another mission doesn't keep the old mark.
    /// </summary>
    void SetGetIcon(bool isGetReward)
    {
        if (isGetReward) IconItemView.ShowGetIcon();
        else IconItemView.HideGetIcon();
    }
}
