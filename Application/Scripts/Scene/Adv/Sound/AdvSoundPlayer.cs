using Pelso.Engine.Sound;

namespace Pelso.Scene.Adv;

/// <summary>
/// Plays from one sheet. Its settings are for the cues to come: what sounds already keeps its own, so muted music stays silent while it fades.
/// </summary>
public abstract class AdvSoundPlayer(float usualVolume) : Component
{
    protected readonly SoundPlayer player = new();
    readonly CueParameter _usual = new(usualVolume);

    public string CueSheetName { get; protected set; } = "";
    public SoundSheet? Acb { get; private set; }
    /// <summary>Before the player's own volume; the times are seconds.</summary>
    public float Volume { get; private set; } = usualVolume;
    public bool Loop { get; private set; }
    public float StartTime { get; private set; }
    public float FadeInTime { get; private set; }
    public float FadeOutTime { get; private set; }
    public CueParameter Parameter => new(Volume, Loop, StartTime, FadeInTime, FadeOutTime);

    public void SetAcb(SoundSheet? acb) => Acb = acb;

    public void SetVolume(float volume) => Volume = volume;

    public void SetLoop(bool loop) => Loop = loop;

    public void SetStartTimeSeconds(float startTimeSeconds) => StartTime = startTimeSeconds;

    public void SetFadeInTime(float fadeInTime) => FadeInTime = fadeInTime;

    public void SetFadeOutTime(float fadeOutTime) => FadeOutTime = fadeOutTime;

    public void SetParameter(CueParameter parameter)
    {
        SetStartTimeSeconds(parameter.StartTime);
        SetVolume(parameter.Volume);
        SetLoop(parameter.IsLoop);
        SetFadeInTime(parameter.FadeInTime);
        SetFadeOutTime(parameter.FadeOutTime);
    }

    public void ResetSettings() => SetParameter(_usual);
}
