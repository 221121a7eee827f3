/*
 * Carries an element and the links by which ChainList orders it.
 */
namespace OskorUI.Utility;

/// <summary>An entry of a <see cref="ChainList{T}"/>; -1 stands for no neighbour.</summary>
public sealed class ChainListNode<T>(T element, int myself)
{
    public int previous { get; internal set; } = -1;
    public int next { get; internal set; } = -1;
    public int myself { get; private set; } = myself;
    public T? element { get; internal set; } = element;

    /// <summary>
    /// Clears this node alone, so the neighbours must be tied together first. Letting go of the
    /// element keeps the dead slot from holding on to it.
    /// </summary>
    public void MarkAsGarbage()
    {
        previous = next = myself = -1;
        element = default;
    }

    public string OutputInfo() => $"previous: {previous}, next: {next}, myself: {myself}";
}
