using System.Numerics;
using Pelso.ServerData;
using static Pelso.Scene.Adv.AdvCameraControl;

namespace Pelso.Scene.Adv.Command;

/// <summary>Works the story's camera; undone, the camera stands where it would have come to rest.</summary>
public abstract class AdvScreenCommand(AdvScenarioData row) : AdvCommandBase(row)
{
    Pose _origin;

    protected AdvCameraControl Camera => advView.AdvCameraControl;
    protected override AdvPace Pace => AdvPace.UnlessNoWait;
    protected ShakeDirection ShakeType => label switch { "縦" => ShakeDirection.Vertical, "横" => ShakeDirection.Horizontal, _ => ShakeDirection.None };

    protected override void SaveBeforeState() => _origin = Camera.Rest;

    protected override void BackCommand() => Camera.Rest = _origin;

    /// <summary>Without a display object to go by, a move leads back to the middle.</summary>
    protected Vector3 Toward(string item, Vector3 target) => advView.GetItemBase(item) == null ? default : target;
}

public sealed class AdvCommandScreenChange(AdvScenarioData row) : AdvScreenCommand(row)
{
    protected override AdvPace Pace => AdvPace.Immediate;

    protected override void DoCommand()
    {
        if (advView.IsWorldSpaceCamera) advView.CanvasScreenSpaceCamera();
        else advView.CanvasWorldSpace();
    }
}

public class AdvCommandScreenMove(AdvScenarioData row) : AdvScreenCommand(row)
{
    readonly Vector3 _targetPos = row.arg2.Move();
    readonly float _moveTime = row.arg3.Float(.5f);

    protected override void BeginDoCommand() => Camera.DoMoveCheck();

    protected override void DoCommand() => Camera.SetMoveTransform(Toward(label, _targetPos), _moveTime, finishCallBack);
}

public sealed class AdvCommandScreenMoveInit(AdvScenarioData row) : AdvCommandScreenMove(row with { arg2 = "" });

public class AdvCommandScreenZoom(AdvScenarioData row) : AdvScreenCommand(row)
{
    readonly float _zoomMag = row.arg1.Float(1), _zoomTime = row.arg2.Float(.5f);

    protected override void BeginDoCommand() => Camera.DoZoomCheck();

    protected override void DoCommand() => Camera.SetZoom(_zoomMag, _zoomTime, finishCallBack);
}

public sealed class AdvCommandScreenZoomInit(AdvScenarioData row) : AdvCommandScreenZoom(row with { arg1 = "" });

public sealed class AdvCommandScreenShake(AdvScenarioData row) : AdvScreenCommand(row)
{
    readonly float _shakeTime = row.arg2.Float(1), _shakePower = row.arg3.Float(1);

    protected override void BeginDoCommand() => Camera.EndCameraEffectCheck();

    protected override void DoCommand() => Camera.SetShake(ShakeType, _shakeTime, _shakePower, finishCallBack);
}

/// <summary>Shakes, zooms and moves at once; the sixth column has the three lengths.</summary>
public sealed class AdvCommandScreenOperation(AdvScenarioData row) : AdvScreenCommand(row)
{
    readonly float _shakePower = row.arg2.Float(1), _zoomMag = row.arg3.Float(1);
    readonly Vector3 _targetPos = row.arg5.Move(), _lengths = (row.arg6.Contains('_') ? row.arg6 + "_1" : "").Triple(1);

    protected override void BeginDoCommand() => Camera.EndCameraEffectCheck();

    protected override void DoCommand() =>
        Camera.SetAllCameraEffect(ShakeType, _lengths.X, _shakePower, _zoomMag, _lengths.Y, Toward(Row.arg4, _targetPos), _lengths.Z, finishCallBack);
}
