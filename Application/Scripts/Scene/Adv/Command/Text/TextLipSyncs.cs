using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

public abstract class AdvCommandTextLipSyncBase(AdvScenarioData row, bool isOn) : AdvCommandBase(row)
{
    bool _wasOn;

    protected override void DoCommand() => (_wasOn, advView.IsTextLipSync) = (advView.IsTextLipSync, isOn);

    protected override void BackCommand() => advView.IsTextLipSync = _wasOn;
}

public sealed class AdvCommandTextLipSync(AdvScenarioData row) : AdvCommandTextLipSyncBase(row, true);

public sealed class AdvCommandTextLipSyncOff(AdvScenarioData row) : AdvCommandTextLipSyncBase(row, false);

/// <summary>From now on a mouth stays open so far (arg2), so many seconds (arg3) after its line has begun.</summary>
public sealed class AdvCommandTextLipSyncFreeze(AdvScenarioData row) : AdvCommandBase(row)
{
    readonly (float Value, float Delay) _freeze = (row.arg2.Float(), row.arg3.Float());
    (float Value, float Delay) _origin;

    protected override void SaveBeforeState() => _origin = (advView.TextLipSyncFreezeValue, advView.TextLipSyncDelayTime);

    protected override void DoCommand() => (advView.TextLipSyncFreezeValue, advView.TextLipSyncDelayTime) = _freeze;

    protected override void BackCommand() => (advView.TextLipSyncFreezeValue, advView.TextLipSyncDelayTime) = _origin;
}

public sealed class AdvCommandTextLipSyncFreezeRelease(AdvScenarioData row) : AdvCommandBase(row)
{
    float _freezeValueOrigin;

    IAdvModelSpeaker? Model => advView.GetItemBase(label) as IAdvModelSpeaker;

    protected override void SaveBeforeState() => _freezeValueOrigin = Model?.TextLipSyncValue ?? 0;

    protected override void DoCommand() => Model?.FreezeReset();

    protected override void BackCommand() => Model?.UndoFreezeReset(_freezeValueOrigin);
}
