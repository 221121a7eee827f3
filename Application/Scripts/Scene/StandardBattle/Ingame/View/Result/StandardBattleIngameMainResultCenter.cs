/*
 * Spreads one battle's result over the damage, reward and affinity pages, and plays each on
 * request. SetResultData comes before the motions, because the reward page takes its coins from
 * the stored result once it has moved.
 */
using Pelso.Engine.Drawing;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The pages of one battle: damage, rewards and affinity.</summary>
public sealed class StandardBattleIngameMainResultCenter : Component
{
    [Field] StandardBattleIngameMainResultCenterDamage _damage = null!;
    [Field] StandardBattleIngameMainAnimationBase _itemShade = null!;
    [Field] StandardBattleIngameMainResult01 _result01 = null!;
    [Field] StandardBattleIngameMainResult02 _result02 = null!;
    [Field] Transform _linkPopUp = null!;

    StandardBattleIngameResult _ingameResult = null!;

    public void SetResultData(StandardBattleIngameResult result, CancellationToken token)
    {
        _ingameResult = result;
        _damage.SetTotalDamage(result.TotalDamage);
        _damage.SetJudge(result.Judge);
        // The best fighter is shown for a win only; any other outcome passes null, which hides
        // that block.
        _damage.SetBest(result.Judge == TypeJudge.Win ? result.Best : null);
        _result01.SetResultData(result, _linkPopUp, token);
        _result02.SetResultData(result);
    }

    public void SetRenderTexture(int index, RenderTexture texture) => _result02.SetRenderTexture(index, texture);
    public Task TaskPlayDamage(PlayKey key, CancellationToken token) => _damage.TaskPlay(key, token);
    public Task TaskPlayResult02(PlayKey key, CancellationToken token) => _result02.TaskPlay(key, token);
    public Task TaskDearnessStaging(CancellationToken skip) => _result02.TaskCountUp(skip);

    public async Task TaskPlayResult01(PlayKey key, CancellationToken token)
    {
        // Shade and page move together. If the token cancels them, the exception leaves the judge
        // and the coins below untouched.
        await Task.WhenAll(_itemShade.TaskPlay(key, token), _result01.TaskPlay(key, token));
        _result01.PlayJudge();
        _result01.SetCoin(_ingameResult.Coin);
    }
}
