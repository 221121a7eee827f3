/*
 * Carries out one training command: it rolls for success, gives colours, takes energy and passes
 * the turn on. The constructor settles the growth row and who is present before anything changes.
 * Train then predicts the gains, rolls, and scales the prediction by the percent that Succeed or a
 * failure yields. Supporters' effects come in at two points: those saved by Turns.Begin raise the
 * chance, those fired in Succeed raise the percent.
 */
using Api.App.Classes.Research;

namespace Pelso.Server.Runs;

/// <summary>A turn spent at a place. A plain success gives what the device has predicted; whatever comes on top is announced.</summary>
sealed class Training
{
    const int BondOfATraining = 5, MoodDropChance = 30, PerMille = 1000;

    readonly Run _run;
    readonly MResearchPlace _place;
    readonly UResearchResearchPlace _visits;
    readonly MResearchPlaceGrowth _growth;
    readonly Supporter[] _present, _bonded;

    Training(Run run, long placeId)
    {
        (_run, _visits, _place) = (run, run.Visit.Rows<UResearchResearchPlace>().Need(placeId), run.Visit.Master<MResearchPlace>(placeId));
        // Level reads _visits and IsBondedAt gets _place, so both are set before this. The row
        // stays that of the level before the training, even when Succeed raises the count.
        _growth = run.Visit.Masters<MResearchPlaceGrowth>().First(row => row.ResearchPlaceId == placeId && row.ResearchPlaceLv == Level);
        _present = Array.FindAll(run.Supporters, supporter => supporter.PlaceId == placeId);
        _bonded = Array.FindAll(_present, supporter => supporter.IsBondedAt(_place));
    }

    int Level => PlaceTraining.Level(_visits.ResearchCount);
    int Cost => _growth.EnergyCost - _run.PartSkill(CResearchPartSkillEffectType.EnergyCostDown);

    /// <summary>
    /// Counts effects that were saved at the turn's start instead of rolling for them again, and
    /// only those of cards at this place.
    /// </summary>
    int Chance => PlaceTraining.SuccessProbability(Cost, _run.Row.Energy, _run.Mood,
        _run.Effects(CSupportEffectType.ResearchSuccessProbabilityBonus, _present)
            .Where(effect => _run.Visit.Rows<UResearchActivatedSupportEffect>().Has((effect.CardId, effect.Id))).Sum(static effect => effect.Value));

    /// <summary>
    /// The end is exclusive: beginning at turn 5 and lasting 3 turns, it would hold at 5, 6 and 7
    /// but not at 8.
    /// </summary>
    bool IsInBonusZone => _run.Row.ResearchPart == (int)CResearchPart.Part2
        && _run.Row.ResearchTurn - CResearchEfficiencyUp.IncidenceTurn is >= 0 and < CResearchEfficiencyUp.ContinuationTurn;

    public static ResearchAreaResponse Train(Visit visit, ResearchAreaRequest request) =>
        new Training(new Run(visit).In(request.ResearchPart, request.ResearchTurn).At(CResearchState.Command), request.ResearchPlaceId).Train();

    ResearchAreaResponse Train()
    {
        // Predict and Level must be read before Succeed, which raises the bonds and the visit
        // count; read later, they would no longer show the state the training began with.
        var (gains, predicted, level) = (new Gains(_run), Predict(), Level);
        var isSuccess = _run.Random.Hits(Chance);
        var (result, percent) = isSuccess ? Succeed() : (CResearchAreaResultType.Failure, 50);
        // Energy is taken on a failure too, and only after Chance has read what was left.
        gains.Energy(-Cost);
        // Integer division drops the rest: a gain of 15 gives 7 on a failure and 18 at 120
        // percent.
        foreach (var (colour, gain) in predicted) gains.Colour(colour, gain * percent / 100);
        if (!isSuccess && _run.Random.Hits(MoodDropChance)) gains.Mood(CResearchMentalChangeType.DepressioneOneStep);

        (gains.Entry.ResearchPlaceId, gains.Entry.ResearchAreaResultType) = (_place.ResearchPlaceId, (int)result);
        gains.Entry.IsResearchPlaceLvUp = Level > level;
        _run.Log(CResearchLogCategory.ResearchArea, gains.Entry);
        // A failure ends the turn at once, while after a success Encounters.After decides how it
        // goes on.
        if (isSuccess) Encounters.After(_run, _present, isAtPlace: true);
        else Turns.End(_run);
        return new()
        {
            ResearchAreaResultType = (int)result, ItemDropType = isSuccess ? Finds.Search(_run) : 0,
            ResearchRewardEventInfo = gains.Info, SupportEffectEventInfo = _run.Announced,
        };
    }

    List<(CAttributeType Colour, int Gain)> Predict()
    {
        var accompany = _present.Sum(supporter => PlaceTraining.AccompanyBonus(supporter.Rarity, supporter.CardLv, supporter.Matches(_place)));
        var bonds = _bonded.Sum(static supporter => SupportBond.GainBonus(supporter.Rarity, supporter.Bond));
        // A colour in which the place itself gives less than 1 is left out, however many
        // supporters are there. Otherwise their bonus joins the base: 10 of its own and 4 from
        // company enter Gain as 14. The cast below relies on a colour and its skill type sharing a
        // number.
        return
        [
            .. from colour in Run.Colours
               let own = colour.Among(_growth.Red, _growth.Blue, _growth.Yellow, _growth.Green)
               where own >= 1
               let skills = _run.PartSkill((CResearchPartSkillEffectType)colour) + _run.PartSkill(CResearchPartSkillEffectType.EmotionBonusAll)
               let area = PlaceTraining.AreaBonus(colour, _run.Area)
               select (colour, PlaceTraining.Gain(own + accompany, skills, area, Mood.GainBonus(_run.Mood), bonds)),
        ];
    }

    /// <returns>with the percent of the prediction that is gained</returns>
    (CResearchAreaResultType, int) Succeed()
    {
        // Counted out of 1000, so an effect in percent is multiplied by 10. The bonus zone doubles
        // the base rate alone: a base of 50 and an effect of 5 make 100 + 50 = 150.
        var chance = CResearchAreaGreatSuccessProbability.GreatSuccessProbability * (IsInBonusZone ? 2 : 1)
            + _run.Fire(CSupportEffectType.ResearchGreatSuccessProbabilityBonus, _present) * PerMille / 100;
        var isGreat = _run.Random.Hits(chance, PerMille);
        var percent = 100 + _run.Fire(CSupportEffectType.AttributeBonus, _present) + _run.Fire(CSupportEffectType.ResearchBondAttributeBonus, _bonded);
        if (isGreat)
            percent += CResearchAreaGreatSuccessProbability.GreatSuccessBonus / 100
                + _run.Fire(CSupportEffectType.ResearchGreatSuccessAttributeBonus, _present);
        _visits.ResearchCount++;
        // _bonded was settled earlier, so a bond that grows strong enough here counts only from
        // the next training.
        foreach (var supporter in _present) supporter.Bond += BondOfATraining;
        return (_bonded.Length > 0
            ? isGreat ? CResearchAreaResultType.BondGreatSuccess : CResearchAreaResultType.BondSuccess
            : isGreat ? CResearchAreaResultType.GreatSuccess : CResearchAreaResultType.Success, percent);
    }
}
