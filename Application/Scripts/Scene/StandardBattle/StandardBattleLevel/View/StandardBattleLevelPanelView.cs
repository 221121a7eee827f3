namespace Pelso.Scene.StandardBattle.StandardBattleLevel;

/// <summary>One battle of the list, with its first reward and its first few drops.</summary>
public sealed class StandardBattleLevelPanelView : Component
{
    /// <summary>The icons are small here, and their counts are what is compared.</summary>
    const float CountSize = 1.95f;

    /// <summary>Of the rewards of a battle that is won, so that the next opponent's stand out.</summary>
    const float QuietAlpha = .86f;

    [Field] StandardBattleInfoView _info = null!;
    [Field] SceneObject _objectClear = null!;
    [Field] Transform _linkFirstDropReward = null!;
    [Field] Transform[] _linkDropRewwards = [];
    /// <summary>None where the next opponent stands, who is never beaten.</summary>
    [Field(Optional = true)] CanvasGroup? _rewards;
    [Field(Optional = true)] SceneObject? _captions;
    [Field] StandardBattleLevelButton _selectButton = null!, _detailButton = null!;

    public OskorButton SelectButton => _selectButton.GetComponent<OskorButton>()!;

    public void SetButtonAction(Action<StandardBattleLevelDefines.ButtonAction> action) =>
        _selectButton.ActionSetButtonEvent = _detailButton.ActionSetButtonEvent = (tapped, _) => action(tapped);

    public void SetLevelData(StandardBattleLevelData level, Func<Transform, IconItemView> createIcon)
    {
        var battle = level.BattleModel;
        _info.Set(battle, level.EnemySprite);
        _objectClear.SetActive(battle.IsWin);
        _captions?.SetActive(!battle.IsWin);
        if (_rewards != null) _rewards.Alpha = battle.IsWin ? QuietAlpha : 1;
        var first = Show(createIcon(_linkFirstDropReward), battle.GetRewardInfoFirstWin(), level.RewardFirstSprite);
        if (battle.IsWin) first.ShowGetIcon();
        foreach (var (link, drop) in _linkDropRewwards.Zip(level.DropRewardContents)) Show(createIcon(link), drop.Reward, drop.Icon);
    }

    static IconItemView Show(IconItemView icon, ICommonItemRewardInfo reward, Sprite? sprite)
    {
        icon.SetItemSprite(sprite);
        icon.SetItemIconWithoutTexture(reward);
        icon.ButtonDisable();
        icon.RectTransformItemImage.Object.SetActive(false);
        icon.RectTransformItemNum.LocalScale = new(CountSize);
        return icon;
    }
}
