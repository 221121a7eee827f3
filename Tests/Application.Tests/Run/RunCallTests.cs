/*
 * Plays runs through the request calls alone, without a screen, and compares the answers with what
 * the models said beforehand. One test takes a run to its result and checks score, ending and the
 * books; the other plays 72 turns in which Train and Take note the prediction, make the call and
 * compare. Both helpers have to read the model first, because the call changes it.
 */
using Pelso.SystemManager.HttpRequest.Research;
using FirstPlayer = Pelso.Server.FirstPlayer;

namespace Pelso.Application.Tests.Run;

public sealed class RunCallTests
{
    static CancellationToken Token => CancellationToken.None;

    [Theory]
    [InlineData(FirstPlayer.Beginner)]
    [InlineData(FirstPlayer.Experienced)]
    public void A_whole_run_leaves_its_stone_and_the_books_in_order(FirstPlayer player)
    {
        using var game = new PlayedGame(new(player));
        game.Play(async _ =>
        {
            var run = (await Runs.Start()).ResearchModel;
            // The run must start with the card's own value plus the sum of the initial bonuses of
            // its supports; blue is checked as an example.
            var initial = run.GetSupportEffectInfoList(CSupportEffectType.InitialAttributeBonus).Sum(static effect => effect.EffectValue);
            Assert.Equal(run.MainCardModel.GetAttributeValueCurrent(CAttributeType.Blue) + initial, run.AttributeValueSet.Blue.Value);
            await Runs.To(CResearchState.Result);
            // Score and ending are kept here because the run's model is gone after the result
            // call, as the check of IsCreatedResearchModel shows.
            var (score, ending) = (run.Score, run.GetResearchEdEpType());

            var result = await APIResearchResult.Request(Token);
            Assert.Equal((score, ending), (result.CreatedChaostoneModel.RankInfo.CurrentScore, result.EdEpType));
            Assert.True(result.IsNeedFollowDialog);
            Assert.False(DomainModelManager.IsCreatedResearchModel);
            game.CheckBooks();
        });
    }

    [Fact]
    public void What_the_screen_predicts_is_what_a_training_and_a_request_do()
    {
        using var game = new PlayedGame(new());
        game.Play(async _ =>
        {
            // The fixed seed makes the same choices of places and requests on each execution, so a
            // failure can be repeated.
            var (dice, compared) = (new Random(1), 0);
            for (var turn = 0; turn < 72; turn++)
            {
                var run = await Runs.To(CResearchState.Command);
                var open = run.GetResearchRequestList().FindAll(static request => request.OrderCount < request.OrderCountMax);
                // Below 30 energy the turn is left to Runs.Step. Otherwise turns 0, 4, 8 and so on
                // take a request, and the rest train at one of the first four places.
                if (run.Energy < 30) await Runs.Step();
                else if (turn % 4 == 0) await Take(run, open[dice.Next(open.Count)]);
                else compared += await Train(run.GetResearchPlaceModelCollection()[dice.Next(4)]) ? 1 : 0;
            }

            // At least ten trainings must have been compared exactly; otherwise the test could
            // pass on failures and special results alone.
            Assert.InRange(compared, 10, 72);
        });
    }

    /// <returns>whether it was a plain success, with nothing on top</returns>
    static async Task<bool> Train(ResearchPlaceModel place)
    {
        var (predicted, chance) = (place.GetResearchResultPredication(), place.GetSuccessProbability());
        var result = await APIResearchArea.Request(place.PlaceId, Token);
        Assert.Equal(predicted.ConsumeEnergy, result.ConsumeEnergy);
        if (result.ResultType == CResearchAreaResultType.Failure)
        {
            // A failure is acceptable at any chance but 100.
            Assert.NotEqual(100, chance);
            return false;
        }

        Assert.Equal(predicted.BondBonusCardCollection.Count > 0, result.ResultType >= CResearchAreaResultType.BondSuccess);
        // Support effects may add to the predicted gain but must not take from it, so the
        // prediction is a lower bound here.
        Assert.InRange(result.MainAttributeReward.Value, predicted.MainAttributeReward.Value, int.MaxValue);
        // Gains can be compared exactly only when no support effect took part and the result was
        // an ordinary one, with or without a bond.
        if (result.SupportEffectList.Count > 0 || result.ResultType is not (CResearchAreaResultType.Success or CResearchAreaResultType.BondSuccess))
            return false;
        Assert.Equal(Pairs(predicted.MainAttributeReward, predicted.SubAttributeReward), Pairs(result.MainAttributeReward, result.SubAttributeReward));
        return true;
    }

    static async Task Take(ResearchModel run, IResearchRequest request)
    {
        // Cost and chance depend on the energy, mental state and values of this moment, so they
        // are read before the calls.
        var (cost, chance) = (request.GetConsumeEnergy(run.AmuletChaostoneModel), request.GetSuccessProbability(run.AttributeValueSet, run.Energy, run.Mental));
        var percent = run.GetSupportEffectInfoList(CSupportEffectType.RequestTargetPtBonus).Sum(static effect => effect.EffectValue);
        await APIResearchRequestReserve.Request(request, Token);
        Assert.Same(request, run.ReservationResearchRequestModel);
        var result = await APIResearchRequest.Request(request, Token);
        await APIResearchRequestCancel.Request(Token);

        Assert.Equal((cost, false), (result.ConsumeEnergy, run.HasReservationResearchRequest));
        // A success rules out a predicted chance of 0, a failure one of 100.
        Assert.NotEqual(result.IsSuccess ? 0 : 100, chance);
        // After a failure the filter drops every reward, so none may be paid. After a success the
        // bonus is added in whole numbers, rounded down: a gain of 15 at 10 percent becomes 15 +
        // 150 / 100 = 16.
        Assert.Equal(Pairs([.. request.RequestReward.RewardAttribute.Where(_ => result.IsSuccess)])
            .Select(gain => gain with { Value = gain.Value + gain.Value * percent / 100 }), Pairs([.. result.RewardAttributeValueList]));
    }

    /// <summary>
    /// Sorts by colour and then by value, so that the order in which gains are listed does not
    /// matter.
    /// </summary>
    static IEnumerable<(CAttributeType Colour, int Value)> Pairs(params IAttributeValue[] gains) =>
        gains.Select(static gain => (gain.AttributeType, gain.Value)).Order();
}
