using System.Numerics;

namespace Pelso.Engine;

/// <summary>
/// The logical screen. It is fixed at the start: a window of another size shows the finished picture scaled, with bars.
/// </summary>
public static class Screen
{
    public static int Width { get; private set; } = 1334;
    public static int Height { get; private set; } = 750;

    public static Vector2 Size => new(Width, Height);

    /// <summary>The part that no notch covers, in pixels from the lower left corner.</summary>
    public static Area SafeArea { get; private set; } = new(Vector2.Zero, new(1334, 750));

    public static void Set(int width, int height, Area? safeArea = null)
    {
        Width = Math.Max(1, width);
        Height = Math.Max(1, height);
        SafeArea = safeArea ?? new(Vector2.Zero, Size);
        World.Touch();
    }
}
