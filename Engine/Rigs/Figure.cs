using Pelso.Engine.Animation;
using Pelso.Engine.Drawing;

namespace Pelso.Engine.Rigs;

/// <summary>A rig's living figure in the world, in units of the rig around its object.</summary>
public sealed class Figure : WorldDrawn, IAnimated
{
    [Field(Optional = true)] Rig? _rig;
    /// <summary>The clip that plays whenever the figure appears.</summary>
    [Field] string _clip = "";

    RigPlayer? _player;

    public AnimationOrder AnimationOrder => AnimationOrder.Figures;

    /// <summary>None while there is no rig.</summary>
    public RigPlayer? Player => _player;

    public Rig? Rig
    {
        get => _rig;
        set
        {
            _rig = value;
            Renew();
        }
    }

    /// <summary>None when the rig has no such clip.</summary>
    public RigPlay? Play(string clip, bool loop)
    {
        var play = _player?.Play(0, clip, loop);
        if (play == null) Log.Warning($"{Object.Path}: no motion '{clip}'");
        return play;
    }

    public void Animate(float seconds)
    {
        if (_player == null) return;
        _player.Advance(seconds);
        _player.Solve(seconds);
        World.Touch();
    }

    protected override void OnCreated() => Renew();

    protected override void OnEnabled()
    {
        AnimationPhase.Join(this);
        if (_clip.Length > 0) Play(_clip, true);
    }

    protected override void OnDisabled() => AnimationPhase.Leave(this);
    protected override void OnDestroyed() => _player?.Dispose();

    protected internal override void Draw(Pen pen) => _player?.Draw(pen.Canvas, pen.Alpha * Color.Alpha / 255f);

    void Renew()
    {
        _player?.Dispose();
        _player = _rig == null ? null : new(_rig, Object.GetHashCode());
        World.Touch();
    }
}
