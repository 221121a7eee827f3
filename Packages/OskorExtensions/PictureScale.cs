using System.Numerics;
using Pelso.Engine;
using Pelso.Engine.Interface;

namespace OskorExtensions;

/// <summary>Scales at which a texture covers a wished size, or a whole canvas.</summary>
static class PictureScale
{
    /// <param name="addition">units that the shorter side gets in addition; the longer one grows in proportion</param>
    public static Vector2? Cover(Vector2 look, Vector2 texture, int addition)
    {
        if (look.X < 1 || look.Y < 1) return null;
        return look * (1 + addition / Math.Min(look.X, look.Y)) / texture;
    }

    /// <summary>The canvas on which the picture is measured; a stored one counts while it is a root.</summary>
    public static Canvas? FindCanvas(ref Canvas? stored, Transform place) => stored is { IsDestroyed: false, IsRoot: true }
        ? stored
        : stored = OskorUI.Utility.HandyToolForUGUI.SearchForRootCanvas(place.Parent);
}
