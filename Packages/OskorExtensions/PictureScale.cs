using System.Numerics;

namespace OskorExtensions;

/// <summary>Scales at which a texture covers a wished size.</summary>
static class PictureScale
{
    /// <param name="addition">units that the shorter side gets in addition; the longer one grows in proportion</param>
    public static Vector2? Cover(Vector2 look, Vector2 texture, int addition)
    {
        if (look.X < 1 || look.Y < 1) return null;
        return look * (1 + addition / Math.Min(look.X, look.Y)) / texture;
    }
}
