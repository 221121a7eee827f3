namespace Pelso.Engine.Interface;

/// <summary>What a parent's layout asks of a child, for each axis: 0 is width, 1 is height; -1 means no wish.</summary>
public interface ILayoutElement
{
    float MinSize(int axis);
    float PreferredSize(int axis);
    float FlexibleSize(int axis);
    int LayoutPriority { get; }
}

/// <summary>Places the children of its rectangle.</summary>
public interface ILayoutGroup
{
    /// <summary>Children first.</summary>
    void Measure(int axis);

    /// <summary>Parents first.</summary>
    void Place(int axis);
}

/// <summary>Rectangles whose layout must be computed anew before the next picture.</summary>
public static class LayoutQueue
{
    static readonly HashSet<RectTransform> Marked = [];
    static readonly List<RectTransform> Roots = [];

    public static bool IsRebuilding { get; private set; }

    /// <summary>Marks the outermost group above, since a child's size may move everything in it.</summary>
    public static void Mark(RectTransform rect)
    {
        var root = rect;
        for (var place = rect.Parent as RectTransform; place?.Object.GetComponent<ILayoutGroup>() != null; place = place.Parent as RectTransform)
            root = place;
        Marked.Add(root);
        World.Touch();
    }

    /// <summary>Brings every layout up to date now.</summary>
    public static void Run()
    {
        World.TellResized();
        if (Marked.Count == 0) return;
        IsRebuilding = true;
        Roots.Clear();
        Roots.AddRange(Marked);
        Marked.Clear();
        Roots.Sort(static (a, b) => Level(a).CompareTo(Level(b)));
        foreach (var root in Roots)
        {
            if (root.Object.IsDestroyed || !root.Object.IsActive) continue;
            for (var axis = 0; axis < 2; axis++)
            {
                Measure(root, axis);
                Place(root, axis);
            }
        }
        IsRebuilding = false;
        World.TellResized();
    }

    static void Measure(Transform place, int axis)
    {
        if (!place.Object.IsActive) return;
        foreach (var child in place.Children) Measure(child, axis);
        foreach (var component in place.Object.Components)
            if (component is ILayoutGroup group && component.IsActive) group.Measure(axis);
    }

    static void Place(Transform place, int axis)
    {
        if (!place.Object.IsActive) return;
        foreach (var component in place.Object.Components)
            if (component is ILayoutGroup group && component.IsActive) group.Place(axis);
        foreach (var child in place.Children) Place(child, axis);
    }

    static int Level(Transform place) => place.Parent == null ? 0 : Level(place.Parent) + 1;
}
