/*
 * Sets how mouths move with the text of the lines that follow. Two commands turn text lip sync on
 * or off for the view, and one sets the shared freeze value and delay that lines of models
 * consult. The last one frees the mouth of a single model. Each keeps the value it replaces, so
 * that undoing can put it back.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>
/// The subclasses differ in isOn alone.
/// </summary>
public abstract class AdvCommandTextLipSyncBase(AdvScenarioData row, bool isOn) : AdvCommandBase(row)
{
    bool _wasOn;

    /// <summary>
    /// The right side is read in full before anything is assigned, so _wasOn gets the old switch
    /// and not the new one. This is why no SaveBeforeState is needed.
    /// </summary>
    protected override void DoCommand() => (_wasOn, advView.IsTextLipSync) = (advView.IsTextLipSync, isOn);

    protected override void BackCommand() => advView.IsTextLipSync = _wasOn;
}

public sealed class AdvCommandTextLipSync(AdvScenarioData row) : AdvCommandTextLipSyncBase(row, true);

public sealed class AdvCommandTextLipSyncOff(AdvScenarioData row) : AdvCommandTextLipSyncBase(row, false);

/// <summary>From now on a mouth stays open so far (arg2), so many seconds (arg3) after its line has begun.</summary>
public sealed class AdvCommandTextLipSyncFreeze(AdvScenarioData row) : AdvCommandBase(row)
{
    readonly float _freezeValue = row.arg2.Float(), _delayTime = row.arg3.Float();
    float _freezeValueOrigin, _delayTimeOrigin;

    protected override void SaveBeforeState() => (_freezeValueOrigin, _delayTimeOrigin) = (advView.TextLipSyncFreezeValue, advView.TextLipSyncDelayTime);

    /// <summary>
    /// A freeze value other than 0 makes AdvCommandLive2DText start text lip sync even for models
    /// that have a voice, if the switch is on.
    /// </summary>
    protected override void DoCommand() => (advView.TextLipSyncFreezeValue, advView.TextLipSyncDelayTime) = (_freezeValue, _delayTime);

    protected override void BackCommand() => (advView.TextLipSyncFreezeValue, advView.TextLipSyncDelayTime) = (_freezeValueOrigin, _delayTimeOrigin);
}

/// <summary>
/// Acts on the one model that label names and leaves the view's freeze value and delay as they are,
/// so later lines still use them.
/// </summary>
public sealed class AdvCommandTextLipSyncFreezeRelease(AdvScenarioData row) : AdvCommandBase(row)
{
    float _freezeValueOrigin;

    /// <summary>
    /// Looked up at each use. If the label leads to no model, saving notes 0 and the command and
    /// its undo do nothing.
    /// </summary>
    AdvLive2dChr? Live2dChara => advView.GetItemBase(label) as AdvLive2dChr;

    protected override void SaveBeforeState() => _freezeValueOrigin = Live2dChara?.TextLipSyncValue ?? 0;

    protected override void DoCommand() => Live2dChara?.FreezeReset();

    protected override void BackCommand() => Live2dChara?.UndoFreezeReset(_freezeValueOrigin);
}
