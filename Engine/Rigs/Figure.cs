using Pelso.Engine.Animation;
using Pelso.Engine.Drawing;

namespace Pelso.Engine.Rigs;

/// <summary>
/// A rig's living figure in the world, in units of the rig around its object. A motion of an animator or timeline leads it
/// through one of its clips by setting the seconds of "Figure.clip.NAME".
/// </summary>
public sealed class Figure : WorldDrawn, IAnimated, IHasAnimatedValues
{
    const string Led = "clip.";

    /// <summary>How much shorter the sides of a soft one are drawn.</summary>
    const float Softness = 3;

    static int _made;

    [Field(Optional = true)] Rig? _rig;
    [Field] string _clip = "";
    /// <summary>Played once before the clip.</summary>
    [Field] string _entrance = "";
    /// <summary>Laid over the clip.</summary>
    [Field] string _face = "";

    /// <summary>See <see cref="RigPlayer.Visits"/>.</summary>
    [Field] float _visits = 1;

    /// <summary>Large and without fine lines, as a background out of focus is: it is drawn much smaller.</summary>
    [Field] bool _isSoft;

    RigPlayer? _player;
    SKColor _tint;

    /// <summary>Whenever a clip begins.</summary>
    public event Action<RigPlay>? Started;

    public AnimationOrder AnimationOrder => AnimationOrder.Figures;

    /// <summary>None while there is no rig.</summary>
    public RigPlayer? Player => _player;

    /// <summary>What it does from the start whenever it appears; without one it goes on with what it did.</summary>
    public string Clip { get => _clip; set => _clip = value; }

    public Rig? Rig
    {
        get => _rig;
        set
        {
            _rig = value;
            Renew();
        }
    }

    /// <summary>Lies over the whole figure as densely as it is opaque itself: a flash, or the dark.</summary>
    public SKColor Tint
    {
        get => _tint;
        set
        {
            _tint = value;
            World.Touch();
        }
    }

    public override SKRect? Extent => _player?.Bounds;

    /// <summary>For a clip that the rig lacks, the nearest one is played.</summary>
    /// <param name="fade">seconds in which the figure glides over from where it is</param>
    /// <returns>none only when there is no clip at all</returns>
    public RigPlay? Play(string clip, bool loop, int layer = 0, float fade = 0)
    {
        var play = _player?.Play(layer, clip, loop, fade);
        if (play == null)
        {
            if (_rig?.NearestClip(clip) is { } nearest) play = _player!.Play(layer, nearest.Name, loop, fade);
            Log.Warning($"{Object.Path}: no motion '{clip}', so '{play?.Clip.Name}' is played");
        }
        if (play != null) Started?.Invoke(play);
        return play;
    }

    /// <summary>It will soon be seen: its picture is unpacked beside the frames until then.</summary>
    public void PreparePicture()
    {
        if (_rig != null) Pixels.Prepare(_rig.Atlas);
    }

    /// <summary>The same for one that will be seen so small that it is drawn from a copy of half the size.</summary>
    public void PrepareSmall()
    {
        if (_rig != null) Pixels.PrepareHalf(_rig.Atlas);
    }

    public void Animate(float seconds)
    {
        // A cue may give the figure another rig.
        _player?.Advance(seconds);
        _player?.Solve(seconds);
        if (_player != null) World.Touch();
    }

    /// <summary>Shows it once more in the same picture, wherever the canvas has been moved from its place: as its shadow, or its lit edge.</summary>
    public void DrawAgain(Pen pen, float alpha, SKColor tint, RigFade? fade = null) => _player?.Draw(pen.Canvas, alpha, tint, fade);

    AnimatedValue? IHasAnimatedValues.FindValue(string name)
    {
        if (!name.StartsWith(Led, StringComparison.Ordinal)) return null;
        RigPlay? play = null;
        return AnimatedValue.Of(time =>
        {
            if (play is not { IsReplaced: false }) play = Play(name[Led.Length..], false);
            play?.IsHeld = true;
            play?.Seek(time);
        });
    }

    protected override void OnCreated() => Renew();

    protected override void OnEnabled()
    {
        AnimationPhase.Join(this);
        if (_clip.Length == 0) return;
        if (_entrance.Length == 0) Play(_clip, true);
        else Play(_entrance, false)?.Completed += _ => Play(_clip, true);
        if (_face.Length > 0) Play(_face, false, 1);
    }

    protected override void OnDisabled() => AnimationPhase.Leave(this);

    protected override void OnDestroyed() => _player?.Dispose();

    protected internal override void Draw(Pen pen)
    {
        if (_isSoft && Extent is { } extent) DrawCoarsely(pen, extent);
        else Show(pen);
    }

    void DrawCoarsely(Pen pen, SKRect extent) => pen.DrawCoarsely(extent, () =>
    {
        pen.Enter(Transform);
        Show(pen);
    }, times: Softness);

    void Show(Pen pen) => _player?.Draw(pen.Canvas, pen.Alpha * Color.Alpha / 255f, _tint);

    void Renew()
    {
        _player?.Dispose();
        _player = _rig == null ? null : new(_rig, ++_made) { Visits = _visits };
        World.Touch();
    }
}
