using Pelso.Engine.Sound;

namespace Pelso.Scene.Adv;

/// <summary>Plays any number of cues of one sheet.</summary>
/// <param name="magnification">the player's volume for this kind of sound</param>
public sealed class CueSheet(Func<float> magnification, int priority) : Component
{
    readonly SoundPlayer _player = new();
    readonly List<Cue> _cues = [];
    SoundSheet? _acb;

    /// <summary>For the cues to come; what plays already keeps its own.</summary>
    public CueParameter Settings { get; set; } = CueParameter.Plain;
    public bool IsLoaded => _acb != null;

    public void SetAcb(SoundSheet? acb) => _acb = acb;

    public void PlayBgm(string cueName, Action? finishCallback = null, Action? updateCallback = null) =>
        Play(cueName, priority, finishCallback, updateCallback);

    public void PlaySe(string cueName, Action? finishCallback = null, Action? updateCallback = null) => Play(cueName, 0, finishCallback, updateCallback);

    /// <summary>Without downloaded voices nothing happens, and nobody is called back.</summary>
    public void PlayVoice(string cueName, Action? finishCallback = null, Action? updateCallback = null)
    {
        if (AdvView.Instance.IsVoiceDL) Play(cueName, priority, finishCallback, updateCallback);
    }

    /// <summary>How the mouth stands that speaks the latest cue.</summary>
    public MouthShape GetMorphInfo() => _player.Mouth;

    /// <summary>How the cue was started last, while it sounds.</summary>
    public CueParameter? Playing(string cueName) => _cues.FindLast(cue => cue.IsWatched && cue.Name == cueName)?.Parameter;

    public void Stop(string cueName, bool forceFlag = false) => Each(cueName, cue => cue.Stop(forceFlag));

    public void ForceStop(string cueName) => Stop(cueName, true);

    public void Pause(string cueName) => Each(cueName, static cue => cue.Playback.Pause());

    public void Resume(string cueName) => Each(cueName, static cue => cue.Playback.Resume());

    public void AllStop() => _cues.ForEach(static cue => cue.Stop(true));

    public void UpdateCueVolume() => _cues.ForEach(cue => cue.Playback.Update(cue.Parameter.ToSettings(magnification(), priority)));

    protected override void OnLateUpdate()
    {
        // A callback may start further cues, whose turn comes in the next frame.
        for (int i = 0, count = _cues.Count; i < count; i++) _cues[i].ProcedurePlay();
        _cues.RemoveAll(static cue => !cue.IsWatched && cue.Playback.Status == PlaybackStatus.Removed);
    }

    protected override void OnDestroyed() => AllStop();

    void Play(string cueName, int voicePriority, Action? finishCallback, Action? updateCallback)
    {
        _player.Settings = Settings.ToSettings(magnification(), voicePriority);
        _player.SetCue(_acb, cueName);
        _cues.Add(new(cueName, _player.Start(), Settings, finishCallback, updateCallback));
    }

    void Each(string cueName, Action<Cue> action) => _cues.FindAll(cue => cue.Name == cueName).ForEach(action);
}
