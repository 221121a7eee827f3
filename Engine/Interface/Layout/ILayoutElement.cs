namespace Pelso.Engine.Interface;

/// <summary>What a parent's layout asks of a child, for each axis: 0 is width, 1 is height; -1 means no wish.</summary>
public interface ILayoutElement
{
    float MinSize(int axis);
    float PreferredSize(int axis);
    float FlexibleSize(int axis);

    /// <summary>The highest one counts; among equals, the largest wish.</summary>
    int LayoutPriority { get; }
}

/// <summary>Leaves its rectangle out of the parent's layout while it says so.</summary>
public interface ILayoutIgnorer
{
    bool IgnoreLayout { get; }
}

/// <summary>Places the children of its rectangle.</summary>
public interface ILayoutGroup
{
    /// <summary>Children first.</summary>
    void Measure(int axis);

    /// <summary>Parents first.</summary>
    void Place(int axis);
}

/// <summary>Gives its own rectangle a size, before groups on the same object place the children in it.</summary>
public interface ILayoutFitter : ILayoutGroup;
