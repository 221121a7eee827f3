/*
 * Turns a progress into one picture of the gauge and hands it to ActionGauge, starting anew from
 * the points before the battle each time, so progress may also jump.
 */
namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>Runs a gain of points through the levels that it passes.</summary>
public sealed class StandardBattleIngameGaugeUpdateData(StandardBattleIngameResult.ResultGaugeData data)
{
    /// <summary>
    /// Remembered between calls, so that IsCountUp is true only in the picture where the level
    /// changes.
    /// </summary>
    int _shownLevel = data.DisplayNumber;

    public required Action<StandardBattleIngameGauge> ActionGauge { get; init; }

    /// <param name="progress">0 to 1</param>
    public void Update(double progress)
    {
        var (points, level, max) = (data.Current - data.Start + data.Add * progress, data.DisplayNumber, 0);
        // Each full width is taken off and raises the level: 150 points over widths of 100 and 200
        // leave 50 of 200 one level up, a fill of .25.
        foreach (var width in data.Thresholds)
        {
            if (points < width)
            {
                max = width;
                break;
            }
            (points, level) = (points - width, level + 1);
        }
        // A max of 0 means that the points have passed every width, so the gauge shows full.
        ActionGauge(max == 0 ? new(0, 0, 1, level, level != _shownLevel) : new((int)points, max, (float)(points / max), level, level != _shownLevel));
        _shownLevel = level;
    }

    public void Fix() => Update(1);
}
