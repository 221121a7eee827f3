using Pelso.Engine;
using Pelso.Engine.Interface;

namespace OskorUI.Layout;

/// <summary>Winds any number of children round the circle and shows only those within a range of angles. It places only layout elements.</summary>
public sealed class SpiralLayoutGroup : RoundLayoutGroup
{
    /// <summary>What lies so far back is not drawn.</summary>
    public const float InvalidDepth = -InvalidDimension;

    const float DefaultHidingRangeOfUpperAngleAsRad = 110 * MathF.PI / 180, DefaultHidingRangeOfLowerAngleAsRad = -DefaultHidingRangeOfUpperAngleAsRad;

    [Field] float _hidingRangeOfLowerAngleAsRad = DefaultHidingRangeOfLowerAngleAsRad;
    [Field] float _hidingRangeOfUpperAngleAsRad = DefaultHidingRangeOfUpperAngleAsRad;

    public float hidingRangeOfLowerAngleAsRad { get => _hidingRangeOfLowerAngleAsRad; set => _hidingRangeOfLowerAngleAsRad = value; }
    public float hidingRangeOfUpperAngleAsRad { get => _hidingRangeOfUpperAngleAsRad; set => _hidingRangeOfUpperAngleAsRad = value; }

    protected override float? AdditionalAngleOf(List<ILayoutElement>? elements) =>
        elements != null && OskorLayoutUtility.GetAdditionalAngle(elements, out var angle) ? angle : null;

    protected override void OnPlaced(RectTransform child, double angle) => child.LocalPosition = child.LocalPosition with
    {
        Z = angle < _hidingRangeOfLowerAngleAsRad || angle > _hidingRangeOfUpperAngleAsRad ? InvalidDepth : 0,
    };
}
