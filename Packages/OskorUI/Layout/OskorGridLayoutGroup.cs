/*
 * Lays out cells just as the engine's grid does, adding public access to its rectangle and a
 * record of cell settings.
 */
using System.Numerics;
using OskorUI.Utility;
using Pelso.Engine;
using Pelso.Engine.Interface;

namespace OskorUI.Layout;

public sealed class OskorGridLayoutGroup : GridLayoutGroup
{
    public RectTransform cachedRectTransform => Rect;

    /// <summary>All that decides where the cells lie.</summary>
    public sealed record AdjustmentParams(Padding padding, Vector2 cellSize, Vector2 spacing, int constraintCount);
}
