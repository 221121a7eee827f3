using System.Numerics;

namespace Pelso.Scene.Adv;

/// <summary>How a display object stood before a command.</summary>
public readonly record struct AdvItemState(bool IsActive, Vector3 Position, Vector3 Scale, Vector3 Rotation, Vector2 Pivot, int SiblingIndex)
{
    public static AdvItemState Of(AdvItemBase item) =>
        new(item.ActiveSelf, item.GetPosition(), item.GetScale(), item.GetRotation(), item.GetPivot(), item.GetSiblingIndex());

    public void Restore(AdvItemBase item)
    {
        item.SetPivot(Pivot);
        item.SetPosition(Position);
        item.SetRotation(Rotation);
        item.SetScale(Scale);
        item.SetSiblingIndex(SiblingIndex);
        item.SetActive(IsActive);
    }
}
