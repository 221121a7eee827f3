namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The page of coins and items.</summary>
public sealed class StandardBattleIngameMainResult01 : StandardBattleIngameMainAnimationBase
{
    const int RowLength = 2;

    [Field] SpriteNumViewBase _numCoin = null!, _numTotalCoin = null!;
    [Field] StandardBattleIngameJudge _animatorJudge = null!;
    [Field] StandardBattleIngameRewardList _rewards = null!;
    [Field] SceneObject[] _objectsHidden = null!;
    [Field] float _lowHeight, _height;

    public void SetResultData(StandardBattleIngameResult result, Transform linkPopupItem, CancellationToken token)
    {
        _animatorJudge.SetType(result.Judge);
        SetCoin(0);
        _numTotalCoin.SetValue(DomainModelManager.GetUserStatusModel().Coin);
        _rewards.Set<StandardBattleIngameMainResultRewardItem>(result.RewardItemDatas, (icon, reward) => icon.Set(reward, linkPopupItem, token));
        Rect.SizeDelta = Rect.SizeDelta with { Y = result.RewardItemDatas.Count > RowLength ? _height : _lowHeight };
        foreach (var part in _objectsHidden) part.SetActive(!result.IsRewardHidden);
    }

    public void PlayJudge() => _animatorJudge.Object.SetActive(true);
    public void SetCoin(int value) => _numCoin.SetValue(value);
}
