namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Downloads;

public interface IDownloadSpeed
{
    double Bps { get; }

    /// <summary>From 1, a trickle, to 5; 0 when nothing has come for a while.</summary>
    int Level { get; }
}

/// <summary>How fast bytes come, measured anew five times a second.</summary>
public sealed class DownloadSpeed : IDownloadSpeed
{
    const double IntervalResetTimer = .2, ZeroSpeedTimerDef = 2;

    static readonly ulong[] SpeedLevels = [3276, 5120, 9830, 26214];

    double _timer, _idle;
    ulong _downloaded, _finishedBefore;

    public double Bps { get; private set; }
    public int Level { get; private set; }

    public void Update(ulong finished, ulong remaining, double seconds)
    {
        // Finished files leave the sum, so it may also fall.
        var grown = finished > _finishedBefore ? finished - _finishedBefore : 0;
        (_finishedBefore, _downloaded, _timer, _idle) = (finished, _downloaded + grown, _timer + seconds, grown > 0 ? 0 : _idle + seconds);
        if (_timer >= IntervalResetTimer)
        {
            Bps = _downloaded / _timer * 8;
            Level = Array.FindIndex(SpeedLevels, limit => remaining > limit && _downloaded < limit) is >= 0 and var slow ? slow + 1 : 5;
            (_timer, _downloaded) = (0, 0);
        }
        if (_idle >= ZeroSpeedTimerDef) Level = 0;
    }
}
