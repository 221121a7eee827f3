/*
 * Take restores energy, more of it on a great success, and may lift the mood by one step. The
 * supports' effects add to both chances and to the energy. Each Run.Fire draws, announces and logs
 * on its own, so it is called once for each kind of effect, and those log rows come before the one
 * for the rest.
 */
using Api.App.Classes.Research;

namespace Pelso.Server.Runs;

/// <summary>A turn spent resting, in which every support may help.</summary>
static class Rest
{
    const int Energy = 30, GreatEnergy = 50, GreatChance = 20, MoodChance = 30;

    public static ResearchHolidayResponse Take(Visit visit, ResearchHolidayRequest request)
    {
        var run = new Run(visit).In(request.ResearchPart, request.ResearchTurn).At(CResearchState.Command);
        var gains = new Gains(run);
        var isGreat = run.Random.Hits(GreatChance + run.Fire(CSupportEffectType.HolidayGreatSuccessProbabilityBonus));
        // A plain rest with an effect of 10 gives 40, and Gains.Energy cuts it at StartEnergy.
        gains.Energy((isGreat ? GreatEnergy : Energy) + run.Fire(CSupportEffectType.HolidayEnergyBonus));
        if (run.Random.Hits(MoodChance + run.Fire(CSupportEffectType.HolidayMentalProbabilityBonus))) gains.Mood(CResearchMentalChangeType.RecoveryOneStep);
        // Set before the entry is logged, and read again for the answer.
        gains.Entry.ResearchHolidayResultType = (int)(isGreat ? CHolidayResultOfEnergy.Great_Success : CHolidayResultOfEnergy.Success);
        run.Log(CResearchLogCategory.ResearchHoliday, gains.Entry);
        Encounters.After(run, []);
        return new()
        {
            ResearchHolidayEnergyResultType = gains.Entry.ResearchHolidayResultType, ResearchRewardEventInfo = gains.Info,
            SupportEffectEventInfo = run.Announced,
        };
    }
}
