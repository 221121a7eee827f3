namespace Pelso.Playtest;

/// <summary>The date of game and server: it moves with the frames, whatever the day and the zone of this machine.</summary>
public sealed class PlayedTime(DateTimeOffset start) : TimeProvider
{
    DateTimeOffset _zero = start.AddSeconds(-Clock.UnscaledTime);

    public override TimeZoneInfo LocalTimeZone { get; } = TimeZoneInfo.CreateCustomTimeZone("Played", start.Offset, null, null);

    public override DateTimeOffset GetUtcNow() => _zero.AddSeconds(Clock.UnscaledTime).ToUniversalTime();

    public void Pass(TimeSpan time) => _zero += time;
}
