using Pelso.Engine;
using Pelso.Engine.Events;

namespace OskorUI;

/// <summary>The wheel for what goes on by a whole page: of the many steps that one push of a finger sends, few count.</summary>
public sealed class WheelPush
{
    const float Rest = .25f;

    double _last = double.NegativeInfinity;

    /// <returns>1 to the right or down, -1 to the left or up, 0 while the last push goes on</returns>
    public int Take(PointerEvent pointer)
    {
        if (Clock.UnscaledTime - _last < Rest) return 0;
        _last = Clock.UnscaledTime;
        return Math.Sign(pointer.Scroll.X - pointer.Scroll.Y);
    }
}
