/*
 * Checks the level cap of a card and the colour values it gains by level, given as fixed tables.
 */
using Pelso.Definitions;

namespace Pelso.Rules.Tests;

public class CardGrowthTests
{
    /// <summary>
    /// The SSR rows show five levels a step: 80 at 0 and 75 at -1, so a negative count lowers the
    /// cap.
    /// </summary>
    [Theory]
    [InlineData(CCardRarity.R, 4, 60)]
    [InlineData(CCardRarity.SR, 2, 70)]
    [InlineData(CCardRarity.SSR, 0, 80)]
    [InlineData(CCardRarity.SSR, -1, 75)]
    public void Limit_breaks_raise_the_level_cap(CCardRarity rarity, int evolution, int cap) =>
        Assert.Equal(cap, CardGrowth.LevelCap(rarity, evolution));

    [Theory]
    [InlineData(1, 0, 0, 0, 0)]
    [InlineData(50, 91, 84, 83, 78)]
    [InlineData(100, 191, 170, 167, 152)]
    public void An_SSR_card_of_red_and_blue_with_a_red_and_yellow_character_grows(int level, int red, int blue, int yellow, int green)
    {
        // The weights of card and character are added before the gain is worked out. Red is in
        // both pairs and grows most, green is in neither and grows least, and level 1 gains
        // nothing.
        int Gain(CAttributeType color) => CardGrowth.ColorGain(
            CardGrowth.TotalGain(CCardRarity.SSR, level),
            CardGrowth.CardWeight(color, CAttributeType.Red, CAttributeType.Blue)
                + CardGrowth.CharaWeight(color, CAttributeType.Red, CAttributeType.Yellow));

        Assert.Equal(
            (red, blue, yellow, green),
            (Gain(CAttributeType.Red), Gain(CAttributeType.Blue), Gain(CAttributeType.Yellow), Gain(CAttributeType.Green)));
    }
}
