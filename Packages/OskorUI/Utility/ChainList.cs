/*
 * Chains nodes by slot numbers inside _list, so a slot and a place in the chain are different
 * things. Link appends a node and ties it to its neighbours; Unlink ties the neighbours together
 * and leaves the emptied node where it is. So _list shrinks only in Clear, and Count, not
 * _list.Count, tells the length. Slots and nodes got before Clear must not be used after it.
 */
namespace OskorUI.Utility;

/// <summary>
/// A linked list in one growing array. The slot that an entry gets stays its identity, since slots are not used again
/// before the list is cleared.
/// </summary>
public sealed class ChainList<T>(int maxSizeOfList) where T : class
{
    const int CapacityOfList = 2048;

    readonly List<ChainListNode<T>> _list = new(maxSizeOfList);
    int _first = -1, _last = -1;

    public ChainList() : this(CapacityOfList) { }

    public int Count { get; private set; }
    public int FirstNodeIndex => _first;
    public int LastNodeIndex => _last;

    /// <param name="indexAsLooks">the place in the chain, not the slot</param>
    public T this[int indexAsLooks]
    {
        get => _list[SlotOf(indexAsLooks, "In ChainList indexer-get, try to refer to out of range of array.")].element!;
        set => _list[SlotOf(indexAsLooks, "In ChainList indexer-set, try to refer to out of range of array.")].element = value;
    }

    public int AddFirst(T element) => Link(element, -1, _first);
    public int AddLast(T element) => Link(element, _last, -1);

    /// <summary>The slot, or -1 for a place beyond the end.</summary>
    public int Insert(int order, T element)
    {
        if (order < 0 || order > Count) return -1;
        if (order == Count) return AddLast(element);
        // With A, B, C in slots 0, 1, 2, inserting X at place 1 gives it slot 3 and the chain A,
        // X, B, C.
        var next = calculateIndexOnActualList(order);
        return Link(element, _list[next].previous, next);
    }

    /// <summary>The first entry that is this very object.</summary>
    public bool Remove(T element) => Unlink(Find(element).Slot);

    /// <summary>
    /// A place out of range becomes -1, which Unlink answers with false, so removing from an empty
    /// list does nothing.
    /// </summary>
    public bool RemoveAt(int order) => Unlink(calculateIndexOnActualList(order));
    public bool RemoveAtFirst() => RemoveAt(0);
    public bool RemoveAtLast() => RemoveAt(Count - 1);

    public int IndexOf(T element) => Find(element).Order;

    public ChainListNode<T>? GetFirstNode() => _first < 0 ? null : _list[_first];
    public ChainListNode<T>? GetLastNode() => _last < 0 ? null : _list[_last];
    /// <summary>
    /// Get the next node before removing this one, as removal sets its next to -1 and the walk
    /// would end there.
    /// </summary>
    public ChainListNode<T>? GetNextNode(ChainListNode<T> node) => node.next < 0 ? null : _list[node.next];

    public void Clear()
    {
        _list.Clear();
        _first = _last = -1;
        Count = 0;
    }

    int Link(T element, int previous, int next)
    {
        // The new slot is the length of _list before the node is added, so the node must be made
        // first.
        var node = new ChainListNode<T>(element, _list.Count) { previous = previous, next = next };
        _list.Add(node);
        if (previous < 0) _first = node.myself;
        else _list[previous].next = node.myself;
        if (next < 0) _last = node.myself;
        else _list[next].previous = node.myself;
        Count++;
        return node.myself;
    }

    bool Unlink(int slot)
    {
        if (slot < 0) return false;
        var node = _list[slot];
        if (node.previous < 0) _first = node.next;
        else _list[node.previous].next = node.next;
        if (node.next < 0) _last = node.previous;
        else _list[node.next].previous = node.previous;
        // Comes after the relinking, since it wipes the links that the relinking reads.
        node.MarkAsGarbage();
        Count--;
        return true;
    }

    int SlotOf(int order, string message)
    {
        var slot = calculateIndexOnActualList(order);
        return slot >= 0 ? slot : throw new InvalidOperationException(message);
    }

    int calculateIndexOnActualList(int order)
    {
        if (order < 0 || order >= Count) return -1;
        // Spares the walk for the last place; any other costs as many steps as its number.
        if (order == Count - 1) return _last;
        var slot = _first;
        while (order-- > 0) slot = _list[slot].next;
        return slot;
    }

    (int Slot, int Order) Find(T element)
    {
        var order = 0;
        for (var slot = _first; slot >= 0; slot = _list[slot].next, order++)
            if (ReferenceEquals(_list[slot].element, element)) return (slot, order);
        return (-1, -1);
    }
}
