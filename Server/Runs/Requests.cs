/*
 * PutUp writes one row for each request of the main card and the area, and these rows say what can
 * be reserved or taken and how often it has succeeded. TakeOfCard and TakeOfArea read the demands
 * from their own tables and pass them to Take, along with a callback that grants their kind of
 * rewards. Take checks the limit, draws for success, charges energy, calls the callback on
 * success, logs the result and moves the run on.
 */
using Api.App.Classes.Research;

namespace Pelso.Server.Runs;

/// <summary>The requests of the main card and of the district. Only one that succeeds counts towards its limit.</summary>
static class Requests
{
    const int OfCard = (int)CResearchRequestCategory.ResearchRequestCard, OfArea = (int)CResearchRequestCategory.ResearchRequestArea;

    /// <summary>
    /// The rows start with an OrderCount of 0, and Take raises it.
    /// </summary>
    public static void PutUp(Run run)
    {
        var (visit, rows) = (run.Visit, run.Visit.Rows<UResearchResearchRequest>());
        foreach (var slip in visit.Masters<MResearchRequestCard>().Where(slip => slip.CardId == run.Row.MainCardId))
            rows.Put(new UResearchResearchRequest { ResearchRequestCategory = OfCard, ResearchRequestId = slip.ResearchRequestCardId });
        foreach (var slip in visit.Masters<MResearchRequestResearchArea>().Where(slip => slip.ResearchAreaId == run.Row.ResearchAreaId))
            rows.Put(new UResearchResearchRequest { ResearchRequestCategory = OfArea, ResearchRequestId = slip.ResearchRequestResearchAreaId });
    }

    public static RequestReserveResponse Reserve(Visit visit, RequestReserveRequest request)
    {
        var row = new Run(visit).At(CResearchState.Command).Row;
        // The row must exist under both category and id, so only a request that was put up can be
        // reserved.
        var slip = visit.Rows<UResearchResearchRequest>().Need((request.ResearchCategory, request.ResearchRequestId));
        (row.ReservationResearchRequestCategory, row.ReservationResearchRequestId) = (slip.ResearchRequestCategory, slip.ResearchRequestId);
        return new();
    }

    /// <summary>At any step: the device withdraws a reservation after the request has ended its turn.</summary>
    public static RequestCancelResponse Cancel(Visit visit)
    {
        var row = new Run(visit).Row;
        (row.ReservationResearchRequestCategory, row.ReservationResearchRequestId) = (0, 0);
        return new();
    }

    public static ResearchRequestCardResponse TakeOfCard(Visit visit, ResearchRequestCardRequest request)
    {
        var (run, id) = (new Run(visit).In(request.ResearchPart, request.ResearchTurn).At(CResearchState.Command), request.ResearchRequestId);
        var slip = visit.Master<MResearchRequestCard>(id);
        int[] demands = [slip.ConditionRed, slip.ConditionBlue, slip.ConditionYellow, slip.ConditionGreen];
        // The callback runs only on success, after the energy has been paid, and adds to the same
        // Gains as the cost. Its second argument is for bonds and places, which a card's request
        // does not give.
        var (result, info) = Take(run, OfCard, id, slip.OrderCount, demands, (gains, _) =>
        {
            foreach (var row in visit.Masters<MResearchRequestCardRewardParameter>().Where(row => row.ResearchRequestCardId == id))
                gains.Reward(row.ParameterType, row.Num, run.Lasting(CSupportEffectType.RequestTargetPtBonus));
            // The skill has a chance of its own on top of the request's success; without a skill
            // row nothing is drawn.
            if (visit.Masters<MResearchRequestCardRewardChaoskill>().Find(row => row.ResearchRequestCardId == id) is { } skill
                && run.Random.Hits(slip.ChaoskillAcquireProbability)) gains.Skill(skill.ChaoskillId, skill.ChaoskillLv);
        });
        return new() { ResearchRequestResultType = result, ResearchRequestRewardEventInfo = info };
    }

    public static ResearchRequestResearchAreaResponse TakeOfArea(Visit visit, ResearchRequestResearchAreaRequest request)
    {
        var (run, id) = (new Run(visit).In(request.ResearchPart, request.ResearchTurn).At(CResearchState.Command), request.ResearchRequestId);
        var slip = visit.Master<MResearchRequestResearchArea>(id);
        int[] demands = [slip.ConditionRed, slip.ConditionBlue, slip.ConditionYellow, slip.ConditionGreen];
        var (result, info) = Take(run, OfArea, id, slip.OrderCount, demands, (gains, info) =>
        {
            foreach (var row in visit.Masters<MResearchRequestResearchAreaRewardParameter>().Where(row => row.ResearchRequestResearchAreaId == id))
                gains.Reward(row.ParameterType, row.Num, run.Lasting(CSupportEffectType.RequestTargetPtBonus));
            // Skills at the highest level are left out so that no raise is wasted. After the
            // shuffle each skill gets at most one level: with 3 skills open and 5 raises to give,
            // 3 are raised.
            var skills = visit.Rows<UResearchChaoskill>().Where(static skill => skill.ChaoskillLv < Gains.HighestSkillLv).ToArray();
            run.Random.Shuffle(skills);
            foreach (var skill in skills.Take(slip.ChaoskillLvUpNum)) gains.Skill(skill.ChaoskillId, 1);
            foreach (var row in visit.Masters<MResearchRequestResearchAreaRewardBond>().Where(row => row.ResearchRequestResearchAreaId == id))
            {
                // The supporters with the lowest bond come first, and ties keep their positions.
                // The order is worked out anew for each reward row, so a second row sees the bonds
                // that the first one has raised.
                foreach (var supporter in run.Supporters.OrderBy(static supporter => supporter.Bond).Take(row.Num)) supporter.Bond += row.AddBond;
                info.RewardBondEventInfo!.Add(new() { AddBond = row.AddBond, Num = row.Num });
            }

            foreach (var row in visit.Masters<MResearchRequestResearchAreaRewardResearchPlaceLv>().Where(row => row.ResearchRequestResearchAreaId == id))
            {
                var place = visit.Rows<UResearchResearchPlace>().Need(row.ResearchPlaceId);
                // Limited to the levels that are left: one below the maximum, a reward of 2 gives
                // 1, and at the maximum it gives 0 and is not reported.
                var levels = Math.Min(row.Num, CResearchPlaceLv.MaxLv - PlaceTraining.Level(place.ResearchCount));
                // The level comes from the count, so it is raised by whole levels' worth, and
                // progress towards the next level is kept.
                place.ResearchCount += levels * CResearchPlaceLv.LvUpNum;
                if (levels > 0) info.RewardResearchPlaceLvEventInfo!.Add(new() { ResearchPlaceId = row.ResearchPlaceId, Num = levels });
            }
        });
        return new() { ResearchRequestResultType = result, ResearchRequestRewardEventInfo = info };
    }

    /// <param name="demands">in the order of the colours</param>
    static (int Result, ResearchRequestRewardEventInfo Info) Take(
        Run run, int category, long id, int limit, int[] demands, Action<Gains, ResearchRequestRewardEventInfo> reward)
    {
        var taken = run.Visit.Rows<UResearchResearchRequest>().Need((category, id));
        if (taken.OrderCount >= limit) throw Refusal.NotNow("the request has been fulfilled as often as it can be");
        // Pairs each demand with the run's value by position, so demands must follow Run.Colours.
        // Only the two highest demands decide the chance: for 100, 0, 300, 50 these are yellow
        // with 300 and red with 100.
        var asked = demands.Zip(Run.Colours, (demand, colour) => (Demand: demand, Value: run[colour])).OrderByDescending(static each => each.Demand).ToList();
        // Drawn before the cost is taken, so energy and mood count as they were when the request
        // was made.
        var isSuccess = run.Random.Hits(RequestChance.SuccessProbability(asked[0], asked[1], run.Row.Energy, run.Mood));

        var gains = new Gains(run);
        // The first two lists are those of gains, so whatever is gained below appears here without
        // copying. The other two are filled by the callback.
        var info = new ResearchRequestRewardEventInfo
        {
            RewardParameterEventInfo = gains.Parameters, RewardChaoskillEventInfo = gains.Skills, RewardBondEventInfo = [], RewardResearchPlaceLvEventInfo = [],
        };
        // Paid on failure too. The part skill lowers the cost: with 3 off, a cost of 20 would
        // become -17. Gains.Energy stops at 0.
        gains.Energy(run.PartSkill(CResearchPartSkillEffectType.EnergyCostDown) - CResearchEnergy.RequestEnergyCost);
        if (isSuccess)
        {
            taken.OrderCount++;
            reward(gains, info);
        }
        else gains.Mood(CResearchMentalChangeType.DepressioneOneStep);

        (gains.Entry.ResearchRequestCategory, gains.Entry.ResearchRequestId) = (category, id);
        gains.Entry.ResearchRequestResultType = (int)(isSuccess ? CResearchRequestResultType.Success : CResearchRequestResultType.Failure);
        // Comes after all gains and the result type, as this one row carries them together.
        run.Log(CResearchLogCategory.ResearchRequest, gains.Entry);
        // Encounters are looked for only after a success; a failure costs a step of mood and ends
        // the turn at once.
        if (isSuccess) Encounters.After(run, run.Supporters);
        else Turns.End(run);
        return (gains.Entry.ResearchRequestResultType, info);
    }
}
