/*
 * Lays out the rewards and shows coins, total and judge. SetResultData prepares everything; the
 * judge and the earned coins are brought in later by the page's owner.
 */
using System.Numerics;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The page of coins and items.</summary>
public sealed class StandardBattleIngameMainResult01 : StandardBattleIngameMainAnimationBase
{
    const int RowLength = 2;

    [Field] SpriteNumViewBase _numCoin = null!, _numTotalCoin = null!;
    [Field] StandardBattleIngameJudge _animatorJudge = null!;
    [Field] StandardBattleIngameRewardList _rewards = null!;
    [Field] SceneObject[] _objectsHidden = null!;
    [Field] GridLayoutGroup _grid = null!;
    [Field] float _lowHeight, _height;
    [Field] Vector2 _largeCell;

    public void SetResultData(StandardBattleIngameResult result, Transform linkPopupItem, CancellationToken token)
    {
        _animatorJudge.SetType(result.Judge);
        // The earned coins stand at zero until SetCoin is called again with the real amount.
        SetCoin(0);
        _numTotalCoin.SetValue(DomainModelManager.GetUserStatusModel().Coin);
        // Two items still fit in one row and get the low page with large cells; three need the
        // full height.
        var isOneRow = result.RewardItemDatas.Count <= RowLength;
        Rect.SizeDelta = Rect.SizeDelta with { Y = isOneRow ? _lowHeight : _height };
        // Otherwise the grid keeps the cell size it has in the scene.
        if (isOneRow) _grid.CellSize = _largeCell;
        _rewards.Set<StandardBattleIngameMainResultRewardItem>(result.RewardItemDatas, (item, reward) => item.Set(reward, isOneRow, linkPopupItem, token));
        foreach (var part in _objectsHidden) part.SetActive(!result.IsRewardHidden);
    }

    /// <summary>
    /// Activating the object is what makes the stamp come down, so its type has to be set before.
    /// </summary>
    public void PlayJudge() => _animatorJudge.Object.SetActive(true);
    public void SetCoin(int value) => _numCoin.SetValue(value);
}
