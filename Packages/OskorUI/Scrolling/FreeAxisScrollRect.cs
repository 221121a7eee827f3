using System.Numerics;
using OskorUI.Layout;
using Pelso.Engine;

namespace OskorUI;

/// <summary>A scroll view whose content moves along one slanted line, whatever place is asked of it.</summary>
public sealed class FreeAxisScrollRect : OskorScrollRect
{
    [Field(Optional = true)] RectTransform? _catcher;
    [Field] int _angle = FreeAxisLayoutGroup.MinAngleOfAxis;
    [Field(Word = "axisLayout", Optional = true)] FreeAxisLayoutGroup? _synchronizingFreeAxisLayoutGroup;

    public FreeAxisLayoutGroup? synchronizingFreeAxisLayoutGroup { get => _synchronizingFreeAxisLayoutGroup; set => _synchronizingFreeAxisLayoutGroup = value; }

    /// <summary>Degrees from 1 to 179; 90 and all others are ignored.</summary>
    public int angle
    {
        get => _angle;
        set
        {
            if (!FreeAxisLayoutGroup.IsValidAngle(value)) return;
            _angle = value;
            _synchronizingFreeAxisLayoutGroup?.angle = value;
        }
    }

    // Of exactly the length 1: with a rough one, each projection would lose a little of the way.
    public Vector2 headingDirectionOfContent => new(float.CosPi(_angle / 180f), float.SinPi(_angle / 180f));

    public override Vector2 viewportCenterPosition => Viewport.Area.Center;

    public override void StopMovement()
    {
        base.StopMovement();
        isCentering = false;
    }

    protected override void OnCreated()
    {
        Horizontal = Vertical = true;
        angle = _angle;
    }

    protected override RectTransform? MakeCatcher() => _catcher;

    protected override Vector2 Along(Vector2 step) => headingDirectionOfContent * Vector2.Dot(headingDirectionOfContent, step);

    protected override Vector2 WheelWay(Vector2 wheel) => headingDirectionOfContent * (wheel.X - wheel.Y);

    /// <summary>Along the line, far enough for both axes; where they pull against each other, to the middle between them.</summary>
    protected override Vector2 Excess(Vector2 step)
    {
        var ways = base.Excess(Along(step)) / headingDirectionOfContent;
        return headingDirectionOfContent * (ways.X * ways.Y < 0 ? (ways.X + ways.Y) / 2 : MathF.MaxMagnitude(ways.X, ways.Y));
    }
}
