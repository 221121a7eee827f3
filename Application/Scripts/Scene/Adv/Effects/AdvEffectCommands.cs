/*
 * Turns script rows into effects that start, stop or vanish. The columns are read into fields when
 * a command is built; later AdvCommandEffect and AdvCommandEffectOff pass them to Item together
 * with finishCallBack, so the end of the command hangs on the item. AdvEffectCommand adds the
 * state name that undo needs. The chaos world and smoke-off commands reuse a general command by
 * rewriting columns of the row before it reads them.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>Starts or ends an effect; undone, it is gone if it was not there, and else runs as if nothing had happened.</summary>
public abstract class AdvEffectCommand<TItem>(AdvScenarioData row) : AdvItemCommand<TItem>(row) where TItem : AdvEffect
{
    string _animeNameOrigin = "";

    protected override void SaveBeforeState()
    {
        base.SaveBeforeState();
        _animeNameOrigin = Item.AnimName;
    }

    protected override void BackCommand()
    {
        base.BackCommand();
        // An effect that stood inactive gets no particles back. For an active one the name kept by
        // SaveBeforeState is used, since Item may name another state by now.
        if (Before.activeOrigin) Item.ParticleSystemOn(_animeNameOrigin);
    }

    protected TItem CreateEffect(bool isInFront) => CreateItem(MasterData.EffectPath(label), isInFront ? advView.ParentFrontEffect : advView.ParentBackEffect);
}

public class AdvCommandEffect(AdvScenarioData row) : AdvEffectCommand<AdvEffect>(row)
{
    readonly string _animeName = row.arg2, layer = row.arg3;
    readonly bool particlePrewarm = row.arg4 == "On";
    readonly int _effectLayerNum = row.arg5.Int(1);

    protected override AdvEffect Create() => CreateEffect(_effectLayerNum == 1);

    protected override void BeginDoCommand() => Item.PlaceAt(GetLayerData(layer));

    protected override void DoCommand() => Item.Start(_animeName, particlePrewarm, finishCallBack);
}

/// <summary>By the state of the second column, or else when the last particle has gone.</summary>
public class AdvCommandEffectOff(AdvScenarioData row) : AdvEffectCommand<AdvEffect>(row)
{
    readonly string _animeName = row.arg2;
    /// <summary>
    /// Only an exact "Off" in arg4 refuses the particle stop and only an exact "On" in arg5 asks
    /// for clearing, so with all three columns blank the particles are stopped without clearing.
    /// </summary>
    readonly bool isParticle = row.arg2.IsBlank, particleStop = row.arg4 != "Off", isStopAndClear = row.arg5 == "On";

    protected override void DoCommand()
    {
        if (!isParticle || !particleStop) Item.Play(_animeName, finishCallBack);
        else if (isStopAndClear) Item.ParticleSystemStopAndEffectClear(finishCallBack);
        else Item.ParticleSystemStop(finishCallBack);
    }

    protected override void Finished()
    {
        Item.TweenEnd();
        Item.SetActive(false);
    }
}

public sealed class AdvCommandChaosWorldEffect(AdvScenarioData row) : AdvCommandEffect(row with { arg4 = "", arg5 = "" });

public sealed class AdvCommandChaosWorldEffectOff(AdvScenarioData row) : AdvCommandEffectOff(row with { arg2 = AdvEffect.Shut })
{
    protected override AdvPace Pace => AdvPace.Immediate;

    // No callback is passed to Play, so Finished is called by hand and the effect is already
    // inactive when this returns.
    protected override void DoCommand()
    {
        Item.Play(AdvEffect.Shut, 0f);
        Finished();
    }
}

public sealed class AdvCommandSmoke(AdvScenarioData row) : AdvEffectCommand<AdvSmoke>(row)
{
    readonly int _layerNum = row.arg3.Int(1);
    readonly bool _particlePrewarm = row.arg4 == "On";

    /// <summary>
    /// Here 1 means behind, the reverse of AdvCommandEffect, where 1 means in front.
    /// </summary>
    protected override AdvSmoke Create() => CreateEffect(_layerNum != 1);

    protected override void DoCommand()
    {
        Item.SetParticleLoop(true);
        Item.Start("", _particlePrewarm, finishCallBack);
    }
}

public sealed class AdvCommandSmokeStop(AdvScenarioData row) :
    AdvValueCommand<AdvSmoke, bool>(row, false, static smoke => smoke.IsLooping, static (smoke, isOn) => smoke.SetParticleLoop(isOn));

public sealed class AdvCommandSmokeOff(AdvScenarioData row) : AdvCommandEffectOff(row with { arg2 = "" });
