/*
 * Fills the page of drops with one icon per drop, made by the factory in the progress data, and
 * lets a subclass add to each icon through AddSetItem.
 */
using Pelso.Scene.Dialog;

namespace Pelso.Scene.ResearchResult;

/// <summary>What has dropped.</summary>
public class ResearchResultMainRightResult03View() : ResearchResultMainRightResultBase(ResearchResultDefine.DisplayType.Result03)
{
    [Field] Transform _linkIconItem = null!, _linkPopupItem = null!;
    [Field] SceneObject _objectDropNoneText = null!, _campaign = null!;

    public override void SetResultData(ResearchResultProgressData data)
    {
        // Each pass adds an icon and removes none, so a second call would add the icons again.
        foreach (var drop in data.DropItems)
        {
            var icon = data.FuncCreateIconItem(_linkIconItem);
            icon.SetItemIconWithoutTexture(drop.ItemRewardInfo);
            icon.ShowItemNum();
            icon.HideGetIcon();
            icon.SetItemSprite(drop.Sprite);
            icon.ButtonEnable();
            AddSetItem(icon, drop);
            PopUpDialogItemDetail.SetUp(icon, drop.ItemRewardInfo, _linkPopupItem, Token);
        }
        _objectDropNoneText.SetActive(data.DropItems.Count == 0);
    }

    public virtual void SetCampaignActive(bool isActive) => _campaign.SetActive(isActive);

    /// <summary>
    /// Called once per drop, after the icon has its item and sprite and before its detail popup is
    /// set up.
    /// </summary>
    protected virtual void AddSetItem(IconItemView icon, ResearchResultProgressData.DropItem drop) { }
}
