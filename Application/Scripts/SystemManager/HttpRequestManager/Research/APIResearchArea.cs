/*
 * Carries out one training turn at a chosen place. Request notes the energy, the support cards of
 * that place and their bonds, sends the call, stores the answer, and then compares the refreshed
 * models with what it noted. The episodes in the result come from the run's state after the store,
 * and as the run has one current category, at most one of the three is set.
 */
using Api.App.Classes.Research;

namespace Pelso.SystemManager.HttpRequest.Research;

/// <summary>Trains at one of the four places.</summary>
public static class APIResearchArea
{
    public static async Task<Result> Request(long researchPlaceId, CancellationToken token)
    {
        var run = RunRows.Run;
        // The energy is copied before the store changes it in run. First throws when the run has
        // no place with this id.
        var (energy, cards) = (run.Energy, run.GetResearchPlaceModelCollection().First(place => place.PlaceId == researchPlaceId).SupportCardModelCollection);
        var bonds = RunRows.WatchBonds(cards);
        var answer = await ResearchApi.ResearchArea.Send(
            new() { ResearchPart = (int)run.CurrentPart, ResearchTurn = run.CurrentTurn, ResearchPlaceId = researchPlaceId }, token);
        await new RunRows(answer.UResearch, answer.UResearchLog) { Places = answer.UResearchResearchPlace, Boxes = answer.UResearchEventItemBox }.Store(token);
        // Highest gain first, equal gains in the server's order. Gains of 5, 12 and 7 give 12 as
        // the main and 7 as the sub reward; fewer than two colour entries make the indexing below
        // throw.
        var gains = answer.ResearchRewardEventInfo.Colors().OrderByDescending(static gain => gain.Value).ToList();
        return new((CResearchAreaResultType)answer.ResearchAreaResultType, energy - run.Energy, answer.ResearchRewardEventInfo.MentalChange(), gains[0],
            gains[1],
            answer.ItemDropType > 0 ? new ResearchItemDropInfo((CResearchItemDropRarity)answer.ItemDropType) : null,
            new(answer.UResearchEventItemBox is [_, ..] ? 1 : 0), cards, bonds(), RunRows.Fired(answer.SupportEffectEventInfo),
            RunRows.Offered(CEpCategory.CharaEp, DomainModelManager.GetCharaEpModel),
            RunRows.Offered(CEpCategory.SupportEp, DomainModelManager.GetSupportEpModel),
            RunRows.Offered(CEpCategory.AreaEp, DomainModelManager.GetAreaEpModel));
    }

    public sealed record Result(CResearchAreaResultType ResultType, int ConsumeEnergy, CResearchMentalChangeType MentalChangeType,
        IAttributeValue MainAttributeReward, IAttributeValue SubAttributeReward, IResearchItemDropInfo? ItemDropInfo,
        ResearchItemDropInfoEvent ItemDropInfoEvent,
        ResearchSupportCardModelCollection CollaboratedCardCollection, List<(ResearchSupportCardModel Card, int Before, int After)> BondResult,
        List<ISupportEffectInfoWithCardModel> SupportEffectList, CharaEpModel? CharaEpModel, SupportEpModel? SupportEpModel, AreaEpModel? AreaEpModel);

    public sealed record ResearchItemDropInfo(CResearchItemDropRarity DropRarity) : IResearchItemDropInfo;

    /// <summary>
    /// Num is 1 when the answer has at least one box row and 0 when the list is null or empty; it
    /// does not count the rows.
    /// </summary>
    public sealed record ResearchItemDropInfoEvent(int Num);
}
