/*
 * Keeps one sound player for music and the playback it started last. Play reads the settings
 * gathered in the base class at that moment, so sheet, volume and fade times must be set before
 * it. UpdateCueVolume builds them afresh and passes them on to the current playback.
 */
using Pelso.Engine.Sound;

namespace Pelso.Scene.Adv;

/// <summary>The music player on which each new piece fades the last one out.</summary>
public sealed class CrossFadeCueSheet() : AdvSoundPlayer(.5f)
{
    Playback _currentPlayback;
    int _priority;

    /// <summary>Seconds from the beginning of the old piece's fade to that of the new one's.</summary>
    public float FadeInOffset { get; private set; }
    public string CueName { get; private set; } = "";
    public bool IsStop { get; private set; } = true;
    PlaySettings Settings => Parameter.ToSettings(AdvView.Instance.BgmVolumeMagnification, _priority, SoundRole.Music);

    public void SetSheetName(string cueSheetName, int priority) => (CueSheetName, _priority) = (cueSheetName, priority);

    public void SetFadeInOffset(float fadeInOffset) => FadeInOffset = fadeInOffset;

    public void Play(string cueName)
    {
        (CueName, IsStop) = (cueName, false);
        player.Settings = Settings;
        // The fader gets the fade times as they were set, while the limits of 2 and 10 seconds in
        // CueParameter.ToSettings reach the settings alone.
        player.Fader = new(TimeSpan.FromSeconds(FadeInTime), TimeSpan.FromSeconds(FadeInOffset), TimeSpan.FromSeconds(FadeOutTime));
        player.SetCue(Acb, cueName);
        _currentPlayback = player.Start();
    }

    public void Stop()
    {
        IsStop = true;
        player.Stop();
    }

    /// <summary>
    /// Forgets the piece without stopping the player. IsStop becomes true, so a later
    /// UpdateCueVolume does nothing.
    /// </summary>
    public void ResetCueName()
    {
        (CueSheetName, CueName, FadeInOffset, IsStop) = ("", "", 0, true);
        SetAcb(null);
        ResetSettings();
    }

    public void UpdateCueVolume()
    {
        if (IsStop) return;
        player.Settings = Settings;
        player.Update(_currentPlayback);
    }
}
