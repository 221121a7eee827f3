using System.Xml.Linq;
using Pelso.Engine.Templates;

namespace Pelso.Engine.Animation;

/// <summary>What a layer of an animator is at.</summary>
/// <param name="Time">rounds played: it keeps growing past 1, for a motion that has ended too</param>
public readonly record struct AnimatorState(string Layer, string Name, double Time, bool Loop)
{
    /// <summary>By its name, or by "Layer.Name".</summary>
    public bool Is(string name) => name == Name || name.Length == Layer.Length + Name.Length + 1 &&
        name.StartsWith(Layer) && name.EndsWith(Name) && name[Layer.Length] == '.';
}

/// <summary>
/// Plays named motions on layers, the later ones over the earlier. States are written inside its element in a template,
/// or in <c>layer</c> elements there; the first of a layer is played when the object appears, unless another is its default.
/// </summary>
public sealed class Animator : Component, IAnimated, ITemplateContent
{
    /// <summary>The state of the first layer that plays when the object appears.</summary>
    [Field] string _default = "";
    [Field] float _speed = 1;
    /// <summary>Goes on where it was when its object is hidden and shown again.</summary>
    [Field] bool _keepState;

    readonly List<Layer> _layers = [];
    readonly Dictionary<Clip, ClipBinding> _bindings = [];
    readonly Dictionary<string, Clip> _overrides = [];
    TemplateNames? _names;
    bool _yields;

    sealed class Layer(string name, string entry, float weight, IReadOnlyDictionary<string, Clip> states)
    {
        public string Name => name;
        public string Entry => entry;
        public IReadOnlyDictionary<string, Clip> States => states;
        public float Weight { get; set; } = weight;

        public string State { get; set; } = "";
        public ClipBinding? Playing { get; set; }
        public double Played { get; set; }
        /// <summary>A state begins with the first picture that shows it, however long the frame before took.</summary>
        public bool IsNew { get; set; }
        /// <summary>Whether events at the very start are still to come.</summary>
        public bool AtStart { get; set; }
        /// <summary>Whether the last pose of an ended motion stands already.</summary>
        public bool Rests { get; set; }
        public int Plays { get; set; }

        public double Time => Playing is { Clip.Length: > 0 } playing ? Played / playing.Clip.Length : 1 + Played;
    }

    public AnimationOrder AnimationOrder => AnimationOrder.Animators;

    public float Speed { get => _speed; set => _speed = value; }
    public int LayerCount => _layers.Count;

    /// <summary>Every motion, in the order of the states.</summary>
    public IEnumerable<Clip> Clips => _layers.SelectMany(static layer => layer.States.Values).Select(Override);

    public AnimatorState GetState(int layer = 0) => layer >= 0 && layer < _layers.Count
        ? new(_layers[layer].Name, _layers[layer].State, _layers[layer].Time, _layers[layer].Playing?.Clip.Loop ?? false)
        : new("", "", 1, false);

    public bool Has(string state, int layer = 0) => layer >= 0 && layer < _layers.Count && _layers[layer].States.ContainsKey(state);

    /// <summary>Starts a state at once, from its beginning even if it is playing; at time 1 it shows its last pose.</summary>
    public void Play(string state, int layer = 0, float time = 0)
    {
        if (layer < 0 || layer >= _layers.Count) Log.Warning($"{Object.Path}: no layer {layer} to play '{state}' on");
        else Start(_layers[layer], state, time);
    }

    /// <summary>Moves on by some seconds now, or with 0 just shows the present pose.</summary>
    public void Update(float seconds) => Advance(seconds, true);

    /// <summary>At 0 a layer changes nothing: what it animates keeps its last values.</summary>
    public void SetLayerWeight(int layer, float weight)
    {
        _layers[layer].Weight = weight;
        Wake();
    }

    /// <summary>Puts another motion into the place of the one with that name; none restores it.</summary>
    public void Override(string clip, Clip? replacement)
    {
        if (replacement == null) _overrides.Remove(clip);
        else _overrides[clip] = replacement;
    }

    public void Animate(float seconds)
    {
        if (!_yields) Advance(seconds, false);
        _yields = false;
    }

    /// <summary>Leaves this frame to a timeline that moves the same things.</summary>
    internal void Yield() => _yields = true;

    protected override void OnEnabled()
    {
        AnimationPhase.Join(this);
        Wake();
        foreach (var layer in _layers)
            if (!_keepState || layer.Plays == 0) Start(layer, layer.Entry, 0);
        Write();
    }

    protected override void OnDisabled() => AnimationPhase.Leave(this);

    void Start(Layer layer, string state, float time)
    {
        layer.Plays++;
        layer.State = state;
        layer.Playing = null;
        layer.Played = 0;
        if (layer.States.TryGetValue(state, out var clip)) layer.Playing = Bind(Override(clip));
        else if (state.Length > 0) Log.Warning($"{Object.Path}: no state '{state}'");
        layer.Playing?.Begin();
        if (layer.Playing != null) layer.Played = time * (double)layer.Playing.Clip.Length;
        layer.IsNew = true;
        layer.AtStart = true;
        Wake();
    }

    void Wake()
    {
        foreach (var layer in _layers) layer.Rests = false;
    }

    void Advance(float seconds, bool byHand)
    {
        seconds *= _speed;
        Span<(double From, bool AtStart, int Plays)> before = stackalloc (double, bool, int)[_layers.Count];
        for (var i = 0; i < _layers.Count; i++)
        {
            var layer = _layers[i];
            before[i] = (layer.Played, layer.AtStart, layer.Plays);
            if (byHand || !layer.IsNew) layer.Played += seconds;
            if (!byHand) layer.IsNew = false;
            layer.AtStart = false;
        }
        Write();
        for (var i = 0; i < before.Length && i < _layers.Count; i++)
        {
            var layer = _layers[i];
            if (layer.Playing is not { } playing || layer.Weight <= 0 || layer.Plays != before[i].Plays) continue;
            foreach (var happened in playing.Clip.Passed(before[i].From, layer.Played, before[i].AtStart))
            {
                EventCalls.Call(Object, happened);
                if (layer.Plays != before[i].Plays || Object.IsDestroyed) break;
            }
        }
    }

    /// <summary>Writes the pose of all layers, unless everything has ended and stands: then others may move it.</summary>
    void Write()
    {
        var rests = true;
        foreach (var layer in _layers) rests &= layer.Rests || layer.Playing == null || layer.Weight <= 0;
        if (rests) return;
        foreach (var layer in _layers)
        {
            if (layer.Playing is not { } playing || layer.Weight <= 0) continue;
            playing.Write(playing.Clip.Place(layer.Played));
            layer.Rests = !playing.Clip.Loop && layer.Played >= playing.Clip.Length;
        }
    }

    Clip Override(Clip clip) => _overrides.GetValueOrDefault(clip.Name, clip);

    ClipBinding? Bind(Clip clip)
    {
        if (_bindings.TryGetValue(clip, out var binding)) return binding;
        try { return _bindings[clip] = new(clip, Object, FindNode); }
        catch (FormatException fault)
        {
            Log.Error($"{Object.Path} '{clip.Name}': {fault.Message}");
            return null;
        }
    }

    SceneObject? FindNode(string name) => _names?.Find(name) ?? Object.FindBelow(name);

    void ITemplateContent.ReadContent(XElement content, TemplateNames names)
    {
        _names = names;
        var plan = content.Annotation<AnimatorPlan>();
        var isFirst = plan == null;
        if (plan == null) content.AddAnnotation(plan = AnimatorPlan.Read(content, names.Wrong));
        foreach (var (name, entry, weight, states) in plan.Layers)
            _layers.Add(new(name, _layers.Count == 0 && _default.Length > 0 ? _default : entry, weight, states));
        if (!isFirst) return;
        if (_default.Length > 0 && !_layers[0].States.ContainsKey(_default)) throw names.Wrong(content, $"no state '{_default}'");
        // The first instance finds the mistakes of every state; the others bind what they play.
        foreach (var (clip, element) in plan.Elements)
        {
            try { _bindings[clip] = new(clip, Object, FindNode); }
            catch (FormatException fault) { throw names.Wrong(element, fault.Message); }
            if (clip.Events.FirstOrDefault(item => !EventCalls.Knows(Object, item.Method)) is { } lost)
                throw names.Wrong(element, $"no component of this node has an operation '{lost.Method}'");
        }
    }
}
