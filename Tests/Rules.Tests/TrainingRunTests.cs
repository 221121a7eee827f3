/*
 * Checks the arithmetic of training and requests against tables of worked cases. The calls are
 * static and take plain values, so a row holds all that its result depends on and the rows can run
 * in any order. Several tables sit on both sides of a threshold, where a change of rule shows
 * first.
 */
using System.ComponentModel;
using Pelso.Definitions;
using static Pelso.Definitions.CResearchMentalType;

namespace Pelso.Rules.Tests;

public class TrainingRunTests
{
    /// <summary>
    /// The level is one more than the full groups of three trainings and stops at five: 2 gives 1 +
    /// 0, 12 gives 1 + 4, and 40 still gives 5.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(2, 1)]
    [InlineData(3, 2)]
    [InlineData(12, 5)]
    [InlineData(40, 5)]
    public void A_place_rises_with_every_third_training(int trainings, int level) => Assert.Equal(level, PlaceTraining.Level(trainings));

    /// <summary>
    /// Effects are added as whole points: at energy 30 the normal chance is 52, and effects of 30
    /// make it 82. With no energy left the result is 1, not 0.
    /// </summary>
    [Theory]
    [InlineData(20, 60, Normal, 0, 100)]
    [InlineData(20, 55, Sluggish, 0, 95)]
    [InlineData(20, 30, Normal, 0, 52)]
    [InlineData(20, 30, Good, 0, 54)]
    [InlineData(20, 30, Normal, 30, 82)]
    [InlineData(20, 20, Normal, 0, 32)]
    [InlineData(20, 10, Normal, 0, 13)]
    [InlineData(20, 0, Normal, 0, 1)]
    [InlineData(30, 40, Normal, 0, 58)]
    public void Training_succeeds_less_often_when_tired(int cost, int energy, CResearchMentalType mood, int effects, int percent) =>
        Assert.Equal(percent, PlaceTraining.SuccessProbability(cost, energy, mood, effects));

    [Theory]
    [InlineData(CCardRarity.SSR, 80, true, 5)]
    [InlineData(CCardRarity.SSR, 120, false, 4)]
    [InlineData(CCardRarity.SR, 50, false, 1)]
    [InlineData(CCardRarity.R, 59, false, 0)]
    [InlineData(CCardRarity.R, 65, false, 1)]
    public void A_support_card_adds_by_rarity_level_and_colour(CCardRarity rarity, int level, bool matches, int bonus) =>
        Assert.Equal(bonus, PlaceTraining.AccompanyBonus(rarity, level, matches));

    /// <summary>
    /// The percentages multiply one after another and the fraction is dropped once, at the end: 16
    /// × 1.10 × 1.05 × 1.10 × 1.08 = 21.95 gives 21. Cutting after each factor would give 19, and
    /// 12 instead of 13 in the second row.
    /// </summary>
    [Theory]
    [InlineData(10, 10, 5, 10, 8, 21)]
    [InlineData(5, 0, 0, 10, 8, 13)]
    public void Gains_multiply_and_are_cut_once(int place, int skills, int area, int mood, int bond, int gain) =>
        Assert.Equal(gain, PlaceTraining.Gain(place + 6, skills, area, mood, bond));

    /// <summary>
    /// A second attribute of -1 means the area has one colour, which then gets 10; with two colours
    /// red gets 5.
    /// </summary>
    [Theory]
    [InlineData(-1, CAttributeType.Red, 10)]
    [InlineData((int)CAttributeType.Green, CAttributeType.Red, 5)]
    [InlineData((int)CAttributeType.Green, CAttributeType.Blue, 0)]
    public void An_area_favours_its_colours(int second, CAttributeType color, int bonus) =>
        Assert.Equal(bonus, PlaceTraining.AreaBonus(color, new() { Attribute1 = (int)CAttributeType.Red, Attribute2 = second }));

    [Theory]
    [InlineData(39, 0)]
    [InlineData(40, 5)]
    [InlineData(70, 8)]
    [InlineData(100, 10)]
    public void A_bond_helps_from_its_first_step_on(int bond, int percent)
    {
        Assert.Equal(percent, SupportBond.GainBonus(CCardRarity.SR, bond));
        // Being bonded and having a bonus must begin at the same value, 40.
        Assert.Equal(percent > 0, SupportBond.IsBonded(bond));
    }

    [Theory]
    [InlineData(CCardRarity.R, 4, 20)]
    [InlineData(CCardRarity.SR, 0, 20)]
    [InlineData(CCardRarity.SR, 2, 30)]
    [InlineData(CCardRarity.SSR, 4, 60)]
    public void A_card_brings_a_bond_along(CCardRarity rarity, int evolution, int bond) =>
        Assert.Equal(bond, SupportBond.AtStart(rarity, evolution));

    /// <summary>
    /// A side counts up to 100 percent and a side without demand is left out: 300 of 100 and 40 of
    /// 100 average 70. An average of 50 or less gives 0, while 51 stays 51. Low energy then takes
    /// points off, as in the first row, where 80 and 100 average 90 and energy 60 leaves 80.
    /// </summary>
    [Theory]
    [InlineData(300, 240, 200, 200, 60, Normal, 80)]
    [InlineData(300, 150, 200, 90, 60, Normal, 0)]
    [InlineData(100, 300, 100, 40, 80, Normal, 70)]
    [InlineData(120, 120, 0, 0, 19, Normal, 0)]
    [InlineData(100, 51, 0, 0, 80, Normal, 51)]
    [InlineData(100, 50, 0, 0, 80, Normal, 0)]
    [InlineData(100, 51, 0, 0, 29, Sluggish, 6)]
    [InlineData(100, 100, 0, 0, 30, Normal, 70)]
    [InlineData(100, 100, 0, 0, 55, Normal, 90)]
    [InlineData(100, 100, 0, 0, 80, Excellent, 100)]
    [InlineData(0, 900, 0, 900, 100, Excellent, 0)]
    public void A_request_succeeds_as_far_as_its_demands_are_met(
        int mainDemand, int main, int subDemand, int sub, int energy, CResearchMentalType mood, int percent) =>
        Assert.Equal(percent, RequestChance.SuccessProbability((mainDemand, main), (subDemand, sub), energy, mood));

    [Fact]
    public void An_unknown_mood_is_named_as_the_caller_named_it()
    {
        // The name of this local is part of the test: the exception must carry the caller's
        // expression, so renaming it means changing the expected text too.
        var currentMental = (CResearchMentalType)9;
        var error = Assert.Throws<InvalidEnumArgumentException>(() => PlaceTraining.SuccessProbability(20, 60, currentMental, 0));
        Assert.Equal("currentMental", error.ParamName);
    }
}
