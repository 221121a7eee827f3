/*
 * Feeds gains of points to a StandardBattleIngameGaugeUpdateData and checks the gauges that it
 * passes to ActionGauge, one for each progress value from 0 to 1.
 */
using Pelso.Scene.StandardBattle.StandardBattleIngame;

namespace Pelso.Application.Tests.Fight;

public sealed class LevelGaugeTests
{
    /// <summary>Levels 3 to 6, the last being the highest.</summary>
    static readonly int[] Levels = [100, 250, 450, 700];

    /// <summary>
    /// Inside and width count from the threshold of the level reached: 300 points are 50 past 250,
    /// in a level 200 wide (450 - 250). Exactly 250 already belongs to level 4, with nothing
    /// inside.
    /// </summary>
    [Theory]
    [InlineData(200, 3, 100, 150)]
    [InlineData(250, 4, 0, 200)]
    [InlineData(300, 4, 50, 200)]
    [InlineData(550, 5, 100, 250)]
    public void A_gain_ends_on_the_level_that_its_points_reach(int after, int level, int inside, int width) =>
        Assert.Equal(new(inside, width, (float)inside / width, level, level != 3), Shown(Gain(150, after), 1)[0]);

    [Theory]
    [InlineData(700)]
    [InlineData(5000)]
    public void The_highest_level_is_a_full_gauge(int after) => Assert.Equal(new(0, 0, 1, 6, true), Shown(Gain(150, after), 1)[0]);

    [Fact]
    public void One_who_holds_the_highest_level_has_a_full_gauge_from_the_start() =>
        Assert.Equal(new(0, 0, 1, 6, false), Shown(new(6, 700, 720, [700]), 0)[0]);

    [Fact]
    public void Each_level_that_is_passed_is_told_once()
    {
        // The 31 steps run from 0 to 1 inclusive; 150 to 550 crosses 250 and 450, so just two of
        // them may count up.
        var shown = Shown(Gain(150, 550), [.. Enumerable.Range(0, 31).Select(static frame => frame / 30.0)]);
        Assert.Equal([4, 5], shown.Where(static step => step.IsCountUp).Select(static step => step.CountValue));
    }

    static StandardBattleIngameResult.ResultGaugeData Gain(int before, int after) => new(3, before, after, Levels);

    static List<StandardBattleIngameGauge> Shown(StandardBattleIngameResult.ResultGaugeData gain, params double[] progress)
    {
        List<StandardBattleIngameGauge> shown = [];
        Array.ForEach(progress, new StandardBattleIngameGaugeUpdateData(gain) { ActionGauge = shown.Add }.Update);
        return shown;
    }
}
