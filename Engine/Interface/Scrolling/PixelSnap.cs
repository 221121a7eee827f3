using System.Numerics;
using Pelso.Engine.Drawing;

namespace Pelso.Engine.Interface;

/// <summary>Draws its object and all below on whole pixels: what stands between two is blurred, and costs more to draw.</summary>
sealed class PixelSnap : Component, IDrawScope
{
    Vector2 _shift;

    bool IDrawScope.IncludesOwnObject => true;

    void IDrawScope.Begin(Pen pen) => _shift = pen.Snap(Rect.ToWorld(new(Rect.Area.Min.X, Rect.Area.Max.Y)));
    void IDrawScope.End(Pen pen) => pen.Shift(-_shift);
}
