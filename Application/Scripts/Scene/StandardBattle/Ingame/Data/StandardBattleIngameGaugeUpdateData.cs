namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>One picture of a level gauge.</summary>
/// <param name="Current">points inside the level, whose width is <paramref name="Max"/></param>
/// <param name="IsCountUp">the level is another than in the picture before</param>
public readonly record struct StandardBattleIngameGauge(int Current, int Max, float Fill, int CountValue, bool IsCountUp);

/// <summary>Runs a gain of points through the levels that it passes.</summary>
public sealed class StandardBattleIngameGaugeUpdateData(StandardBattleIngameResult.ResultGaugeData data)
{
    int _shownLevel = data.DisplayNumber;

    /// <param name="progress">0 to 1</param>
    public StandardBattleIngameGauge Update(double progress)
    {
        var (points, level) = (data.Current - data.Start + data.Add * progress, data.DisplayNumber);
        foreach (var width in data.Thresholds)
        {
            if (points < width) return Show((int)points, width, (float)(points / width), level);
            (points, level) = (points - width, level + 1);
        }
        return Show(0, 0, 1, level);
    }

    StandardBattleIngameGauge Show(int current, int max, float fill, int level)
    {
        var gauge = new StandardBattleIngameGauge(current, max, fill, level, level != _shownLevel);
        _shownLevel = level;
        return gauge;
    }
}
