/*
 * Carries out a request as this turn's action. The general Request picks an overload by the
 * request's type; each overload sends its own call and wraps the returned rows in a RunRows. Both
 * end in Take, which notes the old values, stores the rows and builds the Result from the
 * difference, so the rows must not be stored before Take is called.
 */
using Api.App.Classes.Research;

namespace Pelso.SystemManager.HttpRequest.Research;

/// <summary>Spends the turn on a request of the main card or of the area.</summary>
public static class APIResearchRequest
{
    /// <summary>
    /// The casts rely on RequestType agreeing with the concrete class; a mismatch ends in an
    /// InvalidCastException.
    /// </summary>
    public static Task<Result> Request(IResearchRequest researchRequest, CancellationToken token) => researchRequest.RequestType switch
    {
        ResearchRequestType.Card => Request((ResearchRequestCardModel)researchRequest, token),
        ResearchRequestType.Area => Request((ResearchRequestAreaModel)researchRequest, token),
        var other => throw Rules.Unlisted.Value(other, "researchRequest.RequestType"),
    };

    public static async Task<Result> Request(ResearchRequestCardModel request, CancellationToken token)
    {
        var answer = await ResearchApi.ResearchRequestCard.Send(
            new() { ResearchPart = (int)RunRows.Run.CurrentPart, ResearchTurn = RunRows.Run.CurrentTurn, ResearchRequestId = request.ResearchRequestId },
            token);
        return await Take(answer.ResearchRequestResultType, answer.ResearchRequestRewardEventInfo,
            new(answer.UResearch, answer.UResearchLog) { Requests = answer.UResearchResearchRequest, Chaoskills = answer.UResearchChaoskill }, token);
    }

    public static async Task<Result> Request(ResearchRequestAreaModel request, CancellationToken token)
    {
        var answer = await ResearchApi.ResearchRequestResearchArea.Send(
            new() { ResearchPart = (int)RunRows.Run.CurrentPart, ResearchTurn = RunRows.Run.CurrentTurn, ResearchRequestId = request.ResearchRequestId },
            token);
        // Place rows go along here, so that the levels which Take compares afterwards are the new
        // ones.
        return await Take(answer.ResearchRequestResultType, answer.ResearchRequestRewardEventInfo, new(answer.UResearch, answer.UResearchLog)
        {
            Requests = answer.UResearchResearchRequest, Chaoskills = answer.UResearchChaoskill, Places = answer.UResearchResearchPlace,
        }, token);
    }

    /// <summary>
    /// The answer has arrived, but the models still show the state before it, which is what makes
    /// the comparison possible.
    /// </summary>
    static async Task<Result> Take(int resultType, ResearchRequestRewardEventInfo? rewards, RunRows rows, CancellationToken token)
    {
        var run = RunRows.Run;
        // The bonds of all support cards are watched, and the unchanged ones are filtered out at
        // the end.
        var (energy, bonds) = (run.Energy, RunRows.WatchBonds(run.GetResearchSupportCardModelCollection()));
        // Keeps the id and not the model, because a skill that this request grants may have no
        // model yet; it counts as level 0 and is later listed as, say, 0 to 1. ConvertAll reads
        // the levels at once, before the store.
        var skills = (rewards?.RewardChaoskillEventInfo ?? [])
            .ConvertAll(static entry => (Id: entry.ChaoskillId, Before: DomainModelManager.GetResearchChaoskillModel(entry.ChaoskillId)?.ChaoskillLv ?? 0));
        // A place, unlike a skill, needs a model already; ids without one are skipped. ToList
        // fixes the old levels before the store.
        var places = (rewards?.RewardResearchPlaceLvEventInfo ?? []).Select(static entry => DomainModelManager.GetResearchPlaceModel(entry.ResearchPlaceId))
            .OfType<ResearchPlaceModel>().Select(static place => (Place: place, Before: place.PlaceLv)).ToList();
        // From here on the models show the new state: an energy of 50 noted above and 35 now gives
        // a ConsumeEnergy of 15.
        await rows.Store(token);
        return new(resultType == (int)CResearchRequestResultType.Success, energy - run.Energy, rewards.MentalChange(),
            RunRows.Offered(CEpCategory.CharaEp, DomainModelManager.GetCharaEpModel),
            RunRows.Offered(CEpCategory.SupportEp, DomainModelManager.GetSupportEpModel),
            rewards.Amount(CResearchParameterType.SupportEpOccurrenceBonus) ?? -1, rewards.Colors(),
            [.. from skill in skills let model = DomainModelManager.GetResearchChaoskillModel(skill.Id) where model != null
                select (model, skill.Before, model.ChaoskillLv)],
            bonds().FindAll(static bond => bond.Before != bond.After), [.. places.Select(static each => (each.Place, each.Before, each.Place.PlaceLv))]);
    }

    /// <summary>
    /// SupportEpOccurrenceBonusValue is -1 when the rewards have no such entry, which keeps that
    /// case apart from a bonus of 0. BondResult lists only changed bonds, while skills and places
    /// are listed even if their level stayed the same.
    /// </summary>
    public sealed record Result(bool IsSuccess, int ConsumeEnergy, CResearchMentalChangeType MentalChangeType, CharaEpModel? CharaEpModel,
        SupportEpModel? SupportEpModel, int SupportEpOccurrenceBonusValue, List<IAttributeValue> RewardAttributeValueList,
        List<(ResearchChaoskillModel Skill, int Before, int After)> ChaoskillLvResult, List<(ResearchSupportCardModel Card, int Before, int After)> BondResult,
        List<(ResearchPlaceModel Place, int Before, int After)> PlaceLvResult);
}
