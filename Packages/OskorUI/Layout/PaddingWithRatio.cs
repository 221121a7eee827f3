using System.Numerics;

namespace OskorUI.Layout;

/// <summary>Padding as parts of a viewport's height (top, bottom) and width (right, left).</summary>
public readonly record struct PaddingWithRatio(float ratioOfTop, float ratioOfRight, float ratioOfLeft, float ratioOfBottom)
{
    public static readonly PaddingWithRatio DefaultValue;

    /// <summary>Whole units, rounded up: left, bottom, right, top.</summary>
    public static Vector4 UpdatePadding(PaddingWithRatio ratios, Vector2 viewportSize) => new(
        MathF.Ceiling(ratios.ratioOfLeft * viewportSize.X), MathF.Ceiling(ratios.ratioOfBottom * viewportSize.Y),
        MathF.Ceiling(ratios.ratioOfRight * viewportSize.X), MathF.Ceiling(ratios.ratioOfTop * viewportSize.Y));

    public override string ToString() => $"Top: {ratioOfTop} Bottom: {ratioOfBottom} Left: {ratioOfLeft} Right: {ratioOfRight}";
}
