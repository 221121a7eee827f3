/*
 * Turns script rows into camera work: each command reads its columns when the script loads and
 * hands them to AdvCameraControl when it runs. AdvScreenCommand notes the camera's mode, scale and
 * target before the run, and undoing puts these back. The commands for effects first call a check
 * on the camera in BeginDoCommand, then start the effect with finishCallBack, which lets the story
 * go on unless the row says NoWait and has gone on already.
 */
using System.Numerics;
using Pelso.ServerData;
using static Pelso.Scene.Adv.AdvCameraControl;

namespace Pelso.Scene.Adv.Command;

/// <summary>Works the story's camera; undone, the camera stands where it would have come to rest.</summary>
public abstract class AdvScreenCommand(AdvScenarioData row) : AdvCommandBase(row)
{
    bool _wasWorldSpace;
    float _originScale;
    Vector3 _originPos;

    protected AdvCameraControl Camera => advView.AdvCameraControl;
    protected override AdvPace Pace => AdvPace.UnlessNoWait;
    /// <summary>
    /// Any other first column, a blank one too, gives None.
    /// </summary>
    protected ShakeDirection ShakeType => label switch { "縦" => ShakeDirection.Vertical, "横" => ShakeDirection.Horizontal, _ => ShakeDirection.None };

    protected override void SaveBeforeState() => (_wasWorldSpace, _originScale, _originPos) = (Camera.IsWorldSpace, Camera.Scale, Camera.TargetPos);

    protected override void BackCommand() => Camera.BackScreenChange(_wasWorldSpace, _originScale, _originPos);
}

public sealed class AdvCommandScreenChange(AdvScenarioData row) : AdvScreenCommand(row)
{
    /// <summary>
    /// DoCommand passes finishCallBack to nothing, so a pace that waits for it would hold the story
    /// here.
    /// </summary>
    protected override AdvPace Pace => AdvPace.Immediate;

    protected override void DoCommand()
    {
        if (advView.IsWorldSpaceCamera) advView.CanvasScreenSpaceCamera();
        else advView.CanvasWorldSpace();
    }
}

/// <summary>Without a display object to go by, it leads back to the middle.</summary>
public class AdvCommandScreenMove(AdvScenarioData row) : AdvScreenCommand(row)
{
    /// <summary>
    /// The signs are turned: "100_50" gives (-100, -50, 0), and a cell without "_" gives zero.
    /// </summary>
    readonly Vector3 _targetPos = row.arg2.SetParameterMove();
    readonly float _moveTime = row.arg3.Float(.5f);
    AdvItemBase? _labelObj;

    protected override void BeginDoCommand()
    {
        // Looked up at each run, because the command is built when the script loads, before the
        // rows that make objects have run.
        _labelObj = advView.GetItemBase(label);
        Camera.DoMoveCheck();
    }

    protected override void DoCommand()
    {
        if (_labelObj == null) Camera.SetMoveDefaultTransform(_moveTime, finishCallBack);
        else Camera.SetMoveTransform(_targetPos, _moveTime, finishCallBack);
    }
}

/// <summary>
/// Only label and target are blanked; arg3 still sets the time, .5 when blank.
/// </summary>
public sealed class AdvCommandScreenMoveInit(AdvScenarioData row) : AdvCommandScreenMove(row with { arg1 = "", arg2 = "" });

public sealed class AdvCommandScreenZoom(AdvScenarioData row) : AdvScreenCommand(row)
{
    readonly float _zoomMag = row.arg1.Float(1), _zoomTime = row.arg2.Float(.5f);

    protected override void BeginDoCommand() => Camera.DoZoomCheck();

    protected override void DoCommand() => Camera.SetZoom(_zoomMag, _zoomTime, finishCallBack);
}

public sealed class AdvCommandScreenZoomInit(AdvScenarioData row) : AdvScreenCommand(row)
{
    readonly float _zoomTime = row.arg2.Float(.5f);

    protected override void BeginDoCommand() => Camera.DoZoomCheck();

    protected override void DoCommand() => Camera.SetDefaultZoom(_zoomTime, finishCallBack);
}

public sealed class AdvCommandScreenShake(AdvScenarioData row) : AdvScreenCommand(row)
{
    readonly float shakeTime = row.arg2.Float(1), shakePower = row.arg3.Float(1);

    protected override void BeginDoCommand() => Camera.EndCameraEffectCheck();

    protected override void DoCommand() => Camera.SetShake(ShakeType, shakeTime, shakePower, finishCallBack);
}

/// <summary>Shakes, zooms and moves at once; the sixth column has the three lengths.</summary>
public sealed class AdvCommandScreenOperation : AdvScreenCommand
{
    readonly float _shakeTime, _shakePower, _zoomTime, _zoomMag, _moveTime;
    readonly Vector3 _targetPos;
    readonly string _objlabel;

    public AdvCommandScreenOperation(AdvScenarioData row) : base(row)
    {
        // Triple needs three parts, so "_1" is appended: "2_3" becomes "2_3_1" (shake 2, zoom 3,
        // move 1), while in "2_3_4_1" the fourth part is ignored. Without "_", as in "5" or a
        // blank cell, all three lengths are 1.
        var lengths = (row.arg6.Contains('_') ? row.arg6 + "_1" : "").Triple(1);
        (_shakeTime, _zoomTime, _moveTime) = (lengths.X, lengths.Y, lengths.Z);
        (_shakePower, _zoomMag, _objlabel, _targetPos) = (row.arg2.Float(1), row.arg3.Float(1), row.arg4, row.arg5.SetParameterMove());
    }

    protected override void BeginDoCommand() => Camera.EndCameraEffectCheck();

    protected override void DoCommand() => Camera.SetAllCameraEffect(ShakeType, _shakeTime, _shakePower, _zoomMag, _zoomTime,
        advView.GetItemBase(_objlabel) == null ? CanvasInitPos : _targetPos, _moveTime, finishCallBack);
}
