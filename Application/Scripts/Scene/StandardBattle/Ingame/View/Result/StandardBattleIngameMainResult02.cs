/*
 * Hands the affinity data to its row of gauges and lets them count up together.
 */
using Pelso.Engine.Drawing;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The page of the heroes' affinity.</summary>
public sealed class StandardBattleIngameMainResult02 : StandardBattleIngameMainAnimationBase
{
    [Field] StandardBattleIngameMainLeftDearness[] _dearnesses = null!;

    public void SetResultData(StandardBattleIngameResult result) => StandardBattleIngameMainGaugeBase.Fill(_dearnesses, result.DearnessDatas);
    /// <summary>
    /// The index is the place in DearnessDatas, since Fill pairs data and gauges in order.
    /// </summary>
    public void SetRenderTexture(int index, RenderTexture texture) => _dearnesses[index].SetRenderTexture(texture);
    public Task TaskCountUp(CancellationToken skip) => StandardBattleIngameMainGaugeBase.TaskCountUp(_dearnesses, skip);
}
