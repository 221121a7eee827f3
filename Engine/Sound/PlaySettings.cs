namespace Pelso.Engine.Sound;

/// <summary>Music is lowered while a voice speaks.</summary>
public enum SoundRole { Effect, Music, Voice }

/// <summary>How a cue is played.</summary>
/// <param name="Loop">plays on from the beginning, also when the cue itself does not loop</param>
/// <param name="Delay">silence before the sound begins</param>
/// <param name="Attack">time in which it fades in</param>
/// <param name="Release">time in which it fades out when it is stopped</param>
/// <param name="Priority">when too much plays at once, the lowest ends</param>
public readonly record struct PlaySettings(float Volume, bool Loop = false, TimeSpan Start = default, TimeSpan Delay = default,
    TimeSpan Attack = default, TimeSpan Release = default, int Priority = 0, SoundRole Role = SoundRole.Effect);
