namespace Pelso.Engine;

/// <summary>
/// A field that templates fill: by an attribute of its name without the leading underscore,
/// or, for references, with the node whose id is that name.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class FieldAttribute : Attribute
{
    /// <summary>The word that templates use, where the field's name is not it.</summary>
    public string? Word { get; init; }

    /// <summary>A reference that may stay empty.</summary>
    public bool Optional { get; init; }

    /// <summary>A reference to a node below only, never to a component beside.</summary>
    public bool Below { get; init; }

    /// <summary>An array of every component of the element's type in the file, one of a class.</summary>
    public bool Gather { get; init; }
}
