/*
 * Shows the total against the goal as digits and as two gauges, one for the present total and one
 * with the expected gain added. The setters are independent, so the digits and gauges do not
 * update each other.
 */
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>Points against a goal.</summary>
public sealed class ResearchMainResearchPtView : ResearchMainViewBase, IResearchMainViewUiAnimator
{
    [Field] ResearchSpriteNumNum02View numTotalPoint = null!, numGoalPoint = null!, numPart = null!;
    [Field] ResearchSpriteNumNum02UpView numPredictionPoint = null!;
    [Field] OskorImage imageGaugeTotalPoint = null!, imageGaugeTotalPointResult = null!;
    [Field] SceneObject objectTextAchieved = null!, objectTextNotAchieved = null!, objectClear = null!;

    /// <summary>
    /// Any type other than Total writes the goal.
    /// </summary>
    public void SetPoint(int value, PointType type) => (type == PointType.Total ? numTotalPoint : numGoalPoint).SetSpriteValue(value);
    public void SetPart(byte part) => numPart.SetSpriteValue(part);

    public void SetPoitGauge(int current, int expectation, int goal)
    {
        imageGaugeTotalPoint.FillAmount = ResearchCommon.GetNormalizedValue(current, goal);
        // With 300 points, 200 expected and a goal of 1000, this gauge stands for 500 and the one
        // above for 300.
        imageGaugeTotalPointResult.FillAmount = ResearchCommon.GetNormalizedValue(current + expectation, goal);
        // Meeting the goal exactly counts as achieved; the expected gain does not count.
        objectClear.SetActive(current >= goal);
        objectTextAchieved.SetActive(current >= goal);
        objectTextNotAchieved.SetActive(current < goal);
    }

    public void SetPredictionPoint(int points)
    {
        numPredictionPoint.SetSpriteValue(points);
        numPredictionPoint.SetActive(points > 0);
    }
}
