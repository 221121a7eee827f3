/*
 * Opens the current turn on the server and reports the support effects that fired and, on turn 1,
 * what the amulet stone passes on.
 */
using Api.App.Classes.Research;

namespace Pelso.SystemManager.HttpRequest.Research;

public static class APIResearchTurnStart
{
    public static async Task<Result> Request(CancellationToken token)
    {
        var run = RunRows.Run;
        var answer = await ResearchApi.TurnStart.Send(new() { ResearchPart = (int)run.CurrentPart, ResearchTurn = run.CurrentTurn }, token);
        // A missing effect list becomes an empty one, so that Store replaces the old effects with
        // none; null would leave them standing.
        await new RunRows(answer.UResearch, answer.UResearchLog) { Effects = answer.UResearchActivatedSupportEffect ?? [] }.Store(token);
        // Without an amulet stone IsPartChange is false even on turn 1.
        var stone = run.CurrentTurn == 1 ? run.AmuletChaostoneModel : null;
        return new(stone != null, stone?.InheritanceBonus, stone?.GetAllResearchPartSkillModelCollection(), RunRows.Fired(answer.SupportEffectEventInfo));
    }

    public sealed record Result(bool IsPartChange, IAttributeValue? InheritanceBonus, ResearchPartSkillModelCollection? ResearchPartSkillModelCollection,
        List<ISupportEffectInfoWithCardModel> SupportEffectInfoList);
}
