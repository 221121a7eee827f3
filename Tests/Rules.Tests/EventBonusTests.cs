/*
 * Checks how event bonuses are shared among the stones of a deck when cards repeat or are on loan,
 * and where totals are capped.
 */
using static Pelso.Rules.EventDeckBonus;

namespace Pelso.Rules.Tests;

public sealed class EventBonusTests
{
    /// <summary>
    /// Card 1 gives its 40 to the first stone, so the second keeps just the 10 of card 3.
    /// </summary>
    [Fact]
    public void A_card_counts_for_the_first_stone_that_carries_it() =>
        Assert.Equal([60, 10], Shares([new([1, 2], null, [(1, 40), (2, 20)]), new([1, 3], null, [(1, 80), (3, 10)])]));

    /// <summary>
    /// Equal classes leave the bonus with the earlier slot.
    /// </summary>
    [Theory]
    [InlineData(1, 3, 0, 20), InlineData(3, 1, 40, 0), InlineData(2, 2, 40, 0)]
    public void Of_the_loans_only_that_of_the_highest_class_counts(int firstClass, int secondClass, int first, int second) =>
        Assert.Equal([first, second], Shares([new([], (1, firstClass), [(1, 40)]), new([], (2, secondClass), [(2, 20)])]));

    [Fact]
    public void A_loan_gives_way_to_an_own_copy_in_a_later_slot() => Assert.Equal([0, 80], Shares([new([], (1, 1), [(1, 40)]), new([1], null, [(1, 80)])]));

    [Fact]
    public void Totals_stop_at_their_caps()
    {
        Assert.Equal(500, Total([300, 300]));
        // 520 and 21 are cut to 500 and 20, while 14 stays below its cap.
        Assert.Equal(new(500, 20, 14), new EventWorth(480, 19, 13).Plus(new(40, 2, 1)));
    }
}
