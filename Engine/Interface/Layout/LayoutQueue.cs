/*
 * Gathers the groups whose layout is out of date and computes them together when Run is called.
 * Mark climbs to the outermost group and stores it once, however many of its children changed. Run
 * then takes each stored root through width and height: Measure goes from the children up, so that
 * a group can add up their wishes, and Place goes from the parents down, so that a group knows its
 * own size before it divides it.
 */
namespace Pelso.Engine.Interface;

/// <summary>Rectangles whose layout must be computed anew before the next picture.</summary>
public static class LayoutQueue
{
    static readonly HashSet<RectTransform> Marked = [];
    static readonly List<(int Level, RectTransform Rect)> Roots = [];

    /// <summary>What is marked meanwhile waits for the next frame.</summary>
    public static bool IsRebuilding { get; private set; }

    /// <summary>Marks the outermost group above, since a child's size may move everything in it.</summary>
    public static void Mark(RectTransform rect)
    {
        World.Touch();
        var root = HasGroup(rect) ? rect : null;
        // The climb ends at the first parent without an active group. A group above such a gap is
        // not marked, and with no group on the rectangle or its parent nothing is.
        for (var place = rect.Parent as RectTransform; place != null && HasGroup(place); place = place.Parent as RectTransform) root = place;
        if (root != null) Marked.Add(root);
    }

    /// <summary>Brings every layout up to date now.</summary>
    public static void Run()
    {
        World.TellResized();
        if (Marked.Count == 0 || IsRebuilding) return;
        IsRebuilding = true;
        // Copying the set first lets layouts call Mark while the roots are walked; such marks stay
        // in the emptied set for a later Run.
        foreach (var root in Marked) Roots.Add((Level(root), root));
        Marked.Clear();
        // Outer roots come first, so an inner one is computed last, within the sizes that its
        // ancestors have received.
        Roots.Sort(static (a, b) => a.Level.CompareTo(b.Level));
        foreach (var (_, root) in Roots)
        {
            if (root.Object.IsDestroyed || !root.Object.IsActive) continue;
            // A layout that throws is logged and the other roots still get their turn; the flag
            // below is also reset, without which no later Run would do anything.
            try
            {
                // Width is measured and placed before height is measured, since a height can
                // depend on it, as in a grid that fits its columns to the width.
                for (var axis = 0; axis < 2; axis++)
                {
                    Measure(root, axis);
                    Place(root, axis);
                }
            }
            catch (Exception fault) { Log.Error($"layout of {root.Object.Path}", fault); }
        }
        Roots.Clear();
        IsRebuilding = false;
        World.TellResized();
    }

    /// <summary>A size that code has set, not a layout, moves the neighbours in a group.</summary>
    internal static void SizeChanged(RectTransform rect)
    {
        // Without the check for a rebuild, sizes set by the groups themselves would mark their
        // parents again.
        if (!IsRebuilding && rect.Parent is RectTransform parent && HasGroup(parent)) Mark(rect);
    }

    static bool HasGroup(RectTransform rect)
    {
        var components = rect.Object.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is ILayoutGroup && components[i].IsActive) return true;
        return false;
    }

    static void Measure(Transform place, int axis)
    {
        if (!place.Object.IsActive) return;
        for (var i = 0; i < place.Children.Count; i++) Measure(place.Children[i], axis);
        var components = place.Object.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is ILayoutGroup group && components[i].IsActive) group.Measure(axis);
    }

    static void Place(Transform place, int axis)
    {
        if (!place.Object.IsActive) return;
        var components = place.Object.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is ILayoutFitter fitter && components[i].IsActive) fitter.Place(axis);
        for (var i = 0; i < components.Count; i++)
            if (components[i] is ILayoutGroup group and not ILayoutFitter && components[i].IsActive) group.Place(axis);
        for (var i = 0; i < place.Children.Count; i++) Place(place.Children[i], axis);
    }

    static int Level(Transform place) => place.Parent == null ? 0 : Level(place.Parent) + 1;
}
