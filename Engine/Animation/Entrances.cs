namespace Pelso.Engine.Animation;

/// <summary>The moments at which a motion shows something. What is drawn from then on is made ready beside the frames before.</summary>
sealed class Entrances
{
    /// <summary>In seconds.</summary>
    public const double Ahead = 1;

    readonly List<(double Time, SceneObject Shown)> _coming = [];
    double _foreseen = double.NegativeInfinity;

    public void Add(SceneObject shown, IEnumerable<double> times)
    {
        foreach (var time in times) _coming.Add((time, shown));
    }

    /// <summary>The motion begins anew.</summary>
    public void Reset() => _foreseen = double.NegativeInfinity;

    /// <param name="prepare">what is told all that comes within a second, once each</param>
    public void After(double time, Action<SceneObject> prepare)
    {
        // It may have jumped ahead, or back.
        var from = time + Ahead < _foreseen ? time : Math.Max(time, _foreseen);
        _foreseen = time + Ahead;
        foreach (var (at, shown) in _coming)
            if (at > from && at <= _foreseen) prepare(shown);
    }
}
