/*
 * Merges the sizes and the extra angle that a list of layout elements asks for. The public readers
 * differ only in the axis and in the results they pass on from Read, which does the work in one
 * pass. RetrieveBeingAppliedLayoutElement instead picks a single component of an object.
 */
using Pelso.Engine;
using Pelso.Engine.Interface;

namespace OskorUI.Layout;

/// <summary>Reads what several layout elements of one child wish: a later one of the same priority replaces what it sets.</summary>
public static class OskorLayoutUtility
{
    public static bool GetMinAndPreferredWidth(List<ILayoutElement> list, out float min, out float preferred) =>
        Read(list, 0, out min, out preferred, out _);

    public static bool GetMinAndPreferredHeight(List<ILayoutElement> list, out float min, out float preferred) =>
        Read(list, 1, out min, out preferred, out _);

    public static bool GetMinAndPreferredWidthWithAdditionalAngle(List<ILayoutElement> list, out float min, out float preferred, out float angle) =>
        Read(list, 0, out min, out preferred, out angle);

    public static bool GetMinAndPreferredHeightWithAdditionalAngle(List<ILayoutElement> list, out float min, out float preferred, out float angle) =>
        Read(list, 1, out min, out preferred, out angle);

    public static bool GetAdditionalAngle(List<ILayoutElement> list, out float angle) => Read(list, 0, out _, out _, out angle);

    public static LayoutElement? RetrieveBeingAppliedLayoutElement(SceneObject sceneObject)
    {
        LayoutElement? best = null;
        // Comparing with a missing best is false, so the negation accepts the first element; on a
        // tie the later one wins.
        foreach (var component in sceneObject.Components)
            if (component is LayoutElement element && !(element.LayoutPriority < best?.LayoutPriority)) best = element;
        return best;
    }

    static bool Read(List<ILayoutElement> list, int axis, out float min, out float preferred, out float angle)
    {
        (min, preferred, angle) = (0, 0, 0);
        var priority = int.MinValue;
        foreach (var element in list)
        {
            if (element.LayoutPriority < priority) continue;
            priority = element.LayoutPriority;
            // A negative size means not set and keeps the earlier value, even one of lower
            // priority: minimum 50 at priority 0, then -1 at priority 1, stays 50.
            if (element.MinSize(axis) is >= 0 and var least) min = least;
            if (element.PreferredSize(axis) is >= 0 and var wished) preferred = wished;
            if (element is OskorLayoutElement { isEnabledAdditionalAngle: true } turned) angle = turned.additionalAngleAsRad;
        }
        preferred = System.Math.Max(min, preferred);
        // Tells only that there were elements, not that one set a size or an angle; what is unset
        // stays 0.
        return list.Count > 0;
    }
}
