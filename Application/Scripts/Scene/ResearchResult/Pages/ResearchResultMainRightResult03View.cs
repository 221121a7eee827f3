using Pelso.Engine.Templates;
using Pelso.Scene.Dialog;

namespace Pelso.Scene.ResearchResult;

/// <summary>What has dropped.</summary>
public class ResearchResultMainRightResult03View() : ResearchResultMainRightResultBase(ResearchResultDefine.DisplayType.Result03)
{
    [Field] Template _iconItem = null!;
    [Field] Transform _linkIconItem = null!, _linkPopupItem = null!;
    [Field] SceneObject _objectDropNoneText = null!, _campaign = null!;

    readonly List<IconItemView> _bonusIcons = [];

    public override void SetResultData(ResearchResultProgressData data)
    {
        foreach (var drop in data.DropItems)
        {
            var icon = _iconItem.Create(_linkIconItem).GetComponent<IconItemView>()!;
            icon.SetItemIconWithoutTexture(drop.ItemRewardInfo);
            icon.SetItemSprite(drop.Sprite);
            if (drop.IsAdditionalSpecialEffect) _bonusIcons.Add(icon);
            PopUpDialogItemDetail.SetUp(icon, drop.ItemRewardInfo, _linkPopupItem, Token);
        }
        _objectDropNoneText.SetActive(data.DropItems.Count == 0);
    }

    public virtual void SetCampaignActive(bool isActive) => _campaign.SetActive(isActive);

    public override Task TaskPlay(string state)
    {
        if (state == nameof(ResearchResultDefine.PlayKey.In)) _bonusIcons.ForEach(static icon => icon.ShowGetSpecialEffectBonus());
        return base.TaskPlay(state);
    }
}
