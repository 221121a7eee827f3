/*
 * Combines the wishes of the active layout elements on one object into a single size for each
 * axis. Groups call it while they measure and again while they place, and use IsIgnored to choose
 * which children take part.
 */
namespace Pelso.Engine.Interface;

/// <summary>Reads the wishes of all layout elements on an object.</summary>
public static class LayoutSizes
{
    /// <summary>
    /// Read gives -1 when nobody has a wish, which becomes 0 here so that sums stay right.
    /// </summary>
    public static float Min(RectTransform rect, int axis) => Math.Max(0, Read(rect, axis, static (element, axis) => element.MinSize(axis)));

    public static float Preferred(RectTransform rect, int axis) =>
        Math.Max(Min(rect, axis), Read(rect, axis, static (element, axis) => element.PreferredSize(axis)));

    public static float Flexible(RectTransform rect, int axis) => Math.Max(0, Read(rect, axis, static (element, axis) => element.FlexibleSize(axis)));

    public static bool IsIgnored(Transform place)
    {
        // Groups cast the children that pass to RectTransform, so other transforms must be turned
        // away here.
        if (place is not RectTransform || !place.Object.IsActive) return true;
        var components = place.Object.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is ILayoutIgnorer { IgnoreLayout: true }) return true;
        return false;
    }

    static float Read(RectTransform rect, int axis, Func<ILayoutElement, int, float> wish)
    {
        var best = -1f;
        var priority = int.MinValue;
        var components = rect.Object.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is not ILayoutElement element || !components[i].IsActive || element.LayoutPriority < priority) continue;
            var size = wish(element, axis);
            // No wish leaves the priority as it was, so a lower one still counts: an element of
            // priority 1 with -1 beside a group of priority 0 with 80 gives 80, in either order.
            if (size < 0) continue;
            best = element.LayoutPriority > priority ? size : Math.Max(best, size);
            priority = element.LayoutPriority;
        }
        return best;
    }
}
