using static Pelso.Rules.EventDeckBonus;

namespace Pelso.Rules.Tests;

public sealed class EventBonusTests
{
    [Fact]
    public void ACardCountsForTheFirstStoneThatCarriesIt() =>
        Assert.Equal([60, 10], Shares([new([1, 2], null, [(1, 40), (2, 20)]), new([1, 3], null, [(1, 80), (3, 10)])]));

    [Theory]
    [InlineData(1, 3, 0, 20), InlineData(3, 1, 40, 0), InlineData(2, 2, 40, 0)]
    public void OfTheLoansOnlyThatOfTheHighestClassCounts(int firstClass, int secondClass, int first, int second) =>
        Assert.Equal([first, second], Shares([new([], (1, firstClass), [(1, 40)]), new([], (2, secondClass), [(2, 20)])]));

    [Fact]
    public void ALoanGivesWayToAnOwnCopyInALaterSlot() => Assert.Equal([0, 80], Shares([new([], (1, 1), [(1, 40)]), new([1], null, [(1, 80)])]));

    [Fact]
    public void TotalsStopAtTheirCaps()
    {
        Assert.Equal(500, Total([300, 300]));
        Assert.Equal(new(500, 20, 14), new EventWorth(480, 19, 13).Plus(new(40, 2, 1)));
    }
}
