/*
 * Names the tweens a script can ask for, with Max for a type that cannot be read.
 */
namespace Pelso.Scene.Adv;

public enum TweenType
{
    MoveFrom, MoveTo, RotateFrom, RotateTo, ScaleFrom, ScaleTo, PunchPosition, PunchRotation, PunchScale,
    ShakePosition, ShakeRotation, ShakeScale, Stop, Max, ValueTo,
}
