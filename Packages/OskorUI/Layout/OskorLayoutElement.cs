using Pelso.Engine;
using Pelso.Engine.Interface;

namespace OskorUI.Layout;

/// <summary>A layout element that may turn itself, and all that follow it on a spiral, further round the circle.</summary>
public sealed class OskorLayoutElement : LayoutElement
{
    public const float DefaultAdditionalAngle = -1;

    [Field(Word = "additionalAngle")] float _additionalAngleAsRad = DefaultAdditionalAngle;

    public float additionalAngleAsRad
    {
        get => _additionalAngleAsRad;
        set
        {
            _additionalAngleAsRad = value;
            SetDirty();
        }
    }

    public float additionalAngleAsDeg
    {
        get => float.RadiansToDegrees(_additionalAngleAsRad);
        set => additionalAngleAsRad = float.DegreesToRadians(value);
    }

    public bool isEnabledAdditionalAngle => IsEnabledAdditionalAngle(_additionalAngleAsRad);

    public static bool IsEnabledAdditionalAngle(float angle) => angle >= 0;

    public void TurnAdditionalAngleOff() => additionalAngleAsRad = DefaultAdditionalAngle;
}
