/*
 * Hands each of the last page's three gauges its part of the progress data, and later its own
 * steps. The data sets names, gains and campaign marks once, while the gauge setters can be called
 * for step after step.
 */
namespace Pelso.Scene.ResearchResult;

/// <summary>Affinity with the hero and with the team, and the player's rank.</summary>
public sealed class ResearchResultMainRightResult05View() : ResearchResultMainRightResultBase(ResearchResultDefine.DisplayType.Result05)
{
    [Field] ResearchResultMainRightResut05DeamessView demss = null!;
    [Field] ResearchResultMainRightResut05DeamessClassView _dearnessClassView = null!;
    [Field] ResearchResultMainRightResut05UserRankView userRank = null!;

    public override void SetResultData(ResearchResultProgressData data)
    {
        demss.SetData(data.Deames);
        _dearnessClassView.SetData(data.DearnessClass);
        userRank.SetData(data.UserRank);
    }

    /// <summary>
    /// Replaces any earlier action. Set it before the rank gauge starts to move, since a level
    /// passed without an action is not made up for.
    /// </summary>
    public void SetUserRankUpAction(Action action) => userRank.ActionCountUp = action;
    public void SetDemssGauge(ResearchResultGauge step) => demss.SetGaugeData(step);
    public void SetDearnessClassGauge(ResearchResultGauge step) => _dearnessClassView.SetGaugeData(step);
    public void SetUserRankGauge(ResearchResultGauge step) => userRank.SetGaugeData(step);
}
