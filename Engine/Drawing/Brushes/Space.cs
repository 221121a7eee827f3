namespace Pelso.Engine.Drawing;

/// <summary>Measures that hold everywhere, in canvas units.</summary>
public static class Space
{
    public const float Width = 1334, Height = 750;

    /// <summary>Tangent of 10 degrees: the lean of all slanted edges and letters.</summary>
    public const float Slant = .176f;

    public const float Radius = 8, Cut = 20;

    /// <summary>Tinted outline, and the white rim of a sticker round it.</summary>
    public const float Line = 2.5f, Sticker = 5;
}
