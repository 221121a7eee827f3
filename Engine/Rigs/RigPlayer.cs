using System.Numerics;

namespace Pelso.Engine.Rigs;

/// <summary>
/// One living figure of a rig. In a frame: <see cref="Advance"/> plays clips and blinks, then whoever wants to writes
/// parameters, which wins over both; <see cref="Solve"/> lets hair and cloth follow, and <see cref="Draw"/> shows it.
/// </summary>
public sealed class RigPlayer : IDisposable
{
    static readonly int Channels = Enum.GetValues<RigChannel>().Length;

    readonly Rig _rig;
    readonly float[] _rest, _state, _opening, _values;
    readonly List<Layer?> _layers = [];
    readonly HashSet<int> _resting = [];
    readonly RigBlink _blink;
    readonly RigJoints _joints;
    readonly RigMesh _mesh;
    float _time;
    bool _isSolved, _isWoven;

    sealed record Layer(RigPlay Play, int[] Slots, float[] From, List<(int Slot, float From)> Left, float Fade)
    {
        public float Age { get; set; }
    }

    /// <param name="seed">makes figures blink and sway apart from each other</param>
    public RigPlayer(Rig rig, int seed = 0)
    {
        _rig = rig;
        _rest = new float[rig.Parameters.Count + rig.Nodes.Count * Channels];
        for (var i = 0; i < rig.Parameters.Count; i++) _rest[i] = rig.Parameters[i].Rest;
        for (var i = 0; i < rig.Nodes.Count; i++)
        {
            _rest[Slot(i, RigChannel.ScaleX)] = 1;
            _rest[Slot(i, RigChannel.ScaleY)] = 1;
        }
        _state = [.. _rest];
        _opening = [.. _rest];
        _values = new float[rig.Parameters.Count];
        _blink = new RigBlink(seed);
        // Kept small, or a frame's time would be lost when it is added.
        _time = seed % 61 * 1.7f;
        _joints = new RigJoints(rig);
        _mesh = new RigMesh(rig);
    }

    public Rig Rig => _rig;
    internal bool WasDrawn => _mesh.WasDrawn;
    public bool Blinks { get; set; } = true;

    /// <summary>Breathing and the wind in hair and cloth; switched off, they stay where they are.</summary>
    public bool Sways { get; set; } = true;

    /// <summary>Of everything but the blinking.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>How much nearer than others it may come before its full picture is taken, which is late for whom a camera only visits.</summary>
    public float Visits { get => _mesh.Visits; set => _mesh.Visits = value; }

    /// <summary>None while the layer has played nothing.</summary>
    public RigPlay? Playing(int layer) => layer < _layers.Count ? _layers[layer]?.Play : null;

    /// <summary>A written value lasts until a clip writes the parameter again.</summary>
    public float this[int parameter]
    {
        get => _state[parameter];
        set => _state[parameter] = _opening[parameter] = value;
    }

    /// <summary>Values of nodes and parameters that the layer's last clip moved and this one does not return to what lies beneath.</summary>
    /// <param name="fade">seconds in which the figure glides over from where it is</param>
    /// <returns>none when the rig has no such clip; then the layer keeps what it plays</returns>
    public RigPlay? Play(int layer, string clip, bool loop, float fade = 0)
    {
        if (_rig.FindClip(clip) is not { } found) return null;
        while (_layers.Count <= layer) _layers.Add(null);
        var before = _layers[layer];
        if (before != null) before.Play.IsReplaced = true;
        var slots = Array.ConvertAll(found.Tracks, t => t.Node < 0 ? t.Parameter : Slot(t.Node, t.Channel));
        var left = (before?.Slots ?? []).Concat(before?.Left.Select(l => l.Slot) ?? []).Except(slots).Select(slot => (slot, _opening[slot])).ToList();
        var play = new RigPlay(found, loop);
        _layers[layer] = new Layer(play, slots, Array.ConvertAll(slots, slot => _opening[slot]), left, fade);
        _blink.Wait();
        return play;
    }

    /// <summary>A layer that is switched off goes on playing, but moves nothing.</summary>
    public void Switch(int layer, bool isOn)
    {
        if (!(isOn ? _resting.Remove(layer) : _resting.Add(layer)) || layer >= _layers.Count || _layers[layer] is not { } played) return;
        foreach (var slot in played.Slots.Concat(played.Left.Select(static left => left.Slot))) this[slot] = _rest[slot];
        Pose();
    }

    public void Advance(float seconds)
    {
        for (var i = 0; i < _layers.Count; i++)
        {
            if (_layers[i] is not { } layer) continue;
            layer.Play.Move(seconds * Speed);
            layer.Age += seconds;
        }
        Pose();
        _blink.Advance(seconds);
        for (var i = 0; i < _rig.Parameters.Count; i++)
            if (_rig.Parameters[i].Blinks) _state[i] = _opening[i] * (Blinks ? _blink.Open : 1);
    }

    public void Solve(float seconds)
    {
        seconds *= Speed;
        if (Sways) _time += seconds;
        _state.AsSpan(0, _values.Length).CopyTo(_values);
        for (var i = 0; i < _rig.Sways.Count; i++)
        {
            var sway = _rig.Sways[i];
            _values[sway.Parameter] += sway.Amount * MathF.Sin((_time / sway.Period + sway.Phase) * MathF.Tau);
        }
        for (var i = 0; i < _values.Length; i++)
            _values[i] = Math.Clamp(_values[i], _rig.Parameters[i].Min, _rig.Parameters[i].Max);
        _joints.Solve(_values, _state.AsSpan(_values.Length), seconds, _time);
        (_isSolved, _isWoven) = (true, false);
    }

    /// <param name="alpha">opacity of the whole figure, 0 to 1; parts show through each other while it is between</param>
    /// <param name="tint">lies over the whole figure as densely as it is opaque itself</param>
    /// <param name="fade">from the pivot and in units of the game</param>
    public void Draw(SKCanvas canvas, float alpha = 1, SKColor tint = default, RigFade? fade = null)
    {
        if (!_isSolved || alpha <= 0) return;
        canvas.Save();
        canvas.Scale(_rig.Scale);
        canvas.Translate(-_rig.Origin.X, -_rig.Origin.Y);
        // Every camera of a layer is offered all its figures, and nearly all of them stand far away.
        if (!canvas.QuickReject(_mesh.Reach(_joints.World)))
        {
            Weave();
            _mesh.Draw(canvas, alpha, tint, fade is var (whole, gone) ? new(Height(whole), Height(gone)) : null);
        }
        canvas.Restore();

        float Height(float units) => units / _rig.Scale + _rig.Origin.Y;
    }

    /// <summary>The box around all that it shows now, from the pivot and in units of the game, y down.</summary>
    public SKRect Bounds
    {
        get
        {
            if (!_isSolved) return SKRect.Empty;
            Weave();
            var box = _mesh.Bounds;
            box.Offset(-_rig.Origin.X, -_rig.Origin.Y);
            return new(box.Left * _rig.Scale, box.Top * _rig.Scale, box.Right * _rig.Scale, box.Bottom * _rig.Scale);
        }
    }

    /// <summary>Where a node is, from the pivot and in units of the game, y down.</summary>
    public Vector2 Place(int node) => (_joints.Place(node) - _rig.Origin) * _rig.Scale;

    public void Dispose() => _mesh.Dispose();

    void Weave()
    {
        if (!_isWoven) _mesh.Solve(_values, _joints.World);
        _isWoven = true;
    }

    int Slot(int node, RigChannel channel) => _rig.Parameters.Count + node * Channels + (int)channel;

    void Pose()
    {
        for (var i = 0; i < _layers.Count; i++)
        {
            if (_layers[i] is not { } layer || _resting.Contains(i)) continue;
            foreach (var (slot, _) in layer.Left) this[slot] = _rest[slot];
        }
        for (var i = 0; i < _layers.Count; i++)
            if (_layers[i] is { } layer && !_resting.Contains(i)) Apply(layer);
    }

    void Apply(Layer layer)
    {
        var share = layer.Fade > 0 ? MathF.Min(1, layer.Age / layer.Fade) : 1;
        share = share * share * (3 - 2 * share);
        var tracks = layer.Play.Clip.Tracks;
        for (var i = 0; i < tracks.Length; i++)
            Write(layer.Slots[i], layer.From[i], RigCurve.At(tracks[i].Keys, layer.Play.PoseTime), share);
        foreach (var (slot, from) in layer.Left) Write(slot, from, _opening[slot], share);
        if (share >= 1) layer.Left.Clear();
    }

    void Write(int slot, float from, float value, float share)
    {
        if (slot >= _rig.Parameters.Count || !_rig.Parameters[slot].Steps) value = from + (value - from) * share;
        this[slot] = value;
    }
}
