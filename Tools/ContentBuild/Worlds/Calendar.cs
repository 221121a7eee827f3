namespace Pelso.ContentBuild.Worlds;

/// <summary>From when and until when things are there that come and stay.</summary>
public static class Calendar
{
    static readonly TimeSpan _offset = TimeSpan.FromHours(9);

    public static DateTimeOffset Opening { get; } = new(2024, 1, 1, 4, 0, 0, _offset);

    /// <summary>The day that the game takes for no end.</summary>
    public static DateTimeOffset Never { get; } = new(2999, 12, 31, 23, 59, 59, _offset);
}
