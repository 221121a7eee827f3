/*
 * Shows the gauge of the player's rank and reports each step that counts a level up.
 */
namespace Pelso.Scene.ResearchResult;

public sealed class ResearchResultMainRightResut05UserRankView : ResearchResultMainRightResult05Base
{
    public Action? ActionCountUp { get; set; }

    public void SetData(ResearchResultProgressData.UserRankData player) => SetData(player, DomainModelManager.GetUserStatusModel().UserName);

    public override void SetGaugeData(ResearchResultGauge step)
    {
        base.SetGaugeData(step);
        // Comes after the base call, so the gauge and the remaining number already show the new
        // step when the action runs.
        if (step.IsCountUp) ActionCountUp?.Invoke();
    }
}
