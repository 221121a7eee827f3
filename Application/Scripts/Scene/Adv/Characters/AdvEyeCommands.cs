/*
 * Steers a model's eyelids, gaze and lip sync. Each command reads its columns, notes what the
 * model has now and hands the new values to AdvLive2dChr, which does the moving over time.
 */
using System.Numerics;
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

public class AdvCommandLive2DEyeBlink : AdvItemCommand<AdvLive2dChr>
{
    readonly float _eyeDelayTime, _eyeBlinkTime, _eyeBlinkValueL, _eyeBlinkValueR;
    float _eyeBlinkValueOriginL, _eyeBlinkValueOriginR;

    public AdvCommandLive2DEyeBlink(AdvScenarioData row) : base(row) =>
        (_eyeDelayTime, _eyeBlinkValueL, _eyeBlinkValueR, _eyeBlinkTime) = (row.arg2.Float(), row.arg3.Pair().X, row.arg3.Pair().Y, row.arg4.Float(.2f));

    protected override AdvPace Pace => AdvPace.Immediate;

    /// <summary>
    /// Notes the targets, not how far the lids have got; SetEyeOpenDelay replaces them at once,
    /// even when the movement itself is delayed.
    /// </summary>
    protected override void SaveBeforeState() => (_eyeBlinkValueOriginL, _eyeBlinkValueOriginR) = (Item.EyeBlinkTargetValueL, Item.EyeBlinkTargetValueR);

    /// <summary>
    /// With a delay of .5 and a blink time of .2 the eyes keep their old opening until .5 seconds,
    /// are halfway at .6 and arrive at .7.
    /// </summary>
    protected override void DoCommand() => Item.SetEyeOpenDelay(_eyeBlinkValueL, _eyeBlinkValueR, _eyeDelayTime, _eyeBlinkTime);

    protected override void BackCommand() => Item.SetEyeOpenValue(_eyeBlinkValueOriginL, _eyeBlinkValueOriginR);
}

/// <summary>For up to three characters, each with its flag in the next column.</summary>
public class AdvCommandLive2DAutoEyeBlink(AdvScenarioData row) : AdvItemCommand<AdvLive2dChr>(row)
{
    List<(AdvLive2dChr Chara, bool Blinks, AdvLive2dChr.EyeState Origin)> _charas = [];

    protected override AdvPace Pace => AdvPace.Immediate;

    /// <summary>
    /// Names that lead to no model are dropped here, so the two methods below need no check. Any
    /// flag but "Off" switches blinking on, an empty one too.
    /// </summary>
    protected override void SaveBeforeState() => _charas =
    [
        .. from named in new (AdvLive2dChr Chara, string Flag)[] { (Item, Row.arg2), (Other(Row.arg3), Row.arg4), (Other(Row.arg5), Row.arg6) }
           where named.Chara != null
           select (named.Chara, named.Flag != "Off", named.Chara.Eyes),
    ];

    protected override void DoCommand() => _charas.ForEach(static one => one.Chara.SetEyeBlink(one.Blinks));

    protected override void BackCommand() => _charas.ForEach(static one => one.Chara.Eyes = one.Origin);

    AdvLive2dChr Other(string name) => (advView.GetItemBase(name) as AdvLive2dChr)!;
}

/// <summary>
/// The gaze read from the model carries time 0, so setting it again turns the eyes without a glide.
/// </summary>
public sealed class AdvCommandLive2DLookAt(AdvScenarioData row) : AdvValueCommand<AdvLive2dChr, (float Time, Vector2 Target)>(row,
    (row.arg2.Float(), row.arg3.Pair()), static chara => (0, new(chara.LookAtX, chara.LookAtY)),
    static (chara, gaze) => chara.SetLookAt(gaze.Time, gaze.Target.X, gaze.Target.Y));

/// <summary>A gaze needs no switching on or off; scripts may say so all the same.</summary>
public class AdvCommandLive2DLookAtOn(AdvScenarioData row) : AdvCommandBase(row)
{
    protected override void DoCommand() { }
}

public sealed class AdvCommandLive2DLookAtOff(AdvScenarioData row) : AdvCommandLive2DLookAtOn(row);

/// <summary>
/// Sets only the flag that is read when a lip sync starts; one that is already running goes on.
/// </summary>
public class AdvCommandLive2DLipSync(AdvScenarioData row) :
    AdvValueCommand<AdvLive2dChr, bool>(row, row.arg2 != "Off", static chara => chara.IsLipSync, static (chara, isOn) => chara.LipSyncSettings(isOn));
