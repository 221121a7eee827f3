namespace Pelso.Scene.ResearchResult;

/// <summary>Counts one gauge through its levels, at most one a frame.</summary>
public sealed class GaugeData(ResearchResultLevelRankAddData.AddData gain, Action<ResearchResultGauge> actionGauge)
{
    readonly List<int> _thresholds = gain.Thresholds;
    int _thresholdIndex, _passed;

    public bool IsDefaultGaugeMax => gain.IsMax;

    /// <param name="share">of the gain, from 0 to 1</param>
    public void Update(double share)
    {
        var points = ResearchResultGauge.Of(gain.Before).Current + (int)(gain.Add * share);
        var isCountUp = _thresholdIndex + 1 < _thresholds.Count && points - _passed >= _thresholds[_thresholdIndex];
        if (isCountUp) _passed += _thresholds[_thresholdIndex++];
        actionGauge(new(points - _passed, _thresholds[_thresholdIndex], gain.Before.LevelRank + _thresholdIndex, isCountUp));
    }

    /// <summary>Ends on what the server has said, however far it has come.</summary>
    public void Fix() => actionGauge(ResearchResultGauge.Of(gain.After) with { IsCountUp = gain.Before.LevelRank + _thresholdIndex < gain.After.LevelRank });
}
