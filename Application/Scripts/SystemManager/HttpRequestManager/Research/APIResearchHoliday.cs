/*
 * Sends the rest for the current part and turn, stores the answer, then picks the main character's
 * holiday episode that fits the outcome.
 */
using Api.App.Classes.Research;

namespace Pelso.SystemManager.HttpRequest.Research;

/// <summary>Spends the turn resting.</summary>
public static class APIResearchHoliday
{
    public static async Task<Result> Request(CancellationToken token)
    {
        var run = RunRows.Run;
        var answer = await ResearchApi.ResearchHoliday.Send(new() { ResearchPart = (int)run.CurrentPart, ResearchTurn = run.CurrentTurn }, token);
        await new RunRows(answer.UResearch, answer.UResearchLog).Store(token);
        var (kind, rewards) = ((CHolidayResultOfEnergy)answer.ResearchHolidayEnergyResultType, answer.ResearchRewardEventInfo);
        var hero = run.MainCardModel.CharaModel;
        // Success takes the first holiday episode and Great_Success the second. Another value
        // throws, and by then the rows are already stored.
        var episode = kind switch
        {
            CHolidayResultOfEnergy.Success => hero.HolidayEpModel1,
            CHolidayResultOfEnergy.Great_Success => hero.HolidayEpModel2,
            _ => throw Rules.Unlisted.Value(kind, "result.HolidayResultOfEnergy"),
        };
        // Without an energy entry the reward counts as 0. The character episode is set only if the
        // stored run now stands at one.
        return new(kind, rewards.Amount(CResearchParameterType.Energy) ?? 0, rewards.MentalChange(), RunRows.Fired(answer.SupportEffectEventInfo), episode,
            RunRows.Offered(CEpCategory.CharaEp, DomainModelManager.GetCharaEpModel));
    }

    public sealed record Result(CHolidayResultOfEnergy HolidayResultOfEnergy, int RewardEnergy, CResearchMentalChangeType MentalChangeType,
        List<ISupportEffectInfoWithCardModel> SupportEffectList, HolidayEpModel HolidayEpModel, CharaEpModel? CharaEpModel);
}
