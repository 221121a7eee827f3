using Pelso.Engine.Sound;

namespace Pelso.Scene.Adv;

/// <summary>How a cue is played; times are seconds, and the volume is that before the player's own.</summary>
public sealed record CueParameter(float Volume = 1, bool IsLoop = false, float StartTime = 0, float FadeInTime = 0, float FadeOutTime = 0)
{
    const float LongestFadeIn = 2, LongestFadeOut = 10;

    public PlaySettings ToSettings(float magnification, int priority, SoundRole role) =>
        new(Volume * magnification, IsLoop, TimeSpan.FromSeconds(StartTime), default, TimeSpan.FromSeconds(Math.Min(FadeInTime, LongestFadeIn)),
            TimeSpan.FromSeconds(Math.Min(FadeOutTime, LongestFadeOut)), priority, role);
}
