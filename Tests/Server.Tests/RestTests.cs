/*
 * Measures what a rest in a run gives by taking a thousand of them in the same turn and comparing
 * the rates with wide bounds. The local Rest function resets the run on the server, asks for a
 * rest and checks the stored result, and Gain reads the reward out of the answer.
 */
using Api.App.Classes.Research;

namespace Pelso.Server.Tests;

public sealed class RestTests : IDisposable
{
    readonly Device _device = new(FirstPlayer.Experienced);

    public void Dispose() => _device.Dispose();

    [Fact]
    public void A_rest_gives_30_energy_or_50_and_now_and_then_a_better_mood()
    {
        var runner = new Runner(_device);
        runner.Start(runner.Ready());
        runner.PlayUntil(CResearchState.Command);
        // Supports may add to either.
        var rests = Enumerable.Range(0, 1000).Select(_ => Rest(10)).Where(static rest => rest.SupportEffectEventInfo is null or []).ToList();
        // The list was made with ToList, as a lazy query would take a thousand new rests for each
        // assertion.
        Assert.All(rests, static rest => Assert.Equal(rest.ResearchHolidayEnergyResultType == (int)CHolidayResultOfEnergy.Great_Success ? 50 : 30, Gain(rest)));
        Assert.InRange(rests.Count(static rest => Gain(rest) == 50) * 100 / rests.Count, 15, 25);
        Assert.InRange(rests.Count(static rest => Gain(rest, CResearchParameterType.Mental) != 0) * 100 / rests.Count, 25, 35);
        // Energy stops at 100, so a rest at 96 reports 4 and not 30.
        Assert.Equal(4, Gain(Rest(96)));

        ResearchHolidayResponse Rest(int energy)
        {
            // Putting NextState back to Command lets the same turn be rested in again. The request
            // bypasses the runner, so runner.Run keeps naming that turn.
            _device.Arrange(visit =>
            {
                var run = visit.Rows<UResearch>().Single;
                (run.Energy, run.Mental, run.NextState) = (energy, (int)CResearchMentalType.Normal, (int)CResearchState.Command);
            });
            var rest = _device.Server.Ask(ResearchApi.ResearchHoliday,
                new() { ResearchPart = runner.Run.ResearchPart, ResearchTurn = runner.Run.ResearchTurn });
            // Energy must rise by exactly the reported gain, but the mood moves one level at most,
            // whatever the size of the gain, hence the sign.
            Assert.Equal((energy + Gain(rest), (int)CResearchMentalType.Normal + Math.Sign(Gain(rest, CResearchParameterType.Mental))),
                _device.Look(static visit => (visit.Rows<UResearch>().Single.Energy, visit.Rows<UResearch>().Single.Mental)));
            return rest;
        }
    }

    /// <summary>
    /// Adds up the entries of one type, and gives 0 when there are none.
    /// </summary>
    static int Gain(ResearchHolidayResponse rest, CResearchParameterType type = CResearchParameterType.Energy) =>
        rest.ResearchRewardEventInfo!.RewardParameterEventInfo!.Where(gain => gain.ResearchParameterType == (int)type).Sum(static gain => gain.Num);
}
