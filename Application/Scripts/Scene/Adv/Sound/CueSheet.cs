/*
 * Keeps a list of Cue holders for each cue name, so that the same cue can sound several times at
 * once. The public ways of playing lead to the private Play, which loads settings and cue into the
 * one shared player, starts it and hands the playback to a free holder. Stopping, pausing and
 * volume changes then go through the holders. Init and SetAcb must come before playing, because
 * sound type, priority and sheet are read at that moment.
 */
using Pelso.Engine.Sound;

namespace Pelso.Scene.Adv;

/// <summary>Plays any number of cues of one sheet.</summary>
public sealed class CueSheet() : AdvSoundPlayer(1)
{
    public sealed record CueInfo(string CueName, List<Cue> CueList);

    public const string Bgm = "Bgm", Se = "Se", Voice = "Voice";
    public const int BgmPriority = 50, SePriority = 10, VoicePriority = 100;

    readonly Dictionary<string, CueInfo> _cueInfoList = [];
    string _soundType = Voice;
    int _priority;

    public bool IsLoaded => Acb != null;
    IEnumerable<Cue> Cues => _cueInfoList.Values.SelectMany(static info => info.CueList);

    /// <summary>
    /// A sound type other than Bgm and Se counts as a voice, and likewise in Role.
    /// </summary>
    float Magnification => _soundType switch
    {
        Bgm => AdvView.Instance.BgmVolumeMagnification,
        Se => AdvView.Instance.SeVolumeMagnification,
        _ => AdvView.Instance.VoiceVolumeMagnification,
    };

    SoundRole Role => _soundType switch
    {
        Bgm => SoundRole.Music,
        Se => SoundRole.Effect,
        _ => SoundRole.Voice,
    };

    public void Init(string soundType, string cueSheetName, int priority)
    {
        (_soundType, CueSheetName, _priority) = (soundType, cueSheetName, priority);
        // Volume goes back to 1, loop off and times to 0, so settings for a cue must be given
        // after Init.
        ResetSettings();
    }

    /// <summary>As one of the view's voices.</summary>
    public void Init(string cueSheetName) => Init(Voice, cueSheetName, VoicePriority);

    public void PlayBgm(string cueName, Action? finishCallback = null, Action? updateCallback = null) =>
        Play(cueName, _priority, finishCallback, updateCallback);

    public void PlaySe(string cueName, Action? finishCallback = null, Action? updateCallback = null) => Play(cueName, 0, finishCallback, updateCallback);

    /// <summary>Without downloaded voices nothing happens, and nobody is called back.</summary>
    public void PlayVoice(string cueName, Action? finishCallback = null, Action? updateCallback = null)
    {
        if (AdvView.Instance.IsVoiceDL) Play(cueName, _priority, finishCallback, updateCallback);
    }

    /// <summary>The character's mouth follows the voice; the callback is told whose it was.</summary>
    public void PlayVoiceLive2D(string cueName, AdvLive2dChr? chara, Action<AdvLive2dChr?> finishCallback, Action? updateCallback)
    {
        PlayVoice(cueName, () => finishCallback(chara), updateCallback);
        chara?.StartLipSyncY(this);
    }

    /// <summary>How the mouth stands that speaks the latest cue.</summary>
    public MouthShape GetMorphInfo() => player.Mouth;

    public CueInfo? GetCueInfo(string cueName) => _cueInfoList.GetValueOrDefault(cueName);

    public bool IsCueInfo(string cueName) => _cueInfoList.ContainsKey(cueName);

    /// <summary>How the cue was started, while it sounds.</summary>
    public CueParameter? Playing(string cueName) => GetCueInfo(cueName)?.CueList.FindLast(static cue => cue.IsWatched)?.Parameter;

    /// <param name="live2DLipSync">also whatever else the sheet says, so that no mouth goes on moving</param>
    public void Stop(string cueName, bool forceFlag = false, bool live2DLipSync = false)
    {
        GetCueInfo(cueName)?.CueList.ForEach(cue => cue.Stop(forceFlag));
        if (live2DLipSync) player.Stop();
    }

    public void ForceStop(string cueName) => Stop(cueName, true);

    public void ForceStopLive2D(string cueName) => Stop(cueName, true, true);

    public void Pause(string cueName) => GetCueInfo(cueName)?.CueList.ForEach(static cue => cue.Playback.Pause());

    public void Resume(string cueName) => GetCueInfo(cueName)?.CueList.ForEach(static cue => cue.Playback.Resume());

    public void AllStop()
    {
        foreach (var cue in Cues) cue.Stop(true);
    }

    public void UpdateCueVolume()
    {
        // Each holder's own parameter is used, not the sheet's present one, so cues keep their
        // relative loudness: one started at volume .5 sounds at .2 once the magnification is .4.
        // Holders that were stopped are no longer watched and are passed over.
        foreach (var cue in Cues.Where(static cue => cue.IsWatched)) cue.Playback.Update(cue.Parameter.ToSettings(Magnification, _priority, Role));
    }

    /// <summary>A voice outlives its script, whose sheet and holders are gone.</summary>
    public void Release()
    {
        // The holders are let go without being stopped. AllStop, also when called from
        // OnDestroyed, then finds none of them, and Stop no longer reaches them by name.
        _cueInfoList.Clear();
        SetAcb(null);
    }

    protected override void OnDestroyed() => AllStop();

    void Play(string cueName, int priority, Action? finishCallback, Action? updateCallback)
    {
        player.Settings = Parameter.ToSettings(Magnification, priority, Role);
        player.SetCue(Acb, cueName);
        // The holder is picked before the player starts, as the receiver is evaluated before the
        // arguments. It keeps Parameter so that UpdateCueVolume can work out the volume again
        // later.
        FreeCue(cueName).SetPlayback(player.Start(), Parameter, finishCallback, updateCallback);
    }

    Cue FreeCue(string cueName)
    {
        if (!IsCueInfo(cueName)) _cueInfoList[cueName] = new(cueName, []);
        var cues = _cueInfoList[cueName].CueList;
        // A holder that was stopped but is still fading out is not free, since its playback is not
        // yet removed. The cue then gets a further holder, and the fading one is not overwritten.
        if (cues.Find(static cue => cue.IsFree) is { } free) return free;
        cues.Add(new SceneObject(cueName, (_soundType == Voice ? AdvView.Instance.GetCueParent(CueSheetName) : Object).Transform).Add<Cue>());
        return cues[^1];
    }
}
