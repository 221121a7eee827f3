using Pelso.Engine;
using Pelso.Engine.Events;

namespace OskorUI;

/// <summary>The wheel for what goes on from one thing to the next. A touchpad sends many small parts of a notch.</summary>
/// <param name="rest">seconds for which a step keeps further ones away, as whole pages need them</param>
public sealed class WheelSteps(double rest = 0)
{
    /// <summary>One push of a finger turns one page.</summary>
    public const double PageRest = .25;

    double _last = double.NegativeInfinity;
    float _part;

    /// <returns>1 to the right or down, -1 to the left or up, 0 for no step yet</returns>
    public int Take(PointerEvent pointer)
    {
        var turned = pointer.Scroll.X - pointer.Scroll.Y;
        _part = _part * turned < 0 ? turned : _part + turned;
        if (Math.Abs(_part) < 1) return 0;
        var step = Math.Sign(_part);
        _part = 0;
        if (Clock.UnscaledTime - _last < rest) return 0;
        _last = Clock.UnscaledTime;
        return step;
    }
}
