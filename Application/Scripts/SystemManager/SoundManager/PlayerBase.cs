/*
 * Plays cues through one sound source and keeps a record of each playback, so that it can be
 * stopped, paused or followed by its cue. A caller sets the cue first and then plays; Start files
 * the playback under the source's current sheet and name, in a Sound that is free for reuse.
 * Callbacks come only from Tick, which a derived player has to call on its updates.
 */
using Pelso.Engine.Sound;

namespace Pelso.SystemManager;

/// <summary>Plays the sounds of one category through the source on its object.</summary>
public abstract class PlayerBase : Component
{
    SoundSource? _atomSource;

    public float Volume { get; private set; } = 1;
    public bool IsLoop { get; private set; }

    /// <summary>Starts nothing more; what plays already goes on.</summary>
    public bool IsMute { get; set; }

    public List<SoundInfo> SoundInfoList { get; } = [];

    /// <summary>
    /// Looked up at first use and added to the object when it has none, so no call order is needed
    /// before it.
    /// </summary>
    protected SoundSource AtomSource => _atomSource ??= GetComponent<SoundSource>() ?? Object.Add<SoundSource>();

    public virtual void Init() { }
    public virtual void Release() { }

    public void SetCue(string cueSheet, string cueName)
    {
        AtomSource.CueSheet = cueSheet;
        AtomSource.CueName = cueName;
    }

    public virtual void SetVolume(float volume)
    {
        Volume = volume;
        AtomSource.Volume = volume;
    }

    public virtual void SetLoop(bool isLoop)
    {
        IsLoop = isLoop;
        AtomSource.Loop = isLoop;
    }

    public virtual void Play()
    {
        if (CanPlay) Start(AtomSource.Play(), null, null);
    }

    /// <summary>The finish callback comes also when nothing can be heard, since callers wait for it.</summary>
    public virtual void Play(Action? finishCallback, Action? updateCallback) =>
        Start(CanPlay ? AtomSource.Play() : default, finishCallback, updateCallback);

    /// <summary>
    /// Stops at the source and leaves the watches in place, unlike the stop by cue below, which
    /// also drops the callbacks.
    /// </summary>
    public virtual void Stop() => AtomSource.Stop();

    public virtual void Stop(string cueSheet, string cueName)
    {
        foreach (var sound in SoundsOf(cueSheet, cueName)) sound.Stop();
    }

    public virtual void Pause(bool isPause) => AtomSource.Pause(isPause);

    public virtual void Pause(string cueSheet, string cueName)
    {
        foreach (var sound in SoundsOf(cueSheet, cueName)) sound.Pause();
    }

    public virtual void Resume(string cueSheet, string cueName)
    {
        foreach (var sound in SoundsOf(cueSheet, cueName)) sound.Resume();
    }

    protected virtual bool CanPlay => !IsMute;

    protected virtual Sound Start(Playback playback, Action? finishCallback, Action? updateCallback)
    {
        var info = InfoOf(AtomSource.CueSheet, AtomSource.CueName);
        if (info == null) SoundInfoList.Add(info = new SoundInfo(AtomSource.CueSheet, AtomSource.CueName));
        // Two overlapping playbacks of a cue need two entries; a third, begun after both are over
        // and their callbacks done, takes the first again. The list thus grows only to the largest
        // overlap.
        var sound = info.TakeFree();
        sound.Begin(playback, finishCallback, updateCallback);
        return sound;
    }

    /// <summary>Calls back for every watched sound; a callback may start further ones.</summary>
    protected void Tick()
    {
        // Indexes instead of foreach, which would throw when a callback adds a sound to a list.
        // Count is read anew each round, so a sound appended meanwhile is ticked in the same pass.
        for (var i = 0; i < SoundInfoList.Count; i++)
            for (var j = 0; j < SoundInfoList[i].SoundList.Count; j++) SoundInfoList[i].SoundList[j].Tick();
    }

    SoundInfo? InfoOf(string cueSheet, string cueName) => SoundInfoList.Find(info => info.CueSheet == cueSheet && info.CueName == cueName);

    /// <summary>
    /// A cue that was never started gives an empty list, so stopping or pausing it does nothing.
    /// </summary>
    IReadOnlyList<Sound> SoundsOf(string cueSheet, string cueName) => InfoOf(cueSheet, cueName)?.SoundList ?? [];
}
