namespace Pelso.Playtest;

/// <summary>Who plays, when, and with what luck.</summary>
public sealed record Setup(FirstPlayer Player = FirstPlayer.Experienced)
{
    /// <summary>A stranger on a device that has nothing yet.</summary>
    public static Setup Fresh => new(FirstPlayer.None) { IsDownloaded = false };

    /// <summary>A Wednesday at noon, unless another time is named.</summary>
    public DateTimeOffset Now { get; init; } = At(2026, 6, 10);

    public int Seed { get; init; } = 1;

    /// <summary>Whether the device holds the whole content from the start.</summary>
    public bool IsDownloaded { get; init; } = true;

    /// <summary>The server lets anybody take over any player.</summary>
    public bool IsDevelopment { get; init; }

    /// <summary>In a real window, in real time.</summary>
    public bool IsWindowed { get; init; }

    /// <summary>In the game's own time zone.</summary>
    public static DateTimeOffset At(int year, int month, int day, int hour = 12, int minute = 0) =>
        new(year, month, day, hour, minute, 0, TimeSpan.FromHours(9));
}
