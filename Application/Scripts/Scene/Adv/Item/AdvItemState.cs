/*
 * Takes a snapshot of an item's parent, pose, order and activity when it is constructed, and puts
 * it back on Restore.
 */
using System.Numerics;

namespace Pelso.Scene.Adv;

/// <summary>How a display object stood before a command.</summary>
public sealed class AdvItemState(AdvItemBase item)
{
    readonly Transform? transformOrigin = item.GetParent();
    /// <summary>
    /// During a tween the getters return its target, so Restore leads to the tween's end and not to
    /// the point it had reached.
    /// </summary>
    readonly Vector3 positionOrigin = item.GetPosition(), scaleOrigin = item.GetScale(), rotationOrigin = item.GetRotation();
    readonly Vector2 pivotOrigin = item.GetPivot();
    readonly int siblingIndexOrigin = item.GetSiblingIndex();

    public bool activeOrigin { get; } = item.ActiveSelf;

    public void Restore()
    {
        // The parent comes first, because the local pose and the sibling index only have meaning
        // beneath it.
        if (item.GetParent() != transformOrigin) item.SetParent(transformOrigin);
        item.SetPivot(pivotOrigin);
        item.SetPosition(positionOrigin);
        item.SetRotation(rotationOrigin);
        item.SetScale(scaleOrigin);
        item.SetSiblingIndex(siblingIndexOrigin);
        item.SetActive(activeOrigin);
    }
}
