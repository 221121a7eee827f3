using System.Numerics;
using System.Xml.Linq;
using Pelso.Engine.Drawing;
using Pelso.Engine.Interface;
using Pelso.Engine.Templates;

namespace Pelso.Engine.Animation;

public enum ParticleEnd { Nothing, Hide, Destroy }

/// <summary>
/// Throws many small pictures that fly, turn and fade. Ranges are written "from,to". <c>over set="size" keys="0:1 1:0"</c>
/// elements (size, alpha or color) shape a particle over its life, whose time runs from 0 to 1.
/// </summary>
public sealed class Particles : WorldDrawn, IAnimated, ITemplateContent
{
    const float LongestStep = .05f;
    static int _made;

    [Field] Sprite _sprite = null!;
    /// <summary>Particles a second.</summary>
    [Field] float _rate;
    /// <summary>Particles at the start of each round.</summary>
    [Field] int _burst;
    [Field] float _duration = 1;
    [Field] bool _loop;
    /// <summary>Starts as if it had flown for a round already.</summary>
    [Field] bool _prewarm;
    [Field] bool _playsOnShow = true;
    [Field] ParticleEnd _atEnd;
    [Field] Vector2 _life = Vector2.One;
    [Field] Vector2 _speed = new(50, 100);
    /// <summary>Degrees from the right, against the clock.</summary>
    [Field] Vector2 _direction = new(0, 360);
    [Field] Vector2 _size = new(20, 20);
    /// <summary>Degrees at birth, and degrees a second.</summary>
    [Field] Vector2 _angle;
    [Field] Vector2 _spin;
    [Field] Vector2 _gravity;
    /// <summary>Share of the speed that is lost each second.</summary>
    [Field] float _drag;
    /// <summary>Half width and half height of the field where they are born.</summary>
    [Field] Vector2 _area;
    /// <summary>Flying particles stay where they are when the object moves.</summary>
    [Field] bool _staysInWorld;

    readonly List<Particle> _flying = [];
    readonly Random _random = new(++_made);
    Curve? _sizeOverLife, _alphaOverLife, _colorOverLife;
    SKRect[] _sources = [];
    SKRotationScaleMatrix[] _places = [];
    SKColor[] _colors = [];
    float _owed;
    bool _isNew, _reported = true;

    record struct Particle(Vector2 Place, Vector2 Speed, float Angle, float Spin, float Size, float Age, float Life);

    /// <summary>Once after each play, when the last particle has gone.</summary>
    public event Action? Stopped;

    public AnimationOrder AnimationOrder => AnimationOrder.Particles;
    public bool IsEmitting { get; private set; }
    public bool IsAlive => IsEmitting || _flying.Count > 0;
    public int Count => _flying.Count;

    /// <summary>Seconds into the round.</summary>
    public float Time { get; private set; }
    public float Duration => _duration;

    /// <summary>Switched off, the round that runs is the last.</summary>
    public bool Loop { get => _loop; set => _loop = value; }
    public bool Prewarm { get => _prewarm; set => _prewarm = value; }
    public ParticleEnd AtEnd { get => _atEnd; set => _atEnd = value; }
    public Sprite Sprite { get => _sprite; set => _sprite = value; }

    /// <param name="withChildren">the particles of all objects below too</param>
    public void Play(bool withChildren = true)
    {
        if (!IsEmitting)
        {
            IsEmitting = _isNew = true;
            _reported = false;
            Time = 0;
            _owed = _burst;
            if (_prewarm && _loop) Move(_duration);
        }
        if (withChildren) EachBelow(static other => other.Play(false));
    }

    /// <summary>Lets no more out. What flies ends by itself, or with <paramref name="clear"/> at once.</summary>
    public void Stop(bool withChildren = true, bool clear = false)
    {
        IsEmitting = false;
        if (clear) _flying.Clear();
        World.Touch();
        if (withChildren) EachBelow(other => other.Stop(false, clear));
    }

    /// <summary>Shows it as it is after some seconds; it then stands until it is played.</summary>
    public void Simulate(float seconds, bool withChildren = true, bool restart = true)
    {
        if (restart)
        {
            Stop(false, true);
            Play(false);
        }
        Move(seconds);
        IsEmitting = false;
        if (withChildren) EachBelow(other => other.Simulate(seconds, false, restart));
    }

    public void Animate(float seconds)
    {
        if (_isNew) seconds = 0;
        _isNew = false;
        if (IsAlive) Move(seconds);
        if (IsAlive || _reported) return;
        _reported = true;
        Stopped?.Invoke();
        if (_atEnd == ParticleEnd.Hide) Object.SetActive(false);
        else if (_atEnd == ParticleEnd.Destroy) Object.Destroy();
    }

    protected override void OnEnabled()
    {
        AnimationPhase.Join(this);
        if (_playsOnShow) Play(false);
    }

    protected override void OnDisabled()
    {
        AnimationPhase.Leave(this);
        _flying.Clear();
        IsEmitting = false;
    }

    void EachBelow(Action<Particles> work)
    {
        foreach (var other in Object.GetComponentsInChildren<Particles>().ToArray())
            if (other != this) work(other);
    }

    void Move(float seconds)
    {
        // Short steps, so that a long frame draws the same arcs.
        do
        {
            var step = Math.Min(seconds, LongestStep);
            seconds -= step;
            Step(step);
        } while (seconds > 0);
        World.Touch();
    }

    void Step(float seconds)
    {
        for (var i = _flying.Count - 1; i >= 0; i--)
        {
            var particle = _flying[i];
            particle.Age += seconds;
            if (particle.Age >= particle.Life)
            {
                _flying[i] = _flying[^1];
                _flying.RemoveAt(_flying.Count - 1);
                continue;
            }
            particle.Speed = (particle.Speed + _gravity * seconds) * MathF.Max(0, 1 - _drag * seconds);
            particle.Place += particle.Speed * seconds;
            particle.Angle += particle.Spin * seconds;
            _flying[i] = particle;
        }
        if (!IsEmitting) return;
        Time += seconds;
        _owed += _rate * seconds;
        for (; _owed >= 1; _owed--) _flying.Add(Born());
        if (Time < _duration) return;
        Time = _duration > 0 ? Time % _duration : 0;
        if (_loop) _owed += _burst;
        else IsEmitting = false;
    }

    Particle Born()
    {
        var angle = float.DegreesToRadians(Pick(_direction));
        var place = new Vector2(Pick(new(-1, 1)), Pick(new(-1, 1))) * _area;
        var speed = new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * Pick(_speed);
        if (_staysInWorld)
        {
            var world = Transform.WorldMatrix;
            place = Vector2.Transform(place, world);
            speed = Vector2.TransformNormal(speed, world);
        }
        return new(place, speed, Pick(_angle), Pick(_spin), Pick(_size), 0, MathF.Max(.001f, Pick(_life)));
    }

    float Pick(Vector2 range) => range.X + (range.Y - range.X) * _random.NextSingle();

    protected internal override void Draw(Pen pen)
    {
        var count = _flying.Count;
        if (count == 0 || Color.Alpha == 0) return;
        // Skia takes whole arrays: their length moves in steps, and the rest stays invisible.
        var length = (count + 31) / 32 * 32;
        if (_places.Length != length)
        {
            _places = new SKRotationScaleMatrix[length];
            _colors = new SKColor[length];
            _sources = new SKRect[length];
        }
        if (_staysInWorld) pen.EnterWorld();
        var (texture, source) = (SentPictures.Of(_sprite.Texture), _sprite.Source);
        if (_sprite.Surface is { } surface)
        {
            (texture, _) = surface.TextureFor(new(_size.Y, _size.Y), SKColors.White, default, 1);
            source = SKRect.Create(texture.Width, texture.Height);
        }
        for (var i = 0; i < _places.Length; i++)
        {
            if (i >= count)
            {
                _colors[i] = SKColors.Transparent;
                continue;
            }
            var particle = _flying[i];
            var age = particle.Age / particle.Life;
            var size = particle.Size * (_sizeOverLife?.NumberAt(age) ?? 1);
            var color = _colorOverLife is { } curve ? AnimatedValue.ToColor(curve.At(age)) : Color;
            var alpha = Math.Clamp((_alphaOverLife?.NumberAt(age) ?? 1) * (_colorOverLife == null ? 1 : Color.Alpha / 255f), 0, 1);
            _places[i] = SKRotationScaleMatrix.Create(size / source.Width, -float.DegreesToRadians(particle.Angle),
                particle.Place.X, -particle.Place.Y, source.Width / 2, source.Height / 2);
            _colors[i] = pen.Fade(color.WithAlpha((byte)(color.Alpha * alpha + .5f)));
            _sources[i] = source;
        }
        pen.Canvas.DrawAtlas(texture, _sources, _places, _colors, SKBlendMode.Modulate, new SKSamplingOptions(SKFilterMode.Linear), pen.Fresh(SKColors.White));
    }

    void ITemplateContent.ReadContent(XElement content, TemplateNames names)
    {
        foreach (var element in content.Elements())
        {
            if (element.Name != "over") throw names.Wrong(element, $"'{element.Name}' in place of 'over'");
            var track = element.Annotation<ClipTrack>();
            if (track == null) element.AddAnnotation(track = ClipReader.ReadTrack(element, names.Wrong));
            try
            {
                switch (track.Property)
                {
                    case "size": _sizeOverLife = track.Curve(AnimatedValue.Of(static _ => { })); break;
                    case "alpha": _alphaOverLife = track.Curve(AnimatedValue.Of(static _ => { })); break;
                    case "color": _colorOverLife = track.Curve(AnimatedValue.OfColor(static _ => { })); break;
                    default: throw new FormatException($"no '{track.Property}' over life");
                }
            }
            catch (FormatException fault) { throw names.Wrong(element, fault.Message); }
        }
    }
}
