/*
 * Fills one row of the reward list. Each mark is set on or off every time, so a cell that showed
 * another reward before keeps nothing of it.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.Event.EventTop;

public sealed class EventRewardListPanel : Component
{
    [Field] EventRewardView _reward = null!;
    [Field] OskorColorSetController _colorSetController = null!;
    [Field] SceneObject _next = null!, _featured = null!, _receivedItem = null!;

    public void SetPanel(EventRewardInfo row, bool isNext)
    {
        _reward.Set(row, row.MinEventPt);
        _colorSetController.applyingColorSetIndex = row.IsFeatureReward ? 1 : 0;
        _next.SetActive(isNext);
        _featured.SetActive(row.IsFeatureReward);
        _receivedItem.SetActive(row.IsReceived);
    }
}
