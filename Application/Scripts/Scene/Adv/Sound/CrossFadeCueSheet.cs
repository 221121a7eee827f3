using Pelso.Engine.Sound;

namespace Pelso.Scene.Adv;

/// <summary>The music player on which each new piece fades the last one out.</summary>
public sealed class CrossFadeCueSheet(Func<float> magnification)
{
    /// <param name="FadeInOffset">seconds from the beginning of the old piece's fade to that of its own</param>
    public sealed record Music(SoundSheet? Acb, string CueName, CueParameter Parameter, float FadeInOffset);

    const int Priority = 50;

    readonly SoundPlayer _player = new();
    Playback _currentPlayback;

    /// <summary>None while it is stopped.</summary>
    public Music? Current { get; private set; }

    public void Play(Music music)
    {
        Current = music;
        _player.Settings = music.Parameter.ToSettings(magnification(), Priority);
        _player.Fader = new(TimeSpan.FromSeconds(music.Parameter.FadeInTime), TimeSpan.FromSeconds(music.FadeInOffset),
            TimeSpan.FromSeconds(music.Parameter.FadeOutTime));
        _player.SetCue(music.Acb, music.CueName);
        _currentPlayback = _player.Start();
    }

    public void Stop()
    {
        Current = null;
        _player.Stop();
    }

    public void UpdateCueVolume()
    {
        if (Current == null) return;
        _player.Settings = Current.Parameter.ToSettings(magnification(), Priority);
        _player.Update(_currentPlayback);
    }
}
