/*
 * Moves a run from one state to the next around the player's command. Begin opens a turn, or a new
 * part, and leaves the run in Command, where Training takes it up. End closes the turn and chooses
 * between another turn, the target check and the last episode. Begin and CheckTarget first let
 * PassEncounter close a chance episode that is still open, since only then is the run in the state
 * they require.
 */
using Api.App.Classes.Research;

namespace Pelso.Server.Runs;

/// <summary>What comes before and after the player's command.</summary>
static class Turns
{
    public static TurnStartResponse Begin(Visit visit, TurnStartRequest request)
    {
        var run = PassEncounter(new Run(visit).In(request.ResearchPart, request.ResearchTurn)).At(CResearchState.TurnStart);
        var row = run.Row;
        // Part 0 is the run before its first part, so it goes straight to turn 1 of part 1. Later
        // parts open the same way after a last turn.
        if (row.ResearchPart == (int)CResearchPart.Part0 || run.IsLastTurnOfPart) BeginPart(run);
        else row.ResearchTurn++;
        row.Energy = Math.Min(row.Energy + CResearchEnergy.TurnStartRecovery, CResearchEnergy.StartEnergy);
        foreach (var supporter in run.Supporters) supporter.Wander(run.Places);
        run.Fire(CSupportEffectType.ResearchSuccessProbabilityBonus);
        run.Fire(CSupportEffectType.RequestTargetPtBonus);
        run.State = CResearchState.Command;

        var active = visit.Rows<UResearchActivatedSupportEffect>();
        // The rows of the turn before must go first, or Training.Chance would still count their
        // effects. Both kinds fired above are saved, and Training picks out its own by type.
        active.Clear();
        active.Put(run.Announced.Select(static fired =>
            new UResearchActivatedSupportEffect { SupportCardId = fired.SupportCardId, SupportEffectId = fired.SupportEffectId }));
        return new() { SupportEffectEventInfo = run.Announced, UResearchActivatedSupportEffect = [.. active] };
    }

    public static void End(Run run)
    {
        // The target check follows the last turn of a part except the final one, which leads to an
        // episode instead.
        if (!run.IsLastTurnOfPart) run.State = CResearchState.TurnStart;
        else if (run.Row.ResearchPart < CResearchPartMax.ResearchPartMax) run.State = CResearchState.TargetCheck;
        else run.OfferOwnEpisode(3);
    }

    /// <summary>A chance episode that the device goes past without reporting it gives nothing, and does not hold the run up.</summary>
    public static Run PassEncounter(Run run)
    {
        // Episodes of other categories leave the run in Ep, so the callers' At then meets that
        // state.
        if (run.State == CResearchState.Ep && (CEpCategory)run.Row.EpCategory is CEpCategory.CharaEp or CEpCategory.SupportEp or CEpCategory.AreaEp) End(run);
        return run;
    }

    public static TargetCheckResponse CheckTarget(Visit visit, TargetCheckRequest request)
    {
        var run = PassEncounter(new Run(visit).In(request.ResearchPart, request.ResearchTurn)).At(CResearchState.TargetCheck);
        var gains = new Gains(run);
        // The better of the card's two colours decides, and reaching the mark exactly is enough.
        // The reward goes to all of Run.Colours.
        var isMet = Math.Max(run[(CAttributeType)run.Card.Attribute1], run[(CAttributeType)run.Card.Attribute2]) >= CTargetCheckCondition.TargetCheckCondition;
        if (isMet)
            foreach (var colour in Run.Colours) gains.Colour(colour, CTargetCheckReward.TargetCheckReward);
        gains.Entry.TargetCheckResultType = (int)(isMet ? CResearchTargetCheckResultType.Success : CResearchTargetCheckResultType.Failure);
        run.Log(CResearchLogCategory.TargetChek, gains.Entry);
        run.OfferOwnEpisode(2);
        return new() { TargetCheckResultType = gains.Entry.TargetCheckResultType, ResearchRewardEventInfo = gains.Info };
    }

    /// <summary>
    /// The part is advanced before the gains and logs, so what follows already sees the new part.
    /// The stone's inheritance is given again at each part.
    /// </summary>
    static void BeginPart(Run run)
    {
        (run.Row.ResearchPart, run.Row.ResearchTurn) = (run.Row.ResearchPart + 1, 1);
        var gains = new Gains(run);
        gains.Colour((CAttributeType)run.Stone.InheritanceAttribute, run.Stone.InheritanceValue);
        run.Log(CResearchLogCategory.PartStart, gains.Entry);
        foreach (var skill in run.PartSkills) run.Log(CResearchLogCategory.ResearchPartSkill, new() { ResearchPartSkillId = skill.ResearchPartSkillId });
    }
}
