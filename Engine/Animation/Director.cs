using System.Xml.Linq;
using Pelso.Engine.Drawing;
using Pelso.Engine.Templates;

namespace Pelso.Engine.Animation;

public enum TimelineEnd { Stop, Hold, Loop }

/// <summary>
/// Plays a timeline on objects: on those that its tracks name, or those that code binds. The timeline may also be written
/// inside its element in a template.
/// </summary>
public sealed class Director : Component, IAnimated, ITemplateContent
{
    [Field(Optional = true)] Timeline? _timeline;
    /// <summary>Holding stays "playing", with its time exactly at the duration.</summary>
    [Field] TimelineEnd _atEnd;
    [Field] bool _playsOnShow;

    const double Soon = .001;

    readonly Dictionary<TimelineTrack, SceneObject> _bound = [];
    readonly Dictionary<TimelineClip, Clip> _motions = [];
    readonly Dictionary<TimelineMarker, string> _signals = [];
    readonly Dictionary<(TimelineTrack, Clip), ClipBinding?> _bindings = [];
    readonly Dictionary<TimelineTrack, ClipBinding?> _running = [];
    readonly Dictionary<TimelineTrack, Entrances> _coming = [];
    TemplateNames? _names;
    double _time;
    bool _isJump;
    int _plays;

    public AnimationOrder AnimationOrder => AnimationOrder.Timelines;

    public Timeline? Timeline
    {
        get => _timeline;
        set
        {
            _timeline = value;
            _bindings.Clear();
            _coming.Clear();
        }
    }

    public TimelineEnd AtEnd { get => _atEnd; set => _atEnd = value; }
    public bool IsPlaying { get; private set; }
    public double Duration => _timeline?.Duration ?? 0;

    /// <summary>What is set shows with the next frame. Markers on the way of a jump stay silent.</summary>
    public double Time
    {
        get => _time;
        set
        {
            _time = Math.Clamp(value, 0, Duration);
            _isJump = true;
        }
    }

    /// <summary>The objects that the timeline shows and hides, with the time at which each first appears.</summary>
    internal Dictionary<SceneObject, float> FindEntrances() =>
        (from track in _timeline?.Tracks ?? []
         where track is { Kind: TrackKind.Activation, Clips.Count: > 0 }
         let target = Target(track)
         where target != null
         group track.Clips[0].Start by target).ToDictionary(static shown => shown.Key, static shown => shown.Min());

    /// <summary>From where it is, or from the start if it has ended.</summary>
    public void Play()
    {
        if (_timeline == null)
        {
            Log.Warning($"{Object.Path}: no timeline to play");
            return;
        }
        if (!IsPlaying && _time >= Duration) _time = 0;
        _plays++;
        _isJump = IsPlaying = true;
    }

    /// <summary>Leaves everything as it was last drawn.</summary>
    public void Stop()
    {
        IsPlaying = false;
        _plays++;
        _time = 0;
    }

    /// <summary>Puts all that its motions move to where these begin, and plays nothing.</summary>
    public void Rewind()
    {
        foreach (var track in _timeline?.Tracks ?? [])
            if (track.Kind == TrackKind.Animation && Target(track) is { } target) Pose(track, target, 0);
    }

    /// <summary>Makes ready what it shows first, while something else still plays: one picture a frame, as many at once would hold that up.</summary>
    public async Task Foresee(CancellationToken token = default)
    {
        List<SceneObject> coming = [];
        foreach (var track in _timeline?.Tracks ?? [])
            if (track.Kind == TrackKind.Animation && Target(track) is { } target) Foresee(track, target, -Soon, coming.Add);
        foreach (var drawn in coming.SelectMany(Drawn.Below).Distinct().ToList())
        {
            if (drawn.IsDestroyed) continue;
            drawn.Prepare();
            if (drawn.Picture != null) await Frames.Next(token);
        }
    }

    /// <summary>Lets a track act on another object than the one it names.</summary>
    public void Bind(TimelineTrack track, SceneObject target)
    {
        _bound[track] = target;
        _coming.Remove(track);
    }

    /// <summary>Puts another motion into the place of a clip, for this director only.</summary>
    public void Replace(TimelineClip clip, Clip motion) => _motions[clip] = motion;

    /// <summary>Makes a marker send another signal, for this director only.</summary>
    public void Replace(TimelineMarker marker, string signal) => _signals[marker] = signal;

    public void Animate(float seconds)
    {
        if (!IsPlaying || _timeline is not { } timeline) return;
        var plays = _plays;
        var from = _time;
        // A jump is drawn where it landed before time goes on.
        var atStart = _isJump;
        if (!atStart) _time += seconds;
        _isJump = false;
        var laps = _atEnd == TimelineEnd.Loop && timeline.Duration > 0 ? (int)(_time / timeline.Duration) : 0;
        for (var lap = 0; lap <= laps && plays == _plays; lap++)
        {
            var to = lap < laps ? timeline.Duration : Math.Min(_time - laps * (double)timeline.Duration, timeline.Duration);
            Evaluate(timeline, from, to, atStart || lap > 0, plays);
            from = 0;
        }
        if (plays != _plays || _isJump) return;
        _time = _atEnd == TimelineEnd.Loop ? _time - laps * (double)timeline.Duration : Math.Min(_time, timeline.Duration);
        if (_atEnd == TimelineEnd.Stop && _time >= timeline.Duration) IsPlaying = false;
    }

    protected override void OnEnabled()
    {
        AnimationPhase.Join(this);
        if (!_playsOnShow) return;
        _time = 0;
        Play();
    }

    protected override void OnDisabled() => AnimationPhase.Leave(this);

    void Evaluate(Timeline timeline, double from, double to, bool withStart, int plays)
    {
        foreach (var track in timeline.Tracks)
        {
            if (track.Kind is TrackKind.Calls or TrackKind.Signal || Target(track) is not { IsDestroyed: false } target) continue;
            switch (track.Kind)
            {
                case TrackKind.Animation:
                    Foresee(track, target, to, Drawn.Prepare);
                    Pose(track, target, to);
                    break;
                case TrackKind.Activation:
                    Coming(track, target).After(to, Drawn.Prepare);
                    target.SetActive(IsInside(track, to));
                    break;
                case TrackKind.Particles when target.GetComponent<Particles>() is { } particles:
                    var emits = IsInside(track, to);
                    if (emits && !particles.IsEmitting) particles.Play(true);
                    else if (!emits && particles.IsEmitting) particles.Stop(true);
                    break;
            }
        }
        foreach (var track in timeline.Tracks)
        {
            foreach (var marker in track.Markers)
            {
                if (marker.Time > to || marker.Time < from || marker.Time == from && !withStart) continue;
                if (track.Kind == TrackKind.Signal) Target(track)?.GetComponent<SignalReceiver>()?.Send(_signals.GetValueOrDefault(marker, marker.Name));
                else EventCalls.Call(Object, new(marker.Time, marker.Name, marker.Argument));
                if (plays != _plays || _isJump) return;
            }
        }
    }

    /// <summary>The motion of the clip that runs; between clips the last one's pose stays.</summary>
    void Pose(TimelineTrack track, SceneObject target, double time)
    {
        TimelineClip? running = null;
        foreach (var clip in track.Clips)
            if (clip.Start <= time) running = clip;
        if (running?.Motion == null) return;
        var binding = Binding(track, target, running);
        if (_running.GetValueOrDefault(track) != binding) binding?.Begin();
        _running[track] = binding;
        var played = (Math.Min(time, running.End) - running.Start) * running.Speed + running.ClipIn;
        binding?.Write(binding.Clip.Place(played));
        target.GetComponent<Animator>()?.Yield();
    }

    /// <summary>What a clip shows at its very beginning would otherwise be made ready by the frame that begins it.</summary>
    void Foresee(TimelineTrack track, SceneObject target, double time, Action<SceneObject> prepare)
    {
        foreach (var clip in track.Clips)
        {
            if (clip.Motion == null || clip.Start <= time || clip.Start > time + Entrances.Ahead) continue;
            var binding = Binding(track, target, clip);
            if (binding != _running.GetValueOrDefault(track)) binding?.Foresee(time - clip.Start, prepare);
        }
    }

    Entrances Coming(TimelineTrack track, SceneObject target)
    {
        if (_coming.TryGetValue(track, out var coming)) return coming;
        coming = _coming[track] = new();
        coming.Add(target, track.Clips.Select(static clip => (double)clip.Start));
        return coming;
    }

    ClipBinding? Binding(TimelineTrack track, SceneObject target, TimelineClip clip)
    {
        var motion = _motions.GetValueOrDefault(clip, clip.Motion!);
        if (_bindings.TryGetValue((track, motion), out var binding)) return binding;
        try { binding = new(motion, target, name => _names?.Find(name) ?? target.FindBelow(name)); }
        catch (FormatException fault) { Log.Error($"{Object.Path} '{track.Name}': {fault.Message}"); }
        return _bindings[(track, motion)] = binding;
    }

    static bool IsInside(TimelineTrack track, double time)
    {
        foreach (var clip in track.Clips)
            if (time >= clip.Start && time < clip.End) return true;
        return false;
    }

    SceneObject? Target(TimelineTrack track)
    {
        if (_bound.TryGetValue(track, out var target)) return target;
        if (track.On.Length == 0) return Object;
        return (_names?.Find(track.On) ?? Object.FindBelow(track.On)) is { } found ? _bound[track] = found : null;
    }

    void ITemplateContent.ReadContent(XElement content, TemplateNames names)
    {
        _names = names;
        if (content.Element("timeline") is not { } element) throw names.Wrong(content, "a director takes a timeline");
        if (element.Annotation<Timeline>() is not { } timeline)
        {
            element.AddAnnotation(timeline = Timeline.Read(Object.Name, element, names.Wrong));
            foreach (var track in timeline.Tracks)
                if (track.On.Length > 0 && names.Find(track.On) == null) throw names.Wrong(element, $"no node '{track.On}' for a track");
        }
        _timeline = timeline;
    }
}
