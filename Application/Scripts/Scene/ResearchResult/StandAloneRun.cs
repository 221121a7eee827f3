/*
 * Plays a run by requests alone until it reaches its result, so that the result screen has
 * something to show. Play restores RP if needed, starts a run with a fixed deck, and repeats Step
 * until the state is Result. Step picks the request that fits the run's current state.
 */
using Pelso.SystemManager.HttpRequest.Research;
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.ResearchResult;

/// <summary>For developers who open the result without a run: rests through a whole one, up to its result.</summary>
static class StandAloneRun
{
    const int DeckNo = 6;
    const long RecoveryItem = 1;

    public static async Task Play(CancellationToken token)
    {
        // One item is used, and only when the RP would not cover the start.
        if (DomainModelManager.GetUserStatusModel().RP < CResearchConsumeRP.ResearchConsumeRP) await APIRecoveryRPItem.Request(RecoveryItem, 1, token);
        // Main card 4, support cards 8, 12, 16 and 20, stone 1, and -1 for no borrowed card; the
        // account has to own these. The loop below reads the state from this same object, so it
        // ends only because the requests update it in place.
        var run = (await APIResearchStart.Request(CResearchArea.Education_Area, DeckNo, "デッキ1", 4, 8, 12, 16, 20, 1, -1, token)).ResearchModel;
        while (run.CurrentResearchState != CResearchState.Result) await Step(run, token);
    }

    /// <summary>
    /// The first matching arm wins: an episode of a category not named goes to the general request,
    /// and a state not named rests for the turn. Episodes are always answered with the first
    /// choice.
    /// </summary>
    static Task Step(ResearchModel run, CancellationToken token) => (run.CurrentResearchState, run.CurrentEpCategory) switch
    {
        (CResearchState.TurnStart, _) => APIResearchTurnStart.Request(token),
        (CResearchState.TargetCheck, _) => APIResearchTargetCheck.Request(token),
        (CResearchState.Quarvel, _) => APIResearchQuarvel.Request(token),
        (CResearchState.Battle, _) => APIResearchBattle.Request(token),
        (CResearchState.Ep, CEpCategory.CharaEp) => APIReadCharaEp.Request(run.CurrentEpId, EpChoiceType.Choice_1, false, false, token),
        (CResearchState.Ep, CEpCategory.SupportEp) => APIReadSupportEp.Request(run.CurrentEpId, EpChoiceType.Choice_1, false, false, token),
        (CResearchState.Ep, CEpCategory.AreaEp) => APIReadAreaEp.Request(run.CurrentEpId, EpChoiceType.Choice_1, false, false, token),
        (CResearchState.Ep, _) => APIReadResearchEp.Request(run.CurrentEpId, EpChoiceType.Choice_1, false, false, token),
        _ => APIResearchHoliday.Request(token),
    };
}
