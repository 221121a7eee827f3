namespace Pelso.Engine;

/// <summary>The time of the current frame. Only the frame loop moves it, so a test steps it by hand.</summary>
public static class Clock
{
    /// <summary>Seconds since the start, scaled.</summary>
    public static double Time { get; private set; }

    /// <summary>Scaled seconds since the last frame; may be 0.</summary>
    public static float Delta { get; private set; }

    public static double UnscaledTime { get; private set; }
    public static float UnscaledDelta { get; private set; }
    public static long Frame { get; private set; }
    public static float Scale { get; set; } = 1;

    /// <summary>Where the date and the device's time zone come from.</summary>
    public static TimeProvider Calendar { get; set; } = TimeProvider.System;
    public static DateTimeOffset Now => Calendar.GetLocalNow();

    public static int TargetFrameRate { get; set; } = 30;

    internal static void Advance(double seconds)
    {
        Frame++;
        UnscaledDelta = (float)seconds;
        UnscaledTime += seconds;
        Delta = (float)(seconds * Scale);
        Time += seconds * Scale;
    }
}
