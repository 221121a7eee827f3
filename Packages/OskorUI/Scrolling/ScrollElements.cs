/*
 * Keeps a scroller's elements in two collections that must hold the same members: _list gives
 * order and access by place, _set refuses duplicates without a walk. Add and Remove ask the set
 * first and touch the list only if the set changed. Add returns a slot, while the indexer and
 * Closest use places, and the two part after a removal: of A, B, C without A, C has slot 2 but
 * place 1.
 */
using System.Numerics;
using OskorUI.Utility;
using Pelso.Engine;

namespace OskorUI;

/// <summary>The elements that a scroller keeps track of, in the order of their adding.</summary>
sealed class ScrollElements(int capacity)
{
    public const int DefaultCapacity = 512;

    readonly ChainList<RectTransform> _list = new(capacity < 1 ? DefaultCapacity : capacity);
    readonly HashSet<RectTransform> _set = [];

    public int Count => _list.Count;
    public RectTransform this[int index] => _list[index];

    /// <summary>The element's slot, or -1 when it is there already.</summary>
    public int Add(RectTransform? element, RectTransform? content)
    {
        // The null tests come before the set is changed, so a refused call leaves both collections
        // as they were.
        if (content == null || element == null || !_set.Add(element)) return -1;
        var slot = _list.AddLast(element);
        element.SetParent(content);
        element.Object.SetActive(true);
        return slot;
    }

    public void AddChildrenOf(RectTransform? content)
    {
        // Walks a copy, because Add sets each child's parent and may thereby change the children.
        foreach (var child in content?.Children.ToArray() ?? [])
            if (child is RectTransform { Object.ActiveSelf: true } element) Add(element, content);
    }

    public bool Remove(RectTransform? element, bool doDestroy)
    {
        if (element == null || !_set.Remove(element)) return false;
        _list.Remove(element);
        if (doDestroy) element.Object.Destroy();
        else element.SetParent(null);
        return true;
    }

    public void DestroyAll()
    {
        foreach (var element in _set) element.Object.Destroy();
        _list.Clear();
        _set.Clear();
    }

    /// <summary>The place of the element nearest to a catcher, or -1; of two, the earlier one.</summary>
    public int Closest(Transform? catcher, out float squaredDistance)
    {
        squaredDistance = float.MaxValue;
        var (closest, index) = (-1, 0);
        // Without a catcher the loop body never runs, which leaves -1 and float.MaxValue.
        for (var node = _list.GetFirstNode(); node != null && catcher != null; node = _list.GetNextNode(node), index++)
        {
            var distance = Vector3.DistanceSquared(node.element!.Position, catcher.Position);
            if (distance < squaredDistance) (squaredDistance, closest) = (distance, index);
        }
        return closest;
    }
}
