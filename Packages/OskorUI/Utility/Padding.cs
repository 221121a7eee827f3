using System.Numerics;

namespace OskorUI.Utility;

/// <summary>Room inside the edges of a rectangle.</summary>
public readonly record struct Padding(int left, int right, int top, int bottom)
{
    /// <summary>In the order of the engine's layout groups: left, bottom, right, top.</summary>
    public Vector4 Sides => new(left, bottom, right, top);

    public static Padding Of(Vector4 sides) => new((int)sides.X, (int)sides.Z, (int)sides.W, (int)sides.Y);
}
