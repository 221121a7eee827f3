using Pelso.Scene.Dialog;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The page of coins and items.</summary>
public sealed class StandardBattleIngameMainResult01 : StandardBattleIngameAnimationBase
{
    [Field] SpriteNumViewBase _numCoin = null!, _numTotalCoin = null!;
    [Field] StandardBattleIngameJudge _judge = null!;
    [Field] StandardBattleIngameRewardList _rewards = null!;
    [Field] SceneObject[] _objectsHidden = null!;

    int _coin;

    public void SetResultData(StandardBattleIngameResult result, Transform linkPopupItem, CancellationToken cancellationToken)
    {
        (_coin, _judge.TypeJudge) = (result.Coin, result.Judge);
        _numCoin.SetValue(0);
        _numTotalCoin.SetValue(DomainModelManager.GetUserStatusModel().Coin);
        _rewards.Set(result.RewardItemDatas, (icon, reward) => PopUpDialogItemDetail.SetUp(icon, reward, linkPopupItem, cancellationToken));
        foreach (var part in _objectsHidden) part.SetActive(!result.IsRewardHidden);
    }

    public async Task TaskPlayIn(CancellationToken token)
    {
        await TaskPlay(PlayKey.In, token);
        _judge.Object.SetActive(true);
        _numCoin.SetValue(_coin);
    }
}
