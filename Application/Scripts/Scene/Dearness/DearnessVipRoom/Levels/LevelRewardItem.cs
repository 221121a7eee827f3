/*
 * Draws one row of the reward list. Init fills in name, level and icon and ties the button to the
 * claim given by the list's owner, while UpdateGetItem turns the two flags of the reward into what
 * is visible.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.Dearness.DearnessVipRoom;

/// <summary>One reward of a hero's or a team's level: locked, due or received.</summary>
public sealed class LevelRewardItem : Component
{
    [Field] OskorColorSetController _colorSetCtrl = null!;
    [Field] IconItemView _iconItemView = null!;
    [Field] Text _itemName = null!;
    [Field] CommonUISptiteNum01View _dearnessLevelSprite = null!;
    [Field] OskorButton _getButton = null!;
    [Field] SceneObject _notAchieved = null!, _getIcon = null!;

    public Task Init(LevelReward reward, Func<Task> getButtonAct, CancellationToken token)
    {
        _itemName.Value = IconItemView.GetRewradName(reward.Info);
        _dearnessLevelSprite.SetValue(reward.Level);
        _getButton.OnClickAsObservable().Bind(getButtonAct, token, DialogButtonSEType.Confirm);
        UpdateGetItem(reward);
        return _iconItemView.SetItemIcon(reward.Info, token);
    }

    /// <summary>
    /// A locked reward shows _notAchieved, a due one the button, a received one the icons of
    /// receipt. Each part is set both ways, so no earlier state lingers if a row is filled again.
    /// </summary>
    void UpdateGetItem(LevelReward reward)
    {
        // Locked and due rewards share color set 0.
        _colorSetCtrl.applyingColorSetIndex = reward.IsReceived ? 1 : 0;
        _getButton.Object.SetActive(reward.IsDue);
        _notAchieved.SetActive(!reward.IsOpen);
        _getIcon.SetActive(reward.IsReceived);
        if (reward.IsReceived) _iconItemView.ShowGetIcon();
        else _iconItemView.HideGetIcon();
    }
}
