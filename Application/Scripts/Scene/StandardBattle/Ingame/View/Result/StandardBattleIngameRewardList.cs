using Pelso.Engine.Templates;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The items of one battle, or a word that there were none.</summary>
public sealed class StandardBattleIngameRewardList : Component
{
    [Field] Template _icon = null!;
    [Field] Transform _content = null!;
    [Field] SceneObject _objectNone = null!;

    /// <param name="wire">makes an icon answer; without it they take no taps</param>
    public void Set(List<StandardBattleIngameResult.RewardItemData> rewards, Action<IconItemView, ICommonItemRewardInfo>? wire = null)
    {
        _objectNone.SetActive(rewards.Count == 0);
        foreach (var (reward, sprite) in rewards)
        {
            var icon = _icon.Create(_content).GetComponentInChildren<IconItemView>(true)!;
            icon.SetItemSprite(sprite);
            icon.SetItemIconWithoutTexture(reward);
            if (wire == null) icon.ButtonDisable();
            else wire(icon, reward);
        }
    }
}
