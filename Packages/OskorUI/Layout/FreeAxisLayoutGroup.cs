using OskorUI.Utility;
using Pelso.Engine;

namespace OskorUI.Layout;

/// <summary>Lays its children on a slanted line. The first stands in an upper corner, towards which the angle points.</summary>
public sealed class FreeAxisLayoutGroup : CustomLayoutGroupBase
{
    public const int MinAngleOfAxis = 1, MaxAngleOfAxis = 179;

    const int Upright = 90;

    [Field] int _angle = MinAngleOfAxis;
    [Field] float _spacing;
    [Field] LayoutDependence _layoutDependentOn;

    /// <summary>Whether the step along the line is a child's width or its height.</summary>
    public enum LayoutDependence { Horizontal, Vertical }

    /// <summary>Degrees; one that is not valid is ignored.</summary>
    public int angle
    {
        get => _angle;
        set
        {
            if (IsValidAngle(value)) setProperty(ref _angle, value);
        }
    }

    public float spacing { get => _spacing; set => setProperty(ref _spacing, value); }
    public LayoutDependence layoutDependentOn { get => _layoutDependentOn; set => _layoutDependentOn = value; }

    int StepAxis => (int)_layoutDependentOn;

    public static bool IsValidAngle(int angle) => angle is >= MinAngleOfAxis and <= MaxAngleOfAxis and not Upright;

    public override void Measure(int axis)
    {
        base.Measure(axis);
        var (min, preferred) = listOfChildRect is [var first, ..] ? GetChildSize(first, axis, controls(axis)) : (0, 0);
        foreach (var child in listOfChildRect.Skip(1))
        {
            var step = GetChildSize(child, StepAxis, controls(StepAxis));
            min += (step.Min + _spacing) * Share(axis);
            preferred += (step.Preferred + _spacing) * Share(axis);
        }
        var margins = padding[axis] + padding[axis + 2];
        setLayoutInputSize(axis, min + margins, MathF.Max(min, preferred) + margins);
    }

    public override void Place(int axis)
    {
        var (edge, inset) = axis == 1 ? (Edge.Top, padding.W) : _angle > Upright ? (Edge.Left, padding.X) : (Edge.Right, padding.Z);
        // While the widths are set, the heights have not been measured yet.
        var (factor, stepFactor) = (getSizeFactor(axis), getSizeFactor(System.Math.Min(axis, StepAxis)));
        foreach (var child in listOfChildRect)
        {
            child.SetInset(edge, inset, SizeOf(child, axis, factor));
            inset += (SizeOf(child, StepAxis, stepFactor) + _spacing) * Share(axis);
        }
        if (axis == 1) driveLayoutElements();
    }

    /// <summary>How much of a step along the line falls on an axis.</summary>
    float Share(int axis) => axis == 0 ? MathF.Abs(RoughlyMath.Cos(float.DegreesToRadians(_angle))) : RoughlyMath.Sin(float.DegreesToRadians(_angle));

    float SizeOf(RectTransform child, int axis, float factor)
    {
        var (min, preferred) = GetChildSize(child, axis, controls(axis));
        return float.Lerp(min, preferred, factor);
    }
}
