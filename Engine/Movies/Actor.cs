using Pelso.Engine.Animation;
using Pelso.Engine.Drawing;
using Pelso.Engine.Interface;
using Pelso.Engine.Rigs;

namespace Pelso.Engine.Movies;

/// <summary>A figure that plays its part among the pictures of a canvas, around the pivot of its rectangle.</summary>
public sealed class Actor : Graphic, IAnimated
{
    [Field] Rig _rig = null!;
    /// <summary>What it does each time it appears, and the face that it makes.</summary>
    [Field] string _clip = "";
    [Field] string _face = "";
    [Field] bool _loop;
    [Field] float _light;

    RigPlayer? _player;
    RigPlay? _play;

    internal override SKImage? Picture => _rig.Atlas;

    public AnimationOrder AnimationOrder => AnimationOrder.Figures;

    /// <summary>How much of the figure is light instead of its own colours, 0 to 1.</summary>
    public float Light
    {
        get => _light;
        set
        {
            _light = value;
            World.Touch();
        }
    }

    public string Face
    {
        get => _face;
        set
        {
            if (_face == value) return;
            _face = value;
            if (_play != null) Play(1, value);
        }
    }

    public void Animate(float seconds)
    {
        if (_loop && _play is { Progress: >= 1 }) _play = Play(0, _clip);
        _player!.Advance(seconds);
        _player.Solve(seconds);
        World.Touch();
    }

    protected override void OnCreated() => _player = new RigPlayer(_rig, Object.Name.Length);

    protected override void OnEnabled()
    {
        AnimationPhase.Join(this);
        _play = Play(0, _clip);
        Play(1, _face);
        Animate(0);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        AnimationPhase.Leave(this);
    }

    protected override void OnDestroyed() => _player?.Dispose();

    protected internal override void Draw(Pen pen)
    {
        if (_light <= 0)
        {
            _player!.Draw(pen.Canvas, pen.Alpha * Color.Alpha / 255f);
            return;
        }
        // Its lines glow in the colour, and what is bright is white. A clear place stays clear.
        const float glow = .66f, red = .45f, green = .89f, blue = .16f;
        var (light, own) = (Math.Min(1, _light), 1 - Math.Min(1, _light));
        float[] matrix =
        [
            own + light * red, light * green, light * blue, 0, Color.Red / 255f * glow * light,
            light * red, own + light * green, light * blue, 0, Color.Green / 255f * glow * light,
            light * red, light * green, own + light * blue, 0, Color.Blue / 255f * glow * light,
            0, 0, 0, pen.Alpha * Color.Alpha / 255f, 0,
        ];
        using var filter = SKColorFilter.CreateColorMatrix(matrix);
        using var paint = new SKPaint { ColorFilter = filter };
        pen.Canvas.SaveLayer(_player!.Bounds, paint);
        _player.Draw(pen.Canvas);
        pen.Canvas.Restore();
    }

    RigPlay? Play(int layer, string clip)
    {
        var play = _player!.Play(layer, clip, false);
        if (play == null && clip.Length > 0) Log.Warning($"{Object.Path}: no motion '{clip}'");
        return play;
    }
}
