/*
 * Checks the level gauge of the result by feeding GaugeData a gain in points, driving it with
 * Update and Fix, and reading the steps it reports through its callback.
 */
using Pelso.Scene.ResearchResult;
using static Pelso.Scene.ResearchResult.ResearchResultLevelRankAddData;

namespace Pelso.Application.Tests.Finale;

public sealed class GaugeTests
{
    /// <summary>
    /// The gauge starts at 1250 in level 10, which spans 1000 to 1400. Levels passed in between
    /// share the gap evenly: from 1400 to 2800 gives 700 twice, and to 2801 gives 700 and 701. A
    /// last level without width must still keep its fill within 0 and 1.
    /// </summary>
    [Theory]
    [InlineData(1300, 10, 1000, 1400, new[] { 400 })]
    [InlineData(1500, 11, 1400, 2000, new[] { 400, 600 })]
    [InlineData(3150, 13, 2800, 3400, new[] { 400, 700, 700, 600 })]
    [InlineData(3400, 13, 2801, 3401, new[] { 400, 700, 701, 600 })]
    [InlineData(2100, 12, 2000, 2000, new[] { 400, 600, 0 })]
    public void A_gauge_passes_each_level_once_and_ends_where_the_server_has_put_it(int points, int level, int start, int next, int[] widths)
    {
        var gain = new AddData(new(1250, 10, 1000, 1400), new(points, level, start, next));
        var shown = new List<ResearchResultGauge>();
        var gauge = new GaugeData(gain, shown.Add);
        for (var frame = 0; frame <= 60; frame++) gauge.Update(frame / 60.0);
        gauge.Fix();
        Assert.Equal(widths, gain.Thresholds);
        Assert.Equal(new(250, 400, 10), shown[0]);
        Assert.Equal(new(points - start, next - start, level), shown[^1]);
        Assert.Equal(shown[^1], shown[^2] with { IsCountUp = false });
        Assert.Equal(level - 10, shown.Count(static step => step.IsCountUp));
        Assert.All(shown, static step => Assert.InRange(step.Fill, 0, 1));
    }

    [Fact]
    public void A_gauge_that_is_cut_short_still_cheers_for_the_levels_that_it_has_left()
    {
        ResearchResultGauge last = default;
        var gauge = new GaugeData(new(new(150, 5, 100, 200), new(350, 7, 320, 620)), step => last = step);
        gauge.Update(.25);
        // Fix jumps to 350 - 320 = 30 of 300 and still reports a count-up, as level 7 was not
        // reached yet.
        gauge.Fix();
        Assert.Equal(new(30, 300, 7, true), last);
    }
}
