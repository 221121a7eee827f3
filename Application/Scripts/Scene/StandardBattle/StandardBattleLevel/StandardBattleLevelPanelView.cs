/*
 * Fills one row of the battle list from a level's data: the battle's info, the clear mark, the
 * reward for the first win and the drops. The icons are already part of the panel, so SetLevelData
 * makes nothing new and only passes each through Show, which switches it on and fills it.
 */
using Pelso.Engine.Drawing;

namespace Pelso.Scene.StandardBattle.StandardBattleLevel;

/// <summary>One battle of the list, with its first reward and its first few drops.</summary>
public sealed class StandardBattleLevelPanelView : Component
{
    [Field] StandardBattleInfoView _info = null!;
    [Field] SceneObject _objectClear = null!;
    [Field] IconItemView _firstReward = null!;
    [Field] IconItemView[] _dropRewards = [];
    [Field] OskorButton _selectButton = null!, _detailButton = null!;

    public OskorButton SelectButton => _selectButton;
    public OskorButton DetailButton => _detailButton;

    public void SetLevelData(StandardBattleLevelData level)
    {
        var battle = level.BattleModel;
        _info.Set(battle, level.EnemySprite);
        _objectClear.SetActive(battle.IsWin);
        Show(_firstReward, battle.GetRewardInfoFirstWin(), level.RewardFirstSprite);
        if (battle.IsWin) _firstReward.ShowGetIcon();
        // Zip stops at the shorter side: with three icons and two drops the third icon is left as
        // it was.
        foreach (var (icon, drop) in _dropRewards.Zip(level.DropRewardContents)) Show(icon, drop.Reward, drop.Icon);
    }

    static void Show(IconItemView icon, ICommonItemRewardInfo reward, Sprite? sprite)
    {
        icon.Object.SetActive(true);
        icon.SetItemSprite(sprite);
        icon.SetItemIconWithoutTexture(reward);
        icon.ButtonDisable();
    }
}
