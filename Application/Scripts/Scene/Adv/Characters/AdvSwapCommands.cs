using Pelso.Engine.Drawing;
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>Wipes one form of a hero away, and the other one in, in the same pose.</summary>
public abstract class AdvSwapCommand(AdvScenarioData row, float leavingAngle, float comingAngle) : AdvLive2DStageCommand(row)
{
    const float WipeTime = 1;

    AdvLive2dChr _other = null!;
    AdvLive2dChr.Bearing _otherOrigin;
    AdvTicker? _ticker;

    public override void AdvEndProcess() => _ticker?.Stop();

    protected override bool Init() => base.Init() && (_other = advView.GetItemBase(Row.arg2) as AdvLive2dChr ?? CreateCharacter(Row.arg2)) != null;

    protected override void DoCommand()
    {
        _otherOrigin = _other.Present;
        _other.Vanish();
        _other.SetPosition(GetLayerData(Row.arg3));
        var wipe = Wipe(Item, leavingAngle);
        (_ticker = new(Item)).Run(WipeTime, share => wipe?.SetFloat("_Position", share), Reveal);
    }

    protected override void Finished() => _other.SetMaterial(null);

    protected override void BackCommand()
    {
        _ticker?.Stop();
        _other.Present = _otherOrigin;
        base.BackCommand();
    }

    void Reveal()
    {
        var motionTime = Item.GetBeginMotionTime();
        _other.SetAnim(Item.MotionAnimId, Item.FaceAnimId);
        Item.Vanish();
        Item.SetMaterial(null);
        _other.SetAlpha(1);
        _other.Appear();
        _other.PlayContinueAnim(motionTime);
        var wipe = Wipe(_other, comingAngle);
        _ticker!.Run(WipeTime, share => wipe?.SetFloat("_Position", Math.Max(0, 1 - 2 * share)), finishCallBack);
    }

    Material? Wipe(AdvLive2dChr chara, float angle)
    {
        var material = advView.AdvMaterialCtrl.GetCloneMaterial("Quarvin");
        material?.SetFloat("_Rotate", angle);
        chara.SetMaterial(material);
        return material;
    }
}

public sealed class AdvCommandLive2DQuarvin(AdvScenarioData row) : AdvSwapCommand(row, 150, 60);

public sealed class AdvCommandLive2DQuarvinOff(AdvScenarioData row) : AdvSwapCommand(row, 60, 150);
