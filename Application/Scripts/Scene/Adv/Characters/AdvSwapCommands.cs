using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>Swaps the form of a hero that is on the stage for the one that the second column names.</summary>
public abstract class AdvSwapCommand(AdvScenarioData row) : AdvLive2DStageCommand(row)
{
    protected const float WipeTime = 1;

    readonly string _otherLabel = row.arg2, _layer = row.arg3;
    protected AdvLive2dChr other = null!;
    AdvLive2dChr.Bearing _otherOrigin;

    protected override bool Init() => base.Init() && (other = advView.GetItemBase(_otherLabel) as AdvLive2dChr ?? CreateCharacter(_otherLabel)) != null;

    protected override void BeginDoCommand()
    {
        _otherOrigin = other.Present;
        other.Vanish();
        other.SetPosition(GetLayerData(_layer));
        Item.LoadQuarvinMaterial();
        // The other form takes the pose over, which must not sway meanwhile.
        Item.StopHarmonic();
    }

    protected override void Finished() => Item.SetHarmonic(bearingOrigin.Breathes);

    protected override void BackCommand()
    {
        Item.BackQuarvin();
        other.Present = _otherOrigin;
        base.BackCommand();
    }
}

public sealed class AdvCommandLive2DQuarvin(AdvScenarioData row) : AdvSwapCommand(row)
{
    protected override void DoCommand() => Item.StartQuarvin(WipeTime, other, finishCallBack);
}

public sealed class AdvCommandLive2DQuarvinOff(AdvScenarioData row) : AdvSwapCommand(row)
{
    protected override void DoCommand() => Item.StartQuarvinOff(WipeTime, other, finishCallBack);
}
