using System.Numerics;
using Pelso.Engine.Rigs;

namespace Pelso.Live2D;

/// <summary>Each one lies over those before it; the last two move nothing until they are switched on.</summary>
public enum ModelLayer { Body, Face, Quarvin, ChaosFace }

/// <summary>Moves a character: its motion, its face, and what a screen lays over both in every frame.</summary>
public sealed class Live2dParameterData : Component
{
    const float Glide = .25f;

    readonly Dictionary<string, Live2DParts> _parts = [];
    readonly List<(int Parameter, float Value)> _covered = [];

    Figure _figure = null!;
    SceneObject? _eyes;
    Vector2 _gaze, _lids = Vector2.One;
    float? _mouthX, _mouthY;
    float _heed;
    bool _blinks = true, _hidesSigns;

    public bool Blinks { set => Player.Blinks = (_blinks = value) && _lids == Vector2.One; }
    public bool Sways { get => Player.Sways; set => Player.Sways = value; }
    public float Speed { set => Player.Speed = value; }

    /// <summary>From -1 to 1, to the right and up, added to where the face itself looks; the head follows a little.</summary>
    public Vector2 Gaze { set => _gaze = value; }

    /// <summary>Turns the whole head to the side, for this frame only.</summary>
    public float Heed { set => _heed = value; }

    /// <summary>Left and right: 1 is as open as the face has them. Lids that are held otherwise do not blink.</summary>
    public Vector2 Lids { set => (_lids, Blinks) = (value, _blinks); }

    /// <summary>Width and opening, for this frame only: afterwards the mouth is the face's again.</summary>
    public float MouthX { set => _mouthX = value; }
    public float MouthY { set => _mouthY = value; }

    /// <summary>For this frame only: another sign is up beside the head, and the face's own would double it.</summary>
    public void HideSigns() => _hidesSigns = true;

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

    /// <summary>None while the layer has played nothing.</summary>
    public RigPlay? Playing(ModelLayer layer) => Player.Playing((int)layer);

    /// <param name="start">share of the clip that is passed over, 0 to 1</param>
    public void Play(ModelLayer layer, string clip, float start, bool loops = false)
    {
        if (_figure.Play(clip, loops, (int)layer, start > 0 ? 0 : Glide) is { } play && start > 0) play.Seek(start * play.Clip.Length);
    }

    public void Switch(ModelLayer layer, bool isOn) => Player.Switch((int)layer, isOn);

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
    }

    protected override void OnCreated()
    {
        _figure = Object.GetComponentInChildren<Figure>(true)!;
        // A character that comes back goes on with what it did.
        _figure.Clip = "";
        Switch(ModelLayer.Quarvin, false);
        Switch(ModelLayer.ChaosFace, false);
        Frames.Each(FramePhase.LateUpdate, Cover, Object.Token);
    }

    /// <summary>After everyone has spoken, and only for the picture: the values beneath stay the motion's.</summary>
    void Cover()
    {
        if (!IsActive) return;
        foreach (var part in _parts.Values)
            if (part.IsMoving) Player[part.Parameter] = part.Advance(Clock.Delta);
        Cover("GazeX", 1, _gaze.X + _heed);
        Cover("GazeY", 1, -_gaze.Y);
        Cover("Turn", 1, _gaze.X * .6f + _heed);
        Cover("Nod", 1, -_gaze.Y * .6f);
        Cover("EyeL", _lids.X, 0);
        Cover("EyeR", _lids.Y, 0);
        if (_mouthX is { } width) Cover("MouthWidth", 0, width);
        if (_mouthY is { } opening) Cover("MouthOpen", 0, opening);
        if (_hidesSigns)
        {
            Cover("Sign", 0, 0);
            Cover("Sweat", 0, 0);
        }
        (_mouthX, _mouthY, _heed, _hidesSigns) = (null, null, 0, false);
        Player.Solve(0);
        foreach (var (parameter, value) in _covered) Player[parameter] = value;
        _covered.Clear();
    }

    void Cover(string name, float times, float plus)
    {
        if ((times, plus) == (1, 0) || Player.Rig.FindParameter(name) is not (>= 0 and var parameter)) return;
        _covered.Add((parameter, Player[parameter]));
        Player[parameter] = Player[parameter] * times + plus;
    }
}
