namespace Pelso.Scene.ResearchBattle;

/// <summary>Says which tracks of a timeline, counted from 1, act on its node.</summary>
public class ResearchBattleQuarvelEffectPlayableBind : Component
{
    /// <summary>Tracks that play motions, and tracks that show and hide the node.</summary>
    [Field] int[] _moves = [], _shows = [];
    [Field] bool _isSignalReciver;

    public bool IsSignalReciver => _isSignalReciver;

    /// <summary>It sits on the hero, whose own motion takes the place of the timeline's.</summary>
    public bool IsLive2D { get; private set; }

    public IEnumerable<Bind> BindList => [.. _moves.Select(static index => new Bind(index, false)), .. _shows.Select(static index => new Bind(index, true))];

    public bool IsTypeObject(int index) => _shows.Contains(index);

    public virtual void InitilizeLive2DObject() => SetLive2DAnimator(1, 4);

    protected void SetLive2DAnimator(int move, int show) => (IsLive2D, _moves, _shows) = (true, [move], [show]);

    public readonly record struct Bind(int Index, bool IsTypeObject);
}
