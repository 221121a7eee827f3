using System.Numerics;
using Pelso.Engine;
using Pelso.Engine.Animation;
using Pelso.Engine.Rigs;

namespace Pelso.Live2D;

/// <summary>Moves a character: its motion, its face, and what a screen lays over both in every frame.</summary>
public sealed class Live2dParameterData : Component
{
    const int Body = 0, Face = 1;
    const float Glide = .25f;

    readonly Dictionary<string, Live2DParts> _parts = [];
    readonly List<(int Parameter, float Value)> _covered = [];

    Figure _figure = null!;
    SceneObject? _eyes;
    Vector2 _gaze, _lids = Vector2.One;
    float? _mouth;
    bool _isPaused, _wasCovered;

    public RigPlay? Motion { get; private set; }
    public RigPlay? Expression { get; private set; }

    public bool IsPaused
    {
        get => _isPaused;
        set
        {
            _isPaused = value;
            AnimationPhase.Leave(_figure);
            if (!value && _figure.IsActive) AnimationPhase.Join(_figure);
        }
    }

    public bool Blinks { set => Player.Blinks = value; }
    public bool Sways { get => Player.Sways; set => Player.Sways = value; }

    /// <summary>From -1 to 1, to the right and up, added to where the face itself looks.</summary>
    public Vector2 Gaze { set => _gaze = value; }

    /// <summary>Left and right: 1 is as open as the face has them.</summary>
    public Vector2 Lids { set => _lids = value; }

    /// <summary>For this frame only: afterwards the mouth is the face's again.</summary>
    public float Mouth { set => _mouth = value; }

    /// <summary>Between the eyes, as they are now.</summary>
    public Transform EyesCenter
    {
        get
        {
            _eyes ??= new SceneObject("EyesCenter", _figure.Transform, isRect: false);
            var place = Player.Rig.FindNode("face") is >= 0 and var face ? Player.Place(face) : default;
            _eyes.Transform.LocalPosition = new(place.X, -place.Y, 0);
            return _eyes.Transform;
        }
    }

    RigPlayer Player => _figure.Player ?? throw new InvalidOperationException($"{Object.Path} has no rig");

    public static Live2dParameterData Of(SceneObject model) => model.GetComponent<Live2dParameterData>() ?? model.Add<Live2dParameterData>();

    /// <param name="start">share of the motion that is passed over, 0 to 1</param>
    public void PlayMotion(string clip, float start, bool loops) => Motion = Play(Body, clip, start, loops) ?? Motion;

    public void PlayFace(string clip, float start) => Expression = Play(Face, clip, start, false) ?? Expression;

    /// <param name="usual">the value that the part has by itself</param>
    /// <returns>whether the model has such a part</returns>
    public bool SetPart(string name, float usual, float value, float fadeTime)
    {
        if (Player.Rig.FindParameter(name) is not (>= 0 and var parameter)) return false;
        _parts[name] = new(parameter, usual, Player[parameter], value, fadeTime);
        return true;
    }

    public void ResetParts()
    {
        foreach (var part in _parts.Values) Player[part.Parameter] = part.DefaultValue;
        _parts.Clear();
        _wasCovered = true;
    }

    protected override void OnCreated()
    {
        _figure = Object.GetComponentInChildren<Figure>(true)!;
        Player.Blinks = true;
        Frames.Each(FramePhase.LateUpdate, Cover, Object.Token);
    }

    // A figure begins its own motion whenever it appears; this one goes on with what it did.
    protected override void OnEnabled()
    {
        if (Motion is { } motion) (Motion = Player.Play(Body, motion.Clip.Name, motion.Loops))?.Seek(motion.Time);
        if (_isPaused) AnimationPhase.Leave(_figure);
    }

    RigPlay? Play(int layer, string clip, float start, bool loops)
    {
        var play = Player.Play(layer, clip, loops, start > 0 ? 0 : Glide);
        if (play == null) Log.Warning($"{Object.Path}: no motion '{clip}'");
        else if (start > 0) play.Seek(start * play.Clip.Length);
        return play;
    }

    /// <summary>After everyone has spoken, and only for the picture: the values beneath stay the motion's.</summary>
    void Cover()
    {
        if (!IsActive) return;
        var changes = false;
        foreach (var part in _parts.Values)
        {
            if (!part.IsMoving) continue;
            Player[part.Parameter] = part.Advance(Clock.Delta);
            changes = true;
        }
        if (_gaze != default)
        {
            Cover("GazeX", value => value + _gaze.X);
            Cover("GazeY", value => value - _gaze.Y);
        }
        if (_lids != Vector2.One)
        {
            Cover("EyeL", value => value * _lids.X);
            Cover("EyeR", value => value * _lids.Y);
        }
        if (_mouth is { } mouth) Cover("MouthOpen", _ => mouth);
        _mouth = null;
        changes |= _covered.Count > 0;
        // A figure that stands still would keep what was laid over it.
        if (!changes && !_wasCovered) return;
        _wasCovered = changes;
        Player.Solve(0);
        foreach (var (parameter, value) in _covered) Player[parameter] = value;
        _covered.Clear();
        World.Touch();
    }

    void Cover(string name, Func<float, float> change)
    {
        if (Player.Rig.FindParameter(name) is not (>= 0 and var parameter)) return;
        _covered.Add((parameter, Player[parameter]));
        Player[parameter] = change(Player[parameter]);
    }
}
