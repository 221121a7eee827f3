/*
 * Runs the check for the current part and turn, stores the answer, and reports the outcome with
 * the main card's two target attributes, the colour gains and the next episode.
 */
using Api.App.Classes.Research;

namespace Pelso.SystemManager.HttpRequest.Research;

/// <summary>The check between the two parts.</summary>
public static class APIResearchTargetCheck
{
    public static async Task<Result> Request(CancellationToken token)
    {
        var run = RunRows.Run;
        var answer = await ResearchApi.TargetCheck.Send(new() { ResearchPart = (int)run.CurrentPart, ResearchTurn = run.CurrentTurn }, token);
        await new RunRows(answer.UResearch, answer.UResearchLog).Store(token);
        // Read after the store, so the target model and the episode come from the refreshed state.
        return new(DomainModelManager.GetResearchTargetModel(), new TargetAttributeValue(run.MainCardModel.AttributeType1),
            new TargetAttributeValue(run.MainCardModel.AttributeType2), (CResearchTargetCheckResultType)answer.TargetCheckResultType,
            answer.ResearchRewardEventInfo.Colors(), run.GetResearchEpModel(2));
    }

    public sealed record Result(ResearchTargetModel ResearchTargetModel, IAttributeValue TargetAttributeValue1, IAttributeValue TargetAttributeValue2,
        CResearchTargetCheckResultType TargetCheckResult, List<IAttributeValue> RewardAttributeValueList, ResearchEpModel? NextResearchEp);

    /// <summary>
    /// Both targets share one threshold, the constant TargetCheckCondition; it does not come from
    /// the answer.
    /// </summary>
    public sealed record TargetAttributeValue(CAttributeType AttributeType, int Value = CTargetCheckCondition.TargetCheckCondition) : IAttributeValue;
}
