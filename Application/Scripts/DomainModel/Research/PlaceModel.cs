/*
 * Works out what a training at one place costs, how likely it is to succeed and which two colours
 * gain, from the place's own rows and the run's state handed in as arguments. Each calculation
 * starts from the growth row of the current place level, and the formulas for odds and bonuses sit
 * in PlaceTraining, Mood and SupportBond. No state of a run is kept here; ResearchPlaceModel
 * supplies the live values.
 */
using Pelso.Rules;
using Pelso.ServerData;

namespace Pelso.DomainModel;

/// <summary>A place of an area: what training there costs and gives. The server decides each outcome; these are the odds it keeps to.</summary>
public sealed class PlaceModel(
    MResearchPlace mResearchPlace, List<MResearchPlaceGrowth> mResearchPlaceGrowthList, DResearchPlaceBg dResearchPlaceBg, string name)
    : DomainModelBase<PlaceModel>
{
    public override long ID => ResearchPlaceId;
    public long ResearchPlaceId => mResearchPlace.ResearchPlaceId;
    public string Name => name;
    public CResearchPlace Place => (CResearchPlace)ResearchPlaceId;
    public CAttributeType AttributeType => mResearchPlace.Attribute.As<CAttributeType>();

    public string GetResearchIconPlace() => PelsoPathGetter.GetIconPlacePath(ResearchPlaceId);
    public string GetResearchAreaBgPath() => dResearchPlaceBg.BgPath;

    /// <summary>
    /// Takes the sum of the amulet's EnergyCostDown skills off the row's cost: a cost of 20 with
    /// skills of 3 and 2 gives 15.
    /// </summary>
    public int GetConsumeEnergy(ChaostoneModel amuletChaostone, int currentPlaceLevel) =>
        GrowthRow(currentPlaceLevel).EnergyCost - amuletChaostone.SumPartSkills(CResearchPartSkillEffectType.EnergyCostDown);

    /// <summary>
    /// Hands on the reduced energy cost, not the one in the row. The effects are summed as given,
    /// so the caller must already have narrowed them to those that count at this place.
    /// </summary>
    public int GetSuccessProbability(
        ChaostoneModel amuletChaostone, int currentEnergy, CResearchMentalType currentMental, int currentPlaceLevel,
        List<ISupportEffectInfoWithCardModel> supportEffectListForSuccessResearchProbabilityUp) =>
        PlaceTraining.SuccessProbability(
            GetConsumeEnergy(amuletChaostone, currentPlaceLevel), currentEnergy, currentMental,
            supportEffectListForSuccessResearchProbabilityUp.Sum(e => e.EffectValue));

    public ResearchResultPredication GetResearchResultPredication(
        ChaostoneModel amuletChaostoneModel, AreaModel selectedAreaModel, CResearchMentalType currentMentalType, int currentPlaceLevel,
        ResearchSupportCardModelCollection collaboratedCardCollection)
    {
        var growth = GrowthRow(currentPlaceLevel);
        var mood = Mood.GainBonus(currentMentalType);
        // Each collaborating card contributes, whether it matches the place or not; the match is
        // only one of the inputs to its bonus.
        var accompany = collaboratedCardCollection.Sum(c => PlaceTraining.AccompanyBonus(c.Rarity, c.CardLv, MatchesPlace(c)));
        // A card must be bonded and also match the place to count here. The same list goes out
        // with the result, so callers can tell which cards gave the bond bonus.
        var bonded = collaboratedCardCollection.FindAll(c => SupportBond.IsBonded(c.Bond) && MatchesPlace(c));
        var bonds = bonded.Sum(c => SupportBond.GainBonus(c.Rarity, c.Bond));
        var all = amuletChaostoneModel.SumPartSkills(CResearchPartSkillEffectType.EmotionBonusAll);

        // The accompany sum joins the base of each colour before the formula runs, and the
        // all-colour skill joins the colour's own: base 10 with accompany 4 goes in as 14, skills
        // 5 and 3 as 8.
        AttributeValue Gain(CAttributeType color, CResearchPartSkillEffectType skill, int baseGain) => new(color, PlaceTraining.Gain(
            baseGain + accompany, amuletChaostoneModel.SumPartSkills(skill) + all, selectedAreaModel.GetResearchAreaBonusValue(color), mood, bonds));

        // Colours with a base below 1 drop out before bonuses are added, so cards cannot bring in
        // a colour that the place does not train. Sorting is by final gain, so a colour with the
        // smaller base can still become the main one; equal gains keep the order red, blue,
        // yellow, green.
        var gains = new[]
        {
            (Color: CAttributeType.Red, Skill: CResearchPartSkillEffectType.EmotionBonusRed, Base: growth.Red),
            (Color: CAttributeType.Blue, Skill: CResearchPartSkillEffectType.EmotionBonusBlue, Base: growth.Blue),
            (Color: CAttributeType.Yellow, Skill: CResearchPartSkillEffectType.EmotionBonusYellow, Base: growth.Yellow),
            (Color: CAttributeType.Green, Skill: CResearchPartSkillEffectType.EmotionBonusGreen, Base: growth.Green),
        }.Where(g => g.Base >= 1).Select(g => Gain(g.Color, g.Skill, g.Base)).OrderByDescending(g => g.Value).ToList();
        // The result needs a main and a sub colour. If more than two remain, only the two largest
        // gains are reported.
        if (gains.Count < 2)
        {
            throw new InvalidOperationException($"MResearchPlaceGrowth names fewer than two colours for place {ResearchPlaceId}.");
        }
        return new ResearchResultPredication(
            GetConsumeEnergy(amuletChaostoneModel, currentPlaceLevel), gains[0], gains[1], collaboratedCardCollection, bonded);
    }

    /// <summary>
    /// One matching attribute out of the card's two is enough.
    /// </summary>
    bool MatchesPlace(ResearchSupportCardModel card) =>
        card.CardModel.AttributeType1 == AttributeType || card.CardModel.AttributeType2 == AttributeType;

    /// <summary>
    /// The level must match a row exactly; there is no fallback to a neighbouring level.
    /// </summary>
    MResearchPlaceGrowth GrowthRow(int level) =>
        mResearchPlaceGrowthList.Find(g => g.ResearchPlaceLv == level)
        ?? throw new InvalidOperationException($"MResearchPlaceGrowth has no row for place {ResearchPlaceId} at level {level}.");

    /// <param name="MainAttributeReward">The colour that gains most.</param>
    public sealed record ResearchResultPredication(
        int ConsumeEnergy, IAttributeValue MainAttributeReward, IAttributeValue SubAttributeReward,
        ResearchSupportCardModelCollection CollaboratedCardCollection, ResearchSupportCardModelCollection BondBonusCardCollection);
}

public sealed class PlaceModelCollection : DomainModelCollectionBase<PlaceModel, PlaceModelCollection>;

public static class PlaceModelCollectionUtil
{
    public static PlaceModelCollection ToCollection(this IEnumerable<PlaceModel> models) => [.. models];
}
